/*
 * One journey takes a person without an account from signing up to a cancelled booking, without a
 * break in between. Helpers do the sign-up, the card and the cancellation, and the steps between
 * them go through the booking screens and the chat. The pool is chosen before the name is given,
 * and the booking goes on from there. At the end the ledger must hold the amounts that the screens
 * named.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import { cancelForCash } from './support/cancelForCash';
import { openApp } from './support/openApp';
import { payWithNewCard } from './support/payWithNewCard';
import { fill, press, see } from './support/see';
import { introduceOneself, signUpByPhone } from './support/signIn';

test('a newcomer signs up, finds a pool on Home, books it, writes with the host, and cancels', async () => {
  const { page, sandbox } = await openApp({
    now: '2031-07-02T10:00-07:00',
    simulator: { pushPermission: 'authorized' },
  });
  await signUpByPhone(page);

  await press(page, /^Little Island Escape, /);
  await press(page, 'Continue');
  await introduceOneself(page);

  await press(page, 'Saturday, July 5, 2031');
  await page.getByRole('radio', { name: '9:00 AM — 12:00 PM' }).click();
  await press(page, 'Continue');
  await press(page, 'Increase Adults');
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  await press(page, 'Continue');
  await payWithNewCard(page, 'Add a payment method', '4242 4242 4242 4242');
  await press(page, 'Confirm and pay • $165.00');
  await see(page, /officially yours!$/);
  await press(page, 'Invite later');
  await see(page, 'Some quick reminders');
  await press(page, 'Got it');

  await press(page, 'Send message');
  await fill(page, 'Message', 'Is there shade for my grandmother?');
  await press(page, 'Send');
  await see(page, 'By late afternoon, most of it is in the shade.');
  await press(page, 'Go back');

  await cancelForCash(page);
  await see(page, 'A total of $150.00 will be refunded in cash and $15.00 in credits immediately.');
  await press(page, 'Done');
  await see(page, 'This booking was cancelled');
  // The ledger counts in cents and keeps its order, so both are checked here. The charge of 16500
  // is the $165.00 on the button, and the refund of 15000 and the credit of 1500 add up to it
  // again. An entry too many, such as a second charge, would fail the comparison.
  const money = ledgerOf(sandbox.marketplace.world).map(({ kind, amount }) => [kind, amount]);
  expect(money).toEqual([
    ['charge', 16500],
    ['refund', 15000],
    ['credit', 1500],
  ]);
});
