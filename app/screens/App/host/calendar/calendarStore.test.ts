/*
 * Checks that the calendar store keeps its two lists of selected days in step while days are
 * removed, and that a full reset restores the initial state.
 */
import { calendarStore } from './calendarStore';

const calendar = () => calendarStore.getState();
const selection = (...days: string[]) => ({
  selectedDays: days,
  selectedDates: days.map((day) => new Date(day)),
});

test('days and dates leave the selection together', () => {
  calendarStore.setState(selection('2027-06-01', '2027-06-02', '2027-06-03'));

  calendar().removeDay('2027-06-02');
  // This day isn't selected, so nothing may change.
  calendar().removeDay('2027-06-09');
  expect(calendar()).toMatchObject(selection('2027-06-01', '2027-06-03'));

  calendar().resetDays();
  expect(calendar()).toMatchObject(selection());

  calendar().reset();
  expect(calendar()).toEqual(calendarStore.getInitialState());
});
