/*
 * Asks the server how many listings an edited search would find. A search can first be laid over
 * further fields, and the count then drops its past days, joins it with filters, guests and
 * categories, and sends a single query. The filter definitions are read from their store at that
 * moment.
 */
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { DynamicSearchTotalQuery, DynamicSearchTotalQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { offersUseCases } from '@/domain/search/categories/offersUseCases';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useAllSearchFiltersStore } from '@/domain/search/filters/allSearchFiltersStore';
import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';
import { searchFiltersAsSearchInput } from '@/domain/search/filters/searchFiltersAsSearchInput';
import { getGuestCounts } from '@/domain/search/guestCounts';
import { withoutPastDays } from '@/domain/search/searchDates';

export const dynamicSearchTotalCountQuery: TypedDocumentNode<
  DynamicSearchTotalQuery,
  DynamicSearchTotalQueryVariables
> = gql`
  query dynamicSearchTotal($input: DynamicSearchInput!) {
    dynamicSearch(data: $input) {
      total
    }
  }
`;

/**
 * The search is spread last and wins: { adults: 4 } over { adults: 9, pets: 1 } gives 4 adults and
 * 1 pet. A key present as undefined wins too.
 */
export const mergeFindASpaceSearchInput = <Input extends DynamicSearchInput>(
  input: Input,
  extraParams: DynamicSearchInput = {},
) => ({ ...extraParams, ...input });

type Categories = { spaceType?: string; useCases: string[] };

/**
 * How many listings Explore would find. It asks just as Explore does, field by field: an edited search
 * also holds keys that the server would refuse.
 */
export async function countListings(
  client: GraphQLClient,
  edited: DynamicSearchInput,
  selectedFilters: SelectedFilters,
  { spaceType, useCases }: Categories,
) {
  const definitions = useAllSearchFiltersStore.getState().searchFiltersForSpaceType(spaceType);
  // A search that is being edited may be older than today.
  const search = withoutPastDays(edited);
  // One listing per page is enough, as only the total is read. A flexible range replaces the
  // single day, and use cases become an empty list where the space type offers none.
  const input: DynamicSearchInput = {
    filters: searchFiltersAsSearchInput(selectedFilters, definitions),
    page: 1,
    first: 1,
    ...getGuestCounts(search),
    space_type_slug: spaceType,
    use_case_slugs: offersUseCases(spaceType) ? useCases : [],
    latitude: search.latitude,
    longitude: search.longitude,
    favorite_collection_id: search.favorite_collection_id,
    date: search.flexibleStartDate ? undefined : search.date,
    start_time: search.start_time,
    end_time: search.end_time,
    flexibleStartDate: search.flexibleStartDate,
    flexibleEndDate: search.flexibleEndDate,
    flexibleDuration: search.flexibleDuration,
    flexibleStartRangeHours: search.flexibleStartRangeHours,
    weekend: search.weekend,
    optInSearchV2: true,
  };

  // Goes to the server even if the same input was counted before, as its total may have changed
  // since.
  const { data } = await client.query({
    query: dynamicSearchTotalCountQuery,
    variables: { input },
    fetchPolicy: 'network-only',
    context: ownErrors.context,
  });
  // A missing answer must not pass for a count of 0; throwing lets the caller keep its last total.
  if (!data) throw new Error('The count has no answer.');
  return data.dynamicSearch.total;
}
