import { Experiments } from '@/core/flags/experiments';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getPricingDatetimeParams } from '@/domain/pricing/getPricingDatetimeParams';
import { usePricingDetails } from '@/domain/pricing/usePricingDetails';
import { AvailabilitySelector } from './AvailabilitySelector';
import { ExperimentalAvailabilitySelector } from './ExperimentalAvailabilitySelector';
import type { PickerListing } from './PickerListing';

type Props = {
  listing: PickerListing;
  bookingConfig: BookingConfig;
  /** The booking that is being changed, or the inquiry that is being answered: its own time counts as free. */
  bookingId?: string | number;
  /** It holds no hours, so others may have taken them. */
  isInquiry?: boolean;
  /** The booking's day and start stay, and only its end can move. */
  keepsStart?: boolean;
  /** With `keepsStart`: the hour before which it can't end. */
  leastEnd?: number;
};

/** The picker that this user knows, open at the day and times that are to be changed. */
export function EditSelector({
  listing,
  bookingConfig,
  bookingId,
  isInquiry,
  keepsStart = false,
  leastEnd,
}: Props) {
  const isLengthFirst = useUserStore((state) => state.isUserInExperiment(Experiments.BOOKING_TIMESLOTS));
  const selectedDate = useSelectDateTimeStore((state) => state.selectedDate) || bookingConfig.selectedDate;
  const startTime = useSelectDateTimeStore((state) => state.startTime) || bookingConfig.startTime;
  const endTime = useSelectDateTimeStore((state) => state.endTime) || bookingConfig.endTime;
  const { offPeakPricing } = usePricingDetails({
    listingId: listing.id,
    ...getPricingDatetimeParams({ selectedDate, startTime, endTime }, listing.time_zone),
  });

  const picker = {
    listing,
    bookingId,
    selectedDate: bookingConfig.selectedDate || undefined,
    selectedTimes: { start: bookingConfig.startTime, end: bookingConfig.endTime },
    offPeakPricing,
  };
  // Lengths alone can't tell which end of a stay moves.
  return isLengthFirst && !keepsStart ? (
    <ExperimentalAvailabilitySelector
      {...picker}
      isInquiry={isInquiry}
      selectedDuration={bookingConfig.flexibleDuration}
      isSheet
    />
  ) : (
    <AvailabilitySelector {...picker} isInquiry={isInquiry} isCheckIn={keepsStart} leastEnd={leastEnd} />
  );
}
