/*
 * Plays random histories of one booking through the marketplace's API and checks that the money
 * adds up after each step. `openMarket` sets up the world, its clock and the two signed-in sides;
 * `begin` books a visit and returns the steps and endings that can follow. What the ledger, the
 * guest's credits and their pass show is compared with what the booking's own fields call for. One
 * `Dice` makes the choices throughout, so an added or reordered draw changes the history that a
 * seed stands for.
 */
import { type Booking, BookingStatus, isPaid } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { Dice } from '../data/seed/Dice';
import { DAY, HOUR, MINUTE, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { referralsOf } from '../referrals/Referral';
import { type LedgerEntry, ledgerOf, openHoldsOf } from './ledger';
import { confirmBooking } from './moveBooking';
import { settlePayment } from './paymentIntents';
import { lostLifeguard } from './services';

// Monday noon in Los Angeles.
const NOON = new Date('2027-06-21T19:00:00Z');
const POOL = 1;
/**
 * These ids are sent as payment sources and are also looked up as `paidWith` in the ledger, so
 * both uses have to agree.
 */
const CARDS = ['card_1_visa', 'card_1_mc'];
/**
 * A guest who already holds a pass and one who buys it along with the visit both get this one.
 */
const PASS = 2;

/**
 * `send` builds its mutation from this table: the key is the field, the value its input type. A
 * new mutation has to be entered here first.
 */
const INPUTS = {
  bookPool: 'BookPoolInput',
  editBooking: 'EditBookingInput',
  approveReservation: 'ReservationInput',
  approveEditReservation: 'ApproveEditReservationInput',
  declineEditReservation: 'DeclineEditReservationTypeInput',
  cancelEditReservationRequest: 'CancelEditReservationRequestInput',
  cancelReservation: 'CancelReservationInput',
  selectHostCancellationCompensation: 'SelectHostCancellationCompensationInput',
};

type Answer = { status: string; payment_client_secret?: string | null };

/** The demo guest and the demo host, who does not always have to be asked, and nobody else at the pool. */
function openMarket(dice: Dice) {
  // The marketplace reads this variable through its closure, so assigning to it in `pass` moves
  // the time for everything in it.
  let now = NOON;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  for (const booking of world.bookings)
    if (booking.listingId === POOL) booking.status = BookingStatus.Declined;
  const terms = {
    percentOff: 20,
    text: '',
    redeemBy: shifted(NOON, DAY),
    maxRedemptions: 1,
    timesRedeemed: 0,
  };
  // Set against the parties of 2, 9 and 16 adults below, 0 makes each of them a request, 8 lets
  // the smallest book at once, and 20 is enough for the largest.
  Object.assign(listingById(world, POOL), {
    instantUpTo: dice.pick([0, 8, 20]),
    featuredPromo: { id: 900, code: 'SPLASH20', ...terms },
  });
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  // Every query names its field `answer`, so one helper can unwrap them. A reply without data
  // comes back as undefined and does not throw.
  const run = async <Result>(query: string, variables: object, as: DemoRole = 'guest') =>
    (await ask<{ answer: Result }>(marketplace, query, { token: tokens[as], variables: { ...variables } }))
      .data?.answer;

  return {
    marketplace,
    world,
    run,
    now: () => now,
    async send(field: keyof typeof INPUTS, data: object, as?: DemoRole) {
      // Only mutations that may need a payment are asked for the secret. `approveReservation` does
      // not match, as the pattern wants "approveEdit".
      const secret = /^(book|edit|approveEdit)/.test(field) ? 'payment_client_secret' : '';
      const query = `mutation ($data: ${INPUTS[field]}!) { answer: ${field}(data: $data) { status ${secret} } }`;
      const answer = await run<Answer>(query, { data }, as);
      // A missing answer stops the test here, while a status that says FAILED is handed on for the
      // caller to judge.
      if (!answer) throw new Error(`${field} gave no answer.`);
      return answer;
    },
    async pass(time: number) {
      now = shifted(now, time);
      // Nothing falls due before somebody asks.
      await run('{ answer: meQuery { id } }', {});
    },
  };
}

/**
 * Holds and releases move no money yet, and credits are counted through `guest.credit` instead. A
 * charge of 10000 and a refund of 4000 thus balance to 6000.
 */
const SIGNS: Record<LedgerEntry['kind'], number> = { charge: 1, refund: -1, credit: 0, hold: 0, release: 0 };
const sum = (entries: Pick<LedgerEntry, 'amount'>[]) =>
  entries.reduce((total, { amount }) => total + amount, 0);
const balance = (entries: LedgerEntry[]) =>
  sum(entries.map(({ kind, amount }) => ({ amount: SIGNS[kind] * amount })));

/**
 * In these two states the price is at most held, so it does not count as paid.
 */
const isUnpaid = ({ status }: Booking) =>
  status === BookingStatus.Pending || status === BookingStatus.Approved;

/** A booking that was paid in one of the ways there are, and all that can happen to it. */
async function begin(dice: Dice) {
  const market = openMarket(dice);
  const { marketplace, world, send, run, pass: letPass } = market;
  const guest = demoUser(world, 'guest');
  const [pass] = world.guestPasses;
  if (!pass) throw new Error('There is no pass.');
  const month = { start: NOON, end: shifted(NOON, 30 * DAY), state: 'PAID', hoursLeft: 5 };
  const isHolder = dice.chance(0.3);
  if (isHolder) Object.assign(pass, { guestId: guest.id, passId: PASS, ...month });
  // They pay for a small party whole: where it comes for less time, some come back.
  guest.credit = 15000;
  // Noted after credits and pass are set up and before anything is booked, so that later
  // differences come from the booking alone.
  const had = { credit: guest.credit, hours: pass.hoursLeft };
  // No friend's first booking earns them anything meanwhile.
  referralsOf(world).length = 0;

  const [card, otherCard] = CARDS.map((id) => ({ payment_source_id: id }));
  // Without a secret there is no payment waiting for the guest's word, and nothing happens.
  const settle = ({ payment_client_secret: secret }: Answer, outcome: 'approved' | 'declined') =>
    secret && settlePayment(marketplace, secret, outcome);
  const from = dice.between(10, 14);
  const visit = {
    pool_id: POOL,
    from: `${from}:00`,
    to: `${from + 2}:00`,
    adult_guests: dice.pick([2, 9, 16]),
  };
  // By card, by wallet, with credits, with the promo code, or with a pass that is either held
  // already or bought along.
  const ways = [
    card,
    { apple_google_pay: true },
    { ...card, useAward: true },
    { ...card, promo_code: 'SPLASH20' },
    { ...card, ...(isHolder ? { guest_pass_id: pass.id } : { upsell_pass_id: PASS }) },
  ];
  // These are 1, 3 and 10 days after `NOON`, so the waits among the steps can carry the clock past
  // a near visit.
  const date = dice.pick(['2027-06-22', '2027-06-24', '2027-07-01']);
  const booked = await send('bookPool', { ...visit, date, ...dice.pick(ways) });
  expect(booked.status).not.toMatch('FAILED');
  settle(booked, 'approved');
  // The newest booking stands last. The checks keep reading this same object, so they see whatever
  // the steps do to it.
  const booking = world.bookings.at(-1) as Booking;
  const booking_id = booking.id;
  // As some are in the seeds: the host has said yes, and the guest has yet to pay.
  if (booking.status === BookingStatus.Pending && dice.chance(0.5)) booking.status = BookingStatus.Approved;

  function wish() {
    const { start, end, party, amenityIds } = booking;
    // Three draws in five keep the start, so many wishes alter just the length, the party or the
    // extras.
    const later = dice.pick([0, 0, 0, 1, 24]) * HOUR;
    return {
      start_datetime: shifted(start, later).toISOString(),
      end_datetime: shifted(end, later + dice.pick([0, 0.5, 1, -1]) * HOUR).toISOString(),
      adult_guests: Math.max(1, party.adults + dice.pick([0, 0, 1, 8, -2, -9])),
      pool_premium_amenity_ids: dice.pick([amenityIds, [], [5], [5, 8]]).map(String),
    };
  }

  /** What the guest reads before the press is what the booking then costs. */
  async function change() {
    // The same wish goes to the price summary and to the edit, otherwise the two prices could not
    // be compared.
    const data = { booking_id, ...wish() };
    const query =
      'query ($data: PricingSummaryInput!) { answer: pricingSummary(data: $data) { guest_price } }';
    const shown = await run<{ guest_price: number }>(query, { data: { ...data, pool_id: POOL } });
    const answer = await send('editBooking', {
      ...data,
      ...dice.pick([card, otherCard, { is_apple_google_pay: true }]),
    });
    // A refused edit has no new price to compare and nothing to settle.
    if (/FAILED/.test(answer.status)) return;
    // While the change is open its terms carry the new price; once it has taken effect, the
    // booking itself does.
    const { price } = booking.change?.terms ?? booking;
    // The summary speaks in whole units and the booking in cents. Rounding is needed because 1.15
    // * 100 comes out just below 115. The lifeguard is in the price shown, unless the change loses
    // them.
    expect(Math.round((shown?.guest_price ?? 0) * 100)).toBe(price.total + sum(lifeguard()) - spared());
    // One time in five the payment is left unanswered, so that later steps also meet a change that
    // still waits for its money.
    if (dice.chance(0.8)) settle(answer, dice.pick(['approved', 'approved', 'declined']));
  }

  // A function, since the services can change with each step.
  const lifeguard = () => (booking.services ?? []).map(({ price }) => ({ amount: price }));
  /** Whoever can't come to the hours that a change asks for. */
  const spared = () =>
    booking.change && lostLifeguard(booking, booking.change.terms, market.now()) ? sum(lifeguard()) : 0;
  const someone = () => dice.pick<DemoRole>(['guest', 'host']);
  const offer = () => dice.pick([{}, { host_discount: 20 }, { special_offer_price: 30 }]);
  // The test picks a key at random, so listing the guest's change twice gives it 2 chances in 11.
  const steps = {
    change,
    changeAgain: change,
    hostAsks: () => send('editBooking', { booking_id, ...wish(), ...offer() }, 'host'),
    accept: async () => settle(await send('approveEditReservation', { booking_id }, someone()), 'approved'),
    acceptInWallet: async () =>
      settle(
        await send('approveEditReservation', { booking_id, apple_google_pay: true }),
        dice.pick(['approved', 'declined']),
      ),
    decline: () => send('declineEditReservation', { booking_id }, someone()),
    withdraw: () => send('cancelEditReservationRequest', { booking_id }, someone()),
    confirm: () => send('approveReservation', { booking_id }, 'host'),
    async payApproved() {
      // An open change is left to the steps that answer it. From Approved, `confirmBooking` takes
      // the guest as the one who said the last yes.
      if (booking.status === BookingStatus.Approved && !booking.change)
        confirmBooking(world, booking, market.now());
    },
    addLifeguard: () =>
      run('mutation ($input: BookServiceInput!) { answer: bookLifeguard(input: $input) { id } }', {
        input: { bookingId: booking_id, paymentSourceId: CARDS[0] },
      }),
    wait: () => letPass(dice.pick([5 * MINUTE, HOUR, 5 * HOUR, 20 * HOUR])),
  };

  const entriesFor = (purpose: LedgerEntry['purpose']) =>
    ledgerOf(world).filter((entry) => entry.bookingId === booking_id && entry.purpose === purpose);
  // No card gets more back than it paid.
  const overpaid = () =>
    [...CARDS, 'google_pay'].filter(
      (way) => balance(entriesFor('booking').filter(({ paidWith }) => paidWith === way)) < 0,
    );

  const cancel = (by: DemoRole, refund_type?: 'Credits') =>
    send('cancelReservation', { booking_id, cancel_reason: '', refund_type }, by);
  const choose = (compensation: string) =>
    send('selectHostCancellationCompensation', { bookingHostCancellationId: booking_id, compensation });
  const refundAll = () =>
    run(
      'mutation ($data: FullRefundInput!) { answer: fullRefund(data: $data) { succeeded } }',
      {
        data: { booking_id, reason: '' },
      },
      'host',
    );
  /** Each is tried twice: what has been given back once stays so. */
  const endings = {
    nobodyCancels: () => letPass(HOUR),
    guestCancels: () => cancel('guest'),
    guestTakesCredits: () => cancel('guest', 'Credits'),
    hostCancels: () => cancel('host'),
    // The choice exists only once the host has cancelled, so the two calls must run in this order.
    guestChoosesMoney: async () => (await cancel('host')) && choose('FullRefund'),
    guestChoosesCredits: async () => (await cancel('host')) && choose('Credits110'),
    async hostRefundsStay() {
      // The steps may already have passed the end, and then the wait is 0, as the clock must not
      // run backwards.
      await letPass(Math.max(0, booking.end.getTime() - market.now().getTime()));
      await refundAll();
    },
    async hostRefundsPart() {
      await letPass(Math.max(0, booking.end.getTime() - market.now().getTime()));
      const end_datetime = shifted(booking.end, -HOUR / 2).toISOString();
      await send('editBooking', { booking_id, end_datetime, is_from_refund_flow: true }, 'host');
    },
    async guestCancelsLate() {
      await letPass(Math.max(0, booking.start.getTime() - HOUR - market.now().getTime()));
      await cancel('guest');
    },
    async hostRefundsLateCancellation() {
      await endings.guestCancelsLate();
      await refundAll();
    },
  };

  return {
    steps,
    endings,
    letPass,
    openHolds: () => openHoldsOf(world, booking_id),
    /** An approved booking waits for its payment. */
    stillHeld: () => (booking.status === BookingStatus.Approved ? booking.price.total : 0),
    // What has really moved, read from the ledger, the guest and the pass. Its keys must match
    // those of `expected`, as the two are compared whole.
    found: () => ({
      paid: balance(entriesFor('booking')),
      lifeguard: balance(entriesFor('service')),
      held: sum(openHoldsOf(world, booking_id, 'booking')),
      deposit:
        booking.status === BookingStatus.Confirmed ? sum(openHoldsOf(world, booking_id, 'deposit')) : 0,
      credit: guest.credit,
      hours: pass.hoursLeft,
      overpaid: overpaid(),
    }),
    expected() {
      const { status, price, change: asked, guestPassId, passHours = 0 } = booking;
      const isRequest = isUnpaid(booking);
      const isSpent = isRequest || isPaid(booking);
      // More money is held for a guest's own change once its payment has gone through, not for one
      // that the host proposed.
      const isHeld = asked?.by === 'guest' && !asked.isUnpaid;
      // From 10000 to 13000, another 3000 is held, or 2000 if a lifeguard of 1000 is lost. A
      // cheaper change holds nothing more.
      const added = isHeld ? Math.max(0, asked.terms.price.total - price.total - spared()) : 0;
      return {
        paid: isSpent && !isRequest ? price.total : 0,
        lifeguard: sum(lifeguard()),
        held: (isRequest ? price.total : 0) + added,
        deposit: status === BookingStatus.Confirmed ? price.deposit : 0,
        credit: had.credit - (isSpent ? price.credits : 0),
        hours: had.hours - (isSpent && guestPassId ? passHours : 0),
        overpaid: [],
      };
    },
    /** In money and credits together. */
    spentInTheEnd: () => ({
      spent: balance(entriesFor('booking')) + balance(entriesFor('service')) + had.credit - guest.credit,
      hours: had.hours - pass.hoursLeft,
      overpaid: overpaid(),
    }),
    owedInTheEnd() {
      const { price, cancellation, refund, guestPassId, passHours = 0 } = booking;
      const isRequest = isUnpaid(booking);
      const cost = price.credits + (isRequest ? 0 : price.total);
      // The guest still bears the cost of a request, a paid booking or a forfeited one. For a
      // request that cost is just the credits, because its money is only held.
      const isKept = isRequest || isPaid(booking) || cancellation?.isForfeited;
      // Until the guest has chosen, their money stays where it is. Their pass hours have gone back
      // at once, so `hours` leaves this case out.
      const isWaiting = cancellation?.compensation === 'NotSelected';
      // Of a cost of 10000 the guest gets 11000 in credits, so they end at -1000 spent.
      const bonus = cancellation?.compensation === 'Credits110' ? Math.round(cost * 1.1) - cost : 0;
      // Even a forfeited booking returns the service fee: with 10000 paid and a fee of 1500, 8500
      // is kept.
      const fee = cancellation?.isForfeited ? price.serviceFee : 0;
      return {
        spent:
          (!refund && (isKept || isWaiting) ? cost - fee : -bonus) + (cancellation ? 0 : sum(lifeguard())),
        hours: !refund && isKept && guestPassId ? passHours : 0,
        overpaid: [],
      };
    },
  };
}

test.each(Array.from({ length: 30 }, (_, index) => index + 1))(
  'whatever becomes of a booking, its guest has paid what it costs (%i)',
  async (seed) => {
    const dice = new Dice(seed);
    const { steps, endings, letPass, openHolds, stillHeld, found, expected, spentInTheEnd, owedInTheEnd } =
      await begin(dice);
    const taken = ['book'];
    // The steps so far stand on both sides, so a failure prints the history that led to it.
    const check = () => expect({ taken, ...found() }).toEqual({ taken, ...expected() });
    check();
    for (let count = 0; count < 14; count++) {
      const step = dice.pick(Object.keys(steps) as (keyof typeof steps)[]);
      taken.push(step);
      await steps[step]();
      check();
    }
    const names = Object.keys(endings) as (keyof typeof endings)[];
    // Taken in turn and not by dice, so that 30 seeds reach each of the 10 endings three times.
    const ending = names[seed % names.length] ?? 'nobodyCancels';
    for (const attempt of [ending, 'again']) {
      taken.push(attempt);
      await endings[ending]();
      expect({ taken, ...spentInTheEnd() }).toEqual({ taken, ...owedInTheEnd() });
    }
    // Whatever falls due later must not move the money again, nor leave a hold open, deposits
    // included, except for an approved booking that still awaits its payment.
    await letPass(40 * DAY);
    expect({ taken, ...spentInTheEnd() }).toEqual({ taken, ...owedInTheEnd() });
    expect(sum(openHolds())).toBe(stillHeld());
  },
);
