import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { clientRef } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { RootStackParamList } from '@/core/navigation/routes';
import { getFavoriteCollectionCount } from '@/domain/favorites/favoriteDocuments';
import type { TrackedList } from '@/domain/favorites/favoriteTracking';
import { Panels, useFindSpaceStore } from '@/domain/search/findSpaceStore';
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

/** Draws nothing: it counts the list's listings that suit the form's choice, at each change. */
function Filter({ id }: { id: number }) {
  const date = useFindSpaceStore((state) => state.selectedDate);
  const times = useFindSpaceStore((state) => state.selectedTimes);
  const guests = useFindSpaceStore((state) => state.selectedGuests);

  useEffect(() => {
    const { setCount, setSearching } = useFindSpaceStore.getState();
    let isLate = false;

    async function count() {
      const answer = await clientRef.client
        ?.query({
          query: getFavoriteCollectionCount,
          variables: { id, date, start: times.startTime, end: times.endTime, ...guests },
          fetchPolicy: 'no-cache',
          context: ownErrors.context,
        })
        .catch(() => undefined);
      if (isLate) return;
      // Without an answer the last number would be that of another choice.
      setCount(answer?.data?.favCollection?.listings.paginatorInfo.total);
      setSearching(false);
    }

    setSearching(true);
    void count();
    const stopListening = onReconnect(() => {
      if (useFindSpaceStore.getState().count === undefined) void count();
    });
    return () => {
      isLate = true;
      stopListening();
      // The list behind the form shows itself as loading meanwhile, and must not stay so.
      setSearching(false);
    };
  }, [id, date, times, guests]);

  return null;
}
