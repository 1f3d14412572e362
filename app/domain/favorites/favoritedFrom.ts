import { FavoriteFrom } from '@/core/enums/search';

/** Where a heart stands: on a result, on a listing's page, or on a card inside a list. */
export type FavoritedFrom = 'search' | 'details' | 'favorites';

export const getFavoriteFromGraphQL = (favoritedFrom?: FavoritedFrom) =>
  favoritedFrom === 'details' ? FavoriteFrom.PLP : FavoriteFrom.SEARCH;
