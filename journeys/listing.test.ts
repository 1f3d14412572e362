/*
 * Follows a guest from the search results into a listing, through its photos and reviews, and back
 * out. The scroll offset of the list is noted before the card is pressed and compared at the end,
 * so each screen opened in between has to be closed again in the right order.
 */
import { findInList } from './support/findInList';
import { openApp } from './support/openApp';
import { press, see, tab } from './support/see';

test('a guest opens a result, its pictures and its reviews, and returns to the same place in the list', async () => {
  const { page } = await openApp({
    as: 'guest',
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await see(page, /^Showing \d+ \w+$/);
  const list = page.getByTestId('results-list');
  // The pattern takes 6 to 9 or any number of two or more digits, because the test later waits for
  // a sixth rating.
  const card = list.getByRole('button', { name: /, rated \S+ in ([6-9]|\d\d+) reviews/ }).first();
  await findInList(list, card);
  await card.scrollIntoViewIfNeeded();
  // Measured after the card has been scrolled into view, as that scrolling may itself move the
  // list.
  const place = await list.evaluate((element) => element.scrollTop);
  const title = (await card.getAttribute('aria-label'))?.split(', ')[0] ?? '';
  await card.click();

  await page.getByRole('heading', { name: title }).waitFor();
  await page.getByRole('button', { name: /^Photo 1 of/ }).click();
  await press(page, 'Photo 2');
  await see(page, /^2 \/ \d+$/);
  await page.keyboard.press('ArrowRight');
  await see(page, /^3 \/ \d+$/);
  // One step back leaves the viewer although two photos were shown in it, so moving between photos
  // must not add to the history.
  await page.goBack();
  await press(page, 'Photo 1');
  await press(page, 'Close');
  await press(page, 'Go back');

  await page.getByRole('button', { name: /^Show all \d+ reviews$/ }).click();
  // nth counts from zero, so 5 is the sixth rating.
  await page
    .getByRole('img', { name: /^Rated/ })
    .nth(5)
    .waitFor();
  await page.goBack();
  await press(page, 'Go back');
  await card.waitFor();
  expect(await list.evaluate((element) => element.scrollTop)).toBe(place);
});
