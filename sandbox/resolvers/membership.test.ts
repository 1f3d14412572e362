import { ledgerOf } from '../booking/ledger';
import { refundRest } from '../booking/moveBooking';
import type { Booking } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, shifted } from '../data/time';
import type { DemoPerson } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const PREMIUM = '... on Premium { id type status autoRenewState endDatetimeUtc }';

interface Answer {
  id: number;
  type: string;
  status: string;
  autoRenewState: string;
  endDatetimeUtc: string;
  message: string;
}

function openShop(person: DemoPerson, start = '2027-04-15T12:00:00Z') {
  let now = Date.parse(start);
  const marketplace = createMarketplace({ now: () => new Date(now) });
  const { world } = marketplace;
  const user = demoUser(world, person);
  const token = marketplace.signIn(person);

  async function read<Result>(query: string, variables?: Record<string, unknown>) {
    const { data, error } = await ask<{ answer: Result }>(marketplace, query, { token, variables });
    return data?.answer ?? ({ message: error } as Result);
  }
  const findPass = () => read<Answer>(`{ answer: passByUserId(userId: ${user.id}) { ${PREMIUM} } }`);
  return {
    marketplace,
    user,
    read,
    findPass,
    after(days: number) {
      now += days * DAY;
      return findPass();
    },
    run: (mutation: string) => read<Answer>(`mutation { answer: ${mutation} { ${PREMIUM} } }`),
    changeCard: (id: number, cardId = '') =>
      read<Answer>(`mutation { answer: changePremiumPaymentMethod(id: ${id}, input: { paymentSourceId: "${cardId}" }) {
        ${PREMIUM} ... on MutationResult { message } } }`),
    buy: (mutation: string, input: object = {}) =>
      read<Answer>(
        `mutation ($input: PremiumInput!) { answer: ${mutation}(input: $input) {
          ${PREMIUM} ... on BaseError { message } } }`,
        {
          input: { type: 'REGULAR', paymentSourceId: user.cards[0]?.id, expectedPriceCents: 1999, ...input },
        },
      ),
    figures: (id: number) =>
      read<{ creditsLost: number; fees: number; totalPremiumBookings: number }>(
        `{ answer: cancelPremiumFeesAndCredits(id: ${id}) {
          ... on CancelPremiumFeesAndCredits { creditsLost fees totalPremiumBookings } } }`,
      ),
    cancel: (id: number) =>
      read<{ premium?: Answer; message?: string }>(
        `mutation { answer: cancelPremium(id: ${id}, reason: "Other") { premium { status autoRenewState } } }`,
      ),
    /** What this person has paid since the start, in cents. */
    charges: () =>
      ledgerOf(world)
        .filter(({ userId, kind }) => userId === user.id && kind === 'charge')
        .map(({ amount }) => amount),
  };
}

const SUMMER = { type: 'SUMMER', expectedPriceCents: 7900 };

test('a first membership is bought once, and shows on the account', async () => {
  const { buy, read, charges, findPass } = openShop('guest');
  expect(await buy('startPremium', SUMMER)).toMatchObject({
    status: 'ACTIVE',
    autoRenewState: 'DISABLED',
    endDatetimeUtc: '2027-09-30T12:00:00.000Z',
  });
  expect(await read('{ answer: meQuery { premium_state } }')).toEqual({ premium_state: 'ACTIVE' });
  expect(await findPass()).toMatchObject({ type: 'SUMMER' });
  for (const again of ['startPremium', 'renewPremium'])
    expect(await buy(again, SUMMER)).toEqual({ message: "You're already a member." });
  expect(charges()).toEqual([7900]);
});

test.each<[string, object, object, RegExp, string?]>([
  ["somebody else's card", { paymentSourceId: 'card_2_visa' }, {}, /saved cards/],
  ['a wallet', { appleGooglePay: true }, {}, /saved cards/],
  ['another price', { expectedPriceCents: 7899 }, {}, /price has changed/],
  ['an expired card', {}, { expiryYear: 2027, expiryMonth: 3 }, /expired/],
  ['a declined card', {}, { last4: '0341' }, /declined/],
  ['a summer pass in October', {}, {}, /back in March/, '2027-10-15T12:00:00Z'],
])('a purchase with %s is refused', async (_what, input, card, message, now = undefined) => {
  const { buy, user, charges } = openShop('guest', now);
  Object.assign(user.cards[0] ?? {}, card);
  expect(await buy('startPremium', { ...SUMMER, ...input })).toEqual({
    message: expect.stringMatching(message),
  });
  expect([user.membership, charges()]).toEqual([null, []]);
});

test('cancelling takes what was told: the fees at once, and the credits with the end', async () => {
  const { findPass, figures, cancel, charges, after, user } = openShop('premium');
  const { id } = await findPass();
  const { creditsLost, fees } = await figures(id);
  expect([creditsLost > 0, fees > 0]).toEqual([true, true]);

  const [card] = user.cards;
  Object.assign(card ?? {}, { last4: '0341' });
  expect((await cancel(id)).message).toMatch(/declined.*not canceled/);
  expect([await figures(id), charges()]).toMatchObject([{ fees }, []]);
  Object.assign(card ?? {}, { last4: '4242' });

  expect((await cancel(id)).premium).toEqual({ status: 'ACTIVE', autoRenewState: 'DISABLED' });
  await cancel(id);
  expect(charges()).toEqual([fees * 100]);
  // Earned since, and not among those that the member was told of.
  Object.assign(user, { credit: user.credit + 500, memberCredit: user.memberCredit + 500 });
  const before = user.credit;
  expect(await after(18)).toMatchObject({ status: 'ACTIVE' });
  expect([user.credit, user.membership?.active]).toEqual([before, true]);
  expect(await after(2)).toMatchObject({ status: 'CANCELED' });
  expect([user.credit, user.membership?.active]).toEqual([before - creditsLost * 100, false]);
  expect(charges()).toHaveLength(1);
});

test('a membership renews by itself until its card is declined, and runs again with another', async () => {
  const { findPass, after, charges, user, changeCard, read } = openShop('premium');
  const { id } = await findPass();
  expect(await after(50)).toMatchObject({ status: 'ACTIVE', autoRenewState: 'ENABLED' });
  expect(charges()).toEqual([1999, 1999]);

  const [visa, masterCard] = user.cards;
  Object.assign(visa ?? {}, { last4: '0341' });
  expect(await after(30)).toMatchObject({ id, status: 'PAYMENT_FAILED' });
  expect([user.membership?.active, charges().length]).toEqual([false, 2]);

  expect((await changeCard(id, visa?.id)).message).toMatch(/declined/);
  expect((await changeCard(id, 'google_pay')).message).toMatch(/saved cards/);
  expect(await changeCard(id, masterCard?.id)).toMatchObject({ id, status: 'ACTIVE' });
  expect([user.membership?.active, charges().length]).toEqual([true, 3]);

  const { entries } = await read<{ entries: { status: string }[] }>(
    `{ answer: billingHistory(premiumId: ${id}) { ... on BillingHistoryResult { entries { status } } } }`,
  );
  expect(entries.slice(0, 3).map(({ status }) => status)).toEqual(['SUCCESS', 'FAILED', 'SUCCESS']);
});

test('a cancelled membership that still runs is lengthened by a month, and charged once', async () => {
  const { findPass, buy, charges } = openShop('canceled');
  const { id, endDatetimeUtc: end } = await findPass();
  const later = new Date(Date.parse(end) + 30 * DAY).toISOString();
  expect(await buy('renewPremium')).toMatchObject({ id, endDatetimeUtc: later, autoRenewState: 'ENABLED' });
  expect(await buy('renewPremium')).toEqual({ message: "You're already a member." });
  expect(charges()).toEqual([1999]);
});

test('what a Nivlo pass has cost comes off Premium once, which keeps its end', async () => {
  const { findPass, buy, read, after, charges, user, run } = openShop('nivlo');
  const { endDatetimeUtc } = await findPass();
  expect(
    await read(`{ answer: getPassCosts(userId: ${user.id}) {
      ... on PassCostsResult { premium { total discount nonDiscounted } } } }`),
  ).toEqual({ premium: { total: 15, discount: 24.99, nonDiscounted: 39.99 } });
  expect((await buy('upgradeToPremium')).message).toMatch(/price has changed/);

  const upgrade = () => buy('upgradeToPremium', { expectedPriceCents: 1500 });
  expect(await upgrade()).toMatchObject({ type: 'REGULAR', endDatetimeUtc });
  expect((await upgrade()).message).toMatch(/Only a Nivlo pass/);
  await after(20);
  expect(charges()).toEqual([1500, 1999]);

  const { endDatetimeUtc: end } = await findPass();
  const { credit } = user;
  for (let press = 0; press < 2; press++)
    expect(await run('switchToNivloPass')).toMatchObject({ type: 'NIVLO', endDatetimeUtc: end });
  expect(charges()).toHaveLength(2);
  await after(30);
  expect([charges().at(-1), user.credit]).toEqual([499, credit]);
});

test('a Nivlo pass that was lengthened is upgraded for each of its months', async () => {
  const { findPass, cancel, buy, charges } = openShop('nivlo');
  await cancel((await findPass()).id);
  await buy('renewPremium', { type: 'NIVLO', expectedPriceCents: 499 });
  expect((await buy('upgradeToPremium', { expectedPriceCents: 1500 })).message).toMatch(/price has changed/);
  expect(await buy('upgradeToPremium', { expectedPriceCents: 3000 })).toMatchObject({ type: 'REGULAR' });
  expect(charges()).toEqual([499, 3000]);
});

describe('no way round', () => {
  async function openPool() {
    const shop = openShop('premium');
    const { marketplace, user, read } = shop;
    const { world } = marketplace;
    Object.assign(listingById(world, 1), { instantUpTo: 20 });
    const book = async (date: string, useAward = false): Promise<Booking> => {
      const visit = { pool_id: 1, date, from: '10:00', to: '12:00', adult_guests: 2 };
      const data = { ...visit, payment_source_id: user.cards[0]?.id, useAward };
      await read('mutation ($data: BookPoolInput!) { answer: bookPool(data: $data) { status } }', { data });
      const booking = world.bookings.at(-1);
      if (booking?.guestId !== user.id) throw new Error('Nothing was booked.');
      return booking;
    };
    return { ...shop, world, book };
  }

  test('the fee of a visit after the end of a cancelled membership', async () => {
    const { findPass, cancel, book, read, after: later, user } = await openPool();
    // It ends at 5 AM.
    const { id, endDatetimeUtc } = await findPass();
    await cancel(id);
    const lastDay = endDatetimeUtc.slice(0, 10);
    const [before, after] = [await book(lastDay), await book('2027-05-20')];
    expect([before, after].map(({ price }) => price.serviceFee > 0)).toEqual([false, true]);

    const data = {
      booking_id: after.id,
      start_datetime: '2027-04-22T10:00-07:00',
      end_datetime: '2027-04-22T12:00-07:00',
    };
    await read('mutation ($data: EditBookingInput!) { answer: editBooking(data: $data) { status } }', {
      data,
    });
    expect([after.start.getUTCDate(), after.price.serviceFee > 0]).toEqual([22, true]);

    expect(await later(19)).toMatchObject({ status: 'CANCELED' });
    const longer = { booking_id: before.id, end_datetime: `${lastDay}T13:00-07:00` };
    await read('mutation ($data: EditBookingInput!) { answer: editBooking(data: $data) { status } }', {
      data: longer,
    });
    expect([before.price.hours, before.price.serviceFee]).toEqual([3, 0]);
    const { credit } = user;
    await later(1);
    expect(user.credit).toBe(credit + before.price.total / 10);
  });

  test('the loss of credits, by a booking that is called off', async () => {
    const { findPass, figures, cancel, book, read, after: later, user } = await openPool();
    const { id } = await findPass();
    const { credit } = user;
    const { id: booking_id } = await book('2027-05-20', true);
    expect(user.credit).toBeLessThan(credit);
    const data = { booking_id, cancel_reason: '' };
    await read(
      'mutation ($data: CancelReservationInput!) { answer: cancelReservation(data: $data) { status } }',
      { data },
    );
    expect((await figures(id)).creditsLost).toBe(credit / 100);
    await cancel(id);
    await later(20);
    expect(user.credit).toBe(0);
  });

  test('paying for the stay that earns credits', async () => {
    const { book, after: later, user, world, findPass, figures } = await openPool();
    const { credit } = user;
    const { id } = await findPass();
    const before = await figures(id);
    const stay = await book('2027-04-17');
    await later(3);
    expect(user.credit).toBe(credit + stay.price.total / 10);
    refundRest(world, stay, shifted(stay.end, DAY));
    expect([user.credit, await figures(id)]).toEqual([credit, before]);

    const refundedAtOnce = await book('2027-04-20');
    refundRest(world, refundedAtOnce, refundedAtOnce.end);
    await later(3);
    expect(user.credit).toBe(credit);
  });
});

test('a pause keeps what is paid, ends on 1 May, and is possible once an off season', async () => {
  const { run, after, buy, charges, user } = openShop('premium', '2027-10-10T12:00:00Z');
  expect(await run('pausePremium')).toMatchObject({ status: 'PAUSED', autoRenewState: 'DISABLED' });
  await after(18);
  expect(user.membership?.active).toBe(true);
  expect(await after(2)).toMatchObject({ status: 'PAUSED' });
  expect(user.membership?.active).toBe(false);

  expect(await buy('renewPremium')).toMatchObject({ status: 'ACTIVE' });
  expect((await run('pausePremium')).message).toMatch(/once an off season/);

  const sleeper = openShop('premium', '2027-10-10T12:00:00Z');
  await sleeper.run('pausePremium');
  expect(await sleeper.after(203)).toMatchObject({ status: 'PAUSED' });
  expect(await sleeper.after(1)).toMatchObject({
    status: 'ACTIVE',
    endDatetimeUtc: '2028-05-31T12:00:00.000Z',
  });
  expect([charges(), sleeper.charges()]).toEqual([[1999], [1999]]);
});

test('nobody sees or touches the membership of somebody else', async () => {
  const { marketplace, read, cancel, figures, changeCard } = openShop('guest');
  const { id: owner } = demoUser(marketplace.world, 'premium');
  const answers = [
    await read(`{ answer: passByUserId(userId: ${owner}) { __typename } }`),
    await read(`{ answer: getPassCosts(userId: ${owner}) { __typename } }`),
    await read('{ answer: billingHistory(premiumId: 1) { __typename } }'),
    await cancel(1),
    await changeCard(1, 'card_1_visa'),
  ];
  expect(answers).toEqual(
    [/your own/, /your own/, /find/, /find/, /find/].map((text) => ({
      message: expect.stringMatching(text),
    })),
  );
  expect(await figures(1)).toEqual({});
});

test.each([
  ['us', '2027-01-15', 'Stay warm with Premium', true],
  ['us', '2027-07-15', 'Get the Zerazi Ziro', false],
  ['au', '2027-01-15', 'Save with Premium', false],
  ['au', '2027-07-15', 'Stay warm with Premium', true],
] as const)('at "%s" on %s the offer is "%s"', async (region, day, offer, isCold) => {
  const marketplace = createMarketplace({ now: () => new Date(`${day}T12:00:00Z`) });
  const { data } = await ask<{
    premiumInfo: { profileEntryPoint: { headerCopy: string } };
    featureFlagsForUser: { name: string; default_value: boolean }[];
  }>(
    marketplace,
    '{ premiumInfo { profileEntryPoint { headerCopy } } featureFlagsForUser { name default_value } }',
    {
      region,
    },
  );
  expect(data?.premiumInfo.profileEntryPoint.headerCopy).toBe(offer);
  const flag = data?.featureFlagsForUser.find(({ name }) => name === 'nivlo');
  expect(flag?.default_value).toBe(isCold);
});
