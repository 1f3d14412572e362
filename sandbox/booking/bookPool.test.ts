/*
 * Books stays in a demo marketplace and checks what the guest is told, what is charged and what is
 * left behind. Each test opens a market of its own, bends its world to the case, and books through
 * it; the ledger and the guest's belongings then show whether money, credits or hours went astray.
 * The table of purchases serves several tests: it prepares a market and returns the matching input
 * for the price summary and for the booking. Time moves only when a test advances it, so that
 * deadlines can be met to the millisecond.
 */
import {
  bookOn,
  card,
  type Market,
  MONDAY,
  openMarket,
  POOL,
  priceOn,
  promo,
  wallet,
} from '../../testing/bookStays';
import { BookingStatus } from '../data/Booking';
import { isOffered } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import { DAY, dayIn, HOUR, instantIn, MINUTE, shifted } from '../data/time';
import { appHeaders, ask } from '../engine/ask';
import { messagesOf } from '../messages/Message';
import { ledgerOf } from './ledger';
import { settlePayment } from './paymentIntents';
import { specialOffersOf } from './specialOffers';

/** What is asked of the summary, and what is booked. */
const purchases: Record<string, (market: Market) => [summary: object, booking: object]> = {
  'a card': () => [{}, {}],
  // The summary and the booking have different names for the same wish, here and for promo codes
  // and extras.
  credits: () => [{ use_credits: true }, { useAward: true }],
  'a promo code': ({ pool }) => {
    // A copy, so that what one test does to the promo can't reach the next. The code is sent in
    // small letters here and in capitals elsewhere, and counts both times.
    pool.featuredPromo = { ...promo };
    return [{ promo_code_id: promo.id }, { promo_code: 'splash20' }];
  },
  extras: () => [{ pool_premium_amenity_ids: [5, 8] }, { use_premium_amenities: [5, 8] }],
  'a party with a deposit': ({ pool }) => {
    // Sixteen guests have to be booked at once. As a request, their money would be held and not
    // charged.
    pool.instantUpTo = 20;
    return [{ adult_guests: 16 }, { adult_guests: 16 }];
  },
  'a new pass': () => [{ upsell_pass_id: 2 }, { upsell_pass_id: 2 }],
  'the hours of a pass, and an hour more': ({ world, guest }) => {
    const held = world.guestPasses.find(({ guestId }) => guestId === guest.id);
    const pass = world.passes.find(({ id }) => id === held?.passId);
    if (!held || !pass) throw new Error('The demo guest holds no pass.');
    const listing = listingById(world, pass.listingId);
    // Counted in the listing's own time zone, since the visit has to begin at 10 there.
    const day = dayIn(listing.timeZone, MONDAY) + 2;
    const start = instantIn(listing.timeZone, day, 10);
    // One hour more than a visit with the pass may last, so that there is something left to
    // charge. With nothing to pay, the test below would fail at its check for a price above zero.
    const slot = { start, end: shifted(start, (pass.maxVisitHours + 1) * HOUR) };
    const paidWith = { guest_pass_id: held.id };
    return [
      { ...priceOn(listing, slot), ...paidWith },
      { ...bookOn(listing, slot), ...paidWith },
    ];
  },
  'a special offer': ({ world }) => {
    const [offer] = specialOffersOf(world);
    const inquiry = world.bookings.find(({ id }) => id === offer?.bookingId);
    if (!offer || !inquiry) throw new Error('The demo guest has no offer.');
    const listing = listingById(world, inquiry.listingId);
    // Booked under the id of the inquiry, for the party that it names, because the offer holds for
    // just that.
    const party = { adult_guests: inquiry.party.adults, booking_id: inquiry.id };
    return [
      { ...priceOn(listing, inquiry), ...party, special_offer_price: offer.price / 100 },
      // No pass is asked for its hours.
      { ...bookOn(listing, inquiry), ...party, guest_pass_id: 1 },
    ];
  },
};

test('a host hears once of a booking that needs no answer', async () => {
  const { marketplace, pool, book } = openMarket();
  // Keeps the host from being asked, so that the one piece of news is that of a finished booking.
  pool.instantUpTo = 20;
  const publish = jest.spyOn(marketplace.channels, 'publish');
  const { booking_id } = await book();
  expect(publish.mock.calls.filter(([, event]) => event.startsWith('booking'))).toEqual([
    ['private-reservation.2', 'booking.created.host', { booking_id }],
  ]);
});

test.each(Object.entries(purchases))(
  '%s: charged once, and what the summary said',
  async (_name, prepare) => {
    const market = openMarket();
    const [summary, booking] = prepare(market);
    const slot = { start: instantIn('America/Los_Angeles', dayIn('UTC', MONDAY) + 10, 10) };
    // What a purchase sets comes last and wins over the usual slot and party, as the pass and the
    // offer bring their own hours.
    const asked = {
      ...priceOn(market.pool, { ...slot, end: shifted(slot.start, 2 * HOUR) }),
      adult_guests: 2,
      ...summary,
    };
    // The summary speaks in dollars, the ledger in cents. Rounding takes away what the
    // multiplication leaves behind the point.
    const price = Math.round((await market.priceOf(asked)) * 100);
    expect(price).toBeGreaterThan(0);

    expect(await market.book({ ...card, ...booking })).toMatchObject({
      message: null,
      status: 'BOOKING_SUCCESSFUL',
    });
    // Asks again now and after a minute, which gives a second charge the time to turn up.
    await market.statusOf(null);
    market.advance(MINUTE);
    await market.statusOf(null);
    const charges = ledgerOf(market.world).filter(({ kind }) => kind === 'charge');
    // The list must have the same length, so two charges fail even if both are right. The hold of
    // a deposit is of another kind and was filtered out.
    expect(charges).toMatchObject([{ amount: price, paidWith: 'card_1_visa', userId: market.guest.id }]);
  },
);

/**
 * Each row names the words of the refusal, what is changed in an otherwise good booking, and what
 * is done to the market before. The usual visit is on July 1 from 10:00 to 12:00. Twenty adults
 * and one child make 21, one more than the pool takes, and from 10:00 to 18:00 is eight hours, too
 * long for the first visit of that pass.
 */
const refusals: [words: RegExp, data: object, prepare?: (market: Market) => void][] = [
  [
    /already have a pass/,
    { upsell_pass_id: 2 },
    ({ world, guest }) => holdPass(world, guest.id, { state: 'PENDING' }),
  ],
  [
    /your own space/,
    { pool_id: 3 },
    ({ world, guest }) => Object.assign(listingById(world, 3), { hostId: guest.id }),
  ],
  [/at the moment/, {}, ({ pool }) => Object.assign(pool, { status: 8 })],
  [/at the moment/, {}, ({ world, guest }) => demoUser(world, 'host').blockedUserIds.push(guest.id)],
  [/18 years/, {}, ({ guest }) => Object.assign(guest, { birthday: '2015-01-01' })],
  [/already begun/, { date: '2027-06-21' }],
  [/no longer free/, {}, ({ world }) => Object.assign(world.bookings[3] ?? {}, taken)],
  [/closed/, { from: '06:00', to: '09:00' }],
  [/notice/, {}, ({ pool }) => Object.assign(pool.availability, { noticeHours: 400 })],
  [/180 days ahead/, { date: '2028-07-01' }],
  [/shortest booking here is 3 hours/, {}, ({ pool }) => Object.assign(pool.availability, { minHours: 3 })],
  [/up to 20 guests/, { adult_guests: 20, children_guests: 1 }],
  [/Pets/, { pet_guests: 1 }],
  [/negative/, { children_guests: -1 }],
  [/no longer offered/, { use_premium_amenities: [2500] }],
  [/find this pass/, { guest_pass_id: 1 }],
  [/find this pass/, { guest_pass_id: 4 }],
  [
    /doesn't cover/,
    { guest_pass_id: 1, adult_guests: 2 },
    ({ world, guest }) => holdPass(world, guest.id, { hoursLeft: 0 }),
  ],
  [/don't know this promo/, { promo_code: 'NOPE' }],
  [
    /used up/,
    { promo_code: 'SPLASH20' },
    ({ pool }) => Object.assign(pool, { featuredPromo: { ...promo, maxRedemptions: 0 } }),
  ],
  [/no longer open/, { booking_id: 3 }],
  [/too long to start a pass/, { upsell_pass_id: 2, to: '18:00' }],
  [/saved cards/, { payment_source_id: 'card_2_visa' }],
  [/declined/, {}, ({ guest }) => Object.assign(guest.cards[0] ?? {}, { last4: '0002' })],
  [/expired/, {}, ({ guest }) => Object.assign(guest.cards[0] ?? {}, { expiryYear: 2020 })],
];
/**
 * From 11:00 to 13:00 in Los Angeles, which overlaps the last hour of the usual visit. The rows
 * above may use it before its definition, since they read it only when their test runs.
 */
const taken = {
  listingId: POOL,
  guestId: 77,
  status: BookingStatus.Confirmed,
  start: new Date('2027-07-01T18:00:00Z'),
  end: new Date('2027-07-01T20:00:00Z'),
};
/**
 * Turns the first pass of the world into one that this guest holds, for 30 days from Monday.
 * `change` is applied last, so it can make the pass pending or empty.
 */
function holdPass(world: Market['world'], guestId: number, change: Partial<GuestPass> = {}) {
  const running = { guestId, passId: 2, start: MONDAY, end: shifted(MONDAY, 30 * DAY), state: 'PAID' };
  Object.assign(world.guestPasses[0] ?? {}, running, change);
}

test.each(refusals.map(([words, data, prepare]) => ({ words, data, prepare })))(
  'refused with $words, and nothing is kept',
  async ({ words, data, prepare }) => {
    const market = openMarket();
    prepare?.(market);
    // Taken after the preparation, so that only what the booking itself does can make a
    // difference.
    const before = market.belongings();
    // Credits are asked for in every case, so that a refusal which had already spent them would be
    // noticed.
    const answer = await market.book({ ...card, useAward: true, ...data });
    expect(answer).toMatchObject({ message: expect.stringMatching(words), booking_id: null });
    // A refusal that speaks of a card has a status of its own, and its words decide which one is
    // expected here.
    expect(answer.status).toBe(/card/.test(answer.message ?? '') ? 'PAYMENT_FAILED' : 'BOOKING_FAILED');
    // No movements at all: a hold that was released again would fail as well.
    expect([market.belongings(), market.movements()]).toEqual([before, []]);
  },
);

test('an answer that is lost leaves one booking and one charge, however often it is asked again', async () => {
  const { marketplace, book, movements } = openMarket();
  // The booking is made and only its answer gets lost, so the second try meets the guest's own
  // booking.
  marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  await expect(book()).rejects.toThrow();
  expect(await book()).toMatchObject({
    status: 'BOOKING_FAILED',
    message: expect.stringContaining('already'),
  });
  // One charge for both tries: $120 for the two hours and $12 on top.
  expect(movements()).toEqual([['charge', 'booking', 13200]]);
});

// Such a payment has two steps: booking keeps the hours and takes the credits, and the money
// follows only when the payment is settled. Until then it can also be declined, given up or run
// out.
describe('a payment on the phone', () => {
  const everything = { ...wallet, useAward: true, promo_code: 'SPLASH20' };
  async function begin(data: object = everything) {
    const market = openMarket();
    market.pool.featuredPromo = { ...promo };
    const before = market.belongings();
    const answer = await market.book(data);
    expect(answer.status).toBe('WAITING_FOR_GOOGLE_APPLE_PAYMENT');
    // While the payment is open, its hours are taken: 11:00 to 13:00 shares an hour with it.
    expect((await market.book({ ...card, from: '11:00', to: '13:00' })).status).toBe('BOOKING_FAILED');
    // Plays the payment service. It answers whether the outcome counted, which only the first one
    // does.
    const settle = (outcome: 'approved' | 'declined') =>
      settlePayment(market.marketplace, answer.payment_client_secret ?? '', outcome, 'klarna');
    return { ...market, before, id: answer.booking_id, settle };
  }

  test('is charged when it is confirmed, once', async () => {
    const { id, settle, statusOf, giveUp, world } = await begin();
    // The credits are gone before the payment is settled, or they could be spent twice in the
    // meantime.
    expect(ledgerOf(world)).toMatchObject([{ kind: 'credit', amount: -2500 }]);
    expect([settle('approved'), settle('approved'), settle('declined')]).toEqual([true, false, false]);
    expect(await giveUp(id)).toEqual({ succeeded: false });
    expect(await statusOf(id)).toBe(BookingStatus.Confirmed);
    // From $120 the promo takes 20%, which leaves $96. With a tenth on top that is $105.60, and
    // less $25 of credits it is $80.60.
    expect(ledgerOf(world).slice(1)).toMatchObject([{ kind: 'charge', paidWith: 'klarna', amount: 8060 }]);
  });

  test.each<[string, (payment: Awaited<ReturnType<typeof begin>>) => unknown]>([
    ['declined', ({ settle }) => settle('declined')],
    ['given up', ({ giveUp, id }) => giveUp(id)],
    ['left alone for ten minutes', ({ advance }) => advance(10 * MINUTE)],
  ])('%s, leaves the hours free and the guest with all they had', async (_how, end) => {
    const payment = await begin();
    await end(payment);
    expect(await payment.statusOf(payment.id)).toBe(BookingStatus.PaymentFailed);
    // Credits and promo are back as they were before the booking began.
    expect(payment.belongings()).toEqual(payment.before);
    // An approval that comes too late must not charge for hours that are free again.
    expect(payment.settle('approved')).toBe(false);
    // Giving up what has already failed succeeds, so the app may ask for it in all three cases.
    expect(await payment.giveUp(payment.id)).toEqual({ succeeded: true });
    expect((await payment.book()).status).toBe('BOOKING_SUCCESSFUL');
  });

  test('that fails leaves a special offer open', async () => {
    const market = openMarket();
    const [, offered] = purchases['a special offer']?.(market) ?? [];
    const first = await market.book({ ...wallet, ...offered });
    await market.giveUp(first.booking_id);
    // An ordinary booking would end as a failed payment. This one goes back to being an offer, and
    // can be booked again under the same id.
    expect(await market.statusOf(first.booking_id)).toBe(BookingStatus.PreApproved);
    expect(await market.book({ ...card, ...offered })).toMatchObject({
      status: 'BOOKING_SUCCESSFUL',
      booking_id: first.booking_id,
      booking: { is_instant_book: true },
    });
  });
});

test('a special offer is for the time, the party and the extras that were asked about', async () => {
  const market = openMarket();
  const [offer] = specialOffersOf(market.world);
  const inquiry = market.world.bookings.find(({ id }) => id === offer?.bookingId);
  // Has to be set before the purchase is prepared, which copies the party from the inquiry. The
  // offer is then for two, and ten are too many.
  Object.assign(inquiry?.party ?? {}, { adults: 2 });
  const { amenities } = listingById(market.world, inquiry?.listingId ?? 0);
  const extra = amenities.find((each) => isOffered(each) && each.price > 0);
  const [, offered] = purchases['a special offer']?.(market) ?? [];
  // Each change is made alone to a booking that would otherwise go through, so that each is
  // refused for its own sake.
  for (const change of [{ adult_guests: 10 }, { date: '2027-07-03' }, { use_premium_amenities: [extra?.id] }])
    expect(await market.book({ ...card, ...offered, ...change })).toMatchObject({
      status: 'BOOKING_FAILED',
      message: expect.stringContaining('you asked about'),
    });
});

describe('who comes to an offered visit by another way than the chat', () => {
  const OFFERED = 'Your host has offered you this visit for less. You can book it in your chat.';

  /** Daniel offers Maya two hours of his pool, of which four can be there, with a paid extra. They cost $120 and $5. */
  async function openOffered(dollars: number) {
    const market = openMarket();
    market.pool.instantUpTo = 20;
    const [extra, other] = market.pool.amenities.filter((each) => isOffered(each) && each.price > 0);
    if (!extra || !other) throw new Error('The pool has no two paid extras.');
    // A flat price makes the sums below certain: $120 without the extra and $125 with it.
    Object.assign(extra, { price: 500, priceType: 'Flat' });
    const data = {
      guest_user_id: market.guest.id,
      listing_id: POOL,
      start_datetime_utc: '2027-07-01T17:00:00Z',
      end_datetime_utc: '2027-07-01T19:00:00Z',
      adult_guests: 4,
      premium_amenity_ids: [`${extra.id}`],
      special_offer_price: dollars,
    };
    const { error } = await ask(
      market.marketplace,
      'mutation ($data: CreateBookingSpecialOfferInput!) { createBookingSpecialOffer(data: $data) { id } }',
      { token: market.marketplace.signIn('host'), variables: { data } },
    );
    // Checked here because the rows that book as usual would also pass if there were no offer at
    // all.
    expect(error).toBeUndefined();
    return { ...market, extra, other };
  }
  type Offered = Awaited<ReturnType<typeof openOffered>>;

  // A guest is sent to the chat only if the offer is lower than the usual price and covers the
  // whole wish. At $119.99 against $120 it is, at $120 it is not, and with the extra $124.99 is
  // still below $125. A row without a message has been booked. `Object.assign` returns its target,
  // so `&& {}` makes the wish an empty one.
  test.each<[string, dollars: number, message: string | null, wish: (market: Offered) => object]>([
    ['is told that it costs less there', 119.99, OFFERED, () => ({})],
    ['books as usual what costs no more', 120, null, () => ({})],
    [
      'is told so with its extra, too',
      124.99,
      OFFERED,
      ({ extra }) => ({ use_premium_amenities: [extra.id] }),
    ],
    ['and with fewer guests', 90, OFFERED, () => ({ adult_guests: 1 })],
    [
      'and when the host is asked first',
      90,
      OFFERED,
      ({ pool }) => Object.assign(pool, { instantUpTo: 0 }) && {},
    ],
    [
      'and with an extra that has got a price since',
      90,
      OFFERED,
      ({ extra, world }) => {
        // The offer's booking is the newest one in the world. Without its extras it looks as if
        // the extra had cost nothing when the offer was made.
        Object.assign(world.bookings.at(-1) ?? {}, { amenityIds: [] });
        return { use_premium_amenities: [extra.id] };
      },
    ],
    ['books other hours as usual', 90, null, () => ({ to: '13:00' })],
    [
      'but not of a day that is paid as a whole',
      90,
      OFFERED,
      ({ pool }) => Object.assign(pool, { pricing: { scheme: 'DAILY', daily: 40_000 } }) && { to: '13:00' },
    ],
    ['books for more guests as usual', 90, null, () => ({ adult_guests: 5 })],
    ['books further extras as usual', 90, null, ({ other }) => ({ use_premium_amenities: [other.id] })],
    ['begins a pass with it as usual', 90, null, () => ({ upsell_pass_id: 2 })],
  ])('%s ($%d)', async (_who, dollars, message, wish) => {
    const market = await openOffered(dollars);
    expect(await market.book({ ...card, ...wish(market) })).toMatchObject({ message });
  });
});

test('a special offer stands, whatever its host has closed since', async () => {
  const market = openMarket();
  const [, offered] = purchases['a special offer']?.(market) ?? [];
  const inquiry = market.world.bookings.find(({ id }) => id === specialOffersOf(market.world)[0]?.bookingId);
  const listing = listingById(market.world, inquiry?.listingId ?? 0);
  // No day is open any more, and the notice is two weeks, though the visit may be closer.
  Object.assign(listing.availability, { days: [], noticeHours: 14 * 24 });
  listing.maxGuests = 1;
  const extra = listing.amenities.find((each) => isOffered(each) && each.price > 0);
  if (!inquiry || !extra) throw new Error('There is no extra to offer.');
  // The extra has to be part of the inquiry, as the offer covers no others. Only then is it
  // switched off, to show that the offer keeps it.
  inquiry.amenityIds = [extra.id];
  extra.enabled = false;
  const booking = { ...card, ...offered, use_premium_amenities: [extra.id] };
  expect(await market.book(booking)).toMatchObject({ status: 'BOOKING_SUCCESSFUL' });
});

describe('a request', () => {
  const request = { ...card, adult_guests: 11, useAward: true, host_message: 'Is there shade?' };

  test('holds the money, and gives it back when the host has not answered in a day', async () => {
    const { book, belongings, advance, statusOf, movements, world } = openMarket();
    const before = belongings();
    const { booking_id, booking } = await book(request);
    expect(booking).toEqual({ is_instant_book: false });
    expect(messagesOf(world).at(-1)).toMatchObject({ text: 'Is there shade?', receiverId: 2, readAt: null });
    // One millisecond before the day is over the host could still answer. The next one ends the
    // request.
    advance(DAY - 1);
    expect(await statusOf(booking_id)).toBe(BookingStatus.Pending);
    advance(1);
    expect(await statusOf(booking_id)).toBe(BookingStatus.Expired);
    // Eleven guests cost $198, and $25 of credits leave $173 to hold. Both come back, the hold by
    // a release and the credits by an entry of the opposite sign.
    expect(movements()).toEqual([
      ['credit', 'booking', -2500],
      ['hold', 'booking', 17300],
      ['release', 'booking', 17300],
      ['credit', 'booking', 2500],
    ]);
    // `held` is set to 0 on both sides and so left out, and everything else has to be as before.
    expect({ ...belongings(), held: 0 }).toEqual({ ...before, held: 0 });
  });

  test.each([
    ['is charged when the host says yes', 2, BookingStatus.Confirmed, 'charge'],
    ['for a party is declined where parties are not welcome', 3, BookingStatus.Declined, 'release'],
  ])('%s', async (_name, booking_reason_id, status, ending) => {
    const { book, advance, statusOf, pool, movements } = openMarket();
    // Gives the pool to another host than the demo one. The test sends no answer, and yet there is
    // one 20 seconds later.
    pool.hostId = 40;
    pool.rules.allows.parties = false;
    const { booking_id } = await book({ ...card, adult_guests: 11, booking_reason_id });
    expect(await statusOf(booking_id)).toBe(BookingStatus.Pending);
    // Far less than the day after which a request expires, so the status can only come from an
    // answer.
    advance(20_000);
    expect(await statusOf(booking_id)).toBe(status);
    expect(movements()).toEqual([
      ['hold', 'booking', 19800],
      [ending, 'booking', 19800],
    ]);
  });
});

// The yes is for July 1. On that day even a notice of 400 hours, more than 16 days, and a pool
// that books nobody at once don't stand in the way.
test.each([
  ['that day is confirmed at once, with any hours and party and no notice', '2027-07-01', 400, true],
  ['another day is asked for, and the yes stays', '2027-07-02', 0, false],
])('who has a yes to a day: %s', async (_, date, noticeHours, is_instant_book) => {
  const { book, world, guest, pool } = openMarket();
  pool.instantUpTo = 0;
  pool.availability.noticeHours = noticeHours;
  const inquiry = world.bookings.find(({ guestId }) => guestId === guest.id);
  // An evening that is the next day in Greenwich.
  const evening = { start: new Date('2027-07-02T02:00Z'), end: new Date('2027-07-02T04:00Z') };
  // 02:00 on July 2 in Greenwich is 19:00 on July 1 in Los Angeles. Were the day taken from UTC,
  // the two rows would change places.
  const status = BookingStatus.PreApproved;
  Object.assign(inquiry ?? {}, { ...evening, leftOpen: 'hours', listingId: POOL, status });
  // Takes away the special offers, so that the bare yes is what is tested.
  specialOffersOf(world).length = 0;
  const { booking, booking_id } = await book({ ...card, date, adult_guests: 4, booking_id: inquiry?.id });
  // With the yes, the booking takes over the id of the inquiry. A request for another day gets its
  // own.
  expect([booking, booking_id === inquiry?.id]).toEqual([{ is_instant_book }, is_instant_book]);
  // Looks for the very object and not for its id: the confirmed booking has replaced the inquiry,
  // while the request stands beside it.
  expect(world.bookings.includes(inquiry as never)).toBe(!is_instant_book);
});

test('a deposit is held from the booking until a day after the visit', async () => {
  const { book, pool, advance, statusOf, movements } = openMarket();
  pool.instantUpTo = 20;
  await book({ ...card, adult_guests: 16 });
  // The visit ends ten days after the market opens, and the deposit stays for one day more. One
  // millisecond earlier it must still be held.
  advance(11 * DAY - 1);
  await statusOf(null);
  // The first movement is left out, as it is the payment for the visit.
  expect(movements().slice(1)).toEqual([['hold', 'deposit', 15000]]);
  advance(1);
  await statusOf(null);
  expect(movements().at(-1)).toEqual(['release', 'deposit', 15000]);
});

// 2 hours at $60, less 40%, with the fee. A month costs 8 hours at $75, less 40%, with the fee.
test('a partner has the host asked, and learns the answers of its survey', async () => {
  const { book, world, guest } = openMarket();
  // Picks a roof that does book some guests at once, so that having to ask is not simply its
  // setting.
  const roof = world.listings.find(({ type, instantUpTo }) => type === 'roofDeck' && instantUpTo > 1);
  const survey_response = { song: 'Golden Hour' };
  const evening = { pool_id: roof?.id, date: '2027-07-02', from: '15:00', to: '17:00', survey_response };
  expect((await book({ ...card, ...evening })).booking).toEqual({ is_instant_book: false });
  expect(world.bookings.at(-1)).toMatchObject({ guestId: guest.id, surveyAnswers: survey_response });
});

test('the app names how a guest is asked to invite the others, unless a group is set', async () => {
  const { marketplace } = openMarket();
  // The day is a parameter because the second booking needs hours that the first has not taken.
  const experimentOn = async (day: number) => {
    const data = `{ pool_id: 1, date: "2027-07-0${day}", from: "10:00", to: "12:00", adult_guests: 4, payment_source_id: "card_1_mc" }`;
    const query = `mutation { bookPool(data: ${data}) {
      booking { booking_invites_experiment booking_invites_exp_cap_amount } } }`;
    // Sent through `answer` to add a header of its own. Its name is in capitals here and is read
    // in small letters.
    const headers = {
      ...appHeaders,
      authorization: `Bearer ${marketplace.signIn('guest')}`,
      'X-STATSIG': '{"booking_invites_exp":"test_three"}',
    };
    const { body } = await marketplace.answer({ region: 'us', headers, body: { query } });
    return (body as { data: { bookPool: { booking: object } } }).data.bookPool.booking;
  };
  // Four adults are three besides the guest, and at 500 cents each that makes $15.
  expect(await experimentOn(1)).toEqual({
    booking_invites_experiment: 'Test3',
    booking_invites_exp_cap_amount: 15,
  });
  // The header still says the same, so the different answer on the second day comes from the group
  // alone.
  marketplace.setGroup('booking_invites_test1', 'guest');
  expect(await experimentOn(2)).toMatchObject({ booking_invites_experiment: 'Test1' });
});
