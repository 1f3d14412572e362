/*
 * Tests the search for listings through GraphQL requests against a marketplace whose clock stands
 * still. The first part shrinks the world to one pool with known hours, prices and terms, so that
 * each wish has a result that can be worked out by hand. The rest searches the seeded world: its
 * pages, counts, regions, refusals, filters and the suggestions of the discovery page. Requests go
 * through send, and search unwraps the result for tests that expect one. Tests that alter listings
 * or settings make a marketplace of their own, while those that just look share the seeded one.
 */
import type { Region } from '../context';
import { type Booking, BookingStatus } from '../data/Booking';
import { type Listing, ListingStatus } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { createMarketplace } from '../marketplace';
import { drawPicture } from '../pictures/drawPicture';
import { isDaily } from '../pricing/rates';
import { milesBetween } from '../search/positions';
import type { SearchInput } from '../search/Search';
import { searchSettingsOf } from '../search/searchSettings';

// Monday noon in Los Angeles.
const now = new Date('2027-06-21T19:00:00Z');
const seeded = createMarketplace({ now });
const LA = { latitude: 34.0522, longitude: -118.2437 };
const SYDNEY = { latitude: -33.87, longitude: 151.21 };

/**
 * Mirrors the fields asked for in SEARCH. Ids arrive as texts, so they are turned into numbers
 * wherever a test goes back to the listing in the world.
 */
interface Pool {
  id: string;
  distance: number;
  latitude_rounded: number;
  longitude_rounded: number;
  next_available_day: string;
  badges: string[];
  default_instant_booking: boolean;
  video_playback_url: string | null;
  pricing: {
    price: number;
    discounted_price: number;
    featured_promo_code_percent: number | null;
    grand_opening_discount_percent: number | null;
  };
}

interface Result {
  total: number;
  last_page: number;
  all_in_pricing: boolean;
  data: Pool[];
  space_types: { space_type: { slug: string }; listing_count: number }[];
  use_cases: { use_case: { slug: string }; listing_count: number }[];
  histogram_data: { data_points: { y: number }[] };
}

const SEARCH = `query ($input: DynamicSearchInput!) { dynamicSearch(data: $input) {
  total last_page all_in_pricing
  space_types { space_type { slug } listing_count }
  use_cases { use_case { slug } listing_count }
  histogram_data { data_points { y } }
  data {
    id distance latitude_rounded longitude_rounded next_available_day badges default_instant_booking video_playback_url
    pricing { price discounted_price featured_promo_code_percent grand_opening_discount_percent }
  }
} }`;

/**
 * The input is spread after the Los Angeles position and so replaces it, which is how tests search
 * elsewhere or send a longitude of null. Without a token the search is that of a visitor.
 */
const send = (input: SearchInput, marketplace = seeded, region: Region = 'us', token?: string) =>
  ask<{ dynamicSearch: Result }>(marketplace, SEARCH, {
    variables: { input: { ...LA, ...input } },
    region,
    token,
  });

async function search(...request: Parameters<typeof send>): Promise<Result> {
  const { data, error } = await send(...request);
  // Throws with the server's own words, so that a search refused by mistake shows its reason.
  // Tests that expect a refusal call send instead.
  if (!data) throw new Error(error);
  return data.dynamicSearch;
}

/**
 * Splits each text at its commas: '5,mi' becomes the values '5' and 'mi'. Two commas in a row send
 * an empty value along, as the row with 'OLIVE,,los feliz' does.
 */
const filters = (values: Record<string, string>) => ({
  filters: Object.entries(values).map(([filter_key, text]) => ({ filter_key, values: text.split(',') })),
});
const idsOf = (pools: { id: string }[]) => pools.map(({ id }) => id);

describe('one pool, booked on Wednesday from 1 to 3', () => {
  // Builds a new marketplace on each call, so a test may change it freely. The change is spread
  // last and replaces whole fields: a new pricing, for example, must bring all of its parts.
  function withOnePool(change: Partial<Listing> = {}) {
    const marketplace = createMarketplace({ now });
    const { world } = marketplace;
    const pool = listingById(world, 1);
    // Days count from Monday as 1, so this pool is open on Monday, Wednesday, Thursday and Sunday,
    // with 25 percent off on Thursday. It is let for at least 2 hours at a time and 10 days ahead.
    world.listings = [
      {
        ...pool,
        maxGuests: 10,
        instantUpTo: 4,
        pricing: { scheme: 'PER_GUEST', hourly: 6000, includedGuests: 5, extraGuestHourly: 1000 },
        dayDiscounts: { 4: 25 },
        rules: { ...pool.rules, children: true, infants: false, pets: 'NotAllowed' },
        availability: { ...pool.availability, days: [1, 3, 4, 7], minHours: 2, windowDays: 10 },
        ...change,
      },
    ];
    // The offset of -07:00 is daylight time in Los Angeles, so the booking runs from 1 to 3 in the
    // pool's own afternoon whatever zone the tests run in.
    const [start, end] = [new Date('2027-06-23T13:00-07:00'), new Date('2027-06-23T15:00-07:00')];
    const price = { isDaily: false, cuts: [] as unknown[] };
    // The cast allows a booking with just these fields. Code that reads more of a booking during a
    // search would need them added here.
    world.bookings = [{ listingId: 1, status: BookingStatus.Confirmed, start, end, price } as Booking];
    return marketplace;
  }
  // Shared by all rows of the table below, which search but change nothing.
  const marketplace = withOnePool();
  // The booking begins at 1 PM. A stay until 12:30 fits and one until 1 doesn't, so some time of
  // up to half an hour is kept free around it. An hour either way lets 11 to 1 move to 10 to 12.
  // For the same reason the afternoon until 6 has room for 2 hours after the booking, but not for
  // 3.
  const wednesday = (start_time: string, end_time: string) => ({ date: '2027-06-23', start_time, end_time });

  // biome-ignore format: a table reads best one row a line
  test.each<[string, SearchInput, firstFreeDay: string | undefined]>([
    ['no wish', {}, '2027-06-21'],
    ['5 miles', filters({ distance: '5,mi' }), '2027-06-21'],
    ['5 kilometres', filters({ distance: '5,km' }), undefined],
    ['the slug before the filter', { space_type_slug: 'pool', ...filters({ space_type: 'tennis' }) }, '2027-06-21'],
    ['the filter without a slug', filters({ space_type: 'tennis' }), undefined],
    ['"all"', { space_type_slug: 'all', use_case_slugs: ['all'] }, '2027-06-21'],
    ['an unknown space type', { space_type_slug: 'pet_park' }, undefined],
    ['every use case must fit', { use_case_slugs: ['today', 'pet'] }, undefined],
    ['the filter of another type', { space_type_slug: 'pool', ...filters({ court_surface: 'clay' }) }, '2027-06-21'],
    ['keywords in any case', filters({ phrases: 'OLIVE,,los feliz' }), '2027-06-21'],
    ['the price that is shown', filters({ price: '45,45' }), '2027-06-21'],
    ['a full house', { adults: 8, children: 2 }, '2027-06-21'],
    ['one too many', { adults: 8, children: 3 }, undefined],
    ['an infant', { infants: 1 }, undefined],
    ['a pet', { pets: 1 }, undefined],
    ['too many to book instantly', { adults: 5, ...filters({ instant_book: 'true' }) }, undefined],
    ['a closed day', { date: '2027-06-22' }, undefined],
    ['a day gone by', { date: '2027-06-20' }, undefined],
    ['a range', { flexibleStartDate: '2027-06-25', flexibleEndDate: '2027-06-28' }, '2027-06-27'],
    ['this weekend', { weekend: 'this_weekend' }, '2027-06-27'],
    ['the next, beyond the window', { weekend: 'next_weekend' }, undefined],
    ['up to the buffer', wednesday('10:30 AM', '12:30 PM'), '2027-06-23'],
    ['into the buffer', wednesday('11:00 AM', '1:00 PM'), undefined],
    ['the same, an hour either way', { ...wednesday('11:00 AM', '1:00 PM'), flexibleStartRangeHours: 1 }, '2027-06-23'],
    ['too short a stay', wednesday('9:00 AM', '10:00 AM'), undefined],
    ['2 hours in the afternoon', { ...wednesday('12:00 PM', '6:00 PM'), flexibleDuration: 2 }, '2027-06-23'],
    ['3 hours in the afternoon', { ...wednesday('12:00 PM', '6:00 PM'), flexibleDuration: 3 }, undefined],
    ['a morning, some day', { start_time: '9:00 AM', end_time: '11:00 AM' }, '2027-06-23'],
  ])('%s', async (_name, input, day) => {
    // Parties are counted together: 8 adults and 2 children fill the 10 places, and a third child
    // is one too many. A free morning is found on Wednesday, since at Monday noon today's is gone
    // and Tuesday is closed. This weekend leads to Sunday the 27th, while the next lies beyond the
    // 10 days.
    const { data, total } = await search(input, marketplace);
    // A row with a day expects one result that is free first on that day; a row without expects
    // none. The price row matches 45 because 60 less Thursday's 25 percent is 45, the price on the
    // card.
    expect([total, data[0]?.next_available_day]).toEqual([day ? 1 : 0, day]);
  });

  // Redeemable 5 times, so after 4 uses one is left and after 5 the code is used up, though its
  // last day is still to come.
  const code = { id: 9, code: 'SPLASH', percentOff: 15, maxRedemptions: 5, redeemBy: new Date('2027-07-05') };

  test.each<[string, Partial<Listing>, percent: number]>([
    ['its first bookings cheaper', { hasOpeningOffer: true }, 20],
    ['a code', { featuredPromo: { ...code, timesRedeemed: 4 } }, 15],
    ['a code that is used up', { featuredPromo: { ...code, timesRedeemed: 5 } }, 0],
  ])('with %s is a deal if its card says so', async (_name, change, percent) => {
    // The seeded pool's own code is cleared first, so that the percentage on the card can come
    // from nothing but the change under test.
    const own = withOnePool({ featuredPromo: null, ...change });
    const [pool] = (await search({}, own)).data;
    const { total } = await search(filters({ deal: 'true' }), own);
    const { featured_promo_code_percent, grand_opening_discount_percent } = pool?.pricing ?? {};
    // Card and filter must agree: with a percentage the deal filter finds the one pool, and with 0
    // it finds none.
    expect([featured_promo_code_percent ?? grand_opening_discount_percent ?? 0, total]).toEqual([
      percent,
      Number(percent > 0),
    ]);
  });

  test.each([{ stealth: true }, { status: ListingStatus.Paused }])('is not found with %j', async (change) => {
    // A fresh world for each change. The search has no other wish, so the change alone can be what
    // hides the pool.
    expect((await search({}, withOnePool(change))).total).toBe(0);
  });

  test('is priced for the party and the day, and with the fee when prices are all-in', async () => {
    const own = withOnePool();
    const prices = async (input: SearchInput) => {
      const { data, all_in_pricing } = await search(input, own);
      return [data[0]?.pricing.price, data[0]?.pricing.discounted_price, all_in_pricing];
    };
    // Wednesday has no discount, so both prices are the plain 6000 cents an hour.
    expect(await prices({ date: '2027-06-23' })).toEqual([60, 60, false]);
    // 7 adults are 2 more than the 5 included: 6000 + 2 * 1000 = 8000, shown as 80. Thursday's 25
    // percent brings it down to 60.
    expect(await prices({ date: '2027-06-24', adults: 7 })).toEqual([80, 60, false]);
    // The setting belongs to this world, so the seeded marketplace keeps its prices without the
    // fee.
    searchSettingsOf(own.world).allInPricing = true;
    // The fee adds a tenth to both prices: 60 becomes 66, and the 45 after Thursday's discount
    // becomes 49.5.
    expect(await prices({ date: '2027-06-24' })).toEqual([66, 49.5, true]);
  });

  describe('shows the price of the day on which its page opens', () => {
    // Each open day gets a different discount, so that the price alone tells which day was chosen.
    // Promotions are emptied to keep other cuts out of it.
    const own = withOnePool({ dayDiscounts: { 1: 30, 3: 20, 4: 10, 6: 40, 7: 50 }, promotions: {} });
    // Tuesday and Friday are closed, which several rows rely on. The listing is changed in place,
    // as withOnePool has built it already.
    listingById(own.world, 1).availability.days = [1, 3, 4, 6, 7];
    // Worked out from 60 an hour: 30 percent off gives 42, 10 gives 54, 40 gives 36 and 50 gives
    // 30.
    const [monday, thursday, saturday, sunday] = [42, 54, 36, 30];
    const range = (from: number, to: number) => ({
      flexibleStartDate: `2027-06-${from}`,
      flexibleEndDate: `2027-06-${to}`,
    });

    // biome-ignore format: a table reads best one row a line
    test.each<[string, SearchInput, price: number]>([
      ['the middle of a range', range(23, 29), saturday],
      ['the earlier of two beside it', range(24, 26), thursday],
      ['the middle of a range that has begun', range(19, 25), monday],
      ['the nearest with the searched hours', { ...range(21, 25), start_time: '12:00 PM', end_time: '2:00 PM' }, thursday],
      ['the Saturday of a weekend', { weekend: 'this_weekend' }, saturday],
      ['the cheapest, where any day will do', {}, sunday],
    ])('%s', async (_name, input, price) => {
      // From the 23rd to the 29th the middle is Saturday the 26th. From the 24th to the 26th it is
      // a closed Friday, and Thursday goes before Saturday. The range from the 19th has a closed
      // Tuesday in its middle, which leads to Monday. At noon on Wednesday the booking is in the
      // way, so Thursday is the nearest.
      expect((await search(input, own)).data[0]?.pricing.discounted_price).toBe(price);
    });
  });

  describe('is booked at once only on the terms of its host', () => {
    // The day after now, where the 24 hours of notice run out at noon. Hours before and after noon
    // therefore fall on different sides of the limit.
    const tuesday = (start_time: string, end_time: string) => ({ date: '2027-06-22', start_time, end_time });
    const notice = { instantTerms: { noticeHours: 24, verifiedOnly: false } };
    const verified = { instantTerms: { noticeHours: 0, verifiedOnly: true } };

    // biome-ignore format: a table reads best one row a line
    test.each<[string, Partial<Listing>, isVerified: boolean | undefined, SearchInput, isInstant: boolean]>([
      ['any day', notice, true, {}, true],
      ['a day that is too soon', notice, true, { date: '2027-06-21' }, false],
      ['a day that is late enough only by its end', notice, true, { date: '2027-06-22' }, false],
      ['a day that is late enough', notice, true, { date: '2027-06-23' }, true],
      ['hours that are too soon', notice, true, tuesday('11:00 AM', '1:00 PM'), false],
      ['the same, an hour either way', notice, true, { ...tuesday('11:00 AM', '1:00 PM'), flexibleStartRangeHours: 1 }, false],
      ['later hours, two either way', notice, true, { ...tuesday('12:00 PM', '2:00 PM'), flexibleStartRangeHours: 2 }, true],
      ['later hours', notice, true, tuesday('12:00 PM', '2:00 PM'), true],
      ['2 hours in the morning', notice, true, { ...tuesday('8:00 AM', '12:00 PM'), flexibleDuration: 2 }, false],
      ['2 hours by the afternoon, for which the morning is offered', notice, true, { ...tuesday('8:00 AM', '5:00 PM'), flexibleDuration: 2 }, false],
      ['2 hours in the afternoon', notice, true, { ...tuesday('12:00 PM', '5:00 PM'), flexibleDuration: 2 }, true],
      ['a party that is too large', {}, true, { adults: 5 }, false],
      ['a range whose first day is too soon', notice, true, { flexibleStartDate: '2027-06-21', flexibleEndDate: '2027-06-25' }, true],
      ['a guest who is not verified', verified, false, {}, false],
      ['a guest who is', verified, true, {}, true],
      ['a visitor, who may be', verified, undefined, {}, true],
      ["a partner's evening", { type: 'roofDeck' }, true, {}, false],
    ])('%s', async (_name, change, isVerified, input, isInstant) => {
      const own = withOnePool(change);
      // Opens Tuesday, which the pool otherwise keeps closed, so that the rows about notice have
      // free hours to ask for.
      listingById(own.world, 1).availability.days = [1, 2, 3];
      // Set before signing in. The row with undefined gets no token and searches as a visitor, who
      // isn't held back by the term on verified guests.
      Object.assign(demoUser(own.world, 'guest'), { identityVerified: isVerified });
      const token = isVerified === undefined ? undefined : own.signIn('guest');
      const { data } = await search(input, own, 'us', token);
      // The same wish with the filter must find the pool exactly when its card says it can be
      // booked at once. None of the rows has filters of its own that this spread would replace.
      const found = await search({ ...input, ...filters({ instant_book: 'true' }) }, own, 'us', token);
      // Where a wish leaves a choice of hours, the ones offered count, not the best ones possible.
      // So 11 to 1 with an hour either way stays false, although 12 to 2 would give enough notice.
      expect([data[0]?.default_instant_booking, found.total]).toEqual([isInstant, Number(isInstant)]);
    });
  });
});

test('pages follow each other without gaps or repeats, and show every sort of card', async () => {
  // Everything on a single page serves as the yardstick for the pages of 50 below.
  const all = await search({ first: 1000 });
  const paged: Pool[] = [];
  const { last_page } = await search({ first: 50 });
  // The pages are fetched one after the other, so that they are joined in their order.
  for (let page = 1; page <= last_page; page++) paged.push(...(await search({ first: 50, page })).data);

  expect(all.total).toBeGreaterThan(300);
  // As many distinct ids as the total means that none is missing. The comparison after it also
  // rules out repeats and a different order.
  expect(new Set(idsOf(paged)).size).toBe(all.total);
  expect(idsOf(paged)).toEqual(idsOf(all.data));
  // The sets must be equal, so a badge that is new to the seed has to be added here, and one that
  // no card shows any longer makes the test fail.
  expect(new Set(paged.flatMap(({ badges }) => badges))).toEqual(
    new Set(['choice-1', 'choice-2', 'choice-3', 'pets', 'family', 'ultimate']),
  );
  expect(paged.some((pool) => pool.video_playback_url)).toBe(true);
  // Days written as year, month and day compare correctly as texts. Some pool must be booked out
  // for more than three weeks.
  expect(paged.some((pool) => pool.next_available_day > '2027-07-13')).toBe(true);
});

test('the hours that the app suggests are enough for homes that are let by the day', async () => {
  // Three hours on a Saturday, far less than a day. Homes with a daily price must still turn up
  // for them.
  const lunch = { date: '2027-06-26', start_time: '11:00 AM', end_time: '2:00 PM' };
  const { data } = await search({ space_type_slug: 'home', first: 100, ...lunch });
  // Comparing with an empty list makes a failure easy to read. It asks for at least one home that
  // is let by the day, not for a certain number.
  expect(data.filter(({ id }) => isDaily(listingById(seeded.world, Number(id)).pricing))).not.toEqual([]);
});

// In season and out.
describe.each(['2027-06-21T19:00Z', '2027-01-05T19:00Z'])('the guest’s Home on %s', (day) => {
  // One world for each of the two dates, shared by the tests of this block, which just search in
  // it.
  const marketplace = createMarketplace({ now: new Date(day) });

  test('has two full rows that share nothing, with something of everything a card can show', async () => {
    // The same request twice, once without a use case and once for 'new', so that any difference
    // between the rows comes from that wish alone.
    const row = (use_case_slugs?: string[]) =>
      search(
        {
          adults: 1,
          first: 10,
          page: 1,
          ...filters({
            distance: '30,mi',
            price: '1',
            cancellation_policy: 'no_preference',
            space_type: 'pool',
          }),
          use_case_slugs,
        },
        marketplace,
      );
    const [popular, latest] = [(await row()).data, (await row(['new'])).data];
    const month = 30 * 24 * 3600_000;

    // Two rows of at most ten make 20 distinct ids if both are full and no pool stands in both.
    expect(new Set(idsOf([...popular, ...latest])).size).toBe(20);
    // Whatever counts as new must have been listed within the last 30 days before the date of this
    // block.
    for (const { id } of latest)
      expect(listingById(marketplace.world, Number(id)).createdAt.getTime()).toBeGreaterThan(
        Date.parse(day) - month,
      );
    const isFarOff = (pool: Pool) =>
      Date.parse(pool.next_available_day) > Date.parse(day) + 21 * 24 * 3600_000;
    // Exactly one card is wanted whose first free day is more than 21 days off. A second would
    // fail the test as much as none.
    expect(popular.filter(isFarOff)).toHaveLength(1);
    expect(popular.some(({ badges }) => badges.length > 0)).toBe(true);
    expect(popular.some(({ pricing }) => pricing.discounted_price < pricing.price)).toBe(true);
  });

  test.each([
    ['nivlo', 'all'],
    ['nivlo', 'party'],
    ['pool', 'family'],
    ['pool', 'party'],
    ['pet_park', 'all'],
    ['discover', 'all'],
    ['pool', 'luxe'],
    ['pool', 'hot_tub'],
    ['pickleball', 'all'],
    ['tennis', 'all'],
    ['pool', 'night'],
    ['pool', 'photo'],
  ])('%s %s has a tab, a chip and listings', async (space_type_slug, useCase) => {
    const chosen = { adults: 2, space_type_slug, use_case_slugs: [useCase] };
    const { total, space_types, use_cases } = await search(chosen, marketplace);
    expect(total).toBeGreaterThan(2);
    expect(space_types.map(({ space_type }) => space_type.slug)).toContain(space_type_slug);
    // 'all' is put in front by hand, so the rows that use it pass without a chip of that name.
    expect(['all', ...use_cases.map(({ use_case }) => use_case.slug)]).toContain(useCase);
  });
});

test('neither a position nor a distance gives the street away', async () => {
  const { address } = listingById(seeded.world, 1);
  // Searches from the pool's true address. An exact distance would be 0 there and would let a
  // patient searcher close in on the house.
  const { data } = await search({ latitude: address.latitude, longitude: address.longitude, first: 1000 });
  const pool = data.find(({ id }) => id === '1') as Pool;
  const blur = milesBetween(address, { latitude: pool.latitude_rounded, longitude: pool.longitude_rounded });

  // The rounded position must be off by more than 0.05 miles and by less than 0.2, so that it
  // hides the house yet still shows the neighbourhood.
  expect(blur).toBeGreaterThan(0.05);
  expect(blur).toBeLessThan(0.2);
  // The distance has to be measured from the rounded position, within 0.05 miles. Otherwise it
  // would give back what the rounding hides.
  expect(pool.distance).toBeCloseTo(blur, 1);
});

test('an endpoint finds only its own region', async () => {
  // Both requests search around Sydney, so the region alone makes the difference between many
  // results and none.
  expect((await search(SYDNEY, seeded, 'au')).total).toBeGreaterThan(30);
  expect((await search(SYDNEY, seeded, 'us')).total).toBe(0);
});

test('each count is the total that choosing it gives, and the histogram ignores the price', async () => {
  const others = { must_have: 'parking', distance: '10,mi', water_system: 'chlorine' };
  // One listing a page is enough, since just the totals and counts are compared.
  const input = { first: 1, space_type_slug: 'pool', ...filters({ ...others, price: '40,70' }) };
  const { total, space_types, use_cases, histogram_data } = await search(input);

  // Choosing a type replaces the slug and leaves every other wish in place, so the promised count
  // must be reached under the same filters. The use cases below are checked in the same way.
  for (const { space_type, listing_count } of space_types) {
    expect((await search({ ...input, space_type_slug: space_type.slug })).total).toBe(listing_count);
  }
  for (const { use_case, listing_count } of use_cases) {
    expect((await search({ ...input, use_case_slugs: [use_case.slug] })).total).toBe(listing_count);
  }
  const atAnyPrice = (await search({ ...input, ...filters(others) })).total;
  // Makes sure that the price range rules something out, as the check of the histogram would prove
  // nothing otherwise.
  expect(atAnyPrice).toBeGreaterThan(total);
  // The bars together hold the listings at any price. Otherwise the slider would show nothing
  // beyond the range already chosen.
  expect(histogram_data.data_points.reduce((sum, { y }) => sum + y, 0)).toBe(atAnyPrice);
});

test('a list of favorites is searched however far away it lies', async () => {
  const [list] = favoriteListsOf(seeded.world);
  // The position lies thousands of kilometres from Los Angeles. No page size is given, so the
  // whole list has to fit on a page of the usual size.
  const { data } = await search({ latitude: 43.67, longitude: -79.38, favorite_collection_id: list?.id });
  expect(new Set(idsOf(data).map(Number))).toEqual(new Set(list?.listingIds));
});

test.each<[SearchInput, string]>([
  [{ page: 0 }, 'Pages count from 1.'],
  [{ first: 0 }, 'A page holds'],
  [{ latitude: 91 }, 'not on the map'],
  [{ longitude: null }, 'a latitude and a longitude'],
  [{ adults: -1 }, 'negative'],
  [{ date: '2027-02-30' }, 'A day must be written'],
  [{ date: 'soon' }, 'A day must be written'],
  [{ flexibleStartDate: '2027-07-02', flexibleEndDate: '2027-07-01' }, 'The last day'],
  [{ weekend: 'last_weekend' }, 'Only this weekend'],
  [{ start_time: '14:00' }, 'A time must be written'],
  [{ start_time: '2:00 PM', end_time: '12:00 PM' }, 'The end time'],
  [filters({ colour: 'blue' }), 'no filter "colour"'],
  [filters({ distance: '3,leagues' }), 'A distance'],
  [filters({ price: '90,20' }), 'Price per hour'],
  [filters({ must_have: 'moat' }), 'Must have'],
  [{ favorite_collection_id: 999 }, 'no longer exists'],
])('refuses %j', async (input, words) => {
  // Looks for a part of the message, so the rest of its wording may change. Some rows are well
  // written and still wrong: 2027-02-30 has the right form but is no day, and a range may not end
  // before it starts.
  expect((await send(input)).error).toContain(words);
});

describe('filter definitions', () => {
  interface Definition {
    id: string;
    filter_key: string;
    type: string;
    unit: string | null;
    default_value: string | null;
    min_value: number;
    max_value: number;
    choices: { id: number; key: string }[];
  }
  // An empty token counts as a visitor. The default applies only when the argument is left out, so
  // '' isn't replaced by the guest's.
  async function setsOf(country: string, token = seeded.signIn('guest')) {
    const { data } = await ask<{ sets: { space_type_slug: string | null; search_filters: Definition[] }[] }>(
      seeded,
      `{ sets: spaceTypeSearchFilters(country: "${country}") { space_type_slug search_filters {
        id filter_key type unit default_value min_value max_value choices { id key }
      } } }`,
      { token },
    );
    return data?.sets ?? [];
  }

  test('use every widget, the unit of their country, and no id twice', async () => {
    // Both countries are put together before the ids are compared, so an id used in one must not
    // come back in the other.
    const all = [...(await setsOf('US')), ...(await setsOf('AU'))].flatMap((set) => set.search_filters);
    const choices = all.flatMap((filter) => filter.choices);
    const distances = all.filter(({ filter_key }) => filter_key === 'distance');

    // The number of different widgets in the definitions. Adding a type or dropping the last
    // filter that uses one means changing it.
    expect(new Set(all.map(({ type }) => type)).size).toBe(15);
    expect(new Set(distances.map((each) => `${each.default_value} ${each.unit}`))).toEqual(
      new Set(['30 mi', '50 km']),
    );
    expect(new Set(idsOf(all)).size).toBe(all.length);
    expect(new Set(choices.map(({ id }) => id)).size).toBe(choices.length);
  });

  test('come with a widget for each that the older screen can draw', async () => {
    // Asks as a visitor, for whom price and distance must come with these two widgets and no
    // others.
    const visitor = (await setsOf('US', '')).flatMap((set) => set.search_filters);
    const typesOf = (key: string) =>
      new Set(visitor.filter(({ filter_key }) => filter_key === key).map(({ type }) => type));
    expect([typesOf('price'), typesOf('distance')]).toEqual([
      new Set(['RANGE_SLIDER']),
      new Set(['SLIDER_OPTIONS']),
    ]);
  });

  test('rule nothing out by their defaults, and each can narrow a search', async () => {
    const narrowing = new Map<string, boolean>();
    for (const { space_type_slug, search_filters } of await setsOf('US')) {
      // The type's own slug goes along, so that each set of filters is tried on the listings it is
      // meant for.
      const totalWith = async (values: Record<string, string>) =>
        (await search({ first: 1, space_type_slug, ...filters(values) })).total;
      const all = await totalWith({});
      // A filter without a default is sent with an empty value, which must rule nothing out
      // either.
      const defaults = search_filters.map((each) => [each.filter_key, each.default_value ?? '']);
      expect(await totalWith(Object.fromEntries(defaults))).toBe(all);

      for (const { filter_key, default_value, min_value, max_value, choices } of search_filters) {
        // Collects values worth trying: the choices, 'true' for a switch that is off, and a word
        // for the phrases. Where none of these apply, a number a third of the way up is taken, so
        // 30 for a range from 0 to 90.
        const keys = choices.map(({ key }) => key);
        if (default_value === 'false') keys.push('true');
        if (filter_key === 'phrases') keys.push('garden');
        if (keys.length === 0) keys.push(`${min_value + (max_value - min_value) / 3}`);
        for (const key of keys) {
          // Once a filter has narrowed any search, its other values and later sets are skipped,
          // which saves many requests. One that has failed so far is tried again.
          if (narrowing.get(filter_key)) break;
          const total = await totalWith({ [filter_key]: key });
          // Finding nothing doesn't count as narrowing: some listings must remain and some must
          // go.
          narrowing.set(filter_key, total > 0 && total < all);
        }
      }
    }
    // The slug that is sent beside it goes first.
    narrowing.delete('space_type');
    // Lists the filters that never narrowed anything, so that a failure names them.
    expect([...narrowing].filter(([, narrows]) => !narrows)).toEqual([]);
  });
});

describe('discovery', () => {
  async function discover(input: SearchInput) {
    // Asks for the parts of a suggested search under the names the search itself takes, so that a
    // test can send them back unchanged.
    const searchInput = `search_input {
      first page latitude longitude adults space_type_slug use_case_slugs filters { filter_key values }
    }`;
    const { data } = await ask<{
      discovery: {
        trending_collections: { hero_image_url: string; search_input: SearchInput }[];
        carousels: { search_input: SearchInput; pools: { id: string }[] }[];
      };
    }>(
      seeded,
      `query ($input: DiscoveryInput!) { discovery(data: $input) {
        trending_collections { hero_image_url ${searchInput} } carousels { pools { id } ${searchInput} }
      } }`,
      { variables: { input } },
    );
    return {
      collections: data?.discovery.trending_collections ?? [],
      carousels: data?.discovery.carousels ?? [],
    };
  }

  test.each(['pool', 'nivlo', 'tennis', 'boat', null])(
    'for %s leads to what it shows',
    async (space_type_slug) => {
      const { collections, carousels } = await discover({
        latitude: 34.02,
        longitude: -118.49,
        space_type_slug,
      });
      // The address of the picture is cut down to its path, which drawPicture turns into an image
      // without a request over the network.
      const heroes = collections.map(
        ({ hero_image_url }) => drawPicture(new URL(hero_image_url).pathname)?.body,
      );

      expect(collections.length).toBeGreaterThanOrEqual(4);
      // Pictures that couldn't be drawn are dropped first, and equal ones fall together in the
      // set. The sizes match only if each collection has a picture of its own.
      expect(new Set(heroes.filter(Boolean)).size).toBe(collections.length);
      // Following a suggestion must lead somewhere. Its own position replaces the default one in
      // send.
      for (const { search_input } of collections)
        expect((await search(search_input)).total).toBeGreaterThan(0);

      // Carousels that open with the same pool would look alike, so five different first pools are
      // asked for.
      expect(new Set(carousels.map(({ pools }) => pools[0]?.id)).size).toBe(5);
      for (const { search_input, pools } of carousels) {
        const { data } = await search(search_input);
        // A carousel must show the first ten results of its own search. Sets are compared, so the
        // order within the row is left open.
        expect(new Set(idsOf(pools))).toEqual(new Set(idsOf(data.slice(0, 10))));
      }
    },
  );

  test('is empty where there is nothing', async () => {
    // Nothing is listed around this position, and the page must then leave out its collections and
    // carousels instead of offering empty ones.
    expect(await discover({ latitude: 0, longitude: 0 })).toEqual({ collections: [], carousels: [] });
  });
});
