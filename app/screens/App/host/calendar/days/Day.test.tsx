/*
 * Draws June 2027 with a `Day` in each cell, fills the calendar store, and then presses days by
 * their accessible names. The checks read the store's selection and the calls to a stubbed
 * `navigate`, so they cover the label, the press and the store together.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { calendarStore, type DaySummary } from '@/screens/App/host/calendar/calendarStore';
import { Day } from './Day';

const open = { status: 'OPEN', hasBookings: false } as const;
/**
 * The surge of 40 is there to be hidden: the second test checks that no '40%' appears on days that
 * the settings close.
 */
const closed = { ...open, status: 'UNAVAILABLE', priceModifier: 40 } as const;

/**
 * The key already holds the day, so `drawJune` copies it into each summary.
 */
const summaries: Record<string, Omit<DaySummary, 'day'>> = {
  '2027-06-02': { ...open, priceModifier: -20, hasBookings: true },
  '2027-06-03': { ...open, status: 'PARTIAL', priceModifier: 30 },
  '2027-06-04': { ...open, status: 'UNAVAILABLE', unavailabilitySource: 'OVERRIDE' },
  '2027-06-06': { ...closed, unavailabilitySource: 'AVAILABLE_DAYS' },
  '2027-06-30': { ...closed, unavailabilitySource: 'FUTURE_BOOKING_LIMIT' },
};

const onNavigateBack = jest.fn();
/**
 * Stubbed, so that a press only records where it would lead.
 */
const navigate = jest.spyOn(RootNavigation, 'navigate').mockReturnValue(undefined);

async function drawJune() {
  // Month 5 is June, as `Date` counts months from 0. Only June 1 is drawn disabled.
  await renderWithApp(
    <MonthGrid
      month={new Date(2027, 5, 1)}
      renderDay={(day) => <Day day={day} disabled={day.day === 1} onNavigateBack={onNavigateBack} />}
    />,
  );
  // The days are already mounted here, so `act` lets them redraw from the new summaries before a
  // test looks for them.
  act(() =>
    calendarStore
      .getState()
      .setSummaries(
        Object.fromEntries(Object.entries(summaries).map(([day, each]) => [day, { day, ...each }])),
      ),
  );
}

const day = (name: string | RegExp) => screen.getByRole('button', { name });
const selected = () => calendarStore.getState().selectedDays;

test('a day says what is set on it, and is selected unless it is over', async () => {
  await drawJune();
  // `getByRole` throws when nothing matches, so these bare calls are checks of the whole name.
  day('Thursday, June 3, 2027, partly blocked, 30% surge');
  day('Friday, June 4, 2027, blocked');

  fireEvent.press(day('Wednesday, June 2, 2027, has reservations, 20% discount'));
  expect(selected()).toEqual(['2027-06-02']);

  fireEvent.press(day(/June 1,/));
  expect(selected()).toEqual(['2027-06-02']);
});

test('a day that the settings close leads to them, and is never selected', async () => {
  await drawJune();
  fireEvent.press(day(/June 6, 2027, not one of your open days/));
  fireEvent.press(day(/June 30, 2027, too far ahead/));
  // `toEqual` passes over undefined properties, so the expected parameters can leave out
  // `listingId` as long as no listing is set.
  expect(navigate.mock.calls).toEqual(
    ['AvailabilityOnboarding', 'ReservationOnboarding'].map((forwardScreen) => [
      'AvailabilitySettings',
      { forwardScreen, onNavigateBack },
    ]),
  );
  expect(selected()).toEqual([]);
  expect(screen.queryByText('40%')).toBeNull();
});
