import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { outOfReach } from '@/components/frames/outOfReach';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { useCoveredMapStyle } from '@/domain/results/map/useCoveredMapStyle';
import { HANDLE_HEIGHT } from '@/domain/results/sheet/HandleBar';
import { MapPill } from '@/domain/results/sheet/MapPill';
import { OpeningCover } from '@/domain/results/sheet/OpeningCover';
import { COLLAPSED, OPEN, ResultsSheet } from '@/domain/results/sheet/ResultsSheet';
import type { SearchPool } from '@/domain/search/SearchPool';
import { ListingMapCard } from './ListingMapCard';
import { ListMap } from './ListMap';
import { ListResult } from './ListResult';
import { SwipeHint } from './SwipeHint';

const NONE: readonly SearchPool[] = [];

/** The strip of the sheet that stays over the map. It says more where there is nothing. */
const collapsedHeightFor = (listingCount: number) => (listingCount > 0 ? 45 : 75);

export type MapListSearchProps = {
  /** Stands above the results, and scrolls with them. */
  children?: ReactNode;
  /** Stands in for them while the sheet opens. */
  loadingShape?: ReactNode;
  /** Opens the map on the listings, not around the guest. */
  fitToPins?: boolean;
  /** Other results are on their way; a further page does not count. */
  loading: boolean;
  listings?: readonly SearchPool[];
  collection: TrackedList;
  hasMore: boolean;
  /** The further page did not come: the guest may ask `onEnd` for it again. */
  hasPageFailed?: boolean;
  /** Of all pages, also those not loaded yet. */
  total?: number;
  /** Asks for the next page. */
  onEnd(): void;
};

/** A list of favourites: its listings in a sheet, over a map of them. */
export function MapListSearch(props: MapListSearchProps) {
  const { children, loadingShape, fitToPins = false, listings = NONE, collection, ...results } = props;
  // The filters count while they lie over the list. It keeps its place for whoever closes them again.
  const loading = useIsScreenFocused() && results.loading;
  const sheet = useRef<SheetMoves>(null);
  const bottomSheetPosition = useSharedValue<number>(COLLAPSED);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const coveredMap = useCoveredMapStyle(bottomSheetPosition);
  const collapsedHeight = collapsedHeightFor(listings.length);

  const [selectedId, setSelectedId] = useState<string>();
  const selected = listings.find(({ id }) => id === selectedId);
  // Or it would come back with the listing.
  if (selectedId && !selected) setSelectedId(undefined);

  function reportRest(index: number) {
    if (index !== COLLAPSED) return;
    SegmentService.client?.userEnteredFavoriteListMapView(getCollectionTrackAttributes(collection));
  }

  return (
    <CollectionsDialogs favoritedFrom="favorites">
      <View style={styles.area}>
        <Animated.View {...outOfReach(!isCollapsed)} style={[StyleSheet.absoluteFill, coveredMap]}>
          <ListMap
            fitToPins={fitToPins}
            listings={listings}
            selectedId={selectedId}
            setSelectedId={setSelectedId}
            collection={collection}
            isUncovered={isCollapsed}
            coveredHeight={collapsedHeight}
          />
          <ListingMapCard
            listing={selected}
            bottomSheetPosition={bottomSheetPosition}
            collection={collection}
          />
        </Animated.View>
        {listings.length > 0 && (
          <MapPill
            sheetPosition={bottomSheetPosition}
            isShown={!isCollapsed}
            onPress={() => sheet.current?.snapToIndex(COLLAPSED)}
          />
        )}
        <ResultsSheet
          ref={sheet}
          position={bottomSheetPosition}
          collapsedHeight={collapsedHeight}
          isCollapsed={isCollapsed}
          onCollapsedChange={setIsCollapsed}
          onRest={reportRest}
          summary={
            <SwipeHint
              listingCount={listings.length}
              loading={loading}
              height={collapsedHeight - HANDLE_HEIGHT}
              onExpand={() => sheet.current?.snapToIndex(OPEN)}
            />
          }
        >
          <ListResult
            {...results}
            loading={loading}
            listings={listings}
            collectionId={collection.id}
            header={children}
            isCollapsed={isCollapsed}
          />
        </ResultsSheet>
        <OpeningCover sheetPosition={bottomSheetPosition}>{loadingShape}</OpeningCover>
      </View>
    </CollectionsDialogs>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
});
