import { millisecondsInHour } from 'date-fns/constants';
import { readSql } from '@/components/utils/time/readTime';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import {
  getLiveReservationStatus,
  type TimedReservation,
} from '@/domain/reservations/status/getLiveReservationStatus';
import { useReservationNow } from '@/domain/reservations/status/useReservationNow';

const NOT_LOADED: TimedReservation = {};

/** What is left to change of a stay that has begun. Its start is not. */
export function useRunningStay({ booking, bookingConfig, currentUserIsHost }: EditBookingContextValue) {
  const { isLive } = getLiveReservationStatus(useReservationNow<TimedReservation>(booking ?? NOT_LOADED));
  const canOnlyGrow = isLive && !currentUserIsHost;
  const { endTime = 0 } = bookingConfig ?? {};
  const hoursLeft = (readSql(booking?.end_datetime_utc) - Date.now()) / millisecondsInHour;
  return {
    isRunning: isLive,
    /** A guest who is there can have more time and people, not less. */
    canOnlyGrow,
    /** In hours of its day. A host can cut it short, but not to what is over. */
    leastEnd: isLive ? endTime - (canOnlyGrow ? 0 : hoursLeft) : undefined,
  };
}
