/*
 * Checks what the checkout does with a chosen pass trial once the booking, the pass or the guest's
 * own passes no longer allow it: the price leaves the trial out, a sentence says why, and the
 * booking can still be made. Most tests start from renderTrial, which opens the checkout with a
 * trial, then alter the booking through checkoutStore or the sandbox's data and faults. They read
 * the outcome from the label of the commit button, the texts on the screen and the ledger of
 * charges. The last test walks through the earlier steps as well.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  chooseGooglePay,
  findButton,
  findCommit,
  ONE_CHARGE,
  renderCheckout,
  visit,
} from '@testing/renderCheckout';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { type ListingRecord, toListingRecord } from '@/domain/listing-detail/ListingRecord';
import { useListingQuery } from '@/domain/listing-detail/useListingQuery';
import {
  availableListingPassesFromQuery,
  availableListingPassesFromQueryV2,
  passesForListing,
  passesForListingVariables,
  passesForListingVariablesV2,
  passesForListingWithV2AvailablePasses,
} from '@/domain/passes/listingPassesQueries';
import { SelectPremiumAmenitiesScreen } from '@/screens/App/booking/amenities/SelectPremiumAmenitiesScreen';
import { SelectMembershipScreen } from '@/screens/App/booking/options/SelectMembershipScreen';
import { BookingDetailsScreen } from '@/screens/App/checkout/BookingDetailsScreen';
import type { CheckoutParams } from '@/screens/App/checkout/CheckoutParams';
import { demoUser } from '../../../../../sandbox/data/lookups';
import type { Marketplace } from '../../../../../sandbox/marketplace';

const NOW = new Date('2027-06-21T19:00:00Z');
/**
 * Three days after NOW, which is within the 5 days in which this trial has to begin; June 28 is
 * seven days away and serves as the date that is too late.
 */
const soon = { ...visit, selectedDate: '2027-06-24' };

beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/** The checkout of a visit with which a pass for the mornings begins. */
async function renderTrial() {
  // Opened without a trial at first, as the passes and their prices have to be loaded through the
  // client of the app that is being tested.
  const app = await renderCheckout(soon);
  const { data } = await app.client.query({
    query: passesForListing,
    variables: passesForListingVariables(1),
  });
  const prices = await app.client.query({
    query: passesForListingWithV2AvailablePasses,
    variables: passesForListingVariablesV2(1, 3),
  });
  const hostPasses = availableListingPassesFromQuery(data);
  const allPassesPricing = availableListingPassesFromQueryV2(prices.data, hostPasses);
  const hostPass = hostPasses.find(({ name }) => name === 'Early Bird');
  if (!hostPass) throw new Error('The pool sells no pass for the mornings');
  // The pass and its price come from two queries and are matched by id. Both full lists go along
  // too, as usePassUpsell looks up the price of another plan in allPassesPricing.
  const passPricing = allPassesPricing.find(({ id }) => id === hostPass.id);
  const upsellPassInfo = { hostPass, hostPasses, passPricing, allPassesPricing };
  // The checkout has to be left and opened anew: usePassUpsell takes the received pass as its
  // first state, so params that came later would not count.
  await act(async () => app.navigation.goBack());
  await act(async () => app.navigation.navigate('BookingDetailsScreen', { ...soon, upsellPassInfo }));
  return app;
}

/**
 * Lays the choice over the booking as it stands, so changes add up until change(soon) puts the
 * visit back.
 */
const change = (choice: object) =>
  act(() => {
    const { bookingConfig, updateBookingConfig } = checkoutStore.getState();
    updateBookingConfig({ ...bookingConfig, ...choice });
  });

const TOTAL = / • (.*)/;
/**
 * Reads what follows the dot in the label, so "… • $82.50" gives "$82.50", and a label without a
 * dot gives undefined.
 */
const readTotal = async () => TOTAL.exec((await findCommit()).props.accessibilityLabel)?.[1];
const isWithPass = () => !!screen.queryByText('Your Pass') && !!screen.queryByText('Pass Applied!');

test('while no trial can begin with the booking, only a sentence knows of it', async () => {
  const app = await renderTrial();
  // No large party comes without one.
  act(() => checkoutStore.getState().setMessageForHost('We would love to swim.'));
  expect(await readTotal()).toBe('$82.50');
  expect(isWithPass()).toBe(true);
  expect(screen.getByText('Use your hours until 11am.')).toBeOnTheScreen();

  // Each row breaks one rule and is undone before the next, so the sentence can name one reason.
  // The bounds matter: 10 to 18 is exactly 8 hours and already too long. The totals are those
  // without the trial; on another day the same visit costs $165.00, twice the $82.50.
  for (const [choice, reason, total] of [
    [{ adults: 10 }, 'it is for up to 10 guests', '$247.50'],
    [{ selectedDate: '2027-06-28' }, 'it has to begin within 5 days', '$165.00'],
    [{ startTime: 10, endTime: 18 }, 'it is for visits of less than 8 hours', '$528.00'],
  ] as const) {
    change(choice);
    // The price with the trial is still there, and nobody can book at it.
    expect(screen.queryByRole('button', { name: TOTAL, disabled: false })).toBeNull();
    expect(screen.getByText(`Your pass trial isn't part of this price, as ${reason}.`)).toBeOnTheScreen();
    expect(isWithPass()).toBe(false);
    expect(screen.queryByText(/Cancel your Pass/)).toBeNull();
    expect(await readTotal()).toBe(total);

    change(soon);
    // Read without waiting: the pass is back on the screen at once, while the total below may
    // still have to be priced.
    expect(isWithPass()).toBe(true);
    expect(await readTotal()).toBe('$82.50');
    expect(screen.queryByText(/Your pass trial isn't/)).toBeNull();
  }

  // The steps before keep the trial, and a way through them brings it back to a checkout that leaves it out again.
  change({ selectedDate: '2027-06-28' });
  await act(async () => app.navigation.goBack());
  // The pass travels in the params of the route, so the step before still holds it although the
  // checkout has just priced the booking without it.
  const kept = app.navigation.getCurrentRoute()?.params as CheckoutParams | undefined;
  const later = { ...soon, selectedDate: '2027-06-28', upsellPassInfo: kept?.upsellPassInfo };
  await act(async () => app.navigation.navigate('BookingDetailsScreen', later));
  expect(await readTotal()).toBe('$165.00');
  // This checkout was opened on a date that rules the trial out. It must have kept the pass
  // nonetheless, or the earlier date could not bring $82.50 back.
  change(soon);
  expect(await readTotal()).toBe('$82.50');
  change({ selectedDate: '2027-06-28' });
  // No wallet can begin a pass.
  await chooseGooglePay();
  fireEvent.press(await findButton(/^Pay with Google Pay/));
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // One charge and no hold for a pass: the trial that was left out of the price was not begun by
  // the booking either.
  expect(app.ledger()).toEqual(ONE_CHARGE);
});

test('the policy names what was saved once that is known', async () => {
  const { marketplace } = await renderTrial();
  const saved =
    'Cancel your Pass before it starts on June 25, 2027 to only get charged the $82.50 you saved today.';
  expect(await screen.findByText(saved)).toBeOnTheScreen();

  // Waits for a price without the pass, then lets the next one fail. The last known price now has
  // no trial discount in it, so an amount worked out from it would be wrong; describeUpsellPolicy
  // returns nothing until isPriced holds again.
  change({ selectedDate: '2027-06-28' });
  await readTotal();
  marketplace.faults.fail({ operation: 'pricingSummary' });
  change(soon);
  expect(screen.queryByText(/Cancel your Pass/)).toBeNull();
  const retry = await findButton(/^Try again/);
  expect(screen.queryByText(/Cancel your Pass/)).toBeNull();
  marketplace.faults.clear();
  fireEvent.press(retry);
  expect(await screen.findByText(saved)).toBeOnTheScreen();
});

test('another plan that was only looked at changes nothing of the price', async () => {
  const { ledger } = await renderTrial();
  // Opens the plans, ticks another and closes the sheet without confirming. The sheet has to
  // settle after each press, or the next control may not be there yet.
  for (const [role, name] of [
    ['button', /Edit plan/],
    ['radio', /Family & Friends/],
    ['button', 'Close'],
  ] as const) {
    fireEvent.press(screen.getByRole(role, { name }), { nativeEvent: {} });
    await settleSheets();
  }
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // The ledger counts in cents, so 8250 is the $82.50 that the button showed before the other plan
  // was looked at.
  expect(ledger()).toEqual(['charge booking 8250', 'hold pass 8250']);
  expect(screen.queryByText(/The price has just changed/)).toBeNull();
});

test('a visit that costs more than a month of the pass is priced and booked without it', async () => {
  await renderTrial();
  /** The first one at which the booking could go out. */
  const findFirstTotal = async () =>
    TOTAL.exec(
      (await screen.findByRole('button', { name: TOTAL, disabled: false })).props.accessibilityLabel,
    )?.[1];
  // These changes add up: the second row keeps the date and the nine adults of the first. Both
  // visits stay under 8 hours and 10 guests, so cost is the one reason left.
  for (const [choice, total] of [
    [{ selectedDate: '2027-06-23', endTime: 17.5, adults: 9 }, '$618.75'],
    [{ endTime: 17 }, '$577.50'],
  ] as const) {
    change(choice);
    expect(screen.queryByRole('button', { name: TOTAL, disabled: false })).toBeNull();
    expect(await findFirstTotal()).toBe(total);
    expect(screen.getByText(/^Your pass trial isn't .* as the visit costs more/)).toBeOnTheScreen();
    expect(isWithPass()).toBe(false);
  }
  // Without the trial, these hours would cost more than the month as well.
  change({ endTime: 15 });
  // Half an hour less took $41.25 off above, so an hour costs $82.50 and ending at 15 instead of
  // 17 makes $412.50 without the trial. Half of that is $206.25, which shows that the price with
  // the trial is what gets compared with the month.
  expect(await findFirstTotal()).toBe('$206.25');
  expect(isWithPass()).toBe(true);

  change({ endTime: 17 });
  expect(await findFirstTotal()).toBe('$577.50');
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
});

test('who has begun a pass there on another phone is refused a second one, and goes on without', async () => {
  const { marketplace } = await renderTrial();
  const { world } = marketplace;
  // Turns a pass the guest holds elsewhere into one for this listing after the checkout has
  // loaded, so the app cannot know of it until the booking is refused.
  const held = world.guestPasses.find(({ guestId }) => guestId === demoUser(world, 'guest').id);
  const passId = world.passes.find(({ listingId }) => listingId === 1)?.id;
  Object.assign(held ?? {}, { passId, state: 'PENDING' });
  fireEvent.press(await findCommit());
  expect(
    await screen.findByText(
      "Your pass trial isn't part of this price, as you already have a pass for this space.",
    ),
  ).toBeOnTheScreen();
  expect(await readTotal()).toBe('$165.00');
  expect(screen.getByText(/^You can book with it from /)).toBeOnTheScreen();
  // The first press booked nothing. The guest has to press again, now that the price without the
  // trial has been shown.
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
});

test('a booking whose answer is lost keeps the trial that it has begun, and its price', async () => {
  const { ledger, marketplace } = await renderTrial();
  // The booking goes through but its answer does not arrive, and the query that could tell whether
  // it exists fails once too, which leaves the app unsure.
  marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  marketplace.faults.fail({ operation: 'bookingsOfGuest', times: 1 });
  fireEvent.press(await findCommit());
  expect(await screen.findByText(/cannot tell yet whether you are booked/)).toBeOnTheScreen();
  // Gives anything that asks again in the background a second to finish. The guest may by now hold
  // the very pass that was begun, and that must not count as a reason to drop the trial and double
  // the price.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(await readTotal()).toBe('$82.50');
  expect(isWithPass()).toBe(true);

  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  // Pressed twice, yet charged and held once.
  expect(ledger()).toEqual(['charge booking 8250', 'hold pass 8250']);
});

// Each row is a way in which the app can find out; the pass is taken off sale before it runs, and
// the outcome has to be the same for all three.
test.each<[string, (marketplace: Marketplace) => Promise<void>]>([
  [
    'by a press',
    async () => {
      // Here awaitTrial asks whether the pass is still on sale before anything is booked, and its
      // message stops the press.
      fireEvent.press(await findCommit());
      expect(await screen.findByText(/no longer on sale. Please take a look at the price/)).toBeOnTheScreen();
    },
  ],
  ['by the price of another party', async () => change({ adults: 1 })],
  [
    'by "Try again"',
    async ({ faults }) => {
      // The check of the passes fails while the party changes, so the news arrives with the retry.
      faults.fail({ operation: 'listingPassesForGuest' });
      change({ adults: 1 });
      const retry = await findButton(/^Try again/);
      faults.clear();
      fireEvent.press(retry);
    },
  ],
])('a trial that is found %s to be off sale is left out, and the booking goes on', async (_, find) => {
  const { ledger, marketplace } = await renderTrial();
  // Done after renderTrial, as the checkout has to begin with a pass that was still on sale.
  for (const pass of marketplace.world.passes) if (pass.name === 'Early Bird') pass.state = 'INACTIVE';
  await find(marketplace);
  expect(
    await screen.findByText("Your pass trial isn't part of this price, as it is no longer on sale."),
  ).toBeOnTheScreen();
  expect(await readTotal()).toBe('$165.00');
  fireEvent.press(await findCommit());
  expect(await screen.findByText('Confirmed')).toBeOnTheScreen();
  expect(ledger()).toEqual(ONE_CHARGE);
});

const Stack = createNativeStackNavigator<RootStackParamList>();
let pool: ListingRecord;

function ListingPage() {
  // Handed out of the render, since the steps below want the listing as a record in their params.
  pool = toListingRecord(useListingQuery('1', { adults: 2 }).data) as ListingRecord;
  return null;
}

const press = async (name: RegExp) => {
  const button = await findButton(name);
  await act(async () => void fireEvent.press(button));
};

test('a trial that has to wait for a smaller party is kept on the steps after its choice, and priced on none', async () => {
  const { client, navigation } = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="PoolDetailsLong" component={ListingPage} />
      <Stack.Screen name="SelectMembershipScreen" component={SelectMembershipScreen} />
      <Stack.Screen name="SelectPremiumAmenitiesScreen" component={SelectPremiumAmenitiesScreen} />
      <Stack.Screen name="BookingDetailsScreen" component={BookingDetailsScreen} />
    </Stack.Navigator>,
    { as: 'guest', now: () => NOW },
  );
  const { data } = await client.query({ query: passesForListing, variables: passesForListingVariables(1) });
  const availablePasses = availableListingPassesFromQuery(data);
  const { poolId, ...booking } = visit;
  const day = { selectedDate: '2027-06-24', instantOverride: '2027-06-24' };
  const params = { ...booking, ...day, pool, availablePasses };
  await act(async () => navigation.navigate('SelectMembershipScreen', params));

  fireEvent.press(await screen.findByRole('radio', { name: /^Book a Vedu Zivu trial, \$/ }));
  await press(/^Continue/);
  expect(await screen.findByText('$90')).toBeOnTheScreen();
  await press(/^Continue/);
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$99\.00$/);

  // The new total has to appear before the step back, so that the amenities are reached with the
  // larger party already priced.
  change({ adults: 11 });
  await findButton(/ • /);
  await act(async () => navigation.goBack());
  expect(await screen.findByText('$225')).toBeOnTheScreen();
  await press(/^Continue/);
  await screen.findByText(/^Your pass trial isn't part of this price/);
  // No step is repeated here: the checkout still holds the trial and takes it up again once the
  // party fits.
  change({ adults: 2 });
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$99\.00$/);

  // Where the guest chooses how to book, nothing begins but what is ticked.
  change({ adults: 11 });
  await findButton(/ • /);
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  expect(await screen.findByRole('radio', { name: /^Single booking/ })).toBeChecked();
  expect(screen.queryByRole('radio', { name: /trial/ })).toBeNull();
  await press(/^Continue/);
  await press(/^Continue/);
  await findButton(/ • /);
  // Unlike above, the choice was passed on as a single booking, so the smaller party does not
  // bring the trial back.
  change({ adults: 2 });
  expect((await findCommit()).props.accessibilityLabel).toMatch(/\$165\.00$/);
  await act(async () => navigation.goBack());
  await act(async () => navigation.goBack());
  expect(await screen.findByRole('radio', { name: /trial/ })).not.toBeChecked();
});
