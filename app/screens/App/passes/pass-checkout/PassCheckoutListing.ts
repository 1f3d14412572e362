import type { OfferedAmenity } from '@/domain/passes/amenities/getIncludedAmenities';
import type { TrackedPassListing } from '@/domain/passes/tracking/TrackedPassListing';

/** What the checkout of a pass reads of its listing: a listing page's record has it all. */
export type PassCheckoutListing = TrackedPassListing & {
  images?: readonly { url?: string | null; cover?: boolean | null }[] | null;
  /** The host. */
  user?: { firstname?: string | null; country_code?: string | null } | null;
  enabled_premium_amenities?: readonly OfferedAmenity[] | null;
};
