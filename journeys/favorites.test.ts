/*
 * Follows a shared list of favorites between two phones: the owner invites, a friend joins through
 * the link and adds a listing, and the owner removes the friend again. Both phones use one
 * sandbox, so what one saves reaches the other when its screen loads the list anew.
 */
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { press, see, tab } from './support/see';
import { enterNewcomer, signInAsNewcomer } from './support/signIn';

const simulator = { pushPermission: 'authorized' } as const;

test('a friend joins a list by the link that its owner shares, adds a pool that both see, and is removed', async () => {
  const { page: owner, openPhone } = await openApp({ as: 'guest', simulator });
  await tab(owner, 'For You').click();
  await press(owner, 'Sunday pickleball, 3 listings');
  await press(owner, 'Invite my friends');
  await press(owner, /^Collaborate/);
  await press(owner, 'Share invite link');
  const text = await owner.getByText(/^SOS/).innerText();
  await press(owner, 'Copy');

  const friend = await openPhone({ simulator });
  // The link is cut out of the invitation's text, from "http" up to the next space.
  await friend.goto(/http\S+/.exec(text)?.[0] ?? '');
  await enterNewcomer(friend, 'Nora', 'Lind', 'nora@example.com');
  await press(friend, 'Join the list');
  await see(friend, "You're in, Nora!");
  await friend.getByRole('link', { name: 'Open Lagunex' }).click();
  // Signs in with the address that was given when joining, so that the app opens the account that
  // is already on the list.
  await signInAsNewcomer(friend, 'nora@example.com');
  await tab(friend, 'For You').click();
  await press(friend, 'Sunday pickleball, 3 listings');
  await see(friend, "You're contributing to Maya's list");
  const results = friend.getByTestId('favorites-results');
  const lastCard = results.getByText('Backyard Pickleball Court');
  await lastCard.scrollIntoViewIfNeeded();
  // Measured after scrolling, to be compared once the friend has been to another screen and back.
  const place = await lastCard.boundingBox();

  await openLink(friend, 'pooldetails/5');
  await press(friend, 'Save to favorites');
  await friend.getByRole('checkbox', { name: /^Sunday pickleball/ }).click();
  await press(friend, 'Save');
  await see(friend, /^Saved to/);
  await press(friend, 'Go back');
  // The count may be scrolled out of view, so being in the page is enough.
  await results.getByText('4 listings').waitFor({ state: 'attached' });
  // The list has grown from 3 to 4 and must still stand where it was left.
  expect(await lastCard.boundingBox()).toEqual(place);

  await press(owner, 'Go back');
  await press(owner, /^Sunday pickleball/);
  await see(owner, '4 listings');
  await see(owner, 'Saltwater Garden Pool');
  await press(owner, 'Invite and manage friends');
  await owner.getByRole('checkbox', { name: /^Nora/ }).click();
  await press(owner, 'Remove selected');
  await see(owner, 'Invite friends to add to the list!');

  await press(friend, 'Go back');
  await tab(friend, 'For You').click();
  // The shared list was all that the newcomer had here, so its loss leaves the empty screen.
  await see(friend, 'This is where you see the listings you love.');
});
