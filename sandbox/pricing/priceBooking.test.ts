/*
 * Prices one visit of four adults to one listing, `pool`, again and again, with each case of the
 * table overriding only the fields it is about. The builders below make those overrides: parties,
 * extras, pass covers and other ways of pricing. Nothing here is changed between cases, as every
 * override is spread into a new object. Two further tests look at nights when the clock changes,
 * and at the wording of the cuts. All amounts are in cents.
 */
import { createWorld } from '../data/createWorld';
import type { Listing, ListingAmenity } from '../data/Listing';
import { listingById } from '../data/lookups';
import { readDay } from '../data/readDay';
import { amenities } from '../data/tables/amenities';
import { dayText, instantIn } from '../data/time';
import type { PassCover } from '../passes/coverWithPass';
import { type PriceRequest, priceBooking } from './priceBooking';

// $60, $75, $90 and $110 an hour for up to 5, 10, 15 and 20 guests; a $150 deposit from 15.
const pool = listingById(createWorld(new Date('2027-06-01T19:00:00Z')), 1);

/**
 * Returns a whole `party` under its key, so that spreading it into a request replaces the four
 * adults of `visit` rather than adding to them.
 */
const adults = (count: number) => ({ party: { adults: count, children: 0, infants: 0, pets: 0 } });

/**
 * A day is a number here, so MONDAY - 3 is the Friday before.
 */
const MONDAY = readDay('2027-06-21');
/**
 * Hours are those of the pool's own clock and may be fractions: 20.5 is half past eight in the
 * evening.
 */
const at = (hour: number, day = MONDAY) => instantIn(pool.timeZone, day, hour);

// Two and a half hours of a Monday evening in Los Angeles, when it is Tuesday in UTC.
const visit = { start: at(18), end: at(20.5), bookedAt: at(9, MONDAY - 3), ...adults(4) };

/**
 * The grill only fills in the fields that pricing doesn't depend on here. The price is in cents,
 * and the extra is switched on and approved, so a case that wants it left out must say so, as the
 * one with `enabled: false` does.
 */
const extra = (id: number, priceType: ListingAmenity['priceType'], price: number): ListingAmenity => ({
  ...amenities.grill,
  id,
  listingId: 1,
  priceType,
  price,
  enabled: true,
  awaitsApproval: false,
});

/**
 * Covers the whole default visit, 150 minutes for two and a half hours, and every guest. A case
 * that changes the length of the visit must change `bookedMinutes` too, since the covered share is
 * coveredMinutes / bookedMinutes. The cast is there because only the fields that `priceBooking`
 * reads are given.
 */
const cover = (change: Partial<PassCover>) =>
  ({
    bookedMinutes: 150,
    coveredMinutes: 150,
    excludedGuests: 0,
    coveredAmenityIds: [],
    ...change,
  }) as PassCover;

/**
 * For the default four guests: 3200 × 2.5 = 8000 for the first two, and 2 × 500 × 2.5 = 2500 for
 * the others.
 */
const perGuest: Partial<Listing> = {
  pricing: { scheme: 'PER_GUEST', hourly: 3200, includedGuests: 2, extraGuestHourly: 500 },
};
/**
 * When further guests cost nothing, `guestsIncluded` has to be null, or the price would name a
 * limit that makes no difference.
 */
const freeForMore: Partial<Listing> = {
  pricing: { scheme: 'PER_GUEST', hourly: 3200, includedGuests: 2, extraGuestHourly: 0 },
};
/**
 * The rate is for the day, so it is never multiplied by hours. The second tier begins at exactly
 * ten guests, which the case with `adults(10)` relies on.
 */
const byTheDay: Partial<Listing> = {
  pricing: {
    scheme: 'DAILY_TIERED',
    tiers: [
      { minGuests: 1, maxGuests: 9, daily: 38000 },
      { minGuests: 10, maxGuests: 20, daily: 50000 },
    ],
  },
};
/** 20% off on every Monday, and this on that day. */
const onMonday = (percent: number): Partial<Listing> => ({
  dayDiscounts: { 1: 20 },
  dayPrices: { [dayText(MONDAY)]: percent },
});
/**
 * The default visit meets none of these: it starts at six, lasts under six hours and was booked
 * three days ahead. Each case moves just one of those facts over its limit.
 */
const promotions = { offPeak: 20, longBooking: 10, sameDay: 50 };

// Each row holds a name, changes to the listing, changes to the request and the part of the price
// that matters. Cuts follow one another, each taken from what the last one left: 15000 less 20% is
// 12000, and the promo's 10% is then 1200, not 1500. With an extra of 2500 that makes 13300, and
// the fee of 1330 brings it to 14630.
test.each<[string, Partial<Listing>, Partial<PriceRequest>, object]>([
  [
    'the top of a tier',
    {},
    adults(5),
    { base: 15000, serviceFee: 1500, total: 16500, hostEarnings: 12750, deposit: 0 },
  ],
  ['the foot of the next', {}, adults(6), { base: 18750 }],
  ['a large party', {}, adults(15), { base: 22500, serviceFee: 3375, total: 25875, deposit: 15000 }],
  ['a day rate', { pricing: { scheme: 'DAILY', daily: 38000 } }, {}, { base: 38000, total: 41800 }],
  ['a day rate by party', byTheDay, adults(10), { base: 50000 }],
  ['guests beyond those included', perGuest, {}, { base: 8000, extraGuests: 2500, subtotal: 10500 }],
  ['guests beyond the last tier', { maxGuests: 25 }, adults(23), { base: 27500, guestsIncluded: null }],
  ['more guests for nothing', freeForMore, {}, { base: 8000, extraGuests: 0, guestsIncluded: null }],
  [
    'the chosen extras, each in its own way',
    {
      amenities: [
        extra(1, 'Flat', 2500),
        extra(2, 'PerGuest', 200),
        extra(3, 'PerHour', 1500),
        extra(4, 'Flat', 900),
        { ...extra(5, 'Flat', 700), enabled: false },
      ],
    },
    { amenityIds: [1, 2, 3, 5] },
    { subtotal: 22050 },
  ],
  [
    'the local day’s discount, then a promo, neither on the extras',
    { dayDiscounts: { 1: 20, 2: 50 }, amenities: [extra(1, 'Flat', 2500)] },
    { amenityIds: [1], promo: { id: 7, code: 'SUN', percentOff: 10 } },
    { cuts: [{ amount: 3000 }, { amount: 1200, promoId: 7 }], subtotal: 13300, total: 14630 },
  ],
  ['a smaller discount for that day alone', onMonday(-10), {}, { subtotal: 12000 }],
  ['a larger one', onMonday(-50), {}, { subtotal: 7500 }],
  ['a surge in place of the discount', onMonday(10), {}, { subtotal: 16500 }],
  [
    'what a round price would leave as it is, or free',
    { dayDiscounts: { 1: 10 }, promotions: { sameDay: 90 }, pricing: { scheme: 'DAILY', daily: 400 } },
    { bookedAt: at(9) },
    { cuts: [{ amount: 40 }, { amount: 324 }], subtotal: 36 },
  ],
  ['an evening that begins before seven', { promotions }, {}, { subtotal: 15000 }],
  ['a late evening', { promotions }, { start: at(19), end: at(21) }, { subtotal: 9600 }],
  ['a morning up to noon', { promotions }, { start: at(10), end: at(12) }, { subtotal: 9600 }],
  ['six hours', { promotions }, { start: at(11), end: at(17) }, { subtotal: 36000 }],
  ['more than six', { promotions }, { start: at(11), end: at(17.5) }, { subtotal: 35100 }],
  ['a visit booked that morning', { promotions }, { bookedAt: at(9) }, { subtotal: 7500 }],
  ['a day rate, whatever the hours', { ...byTheDay, promotions }, { end: at(25) }, { subtotal: 38000 }],
  ['hours of a pass', {}, { cover: cover({}) }, { subtotal: 0, total: 0, hostFee: 0 }],
  [
    'what a pass leaves: half an hour, and the larger party',
    {},
    { ...adults(7), cover: cover({ coveredMinutes: 120, excludedGuests: 2 }) },
    { base: 18750, subtotal: 6750 },
  ],
  [
    'extras that come with a pass',
    { amenities: [extra(1, 'Flat', 2500), extra(2, 'Flat', 900)] },
    { amenityIds: [1, 2], cover: cover({ coveredAmenityIds: [1] }) },
    { subtotal: 900 },
  ],
  ['a pass that starts with the booking', {}, { upsell: { discountPercent: 30 } }, { subtotal: 10500 }],
  [
    'the host’s own price for everything',
    { dayDiscounts: { 1: 20 }, amenities: [extra(1, 'Flat', 2500)] },
    { specialOffer: 9900, amenityIds: [1] },
    { subtotal: 9900, total: 10890, extras: [{ price: 2500, amount: 0 }] },
  ],
  ['a member', {}, { freeOfFees: true }, { serviceFee: 0, waivedFee: 1500, total: 15000 }],
  ['credits', {}, { credit: 2500 }, { credits: 2500, total: 14000 }],
  ['more credits than it costs', {}, { credit: 90000 }, { credits: 16500, total: 0 }],
])('prices %s', (_case, listing, request, expected) => {
  // Fields that a row doesn't name go unchecked, but an array such as `cuts` must have exactly the
  // length given. The spreads are shallow, so a row's `pricing` or `promotions` replaces the
  // pool's entirely.
  expect(priceBooking({ ...pool, ...listing }, { ...visit, ...request })).toMatchObject(expected);
});

// From one to three o'clock is one real hour in spring and three in autumn, at 6000 each.
test.each([
  ['lost in spring', '2027-03-14', 6000],
  ['won in autumn', '2027-11-07', 18000],
])('the hour %s is not paid for, or paid for twice', (_when, date, base) => {
  const day = readDay(date);
  expect(priceBooking(pool, { ...visit, start: at(1, day), end: at(3, day) }).base).toBe(base);
});

test('what comes off is named in words that are true for the guest and for the host', () => {
  const everything = {
    openingPercent: 10,
    hostDiscount: 20,
    promo: { code: 'TREAT20', id: 7, percentOff: 20 },
    upsell: { discountPercent: 25 },
    cover: cover({ coveredMinutes: 60 }),
  };
  // Every personal discount and a partly covering pass apply at once, so that all their titles are
  // there to be read. Host and guest are shown the same titles, which is why none may say "your".
  const titles = priceBooking(pool, { ...visit, ...everything }).cuts.map(({ title }) => title);
  expect(titles).toContain('Covered by the pass');
  expect(titles.filter((title) => /\byour\b/i.test(title))).toEqual([]);
});
