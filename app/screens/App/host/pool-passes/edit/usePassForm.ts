import { useState } from 'react';
import type { ListingTypeName } from '@/core/enums/listing';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { maxGuestsQuery } from '@/domain/passes/host/maxGuestsQuery';
import { type PassForm, readPassFormV3Query } from '@/screens/App/host/pool-passes/passFormDocuments';

/** For a listing that doesn't say how many guests it takes. The server has the last word. */
const MOST_GUESTS = 15;

export type PassListing = { id: number; type: ListingTypeName; maxGuests: number; countryCode?: string };
type LoadedForm = { pass: PassForm | undefined; listing: PassListing };

/**
 * One of a listing's passes as it was when its editor opened: what comes later would undo what the host has changed.
 */
export function usePassForm(listingId: number, passType: string) {
  const [loaded, setLoaded] = useState<LoadedForm>();
  const forms = useQuery(readPassFormV3Query, { variables: { input: { listingId } }, ...loadAnew });
  const listing = useQuery(maxGuestsQuery, { variables: { id: listingId }, ...loadAnew });

  const isLoading = forms.loading || listing.loading;
  if (!loaded && !isLoading && forms.data && listing.data) {
    setLoaded({
      pass: forms.data.readPassFormV3.find(({ type }) => type === passType),
      listing: {
        id: listingId,
        type: listing.data.poolPublic?.listingType.name,
        maxGuests: listing.data.poolPublic?.max_guests || MOST_GUESTS,
        countryCode: listing.data.poolPublic?.country_code,
      },
    });
  }

  function retry() {
    for (const { reload } of [forms, listing]) reload();
  }

  return { loaded, isLoading, retry };
}
