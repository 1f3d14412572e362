import { useEffect, useEffectEvent } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { checkLifeguardAvailability } from '@/domain/reservations/serviceDocuments';

/** Nobody waits longer than this for an offer. */
const PATIENCE_MS = 4000;

export const NO_BOOKING = { bookingId: null, successfulBookingId: null, openRequestRefundModal: null };

/**
 * Goes on to the booking that the list was opened for, by way of a lifeguard if one can be added. True until it
 * has. The booking is then forgotten, so that the way back leads to the list.
 */
export function useOpenBooking({ navigation, route }: ScreenProps<'Dips'>): boolean {
  const client = useApolloClient();
  const { bookingId, successfulBookingId, openRequestRefundModal } = route.params ?? {};
  const id = Number(bookingId ?? successfulBookingId) || 0;
  const isFocused = useIsScreenFocused();
  const request = useLatestRequest(id);

  async function findLifeguard() {
    const answer = await askServer(client, checkLifeguardAvailability, { input: { bookingId: id } });
    return answer?.checkLifeguardAvailability;
  }

  const open = useEffectEvent(async () => {
    const isLate = request.begin();
    const tooLong = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE_MS));
    const lifeguardAvailabilityData = await Promise.race([findLifeguard(), tooLong]);
    // Whoever has gone elsewhere in the meantime finds the booking on their way back.
    if (isLate() || !navigation.isFocused()) return;

    navigation.setParams(NO_BOOKING);
    const params = { bookingId: id, openRequestRefundModal: openRequestRefundModal ?? undefined };
    // A page of its own: one that lies further down is of another booking.
    const options = { pop: false };
    if (lifeguardAvailabilityData?.available)
      navigation.navigate('LifeguardBookingScreen', { ...params, lifeguardAvailabilityData }, options);
    else navigation.navigate('ReservationDetails', { ...params, isHost: false }, options);
  });
  useEffect(() => {
    if (id && isFocused) void open();
  }, [id, isFocused]);

  return id !== 0;
}
