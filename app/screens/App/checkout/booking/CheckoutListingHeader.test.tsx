/*
 * Checks the name that the header gives to a space, and how many requests it takes to learn it.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { CheckoutListingHeader } from './CheckoutListingHeader';

const observatory = showcaseOf(createMarketplace().world).customType;

// A custom name already on the listing and a pool both need no request. A listing of type "other"
// without its custom name costs one, which brings "Observatory".
test.each([
  ['its page', { listingType: { name: 'other' }, custom_listing_type: 'DJ loft' }, 'DJ loft', 0],
  ['an earlier booking', { listingType: { name: 'other' } }, 'Observatory', 1],
  ['a pool', { listingType: { name: 'pool' }, pool_type: 'Plunge' }, 'Plunge Swimming pool', 0],
])('from %s, a space goes by what its host calls it', async (_from, kind, name, requests) => {
  // Has just the fields this test needs, hence the cast. The id is that of the showcase space, so
  // the name can be looked up by it.
  const listing = {
    id: `${observatory.id}`,
    title: 'Up there',
    images: [],
    ...kind,
  } as unknown as BookedListing;
  const { sent } = await renderWithApp(<CheckoutListingHeader listing={listing} isSpecialOffer={false} />);
  expect(await screen.findByText(name)).toBeOnTheScreen();
  expect(sent('customTypeName')).toHaveLength(requests);
});
