/*
 * Runs actions on favorites, profile, waitlist and reports with the answer to their request lost
 * once, then checks the world as well as the screen: the change must be there once, and no word of
 * failure may show. Each row names an operation, a screen around the real component, the steps to
 * take and a way to read the result. Closed keeps that screen unmounted until the test has
 * arranged the lists, so its first load already sees them. The sheet ref and open live at module
 * level because the test drives them from outside React.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type FC, useEffect, useState } from 'react';
import type { SheetHandle } from '@/components';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { SocialIcons } from '@/domain/favorites/SocialIcons';
import { FavoriteListManagement } from '@/domain/favorites/sheets/FavoriteListManagement';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { SpaceTypeSubscription } from '@/screens/App/explore/waitlist/SpaceTypeSubscription';
import { FavoriteRemoveMe } from '@/screens/App/favorites/details/FavoriteRemoveMe';
import { FavoriteListInvite } from '@/screens/App/favorites/sharing/FavoriteListInvite';
import { ReportListingSheet } from '@/screens/App/listing/report/ReportListingSheet';
import { EditPublicInfoContainer } from '@/screens/App/profile/public/EditPublicInfoContainer';
import { waitlistsOf } from '../../sandbox/accounts/waitlists';
import { demoUser } from '../../sandbox/data/lookups';
import type { World } from '../../sandbox/data/World';
import { favoriteListsOf } from '../../sandbox/favorites/favoriteLists';
import { reportsOf } from '../../sandbox/resolvers/reports';
import { spaceTypes } from '../../sandbox/search/spaceTypes';

/**
 * Rows whose screen takes no sheet leave this ref empty, which is why the test presents it with
 * optional chaining.
 */
const sheet = createRef<SheetHandle>();

/** The list of pools, once it has loaded. */
function usePools() {
  // The hook fills the store and the selector reads it. Until then collections[0] is undefined,
  // which is why Leaving renders nothing at first.
  useGetCollections();
  return useFavoritesStore(({ collections }) => collections[0]);
}

const Heart = () => (
  <CollectionsDialogs>
    <SocialIcons poolId={10} />
  </CollectionsDialogs>
);
const ManageList = () => <FavoriteListManagement sheetRef={sheet} favoriteList={usePools()} />;
const Invitation = () => <FavoriteListInvite favoriteList={usePools()} isCollaborator={false} />;
const Leaving = () => {
  const list = usePools();
  return list && <FavoriteRemoveMe sheetRef={sheet} favoriteList={list} afterRemoval={() => {}} />;
};
const NewList = () => <FavoriteListManagement sheetRef={sheet} listingId={10} />;
const Waitlist = () => <SpaceTypeSubscription isEmptyList />;
const Report = () => <ReportListingSheet sheetRef={sheet} listingId="7" />;

/**
 * Returns a function because the table is built before anything is rendered; the label is looked
 * up when the step runs.
 */
const type = (label: string, text: string) => () => fireEvent.changeText(screen.getByLabelText(label), text);
const tick = (name: RegExp) => () => fireEvent.press(screen.getByRole('checkbox', { name }));
const lists = favoriteListsOf;
/**
 * Counts the lists the guest owns, in the world's order: a created list is expected last, a
 * renamed one in its old place.
 */
const names = (world: World) =>
  lists(world)
    .filter(({ ownerId }) => ownerId === demoUser(world, 'guest').id)
    .map(({ name }) => name);

let open: () => void;

/** A screen that opens once the marketplace is as the test needs it. */
function Closed({ Screen }: { Screen: FC }) {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    // Assigned in an effect, so it can be called once Closed has mounted, and it then belongs to
    // the Closed mounted last.
    open = () => setIsOpen(true);
  }, []);
  return isOpen && <Screen />;
}

const FAILURE = /error|fail|wrong|couldn't|did not work|no longer/i;

// Microtasks and nextTick stay real, so promises go on settling while the faked timers stand still
// until they are advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

type Row = {
  operation: string;
  Screen: FC;
  /** What is pressed, by its label, or done. */
  steps: (string | (() => void))[];
  read(world: World): unknown;
  done: unknown;
  /** The list is somebody else's. */
  isFriend?: boolean;
};

test.each<Row>([
  {
    operation: 'addListingToFavCollections',
    Screen: Heart,
    steps: ['Saved to favorites', tick(/^Sunday/), 'Save'],
    // The second list is emptied before the screen opens, so a single 10 shows that the listing
    // was added, and added once.
    read: (world) => lists(world)[1]?.listingIds,
    done: [10],
  },
  {
    operation: 'removeListingFromFavCollections',
    Screen: Heart,
    steps: ['Saved to favorites', tick(/^Birthday/), 'Save'],
    read: (world) => lists(world)[0]?.listingIds,
    done: [],
  },
  {
    operation: 'createFavCollection',
    Screen: NewList,
    steps: [type('List name', 'Summer'), 'Create'],
    read: names,
    done: ['Birthday pool party', 'Sunday pickleball', 'Summer'],
  },
  {
    operation: 'updateFavCollection',
    Screen: ManageList,
    steps: [type('List name', 'Summer'), 'Save changes'],
    read: names,
    done: ['Summer', 'Sunday pickleball'],
  },
  {
    operation: 'deleteFavCollection',
    Screen: ManageList,
    steps: ['Delete this list', 'Delete this list'],
    read: names,
    done: ['Sunday pickleball'],
  },
  {
    operation: 'removeUsersFromFavCollection',
    Screen: Invitation,
    steps: [
      'Invite and manage friends',
      () => fireEvent.press(screen.getByRole('checkbox')),
      'Remove selected',
    ],
    read: (world) => lists(world)[0]?.collaboratorIds,
    done: [],
  },
  {
    operation: 'createProfile',
    Screen: EditPublicInfoContainer,
    steps: [type('BIO', 'Swims at dawn.'), 'Save'],
    read: (world) => demoUser(world, 'guest').bio,
    done: 'Swims at dawn.',
  },
  {
    operation: 'addWaitlistSubscription',
    Screen: Waitlist,
    steps: ['Notify me!'],
    // Counts the subscriptions of all waitlists together; a repeated request that was stored again
    // would give 2.
    read: (world) => [...waitlistsOf(world).values()].flat().length,
    done: 1,
  },
  {
    operation: 'reportListing',
    Screen: Report,
    steps: [() => fireEvent.press(screen.getByRole('radio', { name: 'Other' })), 'Submit'],
    read: (world) => reportsOf(world).length,
    done: 1,
  },
  {
    operation: 'removeUsersFromFavCollection',
    Screen: Leaving,
    steps: ['Leave favorites list', 'Remove me from list'],
    // With isFriend the guest is the sole collaborator on a friend's list, so no ids left means
    // that they are out of it.
    read: (world) => lists(world)[0]?.collaboratorIds,
    done: [],
    isFriend: true,
  },
])('$operation is done once, and never called a failure, when its answer gets lost', async (row) => {
  const { operation, Screen, steps, read, done, isFriend } = row;
  const { marketplace } = await renderWithApp(<Closed Screen={Screen} />, { as: 'guest' });
  const { world, faults } = marketplace;
  const me = demoUser(world, 'guest').id;
  const friend = world.users.find(({ id, isHost }) => id !== me && !isHost)?.id ?? 0;
  // The first two lists are changed in place while the screen is still closed. Listing 10 is put
  // in the first and the second is emptied, so the adding and the removing row each have something
  // to do.
  const [party, sunday] = lists(world);
  Object.assign(party ?? {}, {
    listingIds: [10],
    ownerId: isFriend ? friend : me,
    collaboratorIds: [isFriend ? me : friend],
  });
  Object.assign(sunday ?? {}, { listingIds: [] });
  const space_type = spaceTypes.find(({ slug }) => slug === 'tennis');
  useCategoryStore.setState({ selectedSpaceType: space_type && { space_type, listing_count: 0 } });

  act(open);
  await settleSheets();
  act(() => sheet.current?.present());
  await settleSheets();
  // Set only after the screen has loaded and the sheet is up, and for one time: the first request
  // of that name made by the steps loses its answer, and a repeat gets through.
  faults.lose({ operation, times: 1 });
  for (const step of steps) {
    // getByRole throws unless exactly one button has this label, so a step whose sheet has not
    // opened fails right here.
    if (typeof step === 'string') fireEvent.press(screen.getByRole('button', { name: step }));
    else step();
    await settleSheets();
    await settleSheets();
  }

  expect(read(world)).toEqual(done);
  // queryByText gives null for no hit and throws for several, so one message of failure or more
  // fails the test.
  expect(screen.queryByText(FAILURE)).toBeNull();
});
