/*
 * Checks how a host wins guests back: messages to fans, marketing tips, codes for abandoned carts,
 * and the count of followers. Requests go through GraphQL as the demo guest or host, and the tests
 * then look into the world for the messages and mails that were really sent. Time passes only
 * through `pass`, which moves the clock but starts nothing. Work that falls due with time is done
 * when a test calls `settle`.
 */
import { ListingStatus } from '../data/Listing';
import { bookingsOfGuest, demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { cartMailsOf } from '../marketing/abandonedCarts';
import { addCode } from '../marketing/promoCodes';
import { createMarketplace } from '../marketplace';
import { messagesOf } from '../messages/Message';

const POOL = 1;
const COURT = 2;
/**
 * A code that fans may be sent. Tests spread it and change one property, so that a refusal can be
 * put down to that property.
 */
const CODE = { percentOff: 20, redeemBy: new Date('2031-09-01T00:00:00Z'), maxRedemptions: 5 };

function setUp() {
  let now = new Date('2031-07-02T17:00:00Z');
  const marketplace = createMarketplace({ now: () => now });
  const tokens = { guest: marketplace.signIn('guest'), host: marketplace.signIn('host') };
  const send = (person: keyof typeof tokens, query: string, variables?: Record<string, unknown>) =>
    ask<Record<string, Record<string, unknown>>>(marketplace, query, { token: tokens[person], variables });
  return {
    marketplace,
    send,
    pass(milliseconds: number) {
      now = shifted(now, milliseconds);
    },
    // Looks among the pool's codes only, as the host sees them. A code of another listing gives
    // undefined.
    async codeId(name: string) {
      const { data } = await send(
        'host',
        `{ hostListingPromocodes(input: { listingId: ${POOL} }) { ... on GetListingPromocodesResponse { promocodes { id name } } } }`,
      );
      const codes = data?.hostListingPromocodes?.promocodes as { id: string; name: string }[] | undefined;
      return codes?.find((code) => code.name === name)?.id;
    },
    // `data` is spread last, so a test can override the pool, the text or the groups of an
    // otherwise valid announcement.
    announce: (data: object) =>
      send(
        'host',
        'mutation ($data: SendGroupMessageInput!) { sendGroupMessage(data: $data) { status message } }',
        { data: { pool_id: POOL, message: 'Come back soon!', group_types: ['repeat_guests'], ...data } },
      ),
  };
}

test('each fan gets a message once, with its code, and the group rests for a week', async () => {
  const { marketplace, announce, codeId, pass, send } = setUp();
  const { world } = marketplace;
  const { data } = await send('host', '{ selectedListingQuery { repeat_guests } }');
  // The figure shown to the host serves as the expected number of messages, so the two have to
  // agree on who is a fan.
  const fans = Number(data?.selectedListingQuery?.repeat_guests);
  // Filters by text, since the demo world has other messages too.
  const sent = () => messagesOf(world).filter(({ text }) => text === 'Come back soon!');
  const promo_code_id = await codeId('H-SUNNY15');

  expect((await announce({ promo_code_id })).data?.sendGroupMessage?.status).toBe('GROUP_MESSAGE_SENT');
  expect(sent()).toHaveLength(fans);
  expect(new Set(sent().map(({ receiverId }) => receiverId))).toContain(demoUser(world, 'guest').id);

  // As after an answer that got lost.
  await announce({ promo_code_id });
  // The identical announcement is taken for a repeat of the first: it sends nothing more. A
  // different text, as below, is refused instead.
  expect(sent()).toHaveLength(fans);
  // Six days are still within the week of rest. The two further days below make eight, and then
  // the group may be written to again.
  pass(6 * DAY);
  const again = await announce({ promo_code_id, message: 'One more thing' });
  expect(again.data?.sendGroupMessage).toEqual({
    status: 'SEND_GROUP_MESSAGE_ERROR',
    message: expect.stringMatching(/once a week/),
  });
  // The fans of the court have heard nothing yet.
  const { id: promoOfCourt } = addCode(world, listingById(world, COURT), { ...CODE, code: 'H-COURT' });
  // The same host can write to the court's fans at this moment, which shows that the rest applies
  // to each listing separately.
  const toCourt = await announce({ pool_id: COURT, promo_code_id: `${promoOfCourt}` });
  expect(toCourt.data?.sendGroupMessage?.message).toBeNull();
  pass(2 * DAY);
  expect(
    (await announce({ promo_code_id, message: 'One more thing' })).data?.sendGroupMessage?.message,
  ).toBeNull();
});

test('whoever has followed a tip for marketing is not given it again', async () => {
  const { marketplace, announce, codeId, send } = setUp();
  const tips = async (listingId: number) => {
    const { data } = await send('host', `{ marketingTips(data: { listing_id: ${listingId} }) { slug } }`);
    const given = JSON.stringify(data?.marketingTips);
    // Searches the whole answer as text, wherever a slug is nested. The result keeps the order of
    // this array, so the tests do not depend on the order of the tips.
    return ['facebook', 'promocodes', 'send-fans-message'].filter((slug) => given.includes(slug));
  };
  // The court has no codes yet and gets all three tips. The demo pool already has some, so the tip
  // about promo codes is missing there.
  expect([await tips(COURT), await tips(POOL)]).toEqual([
    ['facebook', 'promocodes', 'send-fans-message'],
    ['facebook', 'send-fans-message'],
  ]);
  await announce({ promo_code_id: await codeId('H-SUNNY15') });
  expect(await tips(POOL)).toEqual(['facebook']);
  // A listing that is not active gets none of these tips, not even the one still open.
  listingById(marketplace.world, POOL).status = ListingStatus.Deactivated;
  expect(await tips(POOL)).toEqual([]);
});

test.each([
  ['an expired code', 'H-SPRING10', {}],
  ['a code that is used up', 'H-FIRST20', {}],
  ['a small discount', 'H-SMALL', {}],
  ["another listing's code", 'H-COURT', {}],
  ['nobody', 'H-SUNNY15', { group_types: [] }],
  ['too few words', 'H-SUNNY15', { message: ' a ' }],
])('%s reaches no fans', async (_case, code, data) => {
  const { marketplace, announce, codeId } = setUp();
  const { world } = marketplace;
  // Both codes are added in each case, though a case uses one at most. Only the discount differs
  // from the valid code here.
  addCode(world, listingById(world, POOL), { ...CODE, code: 'H-SMALL', percentOff: 9 });
  const { id } = addCode(world, listingById(world, COURT), { ...CODE, code: 'H-COURT' });
  // Counted after the set-up and before the attempt, so that the comparison at the end sees only
  // what the announcement did.
  const before = messagesOf(world).length;
  // `H-COURT` is not among the pool's codes, so `codeId` gives undefined and the court's own id is
  // used. In the last two cases the code is fine, and `data` replaces the groups or the text.
  const { data: answer } = await announce({ promo_code_id: (await codeId(code)) ?? `${id}`, ...data });
  expect(answer?.sendGroupMessage?.status).toBe('SEND_GROUP_MESSAGE_ERROR');
  expect(messagesOf(world)).toHaveLength(before);
});

test('who leaves the checkout gets a code that is theirs alone, once, unless they book after all', async () => {
  const { marketplace, send, pass } = setUp();
  const { world } = marketplace;
  const settings = {
    listingId: POOL,
    promoCodeAmountOff: 30,
    promoCodeAmountOffType: 'Percent',
    promoCodeDaysExpiresIn: 3,
    message: 'We would love to have you.',
    isActive: true,
  };
  await send(
    'host',
    'mutation ($input: UpdateListingAbandonedCartSettingsInput!) { updateListingAbandonedCartSettings(input: $input) { settings { isActive } } }',
    { input: settings },
  );
  await send('guest', `mutation { startCart(input: { listingId: ${POOL} }) { cart { id } } }`);
  const guest = demoUser(world, 'guest');
  const mails = () => cartMailsOf(world).filter(({ guestId }) => guestId === guest.id);

  // Three hours after the cart was started it is too early for a mail. With two more hours, five
  // in all, it is due.
  pass(3 * HOUR);
  marketplace.settle();
  expect(mails()).toEqual([]);
  pass(2 * HOUR);
  marketplace.settle();
  // Settling a second time at the same moment must not send a second mail.
  marketplace.settle();
  expect(mails()).toEqual([expect.objectContaining({ percentOff: 30, message: settings.message })]);

  const redeem = (person: 'guest' | 'host') =>
    send(
      person,
      `{ canRedeemPromocode(input: { promocodeName: "${mails()[0]?.code}", listingId: ${POOL}, platform: APP }) { ... on CanRedeemPromocodeResponse { canRedeem } } }`,
    );
  expect((await redeem('guest')).data?.canRedeemPromocode?.canRedeem).toBe(true);
  // The host is signed in and uses the same code and listing, so only the person can be the reason
  // for the refusal.
  expect((await redeem('host')).data?.canRedeemPromocode?.canRedeem).toBe(false);
  // At three in the afternoon, and as that day ends.
  pass(3 * DAY);
  expect((await redeem('guest')).data?.canRedeemPromocode?.canRedeem).toBe(true);
  // The clock began at 17:00 UTC. Five hours and three days later it is 22:00 UTC, three in the
  // afternoon at seven hours behind UTC. Nine more hours reach midnight there, so the code holds
  // through its third day, not for exactly 72 hours.
  pass(9 * HOUR);
  expect((await redeem('guest')).data?.canRedeemPromocode?.canRedeem).toBe(false);

  // The discount in the host's list of promotions is this one.
  const { data } = await send(
    'host',
    `{ listingPromotions(input: { listingId: ${POOL} }) { ... on ListingPromotionsResponse { promotions { promotionType isEnabled discountPercentage } } } }`,
  );
  expect(data?.listingPromotions?.promotions).toContainEqual({
    promotionType: 'DROP_OFF',
    isEnabled: true,
    discountPercentage: 30,
  });
});

test('a favorite makes a follower, and a block ends it', async () => {
  const { marketplace, send } = setUp();
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  // Takes away the guest's bookings at the pool, so that the favorite alone can make them a
  // follower. Their bookings elsewhere stay.
  world.bookings = world.bookings.filter(
    (booking) => !(bookingsOfGuest(world, guest.id).includes(booking) && booking.listingId === POOL),
  );
  const followers = async () => {
    const { data } = await send('host', '{ selectedListingQuery { guest_leads } }');
    return Number(data?.selectedListingQuery?.guest_leads);
  };
  const before = await followers();
  await send(
    'guest',
    'mutation { addListingToFavCollections(collectionIds: [1], listingId: 1, from: PLP) { id } }',
  );
  const added = await followers();
  // Blocks directly in the world, without a request. The differences below are taken from the
  // count before the favorite, so 0 means that this follower is gone again.
  demoUser(world, 'host').blockedUserIds.push(guest.id);
  expect([added - before, (await followers()) - before]).toEqual([1, 0]);
});
