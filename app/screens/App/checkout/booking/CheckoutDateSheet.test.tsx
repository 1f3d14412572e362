/*
 * Walks the date sheet through a whole change, once for each kind of picker: open, choose a day,
 * choose times, save. The checkout store is compared before and after the save, which shows that a
 * choice stays out of the booking until then. The picker's own store is checked last.
 */
import { renderInListing } from '@testing/renderInListing';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { CheckoutDateSheet } from './CheckoutDateSheet';

/**
 * The length agrees with the times, 12.5 - 10 = 2.5 hours, and the party of 3 adults and 1 pet
 * gives the total of 4 expected at the end.
 */
const booking = {
  selectedDate: '2027-06-30',
  startTime: 10,
  endTime: 12.5,
  flexibleDuration: 2.5,
  adults: 3,
  pets: 1,
};
const sheet = createRef<SheetHandle>();

/**
 * Takes the listing from the context, and draws nothing until it has an id.
 */
function Sheet() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  return listing?.id ? <CheckoutDateSheet forwardRef={sheet} listing={listing} /> : null;
}

/**
 * A function, so that each use finds the button as it is after the latest render.
 */
const save = () => screen.getByRole('button', { name: 'Save date and time' });

beforeEach(() => {
  // The clock stands ten days before the booking, so its day is still to come. Microtasks and
  // nextTick stay real so that promise work can still settle.
  jest.useFakeTimers({
    now: new Date('2027-06-20T12:00:00-07:00'),
    doNotFake: ['queueMicrotask', 'nextTick'],
  });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['regular', 'booking_timeslots_control', 'Available times '],
  ['length-first', 'booking_timeslots_group', 'Available times for a '],
])('the %s picker opens at the booking, and changes it only when saved', async (_, group, words) => {
  await renderInListing(<Sheet />, { as: 'guest', now: () => new Date() });
  act(() => {
    // A name ending in "_group" turns the experiment on, which brings the length-first picker.
    useUserStore.getState().setUserExperiments({ booking_timeslots: group.endsWith('_group') });
    checkoutStore.getState().updateBookingConfig(booking);
  });
  await settleSheets();
  act(() => sheet.current?.present());
  await settleSheets();
  screen.getByText(words, { exact: false });
  expect(await screen.findByRole('button', { name: /June 30, 2027/ })).toBeSelected();

  fireEvent.press(screen.getByRole('button', { name: /July 2, 2027/ }));
  // Choosing another day leaves no complete pair of times, so there is nothing to save yet.
  expect(save()).toBeDisabled();
  expect(checkoutStore.getState().bookingConfig).toEqual(booking);

  // Sets the times straight in the picker's store instead of pressing slots. 24 is the end of the
  // day in decimal hours.
  act(() => useSelectDateTimeStore.setState({ startTime: 14, endTime: 24 }));
  fireEvent.press(save());
  await settleSheets();
  // The old length of 2.5 must go, as 14 to 24 is ten hours, while the party carries over.
  expect(checkoutStore.getState()).toMatchObject({
    bookingConfig: {
      selectedDate: '2027-07-02',
      startTime: 14,
      endTime: 24,
      flexibleDuration: undefined,
      adults: 3,
    },
    totalGuests: 4,
  });
  expect(screen.queryByRole('button', { name: 'Save date and time' })).toBeNull();
  expect(useSelectDateTimeStore.getState().selectedDate).toBeUndefined();
});
