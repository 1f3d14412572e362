/*
 * Tests the path from the gallery through the grid of photos to the viewer, the gallery of a
 * listing without pictures, and the wording of the Instagram title. The first two render real
 * screens in a small navigator, so that a press moves between them as it does in the app.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderInListing } from '@testing/renderInListing';
import { players } from '@testing/video';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { type Branch, showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { getInstagramTitle } from './getInstagramTitle';
import { ListingImages } from './ListingImages';
import { ListingPhotosListScreen } from './ListingPhotosListScreen';

const Stack = createNativeStackNavigator();
const Gallery = () => <ListingImages imageHeight={400} />;

/**
 * Finds the listing by the kind of case it stands for, so the tests name no ids. Both screens are
 * registered under the route names that the gallery's navigation uses.
 */
async function open(branch: Branch) {
  const { id } = showcaseOf(createMarketplace().world)[branch];
  const track = watchEvents();
  const app = await renderInListing(
    <Stack.Navigator>
      <Stack.Screen name="PoolDetailsLong" component={Gallery} />
      <Stack.Screen
        name="ListingPhotosListScreen"
        component={ListingPhotosListScreen as ComponentType<object>}
      />
    </Stack.Navigator>,
    { listingId: String(id), as: 'guest' },
  );
  return { ...app, id: String(id), track };
}

test('a picture opens all of them, and each of those the viewer, where the video plays', async () => {
  const { id, track } = await open('video');
  fireEvent.press(await screen.findByRole('button', { name: /^Photo 1 of / }));

  // No search led here, so the search id is empty. One press sends both events, in this order.
  const press = { listingId: id, searchId: '' };
  expect(track.mock.calls.filter(([name]) => name.startsWith('userPressed'))).toEqual([
    ['userPressedViewAllListingPhotosAndVideos', press],
    ['userPressedListingPhoto', press],
  ]);

  const photo = await screen.findByRole('button', { name: 'Photo 3' });
  // The second half of a double tap.
  fireEvent.press(photo);
  // The press came right after the grid opened, so DoubleTapGuard has to swallow it and no page
  // counter may appear. Once 700 ms have passed, the same press opens page 3.
  expect(screen.queryByText(/^3 \/ \d+$/)).toBeNull();
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  fireEvent.press(photo);
  expect(await screen.findByText(/^3 \/ \d+$/)).toBeOnTheScreen();
  expect([...players.values()].some(({ playing }) => playing)).toBe(false);

  // The video is the second item, so its page reads 2 although its tile is labelled without a
  // number.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Video' }));
  expect(await screen.findByText(/^2 \/ \d+$/)).toBeOnTheScreen();
  expect([...players.values()].some(({ playing }) => playing)).toBe(true);
});

test('a listing without pictures has nothing to press', async () => {
  await open('noPhotos');
  expect(await screen.findByTestId('gallery-logo')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

// The first two rows differ in the case of the final s, which decides between a bare apostrophe
// and 's. The last shows a type that is called a space.
test.each([
  ['James', 'tennisCourt', "See James' court on Instagram"],
  ['JAMES', 'pool', "See JAMES's pool on Instagram"],
  ['Jo', 'studio', "See Jo's space on Instagram"],
])('the Instagram pictures of %s, who has a %s', (firstname, name, title) => {
  const listing = { user: { firstname }, listingType: { name } };
  expect(getInstagramTitle(listing as Parameters<typeof getInstagramTitle>[0])).toBe(title);
});
