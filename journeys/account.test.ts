/*
 * Plays what people do from their profile in a browser against a sandbox: editing details, setting
 * notifications, reaching support, deleting the account and changing users. The tests act through
 * the page, then compare what it shows with the sandbox's own records. Each opens the app anew, so
 * none depends on what another changed.
 */
import type { Page } from 'playwright-core';
import { type DemoRole, demoAccounts } from '../sandbox/demoAccounts';
import { openApp } from './support/openApp';
import { fill, press, see, seeNo, tab } from './support/see';
import { ABOVE_KEYBOARD, enterEmail, enterNumber, enterTextedCode, pickPicture } from './support/signIn';

const { guest, host, newcomerPhone } = demoAccounts;

/**
 * Gives the user's record from the sandbox's world along with the page. It is looked up before the
 * test changes anything, so it is still at hand after the email it was found by has changed.
 */
async function openProfile(as: DemoRole = 'guest') {
  const { page, sandbox } = await openApp({ as, viewport: ABOVE_KEYBOARD });
  const user = sandbox.marketplace.world.users.find(({ email }) => email === demoAccounts[as].email);
  await tab(page, 'Profile').click();
  return { page, sandbox, user };
}

/** Save keeps out of the way until the field is left. */
async function saveField(page: Page, label: string, text: string) {
  await fill(page, label, text);
  // Enter leaves the field, which brings Save within reach.
  await page.keyboard.press('Enter');
  await press(page, 'Save');
}

test('a guest changes the name and the picture that others see', async () => {
  const { page, user } = await openProfile();
  // Must be read before the edit: the record itself changes, so reading it later would give the
  // new path.
  const oldPicture = user?.avatarPath;
  await press(page, 'Edit profile');
  await press(page, 'Edit profile picture');
  await press(page, 'New Profile Photo');
  await pickPicture(page, 'Choose Image');
  // Waits until the choice of picture has closed, so that the name is typed into the form beneath.
  await seeNo(page, 'Take Photo');
  await fill(page, 'FIRST NAME', 'May');
  await press(page, 'Save');

  await see(page, 'May Alvarez');
  // Without this check a missing path would pass as a changed one, since undefined differs from
  // the old path, too.
  expect(user?.avatarPath).toEqual(expect.any(String));
  expect(user?.avatarPath).not.toBe(oldPicture);
});

test('a guest changes the number and the address, each after one that is taken', async () => {
  const { page, user } = await openProfile();
  await press(page, 'Private info');
  await press(page, /^Change phone number/);
  await fill(page, 'Mobile number', host.phone);
  await press(page, 'Update');
  await see(page, 'This number is associated with another account');
  await press(page, 'Change phone number');
  await fill(page, 'Mobile number', newcomerPhone);
  await press(page, 'Update');

  await see(page, 'Verify your mobile device');
  // Leaves before entering a code and asks again with the same number, so an unfinished
  // verification mustn't block the next one.
  await page.goBack();
  await press(page, 'Update');
  // A wrong code must leave the screen open for another try. The second call enters the code that
  // `enterTextedCode` uses by default.
  await enterTextedCode(page, '000000');
  await see(page, 'There was an error verifying your number');
  await enterTextedCode(page);
  await seeNo(page, 'Verify your mobile device');
  await see(page, '(213) 555-0199');

  await saveField(page, 'Email', host.email);
  await see(page, 'This email is associated with another account.');
  await saveField(page, 'Email', 'may@example.com');
  await see(page, 'Profile updated');
  // Checks the sandbox's record as well, since the page alone could show a change that was never
  // saved.
  expect(user).toMatchObject({ phone: newcomerPhone, email: 'may@example.com' });
});

test('a notification channel stays as it was set', async () => {
  const { page } = await openProfile();
  // The expected state is part of the locator, so a click waits for the box to be in that state
  // first, and `waitFor` serves as the check.
  const channel = (name: string, checked: boolean) => page.getByRole('checkbox', { name, checked });
  await press(page, 'Notifications');
  await channel('Emails', true).click();
  await channel('Push notifications', false).click();
  // The grant can tick the box while the save still runs, and its cover holds the back button.
  await channel('Push notifications', true).click({ trial: true });

  // Leaving and returning draws the boxes anew, so they must show what was saved and not just the
  // last presses.
  await page.goBack();
  await press(page, 'Notifications');
  await channel('Push notifications', true).waitFor();
  await channel('Emails', false).waitFor();
});

test('a guest reaches support, after the ways there failed to load', async () => {
  const { page, sandbox } = await openProfile();
  // Fails a single request, so the retry succeeds without the test having to repair anything.
  sandbox.marketplace.faults.fail({ operation: 'getLagunexContactOptions', times: 1 });
  await press(page, 'Contact support');
  await press(page, 'Try again');
  await see(page, /Request a call/);

  // Here the whole sandbox is down and stays so until it is set up again, which must happen before
  // the retry.
  sandbox.setDown(true);
  await press(page, /Request a call/);
  await see(page, "This page didn't load");
  sandbox.setDown(false);
  await press(page, 'Try again');
  // In the browser the web page sits in an iframe, whose text the page's own locators don't reach.
  await page.frameLocator('iframe').getByText('We call you').waitFor();
  await press(page, 'Back');

  await press(page, 'Contact support');
  await press(page, /Chat with us/);

  await fill(page, 'Message', 'Is the water warm?');
  await press(page, 'Send');
  await see(page, /^Thanks for writing/);
});

test('a deleted account leaves nothing on the phone, and its address is free', async () => {
  const { page } = await openProfile();
  await press(page, 'Private info');
  await press(page, 'Delete account');
  await press(page, 'Confirm deletion');
  await see(page, 'Your account has been deleted.');
  await press(page, 'Okay');

  await press(page, 'Continue with email');
  // Runs once the login screen is there, and searches everything in the storage for the user's
  // name and token, whatever the keys are called.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/maya|accessToken/i);
  await enterEmail(page, guest.email);
  // The rule for a new password appears, so the address is treated as one without an account.
  await see(page, '• Must be 6 characters');
});

test('a host switches to the host view, logs out there, and the next person finds their own profile', async () => {
  const { page } = await openProfile('host');
  await press(page, /^Switch to host view/);
  await see(page, 'Earnings');
  await press(page, 'Your profile');
  await press(page, 'Log out');
  // The dialog's button has the same name as the one that opened it, so the search is limited to
  // the dialog.
  await page.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click();

  await press(page, 'Close and browse as a guest');
  await tab(page, 'Profile').click();
  await press(page, 'Log in or sign up');
  await enterNumber(page, guest.phone);
  await enterTextedCode(page);
  await press(page, "Don't enable notifications");
  await see(page, guest.name);
  // The guest has no host view, so an offer to switch would be left over from the host before.
  await seeNo(page, /^Switch to/);
});
