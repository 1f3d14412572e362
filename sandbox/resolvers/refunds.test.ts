/*
 * Plays refunds through the GraphQL API and checks that what is offered, what is told and what
 * really moves agree. Each test opens a fresh marketplace with one prepared booking, acts as guest
 * or host through run, and compares the answers with back(), which reads the ledger, the guest's
 * credit and the hours of the pass. The clock stands still until letPass moves it, so limits can
 * be tested on their exact edge. Prices and the ledger are in cents, while offers are in dollars.
 */
import { enterFor } from '../booking/enterFor';
import { ledgerOf } from '../booking/ledger';
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { earningsOf } from '../earnings/earnings';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';
import { activatePass, startTrial, trialOf } from '../passes/trialPass';

const NOW = new Date('2027-06-21T19:00:00Z');
const DEPOSIT = 5000;
const FEE = 1500;
const GUARD = 9900;
const HOURS = 2;

/**
 * The demo guest's at the demo host's: $200, of which Google Pay has paid $50 for a change, and $20 in credits, with
 * two hours of a pass and a lifeguard.
 */
function openBooking(change: Partial<Booking> = {}) {
  // The marketplace reads this variable through its closure, so letPass can move the time after
  // everything is set up.
  let now = NOW;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const hostId = demoUser(world, 'host').id;
  const booking = world.bookings.find(
    ({ guestId, listingId, status }) =>
      guestId === guest.id &&
      status === BookingStatus.Confirmed &&
      listingById(world, listingId).hostId === hostId,
  );
  // The pass has to outlast the days that the tests let go by.
  const guestPass = world.guestPasses.find(({ end }) => end > shifted(NOW, 3 * DAY));
  if (!booking || !guestPass) throw new Error('The demo guest has no booking at the demo host, or no pass.');
  // The change comes last so that it wins: klarna replaces the Visa card, and an undefined
  // guestPassId takes the pass away.
  Object.assign(booking, { cardId: 'card_1_visa', guestPassId: guestPass.id, passHours: HOURS, ...change });
  // Google Pay's 5000 of the total leaves 15000 for whatever cardId names. The credits come on top
  // of the total, so the stay costs 22000 altogether.
  Object.assign(booking.price, { credits: 2000, total: 20000, serviceFee: FEE, deposit: DEPOSIT });
  const guard = { id: 1, providerId: 1, providerName: 'Marina', price: GUARD, cardId: 'card_1_mc' };
  booking.services = [{ ...guard, kind: 'lifeguard' }];
  const charge = { kind: 'charge', at: shifted(NOW, -HOUR) } as const;
  enterFor(world, booking, { ...charge, purpose: 'service', amount: GUARD, paidWith: 'card_1_mc' });
  // Entered last on purpose: one test takes this charge out again by popping the end of the
  // ledger.
  enterFor(world, booking, { ...charge, purpose: 'booking', amount: 5000, paidWith: 'google_pay' });

  // Balances before anything is called off, so that back() can give differences. The booking's two
  // hours are not taken from the pass here, so their return shows as 2.
  const had = { credit: guest.credit, hours: guestPass.hoursLeft };
  return {
    marketplace,
    world,
    booking,
    letPass(time: number) {
      now = shifted(now, time);
    },
    // Operations name their field "answer", so one line can unwrap them all. When there is no
    // answer the error is returned in its place, and fields such as succeeded are then undefined
    // rather than false.
    async run<Answer>(operation: string, as: DemoRole = 'guest') {
      const { data, error } = await ask<{ answer: Answer }>(marketplace, operation, {
        token: marketplace.signIn(as),
      });
      return data?.answer ?? ({ error } as Answer);
    },
    /** In money by purpose, in credits, and in hours of the pass. */
    back() {
      // Refunds with another purpose, such as a pass, stay out of the sum.
      const sumOf = (wanted: string) =>
        ledgerOf(world)
          .filter(({ kind, purpose }) => kind === 'refund' && purpose === wanted)
          .reduce((sum, { amount }) => sum + amount, 0);
      const credits = guest.credit - had.credit;
      return { money: sumOf('booking') + sumOf('service'), credits, hours: guestPass.hoursLeft - had.hours };
    },
  };
}
type Opened = ReturnType<typeof openBooking>;

/**
 * What is in more goes into the arguments as it stands, for example a refund_type; without it the
 * API's default applies.
 */
const cancel = ({ run, booking }: Opened, as: DemoRole, more = '') =>
  run<{ status: string; message: string }>(
    `mutation { answer: cancelReservation(data: { booking_id: ${booking.id}, cancel_reason: "Rain" ${more} }) { status message } }`,
    as,
  );

/**
 * The cancellation is addressed by the id of the booking itself. Without a role, run asks as the
 * guest.
 */
const choose = ({ run, booking }: Opened, choice: string, as?: DemoRole) =>
  run<{ status: string; message?: string }>(
    `mutation { answer: selectHostCancellationCompensation(data: { bookingHostCancellationId: ${booking.id}, compensation: ${choice} }) { status message } }`,
    as,
  );

/**
 * In dollars, so the tests multiply by 100 or divide the expected cents before they compare.
 */
interface Offer {
  chargesToRefund: number;
  creditsToRefund: number;
  refundAmount: number;
  fullRefund: boolean;
  klarnaFees: number;
  serviceFeesInCredits: number;
}

/** What has gone back since the booking was called off. */
async function readRefunded({ run, booking }: Opened) {
  const { refunded } = await run<{ refunded: { money: number; credits: number } }>(
    `{ answer: reservationRefundDetails(booking_id: ${booking.id}) { refunded: alreadyRefunded { money: chargesRefundAmount credits: creditsRefundAmount } } }`,
  );
  return refunded;
}

/**
 * The type, if given, is a refund_type argument, which asks for the offer under that way of
 * refunding.
 */
async function readOffer({ run, booking }: Opened, type = '') {
  const fields = 'chargesToRefund creditsToRefund refundAmount fullRefund klarnaFees serviceFeesInCredits';
  const { availableRefund } = await run<{ availableRefund: Offer }>(
    `{ answer: reservationRefundDetails(booking_id: ${booking.id} ${type}) { availableRefund { ${fields} } } }`,
  );
  return availableRefund;
}

/** As the booking's page and the older way to cancel tell it. */
async function readKlarnaFee({ run, booking }: Opened) {
  const { fee } = await run<{ fee: number | null }>(
    `{ answer: pricingSummary(data: { booking_id: ${booking.id} }) { fee: klarna_cancellation_fee } }`,
  );
  // No fee counts as 0, to compare with the offer, where the fee is a number.
  return fee ?? 0;
}

/**
 * In cents, unlike Offer: a Klarna fee of 7.5 there is 750 here.
 */
type Told = Record<'card' | 'credits' | 'klarna' | 'fees' | 'deposit', number>;

/**
 * Null as long as there is no refund to tell of, as when the guest still has to choose after a
 * host's cancellation.
 */
async function readCancelRefund({ run, booking }: Opened, as: DemoRole = 'guest') {
  const fields =
    'card: cardRefundAmount credits: creditsRefundAmount klarna: klarnaRefundAmount fees: klarnaFees deposit: depositRefundAmount';
  const query = `{ answer: reservationDetails(id: ${booking.id}) { refund: cancelRefund { ${fields} } } }`;
  return (await run<{ refund: Told | null }>(query, as)).refund;
}

/** Of the pass, as the booking's page names them: what it has used, whether or not they are back. */
async function readHours({ run, booking }: Opened) {
  const { hours } = await run<{ hours: number | null }>(
    `{ answer: reservationDetails(id: ${booking.id}) { hours: pass_hours_used } }`,
  );
  return hours;
}

/**
 * Klarna then stands for the 15000 that Google Pay has not paid, and 5 % of that is the 750
 * missing from 19250.
 */
const klarna = { cardId: 'klarna' };
/**
 * An hour ahead is too late for the stay's money to come back when the guest cancels.
 */
const late = { start: shifted(NOW, HOUR), end: shifted(NOW, 3 * HOUR) };
const CASH = 'refund_type: host_cancel_cash';
const CREDITS = 'refund_type: host_cancel_credits';

/** What is offered beforehand, and what comes back, in cents; `isWhole` where it all goes back as it came. */
test.each<[string, Partial<Booking>, choice: string, money: number, credits: number, isWhole: boolean]>([
  ['in time', {}, '', 18500 + GUARD, 2000 + FEE, false],
  ['in time, for credits', {}, 'refund_type: Credits', 0, 22000 + GUARD, false],
  // It keeps 5 % of its own $150.
  ['in time, with Klarna', klarna, '', 19250 + GUARD, 2000, false],
  ['late', late, '', GUARD, FEE, false],
  ['late, for credits', late, 'refund_type: Credits', GUARD, FEE, false],
  ['late, with Klarna', { ...late, ...klarna }, '', GUARD, FEE, false],
])(
  'a guest who cancels %s gets what they were told',
  async (_case, change, choice, money, credits, isWhole) => {
    // In time, 20000 less the fee of 1500 gives 18500 in money, and the fee returns as credits:
    // 2000 + 1500 = 3500. With the lifeguard's 9900 that makes 31900. Late, the stay is lost, and
    // the lifeguard's 9900 and the fee's 1500 remain.
    const opened = openBooking(change);
    const offer = await readOffer(opened);
    expect(offer.refundAmount * 100).toBe(money + credits);
    // The offer is read without a refund type, so for a guest who takes credits its split differs
    // and just the sum can be compared: 28400 + 3500 is the same 31900 that comes back as credits.
    if (!choice) {
      expect([offer.chargesToRefund, offer.creditsToRefund]).toEqual([money / 100, credits / 100]);
    }
    // No row is whole: in time the fee changes into credits or Klarna keeps its part, and late the
    // stay's money is lost.
    expect(offer.fullRefund).toBe(isWhole);
    // Of the changes in the table, late is the one that sets a start.
    const isLate = 'start' in change;
    if (!isLate) expect(await readKlarnaFee(opened)).toBe(offer.klarnaFees);

    expect((await cancel(opened, 'guest', choice)).status).toBe('CANCELLED_BOOKING_SUCCESSFULL');
    // A late guest loses the hours, so back() shows 0, while the page still names the 2 that were
    // used.
    expect([opened.back(), await readHours(opened)]).toEqual([
      { money, credits, hours: isLate ? 0 : HOURS },
      HOURS,
    ]);
    // The lifeguard counts as refunded money here: 18500 + 9900 is told as 284.
    expect(await readRefunded(opened)).toEqual({ money: money / 100, credits: credits / 100 });
    const told = await readCancelRefund(opened);
    // Neither the service fee nor the lifeguard of a lost booking is a refund of it.
    expect(told).toMatchObject({ credits: isLate ? 0 : credits, deposit: DEPOSIT });
    // The deposit is part of the card and Klarna amounts, not an extra beside them. In time that
    // gives 28400 + 5000 = 33400, and late the deposit's 5000 alone.
    expect((told?.card ?? 0) + (told?.klarna ?? 0)).toBe((isLate ? 0 : money) + DEPOSIT);
    expect(told?.fees).toBe(offer.klarnaFees * 100);
  },
);

// The fee that returns as credits can't exceed the money paid. With a total of 500 and a fee of
// 1500, the 500 becomes credits, which makes 2500 with the 2000, and no money of the stay is left
// to refund.
test.each<[string, Partial<Booking>, Partial<Booking['price']>, credits: number]>([
  ['hours of a pass alone, however late', late, { total: 0, credits: 0, serviceFee: 0 }, 0],
  ['credits, and less money than the fee', {}, { total: FEE - 1000 }, 2000 + FEE - 1000],
])('what was paid with %s comes back', async (_case, change, price, credits) => {
  const opened = openBooking(change);
  // Set after openBooking, which writes its own price over the booking's.
  Object.assign(opened.booking.price, price);
  // Google Pay had no part in it.
  ledgerOf(opened.world).pop();
  await cancel(opened, 'guest');
  expect(opened.back()).toEqual({ money: GUARD, credits, hours: HOURS });
});

/**
 * Started three hours ago with one hour to go, so it can neither be cancelled nor count as over.
 */
const begun = { start: shifted(NOW, -3 * HOUR), end: shifted(NOW, HOUR) };

// Nobody can call off a stay that runs, and what Klarna paid can't be turned into credits.
test.each<[string, DemoRole, Partial<Booking>, more: string]>([
  ['already begun', 'guest', begun, ''],
  ['already begun', 'host', begun, ''],
  ['back through Klarna', 'guest', klarna, 'refund_type: Credits'],
])('refuses to cancel with "%s" (%s)', async (words, as, change, more) => {
  const opened = openBooking(change);
  expect((await cancel(opened, as, more)).message).toMatch(words);
  // The answer alone would not show a half-done cancellation, so the status and the ledger are
  // checked as well.
  expect([opened.booking.status, opened.back().money]).toEqual([BookingStatus.Confirmed, 0]);
});

// FullRefund returns everything the way it was paid, with no service fee or Klarna fee kept,
// however late it is. Credits110 gives 110 % of money and credits together: (20000 + 2000) * 1.1 =
// 24200.
test.each<[string, string, Partial<Booking>, money: number, credits: number]>([
  ['FullRefund', CASH, {}, 20000, 2000],
  ['FullRefund', CASH, { ...late, ...klarna }, 20000, 2000],
  ['Credits110', CREDITS, {}, 0, 24200],
  ['Credits110', CREDITS, klarna, 0, 24200],
])(
  'after a host has cancelled, the guest chooses %s once, as offered',
  async (choice, type, change, money, credits) => {
    const opened = openBooking(change);
    const { booking, back } = opened;
    // Before the host has cancelled there is nothing to choose, and the answer is "0", a refusal.
    expect((await choose(opened, choice)).status).toBe('0');
    // The cancellation returns the lifeguard's money and the hours at once; the stay's own money
    // and credits wait for the choice.
    await cancel(opened, 'host');
    // What nobody has to choose about is back.
    expect([back(), await readCancelRefund(opened), await readHours(opened)]).toEqual([
      { money: GUARD, credits: 0, hours: HOURS },
      null,
      HOURS,
    ]);

    // The lifeguard is no longer part of the offer, because that money went back with the
    // cancellation.
    const offer = await readOffer(opened, type);
    expect([offer.chargesToRefund, offer.creditsToRefund]).toEqual([money / 100, credits / 100]);
    expect((await choose(opened, choice, 'host')).status).toBe('0');
    // Repeating the same choice is answered with "1" but pays nothing more, so a repeated request
    // does no harm. Switching to the other choice afterwards is refused.
    const answers = [choice, choice, choice === 'FullRefund' ? 'Credits110' : 'FullRefund'];
    const statuses = [];
    // One after another, since each answer depends on the choice made before it.
    for (const answer of answers) statuses.push((await choose(opened, answer)).status);
    expect([statuses, booking.cancellation?.compensation]).toEqual([['1', '1', '0'], choice]);
    expect(back()).toEqual({ money: money + GUARD, credits, hours: HOURS });
    const told = await readCancelRefund(opened);
    expect(told).toMatchObject({ credits, fees: 0 });
    // FullRefund tells 20000 + 9900 + 5000 = 34900. Credits110 tells 14900, the lifeguard and the
    // deposit, as the stay itself went into credits.
    expect((told?.card ?? 0) + (told?.klarna ?? 0)).toBe(money + GUARD + DEPOSIT);
    expect((await readOffer(opened)).refundAmount).toBe(0);
  },
);

// With the partnerships flag on and a roofDeck listing, the host's cancellation returns everything
// at once. Where the stay cost neither money nor credits, there is nothing to choose between.
test('nobody chooses what a partner programme gives back, or where nothing was paid', async () => {
  const partner = openBooking();
  listingById(partner.world, partner.booking.listingId).type = 'roofDeck';
  partner.marketplace.setFlag('partnerships', true);
  await cancel(partner, 'host');
  expect(partner.back()).toEqual({ money: 20000 + GUARD, credits: 2000, hours: HOURS });

  const free = openBooking();
  Object.assign(free.booking.price, { total: 0, credits: 0 });
  await cancel(free, 'host');
  // Undefined is not the same as NotSelected, which would mean that the guest still has a choice
  // to make.
  for (const { booking } of [partner, free]) expect(booking.cancellation?.compensation).toBeUndefined();
});

/**
 * Giving the refund is the host's part, so the host is the default here, while askForRefund
 * defaults to the guest.
 */
const refundStay = ({ run, booking }: Opened, as: DemoRole = 'host') =>
  run<{ succeeded: boolean; message: string | null; refund_amount: number | null }>(
    `mutation { answer: fullRefund(data: { booking_id: ${booking.id}, reason: "Other", message: "Sorry!" }) { succeeded message refund_amount } }`,
    as,
  );

const askForRefund = ({ run, booking }: Opened, as: DemoRole = 'guest') =>
  run<{ succeeded: boolean; message: string | null }>(
    `mutation { answer: requestRefund(data: { booking_id: ${booking.id}, reason: "Maintenance issue", message: "No heating" }) { succeeded message } }`,
    as,
  );

/**
 * Ended an hour ago, which is inside the two days in which a refund can be given.
 */
const over = { start: shifted(NOW, -3 * HOUR), end: shifted(NOW, -HOUR) };
const isOpen = async ({ run, booking }: Opened) =>
  (
    await run<{ is_in_refund_window: boolean }>(
      `{ answer: reservationDetails(id: ${booking.id}) { is_in_refund_window } }`,
    )
  ).is_in_refund_window;

// The late cancellation has already returned the fee of 1500 as credits, so 18500 in money is
// left. With the 2000 credits the host refunds 205 dollars, against 220 for the stay.
test.each<[string, Partial<Booking>, isCancelled: boolean, money: number]>([
  ['a stay', over, false, 20000],
  ['a late cancellation', late, true, 20000 - FEE],
])('%s is refunded once, with the whole rest', async (_case, change, isCancelled, money) => {
  const opened = openBooking(change);
  if (isCancelled) await cancel(opened, 'guest');
  // An open window does not let guests refund themselves.
  expect([await isOpen(opened), (await refundStay(opened, 'guest')).succeeded]).toEqual([true, false]);
  // A late cancellation has already moved the lifeguard's money and the fee, so what the host
  // gives is measured from here.
  const before = opened.back();
  expect(await refundStay(opened)).toMatchObject({ succeeded: true, refund_amount: (money + 2000) / 100 });
  // Neither case had the hours back before, so after the refund they stand at the full 2.
  const after = { money: before.money + money, credits: before.credits + 2000, hours: HOURS };
  expect([opened.back(), await readHours(opened)]).toEqual([after, HOURS]);
  expect(messagesOf(opened.world).at(-1)).toMatchObject({ text: 'Sorry!', senderId: 2 });

  // Once refunded, the stay can't be refunded again or asked about, and the window reads as closed
  // although its two days are not over.
  expect((await refundStay(opened)).message).toMatch('already been refunded');
  expect((await askForRefund(opened)).message).toMatch('already been refunded');
  expect([opened.back(), await isOpen(opened)]).toEqual([after, false]);
});

/** From when on, and until when, each may. */
test.each<[string, Partial<Booking>, isCancelled: boolean, asks: boolean, gives: boolean, wait: number]>([
  ['a stay ahead', {}, false, false, false, 0],
  ['a stay that runs', begun, false, true, false, 0],
  ['a stay that is over', over, false, true, true, 2 * DAY - HOUR - 1],
  ['a stay of two days ago', over, false, false, false, 2 * DAY - HOUR],
  ['a late cancellation', late, true, true, true, 2 * DAY - 1],
  ['a late cancellation of two days ago', late, true, false, false, 2 * DAY],
  ['a cancellation in time', {}, true, false, false, 0],
])(
  '%s: who can ask for a refund, and who can give one',
  async (_case, change, isCancelled, asks, gives, wait) => {
    // The two days run from the end of a stay or from a late cancellation. A stay that ended at
    // NOW - HOUR is open until just before NOW + 2 * DAY - HOUR, and at that very moment it is
    // closed. A guest may already ask during the stay, but the host can't give before it is over.
    const opened = openBooking(change);
    if (isCancelled) await cancel(opened, 'guest');
    // Time passes after the cancellation, so that the cancellation itself falls on NOW.
    opened.letPass(wait);
    expect((await askForRefund(opened, 'host')).succeeded).toBe(false);
    // A second request succeeds too but sends nothing new: the messages below are still one notice
    // and one text.
    expect([(await askForRefund(opened)).succeeded, (await askForRefund(opened)).succeeded]).toEqual([
      asks,
      asks,
    ]);
    const told = messagesOf(opened.world).filter(
      ({ kind, text }) => kind === 'RequestRefundMessage' || text === 'No heating',
    );
    const request = 'Maya requested a refund: Maintenance issue';
    expect(told.map(({ text }) => text)).toEqual(asks ? [request, 'No heating'] : []);
    const before = opened.back();
    expect((await refundStay(opened)).succeeded).toBe(gives);
    // Compared with the state just before, because a cancellation may already have returned
    // something.
    if (!gives) expect(opened.back()).toEqual(before);
  },
);

test('who asks for a refund in its last hour leaves the host a day for it, who is paid no earlier', async () => {
  const opened = openBooking(over);
  const { world, booking, letPass } = opened;
  const paidAt = () => {
    // Read as of nine days later, when the payout is past with or without the extra day.
    const { completed } = earningsOf(world, 2, shifted(NOW, 9 * DAY));
    return completed.find((earning) => earning.booking === booking)?.payOutAt;
  };
  expect(paidAt()).toEqual(shifted(booking.end, 2 * DAY));
  // One hour before the window closes at NOW + 2 * DAY - HOUR. The request moves the limit to a
  // day from now, NOW + 3 * DAY - 2 * HOUR, and the host's payout moves with it.
  letPass(2 * DAY - 2 * HOUR);
  await askForRefund(opened);
  letPass(DAY - 1);
  expect([paidAt(), await isOpen(opened)]).toEqual([shifted(NOW, 3 * DAY - 2 * HOUR), true]);
  // Asked once more, it gives no second day.
  await askForRefund(opened);
  // Exactly on the moved limit. Had the second request added another day, this refund would still
  // go through.
  letPass(1);
  expect((await refundStay(opened)).message).toMatch('too late');
});

// The notice that a refund was asked for or given still arrives, while the free text written with
// it is left out.
test.each<[DemoRole, DemoRole, typeof askForRefund, string]>([
  ['guest', 'host', askForRefund, 'RequestRefundMessage'],
  ['host', 'guest', refundStay, 'FullRefundMessage'],
])('the words of a %s whom the %s has blocked stay out of a refund', async (writer, reader, send, kind) => {
  const opened = openBooking(over);
  const { world } = opened;
  demoUser(world, reader).blockedUserIds.push(demoUser(world, writer).id);
  const before = messagesOf(world).length;
  expect((await send(opened, writer)).succeeded).toBe(true);
  // Sent twice to show that the repetition adds no message, whether it is accepted or refused.
  await send(opened, writer);
  const told = messagesOf(world).slice(before);
  // Messages that the stay was completed may come in between, since it is over, and they don't
  // matter here.
  expect(told.flatMap((message) => (message.kind === 'BookingCompleted' ? [] : message.kind))).toEqual([
    kind,
  ]);
});

test('a pass that began with a stay gives back what it has cost, after a refund of a part of the stay too', async () => {
  // The booking starts without a pass of its own, so the one begun below is the pass tied to it.
  const { world, booking, run, marketplace } = openBooking({ ...over, guestPassId: undefined });
  const pass = world.passes.find(({ listingId }) => listingId === booking.listingId);
  if (!pass) throw new Error('The demo pool sells no pass.');
  startTrial(world, pass, booking);
  // Looked up by the booking, so the trial has to be started first.
  const trial = trialOf(world, booking);
  if (!trial) throw new Error('No pass has begun.');
  activatePass(world, trial, NOW);

  // The stay ran two hours, and ending it an hour earlier refunds a part of it before the pass is
  // cancelled.
  const end = shifted(booking.end, -HOUR).toISOString();
  const refunded = await run<{ message: string }>(
    `mutation { answer: editBooking(data: { booking_id: ${booking.id}, end_datetime: "${end}", is_from_refund_flow: true }) { message } }`,
    'host',
  );
  expect(refunded.message).toBe('The refund is on its way.');
  await ask(marketplace, `mutation { cancelPass(input: { guestPassId: "${trial.id}" }) { __typename } }`, {
    token: marketplace.signIn('host'),
  });
  const [paid, back] = ['charge', 'refund'].map((wanted) =>
    ledgerOf(world).filter(({ kind, purpose }) => kind === wanted && purpose === 'pass'),
  );
  // The pass returns its full cost, not reduced by the refund for the shortened stay.
  expect(back?.map(({ amount }) => amount)).toEqual(paid?.map(({ amount }) => amount));
  // Two empty lists would be equal as well, so this makes sure that a refund took place.
  expect(back).toHaveLength(1);
});
