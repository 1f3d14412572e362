import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

const MAX_DAYS_AHEAD = 5;
const MAX_PARTY = 10;

type HeldPass = { pass?: { type?: string | null } | null };

/**
 * The passes that may be offered along with a booking: it is soon, small, shorter than the pass's hours, and cheaper
 * with it.
 */
export function getAvailableMemberships<
  Pass extends { hoursPerMonth?: number | null; discount?: number | null },
>(
  passes: readonly Pass[] | null | undefined,
  guestPass: HeldPass | null | undefined,
  booking?: Partial<BookingConfig> | null,
): Pass[] {
  if (!passes || guestPass?.pass?.type) return [];

  const { selectedDate, startTime, endTime, adults = 1, children, infants, pets } = booking ?? {};
  if (selectedDate && differenceInCalendarDays(parseISO(selectedDate), readDeviceClock()) > MAX_DAYS_AHEAD)
    return [];
  if (adults + (children ?? 0) + (infants ?? 0) + (pets ?? 0) > MAX_PARTY) return [];

  const hours = startTime == null || endTime == null ? 0 : Math.max(0, endTime - startTime);
  return passes.filter(({ hoursPerMonth, discount }) => (hoursPerMonth ?? 0) > hours && discount !== 0);
}
