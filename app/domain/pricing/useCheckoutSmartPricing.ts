/*
 * Chooses the booking configuration that the checkout's offers are fetched for. A complete one
 * from the store wins if it belongs to this listing, otherwise the one passed in is used. Its day
 * and hours become query parameters in the listing's time zone.
 */
import type { BookingTimeConfig } from '@/components/utils/time/bookingConfigTimes';
import { getPricingDatetimeParams } from './getPricingDatetimeParams';
import { usePricingDetails } from './usePricingDetails';

type Options = {
  listing: { id?: string | number | null; time_zone?: string | null } | null | undefined;
  bookingConfig: BookingTimeConfig;
  /** What the checkout store holds, and for which listing. */
  storeBookingConfig: BookingTimeConfig;
  storeListingId?: string;
  isPaidPartnership?: boolean;
  isSpecialOffer?: boolean;
};

/**
 * The hours are compared with null, so an hour of 0 counts as given.
 */
export const isCompleteBookingConfig = ({ selectedDate, startTime, endTime }: BookingTimeConfig) =>
  !!selectedDate && startTime != null && endTime != null;

/** The offers that a booking at the checkout has earned. */
export function useCheckoutSmartPricing(options: Options) {
  const { listing, bookingConfig, storeBookingConfig, storeListingId } = options;
  // Made a string so that an id of 7 equals a stored '7' in the strict comparison below. A missing
  // id becomes '', which skips the query.
  const listingId = listing?.id ? String(listing.id) : '';
  const isStored = isCompleteBookingConfig(storeBookingConfig) && storeListingId === listingId;

  const { longBookingPricing, sameDayPricing } = usePricingDetails({
    ...getPricingDatetimeParams(isStored ? storeBookingConfig : bookingConfig, listing?.time_zone),
    listingId,
    fetchPolicy: 'cache-first',
    skip: !listingId || options.isPaidPartnership || options.isSpecialOffer,
  });
  return { longBookingPricing, sameDayPricing };
}
