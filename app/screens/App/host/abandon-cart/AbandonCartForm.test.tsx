/*
 * Drives the form for a host's abandoned cart offer against a sandbox marketplace, and judges it
 * by the offers that the marketplace then holds. The helpers open the form for one listing, press
 * buttons and choose from sheets. The tests cover making, changing and stopping an offer, which
 * listing it goes to, and loading or saving that fails. Several change the selected listing or the
 * stored offer midway, to show that the form does not act on the wrong one.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderEditor } from '@testing/renderEditor';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { listingAbandonCartSettings } from '@/domain/hosting/abandonCartDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { type CartOffer, cartOffersOf } from '../../../../../sandbox/marketing/abandonedCarts';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { AbandonCartForm } from './AbandonCartForm';
import { renderAbandonCartStack } from './renderAbandonCartStack';

const POOL = 1;
const RUNNING: CartOffer = { percentOff: 30, days: 3, message: 'Come back!', isActive: true };

// The clock is faked, but microtasks and nextTick stay real so that promises and the requests
// built on them can still move on.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/**
 * Opens the form for listing 1. An offer given here is already stored with the marketplace,
 * prepare can add faults, and isTerse stands for a server that does not repeat what it saved.
 */
async function open(offer?: CartOffer, prepare?: (marketplace: Marketplace) => void, isTerse?: boolean) {
  const app = await renderEditor('AbandonCartForm', AbandonCartForm, {
    isTerse,
    params: {},
    prepare(_pool, marketplace) {
      if (offer) cartOffersOf(marketplace.world).set(POOL, offer);
      hostAnalyticsStore.getState().setSelectedListingId(String(POOL));
      prepare?.(marketplace);
    },
  });
  // The marketplace's own map and not a copy, so a test can read what was saved and also change it
  // behind the form's back.
  return { ...app, offers: cartOffersOf(app.marketplace.world) };
}

const button = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Looks the button up afresh, then presses it within an async act so that the work it starts can
 * go on before the next step.
 */
async function press(name: string | RegExp) {
  const pressed = await button(name);
  await act(async () => fireEvent.press(pressed));
}
const write = async (note: string) =>
  fireEvent.changeText(await screen.findByLabelText('Leave an automated note'), note);

/**
 * The field's label includes its present value, so each pattern also checks where the choice
 * starts from. The waits let the sheet finish opening before an option is pressed, and closing
 * before the next step.
 */
async function choose(field: RegExp, option: string) {
  await press(field);
  await settleSheets();
  fireEvent.press(screen.getByText(option));
  await press('Done');
  await settleSheets();
}

// Starts with no offer, so the fields hold the defaults of 10% and 7 days, and there is nothing to
// deactivate.
test('an offer is made once, for the listing that the form was opened for', async () => {
  const events = watchEvents();
  const { navigation, offers, routeName, sent } = await open();
  expect(await button('Activate abandon cart promo')).toBeDisabled();
  expect(screen.queryByRole('button', { name: 'Deactivate abandon cart' })).toBeNull();

  await choose(/^Discount amount, 10% discount/, '25% discount');
  await choose(/^Expiration, 7 days/, '1 month');
  // The space at the end is there to be trimmed: the saved message has none.
  await write('The water is warm! ');
  // The selection moves to another listing while the form is open, yet the offer must go to
  // listing 1.
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  const activate = await button('Activate abandon cart promo');
  // Two presses on the same element, with no render awaited between them, must send a single
  // mutation.
  fireEvent.press(activate);
  fireEvent.press(activate);
  await waitFor(() => expect(routeName()).toBe('HostView'));

  // The whole map is compared, so an offer stored for listing 2 would fail here too. "1 month" is
  // saved as 30 days.
  expect([...offers]).toEqual([
    [POOL, { percentOff: 25, days: 30, message: 'The water is warm!', isActive: true }],
  ]);
  expect(sent('updateAbandonCartSettingsMutation')).toHaveLength(1);
  expect(events).toHaveBeenCalledWith('hostPressedActivateAbandonCartDiscount', {
    amountOff: 25,
    expireDays: '30',
    listingId: '1',
    note: 'The water is warm!',
    promocodeId: 0,
  });
  // Going back does not lead to the form again.
  expect(navigation.getRootState()?.routes).toHaveLength(1);
  expect(JSON.stringify(navigation.getCurrentRoute()?.params)).toContain('"initialTab":"Marketing"');
});

// The same rule one step earlier: the listing is settled when the introduction opens, not when
// "Get started" is pressed. The real stack is used here, as the id has to pass from one screen to
// the next.
test('whatever the host selects on top of the introduction, the offer is for its listing', async () => {
  const Stack = createNativeStackNavigator<RootStackParamList>();
  const { marketplace, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={View} />
      {renderAbandonCartStack(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  const select = (id: string) => act(() => hostAnalyticsStore.getState().setSelectedListingId(id));
  select(String(POOL));
  await act(async () => navigation.navigate('AbandonCartIntro'));
  select('2');
  await press('Get started');
  await write('Come back!');
  await press('Activate abandon cart promo');
  await waitFor(() => expect([...cartOffersOf(marketplace.world).keys()]).toEqual([POOL]));
});

test('a running offer is stopped with all that has been changed', async () => {
  const { offers, routeName } = await open(RUNNING);
  // Nothing has been changed yet, so there is nothing to update.
  expect(await button('Update abandon cart promo')).toBeDisabled();
  await choose(/^Discount amount, 30% discount/, '35% discount');
  expect(await button('Update abandon cart promo')).toBeEnabled();
  await press('Deactivate abandon cart');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // Stopping also saves the pending change: the discount is 35 and no longer 30, and the offer is
  // inactive.
  expect(offers.get(POOL)).toEqual({ ...RUNNING, percentOff: 35, isActive: false });
});

// A stored discount of 0 is shown as 10%, and 0% is not among the options of the open sheet.
// Activating without a choice then saves 10.
test('an offer without a discount begins with the usual one, and can be made', async () => {
  const { offers, routeName } = await open({ ...RUNNING, percentOff: 0, isActive: false });
  await press(/^Discount amount, 10% discount/);
  await settleSheets();
  expect(screen.queryByText('0% discount')).toBeNull();
  await press('Activate abandon cart promo');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(offers.get(POOL)).toEqual({ ...RUNNING, percentOff: 10 });
});

// Neither 5% nor 14 days comes from this form's usual choices, so both must be kept as they are.
test('terms that another client has set are shown, and stay as they are when the note changes', async () => {
  const foreign = { ...RUNNING, percentOff: 5, days: 14 };
  const { offers, routeName } = await open(foreign);
  await button(/^Discount amount, 5% discount/);
  await choose(/^Expiration, 14 days/, '1 month');
  // Going to a month and back shows that the foreign value is still on offer after another has
  // been picked.
  await choose(/^Expiration, 1 month/, '14 days');
  await write('The water is warm!');
  await press('Update abandon cart promo');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(offers.get(POOL)).toEqual({ ...foreign, message: 'The water is warm!' });
});

test('an offer that did not load can be neither read nor overwritten, until it does', async () => {
  // Fails the first load alone, so that "Try again" can succeed.
  await open(RUNNING, ({ faults }) =>
    faults.fail({ operation: 'listingAbandonedCartSettingsQuery', times: 1 }),
  );
  await button('Try again');
  // The pattern fits the activate, update and deactivate buttons, so none of them may be there
  // before the offer is known.
  expect(screen.queryByRole('button', { name: /abandon cart/ })).toBeNull();
  await press('Try again');
  expect(await screen.findByDisplayValue(RUNNING.message)).toBeOnTheScreen();
});

// The first visit leaves an offer of 30% in the client's cache. It then becomes 45% on the server,
// and the next load fails. Showing the cached offer would let the host save 30% over 45%, so the
// form has to wait for a fresh answer.
test('an offer that was changed elsewhere since it was last seen is not saved over', async () => {
  const { marketplace, navigation, offers, routeName } = await open(RUNNING);
  await screen.findByDisplayValue(RUNNING.message);
  act(() => navigation.goBack());
  offers.set(POOL, { ...RUNNING, percentOff: 45 });
  marketplace.faults.fail({ operation: 'listingAbandonedCartSettingsQuery', times: 1 });
  act(() => navigation.navigate('AbandonCartForm'));
  await button('Try again');
  expect(screen.queryByRole('button', { name: /abandon cart/ })).toBeNull();

  await press('Try again');
  await write('The water is warm!');
  await press('Update abandon cart promo');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // The 45% set elsewhere survives, and the new note is added to it.
  expect(offers.get(POOL)).toEqual({ ...RUNNING, percentOff: 45, message: 'The water is warm!' });
});

test('a server that does not repeat the offer has saved it as it was sent', async () => {
  const { client, offers, routeName } = await open(RUNNING, undefined, true);
  await write('The water is warm!');
  await press('Update abandon cart promo');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(offers.get(POOL)?.message).toBe('The water is warm!');
  // Reads the client's cache without a request. With no offer in the answer, the cache must have
  // taken the new message from what was sent, beside the discount of 30 that did not change.
  const known = client.readQuery({ query: listingAbandonCartSettings, variables: { listingId: '1' } });
  expect(known?.listingAbandonedCartSettings.settings).toMatchObject({
    message: 'The water is warm!',
    promoCodeAmountOff: 30,
  });
});

// The server's own message is shown, the typed note is still in the field, and the form stays open
// with nothing stored, so the host can try again.
test('a refusal is told in the words of the marketplace, and the note stays', async () => {
  const { offers, routeName } = await open(undefined, ({ faults }) =>
    faults.fail({ operation: 'updateAbandonCartSettingsMutation', message: 'Not on a Sunday.' }),
  );
  await write('Come back!');
  await press('Activate abandon cart promo');
  expect(await screen.findByText('Not on a Sunday.')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('Come back!')).toBeOnTheScreen();
  expect([routeName(), offers.size]).toEqual(['AbandonCartForm', 0]);
});
