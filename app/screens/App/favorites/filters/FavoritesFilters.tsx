import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FavoriteListFilters: { favoriteList: unknown; defaultPanel?: number };
  }
}

export function FavoritesFilters() {
  return <NotBuiltYet title="Filter this list" />;
}
