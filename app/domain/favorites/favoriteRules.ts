import type { FavCollection } from './favoritesStore';

type ListingId = number | string | null | undefined;

export const hasListingContext = (listingId: ListingId) => !!listingId;

export const getManageCollectionsSheetTitle = (listingId: ListingId) =>
  hasListingContext(listingId) ? 'Add to list' : 'Your lists';

export function getCollectionsContainingListing(collections: FavCollection[], listingId: ListingId) {
  if (!hasListingContext(listingId)) return [];
  return collections.filter((list) => list.listing_ids.includes(Number(listingId))).map(({ id }) => id);
}

/** In that list; without one, or in somebody else's, in any of the user's own. */
export function isSaved(collections: FavCollection[], listingId: ListingId, collectionId?: number) {
  const holders = getCollectionsContainingListing(collections, listingId);
  const browsed = collections.find(({ id }) => id === collectionId);
  return browsed ? holders.includes(browsed.id) : holders.length > 0;
}

/** The lists with these ids, in the order of the ids. Unknown ids are left out. */
export const pickCollections = (collections: FavCollection[], ids: number[]) =>
  ids.flatMap((id) => collections.find((list) => list.id === id) ?? []);
