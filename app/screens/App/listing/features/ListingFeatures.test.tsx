/*
 * Tests the "About this space" section and the facts within it. Most cases replace the context
 * hook through `tell`, render, and compare the visible texts in order; the last one renders inside
 * a real listing from the sandbox marketplace. The table of facts also holds
 * `hasListingCharacteristics` to what `ListingCharacteristics` really draws, since the two decide
 * separately.
 */
import { renderInListing } from '@testing/renderInListing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { AdditionalDetails } from '@/domain/listing-detail/basicListingInfo';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { links } from '@/platform/links';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { hasListingCharacteristics } from './hasListingCharacteristics';
import { ListingCharacteristics } from './ListingCharacteristics';
import { ListingFeatures } from './ListingFeatures';

// Gives the context hook back after each test; the last test needs the real one.
afterEach(() => jest.restoreAllMocks());

/**
 * Has to run before `render`, as the components read the context while rendering. The details may
 * be partial, hence the casts, and come back typed for a direct call of
 * `hasListingCharacteristics`.
 */
function tell(details: object, listing: object = {}) {
  const additionalDetails = details as AdditionalDetails;
  jest.spyOn(ListingDetailContext, 'useListingDetailContext').mockReturnValue({
    listing: { id: '7', country_code: 'US', ...listing } as ListingRecord,
    additionalDetails,
    loading: false,
  } as ReturnType<typeof ListingDetailContext.useListingDetailContext>);
  return additionalDetails;
}

/**
 * An interpolated text has several children, such as "About this " and the name, so they are
 * joined into one string. The pattern skips empty texts.
 */
const shownTexts = () => screen.queryAllByText(/./).map(({ props }) => [props.children].flat().join(''));

const pool = {
  __typename: 'PoolListing',
  poolLength: 30,
  poolWidth: 15,
  poolShallowEndSize: 3,
  poolDeepEndSize: 8,
};

// Covers units by country, pairs with one half missing, the two wordings of "Mixed", a count of 0,
// and a generic `Listing`, which shows nothing even with a use type and ADA set.
test.each<[object, string, string[]]>([
  [pool, 'US', ['30 ft by 15 ft', '3 to 8 ft deep']],
  [pool, 'AU', ['9.14 m by 4.57 m', '0.91 to 2.44 m deep']],
  [{ ...pool, poolWidth: 0, poolDeepEndSize: null }, 'US', []],
  [{ __typename: 'PoolListing', spaceUseType: 'Indoor' }, 'US', ['Indoor']],
  [
    { __typename: 'HomeListing', spaceArea: 500, spaceUseType: 'Mixed' },
    'US',
    ['About 500 ft²', 'Indoor/Outdoor'],
  ],
  [{ __typename: 'HomeListing', spaceArea: 500 }, 'AU', ['About 46 m²']],
  [
    { __typename: 'TennisCourtListing', courtCount: 1, courtSurface: 'Clay', spaceUseType: 'Mixed' },
    'US',
    ['1 court', 'Clay', 'Mixed'],
  ],
  [
    { __typename: 'PickleballCourtListing', courtCount: 7, netType: 'Fixed net' },
    'US',
    ['7 courts', 'Fixed net'],
  ],
  [{ __typename: 'BasketballCourtListing', courtCount: 0, isAdaFriendly: true }, 'US', ['ADA friendly']],
  [{ __typename: 'Listing', spaceUseType: 'Indoor', isAdaFriendly: true }, 'US', []],
])('the facts of %j in %s are %j', (details, country_code, facts) => {
  const told = tell(details, { country_code });
  render(<ListingCharacteristics />);
  expect(shownTexts()).toEqual(facts);
  // Fails when a fact is drawn that the predicate doesn't know, or the other way round.
  expect(hasListingCharacteristics(told)).toBe(facts.length > 0);
});

const named = (...values: string[]) => values.map((value) => ({ value, icon: 'POOL' }));

// The pool has six entries, one blank, so five are counted, space features first. The basketball
// court has a combined list, whose button names no number.
test.each([
  [
    'Show all 5 features',
    {
      __typename: 'PoolListing',
      poolFeatures: named('Slide', '', 'Grotto', 'Heated'),
      poolSpaceFeatures: named('Bar', 'Patio'),
    },
    ['Bar', 'Patio', 'Slide', 'Grotto', 'Heated'],
  ],
  [
    'Show all spaces and features',
    { __typename: 'BasketballCourtListing', basketballCourtSpaceFeatures: named('A', 'B', 'C', 'D', 'E') },
    ['A', 'B', 'C', 'D', 'E'],
  ],
])('"%s" opens the list, and closes it again', (invitation, details, features) => {
  tell(details, { listingType: { name: 'other' } });
  render(<ListingFeatures />);
  // The fifth feature is the only one beyond the four shown at first, so its presence tells open
  // from closed.
  const rest = [features[4]];

  expect(shownTexts()).toEqual(['About this space', ...features.slice(0, 4), invitation]);
  fireEvent.press(screen.getByRole('button', { name: invitation }));
  expect(shownTexts()).toEqual(expect.arrayContaining(rest));
  fireEvent.press(screen.getByRole('button', { name: 'Show less' }));
  expect(shownTexts()).not.toEqual(expect.arrayContaining(rest));
});

// The second description has markup and a hard space but no words, so it must count as empty, just
// like ''.
test.each(['', '<p></p>&nbsp;'])('a generic space described as "%s" has no section', (description) => {
  tell({ __typename: 'Listing' }, { description });
  render(<ListingFeatures />);
  // Null means that not even the divider or the title is left.
  expect(screen.toJSON()).toBeNull();
});

test('a long description opens, and only our own links in it can be pressed: they open in the browser', async () => {
  // Resolves to a promise because the press handler calls `catch` on the result.
  const openInBrowser = jest.spyOn(links, 'open').mockResolvedValue();
  const { id } = showcaseOf(createMarketplace().world).shortLink;
  await renderInListing(<ListingFeatures />, { listingId: String(id) });
  await screen.findByRole('heading', { name: 'About this pool' });

  // The short link lies beyond the cut, so it can't be found until the text is open.
  expect(screen.queryByRole('link', { name: /onelink/ })).toBeNull();
  fireEvent.press(screen.getByRole('link', { name: /Show more/ }));
  // Checked with the whole text open, so the other site's address was left out and not merely cut
  // off.
  expect(screen.queryByText(/palmhouse\.example\.com/)).toBeNull();
  const link = screen.getByRole('link', { name: /onelink/ });
  fireEvent.press(link);
  expect(openInBrowser.mock.calls).toEqual([[link.props.children]]);

  fireEvent.press(screen.getByRole('link', { name: /Show less/ }));
  expect(screen.queryByRole('link', { name: /onelink/ })).toBeNull();
});
