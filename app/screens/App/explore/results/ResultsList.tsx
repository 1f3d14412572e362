/*
 * Draws the search results as one scrolling list inside the bottom sheet. The listings and the
 * loading flag become typed rows: placeholders while a search has nothing to show, otherwise the
 * listings with one waitlist card among them; without rows the empty view takes the list's place.
 * The row kind then decides what is drawn, how cells are reused and whether an impression is
 * tracked. A new search sends the list back to the top, while the rows it was given stay until
 * others replace them.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListRef } from '@shopify/flash-list';
import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LongList, onListDrag } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import { ListViewCard } from '@/domain/results/card/ListViewCard';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { ListFooter } from '@/domain/results/sheet/ListFooter';
import { useImpressions } from '@/domain/results/sheet/useImpressions';
import { DEFAULT_EXIT_POINT, DEFAULT_INSERT_POINT } from '@/domain/search/categories/categoriesConstants';
import type { DiscoveryCollection } from '@/domain/search/discovery';
import { trackListingImpression } from '@/domain/search/searchTracking';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { NextPage } from '@/screens/App/explore/search/useSearchResults';
import { ListEmptyComponent } from './ListEmptyComponent';
import { ListHeader } from './ListHeader';
import { WaitlistCard } from './WaitlistCard';

export type ResultsListProps = {
  listings: SearchPool[];
  /** Counts all pages, also those not loaded yet. */
  listingsAmount: number;
  collectionHeader?: DiscoveryCollection;
  /** A search is running; a further page does not count. */
  loading: boolean;
  failed: boolean;
  nextPage: NextPage;
  isCollapsed: boolean;
  onEndReached(): void;
  /**
   * Serves both the empty view and the footer, so the caller has to work out which request is to
   * be repeated.
   */
  onRetry(): void;
};

/** From further down, a glide to the top would draw every card on the way. */
const LONGEST_GLIDE = 2500;
const CALM_MS = 300;
const FREE_POSITION = { disabled: true };

export function ResultsList(props: ResultsListProps) {
  const { listings, listingsAmount, loading, failed, nextPage, onEndReached, onRetry } = props;
  const list = useRef<FlashListRef<ResultRow>>(null);
  const Scrollable = useBottomSheetScrollableCreator();
  const { searchId } = useSearchAnalytics();
  // Former results can still fill the list while a new search runs, so `loading` rules them out
  // here; a lowered sheet does the same for cards that are mounted but covered.
  const reportImpressions = useImpressions(list, {
    isInSight: !loading && !props.isCollapsed,
    calmMs: CALM_MS,
    leastShare: 1,
    onSeen(row) {
      if (row.kind !== 'listing') return;
      const { listing, position } = row;
      // `position` starts at 0 and the tracked order at 1. The id is read from the ref when the
      // card is seen, not when the list was rendered.
      trackListingImpression({ listing, orderInSearchResults: position + 1, searchId: searchId.current });
    },
  });
  const rows = resultRows(listings, loading);

  // Acts when `loading` turns true, not when it ends. At an offset of 2400 the list glides, at
  // 2500 it jumps. Without a mounted list the offset counts as 0 and nothing is scrolled.
  useEffect(() => {
    if (!loading) return;
    const animated = (list.current?.getAbsoluteLastScrollOffset() ?? 0) < LONGEST_GLIDE;
    list.current?.scrollToOffset({ offset: 0, animated });
  }, [loading]);

  // Has to stay below the hooks, which must run in the same order in every render. A running
  // search yields placeholders at least, so it does not end up here.
  if (rows.length === 0) return <ListEmptyComponent failed={failed} onRetry={onRetry} />;

  return (
    <LongList
      // A list that was begun with placeholders would draw the first results where those stood, and then move them.
      key={listings.length > 0 ? 'results' : 'placeholders'}
      ref={list}
      testID="results-list"
      renderScrollComponent={Scrollable}
      data={rows}
      renderItem={renderRow}
      keyExtractor={idOf}
      getItemType={kindOf}
      maintainVisibleContentPosition={FREE_POSITION}
      ListHeaderComponent={loading || listingsAmount > 0 ? <ListHeader {...props} /> : null}
      ListFooterComponent={
        <ListFooter hasMore={nextPage !== 'none'} hasFailed={nextPage === 'failed'} onRetry={onRetry} />
      }
      contentContainerStyle={styles.content}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
      onScroll={reportImpressions}
      {...onListDrag(dismissFavoritesSavedToastOnScroll)}
    />
  );
}

const idOf = (row: ResultRow) => row.id;
/**
 * FlashList reuses a cell for rows of the same type, so a waitlist card is not turned into a
 * listing card during a scroll.
 */
const kindOf = (row: ResultRow) => row.kind;

function renderRow({ item }: { item: ResultRow }) {
  if (item.kind === 'waitlist') return <WaitlistCard />;
  // A listing without a title is drawn as a loading card, but keeps its row and its position.
  return (
    <View style={styles.row}>
      {item.kind === 'listing' && item.listing.title ? (
        <ListViewCard listing={item.listing} position={item.position} badgeName="quality" />
      ) : (
        <ListViewCardLoading />
      )}
    </View>
  );
}

/** `position` counts the listings alone, from 0. */
type ResultRow =
  | { kind: 'listing'; id: string; listing: SearchPool; position: number }
  | { kind: 'waitlist' | 'placeholder'; id: string };

/**
 * The same array is handed out in every render, so it must not be changed in place; the splice
 * below works on a fresh one.
 */
const PLACEHOLDERS: ResultRow[] = ['0', '1', '2'].map((id) => ({
  kind: 'placeholder',
  id: `placeholder-${id}`,
}));
const WAITLIST: ResultRow = { kind: 'waitlist', id: 'waitlist' };

function resultRows(listings: readonly SearchPool[], loading: boolean): ResultRow[] {
  if (listings.length === 0) return loading ? PLACEHOLDERS : [];
  const rows = listings.map(
    (listing, position): ResultRow => ({ kind: 'listing', id: listing.id, listing, position }),
  );
  // Positions were given out before this insertion, so the card moves rows but renumbers no
  // listing. With two listings, if that is below the exit point, the rows are listing 0, listing
  // 1, waitlist.
  rows.splice(rows.length >= DEFAULT_EXIT_POINT ? DEFAULT_INSERT_POINT + 1 : rows.length, 0, WAITLIST);
  return rows;
}

const styles = StyleSheet.create({
  // The last card can rise clear of the Map pill.
  content: { paddingBottom: presets[7] + presets[2] },
  row: { paddingHorizontal: horizontalSpacing.midLarge },
});
