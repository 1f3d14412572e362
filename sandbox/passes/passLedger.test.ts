/*
 * Plays random runs of a guest who buys, books, changes, cancels and waits, and checks after each
 * step that the money adds up. One side of the check sums the ledger; the other works out from the
 * bookings and the paid months what the guest ought to have paid. Some steps also compare the
 * change in the ledger with the amount that the app announced beforehand. The steps share one
 * world, one clock and one Dice, so an added or moved draw changes everything that follows it in a
 * run.
 */
import { forgetCancellations } from '../../testing/forgetCancellations';
import { type LedgerEntry, ledgerOf, openHoldsOf } from '../booking/ledger';
import { settlePayment } from '../booking/paymentIntents';
import { type Booking, BookingStatus, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { demoUser, listingById } from '../data/lookups';
import { Dice } from '../data/seed/Dice';
import { DAY, dayText, HOUR, MINUTE } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { referralsOf } from '../referrals/Referral';
import { hostPassById } from './heldPasses';

const POOL = 1;
/**
 * Holds and releases move no money, so they count for nothing. A credit entry counts the other way
 * round: one of 500 lowers the sum by 500, and one of -500 raises it.
 */
const SIGNS: Record<LedgerEntry['kind'], number> = { charge: 1, refund: -1, credit: -1, hold: 0, release: 0 };
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
/**
 * For answers that give amounts in whole units of money. Rounding is needed because 19.99 * 100
 * gives 1998.9999999999998.
 */
const cents = (amount: number): Cents => Math.round(amount * 100);

/** The demo guest at the demo pool, with nobody else there and no pass yet. */
function openPool(dice: Dice) {
  // The marketplace reads this variable through its clock, so a step lets time pass by adding to
  // it.
  let now = Date.parse('2027-06-21T19:00:00Z');
  const marketplace = createMarketplace({ now: () => new Date(now) });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  guest.credit = 60_000;
  // A copy of the first list, from which the steps go on picking after changeCards has taken cards
  // away. Payments are therefore also tried with a card that the guest no longer has.
  const cards = [...guest.cards];
  const card = () => dice.pick(cards).id;
  forgetCancellations(world);
  for (const booking of world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
  Object.assign(listingById(world, POOL), { instantUpTo: dice.pick([0, 20]) });
  world.guestPasses = [];
  // No friend's first booking earns them anything meanwhile.
  referralsOf(world).length = 0;
  // Bookings from this index on belong to the run. That relies on new ones being appended and none
  // being removed.
  const seeded = world.bookings.length;
  const passIds = world.passes.filter(({ listingId }) => listingId === POOL).map(({ id }) => id);

  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  // Each query names its field "answer". A request without data gives an empty object, so steps
  // can read fields from a refusal and fall back to their defaults.
  async function send<Answer>(query: string, input: object = {}, as: DemoRole = 'guest'): Promise<Answer> {
    const asked = await ask<{ answer: Answer }>(marketplace, query, {
      token: tokens[as],
      variables: { input },
    });
    return asked.data?.answer ?? ({} as Answer);
  }
  const bookings = () => world.bookings.slice(seeded);
  // The current month of each pass and those before it. A month that was refunded on cancellation
  // drops out, and with it what was paid for it.
  const months = () =>
    world.guestPasses
      .flatMap((pass) => [pass, ...pass.pastMonths])
      .filter(({ cancellation }) => !cancellation?.isRefunded);
  const paidForMonths = () => sum(months().map(({ paid, creditsUsed }) => paid + creditsUsed));
  const pickAhead = () => {
    const ahead = bookings().filter(
      ({ status, start }) =>
        (status === BookingStatus.Pending || status === BookingStatus.Confirmed) && start.getTime() > now,
    );
    return ahead[0] && dice.pick(ahead);
  };

  /** In money and credits together. */
  const spent = (): Cents =>
    sum(
      ledgerOf(world)
        .filter(({ userId }) => userId === guest.id)
        .map(({ kind, amount }) => SIGNS[kind] * amount),
    );
  // With a total of 10000, credits of 2000 and a service fee of 1500, a paid booking costs 12000
  // and a forfeited one 10500. While it is pending it costs the 2000 alone, since the money is
  // only held. Forfeiture is looked at first, so it decides even where there is a refund too.
  const costOf = ({ price, status, refund, cancellation }: Booking): Cents => {
    const cost = price.total + price.credits;
    if (cancellation?.isForfeited) return cost - price.serviceFee;
    return refund ? 0 : isPaid({ status }) ? cost : status === BookingStatus.Pending ? price.credits : 0;
  };
  // Tells whose pass hours count as used: a request and a forfeited visit take theirs as a paid
  // visit does.
  const isSpent = ({ id, status, cancellation }: Booking) =>
    !gifts.has(id) && (isPaid({ status }) || status === BookingStatus.Pending || cancellation?.isForfeited);

  const askCharges = (guestPassId: number) =>
    send<{ activationChargeAmount?: number; cancelCharges?: number }>(
      `query ($input: GuestPassChargeInfoInput!) { answer: guestPassChargeInfoV2(input: $input) {
        ... on GuestPassChargeInfo { activationChargeAmount cancelCharges } } }`,
      { guestPassId },
    );

  /** Visits with a pass whose host has ended it, and paid it back. */
  const gifts = new Set<number>();
  const steps = {
    // Asks for the price first, then buys, and expects the ledger to grow by just that price.
    async buy() {
      const [passId, useCredits] = [dice.pick(passIds), dice.chance(0.3)];
      const lines = await send<{ totalPrice: { amount: Cents } }>(
        `{ answer: guestDisplayLineItemsForPass(passId: ${passId}, useCredits: ${useCredits}) {
          ... on GuestDisplayLineItemsForPassOutput { totalPrice { amount } } } }`,
      );
      const before = { spent: spent(), credit: guest.credit };
      const input = { passId, useCredits, paymentSourceId: card(), appleGooglePay: dice.chance(0.3) };
      const { __typename: type, clientSecret: secret } = await send<Record<string, string | undefined>>(
        `mutation ($input: PurchasePassInput!) { answer: purchasePass(input: $input) {
          __typename ... on PaymentIntentOutput { clientSecret } } }`,
        input,
      );
      if (secret && dice.chance(0.2)) now += 10 * MINUTE;
      // With a secret the purchase still waits for its payment, and without one the pass itself is
      // the answer. Approving the same payment a second time has to do nothing.
      const isPaidFor = secret ? settlePayment(marketplace, secret, 'approved') : type === 'GuestPass';
      if (secret) expect(settlePayment(marketplace, secret, 'approved')).toBe(false);
      // The price shown leaves out what credits pay, but spent() includes it. A total of 9000 with
      // 3000 taken from the credit has to add 12000 to the ledger, and a purchase that failed has
      // to add nothing.
      const shown = isPaidFor ? lines.totalPrice.amount + before.credit - guest.credit : 0;
      expect(spent() - before.spent).toBe(shown);
    },
    async book() {
      const held = world.guestPasses.findLast(({ end }) => end.getTime() > now);
      // Visits begin between 10:00 and 14:00 and last one to four hours, on a day counted seven
      // hours behind UTC. If no pass is held, guest_pass_id is undefined and the guest books
      // without one.
      const from = dice.between(10, 14);
      await send('mutation ($input: BookPoolInput!) { answer: bookPool(data: $input) { status } }', {
        pool_id: POOL,
        date: dayText(Math.floor((now - 7 * HOUR) / DAY) + dice.between(1, 20)),
        from: `${from}:00`,
        to: `${from + dice.between(1, 4)}:00`,
        adult_guests: dice.pick([2, 4, 12]),
        use_premium_amenities: dice.pick([[], ['5']]),
        payment_source_id: card(),
        useAward: dice.chance(0.2),
        ...dice.pick([{ guest_pass_id: held?.id }, { upsell_pass_id: dice.pick(passIds) }]),
      });
    },
    async change() {
      const booking = pickAhead();
      if (!booking) return;
      // The end moves along with the start and then by its own amount. For a visit of one hour, -1
      // asks for an end at its start; whatever the app answers, the balance has to hold.
      const later = dice.pick([0, 1, 24, -24]) * HOUR;
      await send('mutation ($input: EditBookingInput!) { answer: editBooking(data: $input) { status } }', {
        booking_id: booking.id,
        start_datetime: new Date(booking.start.getTime() + later),
        end_datetime: new Date(booking.end.getTime() + later + dice.pick([0, 1, 2, -1]) * HOUR),
        payment_source_id: card(),
      });
    },
    cancelBooking: () =>
      send(
        'mutation ($input: CancelReservationInput!) { answer: cancelReservation(data: $input) { status } }',
        {
          booking_id: pickAhead()?.id ?? 0,
          cancel_reason: '',
        },
      ),
    async cancelPass() {
      const held = world.guestPasses.at(-1);
      if (!held) return;
      const by = dice.pick<DemoRole>(['guest', 'guest', 'host']);
      const isRequest = bookings().some(
        ({ id, status }) => id === held.trialBookingId && status === BookingStatus.Pending,
      );
      const { cancelCharges = 0 } = await askCharges(held.id);
      // Read before the request goes out, because the check needs the state in which the pass was
      // when somebody cancelled it.
      const [before, paidBefore, { state, trialBookingId }] = [spent(), paidForMonths(), { ...held }];
      const { succeeded } = await send<{ succeeded?: boolean }>(
        'mutation ($input: CancelPassInput!) { answer: cancelPass(input: $input) { ... on MutationResult { succeeded } } }',
        { guestPassId: held.id, paymentSourceId: card() },
        by,
      );
      // Visits with a pass that its host has ended no longer count as hours used or as cheap
      // visits, since its months may be paid back.
      if (succeeded && by === 'host')
        for (const { id, guestPassId } of bookings())
          if (guestPassId === held.id || id === trialBookingId) gifts.add(id);
      // A guest who turns down a pending pass, once its first booking is no longer a request, pays
      // the announced charge. Otherwise the ledger moves as the paid months do: a refunded month
      // of 9000 gives -9000, and a refused cancellation 0.
      const isTurnedDown = succeeded && state === 'PENDING' && by === 'guest' && !isRequest;
      expect(spent() - before).toBe(isTurnedDown ? cents(cancelCharges) : paidForMonths() - paidBefore);
    },
    async repair() {
      const due = world.guestPasses.find(({ state }) => state === 'ACTIVATION_FAILED');
      if (!due) return;
      const { activationChargeAmount = 0 } = await askCharges(due.id);
      const before = spent();
      const { id } = await send<{ id?: string }>(
        `mutation ($input: UpdateGuestPassV2PaymentInput!) { answer: guestPassV2UpdatePayment(input: $input) {
          ... on GuestPass { id } } }`,
        { guestPassId: due.id, paymentSourceId: card() },
      );
      // An answer without an id means that the payment failed, and then nothing may have been
      // charged.
      expect(spent() - before).toBe(id ? cents(activationChargeAmount) : 0);
    },
    async changeCards() {
      guest.cards = dice.pick([cards, cards.slice(1), []]);
    },
    async wait() {
      now += dice.pick([HOUR, DAY, 3 * DAY, 10 * DAY, 31 * DAY]);
      // Sends a request at the new time, before the balance is looked at again.
      await send('{ answer: meQuery { id } }');
    },
  };

  return {
    steps,
    // What the run shows, in the same shape as owed(), so that one comparison covers the sum,
    // visits that kept a pass's price without the pass, and hours beyond those of the paid months.
    found: () => ({
      spent: spent(),
      // Whoever has turned a pass down, or could not pay for it, has paid the full price of its visit.
      cheapVisits: bookings().filter(
        ({ id, status, price }) =>
          isPaid({ status }) &&
          price.cuts.some(({ kind }) => kind === 'upsell') &&
          !gifts.has(id) &&
          !world.guestPasses.some(
            ({ state, pastMonths, trialBookingId }) =>
              (trialBookingId === id && state !== 'ACTIVATION_FAILED') ||
              pastMonths.some((month) => month.trialBookingId === id),
          ),
      ),
      hasFreeHours:
        sum(bookings().map((booking) => (isSpent(booking) ? (booking.passHours ?? 0) : 0))) >
        sum(months().map(({ passId }) => hostPassById(world, passId).hoursPerMonth)),
    }),
    owed: () => ({
      spent: sum(bookings().map(costOf)) + paidForMonths(),
      cheapVisits: [],
      hasFreeHours: false,
    }),
    // Sixty days on, no booking of the run may still have money on hold.
    async openHoldsInTheEnd() {
      now += 60 * DAY;
      await send('{ answer: meQuery { id } }');
      return bookings().flatMap(({ id }) => openHoldsOf(world, id));
    },
  };
}

test.each(Array.from({ length: 20 }, (_, index) => index + 1))(
  'whatever becomes of a pass, its guest has paid for what they have (%i)',
  async (seed) => {
    const dice = new Dice(seed);
    const { steps, found, owed, openHoldsInTheEnd } = openPool(dice);
    // Every other guest only begins passes with bookings.
    const names = (Object.keys(steps) as (keyof typeof steps)[]).filter((step) => step !== 'buy' || seed % 2);
    // Stands on both sides of the comparison, so it never causes a failure but shows the steps
    // that led to one.
    const taken: string[] = [];
    for (let count = 0; count < 50; count++) {
      // Booking has three of the ten entries with an odd seed, and three of nine with an even one,
      // where buying is left out.
      const step = dice.pick([...names, 'book', 'book'] as const);
      taken.push(step);
      await steps[step]();
      expect({ taken, ...found() }).toEqual({ taken, ...owed() });
    }
    expect(await openHoldsInTheEnd()).toEqual([]);
  },
);
