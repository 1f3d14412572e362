import { type Booking, BookingStatus } from '../data/Booking';
import { isOffered, type Listing, type PromoCode } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import type { GuestPass } from '../data/Pass';
import { clockText, DAY, dayIn, dayText, HOUR, hourIn, instantIn, MINUTE, shifted } from '../data/time';
import { appHeaders, ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { ledgerOf } from './ledger';
import { settlePayment } from './paymentIntents';
import { specialOffersOf } from './specialOffers';

const BOOK = `mutation bookPool($data: BookPoolInput!) { answer: bookPool(data: $data) {
  status message booking_id payment_client_secret booking { is_instant_book } } }`;
const PRICE = `query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { guest_price } }`;
const GIVE_UP = 'mutation ($id: Int!) { answer: failReservationPayment(id: $id) { succeeded } }';

interface Answer {
  status: string;
  message: string | null;
  booking_id: number | null;
  payment_client_secret: string | null;
  booking: { is_instant_book: boolean } | null;
}

// Monday noon in Los Angeles.
const MONDAY = new Date('2027-06-21T19:00:00Z');
const POOL = 1;
const card = { payment_source_id: 'card_1_visa' };
const wallet = { apple_google_pay: true };
const promo: PromoCode = {
  id: 900,
  code: 'SPLASH20',
  percentOff: 20,
  text: 'For the holiday',
  redeemBy: shifted(MONDAY, 30 * DAY),
  maxRedemptions: 5,
  timesRedeemed: 0,
};

function openMarket() {
  let now = MONDAY;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const token = marketplace.signIn('guest');
  const send = async <Result>(query: string, variables: object) =>
    (await ask<{ answer: Result }>(marketplace, query, { token, variables: { ...variables } })).data?.answer;

  /** Ten days ahead, 10 to 12 with two adults, unless told otherwise. */
  const visit = { pool_id: POOL, date: '2027-07-01', from: '10:00', to: '12:00', adult_guests: 2 };
  return {
    marketplace,
    world,
    guest,
    pool: listingById(world, POOL),
    advance: (time: number) => {
      now = shifted(now, time);
    },
    book: async (data: object = card) => {
      const answer = await send<Answer>(BOOK, { data: { ...visit, ...data } });
      if (!answer) throw new Error('No answer.');
      return answer;
    },
    priceOf: async (data: object) =>
      (await send<{ guest_price: number }>(PRICE, { data }))?.guest_price ?? Number.NaN,
    giveUp: (id: number | null) => send<{ succeeded: boolean }>(GIVE_UP, { id }),
    /** Answers nothing by itself, but lets the marketplace do what is due. */
    statusOf: async (id: number | null) => {
      await send('{ answer: meQuery { id } }', {});
      return world.bookings.find((booking) => booking.id === id)?.status;
    },
    movements: () =>
      ledgerOf(world)
        .filter(({ userId }) => userId === guest.id)
        .map(({ kind, purpose, amount }) => [kind, purpose, amount]),
    /** What a booking that came to nothing must leave as it was. */
    belongings: () => ({
      credit: guest.credit,
      hours: world.guestPasses.map(({ hoursLeft }) => hoursLeft),
      passes: world.guestPasses.filter(({ state }) => state !== 'CANCELED').length,
      codes: listingById(world, POOL).featuredPromo?.timesRedeemed,
      held: world.bookings.filter(({ status }) => status !== BookingStatus.PaymentFailed).length,
    }),
  };
}
type Market = ReturnType<typeof openMarket>;

const priceOn = (listing: Listing, { start, end }: Pick<Booking, 'end' | 'start'>) => ({
  pool_id: listing.id,
  start_datetime: start.toISOString(),
  end_datetime: end.toISOString(),
});
const bookOn = ({ id, timeZone }: Listing, { start, end }: Pick<Booking, 'end' | 'start'>) => ({
  pool_id: id,
  date: dayText(dayIn(timeZone, start)),
  from: clockText(hourIn(timeZone, start)).slice(0, 5),
  to: clockText(hourIn(timeZone, end)).slice(0, 5),
});

/** What is asked of the summary, and what is booked. */
const purchases: Record<string, (market: Market) => [summary: object, booking: object]> = {
  'a card': () => [{}, {}],
  credits: () => [{ use_credits: true }, { useAward: true }],
  'a promo code': ({ pool }) => {
    pool.featuredPromo = { ...promo };
    return [{ promo_code_id: promo.id }, { promo_code: 'splash20' }];
  },
  extras: () => [{ pool_premium_amenity_ids: [5, 8] }, { use_premium_amenities: [5, 8] }],
  'a party with a deposit': ({ pool }) => {
    pool.instantUpTo = 20;
    return [{ adult_guests: 16 }, { adult_guests: 16 }];
  },
  'a new pass': () => [{ upsell_pass_id: 2 }, { upsell_pass_id: 2 }],
  'the hours of a pass, and an hour more': ({ world, guest }) => {
    const held = world.guestPasses.find(({ guestId }) => guestId === guest.id);
    const pass = world.passes.find(({ id }) => id === held?.passId);
    if (!held || !pass) throw new Error('The demo guest holds no pass.');
    const listing = listingById(world, pass.listingId);
    const day = dayIn(listing.timeZone, MONDAY) + 2;
    const start = instantIn(listing.timeZone, day, 10);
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
    const asked = {
      ...priceOn(market.pool, { ...slot, end: shifted(slot.start, 2 * HOUR) }),
      adult_guests: 2,
      ...summary,
    };
    const price = Math.round((await market.priceOf(asked)) * 100);
    expect(price).toBeGreaterThan(0);

    expect(await market.book({ ...card, ...booking })).toMatchObject({
      message: null,
      status: 'BOOKING_SUCCESSFUL',
    });
    await market.statusOf(null);
    market.advance(MINUTE);
    await market.statusOf(null);
    const charges = ledgerOf(market.world).filter(({ kind }) => kind === 'charge');
    expect(charges).toMatchObject([{ amount: price, paidWith: 'card_1_visa', userId: market.guest.id }]);
  },
);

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
const taken = {
  listingId: POOL,
  guestId: 77,
  status: BookingStatus.Confirmed,
  start: new Date('2027-07-01T18:00:00Z'),
  end: new Date('2027-07-01T20:00:00Z'),
};
function holdPass(world: Market['world'], guestId: number, change: Partial<GuestPass> = {}) {
  const running = { guestId, passId: 2, start: MONDAY, end: shifted(MONDAY, 30 * DAY), state: 'PAID' };
  Object.assign(world.guestPasses[0] ?? {}, running, change);
}

test.each(refusals.map(([words, data, prepare]) => ({ words, data, prepare })))(
  'refused with $words, and nothing is kept',
  async ({ words, data, prepare }) => {
    const market = openMarket();
    prepare?.(market);
    const before = market.belongings();
    const answer = await market.book({ ...card, useAward: true, ...data });
    expect(answer).toMatchObject({ message: expect.stringMatching(words), booking_id: null });
    expect(answer.status).toBe(/card/.test(answer.message ?? '') ? 'PAYMENT_FAILED' : 'BOOKING_FAILED');
    expect([market.belongings(), market.movements()]).toEqual([before, []]);
  },
);

test('an answer that is lost leaves one booking and one charge, however often it is asked again', async () => {
  const { marketplace, book, movements } = openMarket();
  marketplace.faults.lose({ operation: 'bookPool', times: 1 });
  await expect(book()).rejects.toThrow();
  expect(await book()).toMatchObject({
    status: 'BOOKING_FAILED',
    message: expect.stringContaining('already'),
  });
  expect(movements()).toEqual([['charge', 'booking', 13200]]);
});

describe('a payment on the phone', () => {
  const everything = { ...wallet, useAward: true, promo_code: 'SPLASH20' };
  async function begin(data: object = everything) {
    const market = openMarket();
    market.pool.featuredPromo = { ...promo };
    const before = market.belongings();
    const answer = await market.book(data);
    expect(answer.status).toBe('WAITING_FOR_GOOGLE_APPLE_PAYMENT');
    expect((await market.book({ ...card, from: '11:00', to: '13:00' })).status).toBe('BOOKING_FAILED');
    const settle = (outcome: 'approved' | 'declined') =>
      settlePayment(market.marketplace, answer.payment_client_secret ?? '', outcome, 'klarna');
    return { ...market, before, id: answer.booking_id, settle };
  }

  test('is charged when it is confirmed, once', async () => {
    const { id, settle, statusOf, giveUp, world } = await begin();
    expect(ledgerOf(world)).toMatchObject([{ kind: 'credit', amount: -2500 }]);
    expect([settle('approved'), settle('approved'), settle('declined')]).toEqual([true, false, false]);
    expect(await giveUp(id)).toEqual({ succeeded: false });
    expect(await statusOf(id)).toBe(BookingStatus.Confirmed);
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
    expect(payment.belongings()).toEqual(payment.before);
    expect(payment.settle('approved')).toBe(false);
    expect(await payment.giveUp(payment.id)).toEqual({ succeeded: true });
    expect((await payment.book()).status).toBe('BOOKING_SUCCESSFUL');
  });

  test('that fails leaves a special offer open', async () => {
    const market = openMarket();
    const [, offered] = purchases['a special offer']?.(market) ?? [];
    const first = await market.book({ ...wallet, ...offered });
    await market.giveUp(first.booking_id);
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
  Object.assign(inquiry?.party ?? {}, { adults: 2 });
  const { amenities } = listingById(market.world, inquiry?.listingId ?? 0);
  const extra = amenities.find((each) => isOffered(each) && each.price > 0);
  const [, offered] = purchases['a special offer']?.(market) ?? [];
  for (const change of [{ adult_guests: 10 }, { date: '2027-07-03' }, { use_premium_amenities: [extra?.id] }])
    expect(await market.book({ ...card, ...offered, ...change })).toMatchObject({
      status: 'BOOKING_FAILED',
      message: expect.stringContaining('you asked about'),
    });
});

test('a special offer stands, whatever its host has closed since', async () => {
  const market = openMarket();
  const [, offered] = purchases['a special offer']?.(market) ?? [];
  const inquiry = market.world.bookings.find(({ id }) => id === specialOffersOf(market.world)[0]?.bookingId);
  const listing = listingById(market.world, inquiry?.listingId ?? 0);
  Object.assign(listing.availability, { days: [], noticeHours: 14 * 24 });
  listing.maxGuests = 1;
  const extra = listing.amenities.find((each) => isOffered(each) && each.price > 0);
  if (!inquiry || !extra) throw new Error('There is no extra to offer.');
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
    advance(DAY - 1);
    expect(await statusOf(booking_id)).toBe(BookingStatus.Pending);
    advance(1);
    expect(await statusOf(booking_id)).toBe(BookingStatus.Expired);
    expect(movements()).toEqual([
      ['credit', 'booking', -2500],
      ['hold', 'booking', 17300],
      ['release', 'booking', 17300],
      ['credit', 'booking', 2500],
    ]);
    expect({ ...belongings(), held: 0 }).toEqual({ ...before, held: 0 });
  });

  test.each([
    ['is charged when the host says yes', 2, BookingStatus.Confirmed, 'charge'],
    ['for a party is declined where parties are not welcome', 3, BookingStatus.Declined, 'release'],
  ])('%s', async (_name, booking_reason_id, status, ending) => {
    const { book, advance, statusOf, pool, movements } = openMarket();
    pool.hostId = 40;
    pool.rules.allows.parties = false;
    const { booking_id } = await book({ ...card, adult_guests: 11, booking_reason_id });
    expect(await statusOf(booking_id)).toBe(BookingStatus.Pending);
    advance(20_000);
    expect(await statusOf(booking_id)).toBe(status);
    expect(movements()).toEqual([
      ['hold', 'booking', 19800],
      [ending, 'booking', 19800],
    ]);
  });
});

test('who has asked beforehand is confirmed at once, whatever party they then come with', async () => {
  const { book, world, guest, pool } = openMarket();
  pool.instantUpTo = 0;
  const inquiry = world.bookings.find(({ guestId }) => guestId === guest.id);
  Object.assign(inquiry ?? {}, { listingId: POOL, status: BookingStatus.PreApproved });
  specialOffersOf(world).length = 0;
  const answer = await book({ ...card, adult_guests: 4, booking_id: inquiry?.id });
  expect(answer).toMatchObject({ booking_id: inquiry?.id, booking: { is_instant_book: true } });
});

test('a deposit is held from the booking until a day after the visit', async () => {
  const { book, pool, advance, statusOf, movements } = openMarket();
  pool.instantUpTo = 20;
  await book({ ...card, adult_guests: 16 });
  advance(11 * DAY - 1);
  await statusOf(null);
  expect(movements().slice(1)).toEqual([['hold', 'deposit', 15000]]);
  advance(1);
  await statusOf(null);
  expect(movements().at(-1)).toEqual(['release', 'deposit', 15000]);
});

// 2 hours at $60, less 40%, with the fee. A month costs 8 hours at $75, less 40%, with the fee.
const [VISIT, FULL_VISIT, MONTH] = [7920, 13200, 39600];

test.each<[string, string, [kind: string, purpose: string, amount: number]]>([
  ['is paid for on the day after', 'PAID', ['charge', 'pass', MONTH - VISIT]],
  ['is turned down for what it saved', 'CANCELED', ['charge', 'booking', FULL_VISIT - VISIT]],
  ['saves nothing if its card is gone', 'ACTIVATION_FAILED', ['charge', 'booking', FULL_VISIT - VISIT]],
])('a pass that begins with a booking %s', async (_what, state, payment) => {
  const { marketplace, book, world, guest, advance, statusOf, movements } = openMarket();
  const send = (query: string) => ask(marketplace, query, { token: marketplace.signIn('guest') });
  const { booking_id } = await book({ ...card, upsell_pass_id: 2 });
  const pass = world.guestPasses.at(-1);
  expect(pass).toMatchObject({ state: 'PENDING', hoursLeft: 6 });
  if (state === 'CANCELED')
    await send(`mutation { cancelPass(input: { guestPassId: "${pass?.id}", paymentSourceId: "card_1_mc" }) {
      ... on MutationResult { succeeded } } }`);
  else {
    if (state === 'ACTIVATION_FAILED') guest.cards = [];
    advance(11 * DAY);
  }
  await statusOf(null);
  expect(pass?.state).toBe(state);
  expect(movements()).toEqual([
    ['charge', 'booking', VISIT],
    ['hold', 'pass', FULL_VISIT - VISIT],
    ['release', 'pass', FULL_VISIT - VISIT],
    payment,
  ]);
  if (state !== 'CANCELED') return;

  // The visit is like any other now, and so is its refund: the fee comes as credits.
  await send(
    `mutation { cancelReservation(data: { booking_id: ${booking_id}, cancel_reason: "" }) { status } }`,
  );
  const back = movements().slice(4);
  expect(back.reduce((sum, [, , amount]) => sum + Number(amount), 0)).toBe(FULL_VISIT);
});

test('a pass that begins with a booking is named at once, and pays for others once its month has begun', async () => {
  const { marketplace, book, world, pool, priceOf, advance } = openMarket();
  await book({ ...card, upsell_pass_id: 2 });
  const id = world.guestPasses.at(-1)?.id;
  const start = instantIn(pool.timeZone, dayIn('UTC', MONDAY) + 17, 10);
  const next = { start, end: shifted(start, 2 * HOUR) };
  const read = async () => {
    const { data } = await ask(
      marketplace,
      `query ($input: GetGuestPassPricingInput!) {
        listing: listingPassesForGuestV2(listingId: ${POOL}) {
          ... on ListingPassesForGuestOutput { guestPass { id state } } }
        cover: guestPassPricing(input: $input) {
          ... on GetGuestPassPricingResponse { pricingStatus guestPassDateRangeStatus } } }`,
      {
        token: marketplace.signIn('guest'),
        variables: { input: { guestPassId: id, adultGuests: 2, from: next.start, to: next.end } },
      },
    );
    return { ...data, price: await priceOf({ ...priceOn(pool, next), adult_guests: 2, guest_pass_id: id }) };
  };
  const paidWith = { ...card, ...bookOn(pool, next), guest_pass_id: id };

  expect(await read()).toEqual({
    listing: { guestPass: { id: `${id}`, state: 'PENDING' } },
    cover: { pricingStatus: 'NotCovered', guestPassDateRangeStatus: 'FULLY_OUTSIDE' },
    price: FULL_VISIT / 100,
  });
  expect((await book(paidWith)).message).toMatch(/doesn't cover/);

  advance(11 * DAY);
  expect(await read()).toEqual({
    listing: { guestPass: { id: `${id}`, state: 'PAID' } },
    cover: { pricingStatus: 'FullyCovered', guestPassDateRangeStatus: 'FULLY_COVERED' },
    price: 0,
  });
  expect((await book(paidWith)).status).toBe('BOOKING_SUCCESSFUL');
});

test('a partner has the host asked, and learns the answers of its survey', async () => {
  const { book, world, guest } = openMarket();
  const roof = world.listings.find(({ type, instantUpTo }) => type === 'roofDeck' && instantUpTo > 1);
  const survey_response = { song: 'Golden Hour' };
  const evening = { pool_id: roof?.id, date: '2027-07-02', from: '15:00', to: '17:00', survey_response };
  expect((await book({ ...card, ...evening })).booking).toEqual({ is_instant_book: false });
  expect(world.bookings.at(-1)).toMatchObject({ guestId: guest.id, surveyAnswers: survey_response });
});

test('the app names how a guest is asked to invite the others, unless a group is set', async () => {
  const { marketplace } = openMarket();
  const experimentOn = async (day: number) => {
    const data = `{ pool_id: 1, date: "2027-07-0${day}", from: "10:00", to: "12:00", adult_guests: 4, payment_source_id: "card_1_mc" }`;
    const query = `mutation { bookPool(data: ${data}) {
      booking { booking_invites_experiment booking_invites_exp_cap_amount } } }`;
    const headers = {
      ...appHeaders,
      authorization: `Bearer ${marketplace.signIn('guest')}`,
      'X-STATSIG': '{"booking_invites_exp":"test_three"}',
    };
    const { body } = await marketplace.answer({ region: 'us', headers, body: { query } });
    return (body as { data: { bookPool: { booking: object } } }).data.bookPool.booking;
  };
  expect(await experimentOn(1)).toEqual({
    booking_invites_experiment: 'Test3',
    booking_invites_exp_cap_amount: 15,
  });
  marketplace.setGroup('booking_invites_test1', 'guest');
  expect(await experimentOn(2)).toMatchObject({ booking_invites_experiment: 'Test1' });
});
