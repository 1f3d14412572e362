/*
 * Plays the invite card through with a simulated marketplace, from loading the booking to the
 * message that is shared. Card takes the place of the screen around it: it queries the booking,
 * owns the sheet's ref and hands its setter and refetch out to the tests. open() picks a booking
 * with friends, makes room for one more and shows it; the tests then change the world or make
 * requests fail between presses. The simulator records what was shared, which shows whether an
 * invitation went out.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useQuery } from '@/core/graphql/hooks';
import { reservationDetails } from '@/domain/reservations/reservationDetails';
import { simulator } from '@/platform/simulator';
import { addInvite, invitesOf, joinCodeOf } from '../../../../../../sandbox/booking-invites/bookingInvites';
import type { Marketplace } from '../../../../../../sandbox/marketplace';
import { ReservationDetailsInviteFriends } from './ReservationDetailsInviteFriends';

const now = new Date('2031-07-02T12:10-07:00');
/**
 * Both are set anew by each render of Card, so they can be called only once it is mounted.
 */
let showBooking: (id: number) => void;
let reload: () => Promise<unknown>;

function Card() {
  const sheet = useRef<SheetHandle>(null);
  const [bookingId, setBookingId] = useState(0);
  const variables = { bookingId, bookingID: String(bookingId) };
  // Id 0 means that no booking was chosen yet, so nothing is asked until showBooking is called.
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

/** Opens a booking with friends, and room for more. */
async function open(fault?: Parameters<Marketplace['faults']['fail']>[0]) {
  const { marketplace } = await renderWithApp(<Card />, { as: 'guest', now });
  const { world } = marketplace;
  const stay = world.bookings.find(
    (booking) => booking.guestId === 1 && invitesOf(world, booking).length > 2,
  );
  if (!stay) throw new Error('The demo guest has invited nobody.');
  // The booker and one free place make the two. With three friends that is five adults, hence four
  // places for others, of which three are taken.
  stay.party = { adults: invitesOf(world, stay).length + 2, children: 0, infants: 0, pets: 0 };
  // Set before the booking is shown, so that already its first requests can meet it.
  if (fault) marketplace.faults.fail(fault);
  await act(async () => showBooking(stay.id));
  await settleSheets();
  return { marketplace, world, stay };
}

beforeEach(() => jest.useFakeTimers({ now, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  ['the list of guests', /^See who joined/, /^Invite Friends$/],
  ['the ways to invite', /^Invite more friends$/, /^Share invite link$/],
])('nobody is invited once the last place is taken while %s is open', async (_, opener, invitation) => {
  const { world, stay } = await open();
  await press(opener);
  // An invitation that nobody has accepted takes the place too. The reload brings it to the card
  // while the sheet is open, so the next press must meet the full party.
  addInvite(world, { bookingId: stay.id, firstName: 'Ana', lastName: 'Reyes', joined: null });
  await act(reload);
  await press(invitation);
  expect(screen.getByText('Cannot invite more guests')).toBeOnTheScreen();
  expect(simulator.calls('share')).toEqual([]);
});

test.each(['arrives', 'gets lost'])(
  'whoever was removed is invited anew by a new link, if the answer %s',
  async (answer) => {
    const { marketplace, world, stay } = await open();
    // Read before the removal, to compare with the code that the new link carries.
    const formerCode = joinCodeOf(world, stay);
    await press(/^See who joined/);
    for (const friend of screen.getAllByRole('checkbox', { name: /joined/ })) fireEvent.press(friend);
    if (answer === 'gets lost') marketplace.faults.lose({ operation: 'removeBookingInvites', times: 1 });
    await press(/^Remove selected$/);

    await press(/^Invite more friends$/);
    await press(/^Share invite link$/);
    const code = joinCodeOf(world, stay);
    expect(code).not.toBe(formerCode);
    expect(simulator.calls('share')).toMatchObject([
      { details: { message: expect.stringContaining(`booking=${code}&`) } },
    ]);
  },
);

test('a link that does not load is told to who invites, and not to who only looks', async () => {
  const { marketplace } = await open({ operation: 'bookingInviteURL' });
  const failure = /^Failed to generate invite link/;
  // No message yet, as nobody has asked for the link.
  expect(screen.queryByText(failure)).toBeNull();

  await press(/^Invite more friends$/);
  await press(/^Share invite link$/);
  expect(screen.getByText(failure)).toBeOnTheScreen();
  // Once the fault is gone, the same button shares without the sheet being opened again.
  marketplace.faults.clear();
  await press(/^Share invite link$/);
  expect(simulator.calls('share')).toHaveLength(1);
});
