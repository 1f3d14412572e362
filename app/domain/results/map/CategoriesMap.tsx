import { colors, radius } from 'korvane';
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, MapMarker, MapPlaceholder, MapView } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useSearchStore } from '@/core/stores/searchStore';
import { getAveragePrice, getLatLongExtrema, getPriceExtrema } from '@/domain/pricing/listingStatistics';
import { COLLAPSED_SHEET_HEIGHT } from '@/domain/results/CategoriesProvider';
import { CategoriesSelectedListingCard } from '@/domain/results/card/CategoriesSelectedListingCard';
import { categoriesConstants } from '@/domain/search/categories/categoriesConstants';
import { useHasMapMoved } from '@/domain/search/default-search/mapStart';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { degreesFromMiles } from '@/domain/search/mapGeometry';
import { searchCentre } from '@/domain/search/searchPlace';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { LatLng, MapHandle, MapRegion } from '@/platform/maps/types';
import { createSearchFollower } from './createSearchFollower';
import { PricePin } from './PricePin';
import { spreadPins } from './spreadPins';
import { useDeferredMap } from './useDeferredMap';

const NO_PINS: SearchPool[] = [];
const UNDER_SHEET = { top: 0, right: 0, bottom: COLLAPSED_SHEET_HEIGHT, left: 0 };

/** How much of the usual stretch a map shows when it opens. */
const ZOOM_FACTORS = { zoomedIn: 0.2, default: 2, wide: 3 };

type ZoomPreset = keyof typeof ZOOM_FACTORS;

type CategoriesMapProps = {
  /** In the order of the results. */
  pins?: readonly SearchPool[];
  zoomPreset?: ZoomPreset;
  /** In place of the search's, which the map then leaves alone. */
  centre?: LatLng;
  /** The host's own place, which stands out from the prices and from where the phone is. */
  selectedLocation?: { lat?: number | null; lng?: number | null } | null;
  /** For a map under the results sheet: true once the sheet is lowered, which ends the wait for the map. */
  isUncovered?: boolean;
};

export function CategoriesMap({ zoomPreset = 'default', isUncovered, ...props }: CategoriesMapProps) {
  const isDrawn = useDeferredMap(isUncovered || zoomPreset === 'zoomedIn');

  if (!isDrawn) return <MapPlaceholder />;
  return <DrawnMap {...props} zoomPreset={zoomPreset} isUnderSheet={isUncovered !== undefined} />;
}

type DrawnMapProps = CategoriesMapProps & { zoomPreset: ZoomPreset; isUnderSheet: boolean };

function DrawnMap({ pins = NO_PINS, zoomPreset, centre, selectedLocation, isUnderSheet }: DrawnMapProps) {
  const { searchId } = useSearchAnalytics();
  const searchRegion = useSearchRegion(zoomPreset, centre);
  const { lat, lng } = selectedLocation ?? {};

  useEffect(() => {
    const [minPrice, maxPrice] = getPriceExtrema(pins);
    SegmentService.client?.mapLoaded({
      ...getLatLongExtrema(pins),
      numPinsDisplayed: pins.length,
      searchId: searchId.current,
      avgPrice: getAveragePrice(pins),
      maxPrice,
      minPrice,
    });
  }, [pins, searchId]);

  return (
    <View style={styles.fill}>
      <MapView
        {...searchRegion}
        testID="results-map"
        minZoomLevel={8.1}
        maxZoomLevel={13}
        insets={isUnderSheet ? UNDER_SHEET : undefined}
        showsUserLocation
        onPress={() => useListingSearchStore.getState().setSelectedListing(null)}
      >
        <ResultPins listings={pins} />
        {lat != null && lng != null && (
          <MapMarker coordinate={{ latitude: lat, longitude: lng }} label="Your place" zIndex={HOME_Z_INDEX}>
            <View style={styles.home}>
              <LagunexSvg icon="Homes" width={18} height={18} color={colors.white} />
            </View>
          </MapMarker>
        )}
      </MapView>
      <CategoriesSelectedListingCard />
    </View>
  );
}

/** Above the prices around it, and below a selected one. */
const HOME_Z_INDEX = 5000;

/**
 * The properties that tie a map to the search. One with a centre of its own neither follows the search nor moves it.
 */
function useSearchRegion(zoomPreset: ZoomPreset, ownCentre?: LatLng) {
  const { searchId } = useSearchAnalytics();
  const map = useRef<MapHandle>(null);
  const inputLatitude = useListingSearchStore((state) => state.searchInput?.input.latitude);
  const inputLongitude = useListingSearchStore((state) => state.searchInput?.input.longitude);
  const isMoved = useHasMapMoved() && !ownCentre;
  const cached = useSearchStore((state) => state.cachedLocation);

  const latitude = ownCentre?.latitude ?? inputLatitude ?? searchCentre(cached).latitude;
  const longitude = ownCentre?.longitude ?? inputLongitude ?? searchCentre(cached).longitude;
  const span = degreesFromMiles(categoriesConstants.defaultMapViewportMiles * ZOOM_FACTORS[zoomPreset]);
  const region: MapRegion = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };

  // The guest's moves leave the input where it was, and the pins lie around the cached location.
  const [initialRegion] = useState(isMoved ? { ...region, ...searchCentre(cached) } : region);
  const [follower] = useState(() =>
    createSearchFollower((target) => map.current?.animateToRegion(target), searchId),
  );

  // Once more after its layout, which a platform's first fit may have come too early for.
  useEffect(() => {
    follower.follow(initialRegion);
    return follower.cancelPending;
  }, [follower, initialRegion]);

  const before = useRef({ region, isMoved });
  useEffect(() => {
    const { region: formerRegion, isMoved: wasMoved } = before.current;
    before.current = { region, isMoved };
    if (wasMoved && !isMoved) follower.goTo(region);
    else if (region.latitude !== formerRegion.latitude || region.longitude !== formerRegion.longitude) {
      follower.follow(region);
    }
  });

  const { onPanDrag, onRegionChangeComplete } = follower;
  return { ref: map, initialRegion, ...(!ownCentre && { onPanDrag, onRegionChangeComplete }) };
}

type ResultPinProps = { listing: SearchPool; position: number; coordinate: LatLng };

/** Each pin watches the selection itself, so that a new one redraws two pins and not the map. */
function ResultPin({ listing, position, coordinate }: ResultPinProps) {
  const isSelected = useListingSearchStore((state) => state.selectedListing?.listing.id === listing.id);
  const select = () => useListingSearchStore.getState().setSelectedListing({ listing, position });
  return <PricePin listing={listing} coordinate={coordinate} isSelected={isSelected} onPress={select} />;
}

const SteadyPin = memo(
  ResultPin,
  (a, b) => a.listing === b.listing && a.position === b.position && isDeepEqual(a.coordinate, b.coordinate),
);

function ResultPins({ listings }: { listings: readonly SearchPool[] }) {
  return spreadPins(listings).map((pin) => <SteadyPin key={pin.listing.id} {...pin} />);
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  home: {
    padding: 7,
    borderRadius: radius.full,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors['dark-orange'],
  },
});
