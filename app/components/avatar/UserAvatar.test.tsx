/*
 * Checks which mark and which picture an avatar draws, then follows the profile popup through
 * opening, loading, closing and failing. The first tests render the avatar from props alone or
 * with a signed-in user. The popup tests run against a sandbox marketplace whose listings can be
 * altered and whose requests are recorded, so they can assert both what is on the screen and what
 * was asked for. They use fake timers, because the popup only goes away once its slide has ended.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { ResponsiveImage } from '@/components/image/ResponsiveImage';
import { useUserStore } from '@/core/stores/userStore';
import { ListingStatus } from '../../../sandbox/data/Listing';
import { listingById } from '../../../sandbox/data/lookups';
import { UserAvatar } from './UserAvatar';
import type { UserAvatarProps } from './UserAvatarProps';

const OWN = 'https://pictures.test/own.jpg';
const GIVEN = 'https://pictures.test/given.jpg';
const proHost = { is_pro_host: true, is_verified: true };

/**
 * Only marks carry the "img" role with a label, so the photo does not show up in this list.
 */
const marks = () => screen.queryAllByRole('img').map(({ props }) => props['aria-label']);

// The rows hold the order of precedence. Premium outlasts `hideVerifications`, but `showContacts`
// removes even that, and your own profile ignores `is_verified`.
test.each<[UserAvatarProps, string[]]>([
  [{ user: { is_verified: true } }, ['Verified']],
  [{ user: proHost }, ['Pro host']],
  [{ user: proHost, config: { hideVerifications: true } }, []],
  [{ user: proHost, isLagunexPremium: true }, ['Premium member']],
  [{ user: proHost, isLagunexPremium: true, config: { hideVerifications: true } }, ['Premium member']],
  [{ user: proHost, isLagunexPremium: true, config: { showContacts: true } }, []],
  [{ user: { is_verified: true }, config: { isCurrentProfile: true } }, []],
])('%j is marked %j, and is no button', (props, expected) => {
  render(<UserAvatar {...props} />);
  expect(marks()).toEqual(expected);
  expect(screen.queryByRole('button')).toBeNull();
});

test('your own mark shows your points, the third only with "host" as your first role', async () => {
  await renderWithApp(<UserAvatar config={{ isCurrentProfile: true }} />, { as: 'host' });
  expect(screen.getByText('+')).toBeOnTheScreen();

  // Only the store changes here, not the props, so going from "+" to "++" also proves that the
  // mark follows the store.
  const roles = [{ __typename: 'Role' as const, id: '2', name: 'host' }];
  act(() => useUserStore.setState(({ user }) => ({ user: user && { ...user, roles } })));
  expect(screen.getByText('++')).toBeOnTheScreen();
});

// In the last row the empty `img_url` counts as given, so `profileImg` is not used and no
// responsive image is drawn.
test.each<[UserAvatarProps, string | undefined]>([
  [{ user: { img_url: OWN }, profileImg: GIVEN }, OWN],
  [{ user: { img_url: null }, profileImg: { uri: GIVEN } }, GIVEN],
  [{ user: { img_url: '' }, profileImg: GIVEN }, undefined],
])('%j draws %s', (props, source) => {
  render(<UserAvatar {...props} />);
  expect(screen.UNSAFE_queryByType(ResponsiveImage)?.props.source).toBe(source);
});

test('a contact is drawn from `profileImg` alone', () => {
  // The source stays an object because a contact's `profileImg` is passed on as it is, not reduced
  // to its address.
  render(<UserAvatar user={{ img_url: OWN }} profileImg={{ uri: GIVEN }} config={{ showContacts: true }} />);
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: GIVEN });
});

describe('the profile popup', () => {
  const onProfileLoaded = jest.fn();
  beforeEach(() => {
    // Microtasks and `nextTick` stay real so that promises can settle while the clock is faked.
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
    onProfileLoaded.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  // Only the id and first name are given, so the heading "Daniel O." can only come from the loaded
  // profile.
  const renderDaniel = (listingId?: string) =>
    renderWithApp(
      <UserAvatar
        user={{ id: '2', firstname: 'Daniel' }}
        config={{ allowViewProfile: true, listingId }}
        onProfileLoaded={onProfileLoaded}
      />,
      { now: () => new Date('2024-02-20T12:00:00Z') },
    );
  const open = () => fireEvent.press(screen.getByRole('button', { name: "View Daniel's profile" }));

  // Whichever button is pressed, the popup counts as gone once its cross has left the tree, which
  // happens after the slide.
  async function closeWith(name: string) {
    fireEvent.press(screen.getByRole('button', { name }));
    await waitFor(() => expect(screen.queryByLabelText('Close')).toBeNull());
  }

  const { Live, Deactivated } = ListingStatus;
  const ofSpace = /^Reviews of this space \(\d+\)$/;
  const ofPerson = /^Daniel's reviews \(\d+\)$/;
  // Both lists are in alphabetical order, since they are compared with the sorted names of the
  // requests.
  const byListing = ['listingHostInfo', 'listingReviewsPaginated'];
  const byPerson = ['userPublic', 'userReviewsPaginated', 'userReviewsPaginated'];

  // Over two openings the profile is requested once and comes from the cache the second time,
  // while the reviews shown are requested twice. For the deactivated listing, the host query finds
  // nothing, so the requests by person come on top of those by listing.
  test.each([
    { listingId: '1', status: Live, heading: ofSpace, since: 1, asks: [...byListing, byListing[1]] },
    { listingId: '1', status: Deactivated, heading: ofPerson, since: 0, asks: [...byListing, ...byPerson] },
    { listingId: undefined, status: Live, heading: ofPerson, since: 0, asks: byPerson },
  ])('with listing $listingId in state $status asks for $asks, opened twice', async (row) => {
    const { marketplace } = await renderDaniel(row.listingId);
    // Has to happen before `open`, as the queries start only when the popup mounts.
    listingById(marketplace.world, 1).status = row.status;
    open();

    expect(await screen.findByRole('heading', { name: row.heading })).toBeOnTheScreen();
    expect(screen.getByRole('heading', { name: 'Daniel O.' })).toBeOnTheScreen();
    expect(screen.getByText(/^Landscape architect/)).toBeOnTheScreen();
    expect(screen.queryAllByText('On Lagunex since Jun 2021')).toHaveLength(row.since);
    // The photo inside the popup has no `onPress`, so it adds no second button.
    expect(screen.getAllByRole('button', { name: /profile/ })).toHaveLength(1);
    expect(onProfileLoaded.mock.calls).toMatchObject([[{ id: '2' }]]);

    await closeWith('Close');
    open();
    await waitFor(() => expect(onProfileLoaded).toHaveBeenCalledTimes(2));
    const asked = marketplace.requests.map(({ operationName }) => operationName);
    expect(asked.sort()).toEqual(row.asks);
  });

  test.each([
    [undefined, 'userPublic'],
    ['1', 'listingHostInfo'],
  ])('with the listing %s can be asked for again after a failure', async (listingId, operation) => {
    const { marketplace } = await renderDaniel(listingId);
    // Fails a single request, so the one sent by "Try again" succeeds.
    marketplace.faults.fail({ operation, message: 'Profiles are resting.', times: 1 });
    open();
    fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));

    expect(await screen.findByRole('heading', { name: 'Daniel O.' })).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
    await closeWith('Dismiss');
  });
});
