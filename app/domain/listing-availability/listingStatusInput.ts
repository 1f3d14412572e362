/*
 * Turns the server's status numbers into the store's three words and back. The way back loses
 * detail: a listing that awaits approval becomes `UNLISTED`, and from there `Deactivated`.
 */
import { ListingStatusInput } from '@/core/enums/listing';
import { isListingPaused, isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';
import type { ListingSettings } from './listingSettingsStore';

type Status = ListingSettings['listingStatus'];

export function statusNumberToEnum(status: number | null): NonNullable<Status> {
  if (isOnlyLive({ status })) return ListingStatusInput.ACTIVE;
  return isListingPaused({ status }) ? 'paused' : ListingStatusInput.UNLISTED;
}

/**
 * Whatever is neither active nor unlisted ends as `Paused`, null included.
 */
export function statusEnumToNumber(status: Status): ListingStatus {
  if (status === ListingStatusInput.ACTIVE) return ListingStatus.Live;
  return status === ListingStatusInput.UNLISTED ? ListingStatus.Deactivated : ListingStatus.Paused;
}
