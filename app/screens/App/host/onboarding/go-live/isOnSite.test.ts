/*
 * Checks isOnSite against a whole host and against a folder on one, with lookalike hosts, other
 * ports and addresses that only mention the site.
 */
import { isOnSite } from './isOnSite';

/**
 * Its path comes down to "/", with which each page's folder begins, so here the host alone
 * decides.
 */
const HOST = 'https://lagunex.test/';
/**
 * Compared as "/web/payouts/", which is why "/web/payouts/bank" matches and "/web/payouts-done"
 * does not.
 */
const FOLDER = 'http://localhost:4700/web/payouts';

test.each([
  ['https://lagunex.test', HOST, true],
  ['https://LAGUNEX.test/Done?from=pay.test#top', HOST, true],
  ['https://www.lagunex.test/', HOST, true],
  ['https://notlagunex.test/', HOST, false],
  ['https://lagunex.test.evil.test/', HOST, false],
  ['https://lagunex.test@evil.test/', HOST, false],
  ['https://pay.test/setup?mail=olive@lagunex.test/&back=https://lagunex.test/', HOST, false],
  ['https://lagunex.test:8080/', HOST, false],
  ['http://localhost:4700/web/payouts?token=1', FOLDER, true],
  ['http://localhost:4700/web/payouts/bank', FOLDER, true],
  ['http://localhost:4700/web/payouts-done', FOLDER, false],
  ['http://localhost:4701/web/payouts', FOLDER, false],
  ['about:blank', HOST, false],
  ['', HOST, false],
  ['https://lagunex.test/', '', false],
])('%j on the site %j: %s', (url, site, expected) => {
  expect(isOnSite(url, site)).toBe(expected);
});
