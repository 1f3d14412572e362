import type { FansMetadata } from '@/screens/App/messages/records/describeDiscount';
import { describePromo } from './describePromo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const EXPIRY = '2027-07-04T23:59:00';

test.each([
  ['2027-07-04T23:58:00Z', 'percent', 15, 'US', { amount: '15%', until: 'Jul 5, 2027' }],
  ['2027-07-05T00:00:00Z', 'percent', 15, 'US', { amount: '15%', expired: 'a minute ago' }],
  ['2027-07-07T23:59:00Z', 'amount', 20, 'AU', { amount: 'AUD $20', expired: '3 days ago' }],
])('at %s, a code of %s %d in %s', (now, promoCodeOffType, promoCodeOffAmount, listingCountryCode, offer) => {
  jest.setSystemTime(new Date(now));
  const metadata = { promoCodeOffType, promoCodeOffAmount, listingCountryCode, promoCodeExpireAt: EXPIRY };
  expect(describePromo(metadata as FansMetadata, 'Australia/Sydney')).toEqual(offer);
});
