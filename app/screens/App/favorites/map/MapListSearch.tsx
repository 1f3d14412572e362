import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { MapPlaceholder, MapView, SkeletonLoader } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useSearchStore } from '@/core/stores/searchStore';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { spreadPins } from '@/domain/results/map/spreadPins';
import { useCoveredMapStyle } from '@/domain/results/map/useCoveredMapStyle';
import { useDeferredMap } from '@/domain/results/map/useDeferredMap';
import { NOTHING_HERE, TRY_ELSEWHERE } from '@/domain/results/NothingHere';
import { HANDLE_HEIGHT } from '@/domain/results/sheet/HandleBar';
import { MapPill } from '@/domain/results/sheet/MapPill';
import { OpeningCover } from '@/domain/results/sheet/OpeningCover';
import { openSheetProps } from '@/domain/results/sheet/openSheetProps';
import { COLLAPSED, OPEN, ResultsSheet } from '@/domain/results/sheet/ResultsSheet';
import { searchCentre } from '@/domain/search/searchPlace';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { MapHandle, MapRegion } from '@/platform/maps/types';
import { calculateInitialRegion } from './calculateInitialRegion';
import { ListingMapCard } from './ListingMapCard';
import { ListingMapMarker } from './ListingMapMarker';
import { ListResult } from './ListResult';

const NONE: readonly SearchPool[] = [];

/** How much of the lowered sheet lies over the map. The notice about an empty list takes more. */
const collapsedHeightFor = (listingCount: number) => (listingCount > 0 ? 45 : 75);

export type MapListSearchProps = {
  /** Stands above the results, and scrolls with them. */
  children?: ReactNode;
  /** Stands in for the results while the sheet opens. */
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
  /** Counts all pages, also those not loaded yet. */
  total?: number;
  /** Asks for the next page. */
  onEnd(): void;
};

/** A list of favourites: its listings in a sheet, over a map of them. */
export function MapListSearch(props: MapListSearchProps) {
  const { children, loadingShape, fitToPins = false, listings = NONE, collection, ...results } = props;
  // The filters screen lies over the list while it counts, and the list has to keep its place for whoever
  // comes back.
  const loading = useIsScreenFocused() && results.loading;
  const sheet = useRef<SheetMoves>(null);
  const bottomSheetPosition = useSharedValue<number>(COLLAPSED);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const coveredMap = useCoveredMapStyle(bottomSheetPosition);
  const collapsedHeight = collapsedHeightFor(listings.length);

  const [selectedId, setSelectedId] = useState<string>();
  const selected = listings.find(({ id }) => id === selectedId);
  // Else the selection would come back together with the listing.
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
              listingCount={results.total ?? listings.length}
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

const AROUND_GUEST = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

type ListMapProps = {
  fitToPins: boolean;
  listings: readonly SearchPool[];
  selectedId?: string;
  setSelectedId(id?: string): void;
  collection: TrackedList;
  /** The sheet over it is lowered. */
  isUncovered: boolean;
  /** What the lowered sheet covers. */
  coveredHeight: number;
};

function ListMap({ isUncovered, ...map }: ListMapProps) {
  return useDeferredMap(isUncovered) ? <DrawnMap {...map} /> : <MapPlaceholder />;
}

function DrawnMap(props: Omit<ListMapProps, 'isUncovered'>) {
  const { fitToPins, listings, selectedId, setSelectedId, collection, coveredHeight } = props;
  const centre = searchCentre(useSearchStore((state) => state.cachedLocation));
  const pins = spreadPins(listings);
  const region =
    fitToPins && pins.length > 0
      ? calculateInitialRegion(pins.map((pin) => pin.listing))
      : { ...centre, ...AROUND_GUEST };
  const map = useMapAt(region);
  const isDragged = useRef(false);

  function settle() {
    if (isDragged.current) {
      SegmentService.client?.userMovedFavoriteListMap(getCollectionTrackAttributes(collection));
    }
    isDragged.current = false;
  }

  return (
    <MapView
      ref={map}
      testID="favorites-map"
      initialRegion={region}
      insets={{ top: 0, right: 0, bottom: coveredHeight, left: 0 }}
      showsUserLocation
      onPress={() => setSelectedId(undefined)}
      onPanDrag={() => {
        isDragged.current = true;
      }}
      onRegionChangeComplete={settle}
    >
      {pins.map(({ listing, coordinate }) => (
        <ListingMapMarker
          key={listing.id}
          listing={listing}
          coordinate={coordinate}
          selected={listing.id === selectedId}
          setSelected={setSelectedId}
        />
      ))}
    </MapView>
  );
}

/** Moves the map whenever the region is another one; the guest's own moves stay otherwise. */
function useMapAt(region: MapRegion) {
  const map = useRef<MapHandle>(null);
  const goThere = useEffectEvent(() => map.current?.animateToRegion(region));

  // biome-ignore lint/correctness/useExhaustiveDependencies: by its numbers, since each drawing makes a new object
  useEffect(
    () => goThere(),
    [region.latitude, region.longitude, region.latitudeDelta, region.longitudeDelta],
  );
  return map;
}

type SwipeHintProps = { listingCount: number; loading: boolean; height: number; onExpand(): void };

const NARROW_WINDOW = 360;
/** The strip over the map has a fixed height. */
const STEADY = { maxFontSizeMultiplier: 1.2 };

/** What the lowered sheet says of the list in it. */
function SwipeHint({ listingCount, loading, height, onExpand }: SwipeHintProps) {
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;

  return (
    <View {...openSheetProps(onExpand)} style={[styles.hint, { height }]}>
      {loading ? (
        <SkeletonLoader width="20%" height={12} style={styles.skeleton} />
      ) : listingCount > 0 ? (
        <Text {...STEADY} preset="caption" weight="semibold" color="secondary" style={styles.centred}>
          Swipe up to see {listingCount > 1 && 'all '}
          <Text preset="caption" weight="bold" color="blue">
            {pluralize('listing', listingCount, true)}
          </Text>
        </Text>
      ) : (
        <>
          <Text {...STEADY} weight="semibold" style={styles.centred}>
            {NOTHING_HERE}
          </Text>
          <Text
            {...STEADY}
            preset={isNarrow ? 'caption' : 'subheadline'}
            color="secondary"
            style={styles.centred}
          >
            {TRY_ELSEWHERE}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  hint: { paddingHorizontal: presets[3], paddingBottom: presets[1], justifyContent: 'center' },
  centred: { textAlign: 'center' },
  skeleton: { alignSelf: 'center', borderRadius: presets[2] },
});
