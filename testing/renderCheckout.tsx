/*
 * Opens the real checkout on the stack that a guest would have behind them, with the neighbouring
 * screens as lines of text. `renderCheckout` loads the cards, walks to the page by navigation,
 * waits until its main button can be pressed, and then chooses the first card. Payment choices go
 * through `checkoutStore`, and what was charged is read from the sandbox's ledger.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { stripeStore } from '@/domain/payments/stripeStore';
import { BookingDetailsScreen } from '@/screens/App/checkout/BookingDetailsScreen';
import type { CheckoutParams } from '@/screens/App/checkout/CheckoutParams';
import { ledgerOf } from '../sandbox/booking/ledger';
import type { SandboxOptions } from './connectToSandbox';
import { renderWithApp } from './renderWithApp';
import { takesTouches } from './takesTouches';

/**
 * The marketplace's time unless `options` brings another. The visit below is eight days later.
 */
const NOW = new Date('2027-06-21T19:00:00Z');

/**
 * Times are hours as decimals: 10 to 12.5 is a stay of two and a half hours.
 */
export const visit: CheckoutParams = {
  poolId: '1',
  selectedDate: '2027-06-29',
  startTime: 10,
  endTime: 12.5,
  adults: 2,
  children: 1,
};

/** What that visit costs. */
export const ONE_CHARGE = ['charge booking 16500'];

/** A fresh button takes no touch for a moment, which nobody needs to wait for here. */
export const pinClock = () =>
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] });

const Stack = createNativeStackNavigator<RootStackParamList>();
const Named = ({ name }: { name: string }) => <Text>{name}</Text>;

/** On top of the listing and of the choice of guests, with the demo guest's first card. */
export async function renderCheckout(params: Partial<CheckoutParams> = {}, options?: SandboxOptions) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults} initialRouteName="PoolDetailsLong">
      <Stack.Screen name="PoolDetailsLong">{() => <Named name="The listing" />}</Stack.Screen>
      <Stack.Screen name="SelectGuestsScreen">{() => <Named name="Guests" />}</Stack.Screen>
      <Stack.Screen name="ConversationScreen">{() => <Named name="The conversation" />}</Stack.Screen>
      <Stack.Screen name="BookingDetailsScreen" component={BookingDetailsScreen} />
      <Stack.Screen name="PaymentInfo">{() => <Named name="A new card" />}</Stack.Screen>
      <Stack.Screen name="SavedCards">{() => <Named name="Saved cards" />}</Stack.Screen>
      <Stack.Screen name="BookingConfirmationScreen">{() => <Named name="Confirmed" />}</Stack.Screen>
      <Stack.Screen name="WaitlistConfirmationScreen">{() => <Named name="On the waitlist" />}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW, ...options },
  );
  // Awaited before the first of `paymentMethods` is read from the user store below.
  await getUserPaymentMethods(app.client);
  // The route beneath only shows a text, so the id is all it needs of the listing.
  const pool = { id: visit.poolId } as ListingRecord;
  await act(async () => app.navigation.navigate('SelectGuestsScreen', { pool }));
  // The third route of the stack, above the listing and the guests. `params` overrides single
  // parts of the visit.
  await act(async () => app.navigation.navigate('BookingDetailsScreen', { ...visit, ...params }));
  await findCommit();
  const [card] = userStore.getState().paymentMethods;
  // Set once the page is ready. If the guest has no card, this sets undefined.
  act(() => checkoutStore.getState().setPaymentMethod(card));
  return {
    ...app,
    // One line for each entry, in the form of `ONE_CHARGE`, such as "charge booking 16500".
    ledger: () =>
      ledgerOf(app.marketplace.world).map(({ kind, purpose, amount }) => `${kind} ${purpose} ${amount}`),
    // From the bottom of the stack to the top, so the last is in front.
    openRoutes: () => app.navigation.getRootState()?.routes.map(({ name }) => name),
  };
}

export type CheckoutApp = Awaited<ReturnType<typeof renderCheckout>>;

/** As soon as it can be pressed. */
export async function findButton(name: RegExp) {
  // Being enabled isn't enough: a button that has just appeared may still ignore touches, so this
  // waits for both. Under fake timers a press that came too early would be lost.
  const button = await screen.findByRole('button', { name, busy: false, disabled: false });
  await waitFor(() => expect(takesTouches(button)).toBe(true));
  return button;
}

/**
 * The label depends on the kind of booking, but it is one of these followed by a dot, whatever
 * comes after it.
 */
export const findCommit = () => findButton(/^(Confirm and pay|Send request|Book|Join waitlist) •/);

/**
 * Hands over the key first and then makes Google Pay the chosen method, in place of the card that
 * `renderCheckout` set.
 */
export async function chooseGooglePay() {
  await act(async () => stripeStore.getState().setStripeKey('pk_test'));
  act(() => checkoutStore.getState().setPaymentMethod(GOOGLE_PAY_SOURCE));
}
