/*
 * Tests a guest's question to a host, and the special offers that can follow it, by sending
 * GraphQL operations to a marketplace and then checking both the answers and the world's own
 * records. Most tests start from `openDoor`, whose `inquire` sends a valid question with the given
 * fields laid over it. The booking that a question makes is found as the last of `world.bookings`,
 * so it has to be picked up before another one is added.
 */
import { specialOffersOf } from '../booking/specialOffers';
import { type Booking, BookingStatus } from '../data/Booking';
import { isOffered } from '../data/Listing';
import { bookingById, demoUser, listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { hostPassById } from '../passes/heldPasses';

const INQUIRE = `mutation ($data: BookingInquiryInput!) {
  bookingInquiry(data: $data) { message { message } }
}`;

/**
 * The clock stands at 10:00 on 4 July 2031, seven hours behind UTC, and the tests' days lie around
 * it. `data` is spread last into the variables, so a test can replace any field, even `pool_id`;
 * an empty object asks without naming a day.
 */
function openDoor() {
  const marketplace = createMarketplace({ now: new Date('2031-07-04T10:00-07:00') });
  const { world } = marketplace;
  const ownGarden = demoUser(world, 'host').selectedListingId;
  const inquire = (data: object, as: 'guest' | 'host' = 'guest') =>
    ask(marketplace, INQUIRE, {
      token: marketplace.signIn(as),
      variables: { data: { pool_id: ownGarden, message: ' Is there shade? ', adult_guests: 2, ...data } },
    });
  return { marketplace, world, inquire };
}

test('a question reaches the host, and takes no hours', async () => {
  const { world, inquire } = openDoor();
  await inquire({ date: '2031-07-08' });
  const booking = world.bookings.at(-1);
  await inquire({});
  // The text was sent with spaces around it, so finding it by the bare words also shows that it
  // was trimmed. The dated and the undated question must land in one room.
  const [first, second] = messagesOf(world).filter(({ text }) => text === 'Is there shade?');
  expect(second?.roomId).toBe(first?.roomId);

  expect(booking).toMatchObject({ status: BookingStatus.Empty, party: { adults: 2, pets: 0 } });
  // This reads the date in UTC, so the start has to lie between 17:00 on 7 July and 17:00 on 8
  // July by the clock of `openDoor`.
  expect(booking?.start.toISOString()).toMatch(/^2031-07-08/);
  const told = messagesOf(world).filter(({ bookingId }) => bookingId === booking?.id);
  const toHost = { receiverId: demoUser(world, 'host').id, readAt: null };
  // Order counts: the notice of the inquiry comes before the guest's own words, and the host has
  // yet to read either.
  expect(told).toMatchObject([
    { kind: 'BookingInquiryCreated', ...toHost },
    { text: 'Is there shade?', ...toHost },
  ]);
});

test('a question without a day names none to either side, until its host offers one', async () => {
  const { marketplace, world, inquire } = openDoor();
  // A request would go before the question.
  world.bookings = [];
  await inquire({});
  const { id = 0, listingId = 0 } = world.bookings.at(-1) ?? {};
  const [guest, host] = [demoUser(world, 'guest'), demoUser(world, 'host')];
  // Reads the booking in both places that show it beside a chat. `user_id` is the other person in
  // the chat, so it switches with the side that asks, and a page of one leaves just the first
  // conversation.
  const read = async (as: 'guest' | 'host') => {
    const query = `{
      getBookingForChat(data: { user_id: ${as === 'guest' ? host.id : guest.id} }) {
        booking { id start_datetime_utc end_datetime_utc } }
      conversationList(input: { page: 1, pageSize: 1, search: "" }) { ... on ConversationListResponse {
        conversationListItems { bookingForChat { bookingId startDateUtc localStartDate } } } }
    }`;
    return (await ask(marketplace, query, { token: marketplace.signIn(as) })).data;
  };
  // The two places tell a missing time differently: the chat gives an empty string, the
  // conversation list gives null.
  const about = (start: string, end: string, startDateUtc: string | null, localStartDate: string | null) => ({
    getBookingForChat: { booking: { id: `${id}`, start_datetime_utc: start, end_datetime_utc: end } },
    conversationList: {
      conversationListItems: [{ bookingForChat: { bookingId: `${id}`, startDateUtc, localStartDate } }],
    },
  });
  const undated = about('', '', null, null);
  expect([await read('guest'), await read('host')]).toEqual([undated, undated]);
  const told = messagesOf(world).find(({ bookingId }) => bookingId === id);
  expect(told?.text).toBe(`Maya asked about ${listingById(world, listingId).title}`);
  // The id is looked for with its quotes, so that 12 would not be found within "112".
  const listed = async () => {
    const query = '{ guestBookings(input: { count: 100, status: Upcoming }) { data { id } } }';
    const { data } = await ask(marketplace, query, { token: marketplace.signIn('guest') });
    return JSON.stringify(data).includes(`"${id}"`);
  };
  expect(await listed()).toBe(false);

  const offer = `mutation { createBookingSpecialOffer(data: { booking_id: ${id}, guest_user_id: ${guest.id},
    listing_id: ${listingId}, adult_guests: 2, special_offer_price: 90, start_datetime_utc: "2031-07-08T12:00-07:00",
    end_datetime_utc: "2031-07-08T14:00-07:00" }) { id } }`;
  await ask(marketplace, offer, { token: marketplace.signIn('host') });
  // 12:00 to 14:00 at seven hours behind UTC is 19:00 to 21:00 in UTC. `startDateUtc` is that same
  // instant, while `localStartDate` keeps the 12:00 of the offer and carries no zone.
  const [start, end] = ['2031-07-08 19:00:00', '2031-07-08 21:00:00'];
  expect(await read('guest')).toEqual(about(start, end, '2031-07-08T19:00:00.000Z', '2031-07-08T12:00:00'));
  expect(await listed()).toBe(true);
});

test('a question about a day names no hours', async () => {
  const { marketplace, world, inquire } = openDoor();
  // A request would go before the question.
  world.bookings = [];
  await inquire({ date: '2031-07-09' });
  const query = `{ getBookingForChat(data: { user_id: ${demoUser(world, 'guest').id} }) {
    booking { start_datetime_utc end_datetime_utc } } }`;
  const { data } = await ask(marketplace, query, { token: marketplace.signIn('host') });
  // The pattern holds the start to its day and leaves the time open; the empty end is what tells a
  // reader that no hours were named.
  const start = expect.stringMatching(/^2031-07-09/);
  expect(data).toEqual({
    getBookingForChat: { booking: { start_datetime_utc: start, end_datetime_utc: '' } },
  });
});

// Each row spoils one thing in an otherwise valid question: a blank text, no adults, a day before
// the clock's 4 July, and an end one hour before its start.
test.each<[object, RegExp]>([
  [{ message: '  ' }, /Write a message/],
  [{ adult_guests: 0 }, /adult/],
  [{ date: '2031-07-03' }, /over/],
  [{ start_datetime: '2031-07-08T15:00-07:00', end_datetime: '2031-07-08T14:00-07:00' }, /after the start/],
])('a question with %j is refused', async (data, message) => {
  const { world, inquire } = openDoor();
  // Both counts are taken, since a refused question may leave neither a booking nor a message
  // behind.
  const before = [world.bookings.length, messagesOf(world).length];
  expect((await inquire(data)).error).toMatch(message);
  expect([world.bookings.length, messagesOf(world).length]).toEqual(before);
});

test('an inquiry costs what its guest would pay, with a code and a pass that it leaves for the booking', async () => {
  const { marketplace, world, inquire } = openDoor();
  const guest = demoUser(world, 'guest');
  const pass = world.guestPasses.find(({ guestId }) => guestId === guest.id);
  // The guest's pass decides the pool: the court is the listing that pass belongs to, so that the
  // code and the pass can both count there.
  const court = listingById(world, hostPassById(world, pass?.passId ?? 0).listingId);
  // One redemption is allowed and none is used yet, so the code lasts exactly until a booking
  // takes it.
  const once = { maxRedemptions: 1, timesRedeemed: 0, redeemBy: new Date('2031-08-01') };
  court.featuredPromo = { id: 900, code: 'SUN', percentOff: 20, ...once };
  court.instantUpTo = 10;
  const ask4Hours = async (day: string) => {
    const times = { start_datetime: `${day}T10:00-07:00`, end_datetime: `${day}T14:00-07:00` };
    expect((await inquire({ pool_id: court.id, ...times })).error).toBeUndefined();
    return bookingById(world, world.bookings.at(-1)?.id ?? 0);
  };
  // Weekday cuts are left out, since the test asks about several days and they have no bearing on
  // it. What remains keeps the order of `cuts`.
  const cutsOf = ({ price }: Booking) => price.cuts.flatMap(({ kind }) => (kind === 'weekday' ? [] : kind));

  // The first question is there to be followed by another: if asking used up the code, the second
  // would show the pass alone.
  await ask4Hours('2031-07-08');
  const { id, price } = await ask4Hours('2031-07-11');
  expect(cutsOf(bookingById(world, id))).toEqual(['promo', 'pass']);
  const data = `{ pool_id: ${court.id}, booking_id: ${id}, adult_guests: 2, date: "2031-07-11", from: "10:00",
    to: "14:00", payment_source_id: "card_1_visa", promo_code: "SUN", guest_pass_id: ${pass?.id} }`;
  const query = `mutation { bookPool(data: ${data}) { message booking { reservation_price } } }`;
  // `subtotal` is in hundredths of what the API gives, hence the division. Booking with the same
  // code and pass has to cost what the question was quoted.
  expect((await ask(marketplace, query, { token: marketplace.signIn('guest') })).data).toEqual({
    bookPool: { message: null, booking: { reservation_price: price.subtotal / 100 } },
  });
  // The booking has taken the code's single redemption, so a further question is left with the
  // pass.
  expect(cutsOf(await ask4Hours('2031-07-14'))).toEqual(['pass']);
});

test('nobody asks themselves, or a host who has blocked them', async () => {
  const { world, inquire } = openDoor();
  expect((await inquire({}, 'host')).error).toMatch(/your own/);
  // The block stands on the host's list and still stops the guest, who is the one writing.
  demoUser(world, 'host').blockedUserIds = [demoUser(world, 'guest').id];
  expect((await inquire({})).error).toMatch(/can't write/);
});

test('a special offer can be turned down once, by its guest', async () => {
  const { marketplace, world } = openDoor();
  const [offer] = specialOffersOf(world);
  const { listingId } = bookingById(world, offer?.bookingId ?? 0);
  // The demo host is made owner of the offer's listing, so the refusal below meets someone who has
  // a part in the offer but is not its guest.
  listingById(world, listingId).hostId = demoUser(world, 'host').id;
  const decline = async (as: 'guest' | 'host') => {
    const query = `mutation { declineBookingSpecialOffer(data: { booking_id: ${offer?.bookingId} }) }`;
    return (await ask(marketplace, query, { token: marketplace.signIn(as) })).error;
  };
  expect(await decline('host')).toMatch(/no longer open/);
  // A refused try must leave the offer open, or the guest's own answer after it would fail too.
  expect(offer?.state).toBe('open');
  // Array elements are evaluated from left to right, so `state` is read after the guest's answer
  // has gone through.
  expect([await decline('guest'), offer?.state]).toEqual([undefined, 'declined']);
  expect(await decline('guest')).toMatch(/no longer open/);
});

// The numbers are the days from offer to visit and the days the offer stays open, which is the
// lesser of three and the first number: 4 gives 3, and 2 gives 2.
test.each([
  ['after three days', 4, 3],
  ['when its visit begins', 2, 2],
])('a special offer ends %s', async (_, daysToVisit, daysOpen) => {
  let now = new Date('2031-07-04T10:00-07:00');
  // The clock is given as a function, so that a new value of `now` moves the time of this same
  // marketplace.
  const marketplace = createMarketplace({ now: () => now });
  const [offer] = specialOffersOf(marketplace.world);
  if (!offer) throw new Error('There is no offer.');
  bookingById(marketplace.world, offer.bookingId).start = shifted(offer.createdAt, daysToVisit * DAY);
  const read = async () => {
    const query = `{ bookingSpecialOffer(booking_id: ${offer.bookingId}) { status } }`;
    return (await ask(marketplace, query, { token: marketplace.signIn('guest') })).data;
  };
  // This is the last moment at which the offer still stands; one step later, at exactly `daysOpen`
  // days, it has expired.
  now = shifted(offer.createdAt, daysOpen * DAY - 1);
  expect(await read()).toEqual({ bookingSpecialOffer: { status: 'Pending' } });
  now = shifted(now, 1);
  expect(await read()).toEqual({ bookingSpecialOffer: { status: 'Expired' } });
});

test('a host’s later offer takes the place of the former, and is booked at its price', async () => {
  const { marketplace, world, inquire } = openDoor();
  const day = { start_datetime: '2031-07-08T12:00-07:00', end_datetime: '2031-07-08T14:00-07:00' };
  await inquire(day);
  const booking_id = world.bookings.at(-1)?.id;
  const listing_id = demoUser(world, 'host').selectedListingId;
  // `change` is spread last and so can replace any default, even `booking_id` with undefined. The
  // result is the answer or else the error, which lets one helper serve both the refusals and the
  // successes.
  const offer = async (change: object, as: 'guest' | 'host' = 'host') => {
    const query = `mutation ($data: CreateBookingSpecialOfferInput!) {
      answer: createBookingSpecialOffer(data: $data) {
        status premiumAmenities { pool_premium_amenity_id } } }`;
    const times = { start_datetime_utc: day.start_datetime, end_datetime_utc: day.end_datetime };
    const data = { guest_user_id: 1, listing_id, booking_id, adult_guests: 2, ...times, ...change };
    const token = marketplace.signIn(as);
    const { data: given, error } = await ask<{ answer: object }>(marketplace, query, {
      token,
      variables: { data },
    });
    return given?.answer ?? error;
  };
  expect(await offer({ special_offer_price: 1, guest_user_id: 2 }, 'guest')).toMatch('Listing not');
  const over = { start_datetime_utc: '2031-07-03T12:00-07:00', end_datetime_utc: '2031-07-03T14:00-07:00' };
  expect(await offer({ special_offer_price: 0 })).toMatch('above 0');
  expect(await offer({ special_offer_price: 90, ...over })).toMatch('already begun');
  expect(await offer({ special_offer_price: 90, adult_guests: 0 })).toMatch('adult');
  const { amenities } = listingById(world, listing_id ?? 0);
  const paid = amenities.find((extra) => isOffered(extra) && extra.price > 0);
  const free = amenities.filter((extra) => isOffered(extra) && extra.price === 0).slice(0, 2);
  // Filtering the whole list, rather than joining `paid` to `free`, keeps the listing's own order,
  // in which the answer is expected to return them.
  const extras = amenities.filter((extra) => extra === paid || free.includes(extra)).map(({ id }) => `${id}`);
  // The steps below need one paid extra and two free ones, so a listing with fewer would stop the
  // test here.
  expect(extras).toHaveLength(3);
  for (const special_offer_price of [90, 70])
    expect(await offer({ special_offer_price, premium_amenity_ids: extras })).toEqual({
      status: 'Pending',
      premiumAmenities: extras.map((id) => ({ pool_premium_amenity_id: id })),
    });

  // Its price is the host's to name.
  const summary = `{ pricingSummary(data: { booking_id: ${booking_id}, special_offer_price: 1 }) { subtotal } }`;
  // The guest sends 1, but gets the 70 of the latest offer, and not the 90 that it replaced.
  expect((await ask(marketplace, summary, { token: marketplace.signIn('guest') })).data).toEqual({
    pricingSummary: { subtotal: 70 },
  });

  // What was offered for nothing stays so.
  Object.assign(free[0] ?? {}, { price: 2000 });
  // After the offer was made, one free extra has come to cost 2000 and the other is switched off.
  // Neither may raise the price of 70 or stop the booking.
  Object.assign(free[1] ?? {}, { enabled: false });
  const data = `{ pool_id: ${listing_id}, booking_id: ${booking_id}, adult_guests: 2, date: "2031-07-08",
    from: "12:00", to: "14:00", payment_source_id: "card_1_visa", use_premium_amenities: [${extras}] }`;
  const query = `mutation { bookPool(data: ${data}) { status message booking { reservation_price } } }`;
  expect((await ask(marketplace, query, { token: marketplace.signIn('guest') })).data).toEqual({
    bookPool: { status: 'BOOKING_SUCCESSFUL', message: null, booking: { reservation_price: 70 } },
  });
  // All three extras were sent along, yet just the paid one is recorded on the booking.
  expect(bookingById(world, booking_id ?? 0).amenityIds).toEqual([paid?.id]);
  // With its id, the booking itself is past taking offers; without one, the offer fails because
  // its hours are taken.
  expect(await offer({ special_offer_price: 60 })).toMatch('no longer open');
  expect(await offer({ special_offer_price: 60, booking_id: undefined })).toMatch('already booked');
  const offers = specialOffersOf(world).filter(({ bookingId }) => bookingId === booking_id);
  // The 90 was withdrawn in favour of the 70, which was then booked. Having two entries also shows
  // that the refused tries left no offer on this booking.
  expect(offers.map(({ state }) => state)).toEqual(['withdrawn', 'booked']);
});
