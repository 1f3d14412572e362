import { forgetCancellations } from '../../testing/forgetCancellations';
import { ledgerOf } from '../booking/ledger';
import { settlePayment } from '../booking/paymentIntents';
import { type Booking, BookingStatus } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { demoUser, listingById, userById } from '../data/lookups';
import type { GuestPassState } from '../data/Pass';
import { DAY, MINUTE } from '../data/time';
import type { World } from '../data/World';
import type { DemoPerson } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { type Message, messagesOf } from '../messages/Message';
import { cancelPass } from './cancelPass';
import { hostPassById } from './heldPasses';
import { saveHourBundles } from './saveHourBundles';

const PASS = `... on GuestPass { id state end hoursLeft price monthlyPriceWithFees creditsUsed autoRenewState renewAvailable
  pricePaid { amount } bookingStats { guestCanCancel hostCanCancel } pass { id discount hoursPerMonth } renewPass { id } }`;

interface Held {
  id: string;
  state: GuestPassState;
  end: string;
  hoursLeft: number;
  price: number;
  monthlyPriceWithFees: number;
  creditsUsed: number;
  autoRenewState: string;
  renewAvailable: boolean;
  pricePaid: { amount: number };
  bookingStats: { guestCanCancel: boolean };
  pass: { id: string; discount: number; hoursPerMonth: number };
  renewPass: { id: string } | null;
  message?: string;
}
interface ChargeInfo {
  activationChargeAmount: number;
  cancelCharges: number;
  cancelEligible: boolean;
  cancelHoursForfeited: number;
  message?: string;
}

function openShop(person: DemoPerson) {
  let now = Date.parse('2027-06-16T19:00:00Z');
  const marketplace = createMarketplace({ now: () => new Date(now) });
  const { world } = marketplace;
  const guest = demoUser(world, person);
  forgetCancellations(world);
  const token = marketplace.signIn(person);
  async function send<Answer>(query: string, input?: object): Promise<Answer> {
    const { data, error } = await ask<{ answer: Answer }>(marketplace, query, {
      token,
      variables: { input },
    });
    if (!data) throw new Error(error);
    return data.answer;
  }
  const mutate =
    (name: string, inputType: string, errorType: string) =>
    (input: object): Promise<Held> =>
      send(
        `mutation ($input: ${inputType}!) { answer: ${name}(input: $input) { ${PASS} ... on ${errorType} { message } } }`,
        input,
      );
  const passes = () => send<Held[]>(`{ answer: guestPassesV2(activeOrExpired: BOTH) { ${PASS} } }`);
  const find = async (test: (held: Held) => boolean): Promise<Held> => {
    const found = (await passes()).find(test);
    if (!found) throw new Error('The guest holds no such pass.');
    return found;
  };
  return {
    marketplace,
    world,
    guest,
    send,
    passes,
    find,
    wait(time: number) {
      now += time;
    },
    buyAgain: mutate('purchaseFullPass', 'PurchasePassInput', 'PurchasePassError'),
    changeCard: mutate(
      'guestPassV2UpdatePayment',
      'UpdateGuestPassV2PaymentInput',
      'UpdateGuestPassV2PaymentError',
    ),
    setAutoRenew: mutate(
      'updateGuestPassAutoRenew',
      'UpdateGuestPassAutoRenewInput',
      'UpdateGuestPassAutoRenewError',
    ),
    buy: (input: object) =>
      send<{ __typename: string; clientSecret: string; guestPass: Held; message: string }>(
        `mutation ($input: PurchasePassInput!) { answer: purchasePass(input: $input) { __typename
          ... on PaymentIntentOutput { clientSecret guestPass { id state isActive } } ... on PurchasePassError { message } } }`,
        input,
      ),
    cancel: (guestPassId: string, more = {}) =>
      send<{ succeeded?: boolean; message?: string }>(
        `mutation ($input: CancelPassInput!) { answer: cancelPass(input: $input) {
          ... on MutationResult { succeeded } ... on CancelPassError { message } } }`,
        { guestPassId, ...more },
      ),
    chargeInfo: (guestPassId: string) =>
      send<ChargeInfo>(
        `query ($input: GuestPassChargeInfoInput!) { answer: guestPassChargeInfoV2(input: $input) {
          ... on GuestPassChargeInfo { activationChargeAmount cancelCharges cancelEligible cancelHoursForfeited }
          ... on GuestPassChargeInfoError { message } } }`,
        { guestPassId },
      ),
    history: (guestPassId: string) =>
      send<{ id: string; price: number }[]>(
        `query ($input: GetGuestPassPurchaseHistoryInput!) {
          answer: guestPassPurchaseHistory(input: $input) { id price } }`,
        { guestPassId },
      ),
    /** What has moved for this guest since the start, in cents. */
    movements: () =>
      ledgerOf(world)
        .filter(({ userId, kind }) => userId === guest.id && kind !== 'release')
        .map(({ kind, amount }) => [kind, amount]),
  };
}

const cents = (amount: number) => Math.round(amount * 100);
/** What the app names before a pass is bought again. */
const shownPrice = ({ monthlyPriceWithFees, pass }: Held) =>
  cents((monthlyPriceWithFees * (100 - pass.discount)) / 100);

test('a pass renews by itself, charged once a month, and its hours roll over for three months', async () => {
  const { world, find, wait, movements, history, guest, buyAgain } = openShop('passholder');
  const { id, price, hoursLeft, pass } = await find(({ state }) => state === 'PAID');
  const month = ['charge', cents(price)];
  const charged = () => movements().filter(([, amount]) => amount === month[1]);

  wait(5 * 30 * DAY);
  const renewed = await find((held) => held.id === id);
  expect([renewed.state, renewed.hoursLeft]).toEqual(['PAID', 4 * pass.hoursPerMonth]);
  expect(hoursLeft).toBeLessThan(pass.hoursPerMonth);
  expect(charged()).toEqual(Array(5).fill(month));
  const months = await history(id);
  expect(months).toEqual(Array(6).fill({ id: expect.any(String), price }));
  expect(new Set(months.map((each) => each.id)).size).toBe(6);

  const [card, other] = guest.cards;
  Object.assign(card ?? {}, { last4: '0341' });
  wait(60 * DAY);
  const failed = await find((held) => held.id === id);
  expect([failed.state, charged().length]).toEqual(['RENEWAL_FAILED', 5]);
  expect(messagesOf(world).some(({ text }) => text.includes("couldn't be renewed"))).toBe(true);
  expect((await buyAgain({ passId: pass.id, paymentSourceId: card?.id })).message).toMatch(/declined/);
  expect(await buyAgain({ passId: pass.id, paymentSourceId: other?.id })).toMatchObject({
    id,
    state: 'PAID',
  });
  expect(charged()).toHaveLength(6);
});

test.each<GuestPassState>(['CANCELED', 'PAYMENT_FAILED', 'RENEWAL_FAILED', 'ACTIVATION_FAILED'])(
  'a pass in the state %s is put right for the price that was shown, once',
  async (state) => {
    const { find, guest, buyAgain, changeCard, chargeInfo, movements } = openShop('passholder');
    const held = await find((each) => each.state === state);
    const { id, pass } = held;
    const paymentSourceId = guest.cards[0]?.id;
    const isDue = state === 'ACTIVATION_FAILED';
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
    expect((await repair()).message).toEqual(
      isDue ? undefined : expect.stringMatching(/already have a pass/),
    );
    expect(movements()).toEqual([['charge', shown]]);
  },
);

describe('a payment that is confirmed on the phone', () => {
  async function open(input: object = {}) {
    const shop = openShop('guest');
    const { world, guest, buy, marketplace } = shop;
    Object.assign(guest.cards[0] ?? {}, { last4: '3184' });
    const passId = world.passes.find(({ listingId, name }) => listingId === 1 && name === 'VIP')?.id;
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
      expect([movements(), guest.credit]).toEqual([[], 2500]);
      expect((await buyAgain(purchase)).message).toMatch(/choose|Choose/);

      expect([settle(first.clientSecret, 'approved'), settle(first.clientSecret, 'approved')]).toEqual([
        true,
        false,
      ]);
      const held = await passes();
      expect(held).toHaveLength(before + 1);
      const bought = held.find(({ id }) => id === first.guestPass.id);
      expect([bought?.state, guest.credit]).toEqual(['PAID', 0]);
      expect(movements()).toEqual([
        ['credit', -2500],
        ['charge', bought?.pricePaid.amount],
      ]);
    },
  );

  test.each<[string, (opened: Awaited<ReturnType<typeof open>>) => unknown]>([
    ['is declined', ({ settle, first }) => settle(first.clientSecret, 'declined')],
    ['comes too late', ({ wait }) => wait(10 * MINUTE)],
    ['was replaced by another', ({ buy, purchase }) => buy(purchase)],
    ['counts on credits that are gone', ({ guest }) => Object.assign(guest, { credit: 100 })],
  ])('leaves nothing if it %s', async (_what, happen) => {
    const opened = await open();
    await happen(opened);
    expect(opened.settle(opened.first.clientSecret, 'approved')).toBe(false);
    expect([opened.movements(), (await opened.passes()).length]).toEqual([[], opened.before]);
  });
});

test('nobody renews terms that they have not seen', async () => {
  const { find, setAutoRenew, wait, world, marketplace } = openShop('passholder');
  const isChanged = ({ renewPass, pass }: Held) => !!renewPass && renewPass.id !== pass.id;
  const { id: guestPassId, pass, renewPass, autoRenewState } = await find(isChanged);
  expect(autoRenewState).toBe('DISABLED');
  const turnOn = (passId?: string) => setAutoRenew({ guestPassId, passId, isAutoRenew: true });
  for (const passId of [undefined, pass.id]) expect((await turnOn(passId)).message).toMatch(/new terms/);
  expect(await turnOn(renewPass?.id)).toMatchObject({ autoRenewState: 'ENABLED', pass: { id: pass.id } });

  // The host thinks again: what was accepted is no longer on sale.
  const latest = world.passes.find(({ id }) => id === Number(renewPass?.id));
  const host = world.users.find(
    ({ id }) => id === world.listings.find((listing) => listing.id === latest?.listingId)?.hostId,
  );
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  const tiers = [{ hours: latest?.hoursPerMonth ?? 0, enabled: true, percentageSavings: 60 }];
  const saved = saveHourBundles(
    { listingId: latest?.listingId ?? 0, type: 'FIXED_HOURS', tiers },
    { ...context, viewer: host },
  );
  expect(saved).toMatchObject({ numberOfAffectedGuests: 1 });
  const held = await find(({ id }) => id === guestPassId);
  expect(held.autoRenewState).toBe('DISABLED');
  expect((await turnOn(renewPass?.id)).message).toMatch(/new terms/);
  await turnOn(held.renewPass?.id);
  wait(30 * DAY);
  expect(await find(({ id }) => id === guestPassId)).toMatchObject({
    state: 'PAID',
    pass: held.renewPass,
  });

  const gone = await openShop('passholder').find(({ renewAvailable }) => !renewAvailable);
  expect((await setAutoRenew({ guestPassId: gone.id, isAutoRenew: true })).message).toBeTruthy();
});

test('a refund goes to the card that has paid, whatever pays from now on', async () => {
  const { find, cancel, changeCard, guest, world } = openShop('passholder');
  const { id } = await find(({ bookingStats }) => bookingStats.guestCanCancel);
  const [paying, other] = guest.cards;
  await changeCard({ guestPassId: id, paymentSourceId: other?.id });
  await cancel(id);
  expect(ledgerOf(world).at(-1)).toMatchObject({ kind: 'refund', paidWith: paying?.id });
});

test('a visit that was cancelled too late counts as a use: the pass is not refunded', async () => {
  const { find, cancel, guest, movements, world } = openShop('passholder');
  const { id } = await find(({ bookingStats }) => bookingStats.guestCanCancel);
  const visit = world.bookings.find(({ guestId }) => guestId === guest.id);
  if (!visit) throw new Error('The guest has booked nothing.');
  Object.assign(visit, {
    guestPassId: Number(id),
    passHours: 2,
    createdAt: new Date('2027-06-16T19:00:00Z'),
    end: new Date('2027-06-17T19:00:00Z'),
    status: BookingStatus.Cancelled,
    cancellation: { by: 'guest', at: visit.start, reason: '', isForfeited: true },
  } satisfies Partial<Booking>);
  expect(await cancel(id)).toEqual({ succeeded: true });
  expect(movements()).toEqual([]);
});

test('a cancellation does what was told before, and once', async () => {
  const { passes, cancel, chargeInfo, movements, guest } = openShop('passholder');
  const { credit } = guest;
  for (const held of await passes()) {
    const { id, state, pricePaid, creditsUsed, hoursLeft, bookingStats } = held;
    const told = await chargeInfo(id);
    const before = movements().length;
    if (told.cancelCharges > 0) expect((await cancel(id, { paymentSourceId: 'none' })).message).toBeTruthy();
    const answer = await cancel(id, { paymentSourceId: guest.cards[0]?.id });
    const moved = movements().slice(before);
    if (told.message || state === 'ACTIVATION_FAILED') {
      expect([answer.succeeded, moved]).toEqual([undefined, []]);
      continue;
    }
    expect(answer).toEqual({ succeeded: true });
    const after = (await passes()).find((each) => each.id === id);
    expect(after).toMatchObject({ state: 'CANCELED', hoursLeft: told.cancelHoursForfeited });
    if (told.cancelCharges > 0) expect(moved).toEqual([['charge', cents(told.cancelCharges)]]);
    else if (bookingStats.guestCanCancel)
      expect(moved.filter(([, amount]) => amount !== 0)).toEqual([
        ...(creditsUsed > 0 ? [['credit', creditsUsed]] : []),
        ['refund', pricePaid.amount],
      ]);
    else expect([moved, told.cancelHoursForfeited]).toEqual([[], hoursLeft]);
    expect((await cancel(id)).message).toMatch(/already been canceled/);
  }
  expect(guest.credit).toBe(credit + 2000);
});

test('a pass that ends with the season says so in its last month, and cannot be made to renew', async () => {
  const { world, wait, buyAgain, setAutoRenew, find, history } = openShop('guest');
  const pass = world.passes.find(({ listingId, name }) => listingId === 1 && name === 'VIP');
  if (!pass) throw new Error('The pool sells no such pass.');
  pass.endsWithSeason = true;
  wait(40 * DAY);
  const { id, autoRenewState } = await buyAgain({ passId: String(pass.id), paymentSourceId: 'card_1_visa' });
  expect(autoRenewState).toBe('ENABLED');

  wait(65 * DAY);
  expect(await find((held) => held.id === id)).toMatchObject({
    state: 'PAID',
    autoRenewState: 'DISABLED',
  });
  expect(await history(id)).toHaveLength(3);
  expect((await setAutoRenew({ guestPassId: id, isAutoRenew: true })).message).toMatch(/season/);
});

test('nobody renews into a month of a few days, and none is sold in which the place is closed', async () => {
  const { world, wait, buyAgain, find, send, movements } = openShop('guest');
  const VIP = 3;
  const rows = () =>
    send<{ id: string; passExpiration: string }[]>(
      '{ answer: listingPassesV2(input: { listingId: 1, includeV3Passes: true }) { id passExpiration } }',
    );
  const buy = () => buyAgain({ passId: VIP, paymentSourceId: 'card_1_visa' });
  listingById(world, 1).availability.season = { from: '05-01', to: '07-20' };
  const visit = { pool_id: 1, date: '2027-07-10', from: '12:00', to: '14:00', adult_guests: 2 };
  const begun = await send<{ message: string }>(
    'mutation ($input: BookPoolInput!) { answer: bookPool(data: $input) { message } }',
    { ...visit, use_premium_amenities: [], payment_source_id: 'card_1_visa', upsell_pass_id: VIP },
  );
  expect(begun.message).toMatch(/season ends soon after this visit/);
  const { id, autoRenewState } = await buy();
  expect(autoRenewState).toBe('DISABLED');
  wait(32 * DAY);
  expect(await find((held) => held.id === id)).toMatchObject({ hoursLeft: 0 });
  expect(movements().filter(([, amount]) => amount === 66_000)).toHaveLength(1);

  // Whoever wants the last days is told how few they are, on a phone in New York, too.
  const shown = (await rows()).find((row) => row.id === `${VIP}`)?.passExpiration ?? '';
  const { end } = await buy();
  expect([shown, end].map((instant) => new Date(instant))).toEqual(
    Array.from({ length: 2 }, () => new Date('2027-07-20T12:00-07:00')),
  );

  wait(31 * DAY);
  expect(await rows()).toEqual([]);
  expect((await buy()).message).toMatch(/closed for the season/);
  wait(270 * DAY);
  expect(await rows()).toContainEqual({ id: `${VIP}`, passExpiration: expect.any(String) });
});

const off = (from: string, to: string) => ({ from: `2027-${from}`, to: `2027-${to}` });

test.each([
  ['a week off at the end of its month', off('07-14', '07-21'), [32, 98], 4],
  ['that week off, over before anybody looks', off('07-14', '07-21'), [130], 4],
  ['a month off that it outlasts', off('06-18', '07-17'), [10, 120], 4],
  ['a month off in which it ends', off('07-10', '08-09'), [32, 98], 0],
  ['a winter off, over before anybody looks', off('07-20', '10-01'), [130], 0],
])(
  'a pass renews unless a long off season takes its next month: %s',
  async (_name, pause, looks, renewals) => {
    const { world, wait, buyAgain, find, history } = openShop('guest');
    const { id, pass } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
    listingById(world, 1).availability.pause = pause;
    const look = () => find((held) => held.id === id);
    const autoRenewState = renewals > 0 ? 'ENABLED' : 'DISABLED';
    expect(await look()).toMatchObject({ renewAvailable: true, autoRenewState });
    for (const days of looks) {
      wait(days * DAY);
      const { hoursLeft } = await look();
      expect(hoursLeft > pass.hoursPerMonth).toBe(renewals > 0 && days > 31);
    }
    expect(await history(id)).toHaveLength(1 + renewals);
  },
);

test('who goes on with a pass reads once on which days of the next month its space is closed', async () => {
  const { world, guest, wait, buyAgain, passes } = openShop('guest');
  await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  listingById(world, 1).availability.pause = off('07-24', '07-31');
  for (const days of [10, 22, 2]) {
    wait(days * DAY);
    await passes();
  }
  const isNews = ({ receiverId, text }: Message) =>
    receiverId === guest.id && text.includes('from July 24 until July 31');
  expect(messagesOf(world).filter(isNews)).toHaveLength(1);
});

test('a last month that was sold as such stays the last, also if its host opens again', async () => {
  const { world, wait, buyAgain, find, history } = openShop('guest');
  const { availability } = listingById(world, 1);
  availability.pause = off('07-01', '09-01');
  const { id, autoRenewState } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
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
    const { world, wait, buyAgain, find, history, setAutoRenew } = openShop('guest');
    const { id, end } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
    const { availability } = listingById(world, 1);
    const { opens } = availability;
    const look = () => find((held) => held.id === id);
    availability.opens = 23;
    const held = world.guestPasses.find((each) => each.id === Number(id));
    // In the very second in which its month ends, which is the last of its day.
    wait(Number(held?.end) - Date.parse('2027-06-16T19:00:00Z'));
    expect(await look()).toMatchObject({ autoRenewState: 'ENABLED' });
    expect((await look()).end > end).toBe(true);
    // It may still be charged tonight, if its host changes their mind.
    availability.pause = off('07-25', '10-01');
    expect(await look()).toMatchObject({ autoRenewState: 'ENABLED' });
    availability.pause = null;
    // Another card can pay for the next month.
    expect(
      await setAutoRenew({ guestPassId: id, isAutoRenew: true, paymentSourceId: 'card_1_visa' }),
    ).toMatchObject({ autoRenewState: 'ENABLED' });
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
    openShop('guest');
  const { id, hoursLeft } = await buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  const { availability, hostId } = listingById(world, 1);
  const { opens } = availability;
  const look = () => find((held) => held.id === id);
  availability.opens = 23;
  wait(32 * DAY);
  expect(await look()).toMatchObject({ pricePaid: { amount: 0 }, bookingStats: { hostCanCancel: true } });
  expect(await chargeInfo(id)).toEqual({
    activationChargeAmount: 0,
    cancelCharges: 0,
    cancelEligible: false,
    cancelHoursForfeited: hoursLeft,
  });

  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  const letGo = () => cancelPass({ guestPassId: id }, { ...context, viewer: userById(world, hostId) });
  if (isByGuest) expect(await cancel(id)).toEqual({ succeeded: true });
  else expect(letGo()).toBeUndefined();
  availability.opens = opens;
  wait(DAY);
  expect(await look()).toMatchObject({ state: 'CANCELED', hoursLeft: 0 });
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
  const { world, wait, find, changeCard, chargeInfo, movements, guest } = openShop('passholder');
  const held = await Promise.all(
    (['PENDING', 'ACTIVATION_FAILED'] as const).map((state) => find((each) => each.state === state)),
  );
  for (const { pass } of held)
    close(world, listingById(world, hostPassById(world, Number(pass.id)).listingId), guest.id);
  const [{ id }, failed] = held as [Held, Held];
  expect(await chargeInfo(id)).toMatchObject({ activationChargeAmount: 0, cancelCharges: 0 });
  wait(10 * DAY);
  expect(await find((each) => each.id === id)).toMatchObject({ state: 'CANCELED', hoursLeft: 0 });
  const input = { guestPassId: failed.id, paymentSourceId: guest.cards[0]?.id };
  expect((await changeCard(input)).message).toMatch(/closed for the season|can't be paid for/);
  expect(movements()).toEqual([]);
});

test('no month is sold of which most is over before the place opens', async () => {
  const { world, buyAgain, movements, wait } = openShop('guest');
  listingById(world, 1).availability.season = { from: '07-12', to: '10-30' };
  const buy = () => buyAgain({ passId: 3, paymentSourceId: 'card_1_visa' });
  expect((await buy()).message).toMatch(/once it opens again/);
  expect(movements()).toEqual([]);
  wait(14 * DAY);
  expect(await buy()).toMatchObject({ state: 'PAID' });
});

test('a pass that still runs is brought back only for a month that the season leaves', async () => {
  const { world, guest, find, buyAgain, movements } = openShop('passholder');
  const { pass, end } = await find(({ state }) => state === 'CANCELED');
  const { listingId } = hostPassById(world, Number(pass.id));
  const other = world.passes.find((each) => each.listingId === listingId && each.id !== Number(pass.id));
  listingById(world, listingId).availability.season = { from: '04-01', to: end.slice(5, 10) };
  const buy = (passId?: string | number) => buyAgain({ passId, paymentSourceId: guest.cards[0]?.id });
  expect((await buy(pass.id)).message).toMatch(/season ends too soon/);
  expect(movements()).toEqual([]);
  // Another one holds from today, with terms of its own.
  expect(await buy(other?.id)).toMatchObject({ state: 'PAID', end });
});
