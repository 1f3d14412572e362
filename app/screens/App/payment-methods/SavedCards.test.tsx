/*
 * Drives the saved cards screens through a real stack navigator against a sandboxed marketplace,
 * once for managing the cards and twice for choosing one to pay with. openCards starts on an empty
 * opener route, so that going back has somewhere to land, and returns a route reader for the
 * assertions. The tests then press what a guest would press and look at three things: the current
 * route, the callbacks handed over in the route params, and the reported events. Timers are fake
 * throughout, so time passes only when a test or the testing library advances it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { stripeStore } from '@/domain/payments/stripeStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { PaymentInfoContainer } from './PaymentInfoContainer';
import { SavedCardsContainer } from './SavedCardsContainer';
import { UpdatePaymentInfoContainer } from './UpdatePaymentInfoContainer';

const Stack = createNativeStackNavigator<RootStackParamList & { Opener: undefined }>();

/**
 * Resolves only when the Visa card is on the screen, so tests may press cards right away. The
 * options are spread after the guest default, which lets a caller override it. `route` is a
 * function because the current route has to be read anew after each press.
 */
async function openCards(params?: RootStackParamList['SavedCards'], options?: SandboxOptions) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="Opener">{() => null}</Stack.Screen>
      <Stack.Screen name="SavedCards" component={SavedCardsContainer} />
      <Stack.Screen name="PaymentInfo" component={PaymentInfoContainer} />
      <Stack.Screen name="UpdatePaymentInfo" component={UpdatePaymentInfoContainer} />
    </Stack.Navigator>,
    { as: 'guest', ...options },
  );
  await act(async () => app.navigation.navigate('SavedCards', params));
  await screen.findByText('Visa... 4242');
  return { ...app, route: () => app.navigation.getCurrentRoute()?.name };
}

/**
 * A string name has to match the whole label, while a pattern may match part of it. The cards are
 * buttons when managed and radios when chosen from, hence the role argument.
 */
const press = (name: string | RegExp, role = 'button') => userEvent.press(screen.getByRole(role, { name }));

// A button that deletes takes no press in its first moments.
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

// The two queues stay real so that work which relies on them still settles while the fake clock
// stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('managing: a card becomes the default, and once deleted is on offer no more', async () => {
  const { route, marketplace } = await openCards();
  // The confirming button belongs to choosing, and these params leave selectAMethod at its default
  // of false.
  expect(screen.queryByText('Set payment method')).toBeNull();
  expect(screen.getByRole('button', { name: /Visa.*Default/ })).toBeOnTheScreen();

  await press(/MasterCard... 4444/);
  expect(screen.getByText('•••• 4444 (MASTERCARD)')).toBeOnTheScreen();
  await press('Set as default?', 'checkbox');
  // A lost answer must not show up as a failure here. After a failed save nobody looks at the
  // list, as happens for a deletion, so the sending itself has to get over the one loss.
  marketplace.faults.lose({ operation: 'setDefaultPaymentSource', times: 1 });
  await press('Save');
  await waitFor(() => expect(route()).toBe('SavedCards'));
  expect(screen.getByRole('button', { name: /MasterCard.*Default/ })).toBeOnTheScreen();

  await press(/MasterCard... 4444/);
  expect(screen.getByRole('checkbox', { name: 'Set as default?', checked: true })).toBeDisabled();
  await wait(1000);
  // Moving the monthly pass to the MasterCard makes the server refuse the deletion. The pass is
  // changed in place in the sandbox world, so the next request already meets it.
  const pass = marketplace.world.guestPasses.find(({ guestId }) => guestId === 1);
  Object.assign(pass ?? {}, { paymentSourceId: 'card_1_mc' });
  await press('Delete');
  expect(await screen.findByRole('alert')).toHaveTextContent(/^This card pays for your monthly pass/);
  // The refusal makes the hook reload the list, which still holds the card, and so both cards stay
  // and the message is shown.
  expect(userStore.getState().paymentMethods).toHaveLength(2);

  // Deleted, though the answer is lost.
  Object.assign(pass ?? {}, { paymentSourceId: 'card_1_visa' });
  marketplace.faults.lose({ operation: 'removePaymentSource', times: 1 });
  await press('Delete');
  await waitFor(() => expect(route()).toBe('SavedCards'));
  expect(screen.queryByText(/4444/)).toBeNull();
  // This one is awaited because forgetCard merely takes the deleted card out. That the Visa is the
  // default again comes with the reload that follows.
  expect(await screen.findByRole('button', { name: /Visa.*Default/ })).toBeOnTheScreen();
});

test('choosing: a press counts at once, whatever becomes of its report, and goes back to the opener', async () => {
  simulator.set({ googlePaySupported: true });
  const [onNavigateBack, onBack] = [jest.fn(), jest.fn()];
  const { route } = await openCards({ selectAMethod: true, onNavigateBack, onBack });
  act(() => stripeStore.getState().setStripeKey('pk_test_us'));
  expect(screen.getByRole('button', { name: 'Set payment method' })).toBeDisabled();

  // A read that never settles keeps the report from being finished. If choosing or confirming
  // waited for the report, the presses below would lead nowhere.
  jest.spyOn(storage, 'getItem').mockReturnValue(new Promise(() => {}));
  await userEvent.press(await screen.findByRole('radio', { name: 'Google Pay' }));
  expect(screen.getByRole('radio', { name: 'Google Pay' })).toBeChecked();
  await press('Set payment method');

  // Comparing all the calls proves that the choice was handed over exactly once, and with a single
  // argument.
  expect(onNavigateBack.mock.calls).toEqual([[expect.objectContaining({ id: 'google-pay' })]]);
  expect(route()).toBe('Opener');
  // Confirming also removes the screen by going back, so this holds only because hasSet was raised
  // before that step.
  expect(onBack).not.toHaveBeenCalled();
});

test('each report names the method that it replaced, and going back keeps the old one', async () => {
  const events = watchEvents();
  const [onNavigateBack, onBack] = [jest.fn(), jest.fn()];
  const { navigation } = await openCards({ selectAMethod: true, onNavigateBack, onBack });
  // The suffix takes in both the choosing and the confirming event, so a count of two also shows
  // that nothing was confirmed.
  const reports = () => events.mock.calls.filter(([name]) => name.endsWith('InWallet'));

  await press(/Visa/, 'radio');
  await press(/MasterCard/, 'radio');
  await waitFor(() => expect(reports()).toHaveLength(2));
  // No method was passed in, so the first report has nothing to replace. The second names the
  // Visa, which the first press had marked.
  expect(reports()).toMatchObject([
    ['userChosePaymentMethodInWallet', { existingPaymentId: undefined, newPaymentId: 'card_1_visa' }],
    ['userChosePaymentMethodInWallet', { existingPaymentId: 'card_1_visa', newPaymentId: 'card_1_mc' }],
  ]);

  act(() => navigation.goBack());
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(onNavigateBack).not.toHaveBeenCalled();
});
