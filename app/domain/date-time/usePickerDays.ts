import { useEffect } from 'react';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { useDaysAvailability } from '@/domain/availability/useDaysAvailability';
import type { PickerListing } from './PickerListing';

type Options = {
  listing: PickerListing;
  bookingId?: string | number;
  /** It has no hours of its own. */
  isInquiry?: boolean;
  /** The day that the caller comes with. */
  selectedDate?: string;
  skip?: boolean;
};

/** The listing's days, and the chosen one. Until the guest has chosen, that is the first one to be had. */
export function usePickerDays({ selectedDate, isInquiry, ...options }: Options) {
  const chosen = useSelectDateTimeStore((state) => state.selectedDate);
  const availability = useDaysAvailability({ ...options, incomingSelectedDate: selectedDate });
  const { days, nextAvailableDay, availableDayIsLater, isAnswered } = availability;
  const first = selectedDate || nextAvailableDay || days.find(({ hasTimeSlots }) => hasTimeSlots)?.day;

  // The caller's day goes first, without waiting for the others.
  useEffect(() => {
    if (!chosen && first) useSelectDateTimeStore.getState().setSelectedDate(first);
  }, [chosen, first]);

  // The caller's day may turn out to be over, or full.
  useEffect(() => {
    const choice = useSelectDateTimeStore.getState();
    if (availableDayIsLater && choice.selectedDate === selectedDate) choice.setSelectedDate(nextAvailableDay);
  }, [availableDayIsLater, nextAvailableDay, selectedDate]);

  // A booking that is being changed has its own hours, on a day that may lie beyond these.
  const hasHours = !!options.bookingId && !isInquiry;
  const isClosed = isAnswered && !hasHours && !days.some(({ hasTimeSlots }) => hasTimeSlots);
  // While every day is closed, the first one is only where the strip begins.
  return { ...availability, day: chosen || first || days[0]?.day, isClosed };
}
