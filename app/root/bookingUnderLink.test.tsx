/*
 * Starts the whole app from an invite link, signs in as a guest and walks through the steps of a
 * booking for five adults. Over each step, a link opens another listing, which puts its own number
 * of adults into the shared checkout store. After going back, the same step must be in front and
 * the store must hold five again.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { simulator } from '@/platform/simulator';
import { endFlow } from '@/screens/App/auth/flow/endFlow';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { App } from './App';

const front = () => RootNavigation.openRoutes().at(-1);
const press = async (name: string) => {
  // Waits until an enabled button has the name, so a button that is still disabled while data
  // loads isn't pressed in vain.
  const [button] = await screen.findAllByRole('button', { name, disabled: false });
  if (button) await act(async () => void fireEvent.press(button, { nativeEvent: {} }));
};

/** Opens another listing by a link, and goes back. */
async function lookElsewhere() {
  const step = front();
  await act(async () => simulator.emit('link', 'lagunex://lagunex.test/pooldetails/5'));
  await screen.findAllByText('Saltwater Garden Pool');
  // Makes sure that the other listing has really overwritten the shared booking with its one
  // adult. Going back earlier could pass without anything having been restored.
  await waitFor(() => expect(checkoutStore.getState().bookingConfig.adults).toBe(1));
  await act(async () => RootNavigation.goBack());
  // Compares keys and not names: a second copy of the same screen would have another key.
  expect(front()?.key).toBe(step?.key);
}

test('a listing that a link opens over a step of a booking leaves the booking there as it was', async () => {
  // The clock is fixed before the visit of 5 July 2031 used below, so that day stays in the
  // future.
  const { marketplace } = await connectToSandbox({ now: () => new Date('2031-07-02T19:00Z') });
  localeStore.getState().setRegion('US');
  simulator.set({ locationPermission: 'granted', initialLink: 'lagunex://lagunex.test/invite' });
  await renderAsync(<App />);
  await waitFor(() => expect(front()?.name).toBe('Authentication'));
  setAuthData({ access_token: marketplace.signIn('guest') });
  await act(endFlow);
  await waitFor(() => expect(front()?.name).toBe('Invite'));

  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1', adults: 5 }));
  await press('Continue');
  // The step that "Continue" opened carries the pool and its passes in its params; the later steps
  // are built from them.
  const { pool, availablePasses: [pass] = [] } = (front()?.params ?? {}) as BookingFlowParams;
  if (!pool || !pass) throw new Error('The pool has no pass on offer.');
  const visit = { pool, selectedDate: '2031-07-05', startTime: 10, endTime: 12.5, adults: 5 };
  // Each key is the route that must be in front after its function has run. The first does
  // nothing, because "Continue" has already led there. The order matters, as each step opens on
  // top of the one before.
  const steps = {
    SelectBookingOptionScreen: () => undefined,
    ListingPoolPassCheckout: () => press('Unlock pass'),
    SurveyScreen: () => RootNavigation.navigate('SurveyScreen', visit),
    BookingDetailsScreen: () => RootNavigation.navigate('BookingDetailsScreen', visit),
    PassCheckout: () => RootNavigation.navigate('PassCheckout', { listing: pool, pass }),
  };
  for (const [name, open] of Object.entries(steps)) {
    await act(async () => open());
    expect(front()?.name).toBe(name);
    await lookElsewhere();
    // The name is compared too, so that a failure tells at which step the booking was lost.
    expect([name, checkoutStore.getState().bookingConfig.adults]).toEqual([name, 5]);
  }
});
