import { millisecondsInHour } from 'date-fns/constants';
import { convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';
import { readSql } from '@/components/utils/time/readTime';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';

type Cancellable = {
  start_datetime_utc?: string | null;
  poolPrivate?: {
    /** How long before the start a booking can still be cancelled by the policy. */
    cancellation_policy?: { hours: number | string } | null;
  } | null;
};

type Timed = {
  start_datetime_utc?: string | null;
  end_datetime_utc?: string | null;
  poolPrivate?: { time_zone?: Zone } | null;
};

type OfPass = { guest_pass_id?: string | number | null; pass_hours_used?: number | null };
type Paid = OfPass & { reservation_price_total?: number | null };

/** Until when the policy lets the guest cancel. Now, where nothing says so. */
function getReservationCancellationPolicyDate(reservation?: Cancellable | null): Date {
  const { start_datetime_utc, poolPrivate } = reservation ?? {};
  const policy = poolPrivate?.cancellation_policy;
  if (!start_datetime_utc || !policy) return new Date();
  return new Date(readSql(start_datetime_utc) - Number(policy.hours) * millisecondsInHour);
}

/** A booking that was moved to a day without its pass keeps the link. Not every server names the hours. */
const isBookedWithPass = (reservation?: OfPass | null) =>
  reservation?.guest_pass_id != null && reservation.pass_hours_used !== 0;

/** Reads a booking's terms, and its times as the listing's clocks show them. */
export const ReservationService = {
  getReservationCancellationPolicyDate,

  isNotIntoCancellationPolicy(reservation?: Cancellable | null) {
    const deadline = getReservationCancellationPolicyDate(reservation);
    return Date.now() < deadline.getTime();
  },

  isBookedWithPass,

  isCompletelyCoveredWithPass: (reservation?: Paid | null) =>
    isBookedWithPass(reservation) && reservation?.reservation_price_total === 0,

  /** Decimal hours are to one place. A booking until midnight has the end 0. An inquiry may name only its day. */
  getReservationDateAndTime(reservation?: Timed | null, datePattern = 'MMM d') {
    const { start_datetime_utc: start, end_datetime_utc: end, poolPrivate } = reservation ?? {};
    const zone = poolPrivate?.time_zone;
    const noHours = { startNumber: 0, endNumber: 0, startTime: '', endTime: '' };
    if (!start || !zone) return { date: '', dateObject: new Date(), ...noHours };

    const write = (time: string, pattern: string) => writeInstant(time, { pattern }, zone);
    const day = { date: write(start, datePattern), dateObject: new Date(readSql(start)) };
    if (!end) return { ...day, ...noHours };

    const startTime = write(start, DateTimeFormats.TIME);
    const endTime = write(end, DateTimeFormats.TIME);
    const [startNumber, endNumber] = convertTimeStringToNumber([startTime, endTime], {
      format: DateTimeFormats.TIME,
    });
    return { ...day, startNumber, endNumber, startTime, endTime };
  },
};
