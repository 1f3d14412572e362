/*
 * Checks how friends join a booking by its link, what they and the host may see, and what the
 * guest earns by it. `openJoined` takes the side of somebody who came along and asks the
 * marketplace directly. `openOwn` takes the side of the guest who invites, and starts a real
 * server, because the link leads to a web page with a form. Both keep the clock in a variable that
 * `moveTo` sets, and `settle` must follow for the booking to be completed.
 */
import { ledgerOf } from '../booking/ledger';
import { bookingsJoinedBy } from '../booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../data/Booking';
import { bookingsOfGuest, demoUser, listingById, userById } from '../data/lookups';
import { HOUR, shifted } from '../data/time';
import { demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { type Sandbox, startSandbox } from '../startSandbox';

const NOW = new Date('2027-06-21T19:00:00Z');
/**
 * What the form is filled in with. Tests spread other fields over it to vary a single thing.
 */
const FRIEND = { firstName: 'Nora', lastName: 'Lind', email: 'nora@example.com', password: 'sunny day 1' };

const INVITES = `booking_invites { id accepted_at first_name attendeeUser { firstname email } }`;
/**
 * What has to stay between guest and host. The first test expects nothing but 0, null or an empty
 * list from all of these.
 */
const MONEY = `reservation_price reservation_price_total host_will_earn promocode { promo_code } guestPass { id }
  paymentBreakdown { amount } security_deposit { id } cancelRefund { cardRefundAmount } lifeguard { price }
  booking_special_offer { special_offer_price } edited_fields { reservation_price } upsold_pass_id
  cancel_reason_message cancel_chat_message`;

/** The demo guest has joined somebody else's. */
function openJoined() {
  // Read through a function, so a later `moveTo` counts for the marketplace as well.
  let now = NOW;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const [booking] = bookingsJoinedBy(world, demoUser(world, 'guest'));
  if (!booking) throw new Error('The demo guest has joined no booking.');
  const token = marketplace.signIn('guest');
  const send = (query: string) => ask<{ answer: Record<string, unknown> }>(marketplace, query, { token });
  return { marketplace, world, booking, send, moveTo: (later: Date) => (now = later) };
}

test('who joined a booking is told where and with whom, but not what is between the guest and the host', async () => {
  const { booking, send, world } = openJoined();
  // Deposit, cancellation and service are filled in first, so that their empty answers come from
  // hiding them and not from there being none.
  booking.price.deposit = 10000;
  booking.cancellation = { by: 'guest', at: NOW, reason: 'Other', explanation: 'We have split up.' };
  booking.services = [{ id: 1, kind: 'lifeguard', providerId: 1, providerName: 'Ida', price: 9000 }];
  const { street } = listingById(world, booking.listingId).address;
  const { data } = await send(`{ answer: reservationDetails(id: ${booking.id}) {
    ${MONEY} ${INVITES} booking_invite_url poolPrivate { full_address } } }`);
  const { poolPrivate, booking_invites, booking_invite_url, ...money } = data?.answer ?? {};
  expect(poolPrivate).toEqual({ full_address: expect.stringContaining(street) });
  // Matching a list also fixes its length, so exactly one invite may be shown here.
  expect(booking_invites).toMatchObject([{ attendeeUser: { firstname: 'Maya', email: null } }]);
  expect(booking_invite_url).toMatch(/\/web\/join\?booking=\w{20}/);
  // `flat` makes empty lists vanish and would bring the entries of a filled one to light, where
  // they fail the comparison.
  expect(new Set(Object.values(money).flat())).toEqual(new Set([0, null]));
});

test.each([
  'cancelReservation(data: { booking_id: $id, cancel_reason: "" }) { status }',
  'checkInBooking(data: { booking_id: $id }) { status }',
  'removeBookingInvites(data: { booking_id: $id, booking_invite_ids: [] }) { booking { id } }',
  'editBooking(data: { booking_id: $id, adult_guests: 1 }) { status }',
])('who joined a booking can change nothing about it: %s', async (field) => {
  const { booking, send } = openJoined();
  const before = JSON.stringify(booking);
  const { data, error } = await send(`mutation { answer: ${field.replace('$id', `${booking.id}`)} }`);
  // Some of these refuse with an error and others with a status that says FAILED, so either will
  // do. The comparison after it proves that nothing was changed.
  expect(error ?? JSON.stringify(data)).toMatch(/couldn't find this reservation|FAILED/);
  expect(JSON.stringify(booking)).toBe(before);
});

test('who came along reviews the stay, once, under their own name', async () => {
  const { marketplace, booking, send, moveTo, world } = openJoined();
  // The stay has to be over and settled before a review is accepted, so the clock moves first.
  moveTo(shifted(booking.end, HOUR));
  marketplace.settle();
  const review = async () => {
    const data = `{ booking_id: ${booking.id}, rating: 5, comment: "Warm" }`;
    return (await send(`mutation { answer: reviewPool(data: ${data}) { status } }`)).data?.answer.status;
  };
  // The two calls run one after the other, so the second meets the review that the first has
  // written.
  expect([await review(), await review()]).toEqual(['REVIEW_SUCCESSFUL', 'REVIEW_FAILED']);
  const [written] = world.reviews.filter(
    ({ bookingId, about }) => bookingId === booking.id && about === 'listing',
  );
  expect(written?.authorId).toBe(demoUser(world, 'guest').id);

  const query = `{ answer: reservationDetails(id: ${booking.id}) { swimmer_review } }`;
  expect((await send(query)).data?.answer.swimmer_review).toBe(`${written?.id}`);
});

// Left open by a test that fails, it would keep the whole run from ending.
let opened: Sandbox | undefined;
// Clearing the variable keeps a server from being closed again after a later test that opens none.
afterEach(async () => {
  await opened?.close();
  opened = undefined;
});

/** The demo guest's own, with a phone that opens its link. */
async function openOwn(change: Partial<Booking> = {}) {
  let now = NOW;
  // Port 0 lets the system choose a free one, and `sandbox.url` tells which.
  const sandbox = await startSandbox({ port: 0, now: () => now });
  // Kept before anything below can throw, so that the server is closed even when the set-up fails.
  opened = sandbox;
  const { marketplace } = sandbox;
  const { world } = marketplace;
  const booking = bookingsOfGuest(world, demoUser(world, 'guest').id).find(
    ({ status, start }) => status === BookingStatus.Confirmed && start > shifted(NOW, 24 * HOUR),
  );
  if (!booking) throw new Error('The demo guest has no booking.');
  // Five adults are the guest, the three invites that the booking starts with and one free place.
  Object.assign(booking, { party: { adults: 5, children: 0, infants: 0, pets: 0 } });
  const token = marketplace.signIn('guest');
  const read = async () => {
    const query = `{ answer: reservationDetails(id: ${booking.id}) { ${INVITES} booking_invite_url } }`;
    const { data } = await ask<{ answer: Answer }>(marketplace, query, { token });
    return data?.answer as Answer;
  };
  // A JSON list of strings is also a valid list in GraphQL, so the ids can go straight into the
  // query.
  const remove = (invites: Answer['booking_invites']) => {
    const ids = JSON.stringify(invites.map(({ id }) => id));
    const data = `{ booking_id: ${booking.id}, booking_invite_ids: ${ids} }`;
    return ask(marketplace, `mutation { removeBookingInvites(data: ${data}) { booking { id } } }`, { token });
  };
  // The link is read before `change` is applied, so a booking that is off or over gets opened by a
  // link from the time when it was on.
  const firstLink = (await read()).booking_invite_url;
  Object.assign(booking, change);
  // Path and query are taken from the link and sent to this test's own server. With fields the
  // form is posted, without them the page is merely fetched. By default it is the first link, even
  // after a newer one exists.
  const open = async (fields?: Record<string, string>, link = firstLink) => {
    const { pathname, search } = new URL(link);
    const answer = await fetch(
      `${sandbox.url}${pathname}${search}`,
      fields && { method: 'POST', body: new URLSearchParams(fields) },
    );
    return { status: answer.status, page: await answer.text() };
  };
  return { marketplace, world, booking, read, remove, open, moveTo: (later: Date) => (now = later) };
}

type Answer = {
  booking_invite_url: string;
  booking_invites: { id: string; accepted_at: string | null; attendeeUser: { email: string } | null }[];
};

test('friends join until the party is full, and a place is kept for who decides later', async () => {
  const { world, booking, read, remove, open } = await openOwn();
  const seeded = (await read()).booking_invites;
  // Two have joined and one hasn't decided, which still takes up a place.
  expect(seeded.map(({ accepted_at }) => !!accepted_at)).toEqual([true, true, false]);

  // Deciding later takes the fifth and last place, so the next friend has to be refused.
  expect(await open({ ...FRIEND, answer: 'later' })).toMatchObject({ status: 200 });
  const stranger = { ...FRIEND, firstName: '<b>Olaf', email: 'olaf@example.com' };
  const refused = await open(stranger);
  expect([refused.status, refused.page]).toEqual([422, expect.stringContaining('This party is full')]);
  // The page shows the name that was typed, which must not turn into markup.
  expect(refused.page).not.toContain('<b>Olaf');
  // A refusal comes before any account is made.
  expect(world.users.some(({ email }) => email === stranger.email)).toBe(false);

  // Joining a second time is answered like the first and adds no second invite, as the single
  // entry below shows.
  expect([(await open(FRIEND)).status, (await open(FRIEND)).status]).toEqual([200, 200]);
  const invites = (await read()).booking_invites;
  expect(invites.slice(3)).toEqual([
    expect.objectContaining({ attendeeUser: { firstname: 'Nora', email: FRIEND.email } }),
  ]);
  const nora = world.users.find(({ email }) => email === FRIEND.email);
  // The new account starts with a credit of 1000 and lists this booking among those it has joined.
  expect([nora?.credit, nora && bookingsJoinedBy(world, nora)]).toEqual([1000, [booking]]);

  await remove(invites.slice(3));
  // Removal takes the booking from the friend's list too, and leaves the earlier invites as they
  // were.
  expect([(await read()).booking_invites, nora && bookingsJoinedBy(world, nora)]).toEqual([seeded, []]);
});

test('who was removed comes back by a new link only, and everybody else by any', async () => {
  const { booking, read, remove, open } = await openOwn();
  // Room enough for everybody, so that no refusal below is due to a full party.
  booking.party.adults = 9;
  const olaf = { ...FRIEND, email: 'olaf@example.com' };
  await open(olaf);
  await open(FRIEND);
  const noras = async () =>
    (await read()).booking_invites.filter(({ attendeeUser }) => attendeeUser?.email === FRIEND.email);
  const { booking_invite_url: firstLink, booking_invites } = await read();
  // This one never joined, and so the link stays as it is. Removing somebody who had joined gives
  // a new one further down.
  await remove(booking_invites.filter(({ accepted_at }) => !accepted_at));
  expect((await read()).booking_invite_url).toBe(firstLink);

  await remove(await noras());
  const { booking_invite_url: secondLink } = await read();
  // The old link is closed to the one who was removed, while the two after her still get in by it.
  expect(await open(FRIEND)).toEqual({ status: 422, page: expect.stringContaining('for a new link') });
  const stranger = { ...FRIEND, email: 'ida@example.com' };
  expect([(await open(olaf)).status, (await open(stranger)).status]).toEqual([200, 200]);

  expect((await open(FRIEND, secondLink)).status).toBe(200);
  expect(await noras()).toHaveLength(1);
  // The next removal closes both.
  await remove(await noras());
  // A link that once let her back in is no exception: after another removal she needs a third.
  expect([(await open(FRIEND)).status, (await open(FRIEND, secondLink)).status]).toEqual([422, 422]);
});

test('the host sees who comes, but not how to write to them, and can neither invite nor remove anybody', async () => {
  const { marketplace, booking, read } = await openOwn();
  const before = (await read()).booking_invites;
  const send = (query: string) =>
    ask<{ answer: Answer }>(marketplace, query, { token: marketplace.signIn('host') });
  // The answer isn't looked at. What counts is that the guest still reads the same invites.
  await send(`mutation { answer: removeBookingInvites(data: { booking_id: ${booking.id},
    booking_invite_ids: ["${before[0]?.id}"] }) { booking { id } } }`);
  expect((await read()).booking_invites).toEqual(before);

  const { data } = await send(
    `{ answer: reservationDetails(id: ${booking.id}) { ${INVITES} booking_invite_url } }`,
  );
  expect(data?.answer.booking_invite_url).toBeNull();
  expect(data?.answer.booking_invites[0]).toMatchObject({
    attendeeUser: { firstname: expect.any(String), email: null },
  });
});

const { guest, host, members } = demoAccounts;

// Each row gives the words on the page, the status, what is changed about the booking and what is
// changed on the form. A booking that is off or over answers 410, any other refusal 422. The
// apostrophe is written as `&#39;` because the page is compared as HTML. `end: NOW` also settles
// the edge: a booking that ends at this very instant is over.
test.each<[string, number, Partial<Booking>, object]>([
  ['This is your own booking', 422, {}, guest],
  ['You are the host here', 422, {}, host],
  ['with another password', 422, {}, { email: host.email }],
  ['You can&#39;t join this booking.', 422, {}, members.premium],
  ['first and last name', 422, {}, { lastName: ' ', answer: 'later' }],
  ['This booking is off', 410, { status: BookingStatus.Cancelled }, {}],
  ['This one is over', 410, { end: NOW }, {}],
])('nobody joins who can’t: "%s"', async (words, status, change, fields) => {
  const { world, booking, read, open } = await openOwn(change);
  // Blocks the premium member in every row, though it matters only where that member fills in the
  // form.
  userById(world, listingById(world, booking.listingId).hostId).blockedUserIds.push(
    demoUser(world, 'premium').id,
  );
  const before = (await read()).booking_invites;
  expect(await open({ ...FRIEND, ...fields })).toEqual({ status, page: expect.stringContaining(words) });
  // Not even a place kept for later may remain after a refusal, as the row with the blank last
  // name would otherwise leave one.
  expect((await read()).booking_invites).toEqual(before);
});

test('who signed up by phone joins once they have set a password as the page says', async () => {
  const { marketplace, world, open } = await openOwn();
  demoUser(world, 'premium').password = '';
  const asked = { ...FRIEND, email: members.premium.email };
  expect(await open(asked)).toEqual({ status: 422, page: expect.stringContaining('“Private info”') });

  const change = `mutation { updateProfile(new_password: "${FRIEND.password}") { id } }`;
  // `signIn` hands out a token without asking for a password, which is how this member can set
  // one. The same form then goes through unchanged.
  await ask(marketplace, change, { token: marketplace.signIn('premium') });
  expect((await open(asked)).status).toBe(200);
});

test.each<[Booking['invitesExperiment'], object[]]>([
  ['Test1', [{ amount: 1500, userId: 1 }]],
  ['Test2', []],
])('once all other adults have joined and the stay is over, a guest of %s gets %j', async (group, paid) => {
  const { marketplace, world, booking, read, open, moveTo } = await openOwn({
    invitesExperiment: group,
  });
  const rewards = () => ledgerOf(world).filter(({ purpose }) => purpose === 'invites');
  // Their account has another name than the one they have left.
  await open({ ...FRIEND, answer: 'later' });
  // The party is full by now: the guest, three invites and the place left for later. This form
  // still gets in, so it takes a place that was already kept.
  await open({ ...FRIEND, ...demoAccounts.members.premium });
  // Whoever has not joined gives way.
  booking.party.adults = 4;
  expect((await read()).booking_invites.map(({ accepted_at }) => !!accepted_at)).toEqual([true, true, true]);
  moveTo(shifted(booking.end, 2 * HOUR));
  // Settling twice shows that the reward is paid once only.
  marketplace.settle();
  marketplace.settle();
  expect([booking.status, rewards()]).toMatchObject([BookingStatus.Completed, paid]);
});

test('while an adult has not joined, the guest gets nothing', async () => {
  // The same group that is paid above, but of the four other adults only two have joined.
  const { marketplace, world, booking, moveTo } = await openOwn({ invitesExperiment: 'Test1' });
  moveTo(shifted(booking.end, 2 * HOUR));
  marketplace.settle();
  // Makes sure that the stay did end, or the empty ledger below would prove nothing.
  expect(booking.status).toBe(BookingStatus.Completed);
  expect(ledgerOf(world).filter(({ purpose }) => purpose === 'invites')).toEqual([]);
});
