/*
 * Checks that a listing on the own site goes to the app and everything else to the browser.
 */
import { config } from '@/core/config';
import { LinkHandler } from '@/core/links/LinkHandler';
import { links } from '@/platform/links';
import { openMessageLink } from './openMessageLink';

/**
 * Joined to paths without a slash, so it has to end in one.
 */
const site = config.WEB_URL_US;

test.each([
  [`${site}pooldetails/s12?utm_source=app.`, `${site}pooldetails/s12?utm_source=app`, 'app'],
  [`${site}terms`, `${site}terms`, 'browser'],
  ['elsewhere.test/pooldetails/12', 'https://elsewhere.test/pooldetails/12', 'browser'],
])('%s opens %s in the %s', (link, address, place) => {
  const inApp = jest.spyOn(LinkHandler, 'handleLink').mockResolvedValue();
  const inBrowser = jest.spyOn(links, 'open').mockResolvedValue();

  openMessageLink(link);

  // Comparing whole call lists also fails a link that opens in both places.
  expect(inApp.mock.calls).toEqual(place === 'app' ? [[{ data: { url: address } }]] : []);
  expect(inBrowser.mock.calls).toEqual(place === 'browser' ? [[address]] : []);
  jest.restoreAllMocks();
});
