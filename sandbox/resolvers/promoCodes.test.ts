/*
 * Tests promo codes from both sides: guests who ask whether a code can be redeemed, and hosts who
 * create and feature codes. Each test builds its own marketplace with a given time, so expiry
 * dates can be placed just before or after it. The guest tests share openShop, which plants one
 * code that is good until a test changes it. The host tests send mutations and compare the
 * messages, or look at the listing in the world directly.
 */
import type { Listing, PromoCode } from '../data/Listing';
import { demoUser, listingById, listingsOfHost } from '../data/lookups';
import { ask } from '../engine/ask';
import { addCode, codesOf } from '../marketing/promoCodes';
import { createMarketplace } from '../marketplace';
import { promosUsedBy } from '../pricing/promos';

const CHECK = `query ($input: GetPromocodeInput!) {
  answer: canRedeemPromocode(input: $input) {
    __typename
    ... on CanRedeemPromocodeResponse { canRedeem reason promoCode { name listingId discountType discountPercent } }
    ... on PromocodeNotFoundError { message }
  }
}`;

/**
 * The part of openShop's result that the refusal cases need for their changes.
 */
interface Shop {
  listing: Listing;
  promo: PromoCode;
  guestId: number;
  usedPromoId: number | undefined;
}

/** The first of the demo host's spaces has the code "SPLASH30", the second none. */
function openShop() {
  // The code below expires one minute after this time and has one of its two redemptions left, so
  // a small change is enough to make it fail.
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
  // The listing holds this very object, so a test that alters promo afterwards alters what the
  // marketplace sees.
  listing.featuredPromo = promo;
  other.featuredPromo = null;
  // Asks as the guest, about the first listing unless another is given.
  const check = async (promocodeName: string, { id: listingId } = listing) => {
    const input = { promocodeName, listingId, platform: 'APP' };
    const token = marketplace.signIn('guest');
    return (await ask<{ answer: object }>(marketplace, CHECK, { token, variables: { input } })).data?.answer;
  };
  // The id of a promo that the guest has used already, taken from the demo data. Giving it to the
  // planted code makes that code count as used.
  const [usedPromoId] = promosUsedBy(world, guest).keys();
  return { listing, other, promo, guestId: guest.id, usedPromoId, check };
}

test('a code is good in any case of letters, at its own space only', async () => {
  const { listing, other, check } = openShop();
  // The leading space and the small letters must both be forgiven, and the answer gives the name
  // as it is stored.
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
  // A code that belongs to another space is still known, so it gets a refusal. One that exists
  // nowhere gets a type of its own, as the next check shows.
  expect(await check('SPLASH30', other)).toMatchObject({ canRedeem: false, promoCode: null });
  expect(await check('SPLASH31')).toMatchObject({ __typename: 'PromocodeNotFoundError' });
});

// Each change spoils the good code in one way. An expiry equal to the opening time already counts
// as past, and two redemptions out of two count as used up.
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
  // Must come before the check, which looks at the shop as it is then.
  change(shop);
  expect(await shop.check('SPLASH30')).toMatchObject({
    canRedeem: false,
    reason: expect.stringMatching(reason),
  });
});

const CREATE = `mutation ($input: CreateListingPromocodeInput!) {
  createListingPromocode(input: $input) {
    ... on CreateListingPromocodeResponse { result { id redemptionCount } }
    ... on BaseError { message }
  }
}`;
/**
 * Terms that are accepted as they stand at the time the host tests use, so each case below fails
 * for the one field it replaces.
 */
const terms = {
  listingId: '1',
  name: 'H-LEMON20',
  discountPercent: 20,
  expirationDate: '2031-08-01T00:00:00-07:00',
  maxRedemptions: 5,
  redemptionRuleLimit: 2,
};

// The date in the past is midnight at seven hours behind UTC, thus 07:00 UTC, ten hours before the
// marketplace's 17:00. The name H-SUNNY15 is taken by a code in the demo data.
test.each([
  [{ name: 'H-SUNNY15' }, /already exists/],
  [{ name: 'LEMON' }, /letters and digits/],
  [{ expirationDate: '2031-07-02T00:00:00-07:00' }, /still to come/],
  [{ discountPercent: 101 }, /5% to 100%/],
  [{ expirationDate: '2041-08-01T00:00:00-07:00' }, /ten years/],
  [{ maxRedemptions: 0 }, /1 to 1000/],
  [{ listingId: '5' }, /among yours/],
])('a host is told why there is no code with %j', async (change, message) => {
  const marketplace = createMarketplace({ now: new Date('2031-07-02T17:00:00Z') });
  const input = { ...terms, ...change };
  const { data } = await ask<Record<string, { message?: string }>>(marketplace, CREATE, {
    token: marketplace.signIn('host'),
    variables: { input },
  });
  // The refusal arrives as data of the type BaseError, not as an error of the request.
  expect(data?.createListingPromocode?.message).toMatch(message);
});

test('a host shows one code at a time, and guests can use the former still', async () => {
  const marketplace = createMarketplace({ now: new Date('2031-07-02T17:00:00Z') });
  const token = marketplace.signIn('host');
  const { data } = await ask<{ createListingPromocode: { result: { id: string } } }>(marketplace, CREATE, {
    token,
    variables: { input: terms },
  });
  // The world's own listing object, so featuredPromo can be read from it after the mutations.
  const pool = listingById(marketplace.world, 1);
  const own = codesOf(marketplace.world, pool);
  // Comes with the demo data and serves as the code that gets replaced.
  const former = own.find(({ code }) => code === 'H-SUNNY15');
  const feature = (promoCodeId: unknown) =>
    ask(
      marketplace,
      `mutation { activateFeaturedPromoCode(input: { promoCodeId: "${promoCodeId}" }) { __typename } }`,
      { token },
    );

  await feature(former?.id);
  // Featuring the new code takes the place of the former without a deactivation in between.
  await feature(data?.createListingPromocode.result.id);
  // As after an answer that got lost.
  await ask(
    marketplace,
    `mutation { deactivateFeaturedPromoCode(input: { promoCodeId: "${former?.id}" }) { __typename } }`,
    { token },
  );
  // The late request to deactivate H-SUNNY15 must not take down H-LEMON20, which is shown by now.
  expect(pool.featuredPromo?.code).toBe('H-LEMON20');
  // Being featured is no condition for redeeming: the former code still works, here typed in small
  // letters.
  const guest = await ask<{ canRedeemPromocode: { canRedeem: boolean } }>(
    marketplace,
    '{ canRedeemPromocode(input: { promocodeName: "h-sunny15", listingId: 1, platform: APP }) { ... on CanRedeemPromocodeResponse { canRedeem } } }',
    { token: marketplace.signIn('guest') },
  );
  expect(guest.data?.canRedeemPromocode.canRedeem).toBe(true);
});

// The limits for showing a code are narrower than for creating one: 5% and 100% may be created,
// yet not shown. The text of the last case has 11 characters with its spaces but 6 without, so it
// is the trimmed length that counts.
test.each([
  ['has run out', { redeemBy: new Date('2031-07-01T00:00:00Z') }, 'For summer', /no longer/],
  ['makes a stay free', { percentOff: 100 }, 'For summer', /10% to 95%/],
  ['is hardly worth a look', { percentOff: 5 }, 'For summer', /10% to 95%/],
  ['comes with too few words', {}, ' Summer    ', /10 to 100 characters/],
])('a code that %s is not shown to guests', async (_case, change, featureText, message) => {
  const marketplace = createMarketplace({ now: new Date('2031-07-02T17:00:00Z') });
  const pool = listingById(marketplace.world, 1);
  const redeemBy = new Date('2031-08-01T00:00:00Z');
  // The change comes last so that it overrides the good values before it.
  const code = { code: 'H-LEMON20', percentOff: 20, redeemBy, maxRedemptions: 5, ...change };
  // Added directly, because createListingPromocode would refuse the code that has expired.
  const { id } = addCode(marketplace.world, pool, code);
  const { data } = await ask<{ activateFeaturedPromoCode: { message?: string } }>(
    marketplace,
    `mutation { activateFeaturedPromoCode(input: { promoCodeId: "${id}", featureText: "${featureText}" }) {
      ... on BaseError { message } } }`,
    { token: marketplace.signIn('host') },
  );
  expect(data?.activateFeaturedPromoCode.message).toMatch(message);
  // Listing 1 starts without a featured code, and a refused request must leave it so.
  expect(pool.featuredPromo).toBeNull();
});
