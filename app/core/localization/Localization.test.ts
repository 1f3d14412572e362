/*
 * Pins down the texts that each region's service writes, and the region that a start of the app
 * settles on. The expected values are literal, so a change in the tables or in the formatting
 * shows up as a changed string. Services, formatters and stores outlive a single test, so the
 * order of steps inside a test matters: the region is put back before each one, and what a test
 * replaces is restored before its last checks. The simulator plays the phone, with its country,
 * and real storage calls carry the stored region.
 */
import { lightFormat } from 'date-fns/lightFormat';
import { cleanUpAccessToken, setAccessToken } from '@/core/session/accessToken';
import { searchStore } from '@/core/stores/searchStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { simulator } from '@/platform/simulator';
import { storage } from '@/platform/storage';
import { countryCodeToCountryName } from './countryCodeToCountryName';
import { type CurrencyOptions, Localization } from './Localization';
import { localeStore, REGION_KEY } from './localeStore';
import { Region } from './Region';

// A service reads the store on each call, so a region left behind by one test would change the
// currency prefix in the next.
beforeEach(() => localeStore.setState({ region: Region.US }));

test('anything but a region code follows the device, also in a service made earlier', () => {
  // Made while the device's region is US, so its prices carry the code: "AUD $25". The prefix must
  // go once the device moves to AU, although this object was made before.
  const australia = Localization('AU');
  expect(australia.formatCurrency(25)).toBe('AUD $25');
  expect(Localization('au').getRegion()).toBe('US');

  Localization().setGlobalRegion(Region.AU);
  // `toBe` compares identity: an unknown code leads to the device's region, now AU, and to the one
  // service kept for it.
  expect(Localization('America/Toronto')).toBe(australia);
  expect(australia.formatCurrency(25)).toBe('$25');
  expect(Localization('US').formatCurrency(25)).toBe('USD $25');

  // With no region in the store, US stands in, so the US service counts as at home and writes no
  // "USD".
  localeStore.setState({ region: undefined });
  expect(Localization().formatCurrency(25)).toBe('$25');
});

// In the second row both codes are known, AU from storage and CA from the phone, and the stored
// one wins because this build may not move. In the third neither "atlantis" nor "DE" is a region,
// which leaves US.
test.each([
  [null, 'CA', 'CA'],
  ['au', 'CA', 'AU'],
  ['atlantis', 'DE', 'US'],
])(
  'with "%s" stored, a phone from %s starts in %s, and a change is kept',
  async (stored, country, region) => {
    await (stored ? storage.setItem(REGION_KEY, stored) : storage.removeItem(REGION_KEY));
    simulator.set({ country });
    await localeStore.getState().initialize();
    expect(localeStore.getState().region).toBe(region);

    // The store writes only a region that differs from the former one. No row starts in NZ, so
    // this change is written each time.
    localeStore.getState().setRegion(Region.NZ);
    expect(await storage.getItem(REGION_KEY)).toBe('nz');
  },
);

test.each([
  ['Australia, a start with nobody signed in', 'AU', true, undefined, 'AU'],
  ['Canada, which has the same marketplace, a start', 'CA', true, undefined, 'CA'],
  ['Australia, a start with a session, which keeps its marketplace', 'AU', true, 'a token', 'US'],
  ['Australia, a start of a test build, whose menu has the last word', 'AU', false, undefined, 'US'],
])('after a move to %s', async (_what, country, isLive, accessToken, region) => {
  // `initialize` looks at this flag when it runs, so replacing it here is early enough. It is
  // restored before the checks, so that a failing one can't leave it set for later tests.
  const isProduction = jest.replaceProperty(require('@/core/config'), 'isProduction', isLive);
  await (accessToken ? setAccessToken({ accessToken }) : cleanUpAccessToken());
  await storage.setItem(REGION_KEY, 'us');
  simulator.set({ country });
  const home = { latitude: 30.27, longitude: -97.74, address: 'Austin, TX' };
  // Only this store is written, yet the search store's `cachedLocation` is checked below as well:
  // setting the place here has to reach both.
  useTodayTabStore.getState().setLocation(home);

  await localeStore.getState().initialize();
  isProduction.restore();
  await cleanUpAccessToken();

  expect(localeStore.getState().region).toBe(region);
  expect(await storage.getItem(REGION_KEY)).toBe(region.toLowerCase());
  // Canada changes the region but not the server, so the home stays. Only the first row crosses to
  // another server, and there both stores must have lost it.
  const hasMoved = region === 'AU';
  expect(useTodayTabStore.getState().location).toEqual(hasMoved ? undefined : home);
  expect(searchStore.getState().cachedLocation?.address).toBe(hasMoved ? undefined : home.address);
});

// -1200 is divided once, to -1.2, and gets a "K". 999,990 becomes 999.99, which would round to
// 1,000, so it is divided again and ends as "1M". 1.004 is first written as "1.00", and then loses
// its zeros.
test.each<[number | string | null, CurrencyOptions, string]>([
  [1025, {}, '$1,025'],
  [25.5, {}, '$25.50'],
  [25, { showZeroCents: true }, '$25.00'],
  ['19.9', {}, '$19.90'],
  [null, {}, '$0'],
  [25, { currency: 'CAD', appendCurrency: true }, 'CAD CA$25'],
  [25.5, { includeSymbol: false }, '25.50'],
  [1.004, { includeSymbol: false }, '1'],
  [950, { abbreviate: true }, '$950'],
  [-1200, { abbreviate: true }, '-$1.2K'],
  [999_990, { abbreviate: true, includeSymbol: false }, '1M'],
])('%p with %j is %s', (amount, options, text) => {
  expect(Localization().formatCurrency(amount, options)).toBe(text);
});

// Only digits and dots are kept: "$1,234.50/mo" turns into "1234.50". Where nothing is left, the
// parse gives NaN, which becomes 0.
test.each([
  ['$1,234.50/mo', 1234.5],
  ['free', 0],
  ['', 0],
  [undefined, 0],
])('the text %p holds the amount %p', (text, amount) => {
  expect(Localization().parseCurrency(text)).toBe(amount);
});

test.each([
  ['US', '3.46 mi', '3 miles', '10 ft', '12/26/26', 'USD'],
  ['CA', '5.56 km', '5 kilometres', '10 ft', '2026-12-26', 'CAD'],
  ['AU', '5.56 km', '5 kilometres', '3.05 m', '26/12/26', 'AUD'],
  ['NZ', '5.56 km', '5 kilometres', '10 ft', '26/12/2026', 'USD'],
])('the formats of %s', (region, distance, wholeDistance, size, date, currency) => {
  const { formatDistance, formatSize, formatDate, getCurrency, getValuesFromRegion } = Localization(region);
  expect(formatDistance(3.456, 'short')).toBe(distance);
  expect(formatDistance(3.456, 'long', true)).toBe(wholeDistance);
  expect(formatSize(10, 'short')).toBe(size);
  expect(formatSize(10, undefined, false)).toBe('10');
  // Both the instant and the zone are UTC, so the day can't shift with the zone of the machine
  // that runs the test.
  expect(formatDate(Date.UTC(2026, 11, 26), { dateStyle: 'short', timeZone: 'UTC' })).toBe(date);
  expect(getCurrency()).toBe(currency);
  // What is written by a pattern has the same order.
  const written = lightFormat(new Date(2026, 11, 26), getValuesFromRegion().numericDate);
  // New Zealand's short date has a four-digit year. Cutting it to two on both sides leaves order
  // and separators to compare.
  expect(written.replace('2026', '26')).toBe(date.replace('2026', '26'));
});

test("Canada's short date keeps its order on a phone that writes America's", () => {
  const { DateTimeFormat } = Intl;
  const phone = jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((tag, options) => DateTimeFormat(tag === 'en-CA' ? 'en-US' : tag, options));
  // No other test's zone: a formatter is made once.
  const date = Localization('CA').formatDate(Date.UTC(2026, 11, 26, 12), {
    dateStyle: 'short',
    timeZone: 'America/Toronto',
  });
  phone.mockRestore();
  expect(date).toBe('2026-12-26');
});

// Three items are the least that show the American comma; none, one and two cover the short cases.
// The engine that runs the tests supplies the reference.
test.each(Object.values(Region))('lists in %s read as a full Intl writes them', (region) => {
  const { listItems, getValuesFromRegion } = Localization(region);
  for (const type of ['conjunction', 'disjunction'] as const) {
    for (const texts of [[], ['sun'], ['sun', 'shade'], ['sun', 'shade', 'water']]) {
      const reference = new Intl.ListFormat(getValuesFromRegion().language, { type });
      expect(listItems(texts, { type })).toBe(reference.format(texts));
    }
  }
});

// The calling code picks the pattern, not the service's region: an American number passes in the
// Australian service when no code is given, because the code then defaults to "1".
test.each([
  ['3235550142', undefined, true],
  ['323555014', '1', false],
  ['491570156', '61', true],
  ['3235550142', '61', false],
  ['211234567', '64', true],
  ['3235550142', '49', false],
])('the number %s under the code %s is valid: %s', (number, code, valid) => {
  expect(Localization('AU').validatePhoneNumber(number, code)).toBe(valid);
});

test("a number takes the region's calling code unless given one", () => {
  expect(Localization('AU').formatPhoneNumber('491570156')).toBe('+61491570156');
  expect(Localization('AU').formatPhoneNumber('3235550142', '1')).toBe('+13235550142');
});

test('analytics get the name of a known country, and "US" for any other', () => {
  // Lower case is accepted here, unlike in `Localization`. A known US gives the full name, whereas
  // "de" and null give the two letters.
  expect(['ca', 'US', 'de', null].map(countryCodeToCountryName)).toEqual([
    'Canada',
    'United States',
    'US',
    'US',
  ]);
});
