/*
 * Takes Explore through its main paths: categories, pins, collections, the map with its sheet,
 * paging through an outage, the waitlist, and use by mouse and keyboard. The helpers work with
 * real pointer positions, so several tests first wait for the sheet or the map to be in place
 * before they drag. What the app asked for is read from the sandbox's log of requests, and what it
 * saved from the sandbox's world.
 */
import type { Page } from 'playwright-core';
import { waitlistsOf } from '../sandbox/accounts/waitlists';
import { demoAccounts } from '../sandbox/demoAccounts';
import { favoriteListsOf } from '../sandbox/favorites/favoriteLists';
import type { Sandbox } from '../sandbox/startSandbox';
import { drawFrames } from './support/drawFrames';
import { openApp } from './support/openApp';
import { press, see, seeNo, tab } from './support/see';
import { enterNumber, enterTextedCode } from './support/signIn';

const SHOWING = /^Showing \d+ \w+$/;

/** The guest chose the place before, for Home as for Explore. */
const at = (latitude: number, longitude: number, address: string) => ({
  'search-store': { cachedLocation: { currentLatitude: latitude, currentLongitude: longitude, address } },
  'today-tab-store': { state: { location: { latitude, longitude, address } }, version: 0 },
});
/**
 * Builds a new array from the log at each call, in the order of arrival. An earlier result
 * therefore stays as it was, and its length marks where later searches begin.
 */
const searchesOf = ({ marketplace }: Sandbox) =>
  marketplace.requests
    .filter(({ operationName }) => operationName === 'listingsSearch')
    .map(({ variables }) => variables.input as { page: number; latitude: number; filters: unknown[] });

async function drag(page: Page, from: [number, number], to: [number, number]) {
  await page.mouse.move(...from);
  await page.mouse.down();
  // Forty steps give the page a run of move events, as a hand would, instead of one jump.
  await page.mouse.move(...to, { steps: 40 });
  await page.mouse.up();
}

/** Waits until the sheet has risen all the way. Its handle then lies just above the list. */
const seeRisenSheet = (page: Page) =>
  page.waitForFunction(
    () => (document.querySelector('[data-testid="results-list"]')?.getBoundingClientRect().y ?? NaN) < 148,
  );

/** Presses a pin that nothing covers, and answers with its listing's title. */
async function pressFreePin(page: Page) {
  // Runs again in the page until it answers with a label, so it also waits for pins that are not
  // drawn yet.
  const found = await page.waitForFunction(() => {
    for (const pin of document.querySelectorAll('[data-testid="map-pin"]')) {
      const { x, y, width, height } = pin.getBoundingClientRect();
      // Asks what lies at the pin's centre, where a click would land. Another pin or the sheet on
      // top makes the answer something outside this pin.
      const isFree = pin.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      if (isFree && y < 450) return pin.getAttribute('aria-label');
    }
  });
  const label = (await found.jsonValue()) ?? '';
  await page
    .getByTestId('map-pin')
    .and(page.getByLabel(label, { exact: true }))
    .click();
  // Cuts off the last part, which holds the price: "Garden, Big Court, $45" becomes "Garden, Big
  // Court". A comma within the title survives, because no further comma may stand between the cut
  // and the dollar sign.
  return label.replace(/, [^,]*\$.*$/, '');
}

test('a visitor picks a category and a pin, and saves its listing through the sign-in', async () => {
  const { page, sandbox } = await openApp({ simulator: { pushPermission: 'authorized' } });
  await press(page, 'Close and browse as a guest');
  await tab(page, 'Explore').click();
  await tab(page, 'Tennis').click();
  await see(page, /^Showing \d+ courts$/);
  await press(page, 'Map');
  await see(page, /^Swipe up to see all \d+ courts$/);

  const title = await pressFreePin(page);
  await press(page, 'Save to favorites');
  await enterNumber(page, demoAccounts.guest.phone);
  await enterTextedCode(page);
  await see(page, 'Add to list');
  const { world } = sandbox.marketplace;
  // Found before the listing is saved. The same object is looked at again at the end, and must
  // then hold the new id.
  const list = favoriteListsOf(world).find(({ ownerId }) => ownerId === 1);
  await page.getByRole('checkbox', { name: list?.name }).click();
  await press(page, 'Save');

  await see(page, `Saved to ${list?.name}`);
  await page.getByRole('button', { name: 'Saved to favorites' }).waitFor();
  // Under the sign-in the list must not have run on through its pages.
  expect(await page.getByTestId('listing-card').count()).toBeLessThan(10);
  // A pin gives away a title but no id, so the id is looked up by title. A title that matches
  // nothing fails here too.
  expect(list?.listingIds).toContain(world.listings.find((each) => each.title === title)?.id);
});

test('a guest opens a collection, moves the map, and finds the way back to the entry screen', async () => {
  const { page, sandbox } = await openApp({ as: 'guest' });
  await tab(page, 'Explore').click();
  await see(page, 'Trending collections');
  await tab(page, 'Pickleball').click();
  await see(page, /^Courts in Los Angeles/);
  await page.getByTestId('categories-entry-collection-card').first().click();
  const results = page.getByTestId('results-list');
  await results.getByTestId('categories-entry-collection-results-header').waitFor();
  await see(page, SHOWING);

  // The drag below starts at a fixed point on the handle, which is there once the sheet has risen.
  await seeRisenSheet(page);
  // Past its lowest point, where the sheet has no move left to make by itself.
  await drag(page, [195, 138], [195, 840]);
  await see(page, /^Swipe up to see/);
  await pressFreePin(page);
  // Taken after the pin was pressed, so that what follows it in the log comes from moving the map.
  const before = searchesOf(sandbox);
  // Pulling the map down by 130 pixels brings its centre further north, which is why the new
  // latitude must be greater.
  await drag(page, [20, 200], [20, 330]);
  await see(page, /Map area$/);
  await see(page, /^Swipe up to see/);
  const moved = searchesOf(sandbox).slice(before.length);
  // One drag of many small moves must end in a single search.
  expect(moved).toHaveLength(1);
  expect(moved[0]?.latitude).toBeGreaterThan(before.at(-1)?.latitude ?? NaN);

  await press(page, 'Back');
  await see(page, /^Courts in Los Angeles/);

  await tab(page, 'Explore').click();
  await see(page, 'Trending collections');
});

test('the search can be changed while the map still settles', async () => {
  const { page } = await openApp({
    as: 'guest',
    // In this group Explore opens straight on the list with its Map button, with no entry screen
    // of collections to pass first.
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await press(page, 'Map');
  await see(page, /^Swipe up to see/);
  // The words are in the page before the map is drawn and the sheet is down, and a drag would miss the map until then.
  await page.getByRole('group', { name: 'Map', exact: true }).hover();
  // Listens before the drag, so the search that it sets off cannot slip by. A request without a
  // body counts as empty text.
  const moved = page.waitForRequest((request) => /listingsSearch/.test(request.postData() ?? ''));
  await drag(page, [20, 200], [20, 330]);
  // Pressed without waiting for the moved map's search, which is the overlap that this test is
  // about.
  await press(page, /^Change search/);
  await moved;
  await press(page, /^Show \d+/);
  await see(page, SHOWING);
});

test('the marketplace fails in the middle of paging, and the list goes on when it is back', async () => {
  const { page, sandbox } = await openApp({
    as: 'guest',
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  const scrollUntil = (isThere: () => boolean) =>
    (async () => {
      // Has no limit of its own: it scrolls on until the condition holds, and looks at it again
      // after each scroll.
      while (!isThere()) await page.getByTestId('results-list').evaluate((list) => list.scrollBy(0, 4000));
    })();
  const pages = () => searchesOf(sandbox).map((input) => input.page);

  await tab(page, 'Explore').click();
  await see(page, SHOWING);
  await scrollUntil(() => pages().includes(2));
  // The index starts at 0, so this is the hundredth pin: the second page has arrived before the
  // marketplace goes down. Attached is enough, as a pin may lie out of view.
  await page.getByTestId('map-pin').nth(99).waitFor({ state: 'attached' });

  sandbox.setDown(true);
  const failure = page.getByText("We couldn't load more spaces.");
  let hasFailed = false;
  // Both run together, because it takes scrolling to make the list ask for more. The flag is set
  // even when the message does not come in time, so that the scrolling ends as well.
  await Promise.all([failure.waitFor().finally(() => (hasFailed = true)), scrollUntil(() => hasFailed)]);
  await see(page, /can't reach Lagunex/);

  sandbox.setDown(false);
  // Nothing is pressed here: the list has to recover by itself.
  await seeNo(page, "We couldn't load more spaces.");
  await page.getByTestId('map-pin').nth(149).waitFor({ state: 'attached' });
  // After the outage the list went on with page 3 and did not begin again at page 1.
  expect(pages()).toEqual([1, 2, 3]);
  expect(await page.getByTestId('results-list').evaluate((list) => list.scrollTop)).toBeGreaterThan(30_000);
});

test('a sheet that was dragged all the way up stays there when its room changes', async () => {
  const { page } = await openApp({
    as: 'guest',
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await press(page, 'Map');
  // Waits until the handle is there and still, since the raw drag that follows does not look for
  // it.
  await page.getByRole('button', { name: /^Swipe up to see/ }).hover();
  await drag(page, [195, 730], [195, 20]);
  await seeRisenSheet(page);
  await page.setViewportSize({ width: 390, height: 800 });
  // Gives the sheet thirty frames in which a wrong move would show before it is measured.
  await drawFrames(page, 30);
  expect((await page.getByTestId('results-list').boundingBox())?.y).toBeLessThan(148);
});

test('where there is nothing, a guest joins the waitlist', async () => {
  const { page, sandbox } = await openApp({
    as: 'guest',
    storage: at(44.46, -110.83, 'Yellowstone, WY'),
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await tab(page, 'Tennis').click();
  await see(page, 'Tennis coming soon!');
  await press(page, 'Notify me!');
  await see(page, "We'll email you when this space is available near you.");
  // Arrays must match in length here, so there is exactly one waitlist with exactly one entry.
  expect([...waitlistsOf(sandbox.marketplace.world).values()]).toMatchObject([
    [{ listingType: 'TENNIS_COURT' }],
  ]);
});

test('a mouse drags the tabs without choosing one, and the keyboard goes to the map and back', async () => {
  const { page } = await openApp({
    as: 'guest',
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await see(page, /^Showing \d+ spaces$/);

  // Begins and ends on the row of tabs. Letting go over a tab must not count as choosing it.
  await drag(page, [340, 100], [40, 100]);
  expect((await tab(page, 'Tennis').boundingBox())?.x).toBeLessThan(200);
  expect(await tab(page, 'All').getAttribute('aria-selected')).toBe('true');

  // Tab leads from this category on to the Map button, which Enter then presses.
  await tab(page, 'Sunset Sessions').press('Tab');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: /^Swipe up to see/ }).press('Enter');
  // The Map button is back, so the list is showing again.
  await page.getByRole('button', { name: 'Map', exact: true }).waitFor();
});
