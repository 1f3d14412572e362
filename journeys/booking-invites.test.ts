/*
 * Follows an invitation across two phones that share one sandbox. The guest picks contacts and
 * gets a text with a link; the second phone opens that link, joins and signs in; then the first
 * looks at the guest list.
 */
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see } from './support/see';
import { enterNewcomer, signInAsNewcomer } from './support/signIn';

const contact = (givenName: string, number: string) => ({ givenName, phones: [{ number }] });

test('two contacts are invited to a booking; one joins, is in its guest list, and sees it without its price', async () => {
  // The three numbers are written in different ways on purpose, as address books hold them.
  const { page, openPhone } = await openApp({
    as: 'guest',
    now: '2031-07-02T12:10-07:00',
    simulator: {
      pushPermission: 'authorized',
      addressBook: [
        contact('Nora', '+1 (213) 555-0171'),
        contact('Theo', '213-555-0172'),
        contact('Ida', '2135550173'),
      ],
    },
  });
  // Goes in by a link, so it works from whatever screen is open, and a second call shows the
  // booking after the friend has joined.
  async function openStay() {
    await openLink(page, 'reservations/upcoming/guest');
    await press(page, /Olive Grove Saltwater Pool/);
    await see(page, 'Your booking is confirmed');
  }
  await openStay();
  await press(page, 'Invite more friends');
  await press(page, 'Choose from contacts');
  await page.getByRole('checkbox', { name: /^Nora/ }).click();
  await page.getByRole('checkbox', { name: /^Theo/ }).click();
  await press(page, 'Invite selected (2)');
  // Punctuation goes, but a leading plus stays: `213-555-0172` becomes `2135550172`.
  await see(page, 'To +12135550171;2135550172');
  const text = await page.getByText(/RSVP using the link below!/).innerText();
  expect(text).toContain('Saturday, July 5th from 1:00 PM to 4:00 PM');
  await press(page, 'Copy');
  await see(page, 'The more the merrier!');

  const phone = await openPhone({ simulator: { pushPermission: 'authorized' } });
  // Takes the link out of the text itself, up to the next space, so the test fails if the message
  // carries none that works.
  await phone.goto(/http\S+/.exec(text)?.[0] ?? '');
  await see(phone, 'Maya saved you a spot');
  await enterNewcomer(phone, 'Nora', 'Lind', 'nora@example.com');
  await press(phone, 'Count me in');
  await see(phone, "You're in, Nora!");
  await phone.getByRole('link', { name: 'Open Lagunex' }).click();
  // Must be the email given when joining, as the booking is found through it.
  await signInAsNewcomer(phone, 'nora@example.com');
  await see(phone, 'Your booking is confirmed');
  await see(phone, 'Copy address');
  // Home, beneath, has prices.
  expect(await phone.getByText(/\$\d/).filter({ visible: true }).count()).toBe(0);

  await openStay();
  await page.getByRole('link', { name: 'See who joined (3)' }).click();
  await see(page, 'nora@example.com');
});
