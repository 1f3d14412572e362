import { toDayInZone } from '@/components/utils/time/serverTimes';
import { useQuery } from '@/core/graphql/hooks';
import { dayBookingAvailabilityDetail } from '@/domain/availability/dayAvailabilityDocuments';
import type { ChangedReservation } from './ChangedReservation';
import { readExtendOptions } from './readExtendOptions';

/** By how many minutes a booking can go on, as far as the server has told. */
export function useExtendOptions(reservation: ChangedReservation) {
  const day = toDayInZone(reservation.start_datetime_utc, reservation.poolPrivate.time_zone);
  const { data, loading, reload } = useQuery(dayBookingAvailabilityDetail, {
    variables: { input: { bookingId: reservation.id, day } },
    // The last answer keeps the card as it was while the options are asked for again.
    fetchPolicy: 'cache-and-network',
    // A failure needs no message: guests can still be added.
    context: { skipGenericErrorHandler: true },
  });
  const answer = data?.dailyBookingAvailabilityDetail;
  const slots = answer?.__typename === 'GetDailyListingAvailabilityDetailResponse' ? answer.timeSlots : [];
  return {
    options: readExtendOptions(reservation.end_datetime_utc, slots),
    isLoading: loading && !data,
    refresh: reload,
  };
}
