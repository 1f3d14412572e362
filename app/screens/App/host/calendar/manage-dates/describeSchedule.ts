/*
 * Condenses a detailed schedule into the few values that the host's calendar shows: a state with
 * its sentence, and counts with a price. The functions only read their arguments and keep nothing
 * between calls.
 */
import { ListingAvailabilityOverrideStatus, ListingAvailabilityStatus } from '@/core/enums/availability';
import type { ScheduleData } from '@/screens/App/host/calendar/CalendarRoutes';
import { type AvailabilityOption, availabilityOptionsMap } from '@/screens/App/host/calendar/constants';
import type { DetailedSchedule } from '@/screens/App/host/calendar/scheduleDocuments';

/** The availability that applies to all selected days, if there is one, and a sentence about it. */
export function describeAvailability(schedule: DetailedSchedule) {
  const [currentState, otherState] = statusesOf(schedule);
  return {
    currentState: currentState ?? undefined,
    summary: optionOf(currentState ?? otherState)?.subheadline,
  };
}

/**
 * The first entry is the state of all days, the second a fallback for the sentence alone. PARTIAL
 * with a null bookingStatus thus has no state, but still the sentence for partially unavailable
 * days.
 */
function statusesOf({ availabilityStatus, bookingStatus }: DetailedSchedule) {
  if (availabilityStatus === ListingAvailabilityStatus.OPEN) return [bookingStatus];
  return availabilityStatus === ListingAvailabilityStatus.PARTIAL
    ? [bookingStatus, ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE]
    : [ListingAvailabilityOverrideStatus.UNAVAILABLE];
}

const optionOf = (status: string | null | undefined) =>
  (availabilityOptionsMap as Record<string, AvailabilityOption | undefined>)[status ?? ''];

/**
 * Events are counted over the whole schedule, while prices are read for the given days alone, in
 * their order.
 */
export function summarizeSchedule(schedule: DetailedSchedule, days: readonly string[]): ScheduleData {
  const events = schedule.schedules.flatMap((day) => day.events);
  const reservationCount = events.filter(({ bookingId }) => bookingId).length;
  // A day without an event has the usual price.
  const modifiers = days.map(
    (day) => schedule.availabilityEvents.find((event) => event.day === day)?.priceModifier ?? 0,
  );
  // Modifiers 0, -20 and 30 give -20 and mixed prices; 20 and 20 give 20, not mixed. Without days
  // the result is 0, not mixed.
  return {
    reservationCount,
    blockCount: events.length - reservationCount,
    priceModifier: modifiers.find((percent) => percent !== 0) ?? 0,
    hasMixedPrices: new Set(modifiers).size > 1,
  };
}
