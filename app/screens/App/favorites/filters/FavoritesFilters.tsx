import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { RootStackParamList } from '@/core/navigation/routes';
import type { TrackedList } from '@/domain/favorites/favoriteTracking';
import { Panels } from '@/domain/search/findSpaceStore';
import { Filter } from './Filter';
import { FindASpace } from './FindASpace';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FavoriteListFilters: {
      favoriteList: TrackedList;
      /** The one that is open at first. */
      defaultPanel?: Panels;
    };
  }
}

const PANELS = [Panels.datePanel, Panels.timePanel, Panels.guestsPanel];

type Props = NativeStackScreenProps<RootStackParamList, 'FavoriteListFilters'>;

/** Narrows a list of favourites to a day, a time and a party. */
export function FavoritesFilters({ route }: Props) {
  const { favoriteList, defaultPanel } = route.params;
  return (
    <>
      <Filter id={favoriteList.id} />
      <FindASpace panels={PANELS} defaultPanel={defaultPanel} collection={favoriteList} />
    </>
  );
}
