/*
 * Runs the set-up and the management of hour passes against a simulated marketplace, from the taps
 * of a host to what is stored there. `open` renders a small stack of screens and returns the app
 * with a reader for what is on sale, while `press` waits for a control before tapping it. Tests
 * change the marketplace's `world` directly to stand for the server or the website, and use its
 * `faults` to make requests fail. Many open one listing first and prepare another before
 * navigating to it, so that its screen loads the prepared data.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { ListingStatus, type Weekday } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { MembershipManagementScreen } from './MembershipManagementScreen';
import { MembershipSetupScreen } from './MembershipSetupScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * The ids of the sandbox listings used here. The tests rely on their state: the tub starts with 8
 * and 12 hours on sale, the court with no passes, the pool with passes of another kind, and the
 * yard is let by the day.
 */
const [POOL, COURT, TUB, YARD] = [1, 2, 3, 4];

async function open(
  route: 'MembershipSetup' | 'MembershipManagement',
  params: { listingID: number; isDeepLink?: boolean },
  failing?: string,
) {
  // `HostView` comes first and so lies at the bottom of the stack. Seeing "Your listings" means
  // that the pass screens have been left.
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Your listings</Text>}</Stack.Screen>
      <Stack.Screen name="MembershipSetup" component={MembershipSetupScreen} />
      <Stack.Screen name="MembershipManagement" component={MembershipManagementScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Set after the app has rendered and before the screen opens, so the fault hits the screen's own
  // requests and not the start of the app.
  if (failing) app.marketplace.faults.fail({ operation: failing, status: 503 });
  await act(async () => app.navigation.navigate(route, params));
  const { world } = app.marketplace;
  return {
    ...app,
    // Reads the world anew at each call and gives pairs of hours and discount, such as `[12, 30]`
    // for 12 hours at 30 % off. Passes of other types, or no longer active, are left out.
    onSale: (id = params.listingID) =>
      world.passes.flatMap(({ listingId, type, state, hoursPerMonth, discountPercent }) =>
        listingId === id && type === 'FIXED_HOURS' && state === 'ACTIVE'
          ? [[hoursPerMonth, discountPercent]]
          : [],
      ),
  };
}

/**
 * Waits until the control is there and enabled, because a press on a disabled one does nothing and
 * the test would fail later, at a less telling place.
 */
const press = async (name: string | RegExp, role: 'button' | 'checkbox' = 'button') => {
  const control = await screen.findByRole(role, { name });
  await waitFor(() => expect(control).toBeEnabled());
  await act(async () => void fireEvent.press(control));
};

test('a host launches the tiers they have ticked, is congratulated, and goes back one screen', async () => {
  // The yard's management serves as the screen to return to. It lies between the set-up and
  // `HostView`, which lets the end of the test tell one step back from two.
  const { marketplace, navigation, onSale, sent } = await open('MembershipManagement', { listingID: YARD });
  // An offer for today, which leaves passes alone.
  const court = listingById(marketplace.world, COURT);
  court.promotions = { sameDay: 15 };
  court.address.country = 'CA';
  await act(async () => navigation.navigate('MembershipSetup', { listingID: COURT }));
  // 8 hours at $32, less 20 %.
  await screen.findByText('CAD $204.80/month');
  // All three tiers are ticked as the set-up opens, so these presses untick them and leave nothing
  // to launch.
  for (const tier of ['8 hours', '12 hours', '16 hours']) await press(tier, 'checkbox');
  await press('Launch Passes');
  await screen.findByText('Please select at least one Pass discount');
  expect(sent('savePassV2')).toEqual([]);

  // Ticks a single tier again. It goes on sale at its default discount, hence `[12, 30]` below.
  await press('12 hours', 'checkbox');
  await press('Launch Passes');
  await screen.findByText('Guests can now purchase your Passes');
  expect(onSale(COURT)).toEqual([[12, 30]]);
  const amazing = screen.getByRole('button', { name: 'Amazing!' });
  // Both presses come in one `act`, like a hurried double tap. Going back twice would end at
  // `HostView`.
  await act(async () => {
    fireEvent.press(amazing);
    fireEvent.press(amazing);
  });
  expect(navigation.getCurrentRoute()?.name).toBe('MembershipManagement');
});

test('a launch whose answer was lost is celebrated, and one that never arrived is not', async () => {
  const { marketplace, onSale } = await open('MembershipSetup', { listingID: COURT });
  await screen.findByText('$204.80/month');
  // Fails a single request, so the next press gets through to the marketplace. Nothing may be on
  // sale after the first.
  marketplace.faults.fail({ operation: 'savePassV2', status: 503, times: 1 });
  await press('Launch Passes');
  await screen.findByText('Error saving Passes');
  expect(onSale()).toEqual([]);

  // Here the save is carried out and its answer dropped. The host must still be told of success,
  // since the passes are on sale.
  marketplace.faults.lose({ operation: 'savePassV2', times: 1 });
  await press('Launch Passes');
  await screen.findByText('Guests can now purchase your Passes');
  await press('Amazing!');
  await screen.findByText('Your listings');
});

test('what the server holds against a launch is told, and nothing is celebrated', async () => {
  const { marketplace, onSale } = await open('MembershipSetup', { listingID: COURT });
  await screen.findByText('$204.80/month');
  // Changes the price behind the app's back. The screen has already loaded an hourly price and
  // still offers the launch, so the refusal has to come from the server.
  listingById(marketplace.world, COURT).pricing = { scheme: 'DAILY', daily: 9000 };
  await press('Launch Passes');
  await screen.findByText('Error saving Passes');
  screen.getByText(/rented out by the day/);
  expect(screen.queryByText('Amazing!')).toBeNull();
  expect(onSale()).toEqual([]);
});

// Covers who ends up where. Set-up gives way to management only for passes sold by the hour
// bundle, so the pool stays in set-up. Management without bundles leads to set-up when it was
// opened by a link, and otherwise says that there are none.
test.each([
  ['set-up of a tub that has passes', 'MembershipSetup', { listingID: TUB }, 'Manage Passes'],
  ['set-up of a pool with passes of another kind', 'MembershipSetup', { listingID: POOL }, 'Launch Passes'],
  [
    'a link to manage what isn’t there',
    'MembershipManagement',
    { listingID: COURT, isDeepLink: true },
    'Launch Passes',
  ],
  ['the management of what isn’t there', 'MembershipManagement', { listingID: COURT }, 'No Passes yet'],
] as const)('%s shows the right thing', async (_, route, params, expected) => {
  await open(route, params);
  await screen.findByText(expected);
});

test('a yard that is let by the day can have passes once it has an hourly price', async () => {
  const { client, marketplace } = await open('MembershipSetup', { listingID: YARD });
  await screen.findByRole('button', { name: 'Change your pricing' });
  // Gives the yard the court's price, and with it the same $204.80 for 8 hours. The open screen
  // must swap its notice for the editor after the refresh, without being opened again.
  listingById(marketplace.world, YARD).pricing = listingById(marketplace.world, COURT).pricing;
  await act(() => refreshHostListing(client, YARD));
  await screen.findByText('$204.80/month');
});

test('a tub that is now let by the day keeps its members, and offers no prices that nobody can pay', async () => {
  const { marketplace, navigation } = await open('MembershipSetup', { listingID: COURT });
  // Done before the tub's screen opens, so that its first load already finds the daily price.
  listingById(marketplace.world, TUB).pricing = { scheme: 'DAILY', daily: 38000 };
  await act(async () => navigation.navigate('MembershipManagement', { listingID: TUB }));
  await screen.findByRole('button', { name: 'Change your pricing' });
  await screen.findByText('Members (3)');
  expect(screen.queryByText('Save changes')).toBeNull();
});

test('no pass is called off sale while the marketplace cannot be reached', async () => {
  const { marketplace, onSale } = await open('MembershipManagement', { listingID: TUB });
  // Unticks both tiers that are on sale, which makes the save ask for confirmation first.
  for (const tier of ['8 hours', '12 hours']) await press(tier, 'checkbox');
  await press('Save changes');
  await screen.findByText('Take these Passes off sale?');
  // Without an operation the fault applies to whatever is requested. That includes any attempt to
  // find out whether the save went through.
  marketplace.faults.fail({ status: 503 });
  await press('Take off sale');
  await screen.findByText('Error updating Passes');
  expect(screen.queryByText('Off sale')).toBeNull();
  expect(onSale()).toHaveLength(2);
});

test('no tier goes on sale that the host has not chosen, and none off it unasked', async () => {
  const { marketplace, onSale, sent } = await open(
    'MembershipManagement',
    { listingID: TUB },
    'hostPassesV2',
  );
  // Takes the latest entry for these hours, in case the tier has been stored more than once.
  const soldFor = (hours: number) =>
    marketplace.world.passes.findLast(
      ({ listingId, hoursPerMonth }) => listingId === TUB && hoursPerMonth === hours,
    );
  // Moves the 12 hours away from their default of 30 %, so that a save which fell back on defaults
  // would show up as 30 in place of 50.
  Object.assign(soldFor(12) ?? {}, { discountPercent: 50 });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // While the passes are unknown there must be no way to save, or defaults could overwrite what is
  // stored.
  expect(screen.queryByText('Save changes')).toBeNull();
  marketplace.faults.clear();
  // A new hourly price holds for what is put on sale from now on.
  listingById(marketplace.world, TUB).pricing = {
    scheme: 'PER_GUEST',
    hourly: 5000,
    includedGuests: 2,
    extraGuestHourly: 0,
  };
  await act(async () => void fireEvent.press(retry));

  // The two prices show which hourly rate is used. The 8 hours on sale keep their old $45: 8 × 45
  // less 20 % is $288. The 16 hours aren't on sale and take the new $50: 16 × 50 less 40 % is
  // $480.
  await screen.findByText('Members (3)');
  await screen.findByText('$288/month');
  screen.getByText('$480/month');
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  expect(onSale()).toEqual([
    [8, 20],
    [12, 50],
  ]);
  await press('Okay');

  await press('8 hours', 'checkbox');
  await press('Save changes');
  await screen.findByText('Take this Pass off sale?');
  // Still the one save from before: asking the question sends nothing.
  expect(sent('savePassV2')).toHaveLength(1);
  await press('Take off sale');
  await screen.findByText('Off sale');
  screen.getByText(/1 member keeps/);
  expect(onSale()).toEqual([[12, 50]]);
  await press('Okay');

  // Turns weekends off and holidays on, as the stored pass at the end of this test shows.
  for (const name of ['Allow weekend bookings', 'Allow holiday bookings'])
    fireEvent.press(screen.getByRole('switch', { name }));
  // The first attempt fails, and the second must still carry the moved switches. Days 5 to 7 are
  // the ones that blocking weekends takes away.
  marketplace.faults.fail({ operation: 'savePassV2', status: 503, times: 1 });
  await press('Save changes');
  await screen.findByText('Error updating Passes');
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  expect(soldFor(12)).toMatchObject({ days: [1, 2, 3, 4], holidays: true });
});

test('while a space is paused, its passes cost what members pay, and any other goes by the price of the day', async () => {
  const { marketplace, navigation } = await open('MembershipSetup', { listingID: COURT });
  const tub = listingById(marketplace.world, TUB);
  tub.status = ListingStatus.Paused;
  tub.pricing = { scheme: 'PER_GUEST', hourly: 9000, includedGuests: 10, extraGuestHourly: 0 };
  await act(async () => navigation.navigate('MembershipManagement', { listingID: TUB }));
  // 8 hours at $45, less 20 %, and 16 hours at $90, less 40 %.
  await screen.findByText('$288/month');
  screen.getByText('$864/month');

  // The new discount applies to the $45 that members pay, not to the $90 of the day: 8 × 45 less
  // 50 % is $180.
  await press('20% off 8 hours. Change');
  fireEvent.press(await screen.findByText('50%'));
  await press('Save');
  await screen.findByText('$180/month');
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
});

test('passes keep days of their own until a switch is moved, and one that comes on sale has those that are read', async () => {
  const { marketplace, navigation } = await open('MembershipSetup', { listingID: COURT });
  const weekdays = [1, 2, 3, 4] as Weekday[];
  const stored = () =>
    [8, 12, 16].map((hours) =>
      marketplace.world.passes.findLast((pass) => pass.listingId === TUB && pass.hoursPerMonth === hours),
    );
  // Skips the 12 hours, which keep the days they had. The passes on sale, 8 and 12 hours, now
  // differ about weekends.
  const [small, , large] = stored();
  Object.assign(small ?? {}, { days: weekdays });
  // No longer a discount that can be saved.
  Object.assign(large ?? {}, { days: weekdays, discountPercent: 0 });
  const before = stored().map((pass) => pass?.days);
  await act(async () => navigation.navigate('MembershipManagement', { listingID: TUB }));
  await screen.findByText(/Only some of your Passes/);
  // Saves without touching a switch. As the passes differ, no days are sent and each keeps its
  // own.
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  expect(stored().map((pass) => pass?.days)).toEqual(before);
  await press('Okay');

  const weekends = screen.getByRole('switch', { name: 'Allow weekend bookings' });
  // Two presses bring the switch back to on, but now it is the host's own choice. The note about
  // differing passes goes, and the next save sets weekends for all tiers.
  fireEvent.press(weekends);
  expect(weekends).not.toBeChecked();
  fireEvent.press(weekends);
  expect(screen.queryByText(/Only some of your Passes/)).toBeNull();
  await press('16 hours', 'checkbox');
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  const sold = { state: 'ACTIVE', days: [...weekdays, 5, 6, 7] };
  // The 16 hours come back at the default 40 %, because the stored discount of 0 can't be put on
  // sale.
  expect(stored()).toMatchObject([sold, sold, { ...sold, discountPercent: 40 }]);
});

test('a save leaves alone what the server has not told, and what is on sale goes before what it replaced', async () => {
  const { marketplace, navigation, sent } = await open('MembershipSetup', { listingID: COURT });
  const { answer } = marketplace;
  // Rewrites the answers on their way to the app: the terms for weekends and holidays become null,
  // and a copy of the first pass is added that is off sale at 50 %. The reviver visits inner
  // values first, so the copy has the nulls too.
  marketplace.answer = async (request) => {
    const reply = await answer(request);
    const body = JSON.parse(JSON.stringify(reply.body), (key, value) => {
      if (key === 'enabledForWeekends' || key === 'enabledForHolidays') return null;
      return key === 'hostPasses'
        ? [...value, { ...value[0], id: '0', state: 'INACTIVE', discount: 50 }]
        : value;
    });
    return { ...reply, body };
  };
  await act(async () => navigation.navigate('MembershipManagement', { listingID: TUB }));
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  await press('Okay');
  const holidays = screen.getByRole('switch', { name: 'Allow holiday bookings' });
  // Unknown terms show as on. A single press therefore turns holidays off, and that is the first
  // value the app may send for them.
  expect(holidays).toBeChecked();
  fireEvent.press(holidays);
  await press('Save changes');
  await waitFor(() => expect(sent('savePassV2')).toHaveLength(2));

  // The 8 hours keep the 20 % of the pass on sale, not the 50 % of the added copy. The 16 hours
  // are sent as well, with `enabled` false.
  const tiers = [
    { hours: 8, enabled: true, percentageSavings: 20 },
    { hours: 12, enabled: true, percentageSavings: 30 },
    { hours: 16, enabled: false, percentageSavings: 40 },
  ];
  const terms = { listingId: TUB, type: 'FIXED_HOURS', tiers };
  // The first save names neither weekends nor holidays. The second adds just the switch that was
  // moved, and weekends stay unmentioned. `toEqual` treats a key that is undefined like one that
  // is missing.
  expect(sent('savePassV2').map(({ variables }) => variables.input)).toEqual([
    terms,
    { ...terms, enabledForHolidays: false },
  ]);
});

test('what was saved and then changed on the website stays as it was changed there', async () => {
  const { marketplace, onSale } = await open('MembershipManagement', { listingID: TUB });
  await press('16 hours', 'checkbox');
  // Only the 8 hours are changed by hand, to 30 %. The 12 hours end at 40 % in the last check, so
  // a longer tier moves up along with a shorter one.
  await press('20% off 8 hours. Change');
  fireEvent.press(await screen.findByText('30%'));
  await press('Save');
  for (const name of ['Allow weekend bookings', 'Allow holiday bookings'])
    fireEvent.press(screen.getByRole('switch', { name }));
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  expect(onSale()).toHaveLength(3);
  await press('Okay');

  const sold = marketplace.world.passes.filter(
    ({ listingId, type, state }) => listingId === TUB && type === 'FIXED_HOURS' && state === 'ACTIVE',
  );
  const days = [1, 2, 3, 4, 5, 6, 7] as Weekday[];
  // Stands for changes made on the website after the save: other days, another discount, and one
  // tier taken off sale.
  for (const pass of sold) Object.assign(pass, { days, holidays: true });
  for (const pass of sold) if (pass.hoursPerMonth === 8) pass.discountPercent = 10;
  for (const pass of sold) if (pass.hoursPerMonth === 16) pass.state = 'INACTIVE';
  // Coming back to the front makes the app load the passes again. The next save must send what it
  // has just read, and not repeat the choices that were already stored.
  await comeToFront();
  await press('Save changes');
  await screen.findByText('Your Passes are updated');
  expect(onSale()).toEqual([
    [8, 10],
    [12, 40],
  ]);
  expect(sold[0]).toMatchObject({ days, holidays: true });
});
