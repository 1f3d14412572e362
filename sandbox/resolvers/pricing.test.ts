/*
 * Tests that a price is the same wherever it is shown and that its parts add up. Queries go
 * through the engine to marketplaces with a fixed clock, and the helpers turn a visit into either
 * a summary or the details of the listing page. The tests then compare these answers with each
 * other, with the search results and with the bookings in the world.
 */
import { BookingStatus } from '../data/Booking';
import type { Listing, Pricing } from '../data/Listing';
import { listingById } from '../data/lookups';
import { readDay } from '../data/readDay';
import { Dice } from '../data/seed/Dice';
import { HOUR, instantIn, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';
import { searchSettingsOf } from '../search/searchSettings';

// Monday noon in Los Angeles.
const now = new Date('2027-06-21T19:00:00Z');
/**
 * Shared by the tests that only ask for prices. Those that change a listing, a booking or a
 * setting create their own marketplace, so nothing leaks between them.
 */
const seeded = createMarketplace({ now });

/**
 * Sums are in dollars here, while the world keeps cents, which is why the tests divide a booked
 * total by 100.
 */
interface Summary {
  subtotal: number;
  guest_price: number;
  host_earnings: number;
  display_full_price: boolean;
  base_pricing: { amount: number };
  display_sections: {
    lines: { title: string; amount: string; is_total: boolean; is_subtotal: boolean; is_premium: boolean }[];
  }[];
}

interface Row {
  title: string;
  subtitle: string | null;
  min_guests: number;
  max_guests: number;
  hourly_price: number | null;
  modified_price: number;
  full_modified_price: number | null;
}

interface Details {
  discounts: { title: string; urgency_text: string | null; discount_type: string }[];
  pricing: Row[];
  offers: Record<'long_booking_pricing' | 'off_peak_pricing' | 'same_day_pricing', { title: string } | null>;
}

const SUMMARY = `subtotal guest_price host_earnings display_full_price base_pricing { amount }
  display_sections { lines { title amount is_total is_subtotal is_premium } }`;

/**
 * A token selects the query for people who are signed in, and without one the public query is
 * asked. On a refusal only the error is filled in, whatever the type says, so a test that expects
 * a price should not rely on the other fields.
 */
async function summarize(marketplace: Marketplace, data: object, token?: string) {
  const [field, input] = token
    ? ['pricingSummary', 'PricingSummaryInput']
    : ['pricingSummaryPublic', 'PricingSummaryPublicInput'];
  const query = `query ($data: ${input}!) { summary: ${field}(data: $data) { ${SUMMARY} } }`;
  const variables = { data: { include_display_sections: true, ...data } };
  const answer = await ask<{ summary: Summary }>(marketplace, query, { variables, token });
  return { ...answer.data?.summary, error: answer.error } as Summary & { error?: string };
}

/**
 * A date in the data is passed on as a variable of its own too, because the offers take it as an
 * argument. Unlike the summary, a refusal throws here.
 */
async function detail(marketplace: Marketplace, data: object, token?: string): Promise<Details> {
  const query = `query ($data: PricingDetailsInput!, $date: Date, $start: DateTimeTz, $end: DateTimeTz) {
    details: pricingDetails(data: $data) {
      discounts { title urgency_text discount_type }
      pricing { title subtitle min_guests max_guests hourly_price modified_price full_modified_price }
      offers: smart_pricing_display(date: $date, start_datetime: $start, end_datetime: $end) {
        off_peak_pricing { title } long_booking_pricing { title } same_day_pricing { title }
      }
    } }`;
  const answer = await ask<{ details: Details }>(marketplace, query, {
    variables: { data, ...(data as { date?: string }) },
    token,
  });
  if (!answer.data) throw new Error(answer.error);
  return answer.data.details;
}

/**
 * The hours are read on the listing's own clock. From 10 to 12 on June 30 in Los Angeles is 17:00
 * to 19:00 in UTC.
 */
const windowOn = ({ timeZone }: Listing, date: string, from: number, to: number) => ({
  start_datetime: instantIn(timeZone, readDay(date), from).toISOString(),
  end_datetime: instantIn(timeZone, readDay(date), to).toISOString(),
});

/**
 * Everything but digits, points and minus signs is dropped, so "-$1,012.50" becomes -101250.
 * Rounding to whole cents lets the sums be compared exactly.
 */
const centsOf = (text: string) => Math.round(Number(text.replace(/[^\d.-]/g, '')) * 100);

// Draws 300 bookings with mixed parties, extras, codes, credits and viewpoints, and collects the
// unsound ones with their input, so that a failure shows what was booked.
test('whatever is booked, the lines add up to the total, for the guest and for the host', async () => {
  const { world } = seeded;
  const dice = new Dice(1);
  const token = seeded.signIn('guest');
  const unsound: unknown[] = [];
  for (let count = 0; count < 300; count++) {
    const listing = dice.pick(world.listings.filter(({ address }) => address.country !== 'AU'));
    // Both the start and the length go in steps of half an hour, at most 200 hours ahead and at
    // most 9 hours long.
    const start = shifted(now, dice.between(1, 400) * (HOUR / 2));
    const data = {
      pool_id: listing.id,
      start_datetime: start.toISOString(),
      end_datetime: shifted(start, dice.between(1, 18) * (HOUR / 2)).toISOString(),
      adult_guests: dice.between(1, 30),
      pool_premium_amenity_ids: listing.amenities.filter(() => dice.chance(0.5)).map(({ id }) => id),
      promo_code_id: listing.featuredPromo?.id,
      host_discount: dice.pick([0, 0, 15]),
      use_credits: dice.chance(0.3),
      display_for_host: dice.chance(0.3),
    };
    const { display_sections, guest_price, host_earnings, error } = await summarize(seeded, data, token);
    // Such a draw is passed over. Any other refusal has no sections, so the next line throws and
    // the test fails.
    if (error === 'Listing not found.') continue;
    const lines = display_sections.flatMap((section) => section.lines);
    // Totals and subtotals repeat what other lines already say and would be counted twice.
    const sum = lines
      .filter((line) => !line.is_total && !line.is_subtotal)
      .reduce((total, { amount }) => total + centsOf(amount), 0);
    const total = Math.round((data.display_for_host ? host_earnings : guest_price) * 100);
    // Two things have to match the price: the sum of the single lines and the amount on the last
    // line.
    if (sum !== total || centsOf(lines.at(-1)?.amount ?? '') !== total) unsound.push({ data, lines });
  }
  expect(unsound).toEqual([]);
});

const ANY_DAY = 'any day';

// The parties and hours are chosen per scheme, and one row leaves out the day, for a search
// without a date.
test.each<[Pricing['scheme'], day: string, party: number, hours: number]>([
  ['PER_GUEST', '2027-06-24', 2, 3],
  ['TIERED', '2027-06-24', 7, 8],
  ['TIERED', ANY_DAY, 7, 8],
  ['DAILY', '2027-06-24', 7, 5],
  ['DAILY_TIERED', '2027-06-24', 17, 5],
])('a %s price for %s is the same on card, page and summary', async (scheme, day, adults, hours) => {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const date = day === ANY_DAY ? undefined : day;
  const search = `query ($data: DynamicSearchInput!) { dynamicSearch(data: $data) {
    data { id pricing { price discounted_price pricing_scheme } } } }`;
  for (const allInPricing of [false, true]) {
    searchSettingsOf(world).allInPricing = allInPricing;
    const input = { latitude: 34.05, longitude: -118.24, first: 1000, date, adults };
    // The visit starts at 11, so 3 hours end at 2:00 PM and 8 hours at 7:00 PM.
    const time = { start_time: '11:00 AM', end_time: `${hours - 1}:00 PM` };
    const { data } = await ask<{
      dynamicSearch: { data: { id: string; pricing: Record<string, number | string> }[] };
    }>(marketplace, search, { variables: { data: { ...input, ...time } } });
    const cards = data?.dynamicSearch.data.filter(({ pricing }) => pricing.pricing_scheme === scheme) ?? [];
    // Without this, a search that finds no listing of the scheme would pass by comparing nothing.
    expect(cards.length).toBeGreaterThan(2);

    for (const { id, pricing } of cards.slice(0, 25)) {
      const listing = listingById(world, Number(id));
      const visit = { pool_id: listing.id, ...(date && windowOn(listing, date, 11, 11 + hours)) };
      // The card includes fees only under all-in pricing, so the page must leave them out in the
      // other case to be comparable.
      const { pricing: rows } = await detail(marketplace, { ...visit, skip_service_fees: !allInPricing });
      // The price depends on the size of the party, so the row whose range holds it is the one to
      // compare.
      const row = rows.find(({ min_guests, max_guests }) => min_guests <= adults && adults <= max_guests);
      expect(row?.full_modified_price ?? row?.modified_price).toBe(pricing.discounted_price);
      // A summary needs a day.
      if (!date) continue;

      const summary = await summarize(marketplace, { ...visit, adult_guests: adults });
      // A daily price is charged once however long the visit is, while the others are given per
      // hour and have to be divided.
      const units = scheme.startsWith('DAILY') ? 1 : hours;

      expect(summary.display_full_price).toBe(allInPricing);
      const total = allInPricing ? summary.guest_price : summary.subtotal;
      // A fee is rounded once for the whole booking.
      expect(total / units).toBeCloseTo(Number(pricing.discounted_price), allInPricing ? 1 : 4);
      // One decimal allows a difference below 0.05, the share of a rounded fee that falls on an
      // hour. Without fees, four decimals leave practically no room.
      expect(summary.base_pricing.amount / units).toBeCloseTo(Number(pricing.price), allInPricing ? 1 : 4);
    }
  }
});

test('a booking costs what it cost when it was made, and a change is priced on its terms', async () => {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const [guest, host] = [marketplace.signIn('guest'), marketplace.signIn('host')];
  // The demo host is user 2 and the demo guest user 1, so this finds a booking that both may ask
  // about.
  const isBetweenThem = (listingId: number) => listingById(world, listingId).hostId === 2;
  const booking = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === 1 && isBetweenThem(listingId) && status === BookingStatus.Confirmed,
  );
  if (!booking) throw new Error('The demo users have no booking.');
  const listing = listingById(world, booking.listingId);
  const paid = booking.price.total / 100;
  // The listing becomes far dearer after the booking, so a summary that used today's price instead
  // of the booked one would stand out.
  listing.pricing = { scheme: 'DAILY', daily: 99900 };

  const booked = { booking_id: booking.id };
  expect((await summarize(marketplace, booked, guest)).guest_price).toBe(paid);
  const forHost = await summarize(marketplace, { ...booked, display_for_host: true }, host);
  expect(forHost.display_sections.at(-1)?.lines.at(-1)?.title).toBe('You earn');

  const { party } = booking;
  // Sends back each detail of the booking as it is, as an edit form does before anything is
  // touched. That must still cost what was paid.
  const unchanged = {
    ...booked,
    pool_id: listing.id,
    start_datetime: booking.start.toISOString(),
    end_datetime: booking.end.toISOString(),
    adult_guests: party.adults,
    child_guests: party.children,
    infant_guests: party.infants,
    pet_guests: party.pets,
    pool_premium_amenity_ids: booking.amenityIds,
  };
  expect((await summarize(marketplace, unchanged, guest)).guest_price).toBe(paid);
  // One more adult is a real change and brings in the new price: 99900 cents are 999 dollars, so
  // the base price has to exceed 998.
  const larger = { ...unchanged, adult_guests: party.adults + 1 };
  expect((await summarize(marketplace, larger, guest)).base_pricing.amount).toBeGreaterThan(998);

  // Neither demo user takes part in this booking, as its guest is a third person and its host is
  // not user 2.
  const somebodyElses = world.bookings.find(
    ({ guestId, listingId }) => guestId > 2 && !isBetweenThem(listingId),
  );
  expect((await summarize(marketplace, { booking_id: somebodyElses?.id }, guest)).error).toMatch(
    /reservation/,
  );
});

test('a code is offered until its end, and is good for one booking', async () => {
  const marketplace = createMarketplace({ now });
  const token = marketplace.signIn('guest');
  const listing = listingById(marketplace.world, 1);
  listing.featuredPromo = {
    id: 900,
    code: 'SPLASH20',
    percentOff: 20,
    // As the 5th begins in Los Angeles.
    redeemBy: new Date('2027-07-05T07:00:00Z'),
    maxRedemptions: 5,
    timesRedeemed: 0,
  };
  // Two hours here cost 120 dollars, and 20 percent off makes 96.
  const visit = { pool_id: 1, promo_code_id: 900, ...windowOn(listing, '2027-06-30', 10, 12) };
  const offered = async () => (await detail(marketplace, { pool_id: 1 }, token)).discounts;
  const subtotal = async () => (await summarize(marketplace, visit, token)).subtotal;
  const canRedeem = async () => {
    const query = '{ poolPublic(id: 1) { featured_promo_code { can_redeem } } }';
    const { data } = await ask<{ poolPublic: { featured_promo_code: { can_redeem: boolean } | null } }>(
      marketplace,
      query,
      { token },
    );
    return data?.poolPublic.featured_promo_code?.can_redeem;
  };

  // The code ends the moment July 5 begins, so the last day to name is July 4.
  expect(await offered()).toEqual([
    { title: 'Extra 20% off', urgency_text: 'Ends Jul 4', discount_type: 'FEATURED_PROMO' },
  ]);
  expect([await subtotal(), await canRedeem()]).toEqual([96, true]);

  const booking = marketplace.world.bookings.find(
    ({ guestId, status }) => guestId === 1 && status === BookingStatus.Completed,
  );
  // A cut with this promo on a completed booking is what marks the code as used. The price then
  // returns to 120, the code can't be redeemed and the offer disappears.
  booking?.price.cuts.push({ kind: 'promo', title: 'SPLASH20', promoId: 900, amount: 1 });
  expect([await subtotal(), await canRedeem(), await offered()]).toEqual([120, false, []]);

  // Whoever has never used it would read that they have.
  listing.featuredPromo.redeemBy = new Date(0);
  // An ended code is no longer given at all, so the result is undefined and not false.
  expect(await canRedeem()).toBeUndefined();
});

test('quiet hours are advertised where they can still be had', async () => {
  const marketplace = createMarketplace({ now });
  const listing = listingById(marketplace.world, 1);
  listing.promotions = { offPeak: 20, longBooking: 10, sameDay: 15 };
  const advertised = async (date: string) => {
    const { offers, pricing } = await detail(marketplace, { pool_id: 1, date });
    // Offers that don't apply are null, and only the names of the others are kept.
    const names = Object.entries(offers).flatMap(([name, offer]) => (offer ? name : []));
    return [names, pricing[0]?.modified_price];
  };
  const always = ['off_peak_pricing', 'long_booking_pricing'];
  // June 21 is today on this clock, so 15 percent comes off the 60 dollars and leaves 51. The next
  // day costs 60 again, as the other two offers are advertised without lowering this row.
  expect(await advertised('2027-06-21')).toEqual([[...always, 'same_day_pricing'], 51]);
  expect(await advertised('2027-06-22')).toEqual([always, 60]);

  // It is noon, so 12 hours of notice reach to midnight and no hour of today can still be booked.
  // The same-day offer goes, although the row still reads 51.
  listing.availability.noticeHours = 12;
  expect(await advertised('2027-06-21')).toEqual([always, 51]);
});

test('a pass pays for its hours, for the guest who holds it', async () => {
  const { world } = seeded;
  // What a guest holds and what a listing sells are separate records, joined by passId. The sold
  // pass names the listing that the visit has to be at.
  const held = world.guestPasses.find(({ guestId }) => guestId === 1);
  const pass = world.passes.find(({ id }) => id === held?.passId);
  if (!held || !pass) throw new Error('The demo guest has no pass.');
  const listing = listingById(world, pass.listingId);
  const visit = { pool_id: listing.id, adult_guests: 2, ...windowOn(listing, '2027-06-23', 10, 11) };

  const token = seeded.signIn('guest');
  // The same visit costs something without the pass, which shows that the pass is what brings the
  // price to 0.
  expect((await summarize(seeded, visit, token)).guest_price).toBeGreaterThan(0);
  expect((await summarize(seeded, { ...visit, guest_pass_id: held.id }, token)).guest_price).toBe(0);
  expect(
    (await summarize(seeded, { ...visit, guest_pass_id: held.id }, seeded.signIn('host'))).error,
  ).toMatch(/pass/);
});

/**
 * A valid visit, which the rows below spoil in one place each. Los Angeles is 7 hours behind UTC
 * in summer.
 */
const noon = { start_datetime: '2027-06-23T12:00:00-07:00', end_datetime: '2027-06-23T14:00:00-07:00' };

// The fault is spread in last and so overrides the good value. In the second row the end equals
// the start, so even a visit of no length is refused.
test.each([
  ['Listing not found', { pool_id: 99999 }],
  ['end must be after', { end_datetime: noon.start_datetime }],
  ['time must be written', { start_datetime: 'noon' }],
  ['negative', { adult_guests: -1 }],
  ['no longer on sale', { upsell_pass_id: 99999 }],
])('refuses, with "%s"', async (words, fault) => {
  expect((await summarize(seeded, { pool_id: 1, ...noon, ...fault })).error).toContain(words);
});
