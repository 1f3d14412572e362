/*
 * Loads one list by the id in its route and shows it as a skeleton, a failure, an empty list or a
 * list of results with filter pills. The query hook supplies the list and its further pages; until
 * it answers, the favorites store lends what it already knows of the list. The filters live in the
 * shared find-space store, which FilterPills reads and which is reset when the screen goes. The
 * header buttons open the invite and the actions sheet through two refs made here, and both sheets
 * are mounted only once the list has loaded.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { MIN_TARGET, presets, radius, Touchable } from 'korvane';
import { useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  horizontalSpacing,
  type IconName,
  LagunexSvg,
  LoadingText,
  ScreenLayout,
  type SheetHandle,
  SkeletonLoader,
} from '@/components';
import { HeaderDisc } from '@/components/frames/HeaderDisc';
import { ListingType } from '@/core/enums/listing';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { useUserStore } from '@/core/stores/userStore';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { FavoriteListManagement } from '@/domain/favorites/sheets/FavoriteListManagement';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { HandleBar } from '@/domain/results/sheet/HandleBar';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import type { FavoritesRoutes } from '@/screens/App/favorites/FavoritesRoutes';
import { ListEmptyComponent } from '@/screens/App/favorites/lists/ListEmptyComponent';
import { MapListSearch } from '@/screens/App/favorites/map/MapListSearch';
import { FavoriteListInvite } from '@/screens/App/favorites/sharing/FavoriteListInvite';
import type { SharedList } from '@/screens/App/favorites/sharing/SharedList';
import { DetailsFailure } from './DetailsFailure';
import { FavoriteRemoveMe } from './FavoriteRemoveMe';
import { FilterPills, PILL_HEIGHT, PILL_MARGIN } from './FilterPills';
import { ResultsLoading } from './ResultsLoading';
import { useGetCollectionPaginated } from './useGetCollectionPaginated';
import { useListForecast } from './useListForecast';

type Props = NativeStackScreenProps<FavoritesRoutes, 'FavoriteListDetails'>;

/**
 * Kept outside the component so that the layout gets the same object at each render.
 */
const EDGES = { edges: ['top'] } as const;

/** A link can open another list while one is shown, which then starts anew. */
export const FavoriteListDetails = (props: Props) => (
  <Details key={String(props.route.params.favoriteListId)} {...props} />
);

/**
 * Lives for a single id, since the key above remounts it for another. The query's state, the
 * sheets' refs and the cleanup below therefore belong to one list and carry nothing over to the
 * next.
 */
function Details({ navigation, route }: Props) {
  const { favoriteListId } = route.params;
  // An id from a link can be anything.
  const collectionId = Number.isInteger(favoriteListId) && favoriteListId > 0 ? favoriteListId : undefined;
  // NaN, 0, -3 and 1.5 all arrive here as undefined, and 12 as 12.
  const query = useGetCollectionPaginated({ collectionId });
  const searching = useFindSpaceStore((state) => state.searching);
  const userId = useUserStore(({ user }) => user?.id);
  const list = query.data?.favCollection;
  // Finds nothing for a list that the store does not hold, and the skeleton then has no name to
  // show.
  const knownList = useFavoritesStore(({ collections }) => collections.find(({ id }) => id === collectionId));
  const listings = list?.listings;
  // The store's copy answers until the loaded list is there, so the skeleton can already differ
  // for a collaborator. The user's id is made a number because the comparison with the
  // collaborators' ids is strict. Without a user the result is false.
  const isCollaborator =
    !!userId && !!(list ?? knownList)?.collaborators.some(({ id }) => id === Number(userId));
  useListForecast(listings?.data[0]);

  // The header reaches the sheets through these refs. They are empty until the sheets are mounted,
  // hence the optional calls on press.
  const inviteSheet = useRef<SheetHandle>(null);
  const actionsSheet = useRef<SheetHandle>(null);
  // The next list is narrowed by its own filters only, whether it comes by a link or from the overview.
  useLayoutEffect(() => () => useFindSpaceStore.getState().reset(), []);

  // Nothing counts as failed while a load is running. An id that was turned down above fails
  // without any error from the query. A further page that does not come is no failure of the
  // screen: the hook reports it as hasPageFailed and leaves error unset, so the rows stay.
  const hasFailed = !query.loading && (!!query.error || !collectionId);
  // "A space" is true of a mixed list, too.
  const otherThanPool = listings?.data.find(({ listing_type }) => listing_type !== ListingType.pool);
  // Shared by the invites of the empty and the filled list. The type is the first one other than
  // pool among the rows loaded so far; pools alone, or no rows, give undefined.
  const invite = {
    favoriteList: list,
    isCollaborator,
    listingType: otherThanPool?.listing_type,
    incomingRef: inviteSheet,
  };

  // The header offers more actions to owners and collaborators only, and both open the same ref:
  // the owner finds the management sheet behind it, a collaborator the one for leaving. Emptiness
  // is read from listing_count and not from the loaded rows, so filters that leave no rows do not
  // by themselves take the pills away. Deleting the list, leaving it and giving up after a failure
  // all end in goBack, which leads to the overview that the tab keeps beneath a linked list.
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
                  hasMore={!!listings.paginatorInfo?.hasMorePages}
                  hasPageFailed={query.hasPageFailed}
                  total={listings.paginatorInfo?.total}
                  loadingShape={<ResultsLoading list={list} isCollaborator={isCollaborator} />}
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
            <FavoriteListManagement
              sheetRef={actionsSheet}
              favoriteList={list}
              onDelete={navigation.goBack}
            />
          ) : (
            <FavoriteRemoveMe sheetRef={actionsSheet} favoriteList={list} afterRemoval={navigation.goBack} />
          )}
        </>
      )}
    </ScreenLayout>
  );
}

/**
 * The drawn size. The area that takes the touch is MIN_TARGET, and the header's margin is worked
 * out from both.
 */
const DISC = 36;
const ICON = 20;

type HeaderButtonsProps = {
  /**
   * Set while the query loads, so no sheet is opened for a list that is about to change.
   */
  disabled: boolean;
  onShare(): void;
  /** Absent for those who may only look at the list. */
  onMore?(): void;
};

const HeaderButtons = ({ disabled, onShare, onMore }: HeaderButtonsProps) => (
  <View style={styles.headerButtons}>
    <Disc icon="Share" label="Share" disabled={disabled} onPress={onShare} />
    {onMore && <Disc icon="ThreeDots" label="More actions" disabled={disabled} onPress={onMore} />}
  </View>
);

type DiscProps = { icon: IconName; label: string; disabled: boolean; onPress(): void };

/**
 * The icon has no text of its own, so the label is what a screen reader says. The touchable is
 * sized apart from the disc it centres.
 */
const Disc = ({ icon, label, disabled, onPress }: DiscProps) => (
  <Touchable aria-label={label} disabled={disabled} onPress={onPress} style={styles.headerButton}>
    <HeaderDisc size={DISC}>
      <LagunexSvg icon={icon} width={ICON} height={ICON} />
    </HeaderDisc>
  </Touchable>
);

/**
 * Widths that stand in for the date, time and guests pills.
 */
const PILLS = [64, 64, 80];

type DetailsLoadingProps = {
  /** The list as the overview knows it. Absent for one that was opened by a link. */
  list?: SharedList;
  /**
   * Passed through to the invite card in the skeleton.
   */
  isCollaborator?: boolean;
};

/** The shape of a list that is on its way, with what is known of it. */
const DetailsLoading = ({ list, isCollaborator }: DetailsLoadingProps) => (
  <View accessible role="progressbar" aria-label="Loading the list" style={styles.loading}>
    <View style={styles.heading}>
      <LoadingText loading={!list} loaderWidth={list ? undefined : 200} preset="title-3" weight="bold">
        {list?.name}
      </LoadingText>
      <View style={styles.pills}>
        {PILLS.map((width, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <SkeletonLoader key={place} width={width} height={PILL_HEIGHT} style={styles.pill} />
        ))}
      </View>
    </View>
    <HandleBar />
    <ResultsLoading list={list} isCollaborator={isCollaborator} />
  </View>
);

/**
 * The skeleton takes its measures from FilterPills: a height of PILL_HEIGHT with PILL_MARGIN above
 * and below, as in the real strip, so the content does not jump when the list arrives. The
 * header's negative margin takes back the part of the last target that reaches past its disc: with
 * a target of 44 it would be (36 - 44) / 2 = -4.
 */
const styles = StyleSheet.create({
  name: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  empty: { flexGrow: 1 },
  results: { flex: 1 },
  // Reaches the screen's edges, across the margins of the results.
  band: { marginHorizontal: -horizontalSpacing.midLarge, marginBottom: presets[2] },
  headerButtons: { flexDirection: 'row', gap: presets[1], marginRight: (DISC - MIN_TARGET) / 2 },
  headerButton: {
    width: MIN_TARGET,
    height: MIN_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  loading: { flex: 1, overflow: 'hidden' },
  heading: { gap: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  pills: { flexDirection: 'row', gap: presets[2], marginVertical: PILL_MARGIN },
  pill: { borderRadius: PILL_HEIGHT / 2 },
});
