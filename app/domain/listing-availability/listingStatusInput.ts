import { ListingStatusInput } from '@/core/enums/listing';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import type { ListingSettings } from './listingSettingsStore';

type Status = ListingSettings['listingStatus'];

export function statusNumberToEnum(code?: number | null): NonNullable<Status> {
  if (code === ListingStatus.Live) return ListingStatusInput.ACTIVE;
  return code === ListingStatus.Paused ? 'paused' : ListingStatusInput.UNLISTED;
}

export function statusEnumToNumber(status: Status): ListingStatus {
  if (status === ListingStatusInput.ACTIVE) return ListingStatus.Live;
  return status === ListingStatusInput.UNLISTED ? ListingStatus.Deactivated : ListingStatus.Paused;
}
