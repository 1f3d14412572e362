/*
 * Drives both generations of the screen inside a real stack navigator by pressing what is on it.
 * The tests look at what comes out: the arguments of `onChange`, the stores that were written, and
 * the inputs of the count requests. `open` sets up stores, route and parameters, and `ready` waits
 * for a count to end before a step that depends on it. Dates and labels such as Today rest on the
 * fake clock.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { searchStore } from '@/core/stores/searchStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { spaceTypesBarVisibilityStore } from '@/domain/search/categories/spaceTypesBarVisibilityStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { simulator } from '@/platform/simulator';
import { FindASpaceScreen } from './FindASpaceScreen';
import { FindASpaceScreenExperiment } from './FindASpaceScreenExperiment';

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const SCREENS = { v1: 'FindASpaceScreen', v2: 'FindASpaceScreenExperiment' } as const;

const austin = { address: 'Austin, TX, USA', currentLatitude: 30.27, currentLongitude: -97.74 };
/**
 * Has the coordinates of `austin`, so the place counts as unchanged until a test picks another. It
 * names no space type; that comes from the stores.
 */
const opening: DynamicSearchInput = { latitude: 30.27, longitude: -97.74, adults: 3, pets: 1 };
const spaceTypes = Object.entries({ pool: 'Pools', tennis: 'Tennis', pet_park: 'Pet parks' }).map(
  ([slug, name], index) => ({
    space_type: { id: index + 1, slug, name, icon: 'POOL' },
    listing_count: 9,
  }),
);

/**
 * The category store and the filter store must agree on pools at the start, since the tests watch
 * how one follows the other. The bar starts hidden so that its return can be seen. `when` is laid
 * over the input and over the parameters beneath it alike.
 */
async function open(generation: keyof typeof SCREENS, when?: DynamicSearchInput) {
  searchStore.getState().setCachedLocation(austin);
  useCategoryStore.setState({ spaceTypes, selectedSpaceType: spaceTypes[0] });
  searchFilterStore.setState({ selectedFilters: { space_type: 'pool' } });
  spaceTypesBarVisibilityStore.getState().setSpaceTypesBarHidden(true);

  // GuestView is declared first and so is the initial route, which gives the screen something to
  // go back to.
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={Nothing} />
      <Stack.Screen name={SCREENS.v1} component={FindASpaceScreen} />
      <Stack.Screen name={SCREENS.v2} component={FindASpaceScreenExperiment} />
    </Stack.Navigator>,
  );
  const onChange = jest.fn();
  await act(async () =>
    app.navigation.navigate(SCREENS[generation], {
      input: { ...opening, ...when },
      extraParams: { ...opening, ...when },
      location: austin,
      selectedOption: 'select location',
      onChange,
    }),
  );
  return {
    ...app,
    onChange,
    // A function, because the list grows: each call reads the requests made up to then, and the
    // last entry is the newest.
    counted: () =>
      app.marketplace.requests
        .filter(({ operationName }) => operationName === 'dynamicSearchTotal')
        .map(({ variables }) => variables.input as DynamicSearchInput),
  };
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
/**
 * The pattern fits the label with and without a number, so this also works after a count that
 * failed.
 */
const ready = () => waitFor(() => expect(button(/^Show/)).toBeEnabled());

// The clock starts on a Wednesday morning and runs on with real time, so short delays such as a
// debounce can end without being advanced by hand.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-23T10:00:00'), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('Show hands over, once, also what was typed a moment before', async () => {
  const { onChange, navigation } = await open('v1');
  expect(button(/^Where to/)).toBeExpanded();
  await ready();

  press(/^Space type/);
  fireEvent.press(screen.getByRole('radio', { name: 'Tennis' }));
  press(/^Who/);
  press('Increase Children (2-12)');
  fireEvent(screen.getByLabelText('Adults (13+)'), 'focus');
  // Nothing waits after this, so the 5 is still unsent when Show is pressed and gets through only
  // because pending edits are flushed first.
  fireEvent.changeText(screen.getByLabelText('Adults (13+)'), '5');
  const show = button(/^Show/);
  // Checked inside the callback because the order matters: the category store must be up to date
  // by then, and the screen must not have left.
  onChange.mockImplementation(() => {
    expect(useCategoryStore.getState().selectedSpaceType).toBe(spaceTypes[1]);
    expect(navigation.getCurrentRoute()?.name).toBe(SCREENS.v1);
  });
  // The second press finds the screen out of focus and does nothing, so one call is expected
  // below.
  for (const _ of [1, 2]) fireEvent.press(show);

  expect(onChange.mock.calls).toEqual([
    [
      { ...opening, adults: 5, children: 1, infants: 0, space_type_slug: 'tennis', isFromFilter: true },
      austin,
      false,
    ],
  ]);
  // An unchanged place is not written to the store; a write would have added `manualSearch`.
  expect(searchStore.getState().cachedLocation).toEqual(austin);
  expect(navigation.getCurrentRoute()?.name).toBe('GuestView');
});

test('Clear takes back what was sent and what still waits, but not the space type', async () => {
  const { counted } = await open('v1');
  await ready();
  press(/^Who/);
  press('Increase Pets');
  await waitFor(() => expect(counted().at(-1)).toMatchObject({ pets: 2 }));
  await ready();

  // Raises pets from 2 to 3, but Clear follows before the delay is over.
  press('Increase Pets');
  press('Clear');
  expect(screen.getByLabelText('Pets')).toHaveDisplayValue('1');
  // The three are the opening search, pets 2, and the return to pets 1. Had the waiting edit been
  // sent, pets 3 would have been counted too.
  await waitFor(() => expect(counted()).toHaveLength(3));
  expect(counted().at(-1)).toMatchObject({ adults: 3, pets: 1 });
});

// Only the older form asks for the party.
test.each([
  ['v1', { adults: 2, children: 0, infants: 0, pets: 0 }],
  ['v2', { adults: 3, pets: 1 }],
] as const)(
  '%s: with nothing edited, Clear leads back to any day and time, and to the party %j',
  async (generation, party) => {
    const when = { date: '2031-07-24', start_time: '9:00 AM', end_time: '11:00 AM' };
    const { onChange } = await open(generation, when);
    await ready();
    press('Clear');
    expect(button(/^When/)).toHaveTextContent(/Any day/);
    expect(button(/^What time/)).toHaveTextContent(/Anytime/);

    // What was cleared stays so, also when a later edit is taken back.
    press(/^When/);
    press(/^Tomorrow/);
    // The first press takes back Tomorrow. The second finds nothing edited and empties the search,
    // which was empty already.
    press('Clear');
    press('Clear');
    await ready();
    press(/^Show/);
    const { latitude, longitude } = opening;
    expect(onChange.mock.calls[0][0]).toEqual({ latitude, longitude, space_type_slug: 'pool', ...party });
    // `toEqual` does not tell a missing field from an undefined one, so this checks that the
    // cleared date is present in what is handed over.
    expect(onChange.mock.calls[0][0]).toHaveProperty('date', undefined);
  },
);

test.each(['v1', 'v2'] as const)('%s leads from a place to a day to a time', async (generation) => {
  const { onChange, counted } = await open(generation);
  await ready();
  press(/^Change place/);
  fireEvent.press(await screen.findByText('Pasadena'));
  await waitFor(() => expect(button(/^When/)).toBeExpanded());

  // The same label leads to a sheet in 'v1' and to a calendar within the panel in 'v2'.
  press('Calendar');
  fireEvent.press(await screen.findByRole('button', { name: /July 30/ }));
  if (generation === 'v2') {
    press('Next');
    // The second half of a double press.
    press(/^Show/);
    // Show ignores presses until 700 ms after Next. At exactly 700 a press counts again, so this
    // is the shortest wait that will do.
    await act(() => jest.advanceTimersByTimeAsync(700));
  }
  expect(button(/^What time/)).toBeExpanded();
  const pasadena = { latitude: 34.1335, longitude: -118.1335 };
  await waitFor(() => expect(counted().at(-1)).toMatchObject({ ...pasadena, date: '2031-07-30' }));

  await ready();
  press(/^Show/);
  const [search, place, hasMoved] = onChange.mock.calls[0];
  expect(search).toMatchObject({ ...pasadena, date: '2031-07-30' });
  expect([place, hasMoved]).toEqual([{ ...pasadena, address: 'Pasadena, CA' }, true]);
  expect(searchStore.getState().cachedLocation).toMatchObject({
    address: 'Pasadena, CA',
    currentLatitude: pasadena.latitude,
  });
});

test('the older calendar marks the days that are searched, and none once they are cleared', async () => {
  // One day to either side of July 29: the label becomes "Jul 29 ±1", and 28, 29 and 30 are
  // marked.
  const range = { date: '2031-07-29', flexibleStartDate: '2031-07-28', flexibleEndDate: '2031-07-30' };
  await open('v1', range);
  // The button bears the searched day once there is one, so each opening has to name it
  // differently.
  const openCalendar = async (name: string) => {
    press(/^When/);
    press(name);
    await screen.findByRole('button', { name: /July 26/ });
  };
  const seeMarked = (...expected: string[]) =>
    waitFor(() => {
      const days = screen.queryAllByRole('button', { name: /^\w+, July/, selected: true });
      // Takes the first run of digits from each label, so a weekday followed by "July 28" gives
      // "28".
      expect(days.map((day) => /\d+/.exec(day.props.accessibilityLabel)?.[0])).toEqual(expected);
    });
  const pressDay = () => fireEvent.press(button(/July 26/));

  await openCalendar('Jul 29 ±1');
  await seeMarked('28', '29', '30');
  pressDay();
  await openCalendar('Jul 26');
  await seeMarked('26');
  pressDay();
  // The first takes the press back, the second empties the search.
  press('Clear');
  press('Clear');
  await openCalendar('Calendar');
  await seeMarked();
});

test.each([
  ['v1', 'When would you like to book?'],
  ['v2', 'When do you want to swim?'],
] as const)(
  '%s: the closed panel names the space type as it was pressed, and only pools are swum in',
  async (generation, question) => {
    await open(generation);
    press(/^When/);
    expect(button(question)).toBeExpanded();
    press(/^Space type/);
    // Away from pools, 'v2' falls back to the question that 'v1' asks.
    fireEvent.press(screen.getByRole('radio', { name: 'Pet parks' }));
    press(/^When/);
    expect(button('When would you like to book?')).toBeExpanded();
    expect(button(/^Space type/)).toHaveTextContent(/Pet parks/);
    press(/^What time/);
    fireEvent.press(screen.getByRole('radio', { name: 'Flexible' }));
    expect(screen.queryByText(/swim/)).toBeNull();
  },
);

test('a searched day that ends while the screen is open counts as any day', async () => {
  const { counted } = await open('v2', { date: '2031-07-23' });
  await ready();
  expect(button(/^When/)).toHaveTextContent(/Today/);

  // Setting the time fires no timers, so a minute is run off afterwards for the screen to notice
  // the new day.
  jest.setSystemTime(new Date('2031-07-24T10:00:00'));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(button(/^When/)).toHaveTextContent(/Any day/);
  // Exactly two counts: one for the day that was searched, and one without a date after it ended.
  await waitFor(() => expect(counted().map(({ date }) => date)).toEqual(['2031-07-23', undefined]));
});

test.each(['v1', 'v2'] as const)(
  '%s: left open, the form follows the clock, and Clear brings back nothing that is over',
  async (generation) => {
    // Chicago is five hours behind UTC in July, which matches the offset in the times below.
    simulator.set({ timeZone: 'America/Chicago' });
    // A Sunday.
    jest.setSystemTime(new Date('2031-07-27T09:00:00-05:00'));
    // Seen from Sunday, July 27, next weekend is the one of August 2. From Monday on, the same
    // days are this weekend, which is what Clear has to show further down.
    await open(generation, { weekend: 'next_weekend' });
    press(/^When/);
    press(/^Today/);
    press(/^When/);
    // The test picked no hours: choosing today at 9:00 AM filled them in.
    expect(button(/^What time/)).toHaveTextContent(/10:00 AM – 1:00 PM/);

    // By 3:00 PM the suggested hours are over, so they give way to Anytime.
    jest.setSystemTime(new Date('2031-07-27T15:00:00-05:00'));
    await comeToFront();
    expect(button(/^What time/)).toHaveTextContent(/Anytime/);
    // Now the chosen day is over as well, and Clear goes back to the weekend that the screen was
    // opened with.
    jest.setSystemTime(new Date('2031-07-28T09:00:00-05:00'));
    await comeToFront();
    press('Clear');
    press(/^Where/);
    expect(button(/^When/)).toHaveTextContent(/This Weekend/);
    press('Clear');
    expect(button(/^When/)).toHaveTextContent(/Any day/);
    simulator.set({ timeZone: undefined });
  },
);

test('all spaces can be shown without a count, and clear the tab of the former type', async () => {
  const { onChange, marketplace, counted } = await open('v2');
  await ready();
  // The input had no slug, so 'pool' was added from the selected type.
  expect(counted()[0]).toMatchObject({ space_type_slug: 'pool', adults: 3, pets: 1 });

  // With the count failing there is no total, so the button reads "Show listings" but can still be
  // pressed.
  marketplace.faults.fail({ operation: 'dynamicSearchTotal' });
  press(/^Space type/);
  fireEvent.press(screen.getByRole('radio', { name: 'All spaces' }));
  await waitFor(() => expect(counted()).toHaveLength(2));
  expect(counted()[1]?.space_type_slug).toBeUndefined();
  await ready();

  press('Show listings');
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(onChange.mock.calls[0][0]).toHaveProperty('space_type_slug', undefined);
  expect(useCategoryStore.getState().selectedSpaceType).toBeUndefined();
  // A hidden bar stays hidden only if a type is handed over; all spaces have no slug, so it is
  // shown again.
  expect(spaceTypesBarVisibilityStore.getState().spaceTypesBarHidden).toBe(false);
});

test('closed without Show, the screen hands over nothing, and puts the searched space type back', async () => {
  const { onChange, navigation } = await open('v2');
  press(/^Space type/);
  fireEvent.press(screen.getByRole('radio', { name: 'Tennis' }));
  press('Close');
  expect(navigation.getCurrentRoute()?.name).toBe('GuestView');
  expect(onChange).not.toHaveBeenCalled();
  expect(useCategoryStore.getState().selectedSpaceType).toBe(spaceTypes[0]);
  // The pick had gone into the filter store, and leaving the screen writes the searched type back.
  expect(searchFilterStore.getState().selectedFilters).toEqual({ space_type: 'pool' });
});

test('a space type that Explore chooses late is counted', async () => {
  const { counted } = await open('v2');
  await ready();
  // Changes the store without a press on the form, so only the provider's subscription can tell
  // the machine.
  act(() => useCategoryStore.setState({ selectedSpaceType: spaceTypes[1] }));
  await waitFor(() => expect(counted().at(-1)?.space_type_slug).toBe('tennis'));
});
