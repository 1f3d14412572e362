/*
 * Checks how the form's values become the parameters of the listing page, and how they expire.
 * Setters touch the form alone; promoteFilters copies it into searchFilters and plpParams, which
 * then live on their own until a reset. Tests share one store, so each starts from its initial
 * state.
 */
import { comeToFront } from '@testing/comeToFront';
import { useFindSpaceStore } from './findSpaceStore';

const store = () => useFindSpaceStore.getState();

afterEach(() => jest.useRealTimers());

// Passing true replaces the state instead of merging, so optional members left by an earlier test,
// such as plpParams, are gone too.
beforeEach(() => useFindSpaceStore.setState(useFindSpaceStore.getInitialState(), true));

test('an untouched form asks for two adults at any time', () => {
  store().setSelectedDate('');
  store().promoteFilters();
  expect(store().plpParams).toStrictEqual({ adults: 2, children: 0, infants: 0, pets: 0 });
});

test('a choice counts once promoted, outlives clearing the form, and goes with a reset', () => {
  // The real clock runs here, so the day must lie ahead: promoteFilters drops a past one first.
  store().setSelectedDate('2031-07-04');
  store().setSelectedTimes({ startTime: '9:00 AM', endTime: '11:30 PM' });
  store().setSelectedGuests({ adults: 3, pets: 1 });
  store().setCount(7);
  expect(store().searchFilters).toBeUndefined();

  store().promoteFilters();
  store().clear();
  expect(store().selectedDate).toBeUndefined();
  expect(store().searchFilters?.selectedGuests).toEqual({ adults: 3, pets: 1 });
  expect(store().plpParams).toEqual({
    adults: 3,
    children: 0,
    infants: 0,
    pets: 1,
    selectedDate: '2031-07-04',
    startTime: 9,
    endTime: 23.5,
  });

  // The count is not part of the selection that a reset empties, hence the 7 stays.
  store().reset();
  expect(store()).toMatchObject({ searchFilters: undefined, plpParams: undefined, count: 7 });
});

test('when the app comes to the front, a day or hours that are over no longer narrow the list', async () => {
  const party = { adults: 3, children: 0, infants: 0, pets: 0 };
  jest.useFakeTimers({ now: new Date('2031-07-04T14:00:00') });
  store().setSelectedDate('2031-07-04');
  store().setSelectedTimes({ startTime: '3:00 PM', endTime: '5:00 PM' });
  store().setSelectedGuests({ adults: 3 });
  store().promoteFilters();
  await comeToFront();
  expect(store().plpParams).toMatchObject({ selectedDate: '2031-07-04', startTime: 15 });

  // At 20:00 the hours from 3 to 5 PM are over but the day is not, so only the times go. The
  // strict comparison also rejects time keys left behind as undefined.
  jest.setSystemTime(new Date('2031-07-04T20:00:00'));
  await comeToFront();
  expect(store().selectedTimes.startTime).toBeUndefined();
  expect(store().plpParams).toStrictEqual({ ...party, selectedDate: '2031-07-04' });

  jest.setSystemTime(new Date('2031-07-05T08:00:00'));
  await comeToFront();
  expect(store().selectedDate).toBeUndefined();
  expect(store().searchFilters).toMatchObject({ selectedDate: undefined, selectedGuests: { adults: 3 } });
  expect(store().plpParams).toStrictEqual(party);
});
