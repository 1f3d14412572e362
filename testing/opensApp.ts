const { webLinkFilters } = require('../plugins/webLinkFilters');

type Data = { host: string; path?: string; pathPrefix?: string; pathPattern?: string };

const sites = ['https://www.lagunex.test/', 'https://www.lagunex.test/au/', 'http://localhost:4700/web/'];
const claims: Data[] = webLinkFilters(sites).flatMap(({ data }: { data: Data[] }) => data);

/** Whether a page of the web site opens the app, with the addresses compared as Android compares them. */
export function opensApp(address: string) {
  const { hostname, pathname } = new URL(address, sites[0]);
  return claims.some(
    ({ host, path, pathPrefix, pathPattern }) =>
      host === hostname &&
      (pathname === path ||
        (pathPrefix && pathname.startsWith(pathPrefix)) ||
        (pathPattern && new RegExp(`^${pathPattern.replaceAll('.*', '[^/]*')}$`).test(pathname))),
  );
}
