import { colors, radius } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, MapMarker, MapPlaceholder, MapView } from '@/components';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAveragePrice, getLatLongExtrema, getPriceExtrema } from '@/domain/pricing/listingStatistics';
import { COLLAPSED_SHEET_HEIGHT } from '@/domain/results/CategoriesProvider';
import { CategoriesSelectedListingCard } from '@/domain/results/card/CategoriesSelectedListingCard';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchPool } from '@/domain/search/SearchPool';
import type { LatLng } from '@/platform/maps/types';
import { ResultPins } from './ResultPins';
import { useDeferredMap } from './useDeferredMap';
import { useSearchRegion, type ZoomPreset } from './useSearchRegion';

const NO_PINS: SearchPool[] = [];
const UNDER_SHEET = { top: 0, right: 0, bottom: COLLAPSED_SHEET_HEIGHT, left: 0 };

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
