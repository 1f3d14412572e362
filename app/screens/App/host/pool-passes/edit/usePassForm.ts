import { useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { maxGuestsQuery } from '@/domain/passes/maxGuestsQuery';
import { type PassForm, readPassFormV3Query } from '@/screens/App/host/pool-passes/passFormDocuments';

/** For a listing that doesn't say how many it takes: the server knows. */
const MOST_GUESTS = 15;

type LoadedForm = { pass: PassForm | undefined; guestLimit: number };

/** One of a listing's passes as it was when its editor opened: what comes later would undo what the host has changed. */
export function usePassForm(listingId: number, passType: string) {
  const [loaded, setLoaded] = useState<LoadedForm>();
  const forms = useQuery(readPassFormV3Query, { variables: { input: { listingId } }, ...loadAnew });
  const listing = useQuery(maxGuestsQuery, { variables: { id: listingId }, ...loadAnew });

  const isLoading = forms.loading || listing.loading;
  if (!loaded && !isLoading && forms.data && listing.data) {
    setLoaded({
      pass: forms.data.readPassFormV3.find(({ type }) => type === passType),
      guestLimit: listing.data.poolPublic?.max_guests || MOST_GUESTS,
    });
  }

  function retry() {
    for (const { refetch } of [forms, listing]) refetch().catch(() => {});
  }

  return { loaded, isLoading, retry };
}
