/*
 * Chooses between two pickers for the booking's day and times, and finds the off-peak pricing for
 * whichever is shown. The price follows the choice in progress, while the picker is handed the
 * saved booking as its starting point.
 */
import { Experiments } from '@/core/flags/experiments';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { AvailabilitySelector } from '@/domain/date-time/AvailabilitySelector';
import { ExperimentalAvailabilitySelector } from '@/domain/date-time/ExperimentalAvailabilitySelector';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';

type Props = { listing: ListingRecord; bookingConfig: BookingConfig };

/** The picker that this guest knows, open at the booking's day and times. */
export function CheckoutSelector({ listing, bookingConfig }: Props) {
  const isLengthFirst = useUserStore((state) => state.isUserInExperiment(Experiments.BOOKING_TIMESLOTS));
  // Each value falls back to the booking by itself. With a new day picked and no times yet, the
  // pricing is asked for that day with the booked times.
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate) || bookingConfig.selectedDate;
  const startTime = useSelectDateTimeStore((state) => state.startTime) || bookingConfig.startTime;
  const endTime = useSelectDateTimeStore((state) => state.endTime) || bookingConfig.endTime;
  const { offPeakPricing } = usePricingDetails({
    listingId: listing.id,
    ...getPricingDatetimeParams({ selectedDate, startTime, endTime }, listing.time_zone),
  });

  // Takes the booked values and not the picked ones above, which serve the pricing alone.
  const picker = {
    listing,
    selectedDate: bookingConfig.selectedDate || undefined,
    selectedTimes: { start: bookingConfig.startTime, end: bookingConfig.endTime },
    offPeakPricing,
  };
  // The length goes to the length-first picker alone; the other works from the start and end.
  return isLengthFirst ? (
    <ExperimentalAvailabilitySelector {...picker} selectedDuration={bookingConfig.flexibleDuration} isSheet />
  ) : (
    <AvailabilitySelector {...picker} />
  );
}
