import { useEffect, useEffectEvent } from 'react';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import type { ScreenProps } from '@/core/navigation/routes';
import { checkLifeguardAvailability } from '@/domain/reservations/serviceDocuments';

/** Nobody waits longer than this for an offer. */
const PATIENCE_MS = 4000;

/**
 * Offers a lifeguard in place of a page that was opened with `offersLifeguard`, if one can be added. True until that is
 * known, so that the offer covers nothing that somebody has begun to read.
 */
export function useLifeguardOffer({ navigation, route }: ScreenProps<'ReservationDetails'>): boolean {
  const client = useApolloClient();
  const { offersLifeguard = false, openRequestRefundModal } = route.params;
  const bookingId = Number(route.params.bookingId);
  const request = useLatestRequest(bookingId);

  const offer = useEffectEvent(async () => {
    const isLate = request.begin();
    const tooLong = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE_MS));
    const answer = askServer(client, checkLifeguardAvailability, { input: { bookingId } });
    const lifeguardAvailabilityData = (await Promise.race([answer, tooLong]))?.checkLifeguardAvailability;
    if (isLate()) return;

    // Whoever has opened something else meanwhile comes back to the booking, which offers it, too.
    if (lifeguardAvailabilityData?.available && navigation.isFocused())
      navigation.replace('LifeguardBookingScreen', {
        bookingId,
        openRequestRefundModal,
        lifeguardAvailabilityData,
      });
    else navigation.setParams({ offersLifeguard: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another booking is shown
  useEffect(() => {
    if (offersLifeguard) void offer();
  }, [offersLifeguard, bookingId]);

  return offersLifeguard;
}
