import { getFreeUntil } from '@/domain/availability/joinFreeTime';
import { getSlotHours } from '@/domain/availability/spanSlots';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useDaySlots } from '@/domain/date-time/useDaySlots';
import type { OfferListing } from './OfferRoutes';

/** False once the calendar says so: the guest could not book the offered time. */
export function useIsTimeFree(listing: OfferListing, { selectedDate, startTime, endTime }: BookingConfig) {
  const { timeSlots, isAnswered } = useDaySlots({ listing, day: selectedDate, skip: !startTime || !endTime });
  if (!isAnswered || !startTime || !endTime) return true;
  return getFreeUntil(timeSlots.map(getSlotHours), startTime) >= Math.min(endTime, 24);
}
