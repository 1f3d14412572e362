import { ListingStatus } from '@/domain/listings/ListingStatus';

const WITH_TO_DOS: (number | null)[] = [
  ListingStatus.Live,
  ListingStatus.AwaitingApproval,
  ListingStatus.Paused,
];

/** The marketplace keeps no steps for commercial listings. */
export const hasToDos = ({ status }: { status: number | null }) => WITH_TO_DOS.includes(status);
