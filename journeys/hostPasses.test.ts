/*
 * Sells passes for the demo host's court in three forms and follows the money: a monthly pass, a
 * bundle of hours, and a pass that is paused while a guest is about to buy it. The host sets it
 * up, goToPurchase and buy take the guest through the sale, and the host then ends or pauses it.
 * Each test closes by comparing the guest's entries in the ledger with the exact list expected.
 * openPasses serves the first two tests, and the third starts from a link in the app's usual
 * state.
 */
import type { Page } from 'playwright-core';
import { ledgerOf } from '../sandbox/booking/ledger';
import { demoUser, listingById } from '../sandbox/data/lookups';
import type { Sandbox } from '../sandbox/startSandbox';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see, seeNo, tab } from './support/see';

const now = '2031-07-02T10:00-07:00';
const COURT = 2;
const NOTE = 'The net has to be replaced. See you in August!';

/** On the passes that the demo host sells for their court, in the generation that has all of the first kinds. */
async function openPasses() {
  const app = await openApp({
    as: 'host',
    now,
    storage: { 'app-store': { appView: 'host', onboardingV2: false, proTab: false } },
    // The flags repeat what the phone has stored, so that the server and the app agree on the
    // generation.
    before({ marketplace }) {
      marketplace.setFlag('onboarding_v2', false);
      marketplace.setFlag('pro_tab_mobile', false);
      // The guest in the first test reads a confirmed booking although the host never answers a
      // request, so the court has to take such a party at once.
      listingById(marketplace.world, COURT).instantUpTo = 8;
    },
  });
  await tab(app.page, 'Profile').click();
  await press(app.page, /^Olive Grove Saltwater Pool/);
  await press(app.page, /^Jasmine Terrace Pickleball/);
  await press(app.page, /^Set up Passes/);
  await press(app.page, /Early Bird Pass/);
  return app;
}

async function goToPurchase(guest: Page, pass: string) {
  await openLink(guest, `pooldetails/${COURT}`);
  const unlock = guest.getByRole('button', { name: 'Unlock pass' });
  // Exact, so that a longer text which merely contains the pass's name does not pick a card.
  const name = guest.getByText(pass, { exact: true });
  // The innermost that holds both is the pass's card.
  await guest.locator('div').filter({ has: name }).filter({ has: unlock }).last().locator(unlock).click();
}

async function buy(guest: Page, price: string) {
  // The backslash escapes the dollar sign that begins the price, which a pattern would otherwise
  // take for the end of the text. "$122.10" becomes "you pay \$122.10 ", and the space after it
  // ends the amount.
  await see(guest, new RegExp(`you pay \\${price} `));
  await press(guest, 'Confirm and pay');
  await press(guest, 'Redeem first visit!');
}

/**
 * Reduces the ledger to the demo guest's entries as kind, purpose and cents, in the ledger's
 * order. A missing, doubled or extra entry makes the comparison fail.
 */
const movements = ({ marketplace: { world } }: Sandbox) =>
  ledgerOf(world)
    .filter(({ userId }) => userId === demoUser(world, 'guest').id)
    .map(({ kind, purpose, amount }) => [kind, purpose, amount]);

test('a guest pays what the host asks for a pass, books with it, and has it paid back when the host ends it', async () => {
  const { page: host, sandbox, clock, openPhone } = await openPasses();
  await press(host, 'Manage Pass: Early Bird Pass');
  await press(host, 'Make changes: Early Bird Pass');
  await press(host, 'Edit: $128 a month, for 8 hours');
  await fill(host, 'Monthly price in dollars', '111');
  await press(host, 'Save');
  await press(host, 'Update Pass');
  // 111 and a tenth of it make 122.10, the same sum that the guest is asked for and that the
  // ledger holds as 12,210 cents.
  await see(host, 'Guests pay $122.10, with the service fee');
  await press(host, 'Activate Pass');
  await see(host, 'You’ve activated the Early Bird Pass!');

  const guest = await openPhone({ as: 'guest', simulator: { pushPermission: 'authorized' } });
  await goToPurchase(guest, 'Early Bird Pass');
  await buy(guest, '$122.10');
  await press(guest, 'Monday, July 7, 2031');
  // As long as the pass covers.
  await guest.getByRole('radio', { name: '8:00 AM — 10:00 AM' }).click();
  await press(guest, 'Continue');
  await press(guest, 'Continue');
  await see(guest, 'Add amenities');
  await press(guest, 'Continue');
  // The pass pays for the visit. Accordingly the ledger shows no charge for a booking at the end,
  // only the one for the pass.
  await press(guest, 'Confirm and pay • $0.00');
  await press(guest, 'See your booking');
  await see(guest, 'Your booking is confirmed');

  // The visit from 8 to 10 is over by now, and the refund is still expected in full.
  await clock.advanceTo('2031-07-07T12:30-07:00');
  await press(host, 'Manage Passes');
  await press(host, 'Manage Pass: Early Bird Pass');
  await press(host, /^Maya Alvarez/);
  await press(host, 'Cancel and refund');
  await press(host, 'Continue to cancel and refund');
  await host.getByRole('radio', { name: 'Space maintenance' }).click();
  await press(host, 'Okay');
  await fill(host, 'Courtesy note', NOTE);
  await press(host, 'Confirm cancelation');
  await see(host, 'A refund has been initiated');
  await press(host, 'Done');
  // The heading proves that the list is back on the screen before the guest's name is found
  // missing from it.
  await see(host, 'Passholders');
  await seeNo(host, 'Maya Alvarez');

  await openLink(guest, `messages/${demoUser(sandbox.marketplace.world, 'host').id}`);
  await see(guest, NOTE);
  expect(movements(sandbox)).toEqual([
    ['charge', 'pass', 12210],
    ['refund', 'pass', 12210],
  ]);
});

test('a host launches bundles of hours, meets the first member, and pays them back', async () => {
  const { page: host, sandbox, openPhone } = await openPasses();
  await see(host, 'Your Passes');
  await press(host, 'Go back');
  await press(host, '20% off 8 hours. Change');
  await host.getByRole('option', { name: '30%' }).click();
  // Looked for within the dialog, so that a button of the same name on the screen behind cannot be
  // meant.
  await host.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  // With the tenth for the service this gives the guest's price below: 179.20 + 17.92 = 197.12.
  await see(host, '$179.20/month');
  await press(host, 'Launch Passes');
  await press(host, 'Amazing!');

  const guest = await openPhone({ as: 'guest' });
  await goToPurchase(guest, '8 hours a month');
  await buy(guest, '$197.12');

  await press(host, /^Manage/);
  await press(host, 'Members (1)');
  await press(host, /^Maya Alvarez/);
  await press(host, 'Cancel Pass');
  await press(host, 'Continue');
  await host.getByRole('radio', { name: 'Space maintenance' }).click();
  await press(host, 'Continue');
  await fill(host, 'Courtesy note', NOTE);
  await press(host, 'Confirm cancelation');
  await see(host, "Maya's Pass has been cancelled");
  await press(host, 'Okay');
  // The member counted above must be gone from the host's list as well as paid back.
  await see(host, "You don't have any active members");
  expect(movements(sandbox)).toEqual([
    ['charge', 'pass', 19712],
    ['refund', 'pass', 19712],
  ]);
});

test('a pass that its host has paused meanwhile is not sold, and its buyer reads why', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ as: 'host', now });
  await openLink(host, `host?listingId=${COURT}&subMenu=passes`);
  await press(host, 'Choose a pass');
  await host.getByRole('button', { name: 'Create pass' }).first().click();
  await press(host, 'Increase hours per month');
  await see(host, /^\$201\.60/);
  await press(host, 'Launch pass');

  const guest = await openPhone({ as: 'guest' });
  await goToPurchase(guest, 'Dinker');
  // 201.60 and its tenth make 221.76. Seeing the price also puts the guest on the purchase screen
  // before the host pauses the pass.
  await see(guest, /you pay \$221\.76 /);

  await press(host, 'Back to passes');
  await press(host, 'Make changes');
  await press(host, 'Pause pass');
  // The button that opened the dialog has the same name, so the confirming one is looked for
  // inside it.
  await host.getByRole('dialog').getByRole('button', { name: 'Pause pass' }).click();
  await see(host, 'Pass paused');
  // The guest's screen was never reloaded and still offers the pass, so the refusal has to come
  // when the payment is tried.
  await press(guest, 'Confirm and pay');
  await see(guest, 'This pass is no longer on sale.');
  // An empty list: no charge was made, so none had to be paid back.
  expect(movements(sandbox)).toEqual([]);
});
