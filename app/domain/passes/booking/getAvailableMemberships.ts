import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { parseISO } from 'date-fns/parseISO';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

const MAX_DAYS_AHEAD = 5;
const MAX_PARTY = 10;

type OfferedPass = { hoursPerMonth?: number | null; discount?: number | null };
type HeldPass = { pass?: { type?: string | null } | null };
type Booking = Partial<BookingConfig>;

/** Why no trial of a pass may begin with a booking, to follow "as". Nothing where one may. */
export function whyNoTrial(
  { hoursPerMonth, discount }: OfferedPass,
  guestPass: HeldPass | null | undefined,
  booking?: Booking | null,
): string | undefined {
  if (guestPass?.pass?.type) return 'you already have a pass for this space';

  const { selectedDate, startTime, endTime, adults = 1, children, infants, pets } = booking ?? {};
  if (selectedDate && differenceInCalendarDays(parseISO(selectedDate), readDeviceClock()) > MAX_DAYS_AHEAD)
    return `it has to begin within ${MAX_DAYS_AHEAD} days`;
  if (adults + (children ?? 0) + (infants ?? 0) + (pets ?? 0) > MAX_PARTY)
    return `it is for up to ${MAX_PARTY} guests`;

  const hours = startTime == null || endTime == null ? 0 : Math.max(0, endTime - startTime);
  if ((hoursPerMonth ?? 0) <= hours) return `it is for visits of less than ${hoursPerMonth ?? 0} hours`;
  return discount === 0 ? 'it saves nothing' : undefined;
}

/**
 * The passes that may be offered along with a booking: it is soon, small, shorter than the pass's hours, and cheaper
 * with it.
 */
export const getAvailableMemberships = <Pass extends OfferedPass>(
  passes: readonly Pass[] | null | undefined,
  guestPass: HeldPass | null | undefined,
  booking?: Booking | null,
): Pass[] => (passes ?? []).filter((pass) => !whyNoTrial(pass, guestPass, booking));
