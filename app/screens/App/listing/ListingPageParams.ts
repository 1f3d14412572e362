import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import type { GuestPass } from '@/domain/passes/passFragments';

export type ListingPageParams = {
  poolId: string;
  /** Miles from the place that was searched. */
  distance?: number;
  adults?: number;
  children?: number;
  infants?: number;
  pets?: number;
  /** "yyyy-MM-dd" */
  selectedDate?: string;
  /** Decimal hours. */
  startTime?: number;
  endTime?: number;
  /** The length wanted, while the start is still open. */
  flexibleDuration?: number;
  /** How many hours the start may shift. */
  flexibleStartRangeHours?: number;
  flexibleStartDate?: string;
  flexibleEndDate?: string;
  /** Where to scroll once the listing is there. */
  focusListingSection?: string;
  /** The low-fee code of a shared link. */
  lfl?: string;
  /** A host's preview, which is no visit. */
  skipPricingDetails?: boolean;
  prefer?: 'subscription' | 'onetime';
  isSearched?: boolean;
  fromScreen?: string;
  /** The guest has just bought it. */
  purchasedPass?: GuestPass;
  listingOwnerName?: string;
  /** A booking that was just made from this page, which then starts anew. */
  latestBookingId?: number;
} & Pick<BookingFlowParams, 'openPoolPassPurchaseSuccess' | 'purchasedPassType'>;
