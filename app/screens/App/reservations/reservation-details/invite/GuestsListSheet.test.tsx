/*
 * Runs the guest list against a simulated marketplace, in which a booking with more than two
 * invitations serves the whole file. Guests loads that booking and hands its invitations to the
 * sheet, and open() mounts it and presents the sheet through the ref. The tests then press rows
 * and the removal button, and compare what was sent, shown and tracked.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { invitesOf } from '../../../../../../sandbox/booking-invites/bookingInvites';
import { createMarketplace } from '../../../../../../sandbox/marketplace';
import { GuestsListSheet } from './GuestsListSheet';

const now = new Date('2031-07-02T12:10-07:00');
const { world } = createMarketplace({ now });
/**
 * More than two invitations, because the first test needs three rows to press.
 */
const booking = world.bookings.find((stay) => stay.guestId === 1 && invitesOf(world, stay).length > 2);
const bookingID = String(booking?.id);

const sheet = createRef<SheetHandle>();
const onInvite = jest.fn();

function Guests({ isPrime }: { isPrime: boolean }) {
  const { data } = useQuery(reservationDetails, { variables: { bookingId: Number(bookingID), bookingID } });
  const invitees = data?.reservationDetails?.bookingInvites ?? [];
  return (
    <GuestsListSheet forwardRef={sheet} {...{ invitees, isPrime, onInvite }} reservationId={bookingID} />
  );
}

async function open(isPrime: boolean) {
  const app = await renderWithApp(<Guests isPrime={isPrime} />, { as: 'guest', now });
  await settleSheets();
  act(() => sheet.current?.present());
  await settleSheets();
  return app;
}

const rows = () => screen.getAllByRole('checkbox');
const removal = () => screen.getByRole('button', { name: 'Remove selected' });

/**
 * Each press has its own act, so that the rows are drawn anew before the next press reads the
 * selection.
 */
async function press(...controls: ReturnType<typeof rows>) {
  for (const control of controls) await act(async () => fireEvent.press(control));
  await settleSheets();
}

// queueMicrotask and nextTick stay real, so work queued through them runs without the clock being
// moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('whoever booked takes invitations back; a refusal keeps them selected and says why', async () => {
  const track = watchEvents();
  const { marketplace, sent } = await open(true);
  const [first, second, third] = rows();
  const count = rows().length;
  expect(removal()).toBeDisabled();
  if (!first || !second || !third) throw new Error('Too few guests');

  // A row's label starts with the name, as in "Ana, joined", so the text before the first space or
  // comma is the first name.
  const names = [third, first].map(({ props }) => props.accessibilityLabel.split(/[ ,]/)[0]);

  // The second row is pressed twice and drops out, which leaves the third and then the first, in
  // the order pressed.
  await press(third, second, first, second);
  marketplace.faults.fail({ operation: 'removeBookingInvites', message: 'Your stay has begun.', times: 1 });
  await press(removal());
  expect(screen.getByText('Your stay has begun.')).toBeOnTheScreen();

  // The refusal was set for one time only and the selection outlived it, so the same button now
  // succeeds without a new choice.
  await press(removal());
  expect(screen.queryByText(/^Guests/)).toBeNull();
  const ids = booking && invitesOf(world, booking).map(({ id }) => String(id));
  expect(sent('removeBookingInvites').at(-1)?.variables).toEqual({
    data: { booking_id: booking?.id, booking_invite_ids: [ids?.[2], ids?.[0]] },
  });
  expect(track).toHaveBeenLastCalledWith('userPressedToRemoveBetaGuest', {
    betaGuestId: [ids?.[2], ids?.[0]],
    betaGuestFirstName: names,
  });

  act(() => sheet.current?.present());
  await settleSheets();
  expect(rows()).toHaveLength(count - 2);
  expect(removal()).toBeDisabled();
});

test('a removal whose answer got lost is found, and counts', async () => {
  const { marketplace } = await open(true);
  await press(...rows().slice(0, 1));
  // The booking is asked after the lost answer and no longer lists the guest, so no alert appears
  // and the sheet closes.
  marketplace.faults.lose({ operation: 'removeBookingInvites', times: 1 });
  await press(removal());
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByText(/^Guests/)).toBeNull();
});

test('who came along only sees who else does', async () => {
  await open(false);
  expect(screen.getByText(/^Guests \(\d\)$/)).toBeOnTheScreen();
  expect(screen.queryAllByRole('checkbox')).toEqual([]);
  // Neither the two actions nor an email address, known by its @, may appear.
  expect(screen.queryByText(/^(Invite Friends|Remove selected)$|@/)).toBeNull();
});
