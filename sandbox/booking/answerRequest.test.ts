/*
 * Plays two answers to one booking request against each other and checks that the first one
 * stands. A fresh marketplace is opened for each case, the guest's request is made in it, and the
 * acts of host, guest and clock are handed out as functions. The test then compares the late
 * answer's message, the status, the ledger and the channels that were told.
 */
import { type Booking, BookingStatus } from '../data/Booking';
import { listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { ledgerOf } from './ledger';

const NOON = new Date('2027-06-21T19:00:00Z');
const BOOK = `mutation { answer: bookPool(data: { pool_id: 1, date: "2027-07-01", from: "10:00", to: "12:00",
  adult_guests: 2, payment_source_id: "card_1_visa" }) { booking_id } }`;

/** The demo guest asks for the demo host's pool. */
async function openRequest() {
  let now = NOON;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  // With 0 no party is booked at once, so that the booking waits for the host.
  listingById(world, 1).instantUpTo = 0;
  const send = async <Answer>(query: string, as: DemoRole) =>
    (await ask<{ answer: Answer }>(marketplace, query, { token: marketplace.signIn(as) })).data?.answer;
  const id = (await send<{ booking_id: number }>(BOOK, 'guest'))?.booking_id;
  const request = world.bookings.find((booking) => booking.id === id) as Booking;
  // Spied on only after the request was made, so that the news of the request itself is not
  // counted.
  const publish = jest.spyOn(marketplace.channels, 'publish');

  const act = {
    accept: () => send<Reply>(`mutation { answer: approveReservation(${data()}) { message } }`, 'host'),
    decline: () => send<Reply>(`mutation { answer: declineReservation(${data()}) { message } }`, 'host'),
    withdraw: () =>
      send<Reply>(
        `mutation { answer: cancelReservation(${data('cancel_reason: "Rain"')}) { message } }`,
        'guest',
      ),
    // No message is sent here: the clock moves on by a whole day, and settling lets the request
    // run out.
    async expire() {
      now = shifted(NOON, DAY);
      marketplace.settle();
      return undefined;
    },
  };
  // Defined after the acts that use it, which works because they are called only later.
  const data = (more = '') => `data: { booking_id: ${id} ${more} }`;
  return {
    request,
    act,
    movements: () =>
      ledgerOf(world)
        .filter(({ bookingId }) => bookingId === id)
        .map(({ kind }) => kind),
    /** The channels that have heard of the request. */
    heard: () =>
      publish.mock.calls
        .filter(([, , news]) => (news as { booking_id?: number }).booking_id === id)
        .map(([channel]) => channel),
  };
}

type Reply = { message: string };
type Act = keyof Awaited<ReturnType<typeof openRequest>>['act'];

// Each row has the first act, the late one, what the late one is told, the status that stays, and
// how the hold on the money ends.
test.each<[Act, Act, RegExp, BookingStatus, string]>([
  ['accept', 'accept', /no longer open/, BookingStatus.Confirmed, 'charge'],
  ['accept', 'decline', /no longer open/, BookingStatus.Confirmed, 'charge'],
  ['decline', 'accept', /no longer open/, BookingStatus.Declined, 'release'],
  ['withdraw', 'accept', /guest has withdrawn/, BookingStatus.Cancelled, 'release'],
  ['expire', 'accept', /has expired/, BookingStatus.Expired, 'release'],
])(
  'of two at the same moment only the first counts, and only its host hears of it: %s, then %s',
  async (first, second, words, status, ending) => {
    const { request, act, movements, heard } = await openRequest();
    // The acts are started in this order without waiting in between. The first answer is dropped,
    // as only the late one is refused.
    const [, late] = await Promise.all([act[first](), act[second]()]);
    expect(late?.message).toMatch(words);
    expect([request.status, movements()]).toEqual([status, ['hold', ending]]);
    // The list has to match as a whole, so a second piece of news to the same channel would fail,
    // too.
    expect(heard()).toEqual(['private-reservation.2']);
  },
);
