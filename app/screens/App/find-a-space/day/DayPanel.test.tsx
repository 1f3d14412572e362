/*
 * Tests the day panel inside its real provider, from presses on the screen to the days in the
 * search and the analytics events sent. Each test calls open, which renders the panel, captures
 * the shared interpreter and opens the panel by a press. The clock is faked and stands shortly
 * before midnight, so time moves on just as far as a test lets it.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import {
  type FindASpace,
  FindASpaceProvider,
  useFindASpace,
} from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectDayActive, selectTimeActive } from '@/screens/App/find-a-space/findASpaceSelectors';
import { DayPanel } from './DayPanel';
import { selectSearchDays } from './searchDays';

const place = { address: 'Los Angeles, CA', currentLatitude: 34.05, currentLongitude: -118.24 };

/**
 * Hands the provider's context to the test, which has no other way to reach the interpreter from
 * outside the tree.
 */
function Listener({ heard }: { heard(shared: FindASpace): void }) {
  heard(useFindASpace());
  return null;
}

/**
 * Advances the fake clock inside act, so that the state updates set off by timers are rendered
 * before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const button = (name: string | RegExp) => screen.getByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(button(name));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));

async function open(generation: SearchGeneration, input: DynamicSearchInput = {}) {
  const heard = jest.fn<void, [FindASpace]>();
  const { marketplace } = await renderWithApp(
    <FindASpaceProvider input={input} location={place}>
      <DayPanel generation={generation} />
      <Listener heard={heard} />
    </FindASpaceProvider>,
  );
  // Events are recorded from here on, after the first render but before the wait that follows.
  const track = watchEvents();
  const [[shared]] = heard.mock.calls as [[FindASpace]];
  await wait(2000);
  press(/^When/);

  return {
    ...shared,
    marketplace,
    // Reads a fresh snapshot at each call, so it can be used again after every press.
    searched: () => selectSearchDays(shared.interpreter.getSnapshot()),
    sent: () =>
      track.mock.calls
        .filter(([name]) => name === 'userFindASpaceScreenEditWhen')
        .map(([, payload]) => payload),
    track,
  };
}

// A Wednesday.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-07-23T23:30:00') }));
// Gives the real clock back, so that the faked date does not reach other tests.
afterEach(() => jest.useRealTimers());

test('a card puts its day into the search and leads on; another may follow before that is counted', async () => {
  const { marketplace, interpreter, searched, sent, track } = await open('v1', { weekend: 'next_weekend' });
  // Too far ahead for the forecast.
  expect(button('Next Weekend')).toBeSelected();
  // Four cards are on screen, but Next Weekend starts ten days ahead, on August 2, and has no
  // forecast to view. The other three count once each.
  const seen = track.mock.calls.filter(([name]) => name === 'userViewedWeather');
  expect(seen).toHaveLength(3);

  marketplace.faults.stall({ operation: 'dynamicSearchTotal', ms: 2000 });
  press(/^Tomorrow, \d+ degrees$/);
  // The weekend the search began with is gone: a card replaces the earlier choice of days and does
  // not add to it.
  expect(searched()).toEqual({ date: '2031-07-24' });
  expect(selectTimeActive(interpreter.getSnapshot())).toBe(true);
  expect(sent()).toEqual([
    {
      date: '2031-07-24T00:00:00.000Z',
      weatherSelectedDate: {
        temperatureUnit: 'F',
        temperature: expect.any(Number),
        weatherIcon: 'ios-sunny',
      },
    },
  ]);

  // Half of the stalled two seconds, so the count for Tomorrow is still pending when Today is
  // pressed.
  await wait(1000);
  press(/^When/);
  press(/^Today/);
  expect(searched()).toEqual({ date: '2031-07-23' });
});

test('a panel that stays open over midnight offers the new day', async () => {
  const { searched } = await open('v2', { date: '2031-07-24' });
  expect(button(/^Tomorrow/)).toBeSelected();
  // From 23:30 this passes midnight, so the 24th, chosen as Tomorrow, is now Today, and Tomorrow
  // means the 25th.
  await wait(31 * 60_000);
  expect(button(/^Today/)).toBeSelected();
  press(/^Tomorrow/);
  expect(searched()).toEqual({ date: '2031-07-25' });
});

test('the calendar searches each press at once, and stays', async () => {
  const { interpreter, searched, sent } = await open('v2', { weekend: 'next_weekend' });
  press('Calendar');
  expect(button('Previous month')).toBeDisabled();
  expect(button(/July 22, 2031/)).toBeDisabled();
  // The search holds a weekend and no single day, so the pill has nothing to widen yet and takes
  // effect with the next press on a day.
  choose('±1 day');
  expect(searched()).toEqual({ weekend: 'next_weekend' });

  press('Next month');
  press(/August 1, 2031/);
  expect(searched()).toEqual({
    date: '2031-08-01',
    flexibleStartDate: '2031-07-31',
    flexibleEndDate: '2031-08-02',
  });
  // August shows the 1st and the 2nd of the three days; the 31st of July is found selected after
  // turning back.
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);
  press('Previous month');
  expect(button(/July 31, 2031/)).toBeSelected();

  // August 1 is a Friday, which this pill does not allow, so the day is dropped from the search
  // while the pill stays chosen.
  choose('Weekend Only');
  expect(searched()).toEqual({});
  expect(screen.getByRole('radio', { name: 'Weekend Only' })).toBeChecked();
  expect(button(/July 31, 2031/)).toBeDisabled();
  press(/July 27, 2031/);
  // Turning the month before changing the pill checks that the same day under another pill does
  // not pull the calendar back to July.
  press('Next month');
  choose('Exact date');
  expect(searched()).toEqual({ date: '2031-07-27' });
  expect(screen.getByText('August 2031')).toBeVisible();
  // Three events for four changes of the search: clearing the day reports nothing.
  expect(sent()).toEqual([
    { flexibleStartDate: '2031-07-31T00:00:00.000Z', flexibleEndDate: '2031-08-02T00:00:00.000Z' },
    { flexibleStartDate: '2031-07-26T00:00:00.000Z', flexibleEndDate: '2031-07-27T00:00:00.000Z' },
    { date: '2031-07-27T00:00:00.000Z' },
  ]);

  choose('Spontaneous');
  expect(button('Calendar, Jul 27')).toBeSelected();
  expect(selectDayActive(interpreter.getSnapshot())).toBe(true);
});
