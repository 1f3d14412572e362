/*
 * Checks that the store keeps a listing's data while its id stays the same, and drops it when
 * another id is set.
 */
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { type FeaturedPromo, hostAnalyticsStore } from './hostAnalyticsStore';

const dashboard = () => hostAnalyticsStore.getState();
/**
 * Frozen, so a setter that wrote the promo into the listing itself would throw instead of passing
 * unnoticed.
 */
const listing = Object.freeze({ id: '1', featured_promo_code: null }) as HostListing;
const promo: FeaturedPromo = {
  __typename: 'FeaturedPromoCode',
  id: '5',
  promo_code: 'H-SUN',
  feature_text: null,
};

test('what belongs to a listing stays under its own id and goes with another', () => {
  dashboard().setSelectedListing(listing);
  dashboard().setSelectedListingCoverPhoto('cover.jpg');
  dashboard().setFeaturedPromo(promo);

  dashboard().setSelectedListingId('1');
  expect(dashboard()).toMatchObject({
    selectedListing: { id: '1', featured_promo_code: promo },
    selectedListingCoverPhoto: 'cover.jpg',
  });

  dashboard().setSelectedListingId('2');
  // No listing is loaded under the new id, so the promo has nothing to attach to and is dropped.
  dashboard().setFeaturedPromo(promo);
  expect(dashboard()).toEqual({ ...hostAnalyticsStore.getInitialState(), selectedListingId: '2' });
});
