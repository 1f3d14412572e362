/*
 * Checks how found links become addresses, which of them count as sites, and when a text is a
 * promo.
 */
import { config } from '@/core/config';
import { isSite, readPromo, toAddress } from './messageLinks';

// Scheme and host lose their capitals, path and query keep them, and a closing full stop is
// dropped.
test.each([
  ['Lagunex.TEST/Pools/Ab', 'https://lagunex.test/Pools/Ab'],
  ['HTTP://Lagunex.test?Code=Ab', 'http://lagunex.test?Code=Ab'],
  // A link inside of another is no scheme of its own.
  ['lagunex.test/?to=http://a.test', 'https://lagunex.test/?to=http://a.test'],
  ['lagunex.test/pools.', 'https://lagunex.test/pools'],
])('%s opens %s', (link, address) => expect(toAddress(link)).toBe(address));

// Passing `false` skips the shortcut for own domains, so the ending, path and scheme have to
// decide.
test.each([
  ['Deals.com', true],
  ['deals.com.au.', true],
  ['DEALS.TEST/A', true],
  ['deals.test:8080/a', true],
  ['https://Deals.Test', true],
  ['soon.Cool', false],
  ['heated.Kids/adults', false],
  ['pool.Really?yes/no', false],
  ['Sure...thanks', false],
  ['Sure..deals.com/a', false],
])('%s is a site: %s', (link, expected) => expect(isSite(link, false)).toBe(expected));

// The last row carries an id, which is ignored without the promo address.
test.each([
  [`Book ${config.ONELINK_URL}x?listing_id=17&c=1 now`, { isPromo: true, listingId: '17' }],
  [`Book ${config.ONELINK_URL}x`, { isPromo: true, listingId: undefined }],
  ['Book /?listing_id=17', { isPromo: false, listingId: undefined }],
])('%s is read as %j', (text, promo) => expect(readPromo(text)).toEqual(promo));
