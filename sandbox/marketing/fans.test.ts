import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { createMarketplace } from '../marketplace';
import { cartMailsOf, cartOffersOf, USUAL_OFFER } from './abandonedCarts';
import { FAN_GROUPS, fansOf } from './fans';
import { codesOf } from './promoCodes';

const TUB = 3;

function setUp() {
  let now = new Date('2027-06-21T19:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const tub = listingById(world, TUB);
  const guest = demoUser(world, 'guest');
  world.bookings = world.bookings.filter((each) => each.listingId !== TUB || each.guestId !== guest.id);
  Object.assign(tub, { amenities: [], instantUpTo: 20 });
  Object.assign(tub.availability, { opens: 9, closes: 22, days: [1, 2, 3, 4, 5, 6, 7], season: null });
  const send = async (field: string, as: DemoRole = 'guest') => {
    const { data, error } = await ask<{ answer: Record<string, unknown> }>(marketplace, field, {
      token: marketplace.signIn(as),
    });
    if (error) throw new Error(error);
    return data?.answer ?? {};
  };
  return {
    world,
    tub,
    guest,
    send,
    marketplace,
    pass(ms: number) {
      now = shifted(now, ms);
    },
    group: () => FAN_GROUPS.find((group) => fansOf(world, tub, now)[group].includes(guest.id)),
    leaveCheckout: () => send(`mutation { answer: startCart(input: { listingId: ${TUB} }) { cart { id } } }`),
    async book(date: string) {
      const answer = await send(`mutation { answer: bookPool(data: { pool_id: ${TUB}, date: "${date}",
        from: "12:00", to: "16:00", adult_guests: 2, payment_source_id: "card_1_visa", use_premium_amenities: [] })
        { booking_id message } }`);
      expect(answer.message).toBeNull();
      return answer.booking_id;
    },
  };
}

test('a guest is in the group of what they have done last, and in none once they are gone', async () => {
  const { tub, send, pass, group, leaveCheckout, book } = setUp();
  const seen = [group()];
  const see = () => seen.push(group());

  await leaveCheckout();
  see();
  pass(HOUR);
  see();
  tub.instantUpTo = 0;
  const request = await book('2027-07-01');
  await send(`mutation { answer: declineReservation(data: { booking_id: ${request} }) { status } }`, 'host');
  see();
  tub.instantUpTo = 20;
  await book('2027-07-02');
  see();
  const second = await book('2027-07-03');
  see();
  await send(
    `mutation { answer: cancelReservation(data: { booking_id: ${second}, cancel_reason: "Rain" }) { status } }`,
  );
  see();
  await send('mutation { answer: deleteUserAccount { message } }');
  see();
  expect(seen).toEqual([
    undefined,
    undefined,
    'abandoned_carts',
    'guest_leads',
    'one_time_guests',
    'repeat_guests',
    'one_time_guests',
    undefined,
  ]);
});

type Shop = ReturnType<typeof setUp>;

test.each<[name: string, codes: number, act: (shop: Shop) => unknown]>([
  ['has left', 1, () => {}],
  ['has left, days before anybody asks', 1, ({ pass }) => pass(3 * DAY)],
  [
    'has left twice',
    1,
    async ({ pass, marketplace, leaveCheckout }) => {
      pass(5 * HOUR);
      marketplace.settle();
      await leaveCheckout();
    },
  ],
  ['books after all', 0, ({ book }) => book('2027-07-01')],
  ['has blocked the host', 0, ({ guest, tub }) => guest.blockedUserIds.push(tub.hostId)],
  ['has deleted their account', 0, ({ send }) => send('mutation { answer: deleteUserAccount { message } }')],
  [
    'has left a place that closes',
    0,
    ({ send }) =>
      send(
        `mutation { answer: setGeneralListingAvailability(input: { listingId: ${TUB}, status: UNLISTED }) { __typename } }`,
        'host',
      ),
  ],
])('who %s is sent %i codes', async (_name, codes, act) => {
  const shop = setUp();
  const { world, marketplace, leaveCheckout, pass, guest } = shop;
  cartOffersOf(world).set(TUB, { ...USUAL_OFFER, isActive: true });
  await leaveCheckout();
  await act(shop);
  pass(5 * HOUR);
  marketplace.settle();
  expect(cartMailsOf(world).filter(({ guestId }) => guestId === guest.id)).toHaveLength(codes);
});

test('an offer is not for those who left days before it, and a code that was sent outlives it', async () => {
  const { world, tub, marketplace, send, leaveCheckout, pass } = setUp();
  const offer = (isActive: boolean) =>
    send(
      `mutation { answer: updateListingAbandonedCartSettings(input: { listingId: ${TUB}, promoCodeAmountOff: 20,
        promoCodeAmountOffType: Percent, promoCodeDaysExpiresIn: 7, message: "", isActive: ${isActive} })
        { settings { isActive } } }`,
      'host',
    );
  await leaveCheckout();
  pass(3 * DAY);
  await offer(true);
  marketplace.settle();
  expect(cartMailsOf(world)).toEqual([]);

  await leaveCheckout();
  pass(5 * HOUR);
  await offer(false);
  const code = cartMailsOf(world)[0]?.code;
  const answer = await send(
    `{ answer: canRedeemPromocode(input: { promocodeName: "${code}", listingId: ${TUB}, platform: APP }) {
      ... on CanRedeemPromocodeResponse { canRedeem } } }`,
  );
  expect(answer).toEqual({ canRedeem: true });

  // It is one guest's alone, so their host can't hand it to others.
  const { promocodes } = await send(
    `{ answer: hostListingPromocodes(input: { listingId: ${TUB} }) { ... on GetListingPromocodesResponse {
      promocodes { name } } } }`,
    'host',
  );
  expect(promocodes).toEqual([]);
  const { id } = codesOf(world, tub).find((each) => each.code === code) ?? {};
  const sent = await send(
    `mutation { answer: sendGroupMessage(data: { pool_id: ${TUB}, promo_code_id: "${id}", message: "Come back!",
      group_types: ["repeat_guests"] }) { status } }`,
    'host',
  );
  expect(sent).toEqual({ status: 'SEND_GROUP_MESSAGE_ERROR' });
});

test.each([
  { promoCodeAmountOff: 0 },
  { promoCodeAmountOff: 96 },
  { promoCodeDaysExpiresIn: 0 },
  { promoCodeDaysExpiresIn: 31 },
  { message: 'a'.repeat(251) },
])('nobody is offered %j', async (change) => {
  const { world, marketplace } = setUp();
  const terms = { promoCodeAmountOff: 20, promoCodeAmountOffType: 'Percent', promoCodeDaysExpiresIn: 7 };
  const { error } = await ask(
    marketplace,
    `mutation ($input: UpdateListingAbandonedCartSettingsInput!) {
      updateListingAbandonedCartSettings(input: $input) { settings { isActive } } }`,
    {
      token: marketplace.signIn('host'),
      variables: { input: { listingId: TUB, message: '', isActive: true, ...terms, ...change } },
    },
  );
  expect(error).toBeTruthy();
  expect(cartOffersOf(world).get(TUB)).toBeUndefined();
});

test('a host can write to fans from the first one on, and who has only left the checkout is none yet', async () => {
  const { world, send, pass, leaveCheckout, book } = setUp();
  for (const booking of world.bookings) booking.listingId = 1;
  for (const list of favoriteListsOf(world)) list.listingIds = [];
  const isLocked = async () => {
    const { fans } = (await send(
      `{ answer: pro(input: { listingId: ${TUB} }) { fans { tools { cards { target isLocked } } } } }`,
      'host',
    )) as { fans: { tools: { cards: { target: string; isLocked: boolean }[] } } };
    return fans.tools.cards.find(({ target }) => target === 'CreateAnnouncement')?.isLocked;
  };
  await leaveCheckout();
  pass(HOUR);
  expect(await isLocked()).toBe(true);
  await book('2027-07-01');
  expect(await isLocked()).toBe(false);
});
