/*
 * Follows a pass over the end of its month: whether it renews, waits or ends, and what is charged
 * for that. Each test opens a shop of its own, alters the shared `world` directly (a season, a
 * pause, the opening hour), moves the clock with `wait` and then asks for the result as a guest
 * would. Waits add up within a test, and the clock starts at noon in the pool's zone on June 16,
 * 2027. A month bought then lasts 31 days, to the end of July 17, and most of the dates below are
 * laid around that day. `history` counts the months that were paid for, so its length is one more
 * than the renewals.
 */
import { type Held, openPassShop } from '../../testing/openPassShop';
import type { Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { DAY } from '../data/time';
import type { World } from '../data/World';
import { type Message, messagesOf } from '../messages/Message';
import { cancelPass } from './cancelPass';
import { hostPassById } from './heldPasses';

test('a pass that ends with the season says so in its last month, and cannot be made to renew', async () => {
  const { world, wait, buyAgain, setAutoRenew, find, history } = openPassShop('guest');
  const pass = world.passes.find(({ listingId, name }) => listingId === 1 && name === 'VIP');
  if (!pass) throw new Error('The pool sells no such pass.');
  pass.endsWithSeason = true;
  wait(40 * DAY);
  const { id, autoRenewState } = await buyAgain({ passId: String(pass.id), paymentSourceId: 'card_1_visa' });
  expect(autoRenewState).toBe('ENABLED');

  // These 65 days hold two renewals, after 31 and 62 days, so the third month is running. Renewal
  // shows as off, though nobody has turned it off.
  wait(65 * DAY);
  expect(await find((held) => held.id === id)).toMatchObject({
    state: 'PAID',
    autoRenewState: 'DISABLED',
  });
  expect(await history(id)).toHaveLength(3);
  expect((await setAutoRenew({ guestPassId: id, isAutoRenew: true })).message).toMatch(/season/);
});

test('nobody renews into a month of a few days, and none is sold in which the place is closed', async () => {
  const { world, wait, buyAgain, find, send, movements } = openPassShop('guest');
  const VIP = 3;
  const rows = () =>
    send<{ id: string; passExpiration: string }[]>(
      '{ answer: listingPassesV2(input: { listingId: 1, includeV3Passes: true }) { id passExpiration } }',
    );
  // Called three times, in which the same purchase gives a short-lived pass without renewal, then
  // a month of a few days, then a refusal.
  const buy = () => buyAgain({ passId: VIP, paymentSourceId: 'card_1_visa' });
  // A season has no year, unlike the dates of a pause, so it comes round again in the last step of
  // this test.
  listingById(world, 1).availability.season = { from: '05-01', to: '07-20' };
  const visit = { pool_id: 1, date: '2027-07-10', from: '12:00', to: '14:00', adult_guests: 2 };
  const begun = await send<{ message: string }>(
    'mutation ($input: BookPoolInput!) { answer: bookPool(data: $input) { message } }',
    { ...visit, use_premium_amenities: [], payment_source_id: 'card_1_visa', upsell_pass_id: VIP },
  );
  expect(begun.message).toMatch(/season ends soon after this visit/);
  const { id, autoRenewState } = await buy();
  expect(autoRenewState).toBe('DISABLED');
  // On July 18 the first month is over and only two days of the season are left, so the hours are
  // gone instead of renewed.
  wait(32 * DAY);
  expect(await find((held) => held.id === id)).toMatchObject({ hoursLeft: 0 });
  // Has to come before the next purchase. A single charge shows that neither the refused booking
  // with its added pass nor a renewal took the price.
  expect(movements().filter(([, amount]) => amount === 66_000)).toHaveLength(1);

  // Whoever wants the last days is told how few they are, on a phone in New York, too.
  const shown = (await rows()).find((row) => row.id === `${VIP}`)?.passExpiration ?? '';
  // The list of passes on sale and the purchase must name the same end. Noon at the pool is 15:00
  // in New York, so both places read July 20.
  const { end } = await buy();
  expect([shown, end].map((instant) => new Date(instant))).toEqual(
    Array.from({ length: 2 }, () => new Date('2027-07-20T12:00-07:00')),
  );

  wait(31 * DAY);
  expect(await rows()).toEqual([]);
  expect((await buy()).message).toMatch(/closed for the season/);
  // The waits come to 333 days, which is May 14, 2028, and the season has begun again on May 1.
  wait(270 * DAY);
  expect(await rows()).toContainEqual({ id: `${VIP}`, passExpiration: expect.any(String) });
});

const off = (from: string, to: string) => ({ from: `2027-${from}`, to: `2027-${to}` });

// The month after the first runs from July 17 to August 17. A pause until July 21 takes only its
// first days, so the pass renews, while one from July 10 to August 9 takes more than three of its
// four weeks and ends it. The looks of a row add up to 130 days, time for four renewals. Rows with
// a single look check that missed months are judged by the pause they fell in, not by the open
// place of that day.
test.each([
  ['a week off at the end of its month', off('07-14', '07-21'), [32, 98], 4],
  ['that week off, over before anybody looks', off('07-14', '07-21'), [130], 4],
  ['a month off that it outlasts', off('06-18', '07-17'), [10, 120], 4],
  ['a month off in which it ends', off('07-10', '08-09'), [32, 98], 0],
  ['a winter off, over before anybody looks', off('07-20', '10-01'), [130], 0],
])(
  'a pass renews unless a long off season takes its next month: %s',
  async (_name, pause, looks, renewals) => {
    const { world, wait, buyAgain, find, history } = openPassShop('guest');
    const { id, pass } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
    listingById(world, 1).availability.pause = pause;
    const look = () => find((held) => held.id === id);
    const autoRenewState = renewals > 0 ? 'ENABLED' : 'DISABLED';
    expect(await look()).toMatchObject({ renewAvailable: true, autoRenewState });
    for (const days of looks) {
      wait(days * DAY);
      const { hoursLeft } = await look();
      // Unused hours carry over, so more than one month's worth means that a renewal has happened.
      // `days` is a single wait and not the sum: 10 is too short for a renewal, while 32, 98 and
      // 120 each go past a month's end.
      expect(hoursLeft > pass.hoursPerMonth).toBe(renewals > 0 && days > 31);
    }
    expect(await history(id)).toHaveLength(1 + renewals);
  },
);

test('who goes on with a pass reads once on which days of the next month its space is closed', async () => {
  const { world, guest, wait, buyAgain, passes } = openPassShop('guest');
  await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  listingById(world, 1).availability.pause = off('07-24', '07-31');
  // The looks fall on days 10, 32 and 34, one before the renewal and two after it, so a message
  // sent anew at each look would be counted twice.
  for (const days of [10, 22, 2]) {
    wait(days * DAY);
    await passes();
  }
  const isNews = ({ receiverId, text }: Message) =>
    receiverId === guest.id && text.includes('from July 24 until July 31');
  expect(messagesOf(world).filter(isNews)).toHaveLength(1);
});

test('a last month that was sold as such stays the last, also if its host opens again', async () => {
  const { world, wait, buyAgain, find, history } = openPassShop('guest');
  const { availability } = listingById(world, 1);
  availability.pause = off('07-01', '09-01');
  const { id, autoRenewState } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  // The pause is lifted while the first month still runs, so renewal would be possible again by
  // the time it ends. What was settled at the purchase has to win.
  availability.pause = null;
  wait(40 * DAY);
  expect([autoRenewState, (await find((held) => held.id === id)).hoursLeft]).toEqual(['DISABLED', 0]);
  expect(await history(id)).toHaveLength(1);
});

test.each([
  ['a day', 1, 1],
  ['three weeks', 21, 0],
])(
  'a pass whose hours are closed for %s as its month ends waits for two weeks',
  async (_time, days, renewals) => {
    const { world, wait, buyAgain, find, history, setAutoRenew } = openPassShop('guest');
    const { id, end } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
    const { availability } = listingById(world, 1);
    const { opens } = availability;
    const look = () => find((held) => held.id === id);
    // Opening at 23 leaves the pass no hours it could be used in. The old hour is kept in `opens`,
    // to be put back later.
    availability.opens = 23;
    const held = world.guestPasses.find((each) => each.id === Number(id));
    // In the very second in which its month ends, which is the last of its day.
    wait(Number(held?.end) - Date.parse('2027-06-16T19:00:00Z'));
    expect(await look()).toMatchObject({ autoRenewState: 'ENABLED' });
    // While it waits, the pass shows a later end than it was sold with. Both are ISO strings of
    // one form, so comparing them as text compares the instants.
    expect((await look()).end > end).toBe(true);
    // It may still be charged tonight, if its host changes their mind.
    availability.pause = off('07-25', '10-01');
    expect(await look()).toMatchObject({ autoRenewState: 'ENABLED' });
    availability.pause = null;
    // Another card can pay for the next month.
    expect(
      await setAutoRenew({ guestPassId: id, isAutoRenew: true, paymentSourceId: 'card_1_visa' }),
    ).toMatchObject({ autoRenewState: 'ENABLED' });
    // The look before the hours come back matters: after 21 days the two weeks of waiting are
    // over, and opening again must not revive the pass. After one day it is still waiting, and the
    // next look finds it renewed.
    wait(days * DAY);
    await look();
    availability.opens = opens;
    wait(DAY);
    await look();
    expect(await history(id)).toHaveLength(1 + renewals);
  },
);

test.each([
  ['its guest', true],
  ['its host', false],
])('a pass that waits for its hours is cancelled by %s, and no money comes back', async (_who, isByGuest) => {
  const { marketplace, world, wait, buyAgain, find, cancel, chargeInfo, setAutoRenew, movements } =
    openPassShop('guest');
  const { id, hoursLeft } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  const { availability, hostId } = listingById(world, 1);
  const { opens } = availability;
  const look = () => find((held) => held.id === id);
  availability.opens = 23;
  // One day past the end of the first month the pass is waiting: nothing is paid for the next
  // month yet, but the hours carried over are still there to be forfeited.
  wait(32 * DAY);
  expect(await look()).toMatchObject({ pricePaid: { amount: 0 }, bookingStats: { hostCanCancel: true } });
  expect(await chargeInfo(id)).toEqual({
    activationChargeAmount: 0,
    cancelCharges: 0,
    cancelEligible: false,
    cancelHoursForfeited: hoursLeft,
  });

  // The shop is signed in as the guest, so the host's way calls `cancelPass` directly, with the
  // host put in as viewer of an otherwise anonymous context.
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  const letGo = () => cancelPass({ guestPassId: id }, { ...context, viewer: userById(world, hostId) });
  if (isByGuest) expect(await cancel(id)).toEqual({ succeeded: true });
  else expect(letGo()).toBeUndefined();
  // With the hours back, a pass that was still waiting would renew within this day, so this shows
  // that the cancellation holds.
  availability.opens = opens;
  wait(DAY);
  expect(await look()).toMatchObject({ state: 'CANCELED', hoursLeft: 0 });
  // Keeps refunds of whatever amount and charges of the full price, so one entry rules out both
  // money back and a second month.
  expect(movements().filter(([kind, amount]) => kind === 'refund' || amount === 66_000)).toEqual([
    ['charge', 66_000],
  ]);
  expect((await setAutoRenew({ guestPassId: id, isAutoRenew: true })).message).toMatch(/has ended/);
});

test.each<[string, (world: World, listing: Listing, guestId: number) => void]>([
  [
    'at a place that has closed since',
    (_world, { availability }) => Object.assign(availability, { pause: off('06-17', '09-01') }),
  ],
  [
    'if the host lets them in no more',
    (world, { hostId }, guestId) => userById(world, hostId).blockedUserIds.push(guestId),
  ],
])('nobody pays for a first month %s, nor for turning it down', async (_name, close) => {
  const { world, wait, find, changeCard, chargeInfo, movements, guest } = openPassShop('passholder');
  const held = await Promise.all(
    (['PENDING', 'ACTIVATION_FAILED'] as const).map((state) => find((each) => each.state === state)),
  );
  // The two passes may belong to different listings, so each one's own place is closed to the
  // guest.
  for (const { pass } of held)
    close(world, listingById(world, hostPassById(world, Number(pass.id)).listingId), guest.id);
  const [{ id }, failed] = held as [Held, Held];
  expect(await chargeInfo(id)).toMatchObject({ activationChargeAmount: 0, cancelCharges: 0 });
  wait(10 * DAY);
  expect(await find((each) => each.id === id)).toMatchObject({ state: 'CANCELED', hoursLeft: 0 });
  const input = { guestPassId: failed.id, paymentSourceId: guest.cards[0]?.id };
  // The two rows are refused for different reasons, and the pattern takes either wording.
  expect((await changeCard(input)).message).toMatch(/closed for the season|can't be paid for/);
  expect(movements()).toEqual([]);
});

test('no month is sold of which most is over before the place opens', async () => {
  const { world, buyAgain, movements, wait } = openPassShop('guest');
  // On June 16 the place stays closed for 26 of the month's 31 days. Two weeks later it is 12 of
  // 31, and the month is sold.
  listingById(world, 1).availability.season = { from: '07-12', to: '10-30' };
  const buy = () => buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  expect((await buy()).message).toMatch(/once it opens again/);
  expect(movements()).toEqual([]);
  wait(14 * DAY);
  expect(await buy()).toMatchObject({ state: 'PAID' });
});

test('a pass that still runs is brought back only for a month that the season leaves', async () => {
  const { world, guest, find, buyAgain, movements } = openPassShop('passholder');
  const { pass, end } = await find(({ state }) => state === 'CANCELED');
  const { listingId } = hostPassById(world, Number(pass.id));
  const other = world.passes.find((each) => each.listingId === listingId && each.id !== Number(pass.id));
  // The season now ends on the very day the cancelled pass does. Buying the same pass again would
  // add a month after that day, of which nothing is left.
  listingById(world, listingId).availability.season = { from: '04-01', to: end.slice(5, 10) };
  const buy = (passId?: string | number) => buyAgain({ passId, paymentSourceId: guest.cards[0]?.id });
  expect((await buy(pass.id)).message).toMatch(/season ends too soon/);
  expect(movements()).toEqual([]);
  // Another one holds from today, with terms of its own.
  expect(await buy(other?.id)).toMatchObject({ state: 'PAID', end });
});
