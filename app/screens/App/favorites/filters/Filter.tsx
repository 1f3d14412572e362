import { useEffect } from 'react';
import { clientRef } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getFavoriteCollectionCount } from '@/domain/favorites/favoriteDocuments';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';

/** Draws nothing: it counts the list's listings that suit the form's choice, at each change. */
export function Filter({ id }: { id: number }) {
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
