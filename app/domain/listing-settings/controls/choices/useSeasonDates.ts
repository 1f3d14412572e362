import { useEffect, useState } from 'react';
import type {
  ListingSeasonalAvailabilityQuery,
  ListingSeasonalAvailabilityQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';

const USUAL_SEASON = { start: 'April 15', end: 'September 15' };

/** A month and a day: "April 15". */
export type Season = { start: string; end: string };

/** When the space opens and closes: as the host picked it, else as the server knows it, else as is usual. */
export function useSeasonDates({ listingId }: { listingId?: string | number | null }) {
  const seasonStart = useNewHostSettingsStore((state) => state.seasonStart);
  const seasonEnd = useNewHostSettingsStore((state) => state.seasonEnd);
  const setSeasonDates = useNewHostSettingsStore((state) => state.setSeasonDates);
  // A form behind the visible one must not write into the other's drafts.
  const isBeingEdited = useNewHostSettingsStore(
    (state) => state.lookupSettingByField('v2_pool_open') === 'Seasonally',
  );
  const [picked, setPicked] = useState<Partial<Season>>({ start: seasonStart, end: seasonEnd });

  const { data } = useQuery(listingSeasonalAvailabilityQuery, {
    variables: { data: { listingId: Number(listingId) } },
    skip: !listingId,
    fetchPolicy: 'network-only',
  });
  const known = data?.listingSeasonalAvailability;
  const start = picked.start ?? (known?.open_from || USUAL_SEASON.start);
  const end = picked.end ?? (known?.open_to || USUAL_SEASON.end);

  // Without an answer the usual season is a guess, which must not replace the one that is saved.
  const isSettled = data !== undefined || picked.start !== undefined || picked.end !== undefined;
  const isStored = seasonStart === start && seasonEnd === end;
  useEffect(() => {
    if (isBeingEdited && isSettled && !isStored) setSeasonDates(start, end);
  }, [isBeingEdited, isSettled, isStored, start, end, setSeasonDates]);

  return {
    season: { start, end },
    demand: known?.peak_demand_message,
    pick: (side: keyof Season, date: string) => setPicked({ ...picked, [side]: date }),
  };
}

const listingSeasonalAvailabilityQuery: TypedDocumentNode<
  ListingSeasonalAvailabilityQuery,
  ListingSeasonalAvailabilityQueryVariables
> = gql`
  query listingSeasonalAvailability($data: ListingSeasonalAvailabilityInput!) {
    listingSeasonalAvailability(data: $data) {
      open_from
      open_to
      peak_demand_message
    }
  }
`;
