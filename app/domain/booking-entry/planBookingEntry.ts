/*
 * Turns what is known of a listing, its passes and the guest's earlier choices into the next
 * booking screen and the parameters it opens with. `planBookingEntry` gathers the parameters, puts
 * them through `withoutBegunVisit`, and has `resolveCheckoutScreenName` pick the screen from that
 * result. It neither navigates nor resets the checkout: the caller does both with what is
 * returned.
 */
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { OwnCheckout } from '@/domain/bookings/checkoutStore';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { promoCodeStateForFeaturedPromo } from '@/domain/listing-detail/featuredPromo';
import { getAvailableMemberships } from '@/domain/passes/booking/getAvailableMemberships';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import type { BookingFlowParams } from './BookingFlowParams';
import { earlierChoices } from './earlierChoices';
import { listingPoolPassGuestUpsellEligible } from './listingPoolPassGuestUpsellEligible';
import {
  checkBookingConfig,
  type EntryOptions,
  resolveCheckoutScreenName,
} from './resolveCheckoutScreenName';
import { withoutBegunVisit } from './withoutBegunVisit';

export type BookingEntry = {
  listing: BookedListing;
  bookingConfig: BookingConfig;
  isReservation?: boolean;
  /**
   * `undefined` means that nobody knows yet, and makes `useCheckoutNavigation` ask; `null` counts
   * as a known answer.
   */
  guestPass?: GuestPass | null;
  availablePasses?: HostPassV2[];
  availablePassesV2?: ListingPass[];
  loadingPasses: boolean;
  isPartnershipListing?: boolean;
  lfl?: string;
  isPassSaleOn: boolean;
};

export const offersMembership = ({ availablePasses, guestPass, bookingConfig }: BookingEntry) =>
  getAvailableMemberships(availablePasses, guestPass, bookingConfig).length > 0;

/** The screen that a booking goes on with, and what it is handed. */
export function planBookingEntry(
  entry: BookingEntry,
  checkout: ReturnType<OwnCheckout['getState']>,
  options?: EntryOptions,
) {
  const { listing, bookingConfig, guestPass, availablePasses, availablePassesV2 } = entry;
  const hasJustBoughtPass = options?.openPoolPassPurchaseSuccess === true;
  const { adults, children, infants, pets, selectedDate, startTime, endTime, flexibleDuration } =
    bookingConfig;

  // Later spreads win: an earlier choice replaces what the page gave under the same key, and a
  // purchase replaces both. Its `withoutPass: false` makes `passToUse` return the bought pass even
  // while that is PENDING.
  const chosen: BookingFlowParams = {
    adults,
    children,
    infants,
    pets,
    fromScreen: 'PoolDetailsLong',
    pool: listing,
    poolId: listing.id,
    selectedDate,
    startTime,
    endTime,
    flexibleDuration,
    isReservation: entry.isReservation,
    premiumAmenities: [],
    promoInfo: promoCodeStateForFeaturedPromo(listing),
    guestPass,
    availablePasses,
    availablePassesV2,
    isPartnershipListing: entry.isPartnershipListing,
    lfl: entry.lfl,
    ...earlierChoices(checkout, listing),
    ...(hasJustBoughtPass && {
      withoutPass: false,
      openPoolPassPurchaseSuccess: true,
      purchasedPassType: options.purchasedPassType,
    }),
  };
  // The time and the party are judged by these parameters, not by `chosen`. If the hours are
  // missing here, the guest is asked for a time, even where the page had one.
  const params = withoutBegunVisit(chosen, listing.time_zone);
  const screenName = resolveCheckoutScreenName(params, options, {
    listing,
    hasValidBookingConfig: checkBookingConfig(params),
    poolPassGuestUpsellEligible: listingPoolPassGuestUpsellEligible(entry),
    showMembershipSelector: !hasJustBoughtPass && offersMembership(entry),
  });
  return { screenName, params };
}
