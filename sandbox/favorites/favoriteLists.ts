import { findVisibleListing } from '../data/access';
import { areaState } from '../data/areaState';
import { isLive, type Listing } from '../data/Listing';
import { demoUser } from '../data/lookups';
import { nextId, type World } from '../data/World';
import { paths } from '../paths';
import { type JoinCodes, newJoinCodes } from '../referrals/joinCodes';

// The app reads a link by its words. It opens the one, and leaves the other, where somebody joins, to the browser.
export const shareAddress = ({ id }: Pick<FavoriteList, 'id'>) => `${paths.favorites}/${id}`;
export const JOIN_LIST_PAGE = `${paths.web}/join-list`;

export interface FavoriteList {
  id: number;
  name: string;
  ownerId: number;
  collaboratorIds: number[];
  /** The one saved last comes first. */
  listingIds: number[];
  /** They set the invite link apart from the share link, which anybody may know. */
  joinCodes: JoinCodes;
}

export const favoriteListsOf = areaState(seedLists);

export const isMember = (list: FavoriteList, userId: number | undefined) =>
  userId !== undefined && (list.ownerId === userId || list.collaboratorIds.includes(userId));

/** A listing that was taken down stays in the list, unseen, in case it returns. */
export const listingsIn = (
  list: FavoriteList,
  onlooker: Parameters<typeof findVisibleListing>[0],
): Listing[] => list.listingIds.flatMap((id) => findVisibleListing(onlooker, id) ?? []);

export function newList(world: World, list: Omit<FavoriteList, 'id' | 'joinCodes'>): FavoriteList {
  return { ...list, id: nextId(world, 'favoriteList'), joinCodes: newJoinCodes() };
}

/** The user's own lists go; the others lose a collaborator. */
export function eraseFavoritesOf(world: World, userId: number): void {
  const lists = favoriteListsOf(world);
  lists.splice(0, lists.length, ...lists.filter(({ ownerId }) => ownerId !== userId));
  for (const list of lists) list.collaboratorIds = list.collaboratorIds.filter((id) => id !== userId);
}

function seedLists(world: World): FavoriteList[] {
  const guest = demoUser(world, 'guest');
  const host = demoUser(world, 'host');
  const nearby = world.listings.filter(
    (listing) =>
      isLive(listing) &&
      !listing.stealth &&
      listing.hostId !== host.id &&
      listing.address.city === 'Los Angeles',
  );
  const some = (count: number, fits: (listing: Listing) => boolean) =>
    nearby
      .filter(fits)
      .slice(0, count)
      .map(({ id }) => id);
  const friends = world.users.filter(
    (user) => user.id !== guest.id && !user.isHost && user.avatarPath && user.country === guest.country,
  );

  return [
    newList(world, {
      name: 'Birthday pool party',
      ownerId: guest.id,
      collaboratorIds: friends.slice(0, 4).map(({ id }) => id),
      listingIds: some(5, ({ type, maxGuests }) => type === 'pool' && maxGuests >= 20),
    }),
    newList(world, {
      name: 'Sunday pickleball',
      ownerId: guest.id,
      collaboratorIds: [],
      listingIds: some(3, ({ type }) => type === 'pickleball'),
    }),
  ];
}
