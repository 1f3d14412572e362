/*
 * Checks that what a host saves reaches guests: in bookings, price quotes, search, calendar and
 * reservation details. Small builders return GraphQL fields as text, and the tests wrap these into
 * mutations sent as host or guest to a fresh marketplace. Most visits take place on Thursday, July
 * 1, 2027, from 10 to 12, ten days after the fixed clock. The order of requests matters: a save
 * before the booking must shape it, while one after it must leave what was agreed alone, save for
 * the listed obstacles. The last test turns to listings that are not the caller's.
 */
import type { Booking } from '../data/Booking';
import type { Photo } from '../data/Listing';
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

// Monday noon in Los Angeles.
const now = new Date('2027-06-21T19:00:00Z');
/**
 * Many of the query texts below spell out listing 1 themselves, so changing this constant alone
 * would split the tests between two listings.
 */
const POOL = 1;

const BOOK = `mutation ($data: BookPoolInput!) { answer: bookPool(data: $data) { message booking_id } }`;
const PRICE = `query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { subtotal } }`;

/** The demo host's pool at $60 an hour, without extras and discounts. */
function setUp() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const pool = listingById(world, POOL);
  // With extras and discounts gone, the usual two hours cost 2 x 60 = 120. The outcomes in the
  // tables below are worked out from that figure.
  Object.assign(pool, { amenities: [], dayDiscounts: {}, promotions: {}, instantUpTo: 20 });
  // Without this, the visit on the evening of the very day the clock stands at might fail for
  // short notice instead of showing its discount.
  Object.assign(pool.availability, { noticeHours: 0 });
  // Returns the error beside the answer, so that a test can tell a save that failed from one whose
  // answer is merely empty.
  const send = async <Answer>(query: string, as: 'guest' | 'host', data?: object) => {
    const options = { token: marketplace.signIn(as), variables: { data } };
    const answer = await ask<{ answer: Answer }>(marketplace, query, options);
    return { answer: answer.data?.answer, error: answer.error };
  };
  return { marketplace, world, pool, send };
}

/**
 * The type is put in without quotes because it is an enum value in GraphQL, not a string.
 */
const promote = (type: string, percent: number) =>
  `setListingPromotions(input: { listingId: 1, promotions: [{
    promotionType: ${type}, isEnabled: true, discountPercentage: ${percent} }] }) { __typename }`;
/**
 * All services share one amenity_id and differ only in the fields passed in. The mapped array
 * turns into text joined by commas, which GraphQL accepts between list items.
 */
const serve = (...services: string[]) =>
  `saveListingHostServices(pool_id: 1, data: [${services.map(
    (service) => `{ pool_id: 1, amenity_id: 47, ${service} }`,
  )}]) { status }`;
/**
 * pet_allowed is true in every call, so it is pets_rule that decides: with NotAllowed a pet is
 * refused, with NotInSpace it may come.
 */
const welcome = (guests: number, pets = 'NotAllowed') =>
  `saveListingMaxGuests(data: { pool_id: 1, max_number_guest: ${guests}, children_allowed: false,
    infant_allowed: false, pet_allowed: true, pets_rule: ${pets} }) { status }`;

/**
 * The flag for overlapping bookings lets the save go through even when a visit is already agreed
 * for that day, which the tests on earlier agreements depend on.
 */
const onThatDay = (change: string) =>
  `saveListingAvailabilityOverride(input: { listingId: 1, days: ["2027-07-01"], ${change},
    ignoreOverlappingBookings: true }) { __typename }`;
/** As the app writes them: with the offset of today, whatever that of the day is. */
const blockHours = (from: string, to: string) =>
  onThatDay(`listingStatus: PARTIALLY_UNAVAILABLE,
    unavailableTimes: [{ unavailableFrom: "${from}:00-08:00", unavailableTo: "${to}:00-08:00" }]`);

/**
 * Some values in the table of closings are chosen to miss the visit narrowly. From Monday noon to
 * Thursday at 10 it is 10 x 24 - 2 = 238 hours, so a notice of 240 is too long. The visit lies ten
 * days ahead, so a window of 9 is too short, and its two hours fall below a minimum of 2.5. Moving
 * the clock or the visit upsets these rows.
 */
const general = (change: string) =>
  `setGeneralListingAvailability(input: { listingId: 1, ${change} }) { __typename ... on BaseError { message } }`;
/**
 * The pause starts on the day of the clock, so it is already running. Its end is the first open
 * day: up to 07-01 the Thursday can be booked, up to 07-02 it can't.
 */
const pauseUntil = (day: string) =>
  general(`status: ACTIVE, pauseStart: "2027-06-21", pauseEnd: "2027-${day}"`);
/**
 * Seven o'clock UTC is midnight in Los Angeles in summer. Unlike the end of a pause, the last day
 * of a season still belongs to it. A start later in the year than the end, as with 11-15 and
 * 07-01, makes a season that runs across the new year.
 */
const season = (from: string, to: string) =>
  general(`seasonStart: "2027-${from}T07:00:00Z", seasonEnd: "2027-${to}T07:00:00Z"`);

/**
 * Made to be handed to map, whose index supplies the tier ids counted from 1. The name 'price'
 * gives price_tier_id with hourly_price, and 'daily_price' gives daily_price_tier_id with
 * daily_price.
 */
const tier = (name: string) => (price: number, index: number) =>
  `{ ${name}_tier_id: ${index + 1}, ${name === 'price' ? 'hourly' : 'daily'}_price: ${price} }`;
/**
 * Stringified twice on purpose: the inner call makes the JSON text that the field expects as its
 * value, and the outer one quotes and escapes it as a string literal for the query.
 */
const THURSDAY_OFF = JSON.stringify(JSON.stringify([{ day_number: 4, discount_percentage: '25' }]));

/** What closes that Thursday from 10 to 12 to whoever has not agreed on it with the host before. */
// biome-ignore format: a table reads best one row a line
const CLOSINGS: [name: string, save: string, refusal: RegExp][] = [
  ['hours blocked that day', blockHours('11:30', '14:00'), /closed at that time/],
  ['that day blocked', onThatDay('listingStatus: UNAVAILABLE'), /closed at that time/],
  ['other days of the week', general('availableDays: [MONDAY]'), /closed at that time/],
  ['later hours', general('availableFrom: "11:00:00"'), /closed at that time/],
  ['more notice', general('advanceBookingNotice: 240'), /240 hours of notice/],
  ['a shorter window', general('futureBookingLimit: 9'), /up to 9 days ahead/],
  ['longer bookings', general('minimumBookingLength: 2.5'), /shortest booking here is 2.5 hours/],
  ['another season', season('07-02', '09-01'), /closed at that time/],
  ['a pause that has begun', pauseUntil('07-02'), /closed at that time/],
];

/** On a Thursday from 10 to 12 with two adults, unless told otherwise, and with all extras. */
test.each<[name: string, save: string, visit: object, outcome: RegExp | number]>([
  ...CLOSINGS.map(([name, save, refusal]): [string, string, object, RegExp] => [name, save, {}, refusal]),
  [
    'a price for the party',
    `saveTieredPricing(data: { pool_id: 1, tiers: [${[50, 70].map(tier('price'))}] }) { id }`,
    { adult_guests: 7 },
    140,
  ],
  [
    'a price per guest',
    `savePerGuestPricing(data: {
      pool_id: 1, hourly_price: 40, price_per_guest: 2.5, price_per_guest_threshold: 6 }) { id }`,
    { adult_guests: 8 },
    90,
  ],
  ['a price for the day', 'saveDailyPricing(data: { listing_id: 1, daily_price: 450.5 }) { id }', {}, 450.5],
  [
    'a price for the day and the party',
    `saveDailyTieredPricing(data: { listing_id: 1, tiers: [${[300, 400].map(tier('daily_price'))}] }) { id }`,
    { adult_guests: 16 },
    400,
  ],
  [
    'a discount on Thursdays',
    `savePoolDiscountDays(data: { pool_id: 1, discount_days: ${THURSDAY_OFF} }) { status }`,
    {},
    90,
  ],
  ['a discount on weekdays', promote('WEEKDAY', 20), {}, 96],
  ['a discount off-peak', promote('OFF_PEAK', 10), {}, 108],
  ['a discount for long bookings', promote('LONG_BOOKING', 10), { to: '17:00' }, 378],
  [
    'a discount on the same day',
    promote('SAME_DAY', 20),
    { date: '2027-06-21', from: '18:00', to: '20:00' },
    96,
  ],
  [
    'the discount of the opening',
    'setPoolsDiscountFirstBooking(data: { pool_id: 1, discount: true }) { status }',
    {},
    96,
  ],
  [
    'services of each kind of price',
    serve(
      'title: "Grill", price_type: Flat, price_amount: 10, advance_notice: 0, is_service_enabled: true',
      'title: "Towels", price_type: PerGuest, price_amount: 5, advance_notice: 24, is_service_enabled: true',
      'title: "Heat", price_type: PerHour, price_amount: 7.5, advance_notice: 0, is_service_enabled: true',
    ),
    {},
    155,
  ],
  [
    'a service that is off',
    serve('title: "Grill", price_amount: 10, advance_notice: 0, is_service_enabled: false'),
    {},
    /no longer offered/,
  ],
  [
    'a service with a long notice',
    serve('title: "Grill", price_amount: 10, advance_notice: 400, is_service_enabled: true'),
    {},
    /more notice/,
  ],
  ['a discount for that day', onThatDay('priceModifier: -25'), {}, 90],
  ['a surge for that day', onThatDay('priceModifier: 50'), {}, 180],
  ['other hours blocked that day', blockHours('12:00', '14:00'), {}, 120],
  ['a season whose last day it is', season('11-15', '07-01'), {}, 120],
  ['a pause until that day', pauseUntil('07-01'), {}, 120],
  ['a pause from the next day on', general('pauseStart: "2027-07-02", pauseEnd: "2027-08-01"'), {}, 120],
  ['an unlisted space', general('status: UNLISTED'), {}, /not found/],
  ['stealth', 'setListingStealthMode(listingId: 1, stealthMode: true) { __typename }', {}, 120],
  ['fewer guests', welcome(4), { adult_guests: 5 }, /up to 4 guests/],
  ['no children', welcome(4), { children_guests: 1 }, /Children/],
  ['no pets', welcome(4), { pet_guests: 1 }, /Pets/],
  ['pets outside', welcome(4, 'NotInSpace'), { pet_guests: 1 }, 120],
])('%s: what the host saves is what a guest pays, or is refused', async (_name, save, visit, outcome) => {
  const { world, pool, send } = setUp();
  // Without this check, a save that was rejected could go unnoticed in the rows whose outcome is
  // the undiscounted 120.
  expect((await send(`mutation { answer: ${save} }`, 'host')).error).toBeUndefined();
  // The row's visit is spread last so that it overrides the defaults, for example the party size,
  // or the date and hours of the booking on the same day.
  const asked = { date: '2027-07-01', from: '10:00', to: '12:00', adult_guests: 2, ...visit };
  // Read after the save, because the services sold in a row get their ids only then. One that is
  // switched off is requested too, and that is what its refusal is about.
  const use_premium_amenities = pool.amenities.map(({ id }) => id);
  const data = { pool_id: POOL, payment_source_id: 'card_1_visa', use_premium_amenities, ...asked };
  const { answer } = await send<{ message: string | null; booking_id: number }>(BOOK, 'guest', data);
  // A pattern as outcome means that the booking must be refused with such a message. A number is
  // the subtotal in dollars of a booking that must succeed.
  if (typeof outcome !== 'number') return expect(answer?.message).toMatch(outcome);

  expect(answer?.message).toBeNull();
  const booking = world.bookings.find(({ id }) => id === answer?.booking_id) as Booking;
  // The quote is asked for the start and end stored in the booking, so both prices refer to
  // exactly the same span of time.
  const summary = await send<{ subtotal: number }>(PRICE, 'guest', {
    pool_id: POOL,
    start_datetime: booking.start.toISOString(),
    end_datetime: booking.end.toISOString(),
    adult_guests: asked.adult_guests,
    pool_premium_amenity_ids: use_premium_amenities,
  });
  // Booking and quote must agree, with the booking's cents converted to dollars. For 8 guests at a
  // price per guest that is 2 x (40 + 2 x 2.5) = 90. Seven hours with 10% off make 420 - 42 = 378.
  // The three services come to 120 + 10 + 2 guests x 5 + 2 hours x 7.5 = 155.
  expect([booking.price.subtotal / 100, summary.answer?.subtotal]).toEqual([outcome, outcome]);
});

/**
 * The inner quotes belong to the value, since it is pasted into query text as a string literal.
 */
const AT_TEN = '"2027-07-01T10:00-07:00"';
const AT_TWELVE = '"2027-07-01T12:00-07:00"';
const INQUIRE = `bookingInquiry(data: { pool_id: 1, message: "May we?", adult_guests: 2,
  start_datetime: ${AT_TEN}, end_datetime: ${AT_TWELVE} }) { message { id } }`;
/**
 * Without an argument, booking_id is written as null and the request makes a new booking. With an
 * id, it books the visit already talked about under that id.
 */
const book = (inquiry: number | null = null) =>
  `bookPool(data: { pool_id: 1, booking_id: ${inquiry}, date: "2027-07-01", from: "10:00", to: "12:00",
    adult_guests: 2, payment_source_id: "card_1_visa" }) { status message }`;

/** How guest and host agree on that visit, what the guest makes of it later, and what may prevent that. */
const AGREEMENTS = [
  {
    agreed: 'paid for',
    ask: book(),
    // The change cuts the visit to an hour and a half, which is why a new minimum of 2.5 hours
    // stands in its way. The other closings must not prevent it, though they would turn away a new
    // guest.
    act: (id: number) =>
      `editBooking(data: { booking_id: ${id}, start_datetime: ${AT_TEN}, end_datetime: "2027-07-01T11:30-07:00" }) {
        status message }`,
    obstacles: ['longer bookings'],
  },
  {
    agreed: 'offered',
    ask: INQUIRE,
    // The offer covers the same two hours as the inquiry. No closing saved afterwards may stop the
    // guest from taking it up, hence the empty list of obstacles.
    answer: (id: number) =>
      `createBookingSpecialOffer(data: { booking_id: ${id}, listing_id: 1, guest_user_id: 1, adult_guests: 2,
        start_datetime_utc: ${AT_TEN}, end_datetime_utc: ${AT_TWELVE}, special_offer_price: 100 }) { id }`,
    act: book,
    obstacles: [],
  },
  {
    agreed: 'pre-approved',
    ask: INQUIRE,
    // Weaker than an offer: a block on the hours or the day, or a running pause, still prevents
    // the booking, while changed weekdays, opening hours, notice, window, minimum length or season
    // do not.
    answer: (id: number) => `preApproveReservation(data: { booking_id: ${id} }) { status }`,
    act: book,
    // Its host has no other way to take it back.
    obstacles: ['hours blocked that day', 'that day blocked', 'a pause that has begun'],
  },
];

// Pairs each of the nine closings with each of the three agreements, which makes 27 cases. A new
// row in either table therefore adds several cases, and its obstacles have to be given by the
// exact names used in the table of closings.
test.each(CLOSINGS.flatMap(([name, save]) => AGREEMENTS.map((agreement) => ({ name, save, ...agreement }))))(
  '$name: a visit that was $agreed before',
  async ({ name, save, ask: request, answer, act, obstacles }) => {
    const { world, send } = setUp();
    await send(`mutation { answer: ${request} }`, 'guest');
    // The request just sent has added the latest booking, so it must be picked up here, before
    // anything else is sent.
    const { id } = world.bookings.at(-1) as Booking;
    // A visit that is paid for needs no word from the host, so that agreement has no answer.
    if (answer) await send(`mutation { answer: ${answer(id)} }`, 'host');
    // The closing has to come after the agreement and before the guest acts on it. Sent any
    // earlier, it would meet a guest who has nothing agreed yet.
    await send(`mutation { answer: ${save} }`, 'host');
    const outcome = expect.stringMatching(obstacles.includes(name) ? /FAILED/ : /SUCCESSFUL/);
    expect(await send(`mutation { answer: ${act(id)} }`, 'guest')).toMatchObject({
      answer: { status: outcome },
    });
  },
);

/** Two adults, on that Thursday from 10 to 12. */
const searchThen = (filter = '') => `dynamicSearch(data: { latitude: 34.05, longitude: -118.24, adults: 2,
  date: "2027-07-01", start_time: "10:00 AM", end_time: "12:00 PM",
  filters: [{ filter_key: "phrases", values: ["quokka"] } ${filter}] }) { total }`;
/**
 * Asks in one request for the four places where a guest can notice the change. The calendar query
 * covers the Thursday alone, so its next available day is either that day or null. The two
 * searches differ only in the filter for instant booking.
 */
const LOOK = `{
  search: ${searchThen()}
  instantSearch: ${searchThen('{ filter_key: "instant_book", values: ["true"] }')}
  calendar: dailyListingAvailabilitySummary(
    input: { listingId: 1, from: "2027-07-01", to: "2027-07-01", offset: "-07:00" }
  ) { ... on GetDailyListingAvailabilitySummaryResponse { nextAvailableDay } }
  button: preBookingChecks(data: { pool_id: 1, adult_guests: 2, child_guests: 0, infant_guests: 0, pet_guests: 0,
    start_datetime: "2027-07-01T10:00:00-07:00", end_datetime: "2027-07-01T12:00:00-07:00" }) { is_instant }
}`;
interface Look {
  search: { total: number };
  instantSearch: { total: number };
  calendar: { nextAvailableDay: string | null };
  button: { is_instant: boolean };
}

// biome-ignore format: a table reads best one row a line
test.each<[name: string, save: string, ...seen: string[]]>([
  ['a notice that is kept', general('advanceBookingNotice: 24'), 'search', 'instantSearch', 'calendar', 'button'],
  ['some of these hours blocked', blockHours('11:30', '14:00'), 'calendar', 'button'],
  ['too little left of the day', blockHours('00:00', '21:30'), 'button'],
  ['that day on request', onThatDay('listingStatus: REQUEST_BOOK'), 'search', 'calendar'],
  ['no Thursdays', general('availableDays: [MONDAY, FRIDAY]'), 'button'],
  ['off season until that day', pauseUntil('07-01'), 'calendar', 'button'],
  ['off season for longer', pauseUntil('07-02'), 'button'],
  ['stealth', 'setListingStealthMode(listingId: 1, stealthMode: true) { __typename }', 'calendar', 'button'],
  ['an unlisted space', general('status: UNLISTED'), ''],
])('%s: search, calendar and button follow the host', async (_name, save, ...seen) => {
  const { marketplace, pool, send } = setUp();
  // The searches look for the word quokka, so this title ties their totals to this listing.
  Object.assign(pool, { title: 'Quokka Cove' });
  // Fixed hours make the row with little left of the day work out: blocked until 21:30 and closing
  // at 22, the day has half an hour left, less than the minimum of one hour, so the calendar drops
  // it. A block from 11:30 to 14:00 leaves enough, and only the searches lose the listing.
  Object.assign(pool.availability, { opens: 9, closes: 22, minHours: 1 });
  expect((await send(`mutation { answer: ${save} }`, 'host')).error).toBeUndefined();
  const { data } = await ask<Look>(marketplace, LOOK, { token: marketplace.signIn('guest') });
  // The keys must keep this order, since the names of the places are compared as an array with the
  // order used in the table. The button reports instant booking, not a free slot: it stays on for
  // closed days and goes off for a day on request.
  const found = {
    search: data?.search.total,
    instantSearch: data?.instantSearch.total,
    calendar: data?.calendar.nextAvailableDay,
    button: data?.button.is_instant,
  };
  // A total of 0, null, false and a missing value all count as not seen. The filter removes the
  // empty string, which marks the row where the listing shows up nowhere.
  expect(Object.entries(found).flatMap(([place, isThere]) => (isThere ? place : []))).toEqual(
    seen.filter(Boolean),
  );
});

test.each(['booked', 'booked and cancelled'])(
  'whoever has %s keeps the time, the prices and the cancellation policy of then',
  async (done) => {
    const { world, pool, send } = setUp();
    // Used for the first sale and for the later change, so both saves concern a service of the
    // same title and differ in its terms alone.
    const sellGrill = (terms: string) =>
      serve(`title: "Grill", advance_notice: 0, is_service_enabled: true, ${terms}`);
    await send(`mutation { answer: ${sellGrill('price_amount: 25')} }`, 'host');
    const visit = {
      date: '2027-07-01',
      from: '10:00',
      to: '12:00',
      adult_guests: 2,
      use_premium_amenities: pool.amenities.map(({ id }) => id),
    };
    const data = { pool_id: POOL, payment_source_id: 'card_1_visa', ...visit };
    const { answer } = await send<{ booking_id: number }>(BOOK, 'guest', data);
    // Gathers the stored booking and what the guest is shown of it. Looking the booking up again
    // on each call makes sure that a replaced object would be noticed too.
    const read = async () => {
      const booking = world.bookings.find(({ id }) => id === answer?.booking_id) as Booking;
      const { status, start, end, price } = booking;
      const shown = await send(
        `{ answer: reservationDetails(id: ${booking.id}) {
        current_premium_amenities { title price_amount price_type }
        poolPrivate { cancellation_policy { id } }
      } }`,
        'guest',
      );
      return { status, start, end, price, shown };
    };
    const cancel = `cancelReservation(data: { booking_id: ${answer?.booking_id}, cancel_reason: "" }) { status }`;
    if (done !== 'booked') await send(`mutation { answer: ${cancel} }`, 'guest');
    // Taken after the possible cancellation, so that the cancellation itself isn't seen as a
    // change. The deep copy is needed because a later save could alter the same price object in
    // place.
    const before = structuredClone(await read());
    // The fields of a GraphQL mutation run one after another, so the listing is still there for
    // the first three saves and is unlisted last.
    const { error } = await send(
      `mutation {
      grill: ${sellGrill('price_amount: 99, price_type: PerGuest')}
      answer: savePoolCancellationPolicy(data: { pool_id: 1, pool_cancellation_id: 3 }) { status }
      day: ${onThatDay('listingStatus: UNAVAILABLE, priceModifier: 50')}
      status: ${general('status: UNLISTED')}
    }`,
      'host',
    );
    // Proves that the host's changes took hold. Otherwise the comparison below would also succeed
    // if nothing had been saved at all.
    expect([error, pool.cancellationPolicy.id, pool.availability.blocks.length]).toEqual([undefined, 3, 1]);
    expect(await read()).toEqual(before);
  },
);

test("a host's words and photos are what a search finds and shows", async () => {
  const { pool, send } = setUp();
  // Picks the second photo, so that the cover can only be right if the new order was applied and
  // the former first photo gave way.
  const { id: chosen, path } = pool.photos[1] as Photo;
  const others = pool.photos.flatMap(({ id }) => (id === chosen ? [] : id));
  // The chosen photo goes first with index 0 and is the only one marked as cover, and the others
  // follow in their former order.
  const order = [chosen, ...others].map(
    (id, index) => `{ imageId: ${id}, index: ${index}, isCover: ${index === 0} }`,
  );
  await send(
    `mutation {
      answer: savePoolInfo(data: { pool_id: 1, name: " Quokka Cove ", description: "Bring a marimba." }) { status }
      setImageOrder(input: { listingId: 1, order: [${order}] }) { __typename }
    }`,
    'host',
  );
  // The two phrases are found in different places, quokka in the name and marimba in the
  // description, so both texts have to be searchable.
  const search = `{ answer: dynamicSearch(data: { latitude: 34.05, longitude: -118.24,
    filters: [{ filter_key: "phrases", values: ["quokka", "marimba"] }] }) { data { title cover_image_url } } }`;
  const { answer } = await send<{ data: object[] }>(search, 'guest');
  const cover = expect.stringContaining(path);
  // Exactly one result is expected, and its title has lost the spaces that surrounded the name
  // when it was saved.
  expect(answer?.data).toEqual([{ title: 'Quokka Cove', cover_image_url: cover }]);
});

/**
 * Each entry is written for listing 1, which the host owns. A new one has to name the listing as
 * pool_id, listing_id, listingId or a leading id argument followed by 1, or the test below can't
 * point it elsewhere and the host's request would simply succeed.
 */
const OF_A_LISTING: [operation: string, fields: string][] = [
  ['mutation', promote('WEEKDAY', 20)],
  ['mutation', serve('title: "Grill", price_amount: 10, advance_notice: 0, is_service_enabled: true')],
  ['mutation', welcome(4)],
  ['mutation', `saveTieredPricing(data: { pool_id: 1, tiers: [${[50].map(tier('price'))}] }) { id }`],
  [
    'mutation',
    'savePerGuestPricing(data: { pool_id: 1, hourly_price: 4, price_per_guest: 2, price_per_guest_threshold: 6 }) { id }',
  ],
  ['mutation', 'saveDailyPricing(data: { listing_id: 1, daily_price: 4 }) { id }'],
  [
    'mutation',
    `saveDailyTieredPricing(data: { listing_id: 1, tiers: [${[30].map(tier('daily_price'))}] }) { id }`,
  ],
  ['mutation', 'setBasePrice(input: { listingId: 1, tierId: 1, targetPriceMajor: 4 }) { __typename }'],
  ['mutation', `savePoolDiscountDays(data: { pool_id: 1, discount_days: ${THURSDAY_OFF} }) { status }`],
  ['mutation', 'setPoolsDiscountFirstBooking(data: { pool_id: 1, discount: true }) { status }'],
  [
    'mutation',
    'saveListingPremiumAmenities(pool_id: 1, data: [{ pool_id: 1, amenity_id: 18, price_amount: 1, enable: true }]) { status }',
  ],
  ['mutation', 'savePoolInfo(data: { pool_id: 1, name: "Mine" }) { status }'],
  ['mutation', 'savePoolRule(data: { pool_id: 1, pool_rules_id: [] }) { status }'],
  ['mutation', 'setImageOrder(input: { listingId: 1, order: [] }) { __typename }'],
  ['mutation', 'removeListingVideo(listingId: 1) { succeeded }'],
  [
    'mutation',
    'saveListingMessageTemplate(input: { listingId: 1, messageContent: "Hi", enabled: true, eventName: BOOKING_COMPLETION }) { __typename }',
  ],
  [
    'mutation',
    'saveAutomatedMessageContent(input: { listingId: 1, eventName: BOOKING_COMPLETION, isEnabled: true }) { id }',
  ],
  ['mutation', onThatDay('listingStatus: UNAVAILABLE, priceModifier: -20')],
  ['mutation', general('status: UNLISTED')],
  ['mutation', 'setListingStealthMode(listingId: 1, stealthMode: true) { __typename }'],
  ['mutation', 'savePoolCancellationPolicy(data: { pool_id: 1, pool_cancellation_id: 3 }) { status }'],
  [
    'mutation',
    'saveListingAccessInstruction(data: { pool_id: 1, special_access_instruction: "Mine", skip_instructions_validation: true }) { status }',
  ],
  [
    'mutation',
    'updateListingRules(listing_id: 1, rules: [{ id: 1, is_allowed: true }], additional_rules_text: "Mine") { additional_rules_text }',
  ],
  ['mutation', 'savePoolSecurityDeposit(data: { pool_id: 1 }) { succeeded }'],
  ['mutation', 'connectInstagramAccount(listing_id: 1, access_code: "", redirect_uri: "")'],
  ['mutation', 'deleteInstagramConnection(listing_id: 1) { deleted_at }'],
  ['mutation', 'useSearchBoost(listing_id: 1) { success }'],
  ['mutation', 'setThirdPartyAddressOptIn(listingId: 1, isOptedIn: true)'],
  ['mutation', 'savePass(input: { listingId: 1, type: WEEKDAY, maxGuests: 2 }) { __typename }'],
  [
    'mutation',
    'savePassV2(input: { listingId: 1, type: FIXED_HOURS, tiers: [{ hours: 8, enabled: true, percentageSavings: 20 }] }) { __typename }',
  ],
  [
    'mutation',
    `savePassV3(input: { listingId: 1, type: VIP_ACCESS, state: ACTIVE, dayTypes: [WEEKENDS], timeType: ALL_DAY,
      hoursPerMonth: 8, discount: 20, maxGuests: 2, expirationType: INDEFINITELY }) { __typename }`,
  ],
  [
    'mutation',
    `createListingPromocode(input: { listingId: 1, name: "H-MINE", discountPercent: 20, maxRedemptions: 5,
      redemptionRuleLimit: 1, expirationDate: "2027-09-01T00:00:00Z" }) { __typename }`,
  ],
  [
    'mutation',
    `updateListingAbandonedCartSettings(input: { listingId: 1, promoCodeAmountOff: 20, promoCodeAmountOffType: Percent,
      promoCodeDaysExpiresIn: 7, message: "", isActive: true }) { settings { isActive } }`,
  ],
  [
    'mutation',
    'sendGroupMessage(data: { pool_id: 1, promo_code_id: 1, message: "Mine", group_types: ["repeat_guests"] }) { message }',
  ],
  ['query', 'hostPasses(input: { listingId: 1 }) { id }'],
  ['query', 'readPassFormV3(input: { listingId: 1 }) { name }'],
  ['query', 'passHolders(input: { listingId: 1, activeOrExpired: BOTH }) { firstName }'],
  ['query', 'searchBoost(listing_id: 1) { status }'],
  ['query', 'manageListing(input: { listingId: 1 }) { percentageCompletion }'],
  ['query', 'myPool(id: 1) { special_access_instruction instagram_username }'],
  [
    'query',
    'summaryScheduleForListing(input: { listingId: 1, from: "2027-07-01", to: "2027-07-31", offset: "-07:00" }) { __typename }',
  ],
  [
    'query',
    'detailedScheduleForListing(input: { listingId: 1, days: ["2027-07-01"], offset: "-07:00" }) { __typename }',
  ],
  ['query', 'listingCalendarLink(input: { listingId: 1 })'],
  ['query', 'listingSeasonalAvailability(data: { listingId: 1 }) { open_from }'],
  ['query', 'premiumAmenities(listingId: 1) { id }'],
  ['query', 'listingPriceTiers(data: { pool_id: 1 }) { id }'],
  ['query', 'defaultDailyPriceTiers(listing_id: 1) { id }'],
  ['query', 'basePrice(input: { listingId: 1, tierId: 1 }) { __typename }'],
  ['query', 'listingPromotions(input: { listingId: 1 }) { __typename }'],
  ['query', 'performanceTips(data: { listing_id: 1 }) { slug }'],
  ['query', 'marketingTips(data: { listing_id: 1 }) { slug }'],
  ['query', 'earningsInsights(data: { pool_id: 1, period: YEARLY }) { summary_value }'],
  ['query', 'earningsSummary(data: { pool_id: 1 }) { completed_bookings }'],
  ['query', 'performanceOverview(data: { pool_id: 1, period: WEEK }) { earnings }'],
  ['query', 'performanceScores(data: { pool_id: 1 }) { photo_score }'],
  ['query', 'pro(input: { listingId: 1 }) { default }'],
  ['query', 'hostListingPromocodes(input: { listingId: 1 }) { __typename }'],
  ['query', 'listingAbandonedCartSettings(listingId: 1) { settings { isActive } }'],
  ['query', 'listingVideo(listingId: 1) { id }'],
  ['query', 'listingMessageTemplates(input: { listingId: 1 }) { id }'],
  ['query', 'listingMessageTemplatesForChat(input: { listingId: 1 }) { id }'],
];

test('a host sees and changes the settings of their own listings alone', async () => {
  const { world, marketplace, send } = setUp();
  // Turning listings and passes into text takes a snapshot that later changes can't affect, and it
  // lets the final check compare two strings.
  const read = () => JSON.stringify([world.listings, world.passes]);
  const before = read();
  const answers: unknown[] = [];
  for (const [operation, fields] of OF_A_LISTING) {
    // Each operation is sent four times: by the host for three ids other than their own listing's,
    // and then by the guest for listing 1 itself.
    for (const id of [50, 99_999, -1]) {
      // The opening bracket before id limits that case to a first argument, so the id of a rule
      // inside a list stays 1. The pattern must keep its single capturing group: with it, a
      // replacement such as $150 is read as group 1 followed by 50.
      const foreign = fields.replace(/((?:pool_id|listing_id|listingId|\(id): )1\b/gi, `$1${id}`);
      answers.push(await send(`${operation} { answer: ${foreign} }`, 'host'));
    }
    answers.push(await send(`${operation} { answer: ${fields} }`, 'guest'));
  }
  // Refusals take many forms, from a thrown error to a status or an error type, so they are
  // recognised in the serialized answer. The key "error" appears only when there was one, because
  // JSON.stringify leaves out undefined values.
  const isRefused = (answer: unknown) =>
    /find this listing|_NOT_SAVED|"succeeded":false|"error"|"answer":null|(NotFound|Ownership|Base|InvalidPass)Error/.test(
      JSON.stringify(answer),
    );
  // Comparing the leftovers with an empty array prints the answers that got through when the test
  // fails, which a plain count would not.
  expect(answers.filter((answer) => !isRefused(answer))).toEqual([]);
  // An operation the marketplace can't answer would fail as well and pass for a refusal, so none
  // of the requests may have been of that kind.
  expect(marketplace.requests.filter(({ unanswerable }) => unanswerable)).toEqual([]);
  expect(read()).toBe(before);
});
