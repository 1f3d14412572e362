import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { simulator } from '@/platform/simulator';
import { addInvite, invitesOf } from '../../../../../../sandbox/booking-invites/bookingInvites';
import { ReservationDetailsInviteFriends } from './ReservationDetailsInviteFriends';

const now = new Date('2031-07-02T12:10-07:00');
let showBooking: (id: number) => void;
let reload: () => Promise<unknown>;

function Card() {
  const sheet = useRef<SheetHandle>(null);
  const [bookingId, setBookingId] = useState(0);
  const variables = { bookingId, bookingID: String(bookingId) };
  const { data, refetch } = useQuery(reservationDetails, { variables, skip: !bookingId });
  showBooking = setBookingId;
  reload = refetch;
  const reservation = data?.reservationDetails;
  return (
    reservation && (
      <ReservationDetailsInviteFriends isPrime reservation={reservation} inviteSheetRef={sheet} />
    )
  );
}

async function press(name: RegExp) {
  await act(async () => fireEvent.press(screen.getByText(name)));
  await settleSheets();
}

beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the list of guests', /^See who joined/, /^Invite Friends$/],
  ['the ways to invite', /^Invite more friends$/, /^Share invite link$/],
])('nobody is invited once the last place is taken while %s is open', async (_, opener, invitation) => {
  const { world } = (await renderWithApp(<Card />, { as: 'guest', now })).marketplace;
  const stay = world.bookings.find(
    (booking) => booking.guestId === 1 && invitesOf(world, booking).length > 2,
  );
  if (!stay) throw new Error('The demo guest has invited nobody.');
  stay.party = { adults: invitesOf(world, stay).length + 2, children: 0, infants: 0, pets: 0 };
  await act(async () => showBooking(stay.id));
  await settleSheets();

  await press(opener);
  addInvite(world, { bookingId: stay.id, firstName: 'Ana', lastName: 'Reyes', joined: null });
  await act(reload);
  await press(invitation);
  expect(screen.getByText('Cannot invite more guests')).toBeOnTheScreen();
  expect(simulator.calls('share')).toEqual([]);
});
