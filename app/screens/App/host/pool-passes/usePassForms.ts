import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readPassFormV3Query } from './passFormDocuments';

/** The passes that a listing can sell, on sale or not. The last answer stands while it is renewed. */
export function usePassForms(listingId: number | string) {
  const { data, previousData, loading, reload } = useQuery(readPassFormV3Query, {
    variables: { input: { listingId: Number(listingId) } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  return { forms: (data ?? previousData)?.readPassFormV3, loading, retry: reload };
}
