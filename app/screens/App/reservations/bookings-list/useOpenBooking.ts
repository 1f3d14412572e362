import { useEffectEvent, useLayoutEffect } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';

export const NO_BOOKING = { bookingId: null, successfulBookingId: null, openRequestRefundModal: null };

/**
 * Goes on to the booking that the list was opened for, before the list is seen. The booking is then forgotten, so that
 * the way back leads to the list.
 */
export function useOpenBooking({ navigation, route }: ScreenProps<'Dips'>) {
  const { bookingId, successfulBookingId, openRequestRefundModal } = route.params ?? {};
  const id = Number(bookingId ?? successfulBookingId) || 0;
  const isFocused = useIsScreenFocused();

  const open = useEffectEvent(() => {
    navigation.setParams(NO_BOOKING);
    navigation.navigate(
      'ReservationDetails',
      {
        bookingId: id,
        isHost: false,
        openRequestRefundModal: openRequestRefundModal ?? undefined,
        offersLifeguard: true,
      },
      // A page of its own: one that lies further down is of another booking.
      { pop: false },
    );
  });
  useLayoutEffect(() => {
    if (id && isFocused) open();
  }, [id, isFocused]);
}
