/*
 * Tests the passes that hosts put on sale, from saving their terms to a guest buying, renewing or
 * losing one. `openShop` builds a marketplace with a movable clock, and small builders write the
 * GraphQL for the three ways to save a pass: by type, as a bundle of hours, or as a form. Most
 * tests run these against the world and then read its passes, guest passes and ledger directly. A
 * recurring rule is that a guest is bound to the terms they agreed to, so terms changed under a
 * held pass appear as another pass with its own id. Time moves through `wait`, and a request must
 * follow it before renewals can be checked.
 */
import { ledgerOf } from '../booking/ledger';
import { settlePayment } from '../booking/paymentIntents';
import type { Region } from '../context';
import { type Listing, ListingStatus } from '../data/Listing';
import { demoUser, listingById } from '../data/lookups';
import type { HostPass } from '../data/Pass';
import { DAY } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

/**
 * Ids of the demo host's listings. By default the builders below save typed passes for the court,
 * bundles for the tub and forms for the pool.
 */
const [POOL, COURT, TUB] = [1, 2, 3];

type Answer = Record<string, unknown> & { message?: string };

/** A Wednesday noon in Los Angeles. The demo guest holds no pass, and nobody has bought one of the host's. */
function openShop(region: Region = 'us') {
  let now = Date.parse('2027-06-16T19:00:00Z');
  const marketplace = createMarketplace({ now: () => new Date(now) });
  const { world } = marketplace;
  // Starting from none, `guestPasses[0]` is the pass that the test itself bought.
  world.guestPasses = [];
  const tokens = { guest: marketplace.signIn('guest', region), host: marketplace.signIn('host', region) };
  const send = async (fields: string, as: DemoRole = 'host') => {
    const options = { token: tokens[as], region };
    // The first word of the field decides the operation: `savePass` is sent as a mutation,
    // `guestPass` as a query. A mutation that starts with another verb has to be added here, or it
    // goes out as a query.
    const operation = /^(activate|cancel|deactivate|purchase|save|update)/.test(fields)
      ? 'mutation'
      : 'query';
    const { data, error } = await ask<{ answer: Answer }>(
      marketplace,
      `${operation} { answer: ${fields} }`,
      options,
    );
    // A request that fails as a whole is given the same shape as an error inside the answer, so
    // tests find either one under `message`.
    return data?.answer ?? { message: error };
  };
  return {
    marketplace,
    world,
    send,
    // Moves the clock in milliseconds and runs nothing by itself. The tests send some request
    // afterwards, if only `me { id }`, and look at the renewals then.
    wait(time: number) {
      now += time;
    },
    // Finds the last match, because changed terms can leave the earlier pass in the world. Bundles
    // are told apart by their hours, and the tests work with the one of 12. The result is the live
    // object, so a later change of its state shows in it.
    current: (listingId: number, type: HostPass['type']) =>
      world.passes.findLast(
        (pass) =>
          pass.listingId === listingId &&
          pass.type === type &&
          (type !== 'FIXED_HOURS' || pass.hoursPerMonth === 12),
      ) as HostPass,
    // Answers with an `id` when the purchase worked and with a `message` when it didn't.
    buy: (passId: number) =>
      send(
        `purchaseFullPass(input: { passId: "${passId}", paymentSourceId: "card_1_visa" }) {
          ... on GuestPass { id hoursLeft pricePaid { amount currencyCode } } ... on PurchasePassError { message } }`,
        'guest',
      ),
  };
}

/**
 * Names just the terms to change. Two saves in a row add up, as the first case of the sale test
 * relies on.
 */
const typed = (fields: string, type = 'WEEKDAY') =>
  `savePass(input: { listingId: ${COURT}, type: ${type}, ${fields} }) {
    __typename ... on Pass { state availableTimes { from to } } ... on InvalidPassError { message } }`;
/**
 * An unfinished fragment: the caller adds the times and the closing brackets, as in `"05:30", to:
 * "11:30" }]`.
 */
const HOURS = 'availableTimes: [{ from: ';
/**
 * `fields` lands inside the tier and `more` beside it in the input. A caller can therefore close
 * the tier early and open a second one.
 */
const bundle = (fields: string, off = 25, more = '') =>
  `savePassV2(input: { listingId: ${TUB}, type: FIXED_HOURS, ${more}
    tiers: [{ hours: 12, percentageSavings: ${off}, ${fields} }] }) { __typename ... on InvalidPassError { message } }`;
/**
 * Sends the complete terms each time, unlike `typed`. Its defaults have to match the pool's pass
 * as the world starts out, or a pause sent through it would count as new terms.
 */
const form = (fields: string, hours = 10, more = 'dayTypes: [WEEKDAYS], timeType: ALL_DAY') =>
  `savePassV3(input: { listingId: ${POOL}, type: FAMILY_AND_FRIENDS, ${more}, hoursPerMonth: ${hours},
    discount: 25, maxGuests: 6, expirationType: INDEFINITELY, ${fields} }) {
    __typename ... on PassFormV3 { state } ... on InvalidPassError { message } }`;

/**
 * The day after the clock starts, and a weekend day two days later.
 */
const THURSDAY = '2027-06-17';
const SATURDAY = '2027-06-19';

// Prices are in cents and include the 10% fee. The typed pass costs 12,345, so 13,579.5 is rounded
// to 13,580; against 10 hours at 5,000 that price is 75% off. The bundle is 12 × 5,000 less 25%,
// which is 45,000, or 49,500 with the fee. The form is 10 × 5,000 less 25%, which is 37,500, or
// 41,250. `covered` gives the minutes that the pass pays of a two-hour visit: from 12:00 to 14:00,
// a pass valid from 13:00 covers 60.
test.each([
  {
    name: 'a typed pass, at its own price',
    type: 'WEEKDAY',
    listingId: COURT,
    saves: [
      typed(
        `eligibleDays: [MONDAY, TUESDAY, WEDNESDAY, THURSDAY], availableTimes: [{ from: "13:00", to: "20:00" }]`,
      ),
      typed('maxDurationMinutes: 150, maxGuests: 3, price: { amount: 12345, currencyCode: "AUD" }'),
    ],
    // With the fee of 10%.
    month: { hoursLeft: 10, pricePaid: 13_580, discount: 75 },
    covered: { [`${THURSDAY}T12:00`]: 60, [`${THURSDAY}T14:00`]: 120, [`${SATURDAY}T14:00`]: 0 },
  },
  {
    name: 'a bundle of hours, without weekends',
    type: 'FIXED_HOURS',
    listingId: TUB,
    saves: [bundle('enabled: true', 25, 'enabledForWeekends: false, enabledForHolidays: false,')],
    // 12 hours at 50 dollars.
    month: { hoursLeft: 12, pricePaid: 49_500, discount: 25 },
    covered: { [`${THURSDAY}T14:00`]: 120, [`${SATURDAY}T14:00`]: 0 },
  },
  {
    name: 'a form, for mornings',
    type: 'FAMILY_AND_FRIENDS',
    listingId: POOL,
    saves: [form('state: ACTIVE', 10, 'dayTypes: [WEEKDAYS], timeType: MORNINGS')],
    // 10 hours at 50 dollars.
    month: { hoursLeft: 10, pricePaid: 41_250, discount: 25 },
    covered: { [`${THURSDAY}T10:00`]: 60, [`${THURSDAY}T14:00`]: 0, [`${SATURDAY}T09:00`]: 0 },
  },
] as const)('$name: what a host saves is what a guest sees, pays and books with', async (sale) => {
  const { world, send, buy, current } = openShop('au');
  const listing = listingById(world, sale.listingId);
  listing.address.country = 'AU';
  // Ten guests are included, so the two adults of the visits below add nothing to the price.
  listing.pricing = { scheme: 'PER_GUEST', hourly: 5000, includedGuests: 10, extraGuestHourly: 0 };
  // Passes carry an hourly price of their own, so setting that of the listing wouldn't be enough
  // for the sums above.
  for (const pass of world.passes) Object.assign(pass, { offer: null, hourly: 5000 });
  for (const save of sale.saves) expect(await send(save)).not.toHaveProperty('message');

  // Looked up after the saves, since new terms may have come with a new id.
  const { id } = current(sale.listingId, sale.type);
  const offer = `listingPassesForGuestV2(listingId: ${sale.listingId}, includeV3Passes: true) {
    ... on ListingPassesForGuestOutput { availablePasses { id fullPrice { amount } totalHours discount } } }`;
  const { hoursLeft, pricePaid, discount } = sale.month;
  expect((await send(offer, 'guest')).availablePasses).toContainEqual({
    id: `${id}`,
    fullPrice: { amount: pricePaid },
    totalHours: hoursLeft,
    discount,
  });
  const bought = await buy(id);
  expect(bought).toMatchObject({ hoursLeft, pricePaid: { amount: pricePaid, currencyCode: 'AUD' } });

  const covered: Record<string, unknown> = {};
  for (const from of Object.keys(sale.covered)) {
    // Adds two hours to the digits before the colon: T12:00 becomes T14:00 and T09:00 becomes
    // T11:00. Nothing pads the result, so a start before 08:00 would give a single digit and an
    // invalid time.
    const to = from.replace(/\d\d(?=:)/, (hour) => `${Number(hour) + 2}`);
    const visit = `guestPassPricing(input: { guestPassId: "${bought.id}", adultGuests: 2,
      from: "${from}:00-07:00", to: "${to}:00-07:00" }) { ... on GetGuestPassPricingResponse { includedMinutes } }`;
    covered[from] = (await send(visit, 'guest')).includedMinutes;
  }
  expect(covered).toEqual(sale.covered);
});

/**
 * `goesOn` tells whether a held pass still renews while its sale is paused. Each `pause` repeats
 * the terms already on sale, so it changes nothing but the state; `change` then alters the terms,
 * and `launch` repeats the altered ones where it sends terms at all.
 */
const pausing = [
  {
    type: 'WEEKDAY',
    goesOn: true,
    listingId: COURT,
    pause: (id: number) => `deactivatePass(input: { passId: "${id}" }) { state }`,
    change: typed('price: { amount: 90000, currencyCode: "USD" }'),
    launch: (id: number) => `activatePass(input: { passId: "${id}" }) { __typename }`,
  },
  {
    type: 'FIXED_HOURS',
    goesOn: false,
    listingId: TUB,
    pause: () => bundle('enabled: false', 30),
    change: bundle('enabled: false', 10),
    launch: () => bundle('enabled: true', 10),
  },
  {
    type: 'FAMILY_AND_FRIENDS',
    goesOn: true,
    listingId: POOL,
    pause: () => form('state: INACTIVE'),
    change: form('state: INACTIVE', 40),
    launch: () => form('state: ACTIVE', 40),
  },
] as const;

test.each(pausing)(
  'a $type pass that is paused can only be bought by who has yet to pay for it, and renews: $goesOn',
  async ({ type, listingId, goesOn, pause }) => {
    const { world, send, buy, current, wait } = openShop();
    // Puts the bundle on sale at 30%, the figure that its `pause` sends, so that the pause is no
    // change of terms.
    if (type === 'FIXED_HOURS') await send(bundle('enabled: true', 30));
    const { id: passId } = current(listingId, type);
    const { id } = await buy(passId);
    const [held] = world.guestPasses;
    if (!held) throw new Error('The guest could not buy it.');
    // Besides reading the flag, this is the request that lets the marketplace notice the time that
    // has passed.
    const look = () => send(`guestPass(guestPassId: ${id}) { renewAvailable }`, 'guest');
    await send(pause(passId));
    expect(await look()).toEqual({ renewAvailable: goesOn });
    const months = () => held.pastMonths.length;
    // Longer than any calendar month, so one renewal has come due.
    wait(32 * DAY);
    await look();
    // A renewal moves the finished month to `pastMonths`. The bundle isn't renewed and loses
    // `autoRenew` instead.
    expect([months(), held.autoRenew]).toEqual(goesOn ? [1, true] : [0, false]);

    // Another card pays for what this one could not.
    held.paymentSourceId = 'gone';
    wait(32 * DAY);
    expect(await look()).toEqual({ renewAvailable: goesOn });
    // A guest with a month still to pay may buy the paused pass with a working card. For the
    // bundle nothing is owed, so it counts as off sale.
    expect((await buy(passId)).message).toBe(goesOn ? undefined : 'This pass is no longer on sale.');

    await send(`cancelPass(input: { guestPassId: "${id}" }) { __typename }`, 'guest');
    expect(await look()).toEqual({ renewAvailable: false });
    // Once the pass is cancelled there is no month left to pay for, and the same purchase is
    // refused for all three kinds.
    expect((await buy(passId)).message).toBe('This pass is no longer on sale.');
  },
);

test.each(pausing)(
  'who holds a $type pass goes on with terms changed in a pause only after a review',
  async (sale) => {
    const { world, send, buy, current, wait } = openShop();
    if (sale.type === 'FIXED_HOURS') await send(bundle('enabled: true', 30));
    const before = current(sale.listingId, sale.type);
    const { id } = await buy(before.id);
    const [held] = world.guestPasses;
    const charged = () =>
      ledgerOf(world).filter(({ purpose, kind }) => purpose === 'pass' && kind === 'charge');

    await send(sale.pause(before.id));
    // The pause by itself leaves the renewal switched on, for bundles too. It's the changed terms
    // that end it below.
    expect([before.state, held?.autoRenew]).toEqual(['INACTIVE', true]);
    await send(sale.change);
    // The id is looked up after the change, because `activatePass` has to launch the new terms and
    // not the old ones.
    await send(sale.launch(current(sale.listingId, sale.type).id));
    const after = current(sale.listingId, sale.type);
    expect([after.state, after.id === before.id]).toEqual(['ACTIVE', false]);
    expect(held).toMatchObject({ passId: before.id, autoRenew: false });
    // The old terms disappear from the host's list although a guest still holds them.
    const rows = `listingPassesV2(input: { listingId: ${sale.listingId}, includeV3Passes: true }) { id }`;
    expect(await send(rows)).not.toContainEqual({ id: `${before.id}` });

    // The guest names the pass whose terms they accept. Naming the old one is refused with a
    // request to review the new terms.
    const renew = (passId: number) =>
      send(
        `updateGuestPassAutoRenew(input: { guestPassId: "${id}", isAutoRenew: true, passId: "${passId}" }) {
        ... on UpdateGuestPassAutoRenewError { message } }`,
        'guest',
      );
    expect((await renew(before.id)).message).toMatch(/review its new terms/);
    // The query selects a message from the error type and nothing from a success, so an empty
    // object means that it worked.
    expect(await renew(after.id)).toEqual({});
    wait(32 * DAY);
    await send('me { id }');
    // The held pass moves to the new terms when it renews, not when the guest agrees to them. The
    // two charges are the purchase and this one renewal.
    expect(held).toMatchObject({ passId: after.id, state: 'PAID' });
    expect(charged()).toHaveLength(2);
  },
);

// The counterpart of the test above: a description isn't among the terms, so the pass keeps its id
// and the guest's renewal stays on.
test('a new note to guests is no new terms, and ends no renewal', async () => {
  const { world, send, buy, current } = openShop();
  const { id } = current(COURT, 'WEEKDAY');
  await buy(id);
  await send(typed('description: "New nets!"'));
  expect(current(COURT, 'WEEKDAY')).toMatchObject({ id, description: 'New nets!' });
  expect(world.guestPasses[0]).toMatchObject({ passId: id, autoRenew: true });
});

test('a guest whose pass the host cancels gets everything back, once, and reads why', async () => {
  const { world, send, buy, current } = openShop();
  const { id } = await buy(current(COURT, 'WEEKDAY').id);
  const cancel = `cancelPass(input: { guestPassId: "${id}", cancelReason: "Repairs", cancelNote: " So sorry! " }) {
    ... on MutationResult { succeeded } ... on CancelPassError { message } }`;
  // Sent twice on purpose. The second attempt has to fail without adding another refund to the
  // ledger.
  expect(await send(cancel)).toEqual({ succeeded: true });
  expect(await send(cancel)).toEqual({ message: 'This pass has already been canceled.' });
  // The first movement is the purchase and the rest must be a single refund of the same amount,
  // with nothing held back.
  const [charge, ...refunds] = ledgerOf(world).filter(({ purpose }) => purpose === 'pass');
  expect(refunds).toEqual([expect.objectContaining({ kind: 'refund', amount: charge?.amount })]);
  expect(world.guestPasses[0]).toMatchObject({ hoursLeft: 0, cancellation: { reason: 'Repairs' } });
  // The host's note reaches the guest as a message, without the spaces around it.
  expect(messagesOf(world).at(-1)).toMatchObject({
    text: 'So sorry!',
    receiverId: demoUser(world, 'guest').id,
  });
});

// Each row closes the listing in a different way. Under the first two the pass keeps the state
// ACTIVE and yet isn't offered to guests; pricing by the day makes it INACTIVE.
test.each<[string, HostPass['state'], (listing: Listing) => void]>([
  ['closes its days', 'ACTIVE', ({ availability }) => Object.assign(availability, { days: [6, 7] })],
  ['opens for too short a time', 'ACTIVE', ({ availability }) => Object.assign(availability, { opens: 21 })],
  [
    'is let by the day',
    'INACTIVE',
    (listing) => {
      listing.pricing = { scheme: 'DAILY', daily: 40_000 };
    },
  ],
])('nobody can buy or renew a pass whose listing %s, which leaves it %s', async (_name, state, close) => {
  const { world, send, buy, current, wait } = openShop();
  const pass = current(COURT, 'WEEKDAY');
  await buy(pass.id);
  // All three listings are closed, because the launches below try one kind of pass at each.
  for (const id of [POOL, COURT, TUB]) {
    const listing = listingById(world, id);
    // A minimum stay of two hours is what makes an opening at 21 too short for a visit.
    listing.availability.minHours = 2;
    close(listing);
  }
  expect(await send(`listingPassesV2(input: { listingId: ${COURT}, active: true }) { id }`, 'guest')).toEqual(
    [],
  );
  expect(pass.state).toBe(state);
  for (const launch of [
    `activatePass(input: { passId: "${pass.id}" }) { ... on PassActivationError { message } }`,
    bundle('enabled: true', 25, 'enabledForWeekends: false,'),
    form('state: ACTIVE'),
  ])
    expect((await send(launch)).message).toMatch(/Your space is open|by the hour|not for your space/);
  // The month already paid for isn't taken away: the guest keeps its 8 hours.
  expect(world.guestPasses[0]).toMatchObject({ state: 'PAID', hoursLeft: 8 });
  // Well past the end of the month. The renewal that was due didn't happen, so there is no past
  // month and `autoRenew` is off.
  wait(46 * DAY);
  await send('me { id }');
  expect(world.guestPasses[0]).toMatchObject({ autoRenew: false, pastMonths: [] });
  // Either wording will do, since the pass may still be ACTIVE or already INACTIVE, depending on
  // the row.
  expect((await buy(pass.id)).message).toMatch(/isn't open at the times|no longer on sale/);
});

test('a pass changed to hours at which the place is closed is off sale at once', async () => {
  const { world, send } = openShop();
  const { availability } = listingById(world, COURT);
  // For a while only, so another change doesn't end the sale.
  availability.opens = 21;
  // The save leaves the hours alone, so the pass stays on sale even though the court opens too
  // late for it at this moment.
  expect(await send(typed('description: "New nets!"'))).toMatchObject({ state: 'ACTIVE' });
  availability.opens = 12;
  // These hours end at 11:30, before the court opens at noon. The save is accepted and the hours
  // are kept, but the pass goes off sale.
  expect(await send(typed(`${HOURS}"05:30", to: "11:30" }]`))).toMatchObject({
    state: 'INACTIVE',
    availableTimes: [{ from: '05:30', to: '11:30' }],
  });
});

test('nothing goes on sale at a place that is not online, and what is on sale there can be changed', async () => {
  const { world, send, current } = openShop();
  const { id } = current(COURT, 'WEEKDAY');
  // Paused after the passes went on sale, so the first loop changes what is already sold and the
  // second tries to start a sale.
  for (const listing of world.listings) listing.status = ListingStatus.Paused;
  const sold = [current(COURT, 'WEEKDAY'), current(TUB, 'FIXED_HOURS'), current(POOL, 'FAMILY_AND_FRIENDS')];
  for (const change of [typed('maxGuests: 2'), bundle('enabled: true', 50), form('state: ACTIVE', 12)])
    expect(await send(change)).not.toHaveProperty('message');
  expect(sold.map(({ state }) => state)).toEqual(['ACTIVE', 'ACTIVE', 'ACTIVE']);

  // Set directly in the world, which takes the passes off sale without changing their terms.
  for (const pass of sold) pass.state = 'INACTIVE';
  for (const launch of [
    `activatePass(input: { passId: "${id}" }) { ... on PassActivationError { message } }`,
    bundle('enabled: true'),
    form('state: ACTIVE'),
  ])
    expect((await send(launch)).message).toMatch(/not online/);
});

test('a bundle keeps its days and its price of an hour, and comes back on sale at that of the day', async () => {
  const { world, send, current } = openShop();
  const { hourly } = current(TUB, 'FIXED_HOURS');
  // Raises the listing's price by 900, so the pass's own hourly price can be told apart from that
  // of the day.
  listingById(world, TUB).pricing = {
    scheme: 'PER_GUEST',
    hourly: hourly + 900,
    includedGuests: 10,
    extraGuestHourly: 0,
  };
  await send(bundle('enabled: true', 40, 'enabledForWeekends: false, enabledForHolidays: false,'));
  const terms = { discountPercent: 40, days: [1, 2, 3, 4], holidays: false };
  expect(current(TUB, 'FIXED_HOURS')).toMatchObject({ ...terms, hourly });
  // This save doesn't mention weekends or holidays, and the earlier choice must survive it. The
  // hourly price stays put as well, since the bundle only goes off sale.
  await send(bundle('enabled: false', 40));
  expect(current(TUB, 'FIXED_HOURS')).toMatchObject({ ...terms, hourly });
  await send(bundle('enabled: true', 40));
  // Going from off to on is what takes over the new hourly price. The save before last changed a
  // bundle that was already on sale and kept the old one.
  expect(current(TUB, 'FIXED_HOURS')).toMatchObject({ ...terms, hourly: hourly + 900 });
});

test('a payment on the phone is for the terms that the guest has seen', async () => {
  const { marketplace, world, send, current } = openShop();
  const { id } = current(COURT, 'WEEKDAY');
  const pay = `purchasePass(input: { passId: "${id}", appleGooglePay: true }) {
    ... on PaymentIntentOutput { clientSecret } }`;
  // This only opens the payment. The guest gets the pass when `settlePayment` succeeds, which
  // leaves time for the host to change the terms in between.
  const { clientSecret } = await send(pay, 'guest');
  await send(typed('maxDurationMinutes: 60'));
  // The payment was approved, but for terms that no longer hold, so it isn't settled and the guest
  // receives no pass.
  expect(settlePayment(marketplace, `${clientSecret}`, 'approved')).toBe(false);
  expect(world.guestPasses).toEqual([]);
});

test('nothing comes of a save that makes no sense, or is for what is not theirs', async () => {
  const { marketplace, world, send } = openShop();
  const idOf = (isWanted: (pass: HostPass) => boolean) => world.passes.find(isWanted)?.id;
  // Ids that the host may not switch on or off: a pass at another's listing, one of the type
  // VIP_ACCESS, terms that have been replaced, an id that doesn't exist and one that isn't a
  // number.
  const ids = [
    idOf(({ listingId }) => listingId > 4),
    idOf(({ listingId, type }) => listingId === POOL && type === 'VIP_ACCESS'),
    // The terms that the court's pass had once.
    idOf(({ listingId, type }) => listingId === COURT && type === 'WEEKDAY'),
    99_999,
    'NaN',
  ];
  // A snapshot as text, since the passes are live objects and a reference would change along with
  // them.
  const before = JSON.stringify(world.passes);
  const accepted: unknown[] = [];
  // Most entries break a single rule in an otherwise valid save, such as minutes of 99, an end
  // before the start, or two tiers for the same 12 hours.
  for (const save of [
    typed(`${HOURS}"25:99", to: "26:00" }]`),
    typed(`${HOURS}"06:99", to: "20:00" }]`),
    typed(`${HOURS}"20:00", to: "08:00" }]`),
    typed('availableTimes: []'),
    typed('eligibleDays: []'),
    typed('eligibleDays: [MONDAY, TUESDAY, WEDNESDAY, THURSDAY, SATURDAY]'),
    typed('eligibleDays: [MONDAY, TUESDAY, WEDNESDAY, FRIDAY]'),
    typed('maxDurationMinutes: -60'),
    typed('maxGuests: 100000'),
    typed('passAmenities: ["towels"]'),
    typed('price: { amount: 0, currencyCode: "USD" }'),
    typed('price: { amount: 9000, currencyCode: "AUD" }'),
    typed(`description: "${'a'.repeat(5000)}"`),
    typed('maxGuests: 2', 'VIP_ACCESS'),
    typed('maxGuests: 2').replace(`listingId: ${COURT}`, 'listingId: 50'),
    bundle('enabled: true', 95),
    bundle('enabled: true }, { hours: 12, percentageSavings: 40, enabled: false'),
    bundle('enabled: true').replace('hours: 12', 'hours: 13'),
    form('state: ACTIVE', 0),
    form('state: ACTIVE', 10, 'dayTypes: [], timeType: ALL_DAY'),
    form('state: ACTIVE').replace('FAMILY_AND_FRIENDS', 'TENNIS_VIP'),
    form('state: DRAFT').replace('FAMILY_AND_FRIENDS', 'VIP_ACCESS'),
    form('state: DRAFT', 10, 'dayTypes: [WEEKENDS], timeType: MORNINGS').replace(
      'FAMILY_AND_FRIENDS',
      'VIP_ACCESS',
    ),
    ...ids.map((id) => `activatePass(input: { passId: "${id}" }) { __typename }`),
  ]) {
    const { __typename } = await send(save);
    // Collects what got through, so a failure shows the whole list at once. A request that fails
    // altogether has no `__typename` and is collected too: the refusal has to come as one of the
    // two error types.
    if (!['InvalidPassError', 'PassActivationError'].includes(`${__typename}`)) accepted.push(save);
  }
  for (const id of ids) {
    // This mutation selects no error type, so a refusal shows up as the message of the failed
    // request.
    const { message } = await send(`deactivatePass(input: { passId: "${id}" }) { state }`);
    if (!message) accepted.push(id);
  }
  expect(accepted).toEqual([]);
  // Makes sure that the refusals came from the rules for passes, and not from queries the
  // marketplace couldn't answer.
  expect(marketplace.requests.filter(({ unanswerable }) => unanswerable)).toEqual([]);
  expect(JSON.stringify(world.passes)).toBe(before);
});
