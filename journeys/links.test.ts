/*
 * Opens the app through links in different states (guest, host, signed out, halfway through a
 * sign-up) and checks which screen comes up. A link arrives with the start of the app, from a
 * notification, in the page's own address, or through openLink while the app is running. Several
 * tests then go back a step, since the screen beneath the target shows whether the history was
 * built right. The tests share only the constants below, and each opens its own app.
 */
import { ListingStatus } from '../sandbox/data/Listing';
import { listingById } from '../sandbox/data/lookups';
import { demoAccounts } from '../sandbox/demoAccounts';
import { deviceOwnersOf } from '../sandbox/resolvers/deviceTokens';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see, seeNo, tab } from './support/see';
import { enterEmail, enterName, enterNumber, enterTextedCode } from './support/signIn';

const INTRO = 'Escape Locally.';
/** Only on the listing's page. Home shows the same pool, but not whose it is. */
const HOST = 'Hosted by Daniel';
/**
 * The path alone is what openLink takes while the app runs. LISTING puts the scheme and host
 * before the same path, so both forms lead to one listing.
 */
const SHARED = 'pooldetails/s1';
const LISTING = `lagunex://lagunex.test/${SHARED}`;
const CALENDAR = 'lagunex://lagunex.test/calendar/1';

test.each([
  ['a link', { initialLink: LISTING }],
  ['a press on a notification', { openingNotification: { url: LISTING } }],
])('%s starts the app on its target, with the home view under it', async (_, opening) => {
  // Each row brings one simulator key, which is spread beside the permission, so the two cases
  // differ only in how the link arrives.
  const { page, sandbox } = await openApp({
    as: 'guest',
    simulator: { ...opening, pushPermission: 'authorized' },
  });
  await see(page, HOST);
  await press(page, 'Go back');
  await see(page, 'For You');
  // HOST stands only on the listing's page, so its absence proves that the app has left that page.
  await seeNo(page, HOST);
  expect(deviceOwnersOf(sandbox.marketplace.world).size).toBe(1);
});

test('a shared link stands on the guest view, and whoever signs in there is never led back to the intro', async () => {
  const { page, sandbox } = await openApp({ simulator: { pushPermission: 'authorized' } });
  // The link has its own colon and slashes, so it must be encoded to travel as a single query
  // value.
  await page.goto(`${sandbox.url}?link=${encodeURIComponent(LISTING)}`);
  await see(page, HOST);
  // Once followed, the link must be gone from the address, or it would still be there for a
  // reload.
  expect(page.url()).not.toContain('link=');
  await press(page, 'Go back');

  await tab(page, 'Profile').click();
  await press(page, 'Log in or sign up');
  await enterNumber(page, demoAccounts.guest.phone);
  await see(page, 'Verify your mobile device');
  // She has left to fetch her code, and comes back by the link.
  await openLink(page, SHARED);
  await enterTextedCode(page);
  await see(page, HOST);

  // The browser's own back is used here, since it walks the real history, where a leftover intro
  // entry would turn up.
  await page.goBack();
  await see(page, 'Log out');
  expect(await page.getByText(INTRO).count()).toBe(0);
});

test('a link waits for the end of a sign-up', async () => {
  const { page } = await openApp({ simulator: { pushPermission: 'authorized' } });
  await press(page, 'Continue with mobile');
  await enterNumber(page, demoAccounts.newcomerPhone);
  await enterTextedCode(page);
  await enterEmail(page, 'sam@example.com');
  await see(page, 'Complete your profile');

  // Two links arrive while the profile is incomplete. After Submit the listing shows, so the later
  // link decides the target.
  await openLink(page, 'favs');
  await openLink(page, SHARED);
  await enterName(page, 'Sam', 'Rivers');
  await press(page, 'Continue');
  await press(page, 'Submit');
  await see(page, HOST);
  await press(page, 'Go back');
  await tab(page, 'Profile').click();
  await see(page, 'Log out');
});

test('signed out, a link that needs a user asks for a sign-in, and closing that returns to the intro', async () => {
  const { page } = await openApp({ simulator: { initialLink: CALENDAR } });
  await see(page, 'Log In or Sign up');
  await press(page, 'Close');
  await see(page, INTRO);
});

test("a host's link at the start switches to the host view", async () => {
  const { page } = await openApp({ as: 'host', simulator: { initialLink: CALENDAR } });
  await see(page, 'Calendar');
  await press(page, 'Go back');
  await see(page, 'Earnings');
});

test('a support link asks, and then opens the other account', async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  await see(page, 'For You');
  await openLink(page, `ghost?a=${encodeURIComponent(sandbox.marketplace.signIn('host'))}`);
  await press(page, 'Switch account');
  await see(page, 'Earnings');
});

test('a host who looks around as a guest goes on with their listing by its link', async () => {
  const { page } = await openApp({
    as: 'host',
    simulator: { initialLink: 'lagunex://lagunex.test/hosts/onboarding/1' },
    before({ marketplace }) {
      marketplace.setFlag('onboarding_v2', true);
      // Object.assign changes just these two fields of the listing in the world and leaves the
      // rest of it as it was.
      const draft = { status: ListingStatus.Waitlisted, onboardingPercent: 40 };
      Object.assign(listingById(marketplace.world, 1), draft);
    },
  });
  await see(page, 'Ready to continue?');
});
