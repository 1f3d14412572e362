/*
 * Pins the wording of the rebooking offer for hourly, daily, tiered and absent prices, and for
 * names of listing types.
 */
import { describeRebook } from './describeRebook';

/**
 * Whole amounts show no cents: 45 gives "$45/hr", while 320.5 gives "$320.50/day".
 */
const hourly = { pricing_scheme: 'PER_GUEST', hourly_price: 45 };
const daily = { pricing_scheme: 'DAILY', daily_price: 320.5 };
/**
 * The tier's 60 is expected, not the 45 beside it.
 */
const tiered = { pricing_scheme: 'TIERED', hourly_price: 45, price_tiers: [{ hourly_price: 60 }] };

test.each([
  ['Anna', 'pool', null, hourly, "Book Anna's swimming pool again!", 'Book again from $45/hr'],
  ['James', 'home', null, daily, "Book James' home again!", 'Book again from $320.50/day'],
  ['Anna', 'other', null, tiered, "Book Anna's custom space again!", 'Book again from $60/hr'],
  ['Anna', 'tennisCourt', null, null, "Book Anna's tennis court again!", 'Book again from $0'],
  ['Anna', 'other', 'DJ loft', null, "Book Anna's DJ loft again!", 'Book again from $0'],
])('%s’s %s', (firstname, name, customName, currentPoolPrice, title, offer) => {
  // Holds just the fields that `describeRebook` reads, hence the cast.
  const listing = { user: { firstname }, country_code: 'US', listingType: { name }, currentPoolPrice };
  expect(describeRebook(listing as never, customName)).toMatchObject({ title, offer });
});
