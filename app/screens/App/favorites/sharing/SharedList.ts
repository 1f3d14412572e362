import type { FavCollection } from '@/domain/favorites/favoritesStore';

/** What sharing needs to know of a list, whichever query told it. */
export type SharedList = Omit<FavCollection, 'listing_ids' | 'cover_image_url'>;
