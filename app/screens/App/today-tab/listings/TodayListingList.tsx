import { Spacer } from 'korvane';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { verticalSpacing } from '@/components/theme/spacing';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import type { SearchTodayTabListingsQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { searchStore } from '@/core/stores/searchStore';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { useFeeTerms } from '@/domain/pricing/useFeeTerms';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { searchTodayTabListings } from '@/domain/search/searchTodayTabListings';
import { useEachDay } from '@/domain/search/useEachDay';
import { CARD_GAP, CardRow } from '@/screens/App/today-tab/CardRow';
import { TodayTabTitle } from '@/screens/App/today-tab/TodayTabTitle';
import { ListingCard } from './ListingCard';
import { ListingCardLoading } from './ListingCardLoading';

const ROWS = {
  popular: { title: 'Popular spots near by', useCases: undefined },
  new: { title: 'Newest on the block', useCases: ['new'] },
  favorites: { title: 'Your favorites', useCases: ['today'] },
};

const FILTERS = [
  { filter_key: 'distance', values: ['30', 'mi'] },
  { filter_key: 'price', values: ['1'] },
  { filter_key: 'cancellation_policy', values: ['no_preference'] },
  { filter_key: 'privacy', values: ['no_preference'] },
  { filter_key: 'space_type', values: ['pool'] },
];

type Props = { searchType: keyof typeof ROWS };

/** A row of pools around the guest's place. Without any it takes no room. */
export function TodayListingList({ searchType }: Props) {
  const { title, useCases } = ROWS[searchType];
  const cardWidth = useWindowDimensions().width - 3 * CARD_GAP;
  const { searchId } = useSearchAnalytics();
  const place = useTodayTabStore(({ location }) => location);
  const { latitude, longitude } = place ?? {};

  const { data, loading, error, reload } = useQuery(searchTodayTabListings, {
    variables: {
      input: {
        latitude,
        longitude,
        adults: 1,
        first: 10,
        page: 1,
        filters: FILTERS,
        ...(useCases && { use_case_slugs: useCases }),
      },
    },
    skip: !latitude || !longitude,
    // The cache keeps one distance a listing, which is that of the latest search: of Explore's, say.
    fetchPolicy: 'no-cache',
    context: { skipGenericErrorHandler: true },
    // Once Explore has searched, it knows the categories of its own search better.
    onCompleted: (answer) => !searchId.current && shareCategories(answer),
  });
  // Quietly: there may still be none, and a placeholder would push the page about.
  useOnReturn(() => error && reload());
  useEachDay(() => data && reload());
  const feeTerms = useFeeTerms();
  const onNewFees = useEffectEvent(() => data?.dynamicSearch.all_in_pricing && reload());
  // biome-ignore lint/correctness/useExhaustiveDependencies: a membership changes the prices, whichever it is
  useEffect(() => void onNewFees(), [feeTerms]);

  // A listing's page asks for its price accordingly. `onCompleted` would not hear of an answer that renews the row.
  const search = data?.dynamicSearch;
  useLayoutEffect(() => {
    if (search) searchStore.getState().setAllInPricing(search.all_in_pricing);
  }, [search]);

  const listings = search?.data ?? [];
  if (listings.length === 0 && !loading) return null;

  return (
    <>
      <Spacer height={4} />
      <TodayTabTitle title={title} loading={loading} />
      {loading ? (
        <View style={styles.placeholders}>
          <ListingCardLoading cardWidth={cardWidth} />
          <ListingCardLoading cardWidth={cardWidth} />
        </View>
      ) : (
        <CardRow
          cards={listings}
          cardWidth={cardWidth}
          keyOf={({ id }) => id}
          drawCard={(listing) => <ListingCard listing={listing} cardWidth={cardWidth} />}
        />
      )}
    </>
  );
}

function shareCategories({ dynamicSearch }: SearchTodayTabListingsQuery) {
  const { setSpaceTypes, setUseCases } = useCategoryStore.getState();
  setSpaceTypes(dynamicSearch.space_types);
  setUseCases(dynamicSearch.use_cases);
}

const styles = StyleSheet.create({
  placeholders: {
    flexDirection: 'row',
    gap: CARD_GAP,
    marginTop: verticalSpacing.small,
    paddingLeft: CARD_GAP,
    overflow: 'hidden',
  },
});
