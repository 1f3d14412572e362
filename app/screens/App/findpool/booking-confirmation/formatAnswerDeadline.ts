import { millisecondsInHour } from 'date-fns/constants';
import { writeInstant } from '@/components/utils/time/writeTime';
import { getInstantOfHour } from '@/components/utils/time/zones';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';

type Request = Pick<ConfirmedBooking, 'expirationLimit' | 'selectedDate' | 'startTime'> & {
  listing: { time_zone?: string | null };
};

/** Until when the host can answer, by the guest's own clock. Nobody answers once the visit would have begun. */
export function formatAnswerDeadline(
  { expirationLimit, selectedDate, startTime, listing }: Request,
  now: number,
) {
  if (!expirationLimit) return undefined;
  const start = getInstantOfHour(selectedDate, startTime, listing.time_zone);
  const deadline = Math.min(now + expirationLimit * millisecondsInHour, start || Infinity);
  return writeInstant(deadline, '9:05 AM on Thursday, July 4');
}
