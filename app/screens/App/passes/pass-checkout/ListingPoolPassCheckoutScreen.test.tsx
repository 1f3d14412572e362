/*
 * Runs the pass checkout against a sandbox server and checks what is shown, sent and charged. Road
 * takes a discounted pass from the listing's context and opens the screen with it, open renders
 * that and waits, and pay presses the button. Most tests change the sandbox's world after the
 * screen has loaded, so that the screen holds outdated facts when the guest pays.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { userStore } from '@/core/stores/userStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import {
  availableListingPassesFromQuery,
  passesForListing,
  passesForListingVariables,
} from '@/domain/passes/listingPassesQueries';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { ledgerOf } from '../../../../../sandbox/booking/ledger';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';
import { ListingPoolPassCheckoutScreen } from './ListingPoolPassCheckoutScreen';

// Microtasks and nextTick stay real, so that work queued through them goes on while the clock
// stands still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

const Stack = createNativeStackNavigator<RootStackParamList>();
const Empty = () => null;

/**
 * Stands in for the listing's page. It looks for a pass with an upsell discount, and takes the
 * record with the same id from the V2 list, because that is the shape the route expects.
 */
function Road() {
  const { listing, availablePasses, availablePassesV2 } = ListingDetailContext.useListingDetailContext();
  const offer = availablePasses?.find(({ upsellDiscount }) => upsellDiscount);
  const pass = availablePassesV2?.find(({ id }) => id === offer?.id);
  const [params, setParams] = useState<RootRoutes['ListingPoolPassCheckout']>();
  // As it was when the guest pressed: the page beneath goes on.
  if (!params && listing?.id && pass)
    setParams({ listing, pass: { ...pass, maxGuestCount: null }, lfl: 'low-fee' });
  if (!params) return null;
  return (
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="ListingPoolPassCheckout"
        component={ListingPoolPassCheckoutScreen}
        initialParams={params}
      />
      <Stack.Screen name="SelectDateTimeScreen" component={Empty} />
    </Stack.Navigator>
  );
}

/**
 * Moves the clock by two seconds inside act, so that timers, answers and the renders they cause
 * are done before a test goes on.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(2000));
const front = () => RootNavigation.openRoutes().at(-1);

/**
 * The options are spread last, so a test can replace the guest or the booking settings.
 */
async function open(options?: SandboxOptions) {
  const sandbox = await renderInListing(<Road />, { as: 'guest', bookingConfig: { adults: 8 }, ...options });
  await settle();
  return sandbox;
}

async function pay() {
  // Both presses happen before anything is awaited, like a quick double tap. The tests that count
  // charges and requests thereby also show that the second press buys nothing.
  fireEvent.press(screen.getByRole('button', { name: 'Confirm and pay' }), { nativeEvent: {} });
  fireEvent.press(screen.getByRole('button', { name: 'Confirm and pay' }), { nativeEvent: {} });
  await settle();
}

test('a month costs what the screen says, also once its offer has ended, and leads into a booking', async () => {
  const { client, marketplace } = await open();
  // With no payment method the button has to be disabled. The methods are loaded only after that
  // check.
  act(() => userStore.setState({ paymentMethods: [] }));
  expect(screen.getByRole('button', { name: 'Confirm and pay' })).toBeDisabled();
  expect(screen.getByText(/^Covers up to \d hours, per day$/)).toBeOnTheScreen();
  await act(() => getUserPaymentMethods(client));
  // The offers end while the screen still shows the reduced price, so the first payment has to
  // bring news instead of a purchase.
  for (const pass of marketplace.world.passes) pass.offer = null;
  await pay();
  const [news] = screen.getAllByText(/^The price is now \$/);
  // Takes the whole dollars out of the sentence: "now $129. " gives 129, and the screen then has
  // to show $129.00. Without a match, price is undefined and the next check fails.
  const [, price] = /\$(\d+)\. /.exec(news?.props.children) ?? [];
  expect(screen.getByText(`$${price}.00`)).toBeOnTheScreen();

  // One purchase is lost on its way, and the guest must still arrive in the booking with a paid
  // pass.
  marketplace.faults.lose({ operation: 'purchaseFullPass', times: 1 });
  await pay();
  expect(front()).toMatchObject({
    name: 'SelectDateTimeScreen',
    params: { lfl: 'low-fee', openPoolPassPurchaseSuccess: true, guestPass: { state: 'PAID' } },
  });
  const { world, requests } = marketplace;
  // An array in toMatchObject has to match in length too, so a second charge would fail here. The
  // ledger counts in cents.
  expect(ledgerOf(world).filter(({ purpose }) => purpose === 'pass')).toMatchObject([
    { kind: 'charge', amount: 100 * Number(price) },
  ]);
  const sent = requests.filter(({ operationName }) => operationName === 'purchaseFullPass');
  const listing = world.listings.find(({ id }) => id === 1);
  // Road passes a maxGuestCount of null, so the number of guests has to come from the listing.
  expect(sent.map(({ variables }) => variables.input)).toMatchObject([{ bookingGuests: listing?.maxGuests }]);
});

test('a guest who has got a pass there meanwhile buys no second one', async () => {
  const { client, marketplace } = await open();
  await act(() => getUserPaymentMethods(client));
  const { world, requests } = marketplace;
  const { id: guestId } = demoUser(world, 'guest');
  const own = world.guestPasses.find((each) => each.guestId === guestId);
  const passId = world.passes.find(({ listingId }) => listingId === 1)?.id;
  // Set after the screen has opened, so only a fresh look at the guest's passes before the payment
  // can discover it.
  Object.assign(own ?? {}, { passId, state: 'PENDING' });

  await pay();
  expect(screen.getAllByText('You already have a pass for this space.')).not.toHaveLength(0);
  expect(requests.filter(({ operationName }) => operationName === 'purchaseFullPass')).toEqual([]);
});

test('a pass that is no longer sold is refused, and leaves the page of the listing', async () => {
  const { client, marketplace } = await open();
  await act(() => getUserPaymentMethods(client));
  // Reads the client's cache and not the server, so it turns empty only once the refused purchase
  // has brought the cached offer up to date.
  const offered = () =>
    availableListingPassesFromQuery(
      client.readQuery({ query: passesForListing, variables: passesForListingVariables(1) }) ?? undefined,
    );
  expect(offered()).not.toEqual([]);
  for (const pass of marketplace.world.passes) pass.state = 'INACTIVE';
  await pay();
  expect(screen.getAllByText('This pass is no longer on sale.')).not.toHaveLength(0);
  expect(offered()).toEqual([]);
});

// The last two rows lie on either side of the limit: a season until Oct 7 cuts the month short,
// and one until Oct 8 leaves it whole. The third column holds wording that must be absent.
test.each([
  ['09-16', /^Your pass ends on Sep 16, and doesn't renew\.$/, /renews|first month|for a month|monthly/i],
  ['10-07', /^Your pass ends on Oct 7/, /renews|first month|for a month|monthly/i],
  ['10-08', /^Your pass renews every month for \$/, /doesn't renew/],
])('in a season until %s, a pass renews only after a whole month', async (to, promise, other) => {
  // In UTC this is already 04:00 on Sep 11, so a day counted in UTC would differ from the one on
  // the spot.
  jest.setSystemTime(new Date('2031-09-10T21:00-07:00'));
  const { marketplace } = await open({ now: () => new Date() });
  listingById(marketplace.world, 1).availability.season = { from: '05-01', to };
  // The season was changed after the first load, and returning to the screen makes it read the
  // month again.
  await comeToFront();
  await settle();
  expect(screen.getByText(promise)).toBeOnTheScreen();
  expect(screen.queryByText(other)).toBeNull();
});

test('a month that its host has cut short meanwhile is not paid before its last day is read', async () => {
  jest.setSystemTime(new Date('2031-09-10T21:00-07:00'));
  const { client, marketplace } = await open({ now: () => new Date() });
  await act(() => getUserPaymentMethods(client));
  listingById(marketplace.world, 1).availability.season = { from: '05-01', to: '09-16' };
  // The first attempt only reports the new last day and stays on the screen. The second one, with
  // that day on display, goes through.
  await pay();
  expect(screen.getAllByText(/until Sep 16\. .* confirm again\.$/)).not.toHaveLength(0);
  expect(screen.getByText(/^Your pass ends on Sep 16/)).toBeOnTheScreen();
  expect(front()?.name).toBe('ListingPoolPassCheckout');
  await pay();
  expect(front()?.name).toBe('SelectDateTimeScreen');
});
