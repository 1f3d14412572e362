/*
 * Resolvers for shared lists of listings, kept in the world that comes with the context. Access is
 * layered: findList looks a list up by id, sharedList adds that the viewer is a member, and
 * ownList adds that the viewer owns it. Mutations pass these guards and the readers of typed input
 * before they change the list, so a refusal leaves it as it was. The field resolvers at the end
 * work out from the stored list what a particular viewer gets to see.
 */
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { findVisibleListing } from '../data/access';
import { userById } from '../data/lookups';
import { pageOf } from '../data/paging';
import type { User } from '../data/User';
import {
  type FavoriteList,
  favoriteListsOf,
  isMember,
  JOIN_LIST_PAGE,
  listingsIn,
  newList,
  shareAddress,
} from '../favorites/favoriteLists';
import { closeTo } from '../referrals/joinCodes';
import { makeOffer, suitsVisit } from '../search/Offer';
import { takeSurvey } from '../search/Survey';
import { toSearchPool } from '../search/toSearchPool';
import { type Nullable, readVisit, type VisitInput } from '../search/Visit';

const MAX_NAME_LENGTH = 50;
const PAGE_SIZE = 50;

/**
 * In an update, missing or null listingIds keep the stored ones, while an empty array empties the
 * list.
 */
type Contents = { name: string; listingIds?: number[] | null };
type Placement = { collectionIds: number[]; listingId: number };
type ListingsArgs = VisitInput & Nullable<{ first: number; page: number; start: string; end: string }>;

function listsOfViewer(context: Context) {
  const { id } = requireUser(context);
  return favoriteListsOf(context.world).filter((list) => isMember(list, id));
}

/**
 * Membership is not asked here. The favCollection query answers with any list found by id, and
 * invite_url and collaboratorUsers hold back what is for members.
 */
const findList = ({ world }: Context, id: number) =>
  favoriteListsOf(world).find((list) => list.id === id) ?? refuse('This list no longer exists.');

function sharedList(context: Context, id: number) {
  const user = requireUser(context);
  const list = findList(context, id);
  return isMember(list, user.id) ? list : refuse('This list is not shared with you.');
}

/**
 * Going through sharedList first gives a stranger and a member who is not the owner different
 * reasons for the refusal.
 */
function ownList(context: Context, id: number) {
  const list = sharedList(context, id);
  return list.ownerId === context.viewer?.id ? list : refuse('Only its owner can change this list.');
}

/** All are checked before any is changed. */
function sharedLists(context: Context, ids: number[]) {
  // Asked first, so that a signed-out visitor who sends no ids is not told to choose a list.
  requireUser(context);
  if (ids.length === 0) refuse('Choose a list.');
  // The Set drops repeated ids but keeps their order: 3, 5, 3 gives lists 3 and 5.
  return [...new Set(ids)].map((id) => sharedList(context, id));
}

/**
 * Trimming comes first, so a name of spaces counts as empty and spaces at either end do not count
 * towards the limit.
 */
function readName(typed: string) {
  const name = typed.trim();
  if (!name) refuse('Give your list a name.');
  if (name.length > MAX_NAME_LENGTH) refuse(`A name can have at most ${MAX_NAME_LENGTH} characters.`);
  return name;
}

/**
 * One listing that cannot be found refuses the whole input. Repeated ids are stored once.
 */
const readListingIds = (context: Context, ids: number[]) =>
  [...new Set(ids)].map((id) => findVisibleListing(context, id)?.id ?? refuse('Listing not found.'));

export const resolvers: Resolvers = {
  Query: {
    favCollections: (_root, _args, context) => listsOfViewer(context),
    favCollection: (_root, { id }: { id: number }, context) => findList(context, id),
  },

  Mutation: {
    createFavCollection(_root, { name, listingIds }: Contents, context) {
      const list = newList(context.world, {
        ownerId: requireUser(context).id,
        name: readName(name),
        listingIds: readListingIds(context, listingIds ?? []),
        collaboratorIds: [],
      });
      // The list has to go into the stored array before listsOfViewer reads it for the answer.
      favoriteListsOf(context.world).push(list);
      return listsOfViewer(context);
    },

    updateFavCollection(_root, { id, name, listingIds }: Contents & { id: number }, context) {
      const list = ownList(context, id);
      // Both readers run before Object.assign does, so a refused listing does not leave a new name
      // behind.
      Object.assign(list, {
        name: readName(name),
        listingIds: listingIds ? readListingIds(context, listingIds) : list.listingIds,
      });
      return listsOfViewer(context);
    },

    deleteFavCollection(_root, { id }: { id: number }, context) {
      const lists = favoriteListsOf(context.world);
      // ownList refuses an unknown id before indexOf runs. Otherwise indexOf would give -1, and
      // splice would take off the last list.
      lists.splice(lists.indexOf(ownList(context, id)), 1);
      return listsOfViewer(context);
    },

    addListingToFavCollections(_root, { collectionIds, listingId }: Placement, context) {
      const lists = sharedLists(context, collectionIds);
      const added = readListingIds(context, [listingId]);
      // A new listing goes to the front. A list that has it already is skipped, so its order stays
      // too.
      for (const list of lists) if (!list.listingIds.includes(listingId)) list.listingIds.unshift(...added);
      return lists;
    },

    removeListingFromFavCollections(_root, { collectionIds, listingId }: Placement, context) {
      const lists = sharedLists(context, collectionIds);
      // The listing itself is not looked up, so one that can no longer be seen can still be taken
      // off.
      for (const list of lists) list.listingIds = list.listingIds.filter((id) => id !== listingId);
      return lists;
    },

    removeUsersFromFavCollection(
      _root,
      { collectionId, userIds }: { collectionId: number; userIds: number[] },
      context,
    ) {
      // Members may take themselves off, but it takes the owner to remove somebody else. Ids that
      // mix the viewer with others count as removing.
      const isLeaving = userIds.every((id) => id === context.viewer?.id);
      const list = isLeaving ? sharedList(context, collectionId) : ownList(context, collectionId);
      // Needed on both paths, since an owner who names only themselves passes as leaving.
      if (userIds.includes(list.ownerId)) refuse('The owner cannot leave their own list.');
      // Worked out before the next statement drops these ids. It holds real collaborators only,
      // not every id that was sent.
      const removedIds = list.collaboratorIds.filter((id) => userIds.includes(id));
      list.collaboratorIds = list.collaboratorIds.filter((id) => !userIds.includes(id));
      // Whoever leaves by themselves may come back.
      if (!isLeaving) closeTo(list.joinCodes, removedIds);
      return list;
    },
  },

  FavCollection: {
    owner_id: (list: FavoriteList) => list.ownerId,
    owner_name: (list: FavoriteList, _args, { world }) => userById(world, list.ownerId).firstName,
    is_owner: (list: FavoriteList, _args, { viewer }) => list.ownerId === viewer?.id,
    // Only the first listing is asked for a cover. If it has no photo marked as one, the field
    // stays empty and later listings are not tried.
    cover_image_url(list: FavoriteList, _args, context) {
      const cover = listingsIn(list, context)[0]?.photos.find((photo) => photo.cover);
      return cover && context.origin + cover.path;
    },
    // The link carries the list's first join code, so a list must have at least one.
    invite_url: (list: FavoriteList, _args, { viewer, origin }) =>
      isMember(list, viewer?.id) ? `${origin}${JOIN_LIST_PAGE}?code=${list.joinCodes[0].code}` : null,
    share_url: (list: FavoriteList, _args, { origin }) => origin + shareAddress(list),
    // The owner gets the users as stored. Other members get copies in which the email is
    // overwritten, so the stored users keep theirs.
    collaboratorUsers(list: FavoriteList, _args, { world, viewer }) {
      if (!isMember(list, viewer?.id)) return [];
      const users = list.collaboratorIds.map((id) => userById(world, id));
      return viewer?.id === list.ownerId ? users : users.map((user) => ({ ...user, email: '' }));
    },
    // Counted through listingsIn, like listing_ids and listings, and not from the stored ids, so
    // that these fields start from the same listings.
    listing_count: (list: FavoriteList, _args, context) => listingsIn(list, context).length,
    listing_ids: (list: FavoriteList, _args, context) => listingsIn(list, context).map(({ id }) => id),
    listings(list: FavoriteList, { first, page, start, end, ...input }: ListingsArgs, context) {
      // The arguments start and end are taken out of the rest because readVisit knows them as
      // start_time and end_time.
      const visit = readVisit({ ...input, start_time: start, end_time: end });
      // One survey serves every listing in the answer.
      const survey = takeSurvey(context);
      const results = listingsIn(list, context)
        .map((listing) => makeOffer(listing, visit, survey))
        .filter((offer) => suitsVisit(offer, visit))
        .map((offer) => toSearchPool(offer, survey));
      // Paging comes after the filter, so pages are filled with offers that suit the visit.
      return pageOf(results, { first: first ?? PAGE_SIZE, page });
    },
  },

  FavCollaborator: {
    // Without a path the field stays empty instead of pointing at the bare origin.
    img_url: (user: User, _args, { origin }) => user.avatarPath && origin + user.avatarPath,
    firstname: (user: User) => user.firstName,
  },
};
