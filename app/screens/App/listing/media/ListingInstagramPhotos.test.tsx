/*
 * Checks that the Instagram section stays hidden until the host has a connected feed, and that a
 * pressed photo opens the list at its own position.
 */
import { renderInListing } from '@testing/renderInListing';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { instagramNamesOf } from '../../../../../sandbox/instagram/instagramAccounts';
import { ListingInstagramPhotos } from './ListingInstagramPhotos';

test('guests see the feed that a host has connected, and open it where they press', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { marketplace, client, sent } = await renderInListing(<ListingInstagramPhotos />, { as: 'guest' });
  await waitFor(() => expect(sent('instagramPhotos')).toHaveLength(1));
  // Lets the answer settle, so that the missing heading is due to an empty feed and not to a query
  // still under way.
  await act(async () => {});
  expect(screen.queryByRole('heading')).toBeNull();

  instagramNamesOf(marketplace.world).set(1, 'sunny.side.pool');
  await act(async () => void (await client.refetchQueries({ include: ['instagramPhotos'] })));
  expect(screen.getByRole('heading')).toHaveTextContent(/ pool on Instagram$/);
  // Labels count from 1 and the route's index from 0, so photo 3 opens at index 2.
  fireEvent.press(screen.getByRole('button', { name: 'Instagram photo 3 of 6' }));
  expect(navigate).toHaveBeenCalledWith(
    'ListingInstagramPhotosListScreen',
    expect.objectContaining({ index: 2 }),
  );
});
