import { useEffect, useEffectEvent, useRef } from 'react';
import type {
  SpaceTypeSearchFiltersQuery,
  SpaceTypeSearchFiltersQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { useLocaleStore } from '@/core/localization/localeStore';
import { useUserStore } from '@/core/stores/userStore';
import { useAllSearchFiltersStore } from './allSearchFiltersStore';

export const searchFiltersQuery: TypedDocumentNode<
  SpaceTypeSearchFiltersQuery,
  SpaceTypeSearchFiltersQueryVariables
> = gql`
  query spaceTypeSearchFilters($country: String, $optInSearchV2: Boolean) {
    spaceTypeSearchFilters(country: $country, optInSearchV2: $optInSearchV2) {
      space_type_slug
      search_filters {
        id
        filter_key
        label
        description
        icon
        type
        min_value
        max_value
        unit
        display_template
        display_template_placeholder
        default_value
        display_scroll_banner
        display_select_all
        choices {
          id
          key
          label
          description
          icon
        }
      }
    }
  }
`;

/**
 * Keeps the stored filter definitions fresh. A failure is quiet, since a search works without them:
 * they are asked for again when the connection is back, or by the next caller that mounts.
 */
export function useRefreshSearchFilters(enabled: boolean) {
  const country = useLocaleStore(({ region }) => Localization(region).getRegion());
  const hasStored = useAllSearchFiltersStore((state) => state.allSearchFilters.length > 0);
  const { data, loading, reload } = useQuery(searchFiltersQuery, {
    variables: { country, optInSearchV2: true },
    skip: !enabled,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });

  const answer = data?.spaceTypeSearchFilters;
  useEffect(() => {
    if (answer?.length) useAllSearchFiltersStore.getState().setAllSearchFilters(answer);
  }, [answer]);

  // Each generation of the search has its own widgets, and a sign-in can change it.
  const userId = useUserStore((state) => state.user?.id);
  const askedFor = useRef(userId);
  const refreshFor = useEffectEvent((user: typeof userId) => {
    if (enabled && askedFor.current !== user) reload();
    askedFor.current = user;
  });
  useEffect(() => refreshFor(userId), [userId]);

  // The answer reaches the store one draw later; a search that waited must not start in between.
  return {
    data,
    loading: loading || (!!answer?.length && !hasStored),
    retry: reload,
  };
}
