import { useEffect } from 'react';
import type {
  ListingSeasonalAvailabilityQuery,
  ListingSeasonalAvailabilityQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { Localization } from '@/core/localization/Localization';
import { useNewHostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { useStepChoice } from '@/core/onboarding/useStepChoice';

/** The name of the dates as a step's choice. */
export const SEASON = 'season';

/** A month and a day: "April 15". */
export type Season = { start: string; end: string };

const SOUTHERN_SUMMER: Season = { start: 'October 15', end: 'March 15' };

const findUsualSeason = () =>
  Localization().parseForRegion<Season>({
    AU: SOUTHERN_SUMMER,
    NZ: SOUTHERN_SUMMER,
    default: { start: 'April 15', end: 'September 15' },
  });

type Options = {
  listingId?: string | number | null;
  /** Whether the listing has a season already. */
  wasSeasonal: boolean;
};

/**
 * When the space opens and closes: as the host picked it, else as the server knows it, else as is usual. Undefined
 * until the server has answered, since a guess must not replace the season that is saved.
 */
export function useSeasonDates({ listingId, wasSeasonal }: Options) {
  const seasonStart = useNewHostSettingsStore((state) => state.seasonStart);
  const seasonEnd = useNewHostSettingsStore((state) => state.seasonEnd);
  const setSeasonDates = useNewHostSettingsStore((state) => state.setSeasonDates);
  // A form behind the visible one must not write into the other's drafts.
  const isBeingEdited = useNewHostSettingsStore(
    (state) => state.lookupSettingByField('v2_pool_open') === 'Seasonally',
  );

  const { data, loading, reload } = useFormQuery(listingSeasonalAvailabilityQuery, {
    variables: { data: { listingId: Number(listingId) } },
    skip: !listingId,
  });
  const known = data?.listingSeasonalAvailability;
  const usual = data || !listingId ? findUsualSeason() : undefined;
  const stored = data && `${known?.open_from} to ${known?.open_to}`;
  const [picked, setPicked] = useStepChoice<Partial<Season>>(listingId ?? undefined, SEASON, stored);
  const start = picked?.start ?? (known?.open_from || usual?.start);
  const end = picked?.end ?? (known?.open_to || usual?.end);

  const isStored = seasonStart === start && seasonEnd === end;
  useEffect(() => {
    if (isBeingEdited && start && end && !isStored) setSeasonDates(start, end);
  }, [isBeingEdited, isStored, start, end, setSeasonDates]);

  return {
    season: start && end ? { start, end } : undefined,
    /** One of them isn't the host's own. Unless `wasSeasonal`, the server also knows the usual ones. */
    isSuggested: !(picked?.start && picked.end) && !(wasSeasonal && known?.open_from && known.open_to),
    demand: known?.peak_demand_message,
    pick: (side: keyof Season, date: string) => setPicked({ ...picked, [side]: date }),
    loading,
    reload,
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
