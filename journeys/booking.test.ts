/*
 * Books pools in the ways that differ in payment: at once, on request, with a declined card and
 * with a cancelled wallet. Each test reads the price off the button before pressing it, then
 * compares it with the sandbox's ledger. That catches a wrong amount, a second charge, and money
 * taken for an attempt that failed.
 */
import type { Page } from 'playwright-core';
import { ledgerOf } from '../sandbox/booking/ledger';
import { BookingStatus } from '../sandbox/data/Booking';
import { demoAccounts } from '../sandbox/demoAccounts';
import { messagesOf } from '../sandbox/messages/Message';
import type { Sandbox } from '../sandbox/startSandbox';
import { findInList } from './support/findInList';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { payWithNewCard } from './support/payWithNewCard';
import { fill, press, see, tab } from './support/see';
import { enterNumber, enterTextedCode } from './support/signIn';

const now = '2031-07-02T10:00-07:00';
const FRIDAY = 'Friday, July 4, 2031';
/**
 * `as const` keeps the permission a literal type; as a plain string it wouldn't fit the
 * simulator's options.
 */
const simulator = { pushPermission: 'authorized' } as const;

/** Confirms parties of up to ten at once. */
const INSTANT_POOL = { id: 5, title: 'Saltwater Garden Pool' };
/** Its host is always asked. */
const ASKING_POOL = { id: 38 };

/** Can be saved, and is declined whenever it is charged. */
const DECLINED_CARD = '4000 0000 0000 0341';

/** Presses the button that pays, and gives what it said it would take, in cents. */
async function pay(page: Page, label: string) {
  // The label becomes part of a pattern, so it mustn't hold characters that are special there.
  const button = page.getByRole('button', { name: new RegExp(`^${label} • \\$`) });
  // Must be read before the press, after which the button may be gone. `$165.00` becomes 165 and
  // then 16500. Rounding is needed because 19.99 * 100 gives 1998.9999999999998.
  const cents = Math.round(Number((await button.textContent())?.replace(/[^\d.]/g, '')) * 100);
  await button.click();
  return cents;
}

const lastBooking = ({ marketplace: { world } }: Sandbox) => world.bookings.at(-1);
/**
 * Keeps only kind and amount, in the ledger's order. Tests compare the whole list, so an entry too
 * many fails them as surely as a missing one.
 */
const moneyOf = ({ marketplace: { world } }: Sandbox) =>
  ledgerOf(world).map(({ kind, amount }) => [kind, amount]);

test('a visitor finds a pool, signs in on the way, and pays just what the button said', async () => {
  const { page, sandbox } = await openApp({
    now,
    simulator,
    // Runs before the app opens, so the first screen already belongs to this group. The test then
    // picks a start and an end separately, 10:00 AM and 1:00 PM.
    before: ({ marketplace }) => marketplace.setGroup('booking_timeslots_control'),
  });
  await press(page, 'Close and browse as a guest');
  await tab(page, 'Explore').click();
  await see(page, /^Showing \d+ \w+$/);
  const list = page.getByTestId('results-list');
  // The comma ends the title, so a longer title that begins alike doesn't match.
  const card = list.getByRole('button', { name: new RegExp(`^${INSTANT_POOL.title}, `) }).first();
  await findInList(list, card);
  await card.click();

  await press(page, 'Continue');
  // Signing in interrupts the booking, which must go on from the same pool afterwards: the next
  // press is already the day.
  await enterNumber(page, demoAccounts.guest.phone);
  await enterTextedCode(page);
  await press(page, FRIDAY);
  await press(page, '10:00 AM');
  await press(page, '1:00 PM');
  await press(page, 'Continue');
  await see(page, 'Add amenities');
  await press(page, 'Continue');

  const price = await pay(page, 'Confirm and pay');
  await see(page, /officially yours!$/);
  expect(moneyOf(sandbox)).toEqual([['charge', price]]);
  expect(lastBooking(sandbox)).toMatchObject({
    listingId: INSTANT_POOL.id,
    status: BookingStatus.Confirmed,
    start: new Date('2031-07-04T10:00-07:00'),
    end: new Date('2031-07-04T13:00-07:00'),
    party: { adults: 2 },
  });
});

test('a request goes out with its message, and is charged when the host says yes', async () => {
  const { page, sandbox, clock } = await openApp({ as: 'guest', now, simulator });
  await goToCheckout(page, ASKING_POOL.id, FRIDAY);
  await page.getByRole('radio', { name: 'Friend hangout' }).click();
  await fill(page, 'Message to the host', 'Hi! Four lanes each, promised.');
  await press(page, 'Continue');

  const price = await pay(page, 'Send request');
  await see(page, /^Request sent/);
  const { world } = sandbox.marketplace;
  expect(messagesOf(world).at(-1)?.text).toBe('Hi! Four lanes each, promised.');
  // Until the host answers, the amount is only held, not charged.
  expect(moneyOf(sandbox)).toEqual([['hold', price]]);

  // The host's answer comes with the sandbox's clock, so a minute is skipped instead of waited
  // for. The reload then opens the app afresh.
  await clock.advance(60_000);
  await page.reload();
  await tab(page, 'Explore').waitFor();
  // Looks for the charge among the entries, because the hold may still be listed beside it.
  expect(moneyOf(sandbox)).toContainEqual(['charge', price]);
  expect(lastBooking(sandbox)?.status).toBe(BookingStatus.Confirmed);
});

test('a declined card costs nothing, and a new one pays', async () => {
  const { page, sandbox } = await openApp({ as: 'guest', now, simulator });
  await goToCheckout(page, INSTANT_POOL.id, FRIDAY);
  await payWithNewCard(page, 'Visa ending in 4242', DECLINED_CARD);
  await pay(page, 'Confirm and pay');
  await see(page, 'Your card was declined.');
  // An empty ledger: the refused attempt left neither a hold nor a charge.
  expect(moneyOf(sandbox)).toEqual([]);

  // The declined card was saved all the same and is now the chosen one, so its name is on the
  // button that opens the choice.
  await payWithNewCard(page, 'Visa ending in 0341', '6011 1111 1111 1117');
  const price = await pay(page, 'Confirm and pay');
  await see(page, /officially yours!$/);
  expect(moneyOf(sandbox)).toEqual([['charge', price]]);
});

test('a cancelled wallet payment leaves the hours free for another try', async () => {
  const { page, sandbox } = await openApp({
    as: 'guest',
    now,
    simulator: { ...simulator, walletAnswer: 'cancel' },
  });
  await goToCheckout(page, INSTANT_POOL.id, FRIDAY);
  await press(page, 'Visa ending in 4242');
  await page.getByRole('radio', { name: 'Google Pay' }).click();
  await press(page, 'Set payment method');
  await press(page, 'Pay with Google Pay');
  await see(page, 'Error using Google Pay');

  // Google Pay is still the chosen method after the cancelled attempt, so the way to the other
  // methods now bears its name.
  await press(page, 'Google Pay');
  await page.getByRole('radio', { name: /^Visa/ }).click();
  await press(page, 'Set payment method');
  const price = await pay(page, 'Confirm and pay');
  await see(page, /officially yours!$/);
  // The same pool and day could be booked again, and the one charge is that of the card.
  expect(moneyOf(sandbox)).toEqual([['charge', price]]);
});
