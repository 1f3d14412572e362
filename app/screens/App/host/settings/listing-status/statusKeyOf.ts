/*
 * Turns a listing's numeric status and pause end into the key the screen displays, and tells
 * whether its host may activate it.
 */
import { ListingStatusInput } from '@/core/enums/listing';
import { isUtcMidnight } from '@/domain/listing-availability/dayOfInstant';
import type { ListingStatusKey } from '@/domain/listing-availability/settingsConstants';
import { isListingPaused, isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';
import type { ListingForStatus } from './useListingStatus';

/** These listings open only once the marketplace agrees, or their host has done the first steps. */
const NOT_OPENED: Partial<Record<number, ListingStatusKey>> = {
  0: 'awaitingInspection',
  [ListingStatus.Waitlisted]: 'incomplete',
  [ListingStatus.AwaitingApproval]: 'awaitingApproval',
  [ListingStatus.CommercialWaitlisted]: 'awaitingApproval',
  [ListingStatus.Rejected]: 'rejected',
};

/**
 * Undefined for a status outside the table, which statusKeyOf shows as unlisted and canActivate
 * accepts.
 */
const notOpened = ({ status }: ListingForStatus) => NOT_OPENED[status];

export function statusKeyOf(listing: ListingForStatus): ListingStatusKey {
  if (isOnlyLive(listing)) return ListingStatusInput.ACTIVE;
  if (!isListingPaused(listing)) return notOpened(listing) ?? ListingStatusInput.UNLISTED;
  // An end at 00:00 UTC gives 'offseason', one at 15:30 UTC gives 'paused', and a missing end
  // gives 'offseason'.
  const isNew = !!listing.pause_end && !isUtcMidnight(listing.pause_end);
  return isNew ? 'paused' : 'offseason';
}

/** Its host can open it again. */
export const canActivate = (listing: ListingForStatus) => !isOnlyLive(listing) && !notOpened(listing);
