/*
 * A guest shares an invitation link, and a second phone joins by it as a new person. The link is
 * taken from the text that the app shares, so the journey follows what a friend would really
 * receive. After joining on the web page the newcomer signs in to the app and finds the $10 there,
 * and the guest then finds the newcomer among the friends who joined.
 */
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see } from './support/see';
import { enterNewcomer, signInAsNewcomer } from './support/signIn';

test('a friend joins by the link that a guest shares, and both see it in the app', async () => {
  const { page, openPhone } = await openApp({ as: 'guest' });
  await openLink(page, 'invite');
  await press(page, 'Share your link');
  const shared = await page.getByText(/\/web\/referral\?/).innerText();
  expect(shared).toContain('$10');
  await press(page, 'Copy');

  const phone = await openPhone();
  // The shared text is a message with the link inside it, so the link is cut out as the run of
  // characters from "http" to the next space.
  await phone.goto(/http\S+/.exec(shared)?.[0] ?? '');
  await see(phone, /^Maya/);
  await enterNewcomer(phone, 'Sam', 'Rivera', 'sam@example.com');
  await press(phone, 'Join and get $10');
  await see(phone, 'Welcome, Sam!');

  await phone.getByRole('link', { name: 'Open Lagunex' }).click();
  await signInAsNewcomer(phone, 'sam@example.com');
  await press(phone, "Don't enable notifications");
  await see(phone, 'Home');
  await openLink(phone, 'invite');
  await see(phone, 'This promotion is locked');
  await see(phone, '$10.00');

  // The list is asked for anew whenever the screen comes to the front.
  await press(page, 'Back');
  await openLink(page, 'invite');
  await press(page, /friends joined/);
  await see(page, 'Sam Rivera');
});
