import type { Booking } from '../data/Booking';
import type { Photo } from '../data/Listing';
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

// Monday noon in Los Angeles.
const now = new Date('2027-06-21T19:00:00Z');
const POOL = 1;

const BOOK = `mutation ($data: BookPoolInput!) { answer: bookPool(data: $data) { message booking_id } }`;
const PRICE = `query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { subtotal } }`;

/** The demo host's pool at $60 an hour, without extras and discounts. */
function setUp() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const pool = listingById(world, POOL);
  Object.assign(pool, { amenities: [], dayDiscounts: {}, promotions: {}, instantUpTo: 20 });
  Object.assign(pool.availability, { noticeHours: 0 });
  const send = async <Answer>(query: string, as: 'guest' | 'host', data?: object) => {
    const options = { token: marketplace.signIn(as), variables: { data } };
    const answer = await ask<{ answer: Answer }>(marketplace, query, options);
    return { answer: answer.data?.answer, error: answer.error };
  };
  return { marketplace, world, pool, send };
}

const promote = (type: string, percent: number) =>
  `setListingPromotions(input: { listingId: 1, promotions: [{
    promotionType: ${type}, isEnabled: true, discountPercentage: ${percent} }] }) { __typename }`;
const serve = (...services: string[]) =>
  `saveListingHostServices(pool_id: 1, data: [${services.map(
    (service) => `{ pool_id: 1, amenity_id: 47, ${service} }`,
  )}]) { status }`;
const welcome = (guests: number, pets = 'NotAllowed') =>
  `saveListingMaxGuests(data: { pool_id: 1, max_number_guest: ${guests}, children_allowed: false,
    infant_allowed: false, pet_allowed: true, pets_rule: ${pets} }) { status }`;

const onThatDay = (change: string) =>
  `saveListingAvailabilityOverride(input: { listingId: 1, days: ["2027-07-01"], ${change} }) { __typename }`;
/** As the app writes them: with the offset of today, whatever that of the day is. */
const blockHours = (from: string, to: string) =>
  onThatDay(`listingStatus: PARTIALLY_UNAVAILABLE,
    unavailableTimes: [{ unavailableFrom: "${from}:00-08:00", unavailableTo: "${to}:00-08:00" }]`);

const tier = (name: string) => (price: number, index: number) =>
  `{ ${name}_tier_id: ${index + 1}, ${name === 'price' ? 'hourly' : 'daily'}_price: ${price} }`;
const THURSDAY_OFF = JSON.stringify(JSON.stringify([{ day_number: 4, discount_percentage: '25' }]));

/** On a Thursday from 10 to 12 with two adults, unless told otherwise, and with all extras. */
test.each<[name: string, save: string, visit: object, outcome: RegExp | number]>([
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
  ['hours blocked that day', blockHours('11:30', '14:00'), {}, /closed at that time/],
  ['other hours blocked that day', blockHours('12:00', '14:00'), {}, 120],
  ['that day blocked', onThatDay('listingStatus: UNAVAILABLE'), {}, /closed at that time/],
  ['fewer guests', welcome(4), { adult_guests: 5 }, /up to 4 guests/],
  ['no children', welcome(4), { children_guests: 1 }, /Children/],
  ['no pets', welcome(4), { pet_guests: 1 }, /Pets/],
  ['pets outside', welcome(4, 'NotInSpace'), { pet_guests: 1 }, 120],
])('%s: what the host saves is what a guest pays, or is refused', async (_name, save, visit, outcome) => {
  const { world, pool, send } = setUp();
  expect((await send(`mutation { answer: ${save} }`, 'host')).error).toBeUndefined();
  const asked = { date: '2027-07-01', from: '10:00', to: '12:00', adult_guests: 2, ...visit };
  const use_premium_amenities = pool.amenities.map(({ id }) => id);
  const data = { pool_id: POOL, payment_source_id: 'card_1_visa', use_premium_amenities, ...asked };
  const { answer } = await send<{ message: string | null; booking_id: number }>(BOOK, 'guest', data);
  if (typeof outcome !== 'number') return expect(answer?.message).toMatch(outcome);

  expect(answer?.message).toBeNull();
  const booking = world.bookings.find(({ id }) => id === answer?.booking_id) as Booking;
  const summary = await send<{ subtotal: number }>(PRICE, 'guest', {
    pool_id: POOL,
    start_datetime: booking.start.toISOString(),
    end_datetime: booking.end.toISOString(),
    adult_guests: asked.adult_guests,
    pool_premium_amenity_ids: use_premium_amenities,
  });
  expect([booking.price.subtotal / 100, summary.answer?.subtotal]).toEqual([outcome, outcome]);
});

test("a host's words and photos are what a search finds and shows", async () => {
  const { pool, send } = setUp();
  const { id: chosen, path } = pool.photos[1] as Photo;
  const others = pool.photos.flatMap(({ id }) => (id === chosen ? [] : id));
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
  const search = `{ answer: dynamicSearch(data: { latitude: 34.05, longitude: -118.24,
    filters: [{ filter_key: "phrases", values: ["quokka", "marimba"] }] }) { data { title cover_image_url } } }`;
  const { answer } = await send<{ data: object[] }>(search, 'guest');
  const cover = expect.stringContaining(path);
  expect(answer?.data).toEqual([{ title: 'Quokka Cove', cover_image_url: cover }]);
});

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
  ['query', 'premiumAmenities(listingId: 1) { id }'],
  ['query', 'listingPriceTiers(data: { pool_id: 1 }) { id }'],
  ['query', 'defaultDailyPriceTiers(listing_id: 1) { id }'],
  ['query', 'basePrice(input: { listingId: 1, tierId: 1 }) { __typename }'],
  ['query', 'listingPromotions(input: { listingId: 1 }) { __typename }'],
  ['query', 'performanceTips(data: { listing_id: 1 }) { slug }'],
  ['query', 'marketingTips(data: { listing_id: 1 }) { slug }'],
  ['query', 'listingVideo(listingId: 1) { id }'],
  ['query', 'listingMessageTemplates(input: { listingId: 1 }) { id }'],
  ['query', 'listingMessageTemplatesForChat(input: { listingId: 1 }) { id }'],
];

test('a host sees and changes the settings of their own listings alone', async () => {
  const { world, marketplace, send } = setUp();
  const before = JSON.stringify(world.listings);
  const answers: unknown[] = [];
  for (const [operation, fields] of OF_A_LISTING) {
    for (const id of [50, 99_999, -1]) {
      const foreign = fields.replace(/((?:pool_id|listing_id|listingId): )1\b/gi, `$1${id}`);
      answers.push(await send(`${operation} { answer: ${foreign} }`, 'host'));
    }
    answers.push(await send(`${operation} { answer: ${fields} }`, 'guest'));
  }
  const isRefused = (answer: unknown) =>
    /find this listing|_NOT_SAVED|"error"|(NotFound|Ownership|Base)Error/.test(JSON.stringify(answer));
  expect(answers.filter((answer) => !isRefused(answer))).toEqual([]);
  expect(marketplace.requests.filter(({ unanswerable }) => unanswerable)).toEqual([]);
  expect(JSON.stringify(world.listings)).toBe(before);
});
