/*
 * Renders the basic facts of a listing against a sandbox marketplace and checks what guests see,
 * where presses lead and which events they send. The tests share one generated world and pick from
 * it listings that fit the case, such as one with exactly five reviews. A common helper sets up
 * the spies, renders and waits for the listing to load. The last cases render the summer banner
 * alone, with a record made by hand, to compare readers and kinds of space.
 */
import { renderInListing } from '@testing/renderInListing';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import type { Listing } from '../../../../../sandbox/data/Listing';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { isWellLoved, reviewsOfListing } from '../../../../../sandbox/data/ratings';
import { type Branch, showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { ListingBasicInfo } from './ListingBasicInfo';
import { ListingSummerBanner } from './ListingSummerBanner';

/**
 * Created once for the whole file, so a test that changed the world would affect those after it.
 */
const { world } = createMarketplace();
const showcase = showcaseOf(world);
/**
 * The same visit goes into every render, which lets the message test check that its values arrive
 * in the navigation params.
 */
const visit = { selectedDate: '2031-07-05', startTime: 13, endTime: 16, adults: 6, children: 2 };

async function renderBasics(listing: Listing, distance?: number) {
  const track = watchEvents();
  // Replaced with an empty implementation, so a press records its target without needing that
  // screen to exist.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const onOpenHostProfile = jest.fn();
  await renderInListing(
    <ListingBasicInfo
      distance={distance}
      onOpenHostProfile={onOpenHostProfile}
      bookingConfig={visit}
      hostVerificationsLayout="inline"
      minReviewsToShow={5}
    />,
    { listingId: String(listing.id) },
  );
  // The placeholder has no heading, so finding the title proves that the listing has loaded.
  // Without this wait the queries that follow could run against the skeleton.
  await screen.findByRole('heading', { name: listing.title });
  return { track, navigate, onOpenHostProfile };
}

// Puts the real navigate back, so calls recorded in one test do not count in the next.
afterEach(() => jest.restoreAllMocks());

// The minimum is 5 here. Four reviews fall short of it, so no count is shown; five reach it, and
// the count stands both in the rating line and among the host's verifications.
test.each<[Branch, number]>([
  ['fourReviews', 0],
  ['fiveReviews', 2],
])('a listing with %s mentions them %d times', async (branch, times) => {
  await renderBasics(showcase[branch]);
  expect(screen.queryAllByText(/\d reviews/)).toHaveLength(times);
});

test('leads to the reviews and to the host', async () => {
  const listing = showcase.fiveReviews;
  const { track, navigate, onOpenHostProfile } = await renderBasics(listing, 2.5);
  const listingId = String(listing.id);
  expect(screen.getByText('2.5 miles away')).toBeOnTheScreen();

  // The pattern wants one digit on each side of the point, as in "4.8 (5 reviews)", the form that
  // two significant digits give.
  fireEvent.press(screen.getByRole('button', { name: /^\d\.\d \(5 reviews\)$/ }));
  expect(navigate).toHaveBeenCalledWith('ListingReviews', { listingId, enteredFrom: 'pdp' });
  expect(track).toHaveBeenCalledWith(
    'userPressedViewReviews',
    expect.objectContaining({ listingId, numReviews: 5 }),
  );

  fireEvent.press(screen.getByRole('button', { name: /^Hosted by/ }));
  expect(onOpenHostProfile).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith(
    'userPressedViewHostProfile',
    expect.objectContaining({ hostId: String(listing.hostId) }),
  );
});

test('explains its badges, whichever is pressed', async () => {
  // Looks for a listing that earns both badges, since the test presses one and expects the other's
  // explanation.
  const loved = world.listings.find(({ id, address }) => {
    const reviews = reviewsOfListing(world, id);
    return address.country === 'US' && reviews.length >= 10 && isWellLoved(reviews);
  });
  const { track } = await renderBasics(loved as Listing);
  fireEvent.press(screen.getByRole('button', { name: 'Highly Rebooked' }));
  // This text belongs to the quality badge although the fan favorite was pressed, which shows that
  // the sheet explains every badge earned.
  expect(await screen.findByText(/is a communicative, experienced/)).toBeOnTheScreen();
  expect(track).toHaveBeenCalledWith('userPressedBadgeInfoCard', {
    isFanFavorite: true,
    isTopLagunex: true,
    listingId: String(loved?.id),
    globalListingType: 'Pool',
  });
});

test('a pool that may still be closed has the guest ask first', async () => {
  const { navigate } = await renderBasics(showcase.closedForWinter);
  fireEvent.press(screen.getByRole('link', { name: 'Message Host' }));
  // Waits, as the navigation need not happen within the press itself.
  await waitFor(() =>
    expect(navigate).toHaveBeenCalledWith(
      'ContactHost',
      expect.objectContaining({ autoFillMessage: true, ...visit }),
    ),
  );
});

// Two things vary at once: the kind of space changes the title and the ending, and the reader
// decides whether the link is there.
test.each([
  ['pool', 'visitor', "Let's kick off the pool season!", "it's open for swimming."],
  ['pickleball', 'host', "Let's kick off the season!", "it's open."],
] as const)('a %s that may still be closed, before its %s', async (name, reader, title, end) => {
  // Only the fields the banner reads are filled in, hence the cast. The owner is the demo host, so
  // signing in as host makes the listing the reader's own.
  const listing = {
    id: '2',
    should_show_guest_banner: true,
    listingType: { id: '1', name },
    user: { id: String(demoUser(world, 'host').id) },
  } as ListingRecord;
  await renderWithApp(<ListingSummerBanner listing={listing} bookingConfig={visit} />, {
    as: reader === 'host' ? reader : undefined,
  });
  expect(
    screen.getByText(
      `${title} This listing may have been closed for winter. Before booking, message the host to confirm ${end}`,
    ),
  ).toBeOnTheScreen();
  // Nobody writes to themselves.
  expect(screen.queryAllByRole('link', { name: 'Message Host' })).toHaveLength(reader === 'host' ? 0 : 1);
});
