/*
 * Shows the host's step sheets on the gallery's shelf, as two exhibits that each start from a
 * button. Opening presents a sheet whose inner stack navigator moves from First to Second, while
 * Declining leaves the gallery for a full-screen route and hands it a made-up reservation. The
 * sheet's handle is shared at module level, because the button that presents the sheet and the
 * step that dismisses it are separate components.
 */
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { createRef } from 'react';
import { Button, type SheetHandle } from '@/components';
import { StepSheet } from '@/components/sheet/StepSheet';
import { sheetStackDefaults } from '@/core/navigation/sheetStackDefaults';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

/**
 * First is rendered by the navigator, which passes it only navigation props, so it reaches the
 * sheet through this ref instead of a prop. Being one ref for the whole module, it serves one
 * mounted Opening at a time.
 */
const sheet = createRef<SheetHandle>();

/**
 * Opening and Declining are function declarations, so they are hoisted and can be named here above
 * their bodies. Turned into const arrows, they would be read before they are initialised, and the
 * module would fail to load.
 */
export const hosting: Exhibit[] = [
  {
    name: 'StepSheet',
    from: '@/components/sheet/StepSheet',
    use: 'A tall sheet with a stack of steps, such as HostCancelLayout with its InfoText draws.',
    Demo: Opening,
  },
  {
    name: 'ReservationDetailsHostDeclineReservation',
    from: '@/screens/App/host/reservations/ReservationDetailsHostDeclineReservation',
    use: 'Declining a request in full-screen steps. No screen leads here yet.',
    Demo: Declining,
  },
];

type Steps = { First: undefined; Second: undefined };
const Stack = createStackNavigator<Steps>();

function Opening() {
  return (
    <>
      <Button text="Open the pool" onPress={() => sheet.current?.present()} />
      <StepSheet<Steps> sheetRef={sheet} accessibilityLabel="Open the pool">
        <Stack.Navigator {...sheetStackDefaults}>
          <Stack.Screen name="First" component={First} />
          <Stack.Screen name="Second" component={Second} />
        </Stack.Navigator>
      </StepSheet>
    </>
  );
}

/** No booking of the server, so the last step shows how a refusal looks. */
const REQUEST = {
  id: 0,
  status: BookingStatuses.Pending,
  host_will_earn: 85,
  poolPrivate: { id: 0, country_code: 'US' },
  user: { id: 0, firstname: 'Maya', formatted_name: 'Maya A.' },
};

function Declining() {
  const navigation = useAppNavigation();
  const open = () =>
    navigation.navigate('ReservationDetailsHostDeclineReservation', { reservation: REQUEST });
  return <Button text="Decline a request" onPress={open} />;
}

/**
 * Close on the first step dismisses the whole sheet, since no earlier step exists to go back to;
 * Next pushes Second on the inner stack, not on the app's navigator.
 */
const First = ({ navigation }: StackScreenProps<Steps, 'First'>) => (
  <HostCancelLayout
    title="Open the pool"
    leftButtonType="close"
    onLeftPress={() => sheet.current?.dismiss()}
    content={<InfoText title="Check the water" description="It should be clear down to the drain." />}
    footerProps={{ primaryActionLabel: 'Next', primaryAction: () => navigation.navigate('Second') }}
  />
);

const Second = () => (
  <HostCancelLayout
    title="Put out the towels"
    leftButtonType="left"
    footerProps={{ infoLabel: 'The back button leads to the first step, and from there out of the sheet.' }}
  />
);
