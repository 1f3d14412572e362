/*
 * Renders the picker for a start and an end against a fake server, whose free times depend on the
 * day that is asked for. `open` mounts it and then chooses `DAY` through the store, as the day
 * selector isn't part of what is drawn. Tests press hours by their names and read the outcome from
 * the store with `choice`. Since the times come with an answer, a test has to wait for them before
 * it presses anything.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { DayTimes, type DayTimesProps } from './DayTimes';
import { describeDay } from './describeDay';
import { NO_LIMITS } from './PickerListing';

/**
 * The zone matters for `SPRING`, whose clocks change.
 */
const LISTING = { ...NO_LIMITS, id: '1', time_zone: 'America/Los_Angeles', min_booking_length: 1 };
const DAY = '2031-07-05';
/** At 2:00 its clocks go on to 3:00, and the server writes the whole day by those of noon. */
const SPRING = '2031-03-09';

/**
 * Free from 0:00 to 0:30 and at no other time.
 */
const ONE_SLOT = '2031-07-08';

/** Half hours of a day, from one hour to another. */
const halfHours = (day: string, from: number, to: number) =>
  Array.from({ length: (to - from) * 2 }, (_, step) => {
    // The offset is the same for every hour, on `SPRING` too. There 01:00-07:00 is the moment of
    // local midnight, because the clocks still stand at -08:00.
    const write = (hour: number) =>
      `${day}T${String(Math.floor(hour)).padStart(2, '0')}:${hour % 1 ? '30' : '00'}:00-07:00`;
    return { __typename: 'TimeSlot', start: write(from + step / 2), end: write(from + step / 2 + 0.5) };
  });

/**
 * A day that isn't listed is answered with no slots, which is how 2031-07-06 comes to have none.
 */
const slots: { [day: string]: object[] } = {
  [DAY]: [...halfHours(DAY, 0, 2), ...halfHours(DAY, 10, 12), ...halfHours(DAY, 14, 16)],
  [SPRING]: halfHours(SPRING, 1, 12),
  [ONE_SLOT]: halfHours(ONE_SLOT, 0, 0.5),
};

const answers = {
  dailyListingAvailabilityDetail: ({ input: { day } }: { input: { day: string } }) => ({
    __typename: 'GetDailyListingAvailabilityDetailResponse',
    timeSlots: slots[day] ?? [],
  }),
};

const choice = () => {
  const { startTime, endTime } = useSelectDateTimeStore.getState();
  return [startTime ?? null, endTime ?? null];
};
/**
 * The component follows the store, so a change from outside has to be wrapped in `act`.
 */
const chooseDay = (day: string) => act(() => useSelectDateTimeStore.getState().setSelectedDate(day));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

const open = async (props: Partial<DayTimesProps> = {}) => {
  const app = await renderWithApp(<DayTimes listing={LISTING} loading={false} {...props} />, { answers });
  chooseDay(DAY);
  return app;
};

// The store is shared by the tests, and a day or hours left in it would be there at the next
// mount.
beforeEach(() => useSelectDateTimeStore.getState().reset());

test('a guest sets a start and an end, which another day takes back', async () => {
  await open();
  await screen.findByText('1 hour booking minimum');
  // `press` throws until the button exists, so `waitFor` repeats it until the times have come and
  // stops at the first press that succeeds.
  await waitFor(() => press('10:00 AM'));
  // Half an hour after the start is under the minimum of one hour, so a hint appears and no end is
  // set.
  press('10:30 AM');
  expect(screen.getByText('1 hour min.')).toBeOnTheScreen();
  // The free time that holds 10:00 ends at 12:00. An end at 14:00 would run across taken hours, so
  // the start stays alone.
  press('2:00 PM');
  expect(choice()).toEqual([10, null]);
  press('12:00 PM');
  expect(choice()).toEqual([10, 12]);

  chooseDay('2031-07-06');
  expect(choice()).toEqual([null, null]);
  await screen.findByText(/No times are free/);
});

// From 14:00 it is free until 16:00, which covers 15:30. From 11:00 it is free until 12:00 only,
// short of 15:00, so both hours go.
test.each([
  ['stay where they are free', { start: 14, end: 15.5 }, [14, 15.5]],
  ['go where they are taken by now', { start: 11, end: 15 }, [null, null]],
])('hours that a caller brings %s', async (_, selectedTimes, expected) => {
  await open({ selectedTimes });
  // The caller's hours stand until the answer comes, as nothing is known to be taken before that.
  expect(choice()).toEqual([selectedTimes.start, selectedTimes.end]);
  await screen.findByRole('button', { name: '10:00 AM' });
  expect(choice()).toEqual(expected);
});

// The half hour from midnight is left out, so 0:00 to 2:00 becomes 00:30 to 02:00. On `SPRING` the
// first slot is written as 01:00 but begins at local midnight, and the next one, written as 01:30,
// is 00:30 by the local clock.
test.each([
  ['those from midnight on half an hour later', DAY, '00:30 - 02:00', [0.5, 2]],
  ['also on the day on which clocks change', SPRING, '00:30 - 12:00', [0.5, 12]],
])('a partner’s times are booked whole, %s', async (_, day, name, expected) => {
  await open({ isPartnershipListing: true });
  chooseDay(day);
  fireEvent.press(await screen.findByRole('radio', { name }));
  expect(choice()).toEqual(expected);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(name);
});

test('a day on which a partner has only the half hour from midnight has no times', async () => {
  await open({ isPartnershipListing: true });
  chooseDay(ONE_SLOT);
  expect(await screen.findByText(/No times are free/)).toBeOnTheScreen();
});

test('times that did not load can be asked for again', async () => {
  const { marketplace } = await renderWithApp(<DayTimes listing={LISTING} loading={false} />, { answers });
  // Set before the day is chosen, so that the first request for it fails and the retry gets an
  // answer. `open` would choose the day too early.
  marketplace.faults.fail({ operation: 'dailyListingAvailabilityDetail', times: 1 });
  chooseDay(DAY);
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByRole('button', { name: '10:00 AM' });
});

// Days after tomorrow are named by weekday and date, and without a day the text is empty.
test.each([
  ['2025-03-07', 'today'],
  ['2025-03-08', 'tomorrow'],
  ['2025-03-09', 'on Sunday, Mar 09'],
  [undefined, ''],
])('the day %s, seen on the 7th, is "%s"', (day, words) => {
  expect(describeDay(day, '2025-03-07')).toBe(words);
});
