import { lazyPiece } from '@/components/lazyPiece';
import { type QueuedSheetProps, SheetQueue } from '@/components/sheet/SheetQueue';
import { RoleEnum } from '@/core/enums/account';
import { useUserStore } from '@/core/stores/userStore';

const PostBookingReview = lazyPiece<QueuedSheetProps>(
  () => require('@/screens/App/reviews/PostBookingReview').PostBookingReview,
);

/** In the order in which they are offered. */
const SHEETS = { 'post-booking-review': PostBookingReview };

/** What comes over the host's home by itself. */
export function HostOnLoadSheetsResolver() {
  const hostId = useUserStore(({ user }) => (user?.role === RoleEnum.Host ? user.id : undefined));
  return hostId ? <SheetQueue key={hostId} sheets={SHEETS} /> : null;
}
