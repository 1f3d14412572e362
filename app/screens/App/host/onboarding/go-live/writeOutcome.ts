import { writeInstant } from '@/components/utils/time/writeTime';
import { isListingPaused, isOnlyLive, ListingStatus } from '@/domain/listings/ListingStatus';

export type PublishedListing = {
  status?: number | null;
  pause_end?: string | null;
  time_zone?: string | null;
};

const { AwaitingApproval, CommercialWaitlisted } = ListingStatus;

/** What has become of a listing whose steps are all done. */
export function writeOutcome(listing: PublishedListing): string {
  if (isOnlyLive(listing)) return 'Your listing is live';
  const startDate = writeStartDate(listing);
  if (startDate) return `Going live on ${startDate}`;
  const isReviewed = listing.status === AwaitingApproval || listing.status === CommercialWaitlisted;
  return isReviewed ? 'Your listing is being reviewed' : 'Your listing is complete';
}

/** A new listing with a start date in the future is paused until then. */
export const writeStartDate = (listing: PublishedListing) =>
  isListingPaused(listing) ? writeInstant(listing.pause_end, 'Jul 4, 2024', listing.time_zone) : '';
