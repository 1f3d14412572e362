import { useEffect, useEffectEvent, useState } from 'react';
import { Helpers } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { askServer } from '@/core/graphql/askServer';
import { onReconnect } from '@/core/graphql/connectionStore';
import type { ListingsSearchQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { searchStore } from '@/core/stores/searchStore';
import { useFeeTerms } from '@/domain/pricing/useFeeTerms';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { querySearch } from '@/domain/search/searchDocuments';
import {
  trackFilters,
  trackLoadSearchResult,
  trackUserSubmittedSearch,
} from '@/domain/search/searchTracking';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { selectSearchedCategories } from './selectSearchedCategories';

export type NextPage = 'none' | 'due' | 'loading' | 'failed';

type Pages = ListingsSearchQuery['dynamicSearch'];

/** The last search that came to an end. It has no `pages` if it failed. */
type Outcome = {
  search?: string;
  spaceType?: string;
  pages?: Pages;
  /** What the prices of the pages were asked with. */
  feeTerms?: string;
  /** The day on which they were asked for, since each has other free spaces and prices. */
  today?: string;
  nextPage: NextPage;
};

const NO_LISTINGS: SearchPool[] = [];

/** Runs the search whenever the input changes, and joins its pages. The former results stay while it is `loading`. */
export function useSearchResults(input: DynamicSearchInput | undefined) {
  const client = useApolloClient();
  const { setSearchId } = useSearchAnalytics();
  const feeTerms = useFeeTerms();
  const today = useToday(DEVICE_ZONE);
  const search = input && JSON.stringify(input);
  const spaceType = input?.space_type_slug;
  const request = useLatestRequest(search);
  const [outcome, setOutcome] = useState<Outcome>({ nextPage: 'none' });
  const { pages, nextPage } = outcome;
  const loading = !search || outcome.search !== search;
  const failed = !loading && !pages;

  // Past the cache: it keeps one record a listing, but price and distance belong to the search.
  async function ask(page: number) {
    const answer = await askServer(client, querySearch, { input: { ...input, page } }, 'no-cache');
    return answer?.dynamicSearch ? answer : undefined;
  }

  async function loadFirstPage() {
    if (!input) return;
    const isLate = request.begin();
    // Forgets the search before: going back to it is a new one.
    setOutcome((former) => ({ ...former, search: undefined }));
    const data = await ask(1);
    if (isLate()) return;

    if (data) {
      const searchId = Helpers.generateUUID();
      setSearchId(searchId);
      completeSearch(input, data, searchId);
    } else {
      useListingSearchStore.getState().setSelectedListing(undefined);
    }
    const found = data?.dynamicSearch;
    setOutcome({ search, spaceType, feeTerms, today, pages: found, nextPage: nextPageAfter(found) });
  }

  async function loadNextPage() {
    if (!pages) return;
    const isLate = request.begin();
    setOutcome({ ...outcome, nextPage: 'loading' });
    const data = await ask(pages.current_page + 1);
    if (isLate()) return;
    if (!data) return setOutcome({ ...outcome, nextPage: 'failed' });

    const joined = joinPages(pages, data.dynamicSearch);
    setOutcome({ ...outcome, pages: joined, nextPage: nextPageAfter(joined) });
  }

  /** Loads anew what is shown, so that the guest keeps their place. Without an answer it stays as it is. */
  async function renewPrices() {
    if (!pages) return;
    const isLate = request.begin();
    const numbers = Array.from({ length: pages.current_page }, (_, index) => index + 1);
    const answers = await Promise.all(numbers.map(ask));
    const renewed = answers.flatMap((answer) => answer?.dynamicSearch ?? []);
    if (isLate() || renewed.length < numbers.length) return;

    const joined = renewed.reduce(joinPages);
    renewSelection(joined.data);
    searchStore.getState().setAllInPricing(joined.all_in_pricing);
    const hasFailed = nextPage === 'failed';
    setOutcome({
      ...outcome,
      feeTerms,
      today,
      pages: joined,
      nextPage: hasFailed ? nextPage : nextPageAfter(joined),
    });
  }

  const onNewSearch = useEffectEvent(loadFirstPage);
  useEffect(() => {
    if (search) void onNewSearch();
  }, [search]);

  const isOutdated =
    pages && (outcome.today !== today || (pages.all_in_pricing && outcome.feeTerms !== feeTerms));
  // After a next page that is on its way: it would be dropped, and the list's end not be reached again.
  const termsDue = isOutdated && !loading && nextPage !== 'loading' ? `${feeTerms} ${today}` : undefined;
  const onNewTerms = useEffectEvent(renewPrices);
  useEffect(() => {
    if (termsDue) void onNewTerms();
  }, [termsDue]);
  useOnReturn(() => termsDue && renewPrices());

  function retry() {
    if (failed) void loadFirstPage();
    else if (!loading && nextPage === 'failed') void loadNextPage();
    else if (termsDue) void renewPrices();
  }

  const onConnectionBack = useEffectEvent(retry);
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  return {
    listings: pages?.data ?? NO_LISTINGS,
    total: pages?.total ?? 0,
    // The prices of another kind of space would say nothing about this one.
    histogramData: outcome.spaceType === spaceType ? pages?.histogram_data : undefined,
    loading,
    failed,
    nextPage: loading ? 'none' : nextPage,
    retry,
    loadMore() {
      if (!loading && nextPage === 'due') void loadNextPage();
    },
  } as const;
}

const nextPageAfter = (pages?: Pages): NextPage =>
  pages && pages.current_page < pages.last_page ? 'due' : 'none';

function joinPages(former: Pages, next: Pages): Pages {
  // A listing that appeared meanwhile pushes one from the last page onto this one.
  const shown = new Set(former.data.map(({ id }) => id));
  return { ...next, data: [...former.data, ...next.data.filter(({ id }) => !shown.has(id))] };
}

/** What follows from a search's first page. Later pages change none of it. */
function completeSearch(input: DynamicSearchInput, data: ListingsSearchQuery, searchId: string) {
  const { space_types, use_cases, data: listings, all_in_pricing } = data.dynamicSearch;
  const searchInput = { input };

  trackLoadSearchResult({ searchId, data, searchInput });
  trackUserSubmittedSearch({ searchInput, searchId });
  trackFilters();

  useCategoryStore.getState().setSpaceTypes(space_types);
  useCategoryStore.getState().setUseCases(use_cases);
  selectSearchedCategories();

  renewSelection(listings);

  searchStore.getState().setAllInPricing(all_in_pricing);
}

/** The selected listing's card is drawn from a record of its own. */
function renewSelection(listings: readonly SearchPool[]) {
  const { selectedListing, setSelectedListing } = useListingSearchStore.getState();
  const position = listings.findIndex(({ id }) => id === selectedListing?.listing.id);
  const listing = listings[position];
  setSelectedListing(listing && { listing, position });
}
