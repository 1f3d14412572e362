/*
 * Drives the invitation card and its sheets by the names of their buttons, and checks the texts on
 * screen, the shared messages, the server requests and the analytics. Most of it renders one fixed
 * list, through props or through the sheets service. The removal test loads its list from the
 * simulated marketplace instead, so that the same request can first fail and then succeed.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { FavoriteListInviteSheetsService } from '@/domain/favorites/FavoriteListInviteSheetsService';
import { type FavCollection, useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { simulator } from '@/platform/simulator';
import { favoriteListsOf } from '../../../../../sandbox/favorites/favoriteLists';
import { FavoriteListInvite } from './FavoriteListInvite';
import { FavoriteListInviteSheets } from './FavoriteListInviteSheets';

const FRIEND = { id: 7, firstname: 'Linh', email: 'linh@lagunex.test' };
/** True of any list: the overview knows nothing of the spaces in it. */
const MESSAGE = 'SOS. Help me pick a space on Lagunex!';

/**
 * The "$&" in the owner's name matters: in a plain replacement string it would stand for the
 * matched text and give "Ma{name}ya". The two links differ, so a test can tell which one went out.
 */
const list: FavCollection = {
  id: 1,
  name: 'Summer',
  owner_id: 3,
  owner_name: 'Ma$&ya',
  is_owner: false,
  invite_url: 'https://lagunex.test/join',
  share_url: 'https://lagunex.test/see',
  collaborators: [],
  listing_count: 2,
  listing_ids: [1, 2],
};

/**
 * The sheets are settled before this returns, so a test can look for the next step straight after
 * awaiting it. The lookup throws when no button, or more than one, has the name.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
  await settleSheets();
}

/**
 * Holds every recorded share, so comparing it with a list of one also proves that nothing was
 * shared twice.
 */
const shared = () => simulator.calls('share').map(({ details }) => (details as { message: string }).message);

// queueMicrotask and nextTick stay real, so work queued through them still runs while the timers
// stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

// After the name come the changes to the list, isCollaborator, the card's title, its button and
// the heading of the sheet it opens. The viewer has no invite link, so that sheet starts at the
// sending methods.
test.each<[string, Partial<FavCollection>, boolean, string, string, string]>([
  [
    'the owner',
    { is_owner: true },
    false,
    'Invite friends to add to the list!',
    'Invite my friends',
    'How do you want to share',
  ],
  [
    'the owner among friends',
    { is_owner: true, collaborators: [FRIEND] },
    false,
    "You're sharing this list with friends!",
    'Invite and manage friends',
    'Friends (1)',
  ],
  ['a viewer', { invite_url: null }, false, "You're viewing Ma$&ya's list", 'Share link', 'Invite friends!'],
])('%s finds the way to share', async (_who, given, isCollaborator, title, button, sheet) => {
  await renderWithApp(
    <FavoriteListInvite favoriteList={{ ...list, ...given }} isCollaborator={isCollaborator} />,
  );
  expect(screen.getByText(title)).toBeOnTheScreen();
  await press(button);
  expect(screen.getByText(sheet)).toBeOnTheScreen();
  // Also of somebody without a photo.
  for (const friend of screen.queryAllByRole('checkbox')) {
    // FRIEND has no img_url, so the one image is what getAvatar gives for a missing photo. Sheets
    // without friends have no checkboxes, and the loop is then skipped.
    expect(within(friend).UNSAFE_getAllByType(Image)).toHaveLength(1);
  }
});

// The columns are the mode to press, the list's invite link and the link expected in the message.
// Without an invite link there is no choice of mode, hence no button to press first.
test.each<[string, RegExp | undefined, string | null, string]>([
  ['an invitation', /^Collaborate/, 'https://lagunex.test/join', 'https://lagunex.test/join'],
  ['a view', /^View only/, 'https://lagunex.test/join', 'https://lagunex.test/see'],
  ['a list without an invite link', undefined, null, 'https://lagunex.test/see'],
])('the link of %s goes out, and the sheet starts over', async (_what, mode, invite_url, link) => {
  // Rendered before anything is asked for, because the component subscribes to the service in an
  // effect.
  await renderWithApp(<FavoriteListInviteSheets />);
  const { showInviteFriends } = FavoriteListInviteSheetsService.getInstance();
  const open = async () => {
    act(() => showInviteFriends({ favoriteList: { ...list, invite_url }, isCollaborator: false }));
    await settleSheets();
    await settleSheets();
  };
  await open();
  if (mode) await press(mode);
  await press('Share invite link');
  expect(shared()).toEqual([`${MESSAGE} ${link}`]);

  // The same list id keeps the same component mounted, so its step must have been reset when the
  // sheet closed.
  await open();
  expect(screen.getByText(mode ? 'How do you want to share' : 'Invite friends!')).toBeOnTheScreen();
});

test.each([
  ['pool', 'SOS. Help me pick a pool on Lagunex!'],
  ['tennisCourt', MESSAGE],
] as const)(
  'a text about a %s is written for whoever keeps their contacts private, too',
  async (listingType, text) => {
    simulator.set({ contactsPermission: 'blocked' });
    await renderWithApp(
      <FavoriteListInvite
        favoriteList={{ ...list, invite_url: null }}
        isCollaborator={false}
        listingType={listingType}
      />,
    );
    await press('Share link');
    await press('Send a text');
    // No space stands between text and link here: write adds one for the link method only.
    expect(shared()).toEqual([`${text}${list.share_url}`]);
  },
);

function FirstList() {
  // Called for its effect on the store, from which the list is then read, so a removal there
  // renders the card anew.
  useGetCollections();
  const favoriteList = useFavoritesStore(({ collections }) => collections[0]);
  return <FavoriteListInvite favoriteList={favoriteList} isCollaborator={false} />;
}

test('friends are removed only once the server agrees', async () => {
  const { marketplace, sent } = await renderWithApp(<FirstList />, { as: 'guest' });
  await settleSheets();
  const [shared] = favoriteListsOf(marketplace.world);
  // The zeros only satisfy the types. The rows must follow the order of these ids, as the first
  // two boxes are pressed below.
  const [first = 0, second = 0, ...others] = shared?.collaboratorIds ?? [];
  const track = watchEvents();
  await press('Invite and manage friends');
  const boxes = screen.getAllByRole('checkbox');
  for (const box of boxes.slice(0, 2)) fireEvent.press(box);

  // Fails a single time: the first press leaves the sheet open and untracked, the second goes
  // through.
  marketplace.faults.fail({ operation: 'removeUsersFromFavCollection', times: 1 });
  await press('Remove selected');
  expect(screen.getByText('Friends (4)')).toBeOnTheScreen();
  expect(track).not.toHaveBeenCalledWith('userPressedRemoveFriendsFromFL', expect.anything());

  // No box is pressed again, so this also relies on the selection outlasting the failed attempt.
  await press('Remove selected');
  expect(screen.queryByText(/^Friends/)).toBeNull();
  expect(sent('removeUsersFromFavCollection').at(-1)?.variables).toEqual({
    collectionId: 1,
    userIds: [first, second],
  });
  expect(track).toHaveBeenLastCalledWith(
    'userPressedRemoveFriendsFromFL',
    expect.objectContaining({ removedUserIds: [first, second], betaUserIds: others }),
  );
  expect(useFavoritesStore.getState().collections[0]?.collaborators.map(({ id }) => id)).toEqual(others);
});
