import { useEffect, useState } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { useSearchStore } from '@/core/stores/searchStore';
import { countListings } from '@/domain/search/count/countListings';
import { FilterSpaceTypeKey } from '@/domain/search/filterKeys';
import { searchCentre } from '@/domain/search/searchPlace';

/**
 * Whether there are listings around here that only the guest's filters, day or party leave out. Asked once the
 * list has come up empty; undefined until the answer.
 */
export function useIsFilteredOut(spaceType?: string) {
  const client = useApolloClient();
  const { latitude, longitude } = searchCentre(useSearchStore((state) => state.cachedLocation));
  const [answer, setAnswer] = useState<{ for: string; isFilteredOut: boolean }>();
  const question = [spaceType, latitude, longitude].join();

  useEffect(() => {
    let isLate = false;
    const tell = (isFilteredOut: boolean) => {
      if (!isLate) setAnswer({ for: question, isFilteredOut });
    };
    countListings(
      client,
      { latitude, longitude },
      { [FilterSpaceTypeKey]: spaceType },
      { spaceType, useCases: [] },
    ).then(
      (total) => tell(total > 0),
      () => tell(true),
    );
    return () => {
      isLate = true;
    };
  }, [client, question, spaceType, latitude, longitude]);

  return answer?.for === question ? answer.isFilteredOut : undefined;
}
