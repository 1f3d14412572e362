/*
 * Checks the wording of a location on its own, then the way from the preview to the full map and
 * back. The second test also guards privacy: the marker must lie near the listing but not on it,
 * and the street must not appear.
 */
import { renderInListing } from '@testing/renderInListing';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { describeLocation } from './describeLocation';
import { ListingLocationMap } from './ListingLocationMap';

const place = { city: 'Pasadena', state: 'CA', country_code: 'US' };

// The distance goes in as miles: 3.456 stays 3.46 mi in the US and becomes 5.56 km in Australia.
// Zero and negative distances are left out of the note.
test.each([
  [place, 3.456, 'Pasadena, CA', '3.46 mi away · Exact location after booking'],
  [{ ...place, country_code: 'AU' }, 3.456, 'Pasadena, CA', '5.56 km away · Exact location after booking'],
  [{ ...place, state: '' }, 0, 'Pasadena', 'Exact location after booking'],
  [place, -1, 'Pasadena, CA', 'Exact location after booking'],
])('%j, %p miles away', (whereabouts, distance, shownPlace, note) => {
  expect(describeLocation(whereabouts, distance)).toEqual({ place: shownPlace, note });
});

test('the preview opens a map of the neighbourhood, never of the door', async () => {
  const { marketplace } = await renderInListing(
    <ListingLocationMap distance={2.5} scrollY={makeMutable(0)} />,
  );
  // The preview is one button whose label holds the place and the note, so the distance is looked
  // for there.
  fireEvent.press(await screen.findByRole('button', { name: /^Open the map\..*2\.5 mi away/ }));

  const listing = marketplace.world.listings.find(({ id }) => id === 1);
  expect(screen.getByRole('heading', { name: listing?.title })).toBeOnTheScreen();
  const marker = screen.getByRole('img', { name: /, CA$/ });
  // One digit of precision allows a difference of less than 0.05 degrees. The next line rules out
  // the exact latitude, which would pass this check as well.
  expect(marker.props.coordinate.latitude).toBeCloseTo(listing?.address.latitude ?? 0, 1);
  expect(marker.props.coordinate.latitude).not.toBe(listing?.address.latitude);
  expect(screen.queryByText(new RegExp(listing?.address.street ?? '-'))).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The title in the modal is the only heading here, so none left means that the map has closed.
  await waitFor(() => expect(screen.queryByRole('heading')).toBeNull());
});
