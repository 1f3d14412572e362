import type { Page } from 'playwright-core';
import { demoAccounts } from '../../sandbox/demoAccounts';
import { fill, press, see } from './see';

/** What the keyboard leaves of a small phone. */
export const ABOVE_KEYBOARD = { width: 320, height: 340 };

export const WRONG_CODE = "That code isn't right. Please check it and try again.";

export async function enterNumber(page: Page, number: string) {
  await fill(page, 'Mobile number', number);
  await press(page, 'Continue');
}

/** Waits for the texted code, which a test build fills in, and sends this one in its place. */
export async function enterTextedCode(page: Page, code: string = demoAccounts.verificationCode) {
  await see(page, 'Verify your mobile device');
  await page
    .locator('input:not([value=""])')
    .and(page.getByRole('textbox', { name: 'Verification code' }))
    .waitFor();
  await fill(page, 'Verification code', code);
  await press(page, 'Continue');
}

export async function enterEmail(page: Page, email: string) {
  await fill(page, 'Email address', email);
  await press(page, 'Continue');
}

export async function enterName(page: Page, first: string, last: string) {
  await fill(page, 'First name', first);
  await fill(page, 'Last name', last);
}

/** Somebody new comes in by phone, as Sam Rivers. */
export async function signUpByPhone(page: Page) {
  await press(page, 'Continue with mobile');
  await enterNumber(page, demoAccounts.newcomerPhone);
  await enterTextedCode(page);
  await enterEmail(page, 'sam@example.com');
  await enterName(page, 'Sam', 'Rivers');
  await press(page, 'Continue');
  await press(page, 'Submit');
}

/** Presses the button that opens the gallery, and picks a picture there. */
export async function pickPicture(page: Page, button: string) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, button)]);
  await chooser.setFiles('app/screens/App/auth/intro/logo.png');
}

/** What their first booking asks of a newcomer: a birthday, for which the picker's own will do, and a picture. */
export async function introduceOneself(page: Page) {
  await press(page, 'Birthdate');
  await press(page, 'Confirm');
  await press(page, 'Add a picture');
  await pickPicture(page, 'Upload from gallery');
  await page.getByRole('button', { name: 'Change picture' }).waitFor();
  await press(page, 'Continue');
}

const PASSWORD = 'splash-24';

/** On the page that an invitation leads to. */
export async function enterNewcomer(page: Page, first: string, last: string, email: string) {
  await enterName(page, first, last);
  await fill(page, 'Email', email);
  await fill(page, 'Password', PASSWORD);
}

/** As somebody who has joined on such a page. */
export async function signInAsNewcomer(page: Page, email: string) {
  await press(page, 'Continue with email');
  await enterEmail(page, email);
  await fill(page, 'Password', PASSWORD);
  await press(page, 'Sign in');
  await fill(page, 'Verification code', demoAccounts.verificationCode);
  await press(page, 'Continue');
}
