/*
 * Taps the four day cards of the find-a-space form at five fixed moments, in both forms of the
 * experiment, and compares how many listings the Show button promises. A first round clears the
 * form after each card, which gives the counts to measure against. A second round leaves the
 * earlier choice in place, goes through Show and opens the form again, and has to reach the same
 * counts. The searches stored in that round are then put back one by one, twelve hours pass, and
 * the app comes to the front: what it holds then must still lie ahead.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { searchStore } from '@/core/stores/searchStore';
import { userStore } from '@/core/stores/userStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { getLastDay, getWeekendRanges } from '@/domain/search/searchDates';
import { simulator } from '@/platform/simulator';
import { openFindASpace } from '@/screens/App/explore/bar/editSearch';
import { FindASpaceScreen } from '@/screens/App/find-a-space/FindASpaceScreen';
import { FindASpaceScreenExperiment } from '@/screens/App/find-a-space/FindASpaceScreenExperiment';

// Whoever taps a day and nothing else finds what is free then, whatever the hour and whatever was tapped before.

const Stack = createNativeStackNavigator();
const Nothing = () => null;
const CARDS = ['Today', 'Tomorrow', 'This Weekend', 'Next Weekend'];

/**
 * The offset of -07:00 is summer time in Los Angeles, the zone that the simulator is set to, so
 * each label names the local hour.
 */
const MOMENTS = [
  ['Wednesday, 9 AM', '2031-07-23T09:00:00-07:00'],
  ['Wednesday, 6:30 PM', '2031-07-23T18:30:00-07:00'],
  ['Wednesday, 8:30 PM', '2031-07-23T20:30:00-07:00'],
  ['Sunday, 2:30 PM', '2031-07-27T14:30:00-07:00'],
  ['Sunday, 9 PM', '2031-07-27T21:00:00-07:00'],
] as const;

const stored = () => useListingSearchStore.getState().searchInput?.input ?? {};
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * The number is the first run of digits in the button's label, once the button is no longer busy:
 * "Show 12 spaces" gives 12. A label without digits gives 0, which the test refuses in its first
 * round.
 */
async function readCount() {
  await act(() => jest.advanceTimersByTimeAsync(1500));
  const show = await waitFor(() => screen.getByRole('button', { name: /^Show/, busy: false }));
  return Number(/\d+/.exec(show.props.accessibilityLabel ?? show.props['aria-label'])?.[0] ?? 0);
}

/**
 * The cards can be folded away under "When", so that section is opened first if the card is not on
 * screen.
 */
async function tapDay(card: string) {
  if (!screen.queryByRole('button', { name: new RegExp(`^${card}`) })) await press(/^When/);
  await press(new RegExp(`^${card}`));
  return readCount();
}

/** Whether nobody could come any more as the search has it. */
function isOver(search: DynamicSearchInput) {
  // Without a start time the day counts until 11:59 PM. A search for July 23 from 8:00 PM is over
  // at 8:30 PM that evening; one without a last day is never over.
  const end = getLastDay(search);
  return !!end && new Date(`${end} ${search.start_time ?? '11:59 PM'} GMT-0700`) < new Date();
}

beforeEach(() => {
  // The faked clock also moves along with real time, so `waitFor` and pending timers do not stall.
  jest.useFakeTimers({ advanceTimers: true });
  simulator.set({ timeZone: 'America/Los_Angeles' });
});
afterEach(() => {
  simulator.set({ timeZone: undefined });
  jest.useRealTimers();
});

test.each(
  MOMENTS.flatMap(([moment, now]) => [
    { moment, now, generation: 'older' },
    { moment, now, generation: 'newer' },
  ]),
)('$moment, $generation form: each day card finds what is free', async ({ now, generation }) => {
  jest.setSystemTime(new Date(now));
  userStore.getState().setUserExperimentGroups({ search_v2_group: generation === 'newer' });
  searchStore.getState().setCachedLocation({
    address: 'Los Angeles, CA',
    currentLatitude: 34.05,
    currentLongitude: -118.24,
  });
  // The store outlives a single case, so each one begins with an empty search.
  useListingSearchStore.getState().setSearchInput({ input: {} });
  await renderWithApp(
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="GuestView" component={Nothing} />
      <Stack.Screen name="FindASpaceScreen" component={FindASpaceScreen} />
      <Stack.Screen name="FindASpaceScreenExperiment" component={FindASpaceScreenExperiment} />
    </Stack.Navigator>,
  );
  await act(async () => openFindASpace());

  const cleared: Record<string, number> = {};
  for (const card of CARDS) {
    cleared[card] = await tapDay(card);
    await press('Clear');
  }
  // Two zeros would be equal as well, so the comparison further down means something only if each
  // card found listings here.
  expect(Object.values(cleared)).not.toContain(0);

  const found: Record<string, number> = {};
  const searches: DynamicSearchInput[] = [];
  // There is no "Clear" in this round: "Tomorrow" is tapped while the search for "Today" is still
  // stored, and so on.
  for (const card of CARDS) {
    found[card] = await tapDay(card);
    await press(/^When/);
    const time = within(screen.getByRole('button', { name: /^What time/ })).getAllByText(/./);
    const named = time.map(({ props }) => props.children);
    await press(/^Show/);
    const { start_time, end_time } = stored();
    // The form names the hours that are searched.
    expect(named).toContain(start_time ? `${start_time} – ${end_time}` : 'Anytime');
    searches.push(stored());
    await act(async () => openFindASpace());
  }
  expect(found).toEqual(cleared);

  for (const search of searches) {
    // The clock goes back first, because the weekend is worked out from the current time.
    jest.setSystemTime(new Date(now));
    useListingSearchStore.getState().setSearchInput({ input: search });
    // "next_weekend" is relative to the day it is read on. The Saturday is noted before the clock
    // moves, to be compared with the one that the search means afterwards.
    const saturday = getWeekendRanges(search.weekend)?.flexibleStartDate;
    // Sunday, 2:30 PM turns into Monday, 2:30 AM, so both the day and the week have changed by the
    // time the app is in front again.
    jest.setSystemTime(Date.parse(now) + 12 * 3_600_000);
    await comeToFront();
    expect({ search: stored(), isOver: isOver(stored()) }).toMatchObject({ isOver: false });
    if (search.weekend === 'next_weekend')
      expect(getWeekendRanges(stored().weekend)?.flexibleStartDate).toBe(saturday);
  }
});
