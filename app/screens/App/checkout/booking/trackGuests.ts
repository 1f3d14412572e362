/*
 * Sends two events about the guest selector at checkout: that it was displayed, and that a party
 * was confirmed. Both wait for the stored checkout id, then add their own details to a common
 * description of the visit. Nothing is sent when there is no client.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import type { GuestCounts } from '@/domain/bookings/guests/GuestsSelector';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { pricingSchemeUtils } from '@/domain/pricing/pricingSchemeUtils';

type Visit = { listing: ListingRecord; searchId: string; isInstantBookingEligible: boolean };

/**
 * Holds what both events share, so that they agree on the listing and its limits. The checkout id
 * comes in separately because reading it is asynchronous and this is not.
 */
const describe = ({ listing, searchId, isInstantBookingEligible }: Visit, checkoutId?: string | null) => ({
  checkoutId,
  searchId,
  listingId: listing.id,
  isMultiDip: false,
  currency: Localization(listing.country_code).getCurrency(),
  poolMaximumGuests: listing.max_guests,
  instantBookingGuestLimit: listing.instant_group_size,
  listingHasInstantBooking: !!listing.default_instant_booking,
  isInstantBookingEligible,
  enteredFromContactHostFlow: false,
  enteredFromReservationEdit: false,
  enteredFromPLP: false,
});

export async function trackGuestsDisplayed(visit: Visit) {
  const checkoutId = await getCheckoutId();
  // The listing may have no price; the guest fee and its threshold are then reported as 0.
  const { currentPoolPrice: price, default_instant_booking } = visit.listing;
  SegmentService.client?.userAddGuestsDisplayed({
    ...describe(visit, checkoutId),
    additionalGuestFeesDisplayedInfo: {
      numberOfGuestsExtraFeeAppliesPast: price?.price_per_guest_threshold ?? 0,
      pricePerAdditionalGuest: price?.price_per_guest ?? 0,
      listingHasInstantBooking: !!default_instant_booking,
    },
    defaultAdultNumber: 1,
    defaultChildrenNumber: 0,
    defaultInfantNumber: 0,
    defaultPetNumber: 0,
    enteredFrom: 'fromCheckout',
    initialTotalPriceDisplayed: 0,
    priceType: pricingSchemeUtils.mapPricingSchemeToShortTrackingType(price?.pricing_scheme),
    price: pricingSchemeUtils.defaultPriceToDisplay(price),
  });
}

export async function trackGuestsConfirmed({ adults, children, infants, pets }: GuestCounts, visit: Visit) {
  const checkoutId = await getCheckoutId();
  // Infants and pets count towards the total: 2 adults, 1 child, 1 infant and 1 pet make 5.
  SegmentService.client?.userAddGuestsConfirmed({
    ...describe(visit, checkoutId),
    adultNumber: adults,
    childrenNumber: children,
    infantNumber: infants,
    petNumber: pets,
    totalGuests: adults + children + infants + pets,
    totalPriceDisplayed: 0,
  });
}
