/*
 * Finishes a half-made listing as the host, leaving and reloading on the way, and then looks for
 * it from a guest's phone. The flags for the older flow are set both in the app's storage and in
 * the marketplace, and the host's payout account is removed, so that the bank step has something
 * to do. The steps depend on their order, as each is recognised by the title of the one that
 * follows.
 */
import type { Page } from 'playwright-core';
import { demoUser } from '../sandbox/data/lookups';
import { findInList } from './support/findInList';
import { openApp } from './support/openApp';
import { fill, press, see, tab } from './support/see';

const simulator = { pushPermission: 'authorized' } as const;
/**
 * Two files, listing-01.png and listing-02.png, with paths relative to the folder that the tests
 * are run from.
 */
const PHOTOS = ['01', '02'].map((name) => `korvane/assets/hosting-guide/listing-${name}.png`);

async function resume(page: Page) {
  await tab(page, 'Profile').click();
  await press(page, 'List a new space');
  await press(page, 'Finish existing listing');
}

async function goOn(page: Page, title: string | RegExp) {
  // Takes either wording of the button. Waiting for the next title then makes a step that does not
  // move on fail right there.
  await press(page, /^(Yep, continue|Continue)/);
  await see(page, title);
}

test('a host finishes a listing in the first generation, with a break on the way, and a guest finds it', async () => {
  const { page, openPhone } = await openApp({
    as: 'host',
    now: '2031-07-02T10:00-07:00',
    simulator,
    storage: { 'app-store': { appView: 'host', onboardingV2: false, proTab: false } },
    before({ marketplace }) {
      marketplace.setFlag('onboarding_v2', false);
      marketplace.setFlag('pro_tab_mobile', false);
      marketplace.setGroup('search_v2_control');
      demoUser(marketplace.world, 'host').payoutAccountId = null;
    },
  });

  await resume(page);
  await fill(page, 'Address', '1200 Venice Blvd');
  // The typed "Blvd" comes back as "Boulevard" in the suggestion, and it is the suggestion that is
  // chosen.
  await press(page, /^1200 Venice Boulevard/);
  await goOn(page, 'What are you listing?');
  await goOn(page, 'Tell us about your space!');
  await goOn(page, 'How many guests can you host?');
  await fill(page, 'Guests', '8');
  await press(page, 'Save & exit');
  await see(page, 'Hey, Daniel');

  // Drops what the page held in memory, so the 8 guests read below must come from what was saved.
  await page.reload();
  await resume(page);
  await see(page, 'How many guests can you host?');
  expect(await page.getByRole('textbox', { name: 'Guests' }).inputValue()).toBe('8');
  await goOn(page, 'Set your prices');
  await goOn(page, 'Give your home a name');
  await fill(page, 'Title', 'The House on Venice');
  await goOn(page, 'Show off your home');
  // Whoever only looks back has not answered the step that they left.
  await page.goBack();
  await see(page, 'Give your home a name');
  await goOn(page, 'Show off your home');

  await press(page, 'Add photos');
  // The wait for the file chooser starts together with the press, as the chooser may open at once.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(page, 'Upload from gallery')]);
  await chooser.setFiles(PHOTOS);
  await goOn(page, 'How Lagunex works');
  await goOn(page, 'Connect your bank for direct deposits');
  await press(page, 'Connect to Stripe');
  // The sheet has come to rest.
  await page.locator('iframe').click({ trial: true });
  // The button belongs to the document inside the frame, which a search of the page itself would
  // not reach.
  await page.frameLocator('iframe').getByRole('button', { name: 'Connect this account' }).click();
  await goOn(page, 'Congrats! Your bank is connected and your listing is ready.');
  await press(page, 'Go live immediately');
  await press(page, 'Done');
  await see(page, 'Your listing is live');
  await press(page, 'Continue to next steps');
  await see(page, 'Hey, Daniel');

  const guest = await openPhone({ as: 'guest', simulator });
  await tab(guest, 'Explore').click();
  await tab(guest, 'Mansions').click();
  await see(guest, /^Showing \d+ homes$/);
  const list = guest.getByTestId('results-list');
  // The card's name goes on after the title and a comma, so just its beginning is matched.
  const card = list.getByRole('button', { name: /^The House on Venice, / });
  await findInList(list, card);
  await card.click();
  // The number typed before the break has come through to the guest.
  await see(guest, /8 guests/);
});
