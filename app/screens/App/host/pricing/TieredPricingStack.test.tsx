/*
 * Runs the pricing stack inside a small navigator against the sandbox marketplace, and checks both
 * what the host sees and what ends up stored. `open` prepares the listing, sets up a failure if
 * asked, and navigates; `press`, `setPrice` and `switchTo` then act as the host would. The
 * `listing` it returns is the stored object itself, so tests read saved prices from it and change
 * it to imitate edits made elsewhere.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { getListingDetailsForPricing } from '@/domain/listing-pricing/priceDocuments';
import type { Pricing } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { TieredPricingStack } from './TieredPricingStack';

const Stack = createNativeStackNavigator<RootStackParamList>();
const POOL = 1;
/**
 * Marks a price that is proposed but not stored. Counting these labels tells which prices the host
 * has yet to set.
 */
const SUGGESTED = 'Suggested, not saved yet';

/**
 * Stored amounts are in cents and shown in dollars: 4000 is $40 an hour. The second tier ends at
 * 12, the guest limit that `open` gives the pool.
 */
const tiered: Pricing = {
  scheme: 'TIERED',
  tiers: [
    { minGuests: 1, maxGuests: 5, hourly: 4000 },
    { minGuests: 6, maxGuests: 12, hourly: 5000 },
  ],
};
const perGuest: Pricing = { scheme: 'PER_GUEST', hourly: 3000, includedGuests: 4, extraGuestHourly: 500 };

// Timers are faked so that the tests control delays, but queueMicrotask and nextTick stay real,
// since promises need them to settle.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

/** The prices of the demo host's pool, for 12 guests. */
async function open(
  params?: RootStackParamList['TieredPricing'],
  failing?: string,
  pricing: Pricing = tiered,
) {
  // HostView comes first and so is the initial screen. The hub is a stub that prints its listing
  // id, which shows where a save without onDone leads.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Your listings</Text>}</Stack.Screen>
      <Stack.Screen name="TieredPricing" component={TieredPricingStack} />
      <Stack.Screen name="ManagePoolPricingScreen">
        {({ route }) => <Text>{`Pricing hub of ${route.params?.listingId}`}</Text>}
      </Stack.Screen>
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Object.assign changes the listing in the marketplace in place. This has to happen before
  // navigating, because the editor loads its prices when it opens.
  const listing = Object.assign(listingById(app.marketplace.world, POOL), { maxGuests: 12, pricing });
  // The operation fails once only, so a second attempt in the same test gets through.
  if (failing) app.marketplace.faults.fail({ operation: failing, message: 'Closed.', times: 1 });
  await act(async () => {
    listingStore.getState().setSelectedListingId(`${POOL}`);
    // The params are spread last, so a test can replace the default scheme, even with undefined.
    app.navigation.navigate('TieredPricing', { pricingScheme: 'TIERED', ...params });
  });
  return { ...app, listing };
}

/**
 * Waits for the control to appear, presses it, and lets sheets finish moving before the next step.
 */
async function press(name: string | RegExp, role: 'button' | 'radio' = 'button') {
  fireEvent.press(await screen.findByRole(role, { name }));
  await settleSheets();
}

/** Types into the one field of the sheet that "Edit" opens. */
async function setPrice(edit: string, typed: string) {
  await press(edit);
  // The field is found by a digit in its placeholder, whatever the price is.
  fireEvent.changeText(screen.getByPlaceholderText(/\d/), typed);
  await press('Set price');
}

/**
 * A switch takes two presses: one on the method, and one on the button that confirms it.
 */
async function switchTo(type: RegExp, confirm: string) {
  await press(type);
  await press(confirm);
}

test('saves an hourly price for each size of party, once a larger one pays no less', async () => {
  const track = watchEvents();
  const onDone = jest.fn();
  const { client, listing, marketplace } = await open({ listingId: POOL, onDone });
  // Number() would read "1e9" as a billion, but the dialog asks for an amount instead.
  await setPrice('Edit the price for up to 5 guests', '1e9');
  expect(screen.getByText(/^Please enter an amount/)).toBeOnTheScreen();
  // A comma works as the decimal sign: "52,5" becomes $52.50. That is more than the $50 of the
  // next tier, so the form shows an error and can't be saved.
  fireEvent.changeText(screen.getByPlaceholderText(/\d/), '52,5');
  await press('Set price');
  screen.getByText('Price cannot be greater than next tier');
  expect(screen.getByRole('button', { name: 'Save prices' })).toBeDisabled();

  // Meanwhile the listing takes more guests: what is edited stays, and they get a price.
  listing.maxGuests = 18;
  // The network-only policy skips the cache, so the new limit of 18 reaches the open editor. The
  // stored tier of 6 to 12 guests now shows as 6 to 15, and a suggested tier covers 16 to 18.
  await act(async () => {
    await client.query({
      query: getListingDetailsForPricing,
      variables: { id: POOL },
      fetchPolicy: 'network-only',
    });
  });
  await screen.findByText('16 to 18 guests');
  screen.getByText('$52.50/hr');
  screen.getByText(SUGGESTED);
  // A trailing point is accepted, so "60." is saved as 6000 cents. At $60 this tier is above the
  // $52.50 before it, which clears the error.
  await setPrice('Edit the price for 6 to 15 guests', '60.');
  // The prices are saved before the connection breaks, so the host must not be told otherwise.
  marketplace.faults.lose({ operation: 'saveTieredPricing', times: 1, hangUp: true });
  await press('Save prices');
  expect(listing.pricing).toMatchObject({
    tiers: [{ hourly: 5250 }, { minGuests: 6, hourly: 6000 }, { minGuests: 16, maxGuests: 18 }],
  });
  expect(onDone).toHaveBeenCalled();
  // The event has prices in dollars, while the listing stores cents: 52.5 here is 5250 there.
  expect(track).toHaveBeenCalledWith(
    'hostTieredPricingSetGroupPrice',
    expect.objectContaining({ group: 'The0', oldPrice: 40, newPrice: 52.5 }),
  );
});

test('changes to a price per guest only when that is confirmed and saved', async () => {
  const track = watchEvents();
  const { listing, marketplace } = await open();
  await setPrice('Edit the price for up to 5 guests', '45');
  await press(/^Per-guest pricing/);
  // Backing out of the switch must leave the draft as it was, with the $45 just typed.
  await press('Nevermind');
  screen.getByText('$45/hr');

  await switchTo(/^Per-guest pricing/, 'Change to per guest pricing');
  // Both the base price and the fee are suggestions after the switch. Setting the fee leaves one,
  // and getByText would throw if there were still two.
  expect(screen.getAllByText(SUGGESTED)).toHaveLength(2);
  await setPrice('Edit the fee per guest', '0');
  screen.getByText(SUGGESTED);
  marketplace.faults.fail({ operation: 'savePerGuestPricing', message: 'Not on a Sunday.', times: 1 });
  await press('Save prices');
  screen.getByText('Not on a Sunday.');
  // After a refused save the stored tiers are untouched and no event has gone out. The draft
  // survives, so the next press saves it without typing anything again.
  expect(listing.pricing).toEqual(tiered);
  expect(track).not.toHaveBeenCalledWith('hostPoolPricingEntered', expect.anything());

  await press('Save prices');
  await screen.findByText(`Pricing hub of ${POOL}`);
  // The base price is 4000, equal to the stored price of the first tier and not to the $45 typed
  // before the switch. The fee of 0 is stored as a real value.
  expect(listing.pricing).toEqual({
    scheme: 'PER_GUEST',
    hourly: 4000,
    includedGuests: 10,
    extraGuestHourly: 0,
  });
});

// Each row has the radio option, the label of its edit button and the pricing expected in storage,
// where $350 is 35,000 cents.
test.each<[option: string, edit: string, saved: object]>([
  ['Set a single flat rate price', 'Edit the flat rate price', { scheme: 'DAILY', daily: 35_000 }],
  [
    'Set a flat rate price by guest tier',
    'Edit the price for 1 - 12 guests',
    { scheme: 'DAILY_TIERED', tiers: [{ minGuests: 1, maxGuests: 12, daily: 35_000 }] },
  ],
])('charges for a full day: %s', async (option, edit, saved) => {
  const { listing } = await open();
  await press(/^Full day pricing/);
  // The effect on passes is shown before the host confirms the switch.
  screen.getByText(/^Monthly passes go off sale/);
  await press('Change to full day pricing');
  await press(option, 'radio');
  // Each option shows one suggested price, as a single tier covers all 12 guests. After the edit,
  // only the option that wasn't edited still has the label.
  expect(screen.getAllByText(SUGGESTED)).toHaveLength(2);
  await setPrice(edit, '350');
  screen.getByText(SUGGESTED);
  await press('Save prices');
  await screen.findByText(`Pricing hub of ${POOL}`);
  expect(listing.pricing).toEqual(saved);
});

test('whoever opens it need not know how the listing charges', async () => {
  // An explicit undefined overrides the default scheme in `open`, so the editor has to find the
  // scheme in the loaded listing.
  await open({ pricingScheme: undefined }, 'getListingDetailsForPricing', perGuest);
  await screen.findByText("We couldn't load your prices.");
  await press('Try again');
  await screen.findByRole('button', { name: 'Edit the fee per guest' });
  expect(screen.queryByText(SUGGESTED)).toBeNull();
  expect(screen.getAllByRole('button', { name: /pricing/ })).toHaveLength(2);
});

test('an editor gives way to a scheme that was chosen elsewhere, but never while the host types in it', async () => {
  const { listing } = await open();
  // Changes the stored pricing behind the app's back, then brings the app to the front so that it
  // notices.
  async function chooseElsewhere(pricing: Pricing) {
    listing.pricing = pricing;
    await comeToFront();
    await settleSheets();
  }
  // Nothing has been touched yet, so the editor for hourly tiers is replaced by the one for a
  // price per guest.
  await chooseElsewhere(perGuest);
  await press('Edit the hourly price');
  fireEvent.changeText(screen.getByPlaceholderText(/\d/), '35');
  // The dialog is open with an unsaved number, so the new scheme must not replace the editor. The
  // save that follows stores $35 as 3500 under PER_GUEST.
  await chooseElsewhere({ scheme: 'DAILY', daily: 50_000 });
  await press('Set price');
  await press('Save prices');
  expect(listing.pricing).toMatchObject({ scheme: 'PER_GUEST', hourly: 3500 });
});

// Pairs a scheme with a query that its editor depends on. TIERED appears twice because its listing
// and its default tiers come from separate operations.
test.each<{ pricing: Pricing; failing: string }>([
  { pricing: tiered, failing: 'getListingDetailsForPricing' },
  { pricing: tiered, failing: 'defaultPriceTiers' },
  { pricing: perGuest, failing: 'getListingDetailsForPricePerGuestScreen' },
  { pricing: { scheme: 'DAILY', daily: 50_000 }, failing: 'getListingDetailsForFullDayPricing' },
])(
  'with the scheme $pricing.scheme and no answer to $failing, the host loads anew, saves, and is back where they were',
  async ({ pricing, failing }) => {
    const onDone = jest.fn();
    await open({ pricingScheme: pricing.scheme, onDone }, failing, pricing);
    await screen.findByText("We couldn't load your prices.");
    // A failed load must leave no enabled save button, or the host could save prices that were
    // never read.
    expect(screen.queryAllByRole('button', { name: 'Save prices', disabled: false })).toEqual([]);
    await press('Try again');
    expect(await screen.findByRole('button', { name: 'Save prices' })).toBeEnabled();
    await press('Save prices');
    expect(onDone).toHaveBeenCalledTimes(1);
  },
);
