/*
 * These journeys cover the ways into the app: by phone, e-mail, password and single sign-on, and
 * from an action that needs an account. Most take a wrong turn first, such as a wrong code, a
 * number in use or a lost connection, and must then reach the right view without starting over.
 * The view reached tells who has signed in, as guests and hosts land on different screens. Where
 * the screen is not proof enough, the sandbox's users and its log of requests are read.
 */
import type { Page } from 'playwright-core';
import { passwordResetsOf } from '../sandbox/accounts/passwordResets';
import { demoAccounts } from '../sandbox/demoAccounts';
import type { Sandbox } from '../sandbox/startSandbox';
import { openApp } from './support/openApp';
import { openDebugMenu } from './support/openDebugMenu';
import { findExhibit } from './support/openGallery';
import { fill, press, see, seeNo } from './support/see';
import {
  ABOVE_KEYBOARD,
  enterEmail,
  enterName,
  enterNumber,
  enterTextedCode,
  pickPicture,
  WRONG_CODE,
} from './support/signIn';

const { guest, host, newcomerPhone, verificationCode } = demoAccounts;
const NEWCOMER = 'sam@example.com';

/**
 * With the permission given beforehand, these journeys go on without a step for notifications. The
 * e-mail journey opens without it and has to press "Turn on notifications".
 */
const openAllowingPush = () =>
  openApp({ viewport: ABOVE_KEYBOARD, simulator: { pushPermission: 'authorized' } });
const seeGuestView = (page: Page) => see(page, 'For You');
const seeHostView = (page: Page) => see(page, 'Earnings');
/**
 * Answers with undefined until the sandbox has a user with this address.
 */
const newcomer = ({ marketplace }: Sandbox) =>
  marketplace.world.users.find(({ email }) => email === NEWCOMER);
/**
 * Counts how often an operation was sent, which the screen cannot tell after a double click.
 */
const sent = ({ marketplace }: Sandbox, operation: string) =>
  marketplace.requests.filter(({ operationName }) => operationName === operation).length;

test('a newcomer signs up by phone, mends a wrong code, and completes the profile with a picture', async () => {
  const { page, sandbox } = await openAllowingPush();
  await press(page, 'Continue with mobile');
  await enterNumber(page, newcomerPhone);
  // For a new number the wrong code comes to light after the e-mail address has been entered. That
  // is why both steps are repeated below. The host's journey, with a known number, gets its
  // refusal straight after the code.
  await enterTextedCode(page, '000000');
  await enterEmail(page, NEWCOMER);
  await press(page, 'Re-enter code');
  await enterTextedCode(page);
  await enterEmail(page, NEWCOMER);

  await see(page, 'Complete your profile');
  // Going back must not lead out of an unfinished profile: the press that follows still finds
  // "Continue" there and gets the list of missing details.
  await page.goBack();
  await press(page, 'Continue');
  await see(page, 'Please enter the following details: first name and last name');
  await enterName(page, 'Sam', 'Rivers');
  await press(page, 'Add a picture');
  await pickPicture(page, 'Upload from gallery');
  // The button changes its name once the picture is in, so going on before that could leave it
  // out.
  await page.getByRole('button', { name: 'Change picture' }).waitFor();
  await press(page, 'Continue');

  await see(page, 'Welcome to Lagunex!');
  await press(page, 'Submit');
  await seeGuestView(page);
  expect(newcomer(sandbox)).toMatchObject({
    firstName: 'Sam',
    phone: newcomerPhone,
    avatarPath: expect.any(String),
    interests: ['POOL'],
  });

  // A fresh start must lead to the guest view again and not back into the sign-up.
  await page.reload();
  await seeGuestView(page);
});

test('a newcomer signs up by e-mail, meets a number in use, and turns notifications on', async () => {
  const { page, sandbox } = await openApp({ viewport: ABOVE_KEYBOARD });
  await press(page, 'Continue with email');
  await enterEmail(page, NEWCOMER);
  await fill(page, 'Password', 'splash-24');
  // The sign-up is stalled during the double click, so that the second click falls while the first
  // request is still open. The count of 1 at the end shows that it sent nothing.
  sandbox.marketplace.faults.stall({ operation: 'signUp' });
  await page.getByRole('button', { name: 'Continue', exact: true }).dblclick();
  sandbox.marketplace.faults.clear();

  // This number belongs to the demo guest, so it has to be refused before the newcomer's own is
  // accepted.
  await enterNumber(page, guest.phone);
  await see(page, 'This number is associated with another account');
  await press(page, 'Change phone number');
  await enterNumber(page, newcomerPhone);
  await enterTextedCode(page);
  await enterName(page, 'Sam', 'Rivers');
  await press(page, 'Continue');
  await press(page, 'Turn on notifications');

  await seeGuestView(page);
  expect(sent(sandbox, 'signUp')).toBe(1);
  expect(newcomer(sandbox)).toMatchObject({ lastName: 'Rivers', phone: newcomerPhone });
});

test('a host signs in by a texted code, through a lost connection and a wrong code', async () => {
  const { page, sandbox } = await openAllowingPush();
  await press(page, 'Continue with mobile');
  await see(page, 'Welcome to Lagunex');
  await page.goBack();
  await press(page, 'Continue with mobile');

  sandbox.setDown(true);
  await enterNumber(page, host.phone);
  await see(page, /can't reach Lagunex/);
  // By then no attempt is left that would go on by itself.
  await page.getByRole('button', { name: 'Continue', exact: true, disabled: false }).waitFor();
  sandbox.setDown(false);
  await seeNo(page, /can't reach Lagunex/);
  // The number is not typed again: it must still be in its field after the outage.
  await press(page, 'Continue');

  await enterTextedCode(page, '000000');
  await see(page, WRONG_CODE);
  await enterTextedCode(page);
  await seeHostView(page);
});

test('a guest who forgot the password sets a new one, and signs in with it and a mailed code', async () => {
  const { page, sandbox } = await openAllowingPush();
  await press(page, 'Continue with email');
  await enterEmail(page, guest.email);
  await see(page, 'Welcome back, Maya');
  await fill(page, 'Password', 'was-it-this');
  await press(page, 'Sign in');
  await see(page, 'The email or password is incorrect.');

  await press(page, 'Forgot password?');
  await press(page, 'Reset password');
  await see(page, 'Forgot Password');
  await press(page, 'Continue');
  await see(page, 'Welcome back, Maya');

  // The link is read from the sandbox's records in place of a mailbox. This journey has asked for
  // one reset, so the first entry is the one.
  const [mail] = passwordResetsOf(sandbox.marketplace.world).values();
  // The reset runs in a second page, as it would in a browser beside the app. The first page stays
  // on the password step, where the sign-in goes on afterwards.
  const browser = await page.context().newPage();
  await browser.goto(mail?.link ?? '');
  await browser.getByLabel(/New password/).fill('splash-24');
  await press(browser, 'Save password');
  await browser.getByText('Your password is changed').waitFor();
  await browser.close();

  await fill(page, 'Password', 'splash-24');
  await press(page, 'Sign in');
  // The new password is not enough by itself: a mailed code is asked for as well, and a wrong one
  // is refused first.
  await fill(page, 'Verification code', '000000');
  await press(page, 'Continue');
  await see(page, WRONG_CODE);
  await fill(page, 'Verification code', verificationCode);
  await press(page, 'Continue');
  await seeGuestView(page);
});

// Each row holds the provider, the way the first attempt ends, the person chosen in the second,
// and the text to land on. The three landings differ: a guest's view, a host's view, and the
// question for a phone number.
test.each([
  ['Apple', 'Cancel', /Maya Alvarez/, 'For You'],
  ['Facebook', 'Make it fail', /Daniel Okafor/, 'Earnings'],
  ['Google', 'Cancel', /Robin Waters/, "What's your phone number?"],
])('single sign-on by %s can be tried again after "%s"', async (provider, wayOut, person, landing) => {
  const { page } = await openApp();
  // Both rounds press the same button, so the second works only if a cancelled or failed attempt
  // leaves the screen usable.
  for (const answer of [wayOut, person]) {
    await press(page, `Continue with ${provider}`);
    await page
      .getByRole('dialog', { name: `Sign in with ${provider}` })
      .getByRole('button', { name: answer })
      .click();
  }
  await see(page, landing);
});

test('a gated action asks for a sign-in, later for a picture, and runs where it was pressed', async () => {
  const { page } = await openApp({
    simulator: { pushPermission: 'authorized' },
    before: ({ marketplace }) => {
      // Flags of her own would otherwise restart the navigator.
      marketplace.setFlag('pro_tab_mobile', false, 'guest');
      // Taking the picture away makes "Book" stop and ask for one later on, while "Save to
      // favourites" goes through without it.
      for (const user of marketplace.world.users) if (user.email === guest.email) user.avatarPath = null;
    },
  });
  await press(page, 'Close and browse as a guest');
  await openDebugMenu(page);
  await press(page, 'Gallery');
  await seeNo(page, 'Active Region');
  await findExhibit(page, 'useNeedsAuth');

  await press(page, 'Save to favourites');
  await enterNumber(page, guest.phone);
  await enterTextedCode(page);
  await see(page, 'Save to favourites: Maya');
  // The message has to disappear again before the next action is pressed, so that the two do not
  // overlap.
  await seeNo(page, 'Save to favourites: Maya');

  await press(page, 'Book');
  await press(page, 'Continue');
  await see(page, 'Please enter the following details: picture');
  await press(page, 'Add a picture');
  await pickPicture(page, 'Upload from gallery');
  await page.getByRole('button', { name: 'Change picture' }).waitFor();
  await press(page, 'Continue');
  // "Book" is not pressed a second time: the action that was held back runs once the picture is
  // there, and the profile screen is gone.
  await see(page, 'Book: Maya');
  await seeNo(page, 'Complete your profile');
});
