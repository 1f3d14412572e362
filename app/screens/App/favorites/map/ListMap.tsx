/*
 * Shows the listings of a favorite list as pins on a map that lies under a sheet. Drawing is
 * deferred, with a placeholder until the hook allows it. The region is derived from the pins or
 * from the searched place, and the map moves only when its numbers change. A press on a marker
 * selects its listing, a press on the bare map clears the selection, and moves made by hand are
 * reported.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { MapPlaceholder, MapView } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useSearchStore } from '@/core/stores/searchStore';
import { getCollectionTrackAttributes, type TrackedList } from '@/domain/favorites/favoriteTracking';
import { spreadPins } from '@/domain/results/map/spreadPins';
import { useDeferredMap } from '@/domain/results/map/useDeferredMap';
import type { SearchPool } from '@/domain/search/SearchPool';
import { searchCentre } from '@/domain/search/searchPlace';
import type { MapHandle, MapRegion } from '@/platform/maps/types';
import { calculateInitialRegion } from './calculateInitialRegion';
import { ListingMapMarker } from './ListingMapMarker';

/**
 * The span in degrees around the searched place, used when the region is not fitted to pins.
 */
const AROUND_GUEST = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

type Props = {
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

export function ListMap({ isUncovered, ...map }: Props) {
  // The map's own hooks live in the inner component, so none of them run while the placeholder is
  // shown.
  return useDeferredMap(isUncovered) ? <DrawnMap {...map} /> : <MapPlaceholder />;
}

function DrawnMap(props: Omit<Props, 'isUncovered'>) {
  const { fitToPins, listings, selectedId, setSelectedId, collection, coveredHeight } = props;
  const centre = searchCentre(useSearchStore((state) => state.cachedLocation));
  const pins = spreadPins(listings);
  // Without pins there is nothing to fit, so even then the map falls back to the searched place.
  const region =
    fitToPins && pins.length > 0
      ? calculateInitialRegion(pins.map((pin) => pin.listing))
      : { ...centre, ...AROUND_GUEST };
  const map = useMapAt(region);
  // A ref and not state, since a drag changes nothing that is drawn.
  const isDragged = useRef(false);

  function settle() {
    // The map also settles after moves made by code, such as the animation to a new region. Only a
    // drag since the last settling is reported.
    if (isDragged.current) {
      SegmentService.client?.userMovedFavoriteListMap(getCollectionTrackAttributes(collection));
    }
    // Cleared after each settling, so that one drag is not reported again with the next move.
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
  // Takes the newest region when the effect runs, without making the region object itself a reason
  // to run.
  const goThere = useEffectEvent(() => map.current?.animateToRegion(region));

  // biome-ignore lint/correctness/useExhaustiveDependencies: by its numbers, since each drawing makes a new object
  useEffect(
    () => goThere(),
    [region.latitude, region.longitude, region.latitudeDelta, region.longitudeDelta],
  );
  // The caller must pass this ref to the map; until then a move is skipped.
  return map;
}
