import { sumGuests } from '@/components/utils/sumGuests';
import type { PassType } from '@/core/enums/passes';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import type { BookingFlowParams } from './BookingFlowParams';

export type EntryOptions = {
  /** Never ask whether to buy a monthly pass instead. */
  skipBookingOptionScreen?: boolean;
  openPoolPassPurchaseSuccess?: boolean;
  purchasedPassType?: PassType;
};

type Situation = {
  listing: WithAmenities;
  hasValidBookingConfig: ReturnType<typeof checkBookingConfig>;
  poolPassGuestUpsellEligible: boolean;
  showMembershipSelector: boolean;
};

/** A larger party has to introduce itself to a host who is asked first. */
export const LARGEST_SILENT_PARTY = 10;

export function checkBookingConfig({ selectedDate, startTime, endTime, ...party }: Partial<BookingConfig>) {
  return {
    hasValidTime: !!(selectedDate && startTime && endTime),
    // The page starts with one adult, so that one says nothing yet.
    hasGuests: sumGuests(party) > 1,
    isLarge: sumGuests(party) > LARGEST_SILENT_PARTY,
  };
}

/** The first booking step that still needs an answer. */
export function resolveCheckoutScreenName(
  { isPartnershipListing, isReservation }: Pick<BookingFlowParams, 'isPartnershipListing' | 'isReservation'>,
  options: EntryOptions | undefined,
  { listing, hasValidBookingConfig, poolPassGuestUpsellEligible, showMembershipSelector }: Situation,
) {
  if (isPartnershipListing) return 'SelectGuestsScreen';
  if (!hasValidBookingConfig.hasValidTime) {
    const offersPass = poolPassGuestUpsellEligible && !options?.skipBookingOptionScreen;
    return offersPass ? 'SelectBookingOptionScreen' : 'SelectDateTimeScreen';
  }
  if (!hasValidBookingConfig.hasGuests) return 'SelectGuestsScreen';
  if (hasPaidAmenities(listing)) return 'SelectPremiumAmenitiesScreen';
  if (isReservation) return 'SendMessageToHost';
  // There, the way on waits for the word on whether the host is asked.
  if (isReservation === undefined && hasValidBookingConfig.isLarge) return 'SelectGuestsScreen';
  return showMembershipSelector ? 'SelectMembershipScreen' : 'BookingDetailsScreen';
}

type WithAmenities = {
  enabled_premium_amenities?: readonly { price_amount?: number | null }[] | null;
};

/** Whether a guest must see the price of an amenity before paying. One without a price is no gift. */
const hasPaidAmenities = ({ enabled_premium_amenities }: WithAmenities) =>
  enabled_premium_amenities?.some(({ price_amount }) => price_amount !== 0) ?? false;
