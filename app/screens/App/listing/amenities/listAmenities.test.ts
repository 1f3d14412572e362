/*
 * Pins down how `listAmenities` orders, filters and prices a host's offers, using small offers
 * built from a name.
 */
import { type AmenityOffer, listAmenities } from './listAmenities';

/**
 * By default an offer is switched on, approved and without a price type, so each test states just
 * what it varies.
 */
const offer = (name: string, changes: Partial<AmenityOffer> = {}): AmenityOffer => ({
  id: name,
  amenity: { name },
  enable: true,
  is_pending_approval: false,
  ...changes,
});

const namesOf = (...offers: AmenityOffer[]) => listAmenities(offers, 'US').map(({ name }) => name);

// Offers without a price type lead, then hourly, per guest and flat ones. B and D are both hourly,
// and D, given later, comes first. D also shows that a `title` replaces the amenity's own name.
test('those priced alike stand in the reverse of their order', () => {
  const flat = offer('A', { price_type: 'Flat' });
  const hourly = offer('B', { price_type: 'PerHour' });
  const perGuest = offer('E', { price_type: 'PerGuest' });
  expect(namesOf(flat, hourly, perGuest, offer('C'), { ...hourly, title: 'D' })).toEqual([
    'C',
    'D',
    'B',
    'E',
    'A',
  ]);
});

test('what is switched off or awaits approval is left out', () => {
  expect(namesOf(offer('Sauna', { is_pending_approval: true }), offer('Grill', { enable: false }))).toEqual(
    [],
  );
});

// Whole amounts have no decimals, others have two. Zero and null both mean no price.
test.each([
  ['US', 25, 'PerHour', '$25/hr'],
  ['US', 12.5, 'PerGuest', '$12.50/guest'],
  ['AU', 25, 'Flat', 'AUD $25'],
  ['US', 0, 'PerHour', undefined],
  ['US', null, null, undefined],
] as const)('in %s, %p %s costs %p', (country, price_amount, price_type, cost) => {
  // `&&` passes on a missing price as it is, so the last two cases demand `undefined` and would
  // fail on an empty string.
  const [shown] = listAmenities([offer('Lifeguard', { price_amount, price_type })], country);
  expect(shown?.price && shown.price + shown.priceLabel).toBe(cost);
});
