/*
 * Checks the footer's price texts and the line that says what the price is for. The first table
 * lays changes over one discounted booking; the second calls describeChoice directly.
 */
import { describeChoice } from './describeChoice';
import { type PriceAndFormer, priceTexts } from './priceTexts';

/**
 * Hours are decimal numbers: 13.5 is 1:30 PM and 16 is 4 PM.
 */
const chosen = { selectedDate: '2031-07-05', startTime: 13.5, endTime: 16, adults: 2 };
const price: PriceAndFormer = {
  bookingConfig: chosen,
  totalGuests: 2,
  subtotal: 120.2,
  basePricingSubtotal: 150,
  modifiedPrice: 42.1,
  defaultPrice: 50,
  isDailyPricing: false,
  countryCode: 'US',
};

// Amounts are rounded up before they are compared, so 149.2 shows as $150 and its former 150 isn't
// struck out. One guest still gets the hourly price, unless the total is 0.
test.each<[string, Partial<PriceAndFormer>, string, string | undefined]>([
  ['a full choice', {}, '$121', '$150'],
  ['a full choice that rounds to its former price', { subtotal: 149.2 }, '$150', undefined],
  ['a full choice for one guest', { totalGuests: 1 }, '$43/hr', '$50/hr'],
  ['a full choice without a total yet', { subtotal: undefined }, '$43/hr', '$50/hr'],
  ['a full choice that a pass pays for', { subtotal: 0, basePricingSubtotal: 0 }, '$0', undefined],
  ['the same for one guest', { subtotal: 0, basePricingSubtotal: 0, totalGuests: 1 }, '$0', undefined],
  ['no times yet', { bookingConfig: { ...chosen, endTime: 0 } }, '$43/hr', '$50/hr'],
  ['no times yet, by the day', { bookingConfig: {}, isDailyPricing: true }, '$43/day', '$50/day'],
  ['no discount', { bookingConfig: {}, modifiedPrice: 50 }, '$50/hr', undefined],
  ['another country', { countryCode: 'AU' }, 'AUD $121', 'AUD $150'],
])('%s', (_, change, shown, former) => {
  const texts = priceTexts({ ...price, ...change });
  expect(texts.amount + texts.unit).toBe(shown);
  expect(texts.former).toBe(former);
});

// A tilde stands for the no-break space, which would look like a plain one here. An end of 24
// reads 12 AM, while a start of 0 counts as not chosen.
test.each([
  [chosen, false, 'Sat, Jul 5 · 1:30~PM - 4~PM'],
  [{ ...chosen, endTime: 24 }, false, 'Sat, Jul 5 · 1:30~PM - 12~AM'],
  [chosen, true, 'Sat, Jul 5'],
  [{ ...chosen, startTime: 0 }, false, 'Sat, Jul 5'],
  [{ adults: 2, selectedDate: '' }, false, undefined],
])('%j (by the day: %p) is for %p', (choice, isDaily, text) => {
  expect(describeChoice(choice, isDaily)?.replaceAll('\u00a0', '~')).toBe(text);
});
