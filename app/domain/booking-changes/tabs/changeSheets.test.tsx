import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { EditBookingContext, useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';
import { type Booking, BookingStatus } from '../../../../sandbox/data/Booking';
import { listingById } from '../../../../sandbox/data/lookups';
import type { World } from '../../../../sandbox/data/World';
import { hourBundle } from '../../../../sandbox/passes/passKinds';
import { EditAmenitiesTab } from './EditAmenitiesTab';
import { EditDateTab } from './EditDateTab';
import { EditGuestsTab } from './EditGuestsTab';

const NOW = new Date('2031-07-02T19:10:00Z');

beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

type Opened = { bookingId: number; isFromRefund?: boolean };

let open: (opened: Opened) => void;
let edit: EditBookingContextValue;

function Rows() {
  edit = useEditBookingContext();
  return (
    <>
      <EditDateTab />
      <EditGuestsTab />
      <EditAmenitiesTab />
    </>
  );
}

function Flow() {
  const [opened, setOpened] = useState<Opened>();
  open = setOpened;
  return (
    opened && (
      <EditBookingContext {...opened}>
        <Rows />
      </EditBookingContext>
    )
  );
}

/** A booking of the demo guest at the demo host's, with an extra. */
async function change(
  as: 'guest' | 'host',
  prepare?: (booking: Booking, world: World) => void,
  isFromRefund = false,
) {
  const { marketplace } = await renderWithApp(<Flow />, { as, now: () => new Date() });
  const { world } = marketplace;
  const booking = world.bookings.find(
    ({ guestId, status, start, listingId, amenityIds, change: asked }) =>
      guestId === 1 &&
      status === BookingStatus.Confirmed &&
      start > NOW &&
      listingById(world, listingId).hostId === 2 &&
      amenityIds.length > 0 &&
      !asked,
  );
  if (!booking) throw new Error('There is no such booking.');
  prepare?.(booking, world);
  act(() => open({ bookingId: booking.id, isFromRefund }));
  await settleSheets();
  return { booking, listing: listingById(world, booking.listingId) };
}

async function press(name: string | RegExp, role = 'button') {
  fireEvent.press(screen.getByRole(role as 'button', { name }));
  await settleSheets();
}

const choice = () => {
  const { selectedDate, startTime, endTime } = useSelectDateTimeStore.getState();
  return { selectedDate, startTime, endTime };
};

test.each([
  ['regular', false],
  ['length-first', true],
])('the %s picker changes the times once they are saved', async (_, isLengthFirst) => {
  const track = watchEvents();
  useSelectDateTimeStore.setState({ selectedDate: '2031-07-20', startTime: 9, endTime: 10 });
  await change('guest');
  act(() => useUserStore.getState().setUserExperiments({ booking_timeslots: isLengthFirst }));
  const { selectedDate, startTime, endTime } = edit.bookingConfig ?? {};
  const booked = { selectedDate, startTime, endTime };

  await press('Change, Date and time');
  expect(choice()).toEqual(booked);
  await press(/July 9, 2031/);
  expect(screen.getByRole('button', { name: 'Save date and time' })).toBeDisabled();
  await press('Close');
  expect(edit.hasEdits).toBe(false);

  await press('Change, Date and time');
  expect(choice()).toEqual(booked);
  const later = { ...booked, startTime: 14, endTime: 17 };
  act(() => useSelectDateTimeStore.setState(later));
  await press('Save date and time');
  expect(edit.pendingTimeEdits).toEqual(later);
  screen.getByText('2:00 PM - 5:00 PM');
  expect(track).toHaveBeenCalledWith(
    'guestReservationSaveChangeDateTime',
    expect.objectContaining({ newStartTime: 14, originalStartTime: booked.startTime }),
  );

  await press('Change, Date and time');
  expect(choice()).toEqual(later);
  act(() => useSelectDateTimeStore.setState(booked));
  await press('Save date and time');
  expect(edit.hasEdits).toBe(false);
});

test('on its own day, a stay may stay as short as it is, though its host asks for more by now', async () => {
  await change('guest', ({ listingId }, world) => {
    listingById(world, listingId).availability.minHours = 4;
  });
  const { selectedDate, startTime, endTime } = edit.bookingConfig ?? {};
  expect([startTime, endTime]).toEqual([13, 16]);
  await press('Change, Date and time');
  await press('2:00 PM');
  await press('5:00 PM');
  await press('Save date and time');
  expect(edit.pendingTimeEdits).toEqual({ selectedDate, startTime: 14, endTime: 17 });

  await press('Change, Date and time');
  await press(/July 9, 2031/);
  expect(screen.getByText('4 hour booking minimum')).toBeOnTheScreen();
});

test('a guest whose booking has taken the last hours of a pass has them for its change', async () => {
  await change('guest', (booking, { guestPasses: [pass], passes }) => {
    const terms = passes.find(({ id }) => id === pass?.passId);
    if (!pass || !terms) throw new Error('There is no pass.');
    Object.assign(terms, hourBundle(8, 20), { listingId: booking.listingId });
    const month = { start: NOW, end: new Date(booking.start.getTime() + 864e5) };
    Object.assign(pass, { guestId: 1, hoursLeft: 0, ...month });
    Object.assign(booking, { guestPassId: pass.id, passHours: 5 });
  });
  const { startTime = 0 } = edit.bookingConfig ?? {};
  await press('Change, Date and time');
  act(() => useSelectDateTimeStore.setState({ startTime, endTime: startTime + 2 }));
  await screen.findByText('You have 3 hours left');
});

test('a host who refunds a part can only take away from the stay', async () => {
  const { booking } = await change(
    'host',
    ({ start, end }) => jest.setSystemTime(Math.max(start.getTime(), end.getTime()) + 36e5),
    true,
  );
  const { startTime = 0, endTime = 0 } = edit.bookingConfig ?? {};
  await press('Change, Date and time');
  expect(screen.queryByRole('tab', { name: 'Week' })).toBeNull();
  await press(/^1:30 PM/);
  await press('Save date and time');
  expect(edit.pendingTimeEdits).toMatchObject({ startTime, endTime: 13.5 });
  expect(endTime).toBeGreaterThan(13.5);

  await press("Change, Who's coming");
  expect(screen.getByRole('button', { name: 'Increase Adults' })).toBeDisabled();
  await press('Close');
  await press('Change, Amenities');
  expect(screen.getAllByRole('checkbox')).toHaveLength(booking.amenityIds.length);
});

test.each([
  ['guest', 'only grow', false],
  ['host', 'be cut short too, but not to what is over', true],
] as const)('for its %s, a running stay can %s', async (as, _, mayShrink) => {
  await change(as, ({ start }) => jest.setSystemTime(start.getTime() + 70 * 6e4));
  const isOpen = (name: string | RegExp) =>
    screen.getByRole('button', { name }).props.accessibilityState?.disabled !== true;

  expect(edit.bookingConfig).toMatchObject({ startTime: 13, endTime: 16 });
  await press('Change, Date and time');
  expect(['2:00 PM', '2:30 PM', '4:30 PM'].map(isOpen)).toEqual([false, mayShrink, true]);
  await press('Close');
  await press("Change, Who's coming");
  expect(['Decrease Adults', 'Increase Adults'].map(isOpen)).toEqual([mayShrink, true]);
});

test('a party changes once it is saved, and is as booked again with the booked counts', async () => {
  const track = watchEvents();
  const { listing } = await change('host', ({ party }) => Object.assign(party, { adults: 2, children: 1 }));
  const booked = { adults: 2, children: 1, infants: 0, pets: 0 };
  const row = "Change, Who's coming";

  await press(row);
  screen.getByText(new RegExp(`^Up to ${listing.maxGuests} guests are allowed`));
  await press('Increase Adults');
  await press('Close');
  await press(row);
  await press('Save guests');
  expect([edit.pendingGuestEdits, track.mock.calls.at(-1)?.[0]]).toEqual([undefined, 'hostPressedEditGuest']);

  await press(row);
  await press('Increase Adults');
  await press('Save guests');
  expect(edit.pendingGuestEdits).toEqual({ ...booked, adults: 3 });
  screen.getByText('4 guests (3 adults, 1 child)');
  expect(track).toHaveBeenLastCalledWith(
    'hostPressedSaveChangeGuest',
    expect.objectContaining({ newAdultGuest: 3, originalAdultGuest: 2 }),
  );

  await press(row);
  await press('Decrease Adults');
  await press('Save guests');
  expect(edit.hasEdits).toBe(false);
});

test.each([
  ['guest', 'gets a new one only where its host still has the time for it'],
  ['host', 'may add whatever they can prepare'],
] as const)('an earlier visit keeps the extra that is not sold any more, and its %s %s', async (as, _) => {
  const { booking, listing } = await change(as, ({ listingId, amenityIds }, world) => {
    const [booked, inTime, late] = listingById(world, listingId).amenities.filter(({ price }) => price > 0);
    if (!booked || !inTime || !late) throw new Error('There are too few extras.');
    amenityIds.splice(0, 9, booked.id);
    Object.assign(booked, { enabled: false });
    Object.assign(late, { noticeHours: 24 * 300 });
  });
  const [booked, inTime, late] = listing.amenities
    .filter(({ price }) => price > 0)
    .map(({ id }) => String(id));
  const { selectedDate, startTime = 0, endTime } = edit.bookingConfig ?? {};
  act(() => edit.setPendingTimeEdits({ selectedDate, startTime: startTime - 1, endTime }));
  act(() => edit.setPendingAmenityEdits([booked, inTime, late] as string[]));
  await settleSheets();
  const asked = as === 'host' ? [booked, inTime, late] : [booked, inTime];
  expect(edit.mutationVariables?.pool_premium_amenity_ids).toEqual(asked);
  expect(booking.amenityIds.map(String)).toEqual([booked]);
});

test('extras that were not touched stay on the booking, and free ones are no choice', async () => {
  const { booking, listing } = await change('guest');
  await press('Change, Amenities');
  expect(screen.getAllByRole('checkbox')).toHaveLength(
    listing.amenities.filter(({ price }) => price > 0).length,
  );
  await press('Save amenities');
  expect(edit.pendingAmenityEdits).toEqual(booking.amenityIds.map(String));
  expect(edit.hasEdits).toBe(false);

  const paid = () => screen.getAllByRole('checkbox', { checked: true }).length;
  await press('Change, Amenities');
  fireEvent.press(screen.getAllByRole('checkbox', { checked: false })[0] as never);
  await press('Close');
  expect(edit.hasEdits).toBe(false);
  await press('Change, Amenities');
  expect(paid()).toBe(booking.amenityIds.length + 1);
  await press('Save amenities');
  expect(edit.mutationVariables?.pool_premium_amenity_ids).toHaveLength(booking.amenityIds.length + 1);
});
