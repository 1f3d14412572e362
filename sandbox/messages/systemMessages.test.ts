/*
 * Plays the life of a booking request through the marketplace's mutations and compares the
 * messages it leaves: who sent them, of which kind, in which words and order. `openRequest` sends
 * the request and hands back `send` for further steps and `told` for what was written since. The
 * last test goes without mutations and asks `describeStep` for the words directly.
 */
import type { Country } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from './Message';
import { describeStep } from './systemMessages';

const NOW = new Date('2027-06-21T12:00-07:00');
const POOL = 1;
const GUEST = 1;
const HOST = 2;

/** The demo guest asks for the demo host's pool, for more people than can book at once. */
async function openRequest() {
  const marketplace = createMarketplace({ now: NOW });
  const send = async (as: DemoRole, field: string, data: string, answer = '{ status }') => {
    // The alias puts the result under `answer`, whatever the mutation is called. `data` goes in as
    // GraphQL source, so texts in it bring their own double quotes.
    const query = `mutation { answer: ${field}(data: { ${data} }) ${answer} }`;
    const { data: found } = await ask<{ answer: { booking_id?: number } }>(marketplace, query, {
      token: marketplace.signIn(as),
    });
    return found?.answer;
  };
  // Counted before the request, so that `told` begins with the request itself and leaves out what
  // the world started with.
  const before = messagesOf(marketplace.world).length;
  const booked = await send(
    'guest',
    'bookPool',
    `pool_id: ${POOL}, date: "2027-07-01", from: "12:00", to: "14:00", adult_guests: 11,
    payment_source_id: "card_1_visa", host_message: "Is there shade?"`,
    '{ booking_id }',
  );
  return {
    bookingId: booked?.booking_id,
    send,
    told: () =>
      messagesOf(marketplace.world)
        .slice(before)
        .map(({ senderId, kind, text }) => [senderId, kind, text]),
  };
}

test('a conversation tells what becomes of a booking, each step before the words that go with it', async () => {
  const { bookingId, send, told } = await openRequest();
  const booking = `booking_id: ${bookingId}`;
  const later = `${booking}, start_datetime: "2027-07-06T13:00-07:00", end_datetime: "2027-07-06T15:00-07:00"`;
  await send('host', 'approveReservation', booking);
  await send('host', 'editBooking', `${later}, reschedule_message: "The gardeners come at noon."`);
  await send(
    'guest',
    'declineEditReservation',
    `${booking}, cancel_chat_message: "We have a train to catch."`,
  );
  // Without a message of its own, this change leaves one line in the conversation; the first one
  // left two.
  await send('host', 'editBooking', later);
  await send('host', 'cancelEditReservationRequest', booking);
  await send('host', 'editBooking', later);
  await send('guest', 'approveEditReservation', booking);
  await send('guest', 'cancelReservation', `${booking}, cancel_reason: "Rain"`);

  // The same words all three times: a change that is only asked for doesn't move the booking, so
  // it is still named by July 1. The approval tells of both days, and the cancellation after it
  // uses the new one.
  const asked = [
    HOST,
    'BookingEditRequestCreated',
    'Daniel asked to change the booking for Thursday, July 1',
  ];
  expect(told()).toEqual([
    [GUEST, 'BookingRequestCreated', 'Maya sent a request for Thursday, July 1'],
    [GUEST, 'Message', 'Is there shade?'],
    [HOST, 'BookingConfirmed', 'Daniel accepted the request for Thursday, July 1'],
    asked,
    [HOST, 'Message', 'The gardeners come at noon.'],
    [GUEST, 'BookingEditRequestDeclined', 'Maya declined the change for Thursday, July 1'],
    [GUEST, 'Message', 'We have a train to catch.'],
    asked,
    [HOST, 'BookingEditRequestWithdrawn', 'Daniel withdrew the change for Thursday, July 1'],
    asked,
    [
      GUEST,
      'BookingEditRequestApproved',
      'Maya accepted the change from Thursday, July 1 to Tuesday, July 6',
    ],
    [GUEST, 'BookingCanceled', 'Maya canceled the booking for Tuesday, July 6'],
  ]);
});

test('what comes to nothing leaves no message', async () => {
  const { bookingId, send, told } = await openRequest();
  const before = told();
  const booking = `booking_id: ${bookingId}`;
  // A guest can't accept their own request, there is no change to withdraw, and a request is not
  // an inquiry to pre-approve.
  await send('guest', 'approveReservation', booking);
  await send('guest', 'cancelEditReservationRequest', booking);
  await send('host', 'preApproveReservation', booking);
  expect(told()).toEqual(before);
});

// The pool's country sets the currency. As soon as one of the two is from elsewhere, the sum names
// its currency for both, since they share one text.
test.each<[guest: Country, host: Country, string]>([
  ['CA', 'CA', '$66.00'],
  ['US', 'CA', 'CAD $66.00'],
  ['CA', 'US', 'CAD $66.00'],
])('of Canadian dollars, a guest from %s and a host from %s read "%s"', (guest, host, sum) => {
  const { world } = createMarketplace({ now: NOW });
  listingById(world, POOL).address.country = 'CA';
  userById(world, GUEST).country = guest;
  userById(world, HOST).country = host;
  const booking = world.bookings.find(({ guestId, listingId }) => guestId === GUEST && listingId === POOL);
  if (!booking) throw new Error('The demo guest has never been there.');
  // The sum is in cents, so 6600 reads $66.00. `as const` keeps `kind` and `by` as the literals
  // that `Step` asks for.
  const step = { kind: 'FullRefundMessage', by: 'host', at: NOW, refunded: 6600 } as const;
  // Given a string, `toMatch` looks for it as it is, so the dollar sign and the dots need no
  // escaping.
  expect(describeStep(world, booking, step).text).toMatch(`Maya gets back ${sum}.`);
});
