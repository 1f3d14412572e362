/*
 * Pins the clock to show that a time without a zone is read as UTC, and that 72 hours are told as
 * days.
 */
import { getUpsellOfferExpiresRelativeTime } from './getUpsellOfferExpiresRelativeTime';

test.each([
  ['2031-07-06T02:00:00', 'in 40 hours'],
  ['2031-07-06T10:00:00+02:00', 'in 46 hours'],
  ['2031-07-07T10:00:00Z', 'in 3 days'],
])('an offer that ends at %s ends %s', (expiresAt, text) => {
  jest.useFakeTimers({ now: new Date('2031-07-04T10:00Z') });
  expect(getUpsellOfferExpiresRelativeTime(expiresAt)).toBe(text);
  jest.useRealTimers();
});
