import { useState } from 'react';
import type { ListingTypeName } from '@/core/enums/listing';
import type { MaxGuestsQuery } from '@/core/graphql/generated';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { maxGuestsQuery } from '@/domain/passes/host/maxGuestsQuery';
import { type PassForm, readPassFormV3Query } from '@/screens/App/host/pool-passes/passFormDocuments';

/** For a listing that doesn't say how many guests it takes. The server has the last word. */
const MOST_GUESTS = 15;

export type PassListing = {
  id: number;
  type: ListingTypeName;
  maxGuests: number;
  countryCode?: string;
  /** None where all parties pay the same. */
  priceTiers?: NonNullable<MaxGuestsQuery['poolPublic']>['price_tiers'];
};
type LoadedForm = { pass: PassForm | undefined; listing: PassListing };

/**
 * One of a listing's passes. Whether it is on sale is the latest answer's word, or a save would sell it again. Its terms
 * are as they were when the editor opened: what comes later would undo what the host has changed.
 */
export function usePassForm(listingId: number, passType: string) {
  const [loaded, setLoaded] = useState<LoadedForm>();
  const forms = useFormQuery(readPassFormV3Query, { variables: { input: { listingId } } });
  const listing = useFormQuery(maxGuestsQuery, { variables: { id: listingId } });
  const latest = forms.data?.readPassFormV3.find(({ type }) => type === passType);

  const isLoading = forms.loading || listing.loading;
  if (!loaded && !isLoading && forms.data && listing.data) {
    setLoaded({
      pass: latest,
      listing: {
        id: listingId,
        type: listing.data.poolPublic?.listingType.name,
        maxGuests: listing.data.poolPublic?.max_guests || MOST_GUESTS,
        countryCode: listing.data.poolPublic?.country_code,
        priceTiers: listing.data.poolPublic?.price_tiers,
      },
    });
  }

  function retry() {
    for (const { reload } of [forms, listing]) reload();
  }

  const pass = loaded?.pass && { ...loaded.pass, state: latest?.state ?? loaded.pass.state };
  return { loaded: loaded && { ...loaded, pass }, isLoading, retry };
}
