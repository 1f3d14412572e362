/*
 * Tests how the prices a host saves turn into price suggestions, listed rows and the subtotals
 * guests pay. Each test builds its own marketplace through setUp and talks to it by GraphQL
 * queries that alias their field to answer, which lets one send helper unwrap them all. Some tests
 * also read or change the listing object directly, for instance to set it live before a guest asks
 * for a price. Inputs and subtotals are in dollars, while the stored hourly prices are in cents.
 */
import { ListingStatus } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

// Monday morning in Los Angeles.
const now = new Date('2031-06-02T16:00:00Z');

const SET_BASE = `mutation ($input: SetBasePriceInput!) { answer: setBasePrice(input: $input) {
  ... on SetBasePriceResponse { succeeded } ... on ListingOwnershipError { message } } }`;
const SAVE_TIERS = 'mutation ($data: TieredPricingInput!) { answer: saveTieredPricing(data: $data) { id } }';
const SAVE_PROMOTIONS = `mutation ($input: SetListingPromotionsInput!) { answer: setListingPromotions(input: $input) {
  ... on ListingPromotionsResponse { promotions { promotionType isEnabled discountPercentage } }
  ... on ListingOwnershipError { message } ... on InvalidPromotionDataError { message } } }`;
const SUGGEST = `query ($id: ID) { answer: defaultAvailablePriceTiers(listingId: $id) {
  id min_guests max_guests default_price } }`;
const JUDGE = `query ($input: GetBasePriceInput!) { answer: basePrice(input: $input) {
  ... on GetBasePriceResponse { targetPriceMajor } } }`;
const OWN = `query ($id: Int!) { answer: listingPriceTiers(data: { pool_id: $id }) { default_price } }`;
const ROWS = 'query ($id: Int!) { answer: pricingDetails(data: { pool_id: $id }) { pricing { title } } }';
const PRICE = `query ($data: PricingSummaryPublicInput!) { answer: pricingSummaryPublic(data: $data) { subtotal } }`;

/** The demo host's pool as a draft for 24 guests, without a price. */
function setUp() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  // The single tier at 0 stands for a host who has not set a price yet, and the empty discounts
  // and promotions keep the expected subtotals free of reductions that a test did not ask for.
  Object.assign(listing, {
    status: ListingStatus.Waitlisted,
    maxGuests: 24,
    pricing: { scheme: 'TIERED', tiers: [{ minGuests: 1, maxGuests: 5, hourly: 0 }] },
    dayDiscounts: {},
    promotions: {},
  });
  const host = marketplace.signIn('host');

  // Leaving the token out means the host, since the default applies to undefined only. Passing
  // null sends the request without a token, as priceFor does.
  async function send<Answer>(
    query: string,
    variables: Record<string, unknown>,
    token: string | null = host,
  ) {
    const answer = await ask<{ answer: Answer }>(marketplace, query, {
      token: token ?? undefined,
      variables,
    });
    // A failed request yields its error text in place of the answer, which is why refusals can be
    // matched with a pattern while error members of a union are compared as objects.
    return answer.data?.answer ?? (answer.error as Answer);
  }
  const setBase = (targetPriceMajor: number, token?: string) =>
    send(SET_BASE, { input: { listingId: listing.id, tierId: 1, targetPriceMajor } }, token);
  const savePromotion = (promotionType: string, isEnabled: boolean, discountPercentage: number) =>
    send(SAVE_PROMOTIONS, {
      input: { listingId: listing.id, promotions: [{ promotionType, isEnabled, discountPercentage }] },
    });
  const suggest = () =>
    send<{ id: number; min_guests: number; default_price: number }[]>(SUGGEST, { id: listing.id });
  /** Three hours from noon, on the Wednesday or the Saturday. */
  const priceFor = async (adult_guests: number, day: 4 | 7) => {
    // In June Los Angeles is seven hours behind UTC, so 19 and 22 are noon and three in the
    // afternoon. Day 4 is the Wednesday and day 7 the Saturday of the week that starts on June 2.
    const [start_datetime, end_datetime] = [19, 22].map((hour) => `2031-06-0${day}T${hour}:00:00Z`);
    const data = { pool_id: listing.id, adult_guests, start_datetime, end_datetime };
    return (await send<{ subtotal: number }>(PRICE, { data }, null)).subtotal;
  };
  return { marketplace, listing, send, setBase, savePromotion, suggest, priceFor };
}

test('a guest pays what the host has saved', async () => {
  const { listing, send, setBase, savePromotion, suggest, priceFor } = setUp();
  expect(await setBase(40)).toEqual({ succeeded: true });
  const suggested = await suggest();
  expect(suggested.slice(0, 3).map((tier) => tier.default_price)).toEqual([40, 50, 60]);
  // Judged by the lowest base price that is recommended.
  expect(await send(JUDGE, { input: { listingId: listing.id, tierId: 2 } })).toEqual({
    targetPriceMajor: 65,
  });

  // Tiers that begin above the 24 guests of the listing are left out. The second tier is saved at
  // 55 instead of the suggested 50, to show that the host's own figure counts and not the
  // suggestion.
  const tiers = suggested
    .filter(({ min_guests }) => min_guests <= 24)
    .map(({ id, default_price }) => ({ price_tier_id: id, hourly_price: id === 2 ? 55 : default_price }));
  await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers } });
  await savePromotion('WEEKDAY', true, 20);
  await savePromotion('OFF_PEAK', false, 30);
  listing.status = ListingStatus.Live;
  // Three hours on the Saturday cost 3 x 40 = 120 for 4 guests, 3 x 55 = 165 for 8 and 3 x 80 =
  // 240 for 24. The weekday discount does not touch that day, and the off-peak one is switched
  // off.
  expect([await priceFor(4, 7), await priceFor(8, 7), await priceFor(24, 7)]).toEqual([120, 165, 240]);
  // On the Wednesday the weekday discount applies: 165 less 20% is 132.
  expect(await priceFor(8, 4)).toBe(132);
});

const tiersAt = (...prices: number[]) =>
  prices.map((hourly_price, index) => ({ price_tier_id: index + 1, hourly_price }));
const dailyTiersAt = (...prices: number[]) =>
  prices.map((daily_price, index) => ({ daily_price_tier_id: index + 1, daily_price }));

// The party sizes sit on both sides of the tier limits. With tiers, 5 guests pay 3 x 40 = 120 and
// 6 pay 3 x 50 = 150. Per guest, the threshold of 6 is still included: 7 guests pay 3 x (40 + 2.5)
// = 127.5, and 24 pay 3 x (40 + 18 x 2.5) = 255. Daily prices are not multiplied by the hours.
test.each<[name: string, prices: object, subtotals: Record<number, number>]>([
  [
    'TieredPricing',
    { tiers: tiersAt(40, 50, 60, 70, 82.5) },
    { 1: 120, 5: 120, 6: 150, 15: 180, 20: 210, 21: 247.5, 24: 247.5 },
  ],
  [
    'PerGuestPricing',
    { hourly_price: 40, price_per_guest: 2.5, price_per_guest_threshold: 6 },
    { 1: 120, 6: 120, 7: 127.5, 24: 255 },
  ],
  ['DailyPricing', { daily_price: 450.5 }, { 1: 450.5, 24: 450.5 }],
  ['DailyTieredPricing', { tiers: dailyTiersAt(300, 400) }, { 1: 300, 15: 300, 16: 400, 24: 400 }],
])('with save%s, a party of each size pays its price', async (name, prices, subtotals) => {
  const { listing, send, priceFor } = setUp();
  // The daily mutations name the listing by listing_id and the hourly ones by pool_id. The row's
  // name also supplies the mutation and its input type, so it must match the schema exactly.
  const owner = name.startsWith('Daily') ? 'listing_id' : 'pool_id';
  await send(`mutation ($data: ${name}Input!) { answer: save${name}(data: $data) { id } }`, {
    data: { [owner]: listing.id, ...prices },
  });
  listing.status = ListingStatus.Live;
  const paid: Record<number, number> = {};
  for (const guests of Object.keys(subtotals).map(Number)) paid[guests] = await priceFor(guests, 7);
  expect(paid).toEqual(subtotals);
});

test.each([
  ['fewer', 8, ['1-5 guests', '6-8 guests']],
  ['more', 30, ['1-5 guests', '6-10 guests', '11-30 guests']],
  ['other', 11, ['1-5 guests', '6-10 guests', '11 guests']],
])('a listing that takes %s guests than before shows what each of them pays', async (_name, most, titles) => {
  // The tiers are saved while the listing takes 24 guests, and only then does the maximum change.
  // At 8 the second tier is cut short and the third disappears, at 30 the last one stretches, and
  // at 11 it shrinks to a single number.
  const { listing, send } = setUp();
  const tiers = [1, 2, 3].map((id) => ({ price_tier_id: id, hourly_price: 40 + id }));
  await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers } });
  listing.maxGuests = most;
  const { pricing } = await send<{ pricing: { title: string }[] }>(ROWS, { id: listing.id });
  expect(pricing.map(({ title }) => title)).toEqual(titles);
});

test('a promotion that is sent as it stands leaves the discounts of single days alone', async () => {
  const { listing, savePromotion } = setUp();
  // Day 2 has its own 30%. Sending the weekday promotion as off, which it already was, must not
  // clear that. Switching it on replaces it with 20% on days 1 to 4.
  listing.dayDiscounts = { 2: 30 };
  await savePromotion('WEEKDAY', false, 20);
  expect(listing.dayDiscounts).toEqual({ 2: 30 });
  await savePromotion('WEEKDAY', true, 20);
  expect(listing.dayDiscounts).toEqual({ 1: 20, 2: 20, 3: 20, 4: 20 });
});

test('the price list of a draft goes with its base price, and that of a live listing stays', async () => {
  const { listing, send, setBase, suggest } = setUp();
  await setBase(40);
  const tiers = [1, 2, 3].map((id) => ({ price_tier_id: id, hourly_price: 40 + id }));
  await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers } });
  // 41 is already the price of the first tier, so the whole list survives. The change to 80 below
  // does differ, and the draft falls back to one tier for up to 5 guests, from which the second
  // suggestion follows as 80 x 1.25 = 100.
  await setBase(41);
  expect(listing.pricing).toMatchObject({ tiers: [{ hourly: 4100 }, { hourly: 4200 }, { hourly: 4300 }] });

  await setBase(80);
  expect(listing.pricing).toMatchObject({ tiers: [{ hourly: 8000, maxGuests: 5 }] });
  expect((await suggest())[1]?.default_price).toBe(100);

  await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers: tiers.slice(0, 1) } });
  // Once live, a new base price changes the first tier's amount but keeps its range up to 24
  // guests.
  listing.status = ListingStatus.Live;
  await setBase(50);
  expect(listing.pricing).toMatchObject({ tiers: [{ hourly: 5000, maxGuests: 24 }] });
});

// The draft's advice starts from its own 500 and goes on to 500 x 1.25 = 625, ignoring the saved
// 400. The live listing gets 65 and 100, whatever it charges itself.
test.each([
  ['a draft', 'its own base price', ListingStatus.Waitlisted, [500, 625]],
  ['a live listing', 'what others take', ListingStatus.Live, [65, 100]],
])('the host of %s is advised by %s', async (_listing, _measure, status, advised) => {
  const { listing, send } = setUp();
  await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers: tiersAt(500, 400) } });
  listing.status = status;
  const tiers = await send<{ default_price: number }[]>(OWN, { id: listing.id });
  expect(tiers.map((tier) => tier.default_price)).toEqual(advised);
});

test('what makes no sense is refused, and changes nothing', async () => {
  const { marketplace, listing, send, setBase, savePromotion } = setUp();
  await setBase(40);
  // The listing is changed in place by the saves, so the comparison at the end needs a deep copy
  // and not a second reference.
  const before = structuredClone(listing);

  expect(await setBase(0)).toMatch(/above 0/);
  expect(await setBase(60, marketplace.signIn('guest'))).toEqual({ message: 'This listing is not yours.' });
  expect(await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers: [] } })).toMatch(/at least one/);
  const twice = [40, 50].map((hourly_price) => ({ price_tier_id: 1, hourly_price }));
  expect(await send(SAVE_TIERS, { data: { pool_id: listing.id, tiers: twice } })).toMatch(/one price only/);
  expect(await savePromotion('WEEKDAY', true, 95)).toEqual({ message: 'A discount can be 90% at most.' });
  expect(listing).toEqual(before);
});
