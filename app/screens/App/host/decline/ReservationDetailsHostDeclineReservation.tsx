import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { toHostCancelRequestReservation } from '@/domain/hosting/decline/toHostCancelRequestReservation';
import type { GuestPass } from '@/domain/passes/passFragments';
import { DeclineReservation, type DeclineRoutes, type DeclineState } from './DeclineReservation';
import { Landing } from './Landing';
import { SelectReason } from './SelectReason';
import { SendMessage } from './SendMessage';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsHostDeclineReservation: {
      reservation: Parameters<typeof toHostCancelRequestReservation>[0];
      guestPass?: GuestPass | null;
      /** The request is declined. */
      afterChange?: () => void;
    };
  }
}

const Stack = createNativeStackNavigator<DeclineRoutes>();
const screenOptions = { ...stackDefaults.screenOptions, animation: 'slide_from_right' } as const;

/** Declines a request over whole screens, where no sheet fits. */
export function ReservationDetailsHostDeclineReservation({
  route,
  navigation,
}: ScreenProps<'ReservationDetailsHostDeclineReservation'>) {
  const { guestPass, afterChange } = route.params;
  const reservation = toHostCancelRequestReservation(route.params.reservation);
  const booking_id = Number(reservation.id);
  const [state, setState] = useState<DeclineState>({ booking_id });

  function leave() {
    // Asked here, as a step of this stack can always go back.
    if (navigation.canGoBack()) return navigation.goBack();
    const details = { bookingId: booking_id, isHost: true, afterChange };
    navigation.dispatch(StackActions.replace('ReservationDetails', details));
  }

  return (
    <DeclineReservation value={{ reservation, guestPass, state, setState, afterChange, leave }}>
      <Stack.Navigator {...stackDefaults} screenOptions={screenOptions} initialRouteName="Landing">
        <Stack.Screen name="Landing" component={Landing} />
        <Stack.Screen name="SelectReason" component={SelectReason} />
        <Stack.Screen name="SendMessage" component={SendMessage} />
      </Stack.Navigator>
    </DeclineReservation>
  );
}
