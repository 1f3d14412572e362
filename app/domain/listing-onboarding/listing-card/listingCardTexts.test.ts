/*
 * Checks the card's lines for place, guests and price, including what drops out when a value is
 * empty or zero.
 */
import { writePlaceAndGuests, writeStartingPrice } from './listingCardTexts';

test.each([
  [{ city: 'Venice', state: 'CA', max_guests: 8 }, 'Venice, CA • 8 guests'],
  [{ city: '', state: 'CA', max_guests: 0 }, 'CA'],
  [undefined, ''],
])('the place and the guests of %j', (listing, text) => {
  expect(writePlaceAndGuests(listing, ' • ')).toBe(text);
});

// The tier for 2 guests is free and drops out, so the one for 4 wins, though 8 is listed first.
test.each([
  [
    [
      { max_guests: 8, hourly_price: 50 },
      { max_guests: 4, hourly_price: 35 },
      { max_guests: 2, hourly_price: 0 },
    ],
    'From CAD $35/ hour',
  ],
  [[{ max_guests: 5, hourly_price: 0 }], ''],
])('the first price of %j', (price_tiers, text) => {
  const listing = { country_code: 'CA', currentPoolPrice: { price_tiers } };
  expect(writeStartingPrice(listing as Parameters<typeof writeStartingPrice>[0])).toBe(text);
});
