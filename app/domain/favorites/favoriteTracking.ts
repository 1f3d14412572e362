/*
 * Reports saved and unsaved listings to Segment, one event for each list concerned. The place of
 * the heart picks the pair of event names, and the list's attributes are read from the favourites
 * store at the time of the call, so the store should hold the change already.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { device } from '@/platform/device';
import type { FavoritedFrom } from './favoritedFrom';
import { type FavCollection, useFavoritesStore } from './favoritesStore';

/**
 * The keys are those of `FavoritedFrom`, and `as const` keeps the names literal so that they can
 * index the client's methods.
 */
const EVENTS = {
  search: { save: 'userPressedSaveFavoriteFromSearch', unsave: 'userPressedUnsaveFavoriteFromSearch' },
  details: { save: 'userPressedSaveFavoriteFromPLP', unsave: 'userPressedUnsaveFavoriteFromPLP' },
  favorites: {
    save: 'userPressedSaveFavoriteFromFavoriteList',
    unsave: 'userPressedUnsaveFavoriteFromFavoriteList',
  },
} as const;

export type TrackedList = Pick<FavCollection, 'id' | 'name' | 'owner_id' | 'is_owner' | 'collaborators'>;

/**
 * Without an owner id the key `alphaUserId` is left out altogether, because spreading `false` adds
 * nothing.
 */
export const getCollectionTrackAttributes = (list: TrackedList) => ({
  ...(list.owner_id != null && { alphaUserId: list.owner_id }),
  betaUserIds: list.collaborators.map(({ id }) => id).filter(Boolean),
  favoriteCollectionName: list.name,
  isAlphaUserId: list.is_owner,
  favoriteCollectionId: list.id,
});

/** An added list that is not known still counts as a save. */
export function trackFavoriteEvents(
  favoritedFrom: FavoritedFrom | undefined,
  listingId: string,
  addedTo: (number | undefined)[],
  removedFrom: number[],
) {
  // A save of unknown origin counts as one from the listing's page.
  const { save, unsave } = EVENTS[favoritedFrom ?? 'details'];
  const attributesOf = (id?: number) => {
    const list = useFavoritesStore.getState().collections.find((each) => each.id === id);
    return list && getCollectionTrackAttributes(list);
  };

  for (const id of addedTo) {
    // Each list gets a fresh `favoriteId`: a listing saved to two lists sends two events with
    // different ids.
    SegmentService.client?.[save]({ favoriteId: device.randomUuid(), listingId, ...attributesOf(id) });
  }
  // The list id is set by hand, so the event names its list even when the store no longer has it.
  for (const id of removedFrom) {
    SegmentService.client?.[unsave]({ favoriteCollectionId: id, listingId, ...attributesOf(id) });
  }
}
