/*
 * Lists the favorites inside the bottom sheet, with placeholder cards while they load and further
 * pages as the guest nears the end. Each row carries its position, which the card and the
 * analytics both use. Scrolling does two jobs: it tracks whether the list is at its top and lets
 * the impressions hook look at which cards are in sight. A listing seen there is reported together
 * with its offer and distance.
 */
import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import type { FlashListRef } from '@shopify/flash-list';
import { presets } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadingText, LongList, onListDrag, verticalSpacing } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { dismissFavoritesSavedToastOnScroll } from '@/domain/favorites/favoritesSavedToast';
import { ListViewCardLoading } from '@/domain/results/card/ListViewCardLoading';
import { StaticListViewCard } from '@/domain/results/card/StaticListViewCard';
import { NothingHere } from '@/domain/results/NothingHere';
import { ListFooter } from '@/domain/results/sheet/ListFooter';
import { useImpressions } from '@/domain/results/sheet/useImpressions';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { aboutOffer, distanceUnitIn, trackListingImpression } from '@/domain/search/searchTracking';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { distanceOf, useDistanceOf } from './distanceOf';

const CALM_MS = 1000;

/**
 * A row without a listing is a placeholder; rendering, recycling and impressions all tell the two
 * apart by that.
 */
type Row = { id: string; position: number; listing?: SearchPool };

/**
 * Built once, with ids of their own, so their keys stay the same from one render to the next.
 */
const PLACEHOLDERS: Row[] = Array.from({ length: 5 }, (_, position) => ({
  id: `placeholder-${position}`,
  position,
}));

type Props = {
  loading: boolean;
  listings: readonly SearchPool[];
  collectionId: number;
  header?: ReactNode;
  hasMore: boolean;
  /**
   * Stops the automatic loading at the end of the list, so a failing page is not requested again
   * with every scroll. The footer then offers the retry.
   */
  hasPageFailed?: boolean;
  /**
   * The number of listings in all, which can exceed those loaded so far. Left out, the loaded ones
   * are counted.
   */
  total?: number;
  /** The sheet is lowered, and the list out of sight. */
  isCollapsed: boolean;
  /**
   * Asks for the next page. It serves both the end of the list and the retry in the footer.
   */
  onEnd(): void;
};

export function ListResult({
  loading,
  listings,
  collectionId,
  header,
  hasMore,
  hasPageFailed = false,
  total = listings.length,
  isCollapsed,
  onEnd,
}: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  const Scrollable = useBottomSheetScrollableCreator();
  const { searchId } = useSearchAnalytics();
  // Starts as true, because the list opens at its top and no scroll event has come yet.
  const [isAtTop, setIsAtTop] = useState(true);
  const reportImpressions = useImpressions(list, {
    isInSight: !loading && !isCollapsed,
    calmMs: CALM_MS,
    leastShare: 0.5,
    // Placeholders have no listing and are passed over. The search id is read at the moment of the
    // sighting, so it is the one in force then.
    onSeen: ({ listing, position }) => listing && trackImpression(listing, position, searchId.current),
  });
  // Positions count from 0 over all loaded pages, so the first listing of a second page goes on
  // where the first page ended.
  const rows = loading
    ? PLACEHOLDERS
    : listings.map((listing, position): Row => ({ id: listing.id, position, listing }));

  useEffect(() => {
    // A new load swaps the rows for five placeholders. Without the jump, the list could stay
    // scrolled to where the old rows had been.
    if (loading) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [loading]);

  return (
    <LongList
      ref={list}
      testID="favorites-results"
      renderScrollComponent={Scrollable}
      data={rows}
      renderItem={({ item: { listing, position } }) => (
        <View style={styles.inset}>
          {listing ? (
            <FavoriteCard listing={listing} position={position} collectionId={collectionId} />
          ) : (
            <ListViewCardLoading />
          )}
        </View>
      )}
      keyExtractor={({ id }) => id}
      getItemType={({ listing }) => (listing ? 'listing' : 'placeholder')}
      // At the top, a listing that was saved meanwhile must come into sight.
      maintainVisibleContentPosition={{ disabled: isAtTop }}
      ListHeaderComponent={
        <View style={styles.inset}>
          {header}
          <LoadingText
            preset="subheadline"
            weight="semibold"
            color="secondary"
            loading={loading}
            style={styles.count}
          >
            {pluralize('listing', total, true)}
          </LoadingText>
        </View>
      }
      ListEmptyComponent={<NothingHere />}
      ListFooterComponent={
        loading ? null : <ListFooter hasMore={hasMore} hasFailed={hasPageFailed} onRetry={onEnd} />
      }
      contentContainerStyle={styles.content}
      onEndReached={() => !loading && !hasPageFailed && onEnd()}
      onEndReachedThreshold={0.5}
      onScroll={({ nativeEvent }) => {
        // Offsets can be fractions, and negative when the list is pulled beyond its top, so
        // anything under 1 counts as the top.
        setIsAtTop(nativeEvent.contentOffset.y < 1);
        // Called with each scroll event; which cards count as seen is left to the hook.
        reportImpressions();
      }}
      {...onListDrag(dismissFavoritesSavedToastOnScroll)}
    />
  );
}

type CardProps = { listing: SearchPool; position: number; collectionId: number };

/**
 * The distance needs a hook, and hooks cannot be called in the render function of the list, so
 * each card is a component.
 */
function FavoriteCard({ listing, ...place }: CardProps) {
  const distance = useDistanceOf(listing);
  return <StaticListViewCard badgeName="none" listing={listing} overridenDistance={distance} {...place} />;
}

/** The guest saw the card, the `index`th of the list. */
function trackImpression(listing: SearchPool, index: number, searchId: string) {
  // Either discount may be missing and then counts as 0. The larger one wins: 20 and 30 give 30.
  const { featured_promo_code_percent, grand_opening_discount_percent } = listing.pricing;
  const deal = Math.max(featured_promo_code_percent ?? 0, grand_opening_discount_percent ?? 0);
  // Read from the store when the card is seen, so the report has the day of the filters in force
  // and this function needs no hook.
  const day = useFindSpaceStore.getState().searchFilters?.selectedDate;

  // With no discount the deal is 0, which is turned into undefined here, so the report carries no
  // offer of 0 percent.
  trackListingImpression(
    { listing: { ...listing, distance: distanceOf(listing) }, orderInSearchResults: index, searchId },
    {
      ...aboutOffer(listing, day, deal || undefined),
      badgeName: 'quality',
      reportedDistanceUnit: distanceUnitIn(listing.country_code),
    },
  );
}

const styles = StyleSheet.create({
  // The last card can rise clear of the Map pill.
  content: { paddingBottom: presets[7] + presets[2] },
  inset: { paddingHorizontal: horizontalSpacing.midLarge },
  count: { marginVertical: verticalSpacing.small },
});
