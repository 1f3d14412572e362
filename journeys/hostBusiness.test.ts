/*
 * Takes a promo code from the host's phone to a guest's payment, by two ways: as a deal on the
 * listing, and as a message to fans. Both tests run host and guest against one sandbox with the
 * pool's passes paused, so that the checkout sells plain hours. Prices on the buttons are compared
 * with the charges in the sandbox's ledger. The first test then returns to the host to follow the
 * use of the code and the earnings.
 */
import { ledgerOf } from '../sandbox/booking/ledger';
import type { Sandbox } from '../sandbox/startSandbox';
import { clearDiary } from './support/clearDiary';
import { goOnToCheckout, goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { fill, press, see, tab } from './support/see';

const now = '2031-07-02T10:00-07:00';
const MONDAY = 'Monday, July 7, 2031';
const POOL = 1;
/** Three hours at $60, with the guest's fee of a tenth, in cents. */
const LIST_PRICE = 19_800;

/**
 * Both tests spread this into openApp. The stored state makes the app start in the host's view
 * with the Pro tab, which both of them press.
 */
const asHost = {
  as: 'host',
  now,
  storage: { 'app-store': { appView: 'host', onboardingV2: true, proTab: true } },
} as const;

/** So that guests are offered nothing but hours. */
function pausePasses({ marketplace: { world } }: Sandbox) {
  // Changes the world in place and leaves the passes of other listings as they are.
  for (const pass of world.passes) if (pass.listingId === POOL) pass.state = 'INACTIVE';
}

/**
 * Keeps the amounts of charges, in cents, and drops every other kind of entry. Comparing the whole
 * list with a single amount therefore also proves that nothing was charged twice.
 */
const charges = ({ marketplace: { world } }: Sandbox) =>
  ledgerOf(world).flatMap(({ kind, amount }) => (kind === 'charge' ? [amount] : []));

test("a guest finds a host's new code among the deals and pays less, and the host sees both the use and the money", async () => {
  const {
    page: host,
    sandbox,
    clock,
    openPhone,
  } = await openApp({
    ...asHost,
    before(opened) {
      clearDiary(opened);
      // The test begins by reading an Earnings tab with nothing in it, so the passes that guests
      // hold are removed as well.
      opened.marketplace.world.guestPasses = [];
      pausePasses(opened);
    },
  });
  await tab(host, 'Earnings').click();
  await see(host, 'Your first earnings will show up here.');
  await tab(host, 'Pro').click();
  await host.getByRole('radio', { name: 'Promote' }).click();
  await press(host, /^Post a deal/);
  await press(host, 'Get started');
  await press(host, 'Create new promo code');
  await fill(host, 'Code name', 'SPLASH20');
  await press(host, /^Discount amount/);
  await host.getByText('20% discount').click();
  await press(host, 'Done');
  await fill(host, 'Redemption limit', '10');
  await press(host, 'Save code');
  await fill(
    host,
    'Add a short message that will appear to guests on your listing',
    'The water is warm again!',
  );
  await press(host, 'Done');
  await see(host, 'Your promo has been added to your listing');
  await press(host, 'Close');

  const guest = await openPhone({ as: 'guest', simulator: { pushPermission: 'authorized' } });
  await tab(guest, 'Explore').click();
  await press(guest, /^Change search/);
  await press(guest, /^Show \d+ \w+$/);
  await guest.getByRole('checkbox', { name: 'Deals' }).click();
  // The end of the pattern matters: the pool's card itself has to carry the discount, not just
  // appear in the filtered list.
  await press(guest, /^Olive Grove Saltwater Pool, .*Extra 20% OFF$/);
  await see(guest, 'The water is warm again!');
  await goOnToCheckout(guest, MONDAY);
  // The host typed SPLASH20, and the guest meets it as H-SPLASH20. It is applied without being
  // typed in, unlike in the test below.
  await see(guest, 'H-SPLASH20 applied!');
  // 20% off $198.00 leaves $158.40, which the ledger holds as 15,840 cents.
  await press(guest, 'Confirm and pay • $158.40');
  await see(guest, /officially yours!$/);
  expect(charges(sandbox)).toEqual([LIST_PRICE * 0.8]);

  await press(host, /^Create a promo code/);
  // One use out of the limit of 10 that was filled in above.
  await see(host, /^1\/10 redemptions/);
  await press(host, 'Go back');
  await tab(host, 'Earnings').click();
  await press(host, 'See transactions');
  await host.getByRole('tab', { name: 'Upcoming' }).click();
  // The hours cost $144 after the discount (180 × 0.8), and $122.40 is 85% of that.
  await see(host, '$122.40');
  // The booking is for this day. By half past twelve the same sum must have moved from Upcoming to
  // Completed.
  await clock.advanceTo('2031-07-07T12:30-07:00');
  await host.getByRole('tab', { name: 'Completed' }).click();
  await see(host, '$122.40');
  await host.getByRole('tab', { name: 'Insights' }).click();
  // The chart's label leaves out the cents, so $122.40 is read as $122.
  await press(host, '2031, $122');
  await press(host, 'Go back');
  await see(host, '$122.40');
});

test('a host writes to the fans of a listing, and one of them books with the code', async () => {
  const { page: host, sandbox, openPhone } = await openApp({ ...asHost, before: pausePasses });
  await tab(host, 'Pro').click();
  await press(host, 'Message my fans');
  await press(host, 'Got it');
  await press(host, 'Continue');
  // This code is already there for the host to choose, so the test creates none.
  await host.getByRole('checkbox', { name: /^H-SUNNY15/ }).click();
  await fill(host, 'Your message', 'Come back for a swim!');
  await press(host, 'Send message');
  await see(host, 'Fans message sent');

  const guest = await openPhone({ as: 'guest', simulator: { pushPermission: 'authorized' } });
  await tab(guest, 'Chat').click();
  await press(guest, /Daniel Okafor.*Come back for a swim!/);
  await see(guest, /^Use promocode "H-SUNNY15" to get 15% off/);
  await goToCheckout(guest, POOL, MONDAY);
  await press(guest, 'Add Promo Code?');
  // The message only names the code, so the guest has to type it at the checkout.
  await fill(guest, 'Promo Code', 'H-SUNNY15');
  await press(guest, 'Apply');
  // 15% off $198.00 leaves $168.30.
  await press(guest, 'Confirm and pay • $168.30');
  await see(guest, /officially yours!$/);
  expect(charges(sandbox)).toEqual([LIST_PRICE * 0.85]);
});
