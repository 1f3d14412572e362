/*
 * Follows what a host's block does to a guest's bookings, passes and cancellation terms. The first
 * two tests share `openPool`, whose clock is a variable that `wait` moves on, and compare what the
 * guest can do before and after `block`. The third has a marketplace of its own, blocks through
 * the mutation and compares five visits by their place in a list.
 */
import { changePolicy } from '../booking/changePolicy';
import { policyOf } from '../booking/planRefund';
import { BookingStatus } from '../data/Booking';
import { demoUser, listingById, listingsOfHost } from '../data/lookups';
import { cancellationPolicies } from '../data/tables/policies';
import { DAY, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const BUY = `mutation ($input: PurchasePassInput!) { answer: purchasePass(input: $input) {
  __typename ... on GuestPass { id } } }`;

/** The demo guest, at the demo host's pool. */
function openPool() {
  // The marketplace gets a function instead of a date, so that a new `now` set by `wait` reaches
  // it.
  let now = new Date('2027-06-21T19:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const pass = world.passes.find(({ listingId, state }) => listingId === 1 && state === 'ACTIVE');
  // Only `data` is passed on, so a request that fails with an error shows up as a missing answer,
  // without its reason.
  const send = async (query: string, input = {}) =>
    (
      await ask<{ answer: { __typename: string; id?: string; status?: string; message?: string } }>(
        marketplace,
        query,
        { token: marketplace.signIn('guest'), variables: { input } },
      )
    ).data?.answer;
  return {
    world,
    guest,
    send,
    readAs: async (as: 'guest' | 'host', query: string) =>
      (await ask<{ answer: unknown }>(marketplace, query, { token: marketplace.signIn(as) })).data?.answer,
    buyPass: () => send(BUY, { passId: `${pass?.id}`, paymentSourceId: 'card_1_visa' }),
    // Writes into the host's list directly, where the last test sends `blockUser`.
    block: () => demoUser(world, 'host').blockedUserIds.push(guest.id),
    // Looked up anew at each call, with the latest purchase winning, so a test sees the pass as it
    // is by then.
    pass: () =>
      world.guestPasses.findLast(({ guestId, passId }) => guestId === guest.id && passId === pass?.id),
    // Moving the clock does nothing by itself. The small request after it gives the marketplace an
    // occasion to work at the new time.
    async wait(time: number) {
      now = shifted(now, time);
      await send('{ answer: meQuery { __typename } }');
    },
  };
}

test('who is blocked can’t change what they have booked, but can still call it off, in no words to the host', async () => {
  const { world, guest, send, block, readAs } = openPool();
  // It has to be at a space of the host whose list `block` writes to, and still ahead, or there
  // would be nothing to change or call off.
  const booking = world.bookings.find(
    ({ guestId, listingId, status, start }) =>
      guestId === guest.id &&
      listingById(world, listingId).hostId === 2 &&
      status === BookingStatus.Confirmed &&
      start > world.createdAt,
  );
  // With null this asks about a new booking, with an id about moving that one.
  const freeDay = async (changed: number | null = null) =>
    readAs(
      'guest',
      `{ answer: dailyListingAvailabilitySummary(input: { listingId: ${booking?.listingId}, ignoreBookingId: ${changed},
        from: "2027-06-22", to: "2027-06-30", offset: "-07:00" }) {
          ... on GetDailyListingAvailabilitySummaryResponse { nextAvailableDay } } }`,
    );
  const free = { nextAvailableDay: expect.any(String) };
  // Asked before the block as well, so that the null below comes from the block and not from a
  // full calendar.
  expect(await freeDay()).toEqual(free);
  block();
  // Nobody chooses day, hours and party for nothing.
  expect([await freeDay(), await freeDay(booking?.id)]).toEqual([{ nextAvailableDay: null }, free]);
  // `booking` is the world's own object, so its state is kept as text. Comparing the object with
  // itself would pass whatever had changed.
  const before = JSON.stringify(booking);
  const edit = `mutation { answer: editBooking(data: { booking_id: ${booking?.id}, adult_guests: 1 }) { status message } }`;
  expect(await send(edit)).toEqual({
    status: 'EDIT_BOOKING_FAILED',
    message: "This booking can't be changed at the moment.",
  });
  expect(JSON.stringify(booking)).toBe(before);
  await send(
    `mutation { answer: cancelReservation(data: { booking_id: ${booking?.id}, cancel_reason: "", cancel_reason_message: "Call me!" }) { status } }`,
  );
  expect(booking?.status).toBe(BookingStatus.Cancelled);
  const words = `{ answer: reservationDetails(id: ${booking?.id}) { cancel_chat_message } }`;
  expect(await readAs('guest', words)).toEqual({ cancel_chat_message: 'Call me!' });
  expect(await readAs('host', words)).toEqual({ cancel_chat_message: null });
});

test('who is blocked buys no pass, and pays for no further month of theirs', async () => {
  const { buyPass, block, pass, wait } = openPool();
  await buyPass();
  const end = pass()?.end;
  block();
  // Forty days outlast the month that was paid for, so a renewal would show as a later `end` and
  // an entry in `pastMonths`.
  await wait(40 * DAY);
  expect(pass()).toMatchObject({ end, autoRenew: false, pastMonths: [] });
  expect((await buyPass())?.__typename).not.toBe('GuestPass');
});

test('who is blocked can cancel until the start at each space of that host, whatever its policy becomes, and nowhere else', async () => {
  const marketplace = createMarketplace();
  const { world } = marketplace;
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  const [pool, court] = listingsOfHost(world, host.id);
  const elsewhere = world.listings.find(({ hostId }) => hostId !== host.id);
  if (!pool) throw new Error('The host has no pool.');
  const tomorrow = shifted(world.createdAt, DAY);
  const visit = { guestId: guest.id, listingId: pool.id, start: tomorrow, status: BookingStatus.Confirmed };
  // Each entry varies the same visit: not at all, at the host's second space, at another host's,
  // with a start one day before the world's creation, for another guest. The expectation goes by
  // position, so a case that the block should reach belongs among the first ones.
  const differences = [
    {},
    { listingId: court?.id },
    { listingId: elsewhere?.id },
    { start: shifted(tomorrow, -2 * DAY) },
    { guestId: host.id },
  ];
  const visits = world.bookings
    .slice(0, differences.length)
    .map((booking, index) => Object.assign(booking, visit, differences[index]));
  const hours = () => visits.map((each) => policyOf(world, each).hours);
  const before = hours();

  const block = `mutation { blockUser(data: { block_user_id: ${guest.id} }) { meUser { id } } }`;
  await ask(marketplace, block, { token: marketplace.signIn('host') });
  // The policy changes after the block, to show that the 0 hours hold against it and that the
  // other visits keep the hours they had.
  changePolicy(world, pool, cancellationPolicies.moderate);
  expect(hours()).toEqual([0, 0, ...before.slice(2)]);
});
