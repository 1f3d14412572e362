/*
 * Renders the selector that asks for a length first, and checks the length in its heading, the
 * times it offers and the hours that reach the date-time store. `selector` fills in a Saturday
 * that is free from 9:00 to 13:00, and a test overrides what it is about. `row` finds the
 * heading's button by the length in its name, and `choice` reads the chosen hours from the store.
 * Where no length or hours are asked for, the length is 3 hours, and several tests count from
 * that.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { BookingLengthSelector, type BookingLengthSelectorProps } from './BookingLengthSelector';
import { NO_LIMITS } from './PickerListing';

const DAY = '2031-07-05';

/** Half hours, from one hour to another. */
const halfHours = (from: number, to: number) =>
  Array.from({ length: (to - from) * 2 }, (_, step) => {
    // The whole part is the hour and any remainder becomes 30 minutes, so 9.5 is written as 09:30.
    // Quarter hours would come out wrong.
    const write = (hour: number) =>
      `${DAY}T${String(Math.floor(hour)).padStart(2, '0')}:${hour % 1 ? '30' : '00'}:00-07:00`;
    // Two slots an hour: from 9 to 13 there are eight, the last from 12:30 to 13:00.
    return { start: write(from + step / 2), end: write(from + step / 2 + 0.5) };
  });

const LISTING = { ...NO_LIMITS, id: '1', min_booking_length: 2 };

/**
 * The props come last, so a key that is passed as undefined replaces its default too, as
 * `selectedDate` does in `WhileLoading`.
 */
const selector = (props: Partial<BookingLengthSelectorProps>) => (
  <BookingLengthSelector
    listing={LISTING}
    timeSlots={halfHours(9, 13)}
    loading={false}
    selectedDate={DAY}
    {...props}
  />
);

const choice = () => {
  const { startTime, endTime } = useSelectDateTimeStore.getState();
  return [startTime ?? null, endTime ?? null];
};
const row = (hours: number) =>
  screen.getByRole('button', { name: `Available times for a ${hours} hour swim` });
/**
 * The value only picks the direction, and the slider moves by one step. That lands on 2.5 or 3.5
 * from a length of 3, and not from another.
 */
const setLength = (value: number) => {
  const slider = screen.getByRole('adjustable', { name: 'Booking length' });
  const step = value < 3 ? 'decrement' : 'increment';
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName: step } });
};

let update: (props: Partial<BookingLengthSelectorProps>) => void;

/** Until `update` brings the times. */
function WhileLoading() {
  const [props, setProps] = useState<Partial<BookingLengthSelectorProps>>({
    timeSlots: [],
    loading: true,
    selectedDate: undefined,
  });
  // `setProps` replaces the whole object, so what an `update` leaves out falls back to the
  // defaults of `selector`: `loading` is false again and the day is `DAY`.
  update = setProps;
  return selector(props);
}

// The store outlives a test, so hours chosen in one would otherwise be there in the next.
beforeEach(() => useSelectDateTimeStore.getState().reset());

// With four hours free, a wish for 6 comes down to 4, and 9.5 to 13 makes 3.5. A single free hour
// can't hold the least length of 2, so the length stays at 3 instead of shrinking to one that
// can't be booked.
test.each<[string, number, Partial<BookingLengthSelectorProps>]>([
  ['is what was asked for', 2.5, { selectedDuration: 2.5 }],
  ['is that of the booking', 3.5, { selectedTimes: { start: 9.5, end: 13 } }],
  ['is the longest that the day has room for', 4, { selectedDuration: 6 }],
  ['is never under the listing’s least', 2, { selectedDuration: 1 }],
  ['stays while the times load', 6, { selectedDuration: 6, timeSlots: [], loading: true }],
  ['ignores free time that is too short', 3, { timeSlots: halfHours(9, 10) }],
])('the length %s', async (_, hours, props) => {
  await renderWithApp(selector(props));
  expect(row(hours)).toBeOnTheScreen();
});

test('nobody swims at a court', async () => {
  await renderWithApp(selector({ listing: { ...LISTING, listingType: { name: 'tennisCourt' } } }));
  expect(screen.getByRole('button', { name: /3 hour visit$/ })).toBeOnTheScreen();
});

test('a time is chosen whole, and another length takes it back', async () => {
  await renderWithApp(selector({ isSheet: true }));
  fireEvent.press(screen.getByRole('radio', { name: '9:30 AM — 12:30 PM' }));
  expect(choice()).toEqual([9.5, 12.5]);

  // With `isSheet` the row opens the slider in place, so the new length counts at once and needs
  // no confirming.
  fireEvent.press(row(3));
  setLength(2.5);
  expect(row(2.5)).toBeOnTheScreen();
  expect(choice()).toEqual([null, null]);
});

test('the booking’s own time is chosen at first', async () => {
  await renderWithApp(selector({ selectedTimes: { start: 10, end: 12.5 } }));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('10:00 AM — 12:30 PM');
  expect(choice()).toEqual([10, 12.5]);
});

test('what is turned to while the times load is shown, and an offer outlasts the prices that are asked for anew', async () => {
  await renderWithApp(<WhileLoading />);
  fireEvent.press(screen.getByRole('tab', { name: 'Afternoon' }));

  const timeSlots = halfHours(9, 18);
  act(() => update({ timeSlots, offPeakPricing: { description: 'Save 20%', icon: 'sun-wave' } }));
  expect(screen.getByRole('radio', { name: '1:00 PM — 4:00 PM' })).toBeOnTheScreen();
  // The day is the same but no offer comes along, so the one shown before has to stay. The next
  // update changes the day, which ends it.
  act(() => update({ timeSlots }));
  expect(screen.getByText('Save 20%')).toBeOnTheScreen();
  act(() => update({ timeSlots, selectedDate: '2031-07-06' }));
  expect(screen.queryByText('Save 20%')).toBeNull();
});

// At 3 hours, free time from 2:00 to 5:30 gives the starts 2:00 and 2:30, and 19:00 to 22:00 gives
// one. The evening is listed first, although the early hours come first in `timeSlots`.
test.each([
  [
    'begins with the evening',
    [...halfHours(2, 5.5), ...halfHours(19, 22)],
    ['7:00 PM — 10:00 PM', 'Early on Sat, Jul 5', '2:00 AM — 5:00 AM', '2:30 AM — 5:30 AM'],
  ],
  ['may have its evening alone', halfHours(19, 22), ['7:00 PM — 10:00 PM']],
  ['says of early hours alone when they are', halfHours(2, 5), ['Early on Sat, Jul 5', '2:00 AM — 5:00 AM']],
])('the night %s', async (_, timeSlots, rows) => {
  await renderWithApp(selector({ timeSlots }));
  // The texts of the rows run together without a separator, so joining them checks their order as
  // well.
  expect(screen.getByLabelText('Available times')).toHaveTextContent(rows.join(''));
});

test('the sheet sets a length once it is confirmed', async () => {
  await renderWithApp(selector({}));
  // Microtasks and `nextTick` stay real, so that awaited promises still settle while the timers
  // stand still.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  fireEvent.press(row(3));
  await settleSheets();
  setLength(3.5);
  expect(screen.getByRole('heading', { name: '3.5 hours booking' })).toBeOnTheScreen();
  // The heading of the sheet has moved to 3.5, but the row keeps 3 until the button is pressed.
  expect(row(3)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Set booking length' }));
  expect(row(3.5)).toBeOnTheScreen();
  // Lets timers that the closing sheet has started run out inside `act`, before the real ones
  // return.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
});
