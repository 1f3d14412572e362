/*
 * Walks one listing from a host's first answer to a guest's paid booking, with both phones on the
 * same sandbox. The host signs up, answers the steps through goOn, leaves and resumes, recovers
 * from a failed upload and a lost connection, and publishes. The guest then has to find that
 * listing in the results with the price and cover the host chose. The steps build on each other:
 * the listing is read from the sandbox's world after the upload, and its cover and id are what the
 * guest's part is checked against.
 */
import type { Page } from 'playwright-core';
import { BookingStatus } from '../sandbox/data/Booking';
import { findInList } from './support/findInList';
import { openApp } from './support/openApp';
import { fill, press, see, tab } from './support/see';
import { signUpByPhone } from './support/signIn';

/**
 * Each number becomes a path, such as korvane/assets/hosting-guide/listing-01.png. The paths are
 * relative, so they resolve from the directory in which the tests are run.
 */
const PHOTOS = ['01', '02', '03', '04', '05'].map(
  (name) => `korvane/assets/hosting-guide/listing-${name}.png`,
);

const simulator = { pushPermission: 'authorized' } as const;

/** Each title is the next step's, so that an answer that is still on its way is waited for. */
async function goOn(page: Page, ...titles: (string | RegExp)[]) {
  // The titles are taken strictly in order, with one press for each. Three titles mean three
  // presses, and a step that needs an answer has to get it before goOn is called.
  for (const title of titles) {
    await press(page, 'Continue');
    await see(page, title);
  }
}

test('a newcomer lists their pool with a break on the way, and a guest finds and books it', async () => {
  const { page, sandbox, openPhone } = await openApp({
    now: '2031-07-02T10:00-07:00',
    simulator,
    before({ marketplace }) {
      marketplace.setFlag('onboarding_v2', true);
      marketplace.setGroup('search_v2_control');
    },
  });
  await signUpByPhone(page);

  await tab(page, 'Profile').click();
  await press(page, /^List your space/);
  await page.getByRole('radio', { name: /^Full-sized/ }).click();
  await goOn(page, 'List your pool in 3 easy steps', 'Where is your pool?');
  await fill(page, 'Address', '1200 Venice Blvd');
  // What was typed ends in "Blvd" and the suggestion in "Boulevard", so this press takes the
  // suggestion and not the typed text.
  await press(page, /^1200 Venice Boulevard/);
  await goOn(
    page,
    'Is the pin in the right spot?',
    'The basics of your pool',
    'What makes your pool special?',
  );
  await page.getByRole('checkbox', { name: 'Waterfall' }).click();
  await goOn(page, 'Which restroom can guests use?');
  // Whoever only looks back has not answered the step that they left.
  await page.goBack();
  await see(page, 'What makes your pool special?');
  await goOn(page, 'Which restroom can guests use?');
  await press(page, 'Save & exit');

  await see(page, 'Finish your listing');
  // A reload drops what the page held in memory, so the step that comes up afterwards must come
  // from what was stored.
  await page.reload();
  await press(page, /Finish listing/);
  await see(page, 'Ready to continue?');
  await goOn(page, 'Which restroom can guests use?');
  // Pressed directly and not through goOn, because without an answer the step must stay and
  // complain.
  await press(page, 'Continue');
  await see(page, /Please choose one/);
  await page.getByRole('radio', { name: /^Portable restroom/ }).click();
  await goOn(page, 'How private is your pool?', 'What is allowed at your pool?');
  await goOn(page, 'Next, let’s show off your space.', 'Capture epic photos like a pro host.');

  await press(page, 'Upload photos now');
  const uploads = '**/rest/listings/*/images';
  // The browser can forget a request that is on its way as the last route goes, so this one stays.
  let isFirst = true;
  // The flag is read and cleared before anything is awaited, so with five uploads under way
  // exactly one is aborted and the others go through.
  await page.route(uploads, (route) => {
    const breaksOff = isFirst;
    isFirst = false;
    return breaksOff ? route.abort() : route.continue();
  });
  // The wait for the chooser has to begin before the press, or the event could pass before anyone
  // listens for it.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Upload from gallery')]);
  await chooser.setFiles(PHOTOS);
  await press(page, 'Upload again');
  // The button goes once the failed photo has been sent again. Reading the world earlier could
  // find the listing's photos incomplete.
  await page.getByRole('button', { name: 'Upload again' }).waitFor({ state: 'detached' });
  const listing = sandbox.marketplace.world.listings.at(-1);
  // The second photo on the screen was the first to arrive.
  const cover = listing?.photos[0]?.path;
  await press(page, 'Options for photo 2');
  await press(page, 'Make cover photo');
  await goOn(page, 'Give your pool a name');

  await fill(page, 'Title', 'Sam’s Blue Lagoon');
  // Without a connection the save fails, and the typed title must survive it. Once back online,
  // goOn presses Continue again on the same text.
  await page.context().setOffline(true);
  await press(page, 'Continue');
  await see(page, /cannot tell whether that worked/);
  expect(await page.getByRole('textbox', { name: 'Title' }).inputValue()).toBe('Sam’s Blue Lagoon');
  await page.context().setOffline(false);
  await goOn(page, 'Describe your pool', 'Finally, let’s set you up for bookings!');
  await goOn(page, 'How many guests can you host?', 'Who is welcome at your pool?', 'Set your base price');
  await press(page, 'Higher price');
  await goOn(page, 'Prices for larger groups', 'Fill your quiet days', 'When can guests come?');
  await goOn(page, 'How would you like to host?', 'Let guests book right away?', /cancel/i);
  await goOn(page, 'Your listing is ready to go live!');
  await see(page, 'From $60/ hour');
  await press(page, 'Publish');
  await see(page, /You're live!/);
  await page.goBack();
  await see(page, 'Hey, Sam');

  const guest = await openPhone({ as: 'guest', simulator });
  await tab(guest, 'Explore').click();
  await see(guest, /^Showing \d+ \w+$/);
  const list = guest.getByTestId('results-list');
  // The card's accessible name holds both title and price, so this match also proves that the
  // raised price reached the search.
  const card = list.getByRole('button', { name: /^Sam’s Blue Lagoon, .*\$60\/hr/ });
  await findInList(list, card);
  await list.locator(`img[src*="${cover}"]`).first().waitFor();
  await card.click();
  await press(guest, 'Continue');
  await press(guest, 'Friday, July 4, 2031');
  // Three hours at $60 make $180. A fifth off leaves $144, and a fee of a tenth, $14.40, brings it
  // to the $158.40 on the button below.
  await guest.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(guest, 'Continue');
  // Three hours, with a fifth off for the first guests, and the service fee.
  await press(guest, 'Confirm and pay • $158.40');
  await see(guest, /officially yours!$/);
  expect(sandbox.marketplace.world.bookings.at(-1)).toMatchObject({
    listingId: listing?.id,
    status: BookingStatus.Confirmed,
  });
});
