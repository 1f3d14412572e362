/*
 * Renders the amenities section inside a sandbox listing, opens the full list and closes it again
 * with the back button.
 */
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressBackButton } from '@/platform/backButton';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { ListingPremiumFeatures } from './ListingPremiumFeatures';

test('all amenities open on a page of their own, with their prices', async () => {
  const { id } = showcaseOf(createMarketplace().world).amenities;
  await renderInListing(<ListingPremiumFeatures />, { listingId: String(id) });

  // The button exists just for listings with more than four amenities, and `findByRole` waits
  // until the listing has loaded. The pattern leaves the number open, so the sandbox may gain
  // amenities.
  fireEvent.press(await screen.findByRole('button', { name: /^Show all \d+ amenities$/ }));
  expect(screen.getByRole('heading', { name: 'Included amenities' })).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'Premium amenities' })).toBeOnTheScreen();
  expect(screen.getByText('Towels • $2/guest')).toBeOnTheScreen();
  expect(screen.getByText('Grill • $25')).toBeOnTheScreen();
  // It awaits approval.
  expect(screen.queryByText(/^Sauna/)).toBeNull();

  // `void` discards the result of the press, so `act` gets nothing back that it might take for a
  // promise.
  act(() => void pressBackButton());
  await waitFor(() => expect(screen.queryByRole('heading', { name: 'Included amenities' })).toBeNull());
});
