/*
 * Compares whole addresses as strings, so the order of the query parameters is checked along with
 * their values.
 */
import { VALUES_BY_REGION } from '@/core/localization/regionTables';
import { generateShareUrl } from './generateShareUrl';

const button = { utmSource: 'pdp_share_button', utmMedium: 'app', utmCampaign: '1234' };
const tracking = 'utm_source=pdp_share_button&utm_medium=app&utm_campaign=1234';

// Fixed addresses keep the expectations independent of the real region table.
beforeEach(() => {
  jest.replaceProperty(VALUES_BY_REGION.US, 'webUrl', 'https://us.test/');
  jest.replaceProperty(VALUES_BY_REGION.AU, 'webUrl', 'https://au.test/');
});

// An empty campaign is left out like a missing one. Stealth mode puts "s" before the id unless a
// slug is given, as with "vip-1234", and the space in "a b" is encoded as a plus sign.
test.each<[Partial<Parameters<typeof generateShareUrl>[0]>, string]>([
  [{ region: 'US' }, 'https://us.test/pooldetails/1234?utm_source=app&utm_medium=share'],
  [{ utmCampaign: '' }, 'https://us.test/pooldetails/1234?utm_source=app&utm_medium=share'],
  [
    { ...button, region: 'AU', preferPasses: true },
    `https://au.test/pooldetails/1234?${tracking}&booking=membership`,
  ],
  [{ ...button, region: 'AU', stealthMode: true }, `https://au.test/pooldetails/s1234?${tracking}`],
  [
    { stealthMode: true, slug: 'vip-', utmSource: 'a b' },
    'https://us.test/pooldetails/vip-1234?utm_source=a+b&utm_medium=share',
  ],
])('%j gives %s', (options, url) => {
  expect(generateShareUrl({ listingId: 1234, ...options })).toBe(url);
});
