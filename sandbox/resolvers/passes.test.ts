/*
 * Drives the marketplace through GraphQL as its demo guest or host, and checks both the answers
 * and the records these leave behind. Each test opens a marketplace of its own with a fixed clock,
 * so purchases, cancellations and direct edits to the world don't leak from one test into the
 * next. Many tests first change a record in that world, then send a query, since the resolvers
 * read the same objects. Order matters within a test: later expectations build on the hours,
 * credit and passes that earlier calls have left. Prices are compared in cents.
 */
import { ledgerOf } from '../booking/ledger';
import { BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { describePassPrice } from '../passes/describePassPrice';
import { toListingPass } from './passRecords';

const POOL = 1;
/**
 * Both mutations alias their field to `answer`, so one sender can unwrap either. The fragments
 * select different fields for success and refusal, which lets a single toEqual tell the two apart.
 */
const BUY = `mutation ($input: PurchasePassInput!) { answer: purchaseFullPass(input: $input) {
  ... on GuestPass { state hoursLeft creditsUsed pricePaid { amount } } ... on PurchasePassError { message } } }`;
const CANCEL = `mutation ($input: CancelPassInput!) { answer: cancelPass(input: $input) {
  ... on MutationResult { succeeded } ... on CancelPassError { message } } }`;

type Answer = { answer: Record<string, unknown> };

/**
 * The clock stands at noon on 16 June 2027 at an offset of -07:00, the one used for the booking
 * times below. Ages, pass periods and "already used" days all depend on it.
 */
function openShop() {
  const marketplace = createMarketplace({ now: new Date('2027-06-16T19:00:00Z') });
  const { world } = marketplace;
  // Signs in once per role and reuses the token for each query sent. When no data comes back at
  // all the answer is undefined, while a field that resolves to null stays null; the tests below
  // expect both.
  const send = (role: 'guest' | 'host') => {
    const token = marketplace.signIn(role);
    return async (query: string, input?: object) =>
      (await ask<Answer>(marketplace, query, { token, variables: { input } })).data?.answer;
  };
  // This is the record in the world, not a copy: tests set its hours by hand and read back what a
  // mutation did to it. The throw also narrows its type for the callers.
  const heldByGuest = world.guestPasses.find(({ guestId }) => guestId === demoUser(world, 'guest').id);
  if (!heldByGuest) throw new Error('The demo guest holds no pass.');
  const idOf = (name: string) =>
    world.passes.find((pass) => pass.listingId === POOL && pass.name === name)?.id;
  return {
    marketplace,
    world,
    asGuest: send('guest'),
    asHost: send('host'),
    heldByGuest,
    idOf,
  };
}

/**
 * Sent without a token by the tests below, so it reads what a visitor sees.
 */
const rows = (totalGuests: number) =>
  `{ answer: listingPassesV2(input: { listingId: ${POOL}, totalGuests: ${totalGuests}, active: true, includeV3Passes: true }) { title } }`;

test('a large party sees the passes for more than a few, and any where there are none', async () => {
  const { marketplace, world } = openShop();
  const titles = async (guests: number) =>
    (await ask<{ answer: { title: string }[] }>(marketplace, rows(guests))).data?.answer.map(
      ({ title }) => title,
    );
  // Relies on the order in which the pool's passes stand in the world: Early Bird, Family &
  // Friends, VIP.
  const [early, family, vip] = world.passes.filter(({ listingId }) => listingId === POOL);
  Object.assign(early ?? {}, { maxGuests: 3 });
  Object.assign(family ?? {}, { maxGuests: 8 });
  expect(await titles(5)).toEqual(['Early Bird', 'Family & Friends', 'VIP']);
  // Limits are held against the threshold of 5, not against the size of the party: Family &
  // Friends takes 8 and is still offered to 10 guests, while Early Bird with 3 drops out.
  expect(await titles(10)).toEqual(['Family & Friends', 'VIP']);

  // A limit of exactly 5 doesn't count as large. With limits of 3, 5 and 5 no pass qualifies, so
  // the fallback brings back all three, Early Bird included.
  for (const pass of [family, vip]) Object.assign(pass ?? {}, { maxGuests: 5 });
  expect(await titles(10)).toEqual(['Early Bird', 'Family & Friends', 'VIP']);
});

test('a card, the checkout and the lines of every pass name the same price, to the cent', () => {
  const { marketplace, world } = openShop();
  const now = marketplace.now();
  const { context } = marketplace.authenticate({ region: 'us', headers: {} });
  for (const pass of world.passes) {
    const { totalPrice, displaySections } = describePassPrice(pass, false, context);
    const { discountedMonthlyPriceWithFees, monthlyPriceWithFees } = toListingPass(
      pass,
      listingById(world, pass.listingId),
      now,
    );
    // The card gives its price in dollars and the checkout in cents. Rounding after the
    // multiplication removes floating-point remainders, and a pass without a discount falls back
    // to its full price.
    expect(Math.round((discountedMonthlyPriceWithFees ?? monthlyPriceWithFees) * 100)).toBe(
      totalPrice.amount,
    );

    // The first section holds the parts and the second opens with the total. Stripping all but
    // digits, points and minus signs turns "-$40.00" into -4000, so a discount lowers the sum.
    // Should the sections be missing, the sum is 0 and the total undefined, and the test fails.
    const [parts = [], [total] = []] = displaySections.map(({ lines }) =>
      lines.map(({ amount }) => Math.round(Number(amount.replace(/[^\d.-]/g, '')) * 100)),
    );
    expect(parts.reduce((sum, amount) => sum + amount, 0)).toBe(total);
    expect(total).toBe(totalPrice.amount);
  }
});

test('a pass is charged once, with credits, and is then what the guest holds', async () => {
  const { asGuest, idOf, world } = openShop();
  // Worked through in dollars: 600 less 240 is 360, less 40 is 320, plus 36 is 356. That is 35,600
  // cents, of which the guest's credit of 2,500 covers a part, leaving 33,100 for the card.
  const input = { passId: idOf('Family & Friends'), paymentSourceId: 'card_1_visa', useCredits: true };

  // 8 hours at $75, less 40% and the $40 offer, with the fee of $36.
  expect(await asGuest(BUY, input)).toEqual({
    state: 'PAID',
    hoursLeft: 8,
    creditsUsed: 2500,
    pricePaid: { amount: 35_600 - 2500 },
  });
  // The same input again must stop at the pass already held, before another is made.
  expect(await asGuest(BUY, input)).toEqual({ message: 'You already have a pass for this space.' });
  expect(demoUser(world, 'guest').credit).toBe(0);
  expect(
    await asGuest(`{ answer: listingPassesForGuestV2(listingId: ${POOL}, includeV3Passes: true) {
      ... on ListingPassesForGuestOutput { guestPass { isActive pass { name } } } } }`),
  ).toEqual({ guestPass: { isActive: true, pass: { name: 'Family & Friends' } } });
});

// Each row gives what to change in the purchase, what to change in the guest, and the refusal
// expected. The declined card keeps the id card_1_visa, so it is found among the saved ones and
// fails for its number; the guest born in 2010 is 17 on the marketplace's clock.
test.each<[object, object, RegExp]>([
  [{ paymentSourceId: 'card_2_visa' }, {}, /saved cards/],
  [{}, { cards: [{ id: 'card_1_visa', last4: '0002', expiryYear: 2030, expiryMonth: 1 }] }, /declined/],
  [{}, { birthday: '2010-01-01' }, /18 years/],
  [{ listingId: '2' }, {}, /another space/],
  [{ userId: 2 }, {}, /for yourself/],
  [{ passId: 'none' }, {}, /no longer on sale/],
])('a purchase with %j by somebody with %j is refused', async (input, person, message) => {
  const { asGuest, idOf, world } = openShop();
  const guest = Object.assign(demoUser(world, 'guest'), person);
  const before = world.guestPasses.length;
  // The row's input is spread last so that it overrides the valid purchase, leaving one thing
  // wrong at a time.
  const purchase = { passId: idOf('VIP'), paymentSourceId: 'card_1_visa', useCredits: true, ...input };
  expect(await asGuest(BUY, purchase)).toEqual({ message: expect.stringMatching(message) });
  // A refusal must leave no trace: no guest pass added and the credit of 2,500 untouched.
  expect([world.guestPasses.length, guest.credit]).toEqual([before, 2500]);
});

test('an unused pass is refunded; one that was used lasts out its month', async () => {
  const { asGuest, asHost, heldByGuest, idOf, world } = openShop();
  await asGuest(BUY, { passId: idOf('VIP'), paymentSourceId: 'card_1_visa', useCredits: true });
  // A new purchase is appended to the world's guest passes, so the last one is the VIP pass just
  // bought.
  const unused = world.guestPasses.at(-1);
  const cancel = (id?: number) => asGuest(CANCEL, { guestPassId: id, cancelReason: 'Other' });

  expect(await asHost(CANCEL, { guestPassId: heldByGuest.id })).toEqual({
    message: "We couldn't find this pass.",
  });
  expect(await cancel(unused?.id)).toEqual({ succeeded: true });
  expect(await cancel(heldByGuest.id)).toEqual({ succeeded: true });
  expect(await cancel(heldByGuest.id)).toEqual({ message: 'This pass has already been canceled.' });
  expect(demoUser(world, 'guest').credit).toBe(2500);

  // The refunded pass is gone from the active ones, whereas the used one is canceled yet still
  // active with its 10 hours until its end. State and isActive therefore have to be read
  // separately.
  expect(
    await asGuest('{ answer: guestPassesV2(activeOrExpired: ACTIVE) { state isActive hoursLeft } }'),
  ).toEqual([{ state: 'CANCELED', isActive: true, hoursLeft: 10 }]);

  // Its hours are not lost to a guest who comes back.
  const { passId } = heldByGuest;
  // Buying the same pass again revives the record already held instead of adding another: its 10
  // hours and 12 new ones make 22, which the last expectation reads from heldByGuest itself.
  expect(await asGuest(BUY, { passId, paymentSourceId: 'card_1_visa' })).toMatchObject({ hoursLeft: 22 });
  await cancel(heldByGuest.id);
  expect(heldByGuest).toMatchObject({ hoursLeft: 22, cancellation: { isRefunded: false } });
});

test('a guest learns how far a pass of theirs covers a booking, and nothing of those of others', async () => {
  const { asGuest, heldByGuest, world } = openShop();
  const read = (guestPassId: number, day: string, bookingId?: number) =>
    asGuest(
      `query ($input: GetGuestPassPricingInput!) { answer: guestPassPricing(input: $input) { __typename
        ... on GetGuestPassPricingResponse { pricingStatus availableTimeStatus guestPassDateRangeStatus
          isOverMaxGuest alreadyUsedThatDay includedMinutes pass { name } } } }`,
      { guestPassId, bookingId, adultGuests: 2, from: `${day}T10:00:00-07:00`, to: `${day}T12:00:00-07:00` },
    );
  const covered = {
    __typename: 'GetGuestPassPricingResponse',
    pricingStatus: 'FullyCovered',
    availableTimeStatus: 'FULLY_COVERED',
    guestPassDateRangeStatus: 'FULLY_COVERED',
    isOverMaxGuest: false,
    alreadyUsedThatDay: false,
    includedMinutes: 120,
    pass: { name: 'Dinker Pro' },
  };
  // The statuses are independent of each other. A day already used or a date outside the pass's
  // period leaves the available time fully covered, but either one brings the included minutes to
  // 0.
  const notCovered = { ...covered, pricingStatus: 'NotCovered', includedMinutes: 0 };

  expect(await read(heldByGuest.id, '2027-06-20')).toEqual(covered);
  expect(await read(heldByGuest.id, '2027-06-07')).toEqual({ ...notCovered, alreadyUsedThatDay: true });
  expect(await read(heldByGuest.id, '2027-07-20')).toEqual({
    ...notCovered,
    guestPassDateRangeStatus: 'FULLY_OUTSIDE',
  });

  // Who has only asked about a day that is over books another one as anybody does.
  const inquiry = world.bookings.find(({ status }) => status === BookingStatus.InquiryExpired);
  expect(await read(heldByGuest.id, '2027-06-20', inquiry?.id)).toEqual(covered);

  // A booking that is being changed brings its own hours.
  const booking = world.bookings.find((each) => each.guestPassId === heldByGuest.id);
  // With no hours left a new booking gets 0 minutes. Naming the booking under change adds its
  // hours back and stops its own day from counting as used, so 7 June, refused above, is now
  // covered for 120 minutes.
  heldByGuest.hoursLeft = 0;
  expect(await read(heldByGuest.id, '2027-06-20')).toMatchObject({ includedMinutes: 0 });
  expect(await read(heldByGuest.id, '2027-06-07', booking?.id)).toEqual(covered);

  const another = world.guestPasses.find(({ guestId }) => guestId !== heldByGuest.guestId);
  expect(await read(another?.id ?? 0, '2027-06-20')).toEqual({ __typename: 'PassNotFound' });
  const open = (id?: number) => asGuest(`{ answer: guestPass(guestPassId: ${id}) { id } }`);
  expect(await open(heldByGuest.id)).toEqual({ id: `${heldByGuest.id}` });
  expect(await open(another?.id)).toBeNull();
});

test('who holds or buys a pass reads what the place allows, and its host what they have set', async () => {
  const { marketplace, asGuest, asHost, idOf, world } = openShop();
  await asGuest(BUY, { passId: idOf('Family & Friends'), paymentSourceId: 'card_1_visa' });
  const pool = listingById(world, POOL);
  // The limits are lowered after the purchase, which shows that they are applied when a pass is
  // read rather than stored at the sale. For a guest the 10 of Family & Friends becomes 3, and the
  // minimum of 4 hours gives 240 minutes.
  pool.maxGuests = 3;
  pool.availability.minHours = 4;
  const terms = 'name maxGuests maxDurationMinutes';
  const read = (send: typeof asGuest) =>
    send(`{ answer: listingPassesForGuestV2(listingId: ${POOL}, includeV3Passes: true) {
      ... on ListingPassesForGuestOutput { availablePasses { ${terms} } guestPass { maxGuestCount pass { ${terms} } } } } }`);
  const family = { name: 'Family & Friends', maxGuests: 3, maxDurationMinutes: 240 };
  expect(await read(asGuest)).toEqual({
    availablePasses: expect.arrayContaining([family]),
    guestPass: { maxGuestCount: 3, pass: family },
  });
  expect(await read(asHost)).toMatchObject({
    availablePasses: expect.arrayContaining([{ ...family, maxGuests: 10 }]),
  });
  // Replacing the first "title" is enough, as the word occurs just once in the query, in its
  // selection.
  const { data } = await ask<{ answer: object[] }>(
    marketplace,
    rows(3).replace('title', 'title maxGuestCount'),
  );
  expect(data?.answer).toContainEqual({ title: 'VIP', maxGuestCount: 3 });
});

test('a host sees who holds their passes and has come with them, but not how these are paid for', async () => {
  const { asGuest, asHost, world, idOf } = openShop();
  const visit = world.bookings.find(({ status }) => status === BookingStatus.Completed);
  const begunWithIt = world.guestPasses.find(({ passId }) => passId === idOf('VIP'));
  // Ties a completed visit to the VIP holder through trialBookingId, the booking a pass began
  // with, which has to count among the completed ones.
  Object.assign(begunWithIt ?? {}, { trialBookingId: visit?.id });
  const holders = `{ answer: passHolders(input: { listingId: ${POOL}, activeOrExpired: ACTIVE }) {
    firstName guestPass { paymentSourceId pass { name } bookingStats { completedBookings upcomingBookings } } } }`;
  // The guest doesn't own this listing, so the whole request fails and there is no answer to
  // unwrap.
  expect(await asGuest(holders)).toBeUndefined();
  expect(await asHost(holders)).toEqual([
    {
      firstName: expect.any(String),
      guestPass: {
        paymentSourceId: null,
        pass: { name: 'Family & Friends' },
        bookingStats: { completedBookings: 1, upcomingBookings: 0 },
      },
    },
    {
      firstName: expect.any(String),
      guestPass: {
        paymentSourceId: null,
        pass: { name: 'VIP' },
        bookingStats: { completedBookings: 1, upcomingBookings: 1 },
      },
    },
  ]);
});

test('a host pays back a pass that was used, but ends none whose guest has bookings ahead', async () => {
  const { asHost, world } = openShop();
  const holders = `{ answer: passHolders(input: { listingId: ${POOL}, activeOrExpired: ACTIVE }) { guestPass { id } } }`;
  // Holders come in the order of the world's guest passes: first the one with a completed booking,
  // then the one with a booking ahead.
  const [used, awaited] = ((await asHost(holders)) as unknown as { guestPass: { id: string } }[]).map(
    ({ guestPass }) => guestPass.id,
  );
  expect(await asHost(CANCEL, { guestPassId: awaited })).toEqual({
    message: expect.stringMatching(/bookings ahead/),
  });
  expect(await asHost(CANCEL, { guestPassId: used })).toEqual({ succeeded: true });
  const { paid, guestId } = world.guestPasses.find(({ id }) => id === Number(used)) ?? {};
  // The host's cancellation returns the full sum paid although the pass was used; a guest who
  // cancels a used pass gets no refund.
  expect(ledgerOf(world).at(-1)).toMatchObject({ kind: 'refund', amount: paid, userId: guestId });
});

test('new terms for a bundle of hours are for new buyers', async () => {
  const { asGuest, asHost, world } = openShop();
  const save = (send: typeof asHost, ...tiers: [hours: number, percent: number, enabled: boolean][]) =>
    send(
      `mutation ($input: PassInput!) { answer: savePassV2(input: $input) {
        ... on PassArray { numberOfAffectedGuests items { id state discount } }
        ... on InvalidPassError { userMessages } } }`,
      {
        listingId: POOL,
        type: 'FIXED_HOURS',
        tiers: tiers.map(([hours, percentageSavings, enabled]) => ({ hours, percentageSavings, enabled })),
      },
    );
  // A tier that is switched off is still saved, as an INACTIVE pass, so the host keeps its terms.
  const first = await save(asHost, [8, 20, true], [12, 30, false]);
  expect(first).toMatchObject({
    numberOfAffectedGuests: 0,
    items: [
      { state: 'ACTIVE', discount: 20 },
      { state: 'INACTIVE', discount: 30 },
    ],
  });
  // Family & Friends comes with 8 hours too, so the search runs from the end to find the bundle
  // just saved.
  const passId = world.passes.findLast(({ hoursPerMonth }) => hoursPerMonth === 8)?.id;
  expect(await asGuest(BUY, { passId, paymentSourceId: 'card_1_visa' })).toMatchObject({ state: 'PAID' });

  expect(await save(asHost, [8, 50, true])).toMatchObject({ numberOfAffectedGuests: 1 });
  // The holder keeps the 20% they bought at, while the renewal points to the pass with the new
  // 50%. Changed terms thus need a pass of their own beside the old one.
  expect(
    await asGuest(
      '{ answer: guestPassesV2(activeOrExpired: ACTIVE) { pass { discount } renewPass { discount } } }',
    ),
  ).toContainEqual({ pass: { discount: 20 }, renewPass: { discount: 50 } });
  // What is no longer sold does not renew.
  expect(await save(asHost, [8, 50, false])).toMatchObject({ numberOfAffectedGuests: 1 });

  // Both problems come back together, one for the hours and one for the percentage, rather than
  // stopping at the first.
  expect(await save(asHost, [9, 5, true])).toEqual({
    userMessages: [expect.stringMatching(/9 hours/), expect.stringMatching(/between 10% and 90%/)],
  });
  expect(await save(asGuest, [8, 20, true])).toEqual({
    userMessages: [expect.stringMatching(/among yours/)],
  });
});
