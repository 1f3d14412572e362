import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { readPayments } from '@/domain/refunds/readPayments';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { GuestRefund } from '@/screens/App/refunds/choice/GuestRefund';
import { CancellationContext, type CancellationValue } from './CancellationContext';
import { CancelRequest } from './CancelRequest';
import type { CancelRoutes } from './CancelRoutes';
import { CancelSelect } from './CancelSelect';
import { ConfirmCancelCoveredPassBooking, ConfirmCancelRequest } from './ConfirmCancellation';
import { ShowRefund } from './ShowRefund';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsCancel: {
      bookingData: Reservation;
      guestPass?: GuestPass | null;
      afterChange?: () => void;
      /** The booking is a request that its host has not accepted yet. */
      isRequestInstead?: boolean;
      /** What Klarna keeps. */
      klarnaFee?: number;
      /** Without it, the booking tells. */
      paidWithKlarna?: boolean;
    };
  }
}

const Stack = createNativeStackNavigator<CancelRoutes>();
const screenOptions = { ...stackDefaults.screenOptions, animation: 'slide_from_right' } as const;

/** A guest cancels a booking or a request, step by step. */
export function ReservationDetailsCancel({ route, navigation }: ScreenProps<'ReservationDetailsCancel'>) {
  const { bookingData: booking, guestPass, afterChange, isRequestInstead = false, klarnaFee } = route.params;
  const passEvent = getBookingPassTrackingAttributes(booking, guestPass);

  const value: CancellationValue = {
    booking,
    isRequest: isRequestInstead,
    paidWithKlarna: route.params.paidWithKlarna ?? readPayments(booking).klarna > 0,
    klarnaFee,
    passEvent,
    leave: () => navigation.goBack(),
    track(event, isCredit = false, refundAmount = 0) {
      SegmentService.client?.guestPressedToConfirmCancellation({
        bookingId: String(booking.id),
        ...event,
        isCredit,
        refundAmount,
        ...passEvent,
      });
    },
    finish(beforeLeaving) {
      afterChange?.();
      beforeLeaving?.();
      // In place of these steps, which nobody should come back to.
      RootNavigation.dispatch(
        StackActions.popTo(
          'ReservationDetails',
          { bookingId: booking.id, refresh: true, tellOfCancelledPass: !!booking.upsold_pass_id },
          { merge: true },
        ),
      );
    },
  };

  return (
    <CancellationContext value={value}>
      <Stack.Navigator {...stackDefaults} screenOptions={screenOptions}>
        <Stack.Screen name="CancelSelect" component={CancelSelect} />
        <Stack.Screen name="CancelRequest" component={CancelRequest} />
        <Stack.Screen name="ConfirmCancelRequest" component={ConfirmCancelRequest} />
        <Stack.Screen name="ConfirmCancelCoveredPassBooking" component={ConfirmCancelCoveredPassBooking} />
        <Stack.Screen name="SelectRefundOption" component={GuestRefund} />
        <Stack.Screen name="ShowRefund" component={ShowRefund} />
      </Stack.Navigator>
    </CancellationContext>
  );
}
