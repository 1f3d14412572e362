const { webLinkFilters } = require('../../plugins/webLinkFilters');

type Data = { host: string; path?: string; pathPrefix?: string; pathPattern?: string };

const sites = ['https://www.lagunex.test/', 'https://www.lagunex.test/au/', 'http://localhost:4700/web/'];
const claims: Data[] = webLinkFilters(sites).flatMap(({ data }: { data: Data[] }) => data);

/** As Android compares them. */
function opensApp(address: string) {
  const { hostname, pathname } = new URL(address, sites[0]);
  return claims.some(
    ({ host, path, pathPrefix, pathPattern }) =>
      host === hostname &&
      (pathname === path ||
        (pathPrefix && pathname.startsWith(pathPrefix)) ||
        (pathPattern && new RegExp(`^${pathPattern.replaceAll('.*', '[^/]*')}$`).test(pathname))),
  );
}

test.each([
  '/pooldetails/s12?utm_source=app',
  '/au/pooldetails/12',
  '/poolDetails/12',
  '/s?category=pool',
  '/s/pool/party',
  '/host?listingId=2&tab=marketing',
  '/host/2/photos',
  '/favorites/3',
  '/invite',
])('%s opens the app', (address) => expect(opensApp(address)).toBe(true));

test.each([
  '/',
  '/join?booking=a',
  '/join-list?code=a',
  '/referral?ref=a',
  '/reset-password?token=a',
  '/host/2/business-kit',
  '/shop',
  '/au/termsandconditions',
  'http://localhost:4700/web/pooldetails/1',
])('%s stays with the browser', (address) => expect(opensApp(address)).toBe(false));
