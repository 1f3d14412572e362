/*
 * Plays the life of a guest's pass through a shop: purchase, renewal, repair, change of terms and
 * cancellation. Each test opens its own shop, moves its clock with `wait` where time matters, and
 * acts through the same calls as a guest. The results are checked from two sides, by what the
 * guest is shown and by what `movements` or the ledger says was paid. What was shown has to be
 * read before the action, since the action changes it.
 */
import { type Held, openPassShop } from '../../testing/openPassShop';
import { ledgerOf } from '../booking/ledger';
import { settlePayment } from '../booking/paymentIntents';
import { type Booking, BookingStatus } from '../data/Booking';
import type { GuestPassState } from '../data/Pass';
import { DAY, MINUTE } from '../data/time';
import { messagesOf } from '../messages/Message';
import { saveHourBundles } from './saveHourBundles';

/**
 * Prices in the guest's view are in whole units with decimals, movements in cents. Rounding is
 * needed because 19.99 * 100 comes out just below 1999.
 */
const cents = (amount: number) => Math.round(amount * 100);
/** What the app names before a pass is bought again. */
const shownPrice = ({ monthlyPriceWithFees, pass }: Held) =>
  cents((monthlyPriceWithFees * (100 - pass.discount)) / 100);

test('a pass renews by itself, charged once a month, and its hours roll over for three months', async () => {
  const { world, find, wait, movements, history, guest, buyAgain } = openPassShop('passholder');
  const { id, price, hoursLeft, pass } = await find(({ state }) => state === 'PAID');
  const month = ['charge', cents(price)];
  // A function, so that later calls also count the charges made since.
  const charged = () => movements().filter(([, amount]) => amount === month[1]);

  wait(5 * 30 * DAY);
  const renewed = await find((held) => held.id === id);
  // The present month and the three that roll over make four: at 8 hours a month that is 32,
  // although five renewals have added 40.
  expect([renewed.state, renewed.hoursLeft]).toEqual(['PAID', 4 * pass.hoursPerMonth]);
  expect(hoursLeft).toBeLessThan(pass.hoursPerMonth);
  expect(charged()).toEqual(Array(5).fill(month));
  const months = await history(id);
  // Six months stand against five charges, because the month that the pass began with was paid for
  // before these movements.
  expect(months).toEqual(Array(6).fill({ id: expect.any(String), price }));
  // `expect.any(String)` would accept the same id six times, so the set proves that they differ.
  expect(new Set(months.map((each) => each.id)).size).toBe(6);

  const [card, other] = guest.cards;
  // This changes the guest's own card in place; from here on, charges to it are declined.
  Object.assign(card ?? {}, { last4: '0341' });
  wait(60 * DAY);
  const failed = await find((held) => held.id === id);
  // The count is still five: a renewal that fails leaves no charge behind.
  expect([failed.state, charged().length]).toEqual(['RENEWAL_FAILED', 5]);
  expect(messagesOf(world).some(({ text }) => text.includes("couldn't be renewed"))).toBe(true);
  expect((await buyAgain({ passId: pass.id, paymentSourceId: card?.id })).message).toMatch(/declined/);
  // Buying again with a working card revives the same pass, with the same id, instead of adding a
  // second one.
  expect(await buyAgain({ passId: pass.id, paymentSourceId: other?.id })).toMatchObject({
    id,
    state: 'PAID',
  });
  // One charge more, though 60 days have gone by: the time without a paid pass is not collected
  // afterwards.
  expect(charged()).toHaveLength(6);
});

test.each<GuestPassState>(['CANCELED', 'PAYMENT_FAILED', 'RENEWAL_FAILED', 'ACTIVATION_FAILED'])(
  'a pass in the state %s is put right for the price that was shown, once',
  async (state) => {
    const { find, guest, buyAgain, changeCard, chargeInfo, movements } = openPassShop('passholder');
    const held = await find((each) => each.state === state);
    const { id, pass } = held;
    const paymentSourceId = guest.cards[0]?.id;
    // Only a failed activation is repaired by changing the card, which collects the amount that is
    // due. The other states need a new purchase of the same pass.
    const isDue = state === 'ACTIVATION_FAILED';
    // Read before the repair, which would change both the amount due and the pass's price data.
    const shown = isDue ? cents((await chargeInfo(id)).activationChargeAmount) : shownPrice(held);
    const repair = () =>
      isDue
        ? changeCard({ guestPassId: id, paymentSourceId })
        : buyAgain({ passId: pass.id, paymentSourceId, useCredits: false });

    const repaired = await repair();
    expect(repaired).toMatchObject({ id, state: 'PAID' });
    // A month, besides the days that are paid for already.
    if (state === 'CANCELED') {
      expect(Date.parse(repaired.end) - Date.parse(held.end)).toBe(31 * DAY);
      // It would end them as well.
      expect((await chargeInfo(id)).cancelEligible).toBe(false);
    }
    // Changing the card again is allowed and simply has nothing left to collect, while buying
    // again is refused with a message.
    expect((await repair()).message).toEqual(
      isDue ? undefined : expect.stringMatching(/already have a pass/),
    );
    // Both attempts lie before this check, so a single movement shows that the second one took
    // nothing.
    expect(movements()).toEqual([['charge', shown]]);
  },
);

describe('a payment that is confirmed on the phone', () => {
  // Starts a purchase that waits for confirmation and hands its secret to the test. `before` is
  // counted after that purchase has begun, so a later `before + 1` means that the pending pass was
  // not in the guest's list yet.
  async function open(input: object = {}) {
    const shop = openPassShop('guest');
    const { world, guest, buy, marketplace } = shop;
    Object.assign(guest.cards[0] ?? {}, { last4: '3184' });
    const passId = world.passes.find(({ listingId, name }) => listingId === 1 && name === 'VIP')?.id;
    // `input` comes last so that a case can replace the card, as the one with 'google-pay' does.
    const purchase = { passId, paymentSourceId: guest.cards[0]?.id, useCredits: true, ...input };
    const settle = (secret: string, outcome: 'approved' | 'declined') =>
      settlePayment(marketplace, secret, outcome);
    return { ...shop, purchase, settle, first: await buy(purchase), before: (await shop.passes()).length };
  }

  test.each([{}, { appleGooglePay: true, paymentSourceId: 'google-pay' }])(
    'takes money and credits only then, and once (%j)',
    async (way) => {
      const { first, settle, movements, guest, passes, before, buyAgain, purchase } = await open(way);
      expect(first).toMatchObject({ guestPass: { state: 'PENDING', isActive: false } });
      // While the payment is pending, neither money nor credits have moved: the 2500 are still the
      // guest's.
      expect([movements(), guest.credit]).toEqual([[], 2500]);
      expect((await buyAgain(purchase)).message).toMatch(/choose|Choose/);

      // The same secret is approved twice, in this order. Only the first settles anything, so a
      // repeated confirmation cannot charge twice.
      expect([settle(first.clientSecret, 'approved'), settle(first.clientSecret, 'approved')]).toEqual([
        true,
        false,
      ]);
      const held = await passes();
      expect(held).toHaveLength(before + 1);
      const bought = held.find(({ id }) => id === first.guestPass.id);
      expect([bought?.state, guest.credit]).toEqual(['PAID', 0]);
      // Credits are booked first and as a negative amount, as they leave the guest's balance; the
      // card pays what is left, which is also what `pricePaid` shows.
      expect(movements()).toEqual([
        ['credit', -2500],
        ['charge', bought?.pricePaid.amount],
      ]);
    },
  );

  // Each case lets something happen between the purchase and its approval. In the last one the
  // purchase counted on 2500 of credit, of which 100 are left, so the approval can no longer be
  // carried out as agreed.
  test.each<[string, (opened: Awaited<ReturnType<typeof open>>) => unknown]>([
    ['is declined', ({ settle, first }) => settle(first.clientSecret, 'declined')],
    ['comes too late', ({ wait }) => wait(10 * MINUTE)],
    ['was replaced by another', ({ buy, purchase }) => buy(purchase)],
    ['counts on credits that are gone', ({ guest }) => Object.assign(guest, { credit: 100 })],
  ])('leaves nothing if it %s', async (_what, happen) => {
    const opened = await open();
    await happen(opened);
    // The approval must be turned down whichever event came first, and with it both the charge and
    // the new pass.
    expect(opened.settle(opened.first.clientSecret, 'approved')).toBe(false);
    expect([opened.movements(), (await opened.passes()).length]).toEqual([[], opened.before]);
  });
});

test('nobody renews terms that they have not seen', async () => {
  const { find, setAutoRenew, wait, world, marketplace } = openPassShop('passholder');
  // A `renewPass` with another id means that the next month would run on other terms than the
  // present one.
  const isChanged = ({ renewPass, pass }: Held) => !!renewPass && renewPass.id !== pass.id;
  const { id: guestPassId, pass, renewPass, autoRenewState } = await find(isChanged);
  expect(autoRenewState).toBe('DISABLED');
  // The id says which terms the guest accepts, so leaving it out, or naming the present pass, is
  // no consent to new ones.
  const turnOn = (passId?: string) => setAutoRenew({ guestPassId, passId, isAutoRenew: true });
  for (const passId of [undefined, pass.id]) expect((await turnOn(passId)).message).toMatch(/new terms/);
  // Consent counts for the next month only: until then the pass keeps the terms that it was bought
  // with.
  expect(await turnOn(renewPass?.id)).toMatchObject({ autoRenewState: 'ENABLED', pass: { id: pass.id } });

  // The host thinks again: what was accepted is no longer on sale.
  const latest = world.passes.find(({ id }) => id === Number(renewPass?.id));
  const host = world.users.find(
    ({ id }) => id === world.listings.find((listing) => listing.id === latest?.listingId)?.hostId,
  );
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  // Bundles are told apart by their hours, so the same hours with another saving replace the terms
  // just accepted instead of standing beside them.
  const tiers = [{ hours: latest?.hoursPerMonth ?? 0, enabled: true, percentageSavings: 60 }];
  // The context belongs to nobody signed in, so the host is put in as its viewer to be allowed to
  // save.
  const saved = saveHourBundles(
    { listingId: latest?.listingId ?? 0, type: 'FIXED_HOURS', tiers },
    { ...context, viewer: host },
  );
  expect(saved).toMatchObject({ numberOfAffectedGuests: 1 });
  // Fetched again because the `renewPass` from above still names the terms that have just been
  // replaced.
  const held = await find(({ id }) => id === guestPassId);
  expect(held.autoRenewState).toBe('DISABLED');
  expect((await turnOn(renewPass?.id)).message).toMatch(/new terms/);
  await turnOn(held.renewPass?.id);
  // Long enough to pass the end of the month, when the renewal moves the pass to the terms
  // accepted last.
  wait(30 * DAY);
  expect(await find(({ id }) => id === guestPassId)).toMatchObject({
    state: 'PAID',
    pass: held.renewPass,
  });

  const gone = await openPassShop('passholder').find(({ renewAvailable }) => !renewAvailable);
  expect((await setAutoRenew({ guestPassId: gone.id, isAutoRenew: true })).message).toBeTruthy();
});

test('a refund goes to the card that has paid, whatever pays from now on', async () => {
  const { find, cancel, changeCard, guest, world } = openPassShop('passholder');
  const { id } = await find(({ bookingStats }) => bookingStats.guestCanCancel);
  const [paying, other] = guest.cards;
  // The card is changed before the cancellation, so the pass then names another card than the one
  // that was charged.
  await changeCard({ guestPassId: id, paymentSourceId: other?.id });
  await cancel(id);
  // The ledger is used here because `movements` gives only kind and amount, not the card.
  expect(ledgerOf(world).at(-1)).toMatchObject({ kind: 'refund', paidWith: paying?.id });
});

test('a visit that was cancelled too late counts as a use: the pass is not refunded', async () => {
  const { find, cancel, guest, movements, world } = openPassShop('passholder');
  const { id } = await find(({ bookingStats }) => bookingStats.guestCanCancel);
  const visit = world.bookings.find(({ guestId }) => guestId === guest.id);
  if (!visit) throw new Error('The guest has booked nothing.');
  // Turns an existing booking into a forfeited visit of this pass. The pass id and the 2 hours are
  // both needed: `isPaidWith` ignores a booking that takes no hours.
  Object.assign(visit, {
    guestPassId: Number(id),
    passHours: 2,
    createdAt: new Date('2027-06-16T19:00:00Z'),
    end: new Date('2027-06-17T19:00:00Z'),
    status: BookingStatus.Cancelled,
    cancellation: { by: 'guest', at: visit.start, reason: '', isForfeited: true },
  } satisfies Partial<Booking>);
  // The cancellation itself still succeeds; only the refund is withheld, as the empty movements
  // show.
  expect(await cancel(id)).toEqual({ succeeded: true });
  expect(movements()).toEqual([]);
});

test('a cancellation does what was told before, and once', async () => {
  const { passes, cancel, chargeInfo, movements, guest } = openPassShop('passholder');
  // The number is copied now, since `guest.credit` changes during the loop.
  const { credit } = guest;
  for (const held of await passes()) {
    const { id, state, pricePaid, creditsUsed, hoursLeft, bookingStats } = held;
    const told = await chargeInfo(id);
    // Taken before the attempt with an unknown card, so anything which that refused attempt moved
    // would show up in `moved`.
    const before = movements().length;
    if (told.cancelCharges > 0) expect((await cancel(id, { paymentSourceId: 'none' })).message).toBeTruthy();
    const answer = await cancel(id, { paymentSourceId: guest.cards[0]?.id });
    const moved = movements().slice(before);
    // Where the guest was told of an obstacle, or the activation failed, cancelling must be
    // refused and move nothing.
    if (told.message || state === 'ACTIVATION_FAILED') {
      expect([answer.succeeded, moved]).toEqual([undefined, []]);
      continue;
    }
    expect(answer).toEqual({ succeeded: true });
    const after = (await passes()).find((each) => each.id === id);
    expect(after).toMatchObject({ state: 'CANCELED', hoursLeft: told.cancelHoursForfeited });
    // Three outcomes are possible: a fee is charged, credits and card money go back, or nothing
    // moves and the hours forfeited are those that were left.
    if (told.cancelCharges > 0) expect(moved).toEqual([['charge', cents(told.cancelCharges)]]);
    else if (bookingStats.guestCanCancel)
      expect(moved.filter(([, amount]) => amount !== 0)).toEqual([
        ...(creditsUsed > 0 ? [['credit', creditsUsed]] : []),
        ['refund', pricePaid.amount],
      ]);
    else expect([moved, told.cancelHoursForfeited]).toEqual([[], hoursLeft]);
    expect((await cancel(id)).message).toMatch(/already been canceled/);
  }
  // Over all the passes, 2000 of spent credits come back, and the refused second cancellations add
  // nothing.
  expect(guest.credit).toBe(credit + 2000);
});
