/*
 * Draws the real checkout screen inside its providers and a navigator, and works it through its
 * pay button. open has to come first; readPrice and press then look the button up afresh each
 * time, by its accessible name and state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { fillSlots } from '@/root/fillSlots';
import { RootProviders } from '@/root/RootProviders';
import { BookingDetailsScreen } from '@/screens/App/checkout/BookingDetailsScreen';
import * as app from './app';
import type { Visit } from './checkout';
import { untilPaid } from './untilPaid';

const Stack = createNativeStackNavigator<{ BookingDetailsScreen: object }>();
/**
 * The second group is the amount and has to end in a digit. "Confirm and pay • $1,234.50" gives
 * "1,234.50"; a label without an amount doesn't match.
 */
const BOOKS = /^(Confirm and pay|Send request) • \$([\d.,]*\d)$/;

/**
 * A busy or disabled button isn't found, so readPrice gives undefined and press does nothing until
 * it can be pressed.
 */
const findButton = () => screen.queryByRole('button', { name: BOOKS, busy: false, disabled: false });

export async function open({ listingId, ...visit }: Visit) {
  fillSlots();
  await app.close();
  await app.open(
    <RootProviders>
      <NavigationContainer>
        <Stack.Navigator screenOptions={stackDefaults.screenOptions}>
          <Stack.Screen
            name="BookingDetailsScreen"
            component={BookingDetailsScreen as never}
            initialParams={{ ...visit, poolId: String(listingId) }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </RootProviders>,
  );
  await app.wait(1000);
}

/** What the button says, in cents. Nothing where there is none to press. */
export function readPrice() {
  // With no button the pattern runs on an empty text and the sum stays undefined. Commas are
  // dropped because Number can't read them: "1,234.50" becomes 1234.5, then 123450 cents.
  const [, , sum] = BOOKS.exec(findButton()?.props.accessibilityLabel ?? '') ?? [];
  return sum ? Math.round(Number(sum.replaceAll(',', '')) * 100) : undefined;
}

/** Presses the button, and waits for the last word about the payment. */
export async function press() {
  const button = findButton();
  if (!button) return;
  await act(async () => void fireEvent.press(button));
  await app.settle(untilPaid);
}
