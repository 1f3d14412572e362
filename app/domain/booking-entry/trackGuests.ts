/*
 * Reports the two moments of the guest step: when the question of who is coming appears, and when
 * it is answered. Both events start from `describe`, which waits for the checkout id and collects
 * what they share about the listing and the entry, and each then adds its own figures.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import type { GuestCounts } from '@/domain/bookings/guests/guestRows';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';
import { type EntryFlags, NO_ENTRY } from './entryFlags';

type GuestsVisit = {
  listing: BookedListing;
  searchId: string;
  enteredFrom?: string;
  /** All false where it is left out. */
  entry?: EntryFlags;
  isInstantBookingEligible: boolean;
  totalPriceDisplayed?: number;
};

/**
 * `entry` is spread last, so its flags would win over a field of the same name above. `NO_ENTRY`
 * steps in for an `entry` that is undefined, not for one that is null.
 */
const describe = async ({ listing, searchId, entry = NO_ENTRY, isInstantBookingEligible }: GuestsVisit) => ({
  checkoutId: await getCheckoutId(),
  searchId,
  listingId: listing.id,
  isMultiDip: false,
  currency: Localization(listing.country_code).getCurrency(),
  poolMaximumGuests: listing.max_guests,
  instantBookingGuestLimit: listing.instant_group_size,
  listingHasInstantBooking: !!listing.default_instant_booking,
  isInstantBookingEligible,
  ...entry,
});

/** The guest is asked who is coming. */
export async function trackGuestsDisplayed(visit: GuestsVisit) {
  const common = await describe(visit);
  // A listing may come without a current price. The threshold and the fee are then reported as 0,
  // while the two pricing helpers are handed undefined.
  const price = visit.listing.currentPoolPrice;
  SegmentService.client?.userAddGuestsDisplayed({
    ...common,
    additionalGuestFeesDisplayedInfo: {
      numberOfGuestsExtraFeeAppliesPast: price?.price_per_guest_threshold ?? 0,
      pricePerAdditionalGuest: price?.price_per_guest ?? 0,
      listingHasInstantBooking: common.listingHasInstantBooking,
    },
    defaultAdultNumber: 1,
    defaultChildrenNumber: 0,
    defaultInfantNumber: 0,
    defaultPetNumber: 0,
    enteredFrom: visit.enteredFrom,
    initialTotalPriceDisplayed: visit.totalPriceDisplayed ?? 0,
    priceType: pricingSchemeUtils.mapPricingSchemeToShortTrackingType(price?.pricing_scheme),
    price: pricingSchemeUtils.defaultPriceToDisplay(price),
  });
}

/**
 * The counts come from the caller and not from the visit, so they must be those the guest
 * confirmed. A total price that isn't known is sent as 0.
 */
export async function trackGuestsConfirmed(counts: GuestCounts, visit: GuestsVisit) {
  const common = await describe(visit);
  const { adults, children, infants, pets } = counts;
  SegmentService.client?.userAddGuestsConfirmed({
    ...common,
    adultNumber: adults,
    childrenNumber: children,
    infantNumber: infants,
    petNumber: pets,
    totalGuests: sumGuests(counts),
    totalPriceDisplayed: visit.totalPriceDisplayed ?? 0,
  });
}
