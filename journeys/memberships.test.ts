/*
 * Follows a paid membership through joining, pausing and cancelling, and compares what the screens
 * say with the sandbox's ledger. The clock starts at a fixed moment and is moved forward by hand,
 * with a reload after each move so that the app asks again. chargesOf leaves the person's charges
 * in ledger order, so the expected lists check the order as well as the sums. Amounts in the
 * ledger are in cents.
 */
import type { Page } from 'playwright-core';
import { ledgerOf } from '../sandbox/booking/ledger';
import { demoUser } from '../sandbox/data/lookups';
import type { DemoPerson } from '../sandbox/demoAccounts';
import type { Sandbox } from '../sandbox/startSandbox';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { press, see, tab } from './support/see';
import { skipGreeting } from './support/skipGreeting';

const now = '2031-10-08T10:00-07:00';
const simulator = { pushPermission: 'authorized' } as const;
/**
 * In cents, the same $19.99 that the button to join names.
 */
const PREMIUM = 1999;
const DAY = 24 * 60 * 60 * 1000;

/** What one person has paid since the start. Hosts' passes, which renew too, are no part of it. */
const chargesOf = ({ marketplace: { world } }: Sandbox, person: DemoPerson) =>
  ledgerOf(world)
    .filter(({ userId, kind, purpose }) => {
      // Other kinds of ledger entry are left out too, so only charges appear in the result.
      return kind === 'charge' && purpose !== 'pass' && userId === demoUser(world, person).id;
    })
    .map(({ purpose, amount }) => [purpose, amount]);

async function openMembership(page: Page) {
  await tab(page, 'Profile').click();
  await press(page, /^You're a member/);
  await see(page, 'Billing history');
}

/**
 * The search stays within the dialog and wants the exact name, so "Cancel membership" cannot match
 * "Pause or cancel membership" on the page behind.
 */
const pressInSheet = (page: Page, name: string | RegExp) =>
  page.getByRole('dialog').getByRole('button', { name, exact: true }).click();

test('a guest joins at the checkout, pays no service fee there, and pauses until the next summer', async () => {
  const { page, sandbox, clock } = await openApp({ as: 'guest', now, simulator });
  await goToCheckout(page, 5, 'Friday, October 10, 2031');

  const payButton = (price: string) => page.getByRole('button', { name: `Confirm and pay • ${price}` });
  // $114.00 for the stay and a fee of a tenth, $11.40, make $125.40. The offer below names that
  // same $11.40, and after joining only $114.00 is left to pay.
  await payButton('$125.40').waitFor();
  await press(page, /^Save \$11.40 and earn \$11.40/);
  await press(page, /^Join for \$19.99 a month/);
  // Pressed twice in quick succession, yet the ledger must show one membership charge, as the list
  // below expects.
  await page.getByRole('dialog').getByRole('button', { name: 'Confirm and pay' }).dblclick();
  await press(page, 'Continue booking');
  await payButton('$114.00').click();
  await see(page, /officially yours!$/);
  const paid = [
    ['membership', PREMIUM],
    ['booking', 11400],
  ];
  expect(chargesOf(sandbox, 'guest')).toEqual(paid);

  // By next summer the stay is over, and Home would ask how it was.
  skipGreeting(sandbox.marketplace.world);
  await page.reload();
  await openMembership(page);
  await press(page, 'Pause or cancel membership');
  await pressInSheet(page, 'Cancel membership');
  await pressInSheet(page, 'Pause until May 1, 2032');
  await see(page, 'You paused Lagunex Premium');
  await pressInSheet(page, 'Okay');
  await see(page, /will resume May 01, 2032/);

  // At noon on the day before the pause ends, nothing new may have been charged. One more day
  // reaches May 1, and exactly one further membership fee must follow.
  await clock.advanceTo('2032-04-30T12:00-07:00');
  await page.reload();
  await tab(page, 'Profile').click();
  await see(page, 'Get the Zerazi Ziro');
  expect(chargesOf(sandbox, 'guest')).toEqual(paid);
  await clock.advance(DAY);
  await page.reload();
  await openMembership(page);
  expect(chargesOf(sandbox, 'guest')).toEqual([...paid, paid[0]]);
});

test('who cancels is told what it takes, and loses just that', async () => {
  const { page, sandbox, clock } = await openApp({ as: 'premium', now, simulator });
  const member = demoUser(sandbox.marketplace.world, 'premium');
  await openMembership(page);
  await press(page, 'Pause or cancel membership');
  await pressInSheet(page, 'Cancel membership');
  await pressInSheet(page, 'No thanks, cancel');
  await page.getByRole('radio', { name: 'Signed up accidentally' }).click();
  await pressInSheet(page, 'Next');
  // The $63.50 named here is the member's credit, held as 6350 cents.
  await see(page, 'You will lose $63.50 in free credits if you cancel.');
  await pressInSheet(page, 'Confirm cancellation');
  await pressInSheet(page, 'Cancel and pay $10');
  await see(page, 'You canceled Lagunex Premium');
  // The $10 fee is entered as a booking charge of 1000 cents. The credit is still whole at this
  // point, as cancelling does not take it at once.
  expect([chargesOf(sandbox, 'premium'), member.credit]).toEqual([[['booking', 1000]], 6350]);

  // Twenty days on, the credit must be gone and no charge added, so the membership has run out
  // without renewing.
  await clock.advance(20 * DAY);
  await page.reload();
  await tab(page, 'Profile').click();
  await see(page, 'Stay warm with Premium');
  expect([chargesOf(sandbox, 'premium').length, member.credit]).toEqual([1, 0]);
});
