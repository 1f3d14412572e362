/*
 * Checks `priceBooking` against one listing of the seeded world. Each row overlays a few fields of
 * that listing and of a visit by four adults, and names just the amounts it is about. Amounts are
 * in cents, and the visit lasts two and a half hours, so the lowest tier gives 6000 * 2.5 = 15000.
 */
import { createWorld } from './createWorld';
import type { Listing, ListingAmenity } from './Listing';
import { listingById } from './lookups';
import { type PriceRequest, priceBooking } from './priceBooking';
import { amenities } from './tables/amenities';

// $60, $75, $90 and $110 an hour for up to 5, 10, 15 and 20 guests; a $150 deposit from 15.
const pool = listingById(createWorld(new Date('2027-06-01T19:00:00Z')), 1);

const adults = (count: number) => ({ party: { adults: count, children: 0, infants: 0, pets: 0 } });

// Two and a half hours of a Monday evening in Los Angeles, when it is Tuesday in UTC.
const visit = {
  start: new Date('2027-06-22T01:00:00Z'),
  end: new Date('2027-06-22T03:30:00Z'),
  ...adults(4),
};

const extra = (id: number, priceType: ListingAmenity['priceType'], price: number): ListingAmenity => ({
  ...amenities.grill,
  id,
  listingId: 1,
  priceType,
  price,
  enabled: true,
});

// For four guests, the chosen extras come to 2500 + 200 * 4 + 1500 * 2.5 = 7050; the fourth was
// not asked for. In the last row, Monday's 20% takes 3000 off 15000, and the promo's 10% is taken
// of the 12000 that remain. Going by the day in UTC would give Tuesday's 50% instead.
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
  [
    'guests beyond those included',
    { pricing: { scheme: 'PER_GUEST', hourly: 3200, includedGuests: 2, extraGuestHourly: 500 } },
    {},
    { base: 8000, extraGuests: 2500, subtotal: 10500 },
  ],
  [
    'the chosen extras, each in its own way',
    {
      amenities: [
        extra(1, 'Flat', 2500),
        extra(2, 'PerGuest', 200),
        extra(3, 'PerHour', 1500),
        extra(4, 'Flat', 900),
      ],
    },
    { amenityIds: [1, 2, 3] },
    { amenities: 7050, subtotal: 22050 },
  ],
  [
    'the local day’s discount, then a promo, neither on the extras',
    { dayDiscounts: { 1: 20, 2: 50 }, amenities: [extra(1, 'Flat', 2500)] },
    { amenityIds: [1], promoPercent: 10 },
    { dayDiscount: 3000, promoDiscount: 1200, subtotal: 13300, total: 14630 },
  ],
])('prices %s', (_case, listing, request, expected) => {
  // The spread replaces whole fields: a row's `pricing` or `party` is not merged with the old one.
  // `toMatchObject` passes over amounts that a row leaves out.
  expect(priceBooking({ ...pool, ...listing }, { ...visit, ...request })).toMatchObject(expected);
});
