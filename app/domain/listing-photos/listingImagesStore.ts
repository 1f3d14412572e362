import { createUserStore } from '@/core/stores/createUserStore';
import type { ListingImageItem } from './listingImages';

type Images = ListingImageItem[];
export type ImagesUpdate = Images | ((images: Images) => Images);

type ListingImagesState = {
  /** By the id of their listing. */
  images: Record<string, Images>;
  /** Ids of what the host removed: an upload or a list of the server that arrives later must not bring it back. */
  removedIds: readonly string[];
  /** The highest place in each gallery that a photo has, or that an upload has asked for. */
  lastPlaces: Record<string, number>;
  change(listingId: string | number, update: ImagesUpdate): void;
  markRemoved(id: string): void;
  unmarkRemoved(id: string): void;
  setLastPlace(listingId: string | number, place: number): void;
};

/**
 * The photos that a host edits. They outlive their screen, since uploads go on while the host looks elsewhere: each
 * ends in the listing that it began with, and a sign-out leaves nothing of them.
 */
export const listingImagesStore = createUserStore<ListingImagesState>((set, get) => ({
  images: {},
  removedIds: [],
  lastPlaces: {},
  change(listingId, update) {
    const former = get().images[listingId] ?? [];
    const images = typeof update === 'function' ? update(former) : update;
    set({ images: { ...get().images, [listingId]: images } });
  },
  markRemoved: (id) => set({ removedIds: [...get().removedIds, id] }),
  unmarkRemoved: (id) => set({ removedIds: get().removedIds.filter((other) => other !== id) }),
  setLastPlace: (listingId, place) => set({ lastPlaces: { ...get().lastPlaces, [listingId]: place } }),
}));

const NONE: Images = [];

export const imagesOf = (listingId: string | number | undefined) =>
  (listingId !== undefined && listingImagesStore.getState().images[listingId]) || NONE;

export const useImagesOf = (listingId: string | number | undefined) =>
  listingImagesStore((state) => (listingId !== undefined && state.images[listingId]) || NONE);
