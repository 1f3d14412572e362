/*
 * Reports a host's amenities to analytics, once when one is added and once when a whole set is
 * saved. Both reports put each amenity through the same formatter, so its title, details, price
 * and custom flag have one shape in either event. For a saved set, the sections are first split
 * into additional and other ones, then flattened and filtered down to the listing's own amenities.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { useUserStore } from '@/core/stores/userStore';
import { type AmenityItem, isCustomAmenity, isOfListing } from './AmenityItem';
import { type AmenitySection, isAdditionalSection } from './amenitySections';

type Listing = { listingId: number; countryCode?: string };

/** Reports an amenity that the host has added in the editor. It is not saved yet. */
export function trackAmenityAdded(
  amenity: AmenityItem,
  {
    listingId,
    countryCode,
    enteredFrom = EnteredFrom.HostOnboardingFlow,
  }: Listing & { enteredFrom?: string },
) {
  // Without a client nothing is sent, and the arguments are not even worked out. The listing's id
  // goes out under both names.
  SegmentService.client?.hostAmenitiesAdded({
    listingId,
    poolId: listingId,
    email: useUserStore.getState().user?.email,
    enteredFrom,
    pressedSaveExit: false,
    amenityAdded: formatAmenityForEvent(amenity, countryCode),
  });
}

export const trackAmenitiesSaved = (
  sections: readonly AmenitySection[],
  { listingId, countryCode }: Listing,
) =>
  SegmentService.client?.hostAmenitiesEntered({
    id: listingId,
    ...partitionAmenities(sections, countryCode),
  });

/** The event lists the additional amenities apart from the catalogue's. */
function partitionAmenities(sections: readonly AmenitySection[], countryCode?: string) {
  // The sections' boundaries are lost here, and items that fail isOfListing are dropped, so a
  // section without any such item adds nothing.
  const describe = (part: readonly AmenitySection[]) =>
    part
      .flatMap(({ data }) => data)
      .filter(isOfListing)
      .map((amenity) => formatAmenityForEvent(amenity, countryCode));
  return {
    amenities: describe(sections.filter(isAdditionalSection)),
    listingAmenities: describe(sections.filter((section) => !isAdditionalSection(section))),
  };
}

function formatAmenityForEvent(amenity: AmenityItem, countryCode?: string) {
  const { title, description, price_type, price_amount } = amenity;
  const currency = Localization(countryCode).getCurrency();
  // At most one fee block is spread in, as a price has one type: PerHour with 25 gives an
  // hourlyFee of 25, a number, whereas Flat gives the text "25". With an amount of 0 the block is
  // still there, but isAmenityPremium is false.
  return {
    amenityType: title,
    amenityDetails: description,
    amenityPricingDetails: {
      ...(price_type === 'Flat' && {
        amenityPremiumFlatFee: {
          flatFeeAmount: `${price_amount}`,
          flatFeeCurrencyType: currency,
          isAmenityFlatFee: true,
        },
      }),
      ...(price_type === 'PerHour' && {
        amenityPremiumHourlyFee: {
          hourlyFee: price_amount,
          hourlyFeeCurrencyType: currency,
          isAmenityPremiumHourlyFee: true,
        },
      }),
      ...(price_type === 'PerGuest' && {
        amenityPremiumGuestFee: {
          guestFeeAmount: `${price_amount}`,
          guestFeeCurrencyType: currency,
          isAmenityGuestFee: true,
        },
      }),
      isAmenityPremium: price_amount > 0,
    },
    isCustomAmenity: isCustomAmenity(amenity),
  };
}
