import type { Listing, PromoCode } from '../data/Listing';
import { demoUser, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';
import { promosUsedBy } from '../pricing/promos';

const CHECK = `query ($input: GetPromocodeInput!) {
  answer: canRedeemPromocode(input: $input) {
    __typename
    ... on CanRedeemPromocodeResponse { canRedeem reason promoCode { name listingId discountType discountPercent } }
    ... on PromocodeNotFoundError { message }
  }
}`;

interface Shop {
  listing: Listing;
  promo: PromoCode;
  guestId: number;
  usedPromoId: number | undefined;
}

/** The first of the demo host's spaces has the code "SPLASH30", the second none. */
function openShop() {
  const marketplace = createMarketplace({ now: new Date('2031-07-04T10:00Z') });
  const { world } = marketplace;
  const guest = demoUser(world, 'guest');
  const [listing, other] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing || !other) throw new Error('The demo host has too few spaces.');
  const promo = {
    id: 9000,
    code: 'SPLASH30',
    percentOff: 30,
    text: 'For summer',
    redeemBy: new Date('2031-07-04T10:01Z'),
    maxRedemptions: 2,
    timesRedeemed: 1,
  };
  listing.featuredPromo = promo;
  other.featuredPromo = null;
  const check = async (promocodeName: string, { id: listingId } = listing) => {
    const input = { promocodeName, listingId, platform: 'APP' };
    const token = marketplace.signIn('guest');
    return (await ask<{ answer: object }>(marketplace, CHECK, { token, variables: { input } })).data?.answer;
  };
  const [usedPromoId] = promosUsedBy(world, guest).keys();
  return { listing, other, promo, guestId: guest.id, usedPromoId, check };
}

test('a code is good in any case of letters, at its own space only', async () => {
  const { listing, other, check } = openShop();
  expect(await check(' splash30')).toMatchObject({
    canRedeem: true,
    reason: null,
    promoCode: {
      name: 'SPLASH30',
      listingId: String(listing.id),
      discountType: 'percent',
      discountPercent: 30,
    },
  });
  expect(await check('SPLASH30', other)).toMatchObject({ canRedeem: false, promoCode: null });
  expect(await check('SPLASH31')).toMatchObject({ __typename: 'PromocodeNotFoundError' });
});

test.each<[string, (shop: Shop) => void, RegExp]>([
  [
    'has run out',
    ({ promo }) => Object.assign(promo, { redeemBy: new Date('2031-07-04T10:00Z') }),
    /expired/,
  ],
  ['is used up', ({ promo }) => Object.assign(promo, { timesRedeemed: 2 }), /used up/],
  [
    'the guest has used',
    ({ promo, usedPromoId }) => Object.assign(promo, { id: usedPromoId }),
    /already used/,
  ],
  ['is their own', ({ listing, guestId }) => Object.assign(listing, { hostId: guestId }), /your own/],
])('a code that %s is refused', async (_case, change, reason) => {
  const shop = openShop();
  change(shop);
  expect(await shop.check('SPLASH30')).toMatchObject({
    canRedeem: false,
    reason: expect.stringMatching(reason),
  });
});
