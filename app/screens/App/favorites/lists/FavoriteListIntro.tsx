/*
 * Draws the guest's lists as one scrolling page, with the screen's own header, a heading and the
 * invite banner above them. The hook loads the lists, while the rows are read from the favorites
 * store. Pulling down refetches, and a resync reloads them for a signed-in guest. When there are
 * no rows, the page tells apart an empty account, a failed load and one that is still running.
 */
import { useScrollToTop } from '@react-navigation/native';
import { colors, presets, radius, Spacer, shadows, Text } from 'korvane';
import { type ReactNode, useRef, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, ListNotice } from '@/components';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { useUserStore } from '@/core/stores/userStore';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { FavoriteListItem } from '@/domain/favorites/FavoriteListItem';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { ListRowLoading } from '@/domain/favorites/ListRowLoading';
import { LARGE_COVER, SMALL_COVER } from '@/domain/favorites/listRow';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { FavoriteListIntroInviteBanner } from './FavoriteListIntroInviteBanner';
import { ListEmptyComponent } from './ListEmptyComponent';

/**
 * A window of exactly 360 still gets the large cover; 359 gets the small one.
 */
const NARROW_WINDOW = 360;

type Props = {
  listHeaderTop?: ReactNode;
  /** The lists load but are not drawn yet, because it is still open how far down they begin. */
  isHeldBack?: boolean;
};

/** The guest's lists, under whatever else the screen has for them. */
export function FavoriteListIntro({ listHeaderTop, isHeldBack = false }: Props) {
  const { loading, error, refetch, reload } = useGetCollections({ nextFetchPolicy: 'cache-first' });
  // The rows follow the store and not the result of the query, so a change made to the store
  // elsewhere shows here without a new request.
  const collections = useFavoritesStore((state) => state.collections);
  // Decides whether a resync may reload and whether the page can be pulled down, and spares a
  // signed-out guest the loading rows.
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  // A friend may have added to a list meanwhile, or the guest joined one in the browser.
  useRealtimeResync(() => isSignedIn && reload());
  // On a narrow phone the names need the room.
  const cover = useWindowDimensions().width < NARROW_WINDOW ? SMALL_COVER : LARGE_COVER;
  const page = useRef<FlatList>(null);
  // Pressing the tab that is already open scrolls this page back to its top.
  useScrollToTop(page);
  // Kept apart from the hook's loading flag, so the spinner belongs to a pull and does not turn
  // for the first load or a resync.
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function refresh() {
    setIsRefreshing(true);
    // The outcome comes back as a value: anything falsy counts as a failure. The spinner stops in
    // either case, before the guest is told.
    const isDone = await refetch();
    setIsRefreshing(false);
    if (!isDone) void tellFailedRefresh("We couldn't refresh your lists. Please try again.");
  }

  return (
    <FlatList
      ref={page}
      data={isHeldBack ? [] : collections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={styles.card}>
          <FavoriteListItem favoriteList={item} imageSize={cover} />
        </View>
      )}
      ListHeaderComponent={
        <>
          {listHeaderTop}
          {!isHeldBack && (
            <>
              <View style={styles.heading}>
                <View style={styles.title}>
                  <Text role="heading" preset="title-4" weight="bold">
                    Favorites{' '}
                  </Text>
                  <LagunexSvg icon="HeartRed" width={HEART} height={HEART} />
                </View>
                <Text color="secondary">
                  Select from a list below and plan a dip from your favorite pools.
                </Text>
              </View>
              <Spacer height={3} />
              <FavoriteListIntroInviteBanner />
              <Spacer height={3} />
            </>
          )}
        </>
      }
      ListEmptyComponent={
        isHeldBack ? null : (
          <NoLists {...{ isSignedIn, loading, cover }} hasFailed={!!error} onRetry={reload} />
        )
      }
      refreshControl={
        <RefreshControl
          enabled={isSignedIn}
          refreshing={isRefreshing}
          onRefresh={refresh}
          colors={[colors['accent-500']]}
        />
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

type NoListsProps = {
  /**
   * Together with the store's loaded flag, the first three decide which of the three views stands
   * in for the rows.
   */
  isSignedIn: boolean;
  loading: boolean;
  hasFailed: boolean;
  cover: typeof LARGE_COVER;
  onRetry(): void;
};

function NoLists({ isSignedIn, loading, hasFailed, cover, onRetry }: NoListsProps) {
  // Separates lists that were loaded and turned out empty from lists that have not arrived yet;
  // the rows alone look the same in both cases.
  const hasLoaded = useFavoritesStore((state) => state.hasLoadedCollections);

  // Comes before the failure check, so once the lists have loaded, a later reload that fails does
  // not replace the notice with an error.
  if (hasLoaded || !isSignedIn) return <ListEmptyComponent />;
  // While a retry runs, the old error may still be set. Checking loading as well brings the
  // placeholder rows back for that time.
  if (hasFailed && !loading) {
    return (
      <ListNotice
        picture="ErrorNetwork"
        title="We couldn't load your lists"
        action="Try again"
        onPress={onRetry}
      />
    );
  }
  // Also covers the moment before a load has begun, when there is neither a result nor an error. A
  // screen reader meets a single progress element in place of the separate rows.
  return (
    <View accessible role="progressbar" aria-label="Loading your lists">
      {(['55%', '70%'] as const).map((width) => (
        <View key={width} style={styles.card}>
          <ListRowLoading cover={cover} nameWidth={width} />
        </View>
      ))}
    </View>
  );
}

const HEART = 22;

/**
 * The content grows to the height of the page, so a notice for an empty page has room to centre
 * itself.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: presets[4] },
  heading: { gap: presets[1], paddingHorizontal: horizontalSpacing.midLarge },
  title: { flexDirection: 'row', alignItems: 'center' },
  card: {
    marginHorizontal: horizontalSpacing.midLarge,
    marginBottom: presets[3],
    paddingHorizontal: presets[2],
    borderRadius: radius.lg,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
});
