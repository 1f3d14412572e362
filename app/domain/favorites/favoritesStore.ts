import { createUserStore } from '@/core/stores/createUserStore';

/** A named list of favourite listings, the guest's own or shared with them. */
export type FavCollection = {
  id: number;
  name: string;
  owner_id?: number | null;
  owner_name: string;
  is_owner: boolean;
  cover_image_url?: string | null;
  /** Lets a friend add to the list; `share_url` only shows it. */
  invite_url?: string | null;
  share_url: string;
  collaborators: { id: number; img_url?: string | null; firstname?: string | null; email?: string | null }[];
  listing_count: number;
  listing_ids: number[];
};

type FavoritesState = {
  collections: FavCollection[];
  /** Until then, no lists does not mean that the guest has none. */
  hasLoadedCollections: boolean;
  /** The lists created or chosen since the save sheet opened. */
  savedFromSheetCollection: FavCollection[];
  /** Once the guest has chosen a list, a heart adds to that one without asking. */
  hasCompletedFavoriteSelectionThisSession: boolean;
  lastSelectedCollectionId: number | null;
  setCollections(list: FavCollection[]): void;
  /** Merges each change into the stored list of its id. Adds no lists. */
  updateMultipleCollections(changes: (Pick<FavCollection, 'id'> & Partial<FavCollection>)[]): void;
  removeCollection(id: number): void;
  setSavedFromSheetCollection(list: FavCollection[]): void;
  setSessionFavoriteSelection(collectionId: number | null): void;
  reset(): void;
};

const defaults = {
  collections: [],
  hasLoadedCollections: false,
  savedFromSheetCollection: [],
  hasCompletedFavoriteSelectionThisSession: false,
  lastSelectedCollectionId: null,
};

export const useFavoritesStore = createUserStore<FavoritesState>((set, get) => ({
  ...defaults,
  setCollections: (collections) => set({ collections, hasLoadedCollections: true }),
  updateMultipleCollections(changes) {
    const collections = get().collections.map((collection) => {
      const change = changes.find(({ id }) => id === collection.id);
      return change ? { ...collection, ...change } : collection;
    });
    set({ collections });
  },
  removeCollection: (id) =>
    set({ collections: get().collections.filter((collection) => collection.id !== id) }),
  setSavedFromSheetCollection: (savedFromSheetCollection) => set({ savedFromSheetCollection }),
  setSessionFavoriteSelection: (lastSelectedCollectionId) =>
    set({ lastSelectedCollectionId, hasCompletedFavoriteSelectionThisSession: true }),
  reset: () => set(defaults),
}));
