/*
 * Asks `opensApp` about two tables of addresses, those that the app takes and those left to the
 * browser.
 */
import { opensApp } from '../../testing/opensApp';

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

// `/host/2/business-kit` lies right beside `/host/2/photos` above, so a filter drawn too wide
// fails here.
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
