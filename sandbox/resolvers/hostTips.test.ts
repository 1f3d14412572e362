/*
 * Checks that a performance tip lasts as long as its cause: each row pairs a tip's slug with a
 * change to listing 2 that must make the tip disappear.
 */
import type { Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

test.each<[string, (listing: Listing) => void]>([
  [
    'restroom-access',
    ({ arrival }) => {
      arrival.restroom = 'NoRestroom';
    },
  ],
  [
    'tiered-pricing',
    (listing) => {
      const tiers = [{ minGuests: 1, maxGuests: 9, daily: 45000 }] as const;
      listing.pricing = { scheme: 'DAILY_TIERED', tiers: [...tiers] };
    },
  ],
])('the tip "%s" ends with any answer that settles it', async (slug, settle) => {
  const marketplace = createMarketplace();
  const token = marketplace.signIn('host');
  const listing = listingById(marketplace.world, 2);
  // Both causes are set for either row, so that the tip is there before `settle` runs and its
  // absence afterwards means something.
  listing.arrival.restroom = undefined;
  listing.pricing = { scheme: 'DAILY', daily: 45000 };
  const tips = async () =>
    JSON.stringify(
      await ask(marketplace, '{ performanceTips(data: { listing_id: 2 }) { slug } }', { token }),
    );
  expect(await tips()).toContain(slug);
  settle(listing);
  expect(await tips()).not.toContain(slug);
});
