import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, ScreenLayout, type SheetHandle } from '@/components';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useUserStore } from '@/core/stores/userStore';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { FavoriteListManagement } from '@/domain/favorites/sheets/FavoriteListManagement';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { FavoritesRoutes } from '@/screens/App/favorites/FavoritesRoutes';
import { ListEmptyComponent } from '@/screens/App/favorites/lists/ListEmptyComponent';
import { MapListSearch } from '@/screens/App/favorites/map/MapListSearch';
import { FavoriteListInvite } from '@/screens/App/favorites/sharing/FavoriteListInvite';
import { DetailsFailure } from './DetailsFailure';
import { DetailsLoading } from './DetailsLoading';
import { FavoriteRemoveMe } from './FavoriteRemoveMe';
import { FilterPills } from './FilterPills';
import { HeaderButtons } from './HeaderButtons';
import { ResultsLoading } from './ResultsLoading';
import { useGetCollectionPaginated } from './useGetCollectionPaginated';
import { useListForecast } from './useListForecast';

type Props = NativeStackScreenProps<FavoritesRoutes, 'FavoriteListDetails'>;

const EDGES = { edges: ['top'] } as const;

/** A link can open another list while one is shown. */
export const FavoriteListDetails = (props: Props) => (
  <Details key={String(props.route.params.favoriteListId)} {...props} />
);

function Details({ navigation, route }: Props) {
  const { favoriteListId } = route.params;
  // As it comes from a link, it can be anything.
  const collectionId = Number.isInteger(favoriteListId) && favoriteListId > 0 ? favoriteListId : undefined;
  const query = useGetCollectionPaginated({ collectionId });
  const searching = useFindSpaceStore((state) => state.searching);
  const userId = useUserStore(({ user }) => user?.id);
  const list = query.data?.favCollection;
  const knownList = useFavoritesStore(({ collections }) => collections.find(({ id }) => id === collectionId));
  const listings = list?.listings;
  const isCollaborator =
    !!userId && !!(list ?? knownList)?.collaborators.some(({ id }) => id === Number(userId));
  useListForecast(listings?.data[0]);

  const inviteSheet = useRef<SheetHandle>(null);
  const actionsSheet = useRef<SheetHandle>(null);
  const leaveGoneList = useFilterReset(navigation);

  const hasFailed = !query.loading && (!!query.error || !collectionId);
  const invite = { favoriteList: list, isCollaborator, incomingRef: inviteSheet };

  return (
    <ScreenLayout
      preset="fixed"
      safeAreaProps={EDGES}
      testID="FavoriteListDetails"
      onLeftPress={navigation.goBack}
      right={
        list && !hasFailed ? (
          <HeaderButtons
            disabled={query.loading}
            onShare={() => inviteSheet.current?.present()}
            onMore={list.is_owner || isCollaborator ? () => actionsSheet.current?.present() : undefined}
          />
        ) : undefined
      }
      error={hasFailed}
      errorComponent={
        <DetailsFailure
          mayBeGone={!collectionId || isServerRefusal(query.error)}
          onRetry={collectionId ? query.refetch : undefined}
          onLeave={navigation.goBack}
        />
      }
    >
      {!list || !listings ? (
        <DetailsLoading list={knownList} isCollaborator={isCollaborator} />
      ) : (
        <>
          <View style={styles.name}>
            <LoadingText role="heading" preset="title-3" weight="bold">
              {list.name}
            </LoadingText>
          </View>
          {list.listing_count === 0 ? (
            <>
              <ScrollView contentContainerStyle={styles.empty}>
                <ListEmptyComponent />
              </ScrollView>
              <FavoriteListInvite {...invite} hideContent />
            </>
          ) : (
            <>
              <FilterPills favoriteList={list} />
              <View style={styles.results}>
                <MapListSearch
                  fitToPins
                  loading={query.loading || !!searching}
                  listings={listings.data}
                  collection={list}
                  onEnd={query.fetchMore}
                  hasMore={listings.paginatorInfo.hasMorePages}
                  hasPageFailed={query.hasPageFailed}
                  total={listings.paginatorInfo.total}
                  loadingShape={<ResultsLoading {...{ list, isCollaborator }} />}
                >
                  <View style={styles.band}>
                    <FavoriteListInvite {...invite} />
                  </View>
                  <AllInPricingRow />
                </MapListSearch>
              </View>
            </>
          )}
          {list.is_owner ? (
            <FavoriteListManagement sheetRef={actionsSheet} favoriteList={list} onDelete={leaveGoneList} />
          ) : (
            <FavoriteRemoveMe sheetRef={actionsSheet} favoriteList={list} afterRemoval={leaveGoneList} />
          )}
        </>
      )}
    </ScreenLayout>
  );
}

/** Going back ends the filters. They outlive only a list that is deleted or left, by the way back it gives. */
function useFilterReset(navigation: Props['navigation']) {
  const isGone = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (!isGone.current) useFindSpaceStore.getState().reset();
      }),
    [navigation],
  );

  return () => {
    isGone.current = true;
    navigation.goBack();
  };
}

const styles = StyleSheet.create({
  name: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  empty: { flexGrow: 1 },
  results: { flex: 1 },
  // Out to the screen's edges, past the margins of the results.
  band: { marginHorizontal: -horizontalSpacing.midLarge, marginBottom: presets[2] },
});
