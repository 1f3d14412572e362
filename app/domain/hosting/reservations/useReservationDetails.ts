import { useEffect } from 'react';
import { setShortRelativeTimeWording } from '@/components/utils/time/formatRelativeTime';
import { useNow } from '@/components/utils/time/useNow';
import { Localization } from '@/core/localization/Localization';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { describeReservation } from './describeReservation';
import type { HostReservation } from './HostReservation';

/** The view model of a host's reservation card. */
export function useReservationDetails(reservation: HostReservation, hostId: string, isPartnership = false) {
  const { id, status, poolPrivate, host_will_earn } = reservation;
  const { hostEarnings, loading, hasFailed } = usePricingSummary({
    bookingId: id,
    isHost: true,
    displayFees: false,
    forDisplayOnly: true,
    listingTimezone: poolPrivate.time_zone,
    // Only a request shows the earnings, on the button that accepts it.
    skip: isPartnership || status !== BookingStatuses.Pending,
    // The guest may change it meanwhile. The record itself is new with each renewal of the list.
    refreshKey: host_will_earn,
  });
  const now = useNow();
  // After a failure it still has the former ones.
  const isKnown = !loading && !hasFailed && hostEarnings > 0;
  const earnings = isKnown ? Localization(poolPrivate.country_code).formatCurrency(hostEarnings) : '';

  const hasExpired = status === BookingStatuses.Expired;
  useEffect(() => {
    if (hasExpired && hostId) noteFirstExpiry(hostId, id);
  }, [hasExpired, hostId, id]);
  useEffect(setShortRelativeTimeWording, []);

  return {
    ...describeReservation(reservation, { earnings, isPartnership, now }),
    loadingEarnings: loading,
  };
}

/** The first expired request that a host sees explains itself, until they have understood. */
function noteFirstExpiry(userId: string, reservationId: string) {
  const { firstTimeExpirationShownArray, pushFirstTimeExpirationShownArray } = sheetsStore.getState();
  if (firstTimeExpirationShownArray.some((notice) => notice.userId === userId)) return;
  pushFirstTimeExpirationShownArray({ userId, reservationId, isDismissed: false });
}
