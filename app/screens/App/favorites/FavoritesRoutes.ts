/**
 * The params of both stack screens: only the details need an id.
 */
export type FavoritesRoutes = {
  FavoritesList: undefined;
  FavoriteListDetails: { favoriteListId: number };
};
