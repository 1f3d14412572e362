/*
 * Runs the host profile against a simulated marketplace. The first test pages through the reviews
 * of listing 1, lets one page fail and be retried, and ends at the close button. The second picks
 * a listing without reviews whose host has reviewed spaces elsewhere, and checks that its profile
 * claims none.
 */
import { renderInListing } from '@testing/renderInListing';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { isLive } from '../../../../../sandbox/data/Listing';
import { listingsOfHost } from '../../../../../sandbox/data/lookups';
import { reviewsOfListing } from '../../../../../sandbox/data/ratings';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { ListingHostProfileModal } from './ListingHostProfileModal';

/**
 * Throws while no card is there, so it is called inside `waitFor`, which tries again until the
 * first page has arrived.
 */
const cards = () => screen.getAllByRole('img', { name: /^Rated/ }).length;

test('introduces the host, and brings more reviews until all are there', async () => {
  const onClose = jest.fn();
  const { marketplace } = await renderInListing(
    <ListingHostProfileModal visible onClose={onClose} listingId="1" />,
  );
  // Has to exceed 20, as the steps below expect 10 cards, then 20, and then still a button for the
  // rest.
  const total = reviewsOfListing(marketplace.world, 1).length;
  expect(await screen.findByRole('heading', { name: "Hi, I'm Daniel" })).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: `Reviews of this space (${total})` })).toBeOnTheScreen();
  await waitFor(() => expect(cards()).toBe(10));

  // Set only after the first page is in, so that the single failure hits the second page and the
  // retry gets through.
  marketplace.faults.fail({
    operation: 'listingReviewsPaginated',
    times: 1,
    message: 'Reviews are resting.',
  });
  fireEvent.press(screen.getByRole('button', { name: 'Load more reviews' }));
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await waitFor(() => expect(cards()).toBe(20));

  fireEvent.press(await screen.findByRole('button', { name: 'Load more reviews' }));
  await waitFor(() => expect(cards()).toBe(total));
  // The pattern covers both titles of the button, "Load more reviews" and "Loading...".
  expect(screen.queryByRole('button', { name: /Load/ })).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('of a host whose other spaces have reviews, a new space says only that it has none', async () => {
  const { world } = createMarketplace();
  const isReviewed = ({ id }: { id: number }) => reviewsOfListing(world, id).length > 0;
  // The listing itself has no reviews, so a reviewed one among its host's listings must be another
  // space.
  const fresh = world.listings.find(
    (listing) =>
      isLive(listing) && !isReviewed(listing) && listingsOfHost(world, listing.hostId).some(isReviewed),
  );
  await renderInListing(<ListingHostProfileModal visible onClose={jest.fn()} listingId={`${fresh?.id}`} />, {
    listingId: `${fresh?.id}`,
  });
  expect(await screen.findByText("This space hasn't been reviewed yet")).toBeOnTheScreen();
  expect(screen.getByText(/^On Lagunex since \w{3} \d{4}$/)).toBeOnTheScreen();
  // `ListingHostVerifications` writes exactly this for a count of zero unless it is given a higher
  // minimum.
  expect(screen.queryByText('0 reviews')).toBeNull();
});
