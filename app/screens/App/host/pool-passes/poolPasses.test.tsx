/*
 * Drives the pass screens of a host, from the introduction to the editor, against a sandbox
 * server. `open` renders the app, lets a test alter the sandbox's data and then goes to the
 * screen; `press` acts as the host. The tests check both what is on screen and what the sandbox
 * has stored, and they use injected faults for answers that fail, stall or get lost.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootRoutes, RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { storage } from '@/platform/storage';
import type { Listing } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import type { HostPass } from '../../../../../sandbox/data/Pass';
import { windowOf } from '../../../../../sandbox/passes/passTimes';
import { pricePass } from '../../../../../sandbox/passes/pricePass';
import { PoolPassesEditScreen } from './PoolPassesEditScreen';
import { PoolPassesEntryScreen } from './PoolPassesEntryScreen';
import { PoolPassesIntroScreen } from './PoolPassesIntroScreen';
import { PoolPassesSelectionScreen } from './PoolPassesSelectionScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Fills in for screens that are not under test and prints the route with its params, so a test can
 * read where a press has led.
 */
const Elsewhere = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params)}`}</Text>
);
/**
 * Lies within the season that a later test sets, so that season ends in the same year.
 */
const NOW = new Date('2031-07-02T19:10:00Z');
const POOL = { listingId: '1' };

// The clock and `setTimeout` stand still unless a test moves them. Microtasks, ticks and
// immediates stay real so that promises can settle.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * Takes the last match, because a screen beneath or a sheet's parent may have a button of the same
 * name. `getAllByRole` throws when there is none, so the fallback to the root is there for the
 * types.
 */
const press = (name: string | RegExp, role = 'button') =>
  settleAfter(() => fireEvent.press(screen.getAllByRole(role, { name }).at(-1) ?? screen.root));

/** The demo host at their pool, whose three passes are those of the newer kinds. */
async function open<Name extends keyof RootRoutes>(
  name: Name,
  params: RootRoutes[Name],
  { prepare, ...options }: SandboxOptions & { prepare?(pool: Listing, passes: HostPass[]): void } = {},
) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Elsewhere} />
      <Stack.Screen name="ManagePoolPricingV2" component={Elsewhere} />
      <Stack.Screen name="ManageGuests" component={Elsewhere} />
      <Stack.Screen name="PoolPassesEntry" component={PoolPassesEntryScreen} />
      <Stack.Screen name="PoolPassesIntro" component={PoolPassesIntroScreen} />
      <Stack.Screen name="PoolPassesSelection" component={PoolPassesSelectionScreen} />
      <Stack.Screen name="PoolPassesEdit" component={PoolPassesEditScreen} />
      <Stack.Screen name="PoolPassesLive" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date(), ...options },
  );
  const { world } = app.marketplace;
  // The array is new but the passes in it are the sandbox's own, so changes made by `prepare`
  // reach the server's data.
  const passes = world.passes.filter(({ listingId }) => listingId === 1);
  // Has to come before the navigation below, or the screen's first queries would read the
  // unchanged data.
  prepare?.(listingById(world, 1), passes);
  // Resets the stack to the host's page with the wanted screen on top, so there is a page to go
  // back to and no leftover from an earlier visit.
  const goTo = async <To extends keyof RootRoutes>(to: To, its: RootRoutes[To]) => {
    await settleAfter(() =>
      app.navigation.reset({ index: 1, routes: [{ name: 'HostView' }, { name: to, params: its }] }),
    );
  };
  await goTo(name, params);
  // Looks from the end, so the latest record counts if there are several of one type.
  const passOf = (type: string) =>
    world.passes.findLast((pass) => pass.listingId === 1 && pass.type === type);
  return {
    ...app,
    goTo,
    passOf,
    routes: () => app.navigation.getRootState()?.routes.map(({ name: each }) => each),
  };
}

test('a host is introduced to the passes of each listing once', async () => {
  const { goTo, routes } = await open('PoolPassesEntry', POOL);
  await press('Choose a pass');
  // The entry is gone from the stack, so going back doesn't lead through it again.
  expect(routes()).toEqual(['HostView', 'PoolPassesSelection']);

  await goTo('PoolPassesEntry', POOL);
  expect(routes()).toEqual(['HostView', 'PoolPassesSelection']);
  // The mark is kept by listing: having seen the introduction for listing 1 says nothing about
  // listing 2.
  await goTo('PoolPassesEntry', { listingId: 2 });
  expect(routes()).toEqual(['HostView', 'PoolPassesIntro']);

  // A store that can't be read counts as not seen. Listing 1 was marked above, yet the
  // introduction appears again.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('The store is locked.'));
  await goTo('PoolPassesEntry', POOL);
  expect(routes()).toEqual(['HostView', 'PoolPassesIntro']);
});

// A draft's button depends on its neighbours: "Create pass" while all three are drafts, "Launch
// pass" as soon as another has been launched, even if that one is paused.
test.each([
  [['DRAFT', 'DRAFT', 'DRAFT'], 'Select a pass to launch', ['Create pass', 'Create pass', 'Create pass']],
  [['ACTIVE', 'DRAFT', 'INACTIVE'], 'My passes', ['Make changes', 'Launch pass', 'Unpause pass']],
  [['DRAFT', 'INACTIVE', 'DRAFT'], 'My passes', ['Launch pass', 'Unpause pass', 'Launch pass']],
] as const)('passes that are %j', async (states, title, buttons) => {
  await open('PoolPassesSelection', POOL, {
    prepare(_pool, passes) {
      for (const [index, pass] of passes.entries()) pass.state = states[index] ?? 'DRAFT';
    },
  });
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  const found = screen.getAllByRole('button', { name: /pass$|changes$/ });
  // Without this, a surplus button would go unnoticed, since the loop goes by the expected names.
  expect(found).toHaveLength(buttons.length);
  for (const [index, name] of buttons.entries()) expect(found[index]).toHaveTextContent(name);
});

test('a listing that is rented out by the day is shown the way to hourly prices, and to those who hold a pass', async () => {
  const { marketplace, goTo } = await open('PoolPassesSelection', { listingId: 4 });
  expect(screen.queryByRole('button', { name: 'Passholders' })).toBeNull();
  await press('Change your pricing');
  expect(screen.getByText(/^ManagePoolPricingV2/)).toBeOnTheScreen();

  const { world } = marketplace;
  // Listing 1 now has the same pricing as listing 4, but it has passholders, so the way to them
  // appears.
  listingById(world, 1).pricing = listingById(world, 4).pricing;
  await goTo('PoolPassesSelection', POOL);
  await press('Passholders');
  expect(screen.getByText(/^ManageGuests .*"PassHolders"/)).toBeOnTheScreen();
});

test.each([
  ['passes', 'readPassFormV3'],
  ['passes without the country in whose money they are', 'getListingBasics'],
])('%s can be asked for again', async (_, operation) => {
  // Starts elsewhere so that the fault is in place before the selection screen sends its first
  // query.
  const { marketplace, goTo } = await open('HostView', undefined);
  marketplace.faults.fail({ operation, status: 404 });
  await goTo('PoolPassesSelection', POOL);
  // No price may show while the country is unknown, since the amount would appear without its
  // proper currency.
  expect(screen.queryByText(/\/mo/)).toBeNull();
  marketplace.faults.clear();
  await press('Try again');
  expect(screen.getAllByRole('button', { name: 'Make changes' })).not.toHaveLength(0);
});

test('passes of other forms that did not load are not taken for none, and leave the cards in sight', async () => {
  const { marketplace, goTo } = await open('HostView', undefined);
  marketplace.faults.fail({ operation: 'hostPassesV2' });
  await goTo('PoolPassesSelection', { listingId: 2 });
  expect(screen.getByText('Your other passes did not load.')).toBeOnTheScreen();
  marketplace.faults.clear();
  // A stalled request keeps the retry pending, which lets the next check see the cards while it
  // runs. Clearing the faults then lets it finish.
  marketplace.faults.stall({ operation: 'hostPassesV2' });
  await press('Try again');
  expect(screen.getAllByRole('button', { name: 'Create pass' })).not.toHaveLength(0);
  await settleAfter(() => marketplace.faults.clear());
  expect(screen.getByRole('button', { name: /^Weekday Pass/ })).toBeOnTheScreen();
});

test('what a host sees before a launch is what guests then pay', async () => {
  const { passOf } = await open('PoolPassesSelection', POOL, {
    prepare(pool, passes) {
      pool.address.country = 'CA';
      pool.maxGuests = 8;
      // Amounts are in cents, so this is $41.33 an hour. Extra guests cost nothing, which keeps
      // the party out of the sum.
      pool.pricing = { scheme: 'PER_GUEST', hourly: 4_133, includedGuests: 8, extraGuestHourly: 0 };
      for (const pass of passes) pass.state = 'DRAFT';
    },
  });
  expect(screen.getAllByText(/^CAD \$.*\/mo/)).toHaveLength(3);
  // The second card is the Family and Friends pass, as the params of the last screen confirm.
  await settleAfter(() =>
    fireEvent.press(screen.getAllByRole('button', { name: 'Create pass' })[1] ?? screen.root),
  );
  await press('Increase hours per month');
  fireEvent(screen.getByRole('adjustable', { name: 'Discount' }), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  // Unticks the weekdays, which leaves days 5 to 7, Friday to Sunday.
  await press('Weekdays', 'checkbox');
  await press(/^Mornings/, 'radio');
  await press('Up to 8', 'radio');
  // With room for 8, the parties of 5, 10 and 15 become 5, 8 and 8, and the duplicate is dropped.
  expect(screen.queryByRole('radio', { name: 'Up to 10' })).toBeNull();
  // 9 hours at $41.33, less 35 %.
  expect(screen.getByText('CAD $241.78 per Month')).toBeOnTheScreen();

  await press('Launch pass');
  expect(
    screen.getByText('PoolPassesLive {"listingId":"1","passType":"FAMILY_AND_FRIENDS"}'),
  ).toBeOnTheScreen();
  const pass = passOf('FAMILY_AND_FRIENDS');
  expect(pass).toMatchObject({ state: 'ACTIVE', maxGuests: 8, days: [5, 6, 7], hours: { to: 11 } });
  // In cents: 9 × 4,133 = 37,197; 35 % of it is 13,018.95, rounded to 13,019; 24,178 remains.
  // Rounding the discount or the hourly price differently in the app and on the server would show
  // up here.
  expect(pass && pricePass(pass, NOW).month).toBe(24_178);
});

test('the price of a pass follows its party, and one that is left alone keeps its own', async () => {
  const { passOf } = await open(
    'PoolPassesEdit',
    { ...POOL, passType: 'EARLY_BIRD_V2' },
    {
      prepare(_pool, passes) {
        // The passes keep an hourly price of $50, apart from what the listing would charge today.
        for (const pass of passes) pass.hourly = 5_000;
      },
    },
  );
  // 8 hours at half the price: $50 since long ago, and $90 for 15 guests today.
  expect(screen.getByText('$200 per Month')).toBeOnTheScreen();
  // In cents: 8 hours at 9,000 make 72,000, and half of that is $360.
  await press('Up to 15', 'radio');
  expect(screen.getByText('$360 per Month')).toBeOnTheScreen();
  // Returning to the smaller party brings back the old rate: 8 × $50, halved, is $200.
  await press('Up to 5', 'radio');
  expect(screen.getByText('$200 per Month')).toBeOnTheScreen();
  await press('Up to 15', 'radio');
  await press('Save');
  const pass = passOf('EARLY_BIRD_V2');
  expect(pass && pricePass(pass, NOW).month).toBe(36_000);
});

test('the editor names the days and hours for which passholders then book', async () => {
  // These opening hours are set by the test, so the window of an all-day pass has to come from the
  // listing and not from a fixed span.
  const { marketplace, passOf } = await open(
    'PoolPassesEdit',
    { ...POOL, passType: 'FAMILY_AND_FRIENDS' },
    { prepare: ({ availability }) => Object.assign(availability, { opens: 7, closes: 22 }) },
  );
  // Both groups of days are ticked at first, so this press removes Friday to Sunday and leaves
  // days 1 to 4.
  await press('Weekends, Friday to Sunday', 'checkbox');
  expect(screen.getByRole('checkbox', { name: 'Weekdays, Monday to Thursday' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'All day, Whenever you’re open' })).toBeChecked();
  await press('Save');
  const pass = passOf('FAMILY_AND_FRIENDS');
  expect(pass?.days).toEqual([1, 2, 3, 4]);
  expect(pass && windowOf(pass, listingById(marketplace.world, 1))).toEqual({ from: 7, to: 22 });
});

test.each([
  [
    'with a season ends with it',
    { from: '04-15', to: '09-12' },
    'End of season',
    'Your season ends September 12, 2031',
  ],
  ['that is open all year goes on', null, 'Indefinitely', 'Renews every month until the summer ends'],
])('a new pass of a court %s', async (_, season, chosen, ending) => {
  const { marketplace, goTo } = await open('HostView', undefined);
  // A season is a pair of months and days without a year; null means that the listing is open all
  // year.
  listingById(marketplace.world, 2).availability.season = season;
  await goTo('PoolPassesEdit', { listingId: 2, passType: 'PICKLEBALL_PRO' });
  expect(screen.getByRole('radio', { name: chosen })).toBeChecked();
  // Chosen already in the first row. In the second it replaces "Indefinitely", and without a
  // season there is no closing day to name, so the text speaks of the summer.
  await press('End of season', 'radio');
  expect(screen.getByText(ending)).toBeOnTheScreen();
});

test('what a kind of pass always includes stays chosen, and a press says why', async () => {
  await open('PoolPassesEdit', { ...POOL, passType: 'VIP_ACCESS' });
  // The press leaves the box ticked and shows the reason instead.
  await press(/^Weekends/, 'checkbox');
  expect(screen.getByText('Vip passes must include weekend access')).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', { name: /^Weekends/ })).toBeChecked();
  await press(/^Mornings/, 'radio');
  expect(screen.getByText('Vip passes must include all day access')).toBeOnTheScreen();
  expect(screen.getByRole('radio', { name: /^All day/ })).toBeChecked();
  // As long as `SHOWN_MS` in `useLockHint`, so the two have to change together. The faked clock is
  // moved inside `act` because the timer sets state.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.queryByText('Vip passes must include all day access')).toBeNull();
});

test('a refused save says why and keeps what was chosen', async () => {
  const { passOf } = await open('PoolPassesEdit', { ...POOL, passType: 'FAMILY_AND_FRIENDS' });
  // Unticking both groups leaves a pass without days, which can't be saved. The form keeps the
  // empty choice while the stored pass still has its seven days.
  await press('Weekdays', 'checkbox');
  await press('Weekends', 'checkbox');
  await press('Save');
  expect(screen.getByText('Choose on which days passholders can book.')).toBeOnTheScreen();
  expect(screen.getByRole('checkbox', { name: 'Weekdays' })).not.toBeChecked();
  expect(passOf('FAMILY_AND_FRIENDS')?.days).toHaveLength(7);
});

test('a launch whose answer was lost is celebrated, and one that never arrived is not', async () => {
  const { marketplace, passOf } = await open(
    'PoolPassesEdit',
    { ...POOL, passType: 'VIP_ACCESS' },
    {
      prepare(_pool, passes) {
        for (const pass of passes) pass.state = 'DRAFT';
      },
    },
  );
  // This request has no effect on the server, so the pass is still a draft and the host must not
  // be congratulated.
  marketplace.faults.fail({ operation: 'savePassFormV3', status: 503, times: 1 });
  await press('Launch pass');
  expect(screen.getByText('Your pass is not on sale yet.')).toBeOnTheScreen();
  expect(passOf('VIP_ACCESS')?.state).toBe('DRAFT');

  // Here the save takes effect and its answer is dropped. `useSavePassForm` then finds the sent
  // terms among the listing's passes and counts it as saved.
  marketplace.faults.lose({ operation: 'savePassFormV3', times: 1 });
  await press('Launch pass');
  expect(screen.getByText(/^PoolPassesLive/)).toBeOnTheScreen();
});

test('a draft that is saved has its new terms, and is not on sale yet', async () => {
  const { marketplace, passOf } = await open(
    'PoolPassesEdit',
    { ...POOL, passType: 'VIP_ACCESS' },
    {
      prepare(pool, passes) {
        // Fewer guests than the pass was for.
        pool.maxGuests = 4;
        for (const pass of passes) pass.state = 'DRAFT';
      },
    },
  );
  // Raises the stored 16 hours to the 17 expected below.
  await press('Increase hours per month');
  await press('End of season', 'radio');
  marketplace.faults.fail({ operation: 'savePassFormV3', status: 503, times: 1 });
  await press('Save');
  expect(screen.getByText('Your pass was not saved.')).toBeOnTheScreen();
  // Pressed again without touching the form: the terms have to survive the failed attempt.
  await press('Save');
  expect(screen.getByText('Pass saved')).toBeOnTheScreen();
  // The party is 4 because stored and offered sizes are both capped at the listing's limit. Saving
  // leaves the state alone; launching is a separate button.
  expect(passOf('VIP_ACCESS')).toMatchObject({
    state: 'DRAFT',
    hoursPerMonth: 17,
    maxGuests: 4,
    endsWithSeason: true,
  });
});

// The rows cover a change to an active pass, a change to a paused one, and a save without a
// change.
test.each([
  ['Save', 'ACTIVE', 'Increase hours per month'],
  ['Unpause pass', 'INACTIVE', 'Increase hours per month'],
  ['Save', 'ACTIVE', undefined],
] as const)(
  '%s: the host of a pass that is %s reads what new terms mean for its members',
  async (button, state, change) => {
    await open(
      'PoolPassesEdit',
      { ...POOL, passType: 'VIP_ACCESS' },
      {
        prepare(_pool, passes) {
          for (const pass of passes) pass.state = state;
        },
      },
    );
    if (change) await press(change);
    await press(button);
    expect(screen.getByText('Pass saved')).toBeOnTheScreen();
    const told = screen.queryByText('1 member keeps the Pass they bought until their month ends.');
    // The note about members has to appear exactly when the terms were changed; the state of the
    // pass makes no difference.
    expect(!!told).toBe(!!change);
  },
);

test('a pause takes the pass off sale, and saves no change', async () => {
  const { passOf, navigation } = await open('PoolPassesSelection', POOL);
  // Navigates on from the selection, which stays in the stack beneath the editor.
  await settleAfter(() => navigation.navigate('PoolPassesEdit', { listingId: 1, passType: 'VIP_ACCESS' }));
  await press('Increase hours per month');
  await press('Pause pass');
  // Closes the sheet and leaves the pass on sale.
  await press('Nevermind');
  expect(passOf('VIP_ACCESS')?.state).toBe('ACTIVE');
  await press('Pause pass');
  // The first press opens the sheet; this one lands on the sheet's own button, which has the same
  // name and comes last.
  await press('Pause pass');
  // Still 16 hours, not the 17 in the form: a pause must not carry along changes that the host
  // hasn't saved.
  expect(passOf('VIP_ACCESS')).toMatchObject({ state: 'INACTIVE', hoursPerMonth: 16 });
  // The editor stays open, and its button follows the new state although its terms date from when
  // it was opened.
  expect(screen.getByRole('button', { name: 'Unpause pass' })).toBeOnTheScreen();
});
