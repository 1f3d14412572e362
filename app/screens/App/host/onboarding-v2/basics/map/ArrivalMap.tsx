import { colors, IconButton, presets, radius } from 'korvane';
import { type ComponentProps, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MapView } from '@/components';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { MapAddressInput } from '@/domain/listing-location/MapAddressInput';
import { MARKER_SIZE, MapLocationMarker } from '@/domain/listing-location/MapLocationMarker';
import type { LatLng, MapHandle, MapRegion } from '@/platform/maps/types';
import { MapDragLabel } from './MapDragLabel';
import { MapZoomControls } from './MapZoomControls';

/** A shorter move isn't looked up as a new address. */
const LEAST_METERS = 10;
/** Below this height, the label is narrowed to fit between the buttons. */
const LOW_MAP_HEIGHT = 400;
/** In degrees: shows a few houses, so that the host can find the right door. */
const CLOSE_DELTA = 0.004;
const MOVE_MS = 300;

type ArrivalMapProps = {
  /** The pin's place. The map moves along with it. */
  region: MapRegion & { address?: string };
  isDragging: boolean;
  onDragChange(isDragging: boolean): void;
  /** Resolves to whether the new place has an address. If not, the map moves back. */
  onMove(point: LatLng): Promise<boolean>;
  field: ComponentProps<typeof MapAddressInput>;
  /** Absent in the full-screen map. */
  onExpand?(): void;
};

/** A map that the host drags under a fixed pin, to mark where guests arrive. */
export function ArrivalMap({ region, isDragging, onDragChange, onMove, field, onExpand }: ArrivalMapProps) {
  const { latitude, longitude, address } = region;
  const insets = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const [initialRegion] = useState(() => (address ? closeTo(region) : region));
  const shown = useRef<MapRegion>(initialRegion);
  const lookups = useRef(0);
  const isLarge = !onExpand;
  // Without an API key, `MapView` shows a notice and sets no ref. There is nothing to move then.
  const [hasMap, setHasMap] = useState(true);
  useLayoutEffect(() => setHasMap(map.current !== null), []);
  const [isLow, setIsLow] = useState(false);

  const follow = useEffectEvent((point: LatLng) => {
    if (getDistanceInMeters(shown.current, point) > 1) moveTo(closeTo({ ...shown.current, ...point }));
  });
  useEffect(() => follow({ latitude, longitude }), [latitude, longitude]);

  function moveTo(target: MapRegion) {
    shown.current = target;
    map.current?.animateToRegion(target, MOVE_MS);
  }

  function zoom(factor: number) {
    const { latitudeDelta, longitudeDelta, ...centre } = shown.current;
    moveTo({
      ...centre,
      latitudeDelta: Math.min(latitudeDelta * factor, 90),
      longitudeDelta: Math.min(longitudeDelta * factor, 180),
    });
  }

  async function settle(reached: MapRegion, isGesture: boolean) {
    onDragChange(false);
    shown.current = reached;
    const isNudge = getDistanceInMeters(region, reached) < LEAST_METERS;
    // A short move during a lookup means that the host has dragged the map back, so it has to be looked up as well.
    if (!isGesture || (isNudge && lookups.current === 0)) return;
    lookups.current += 1;
    const isFound = await onMove(reached);
    lookups.current -= 1;
    if (!isFound) moveTo({ ...shown.current, latitude, longitude });
  }

  return (
    <View
      onLayout={({ nativeEvent }) => setIsLow(nativeEvent.layout.height < LOW_MAP_HEIGHT)}
      style={[styles.panel, !isLarge && styles.card]}
    >
      <MapView
        ref={map}
        initialRegion={initialRegion}
        minZoomLevel={0}
        maxZoomLevel={20}
        onPanDrag={() => onDragChange(true)}
        onRegionChangeComplete={(reached, { isGesture }) => settle(reached, isGesture)}
      />
      {hasMap && (
        <>
          <View style={styles.centre}>
            <MapLocationMarker iconName="Homes" />
            <View style={[styles.label, isLow && styles.narrow]}>
              <MapDragLabel visible={!isDragging} />
            </View>
          </View>
          <MapZoomControls
            onZoomIn={() => zoom(0.5)}
            onZoomOut={() => zoom(2)}
            style={[styles.zoom, isLarge && { bottom: insets.bottom + 80 }]}
          />
          {onExpand && (
            <View style={styles.expand}>
              <IconButton
                icon="arrows-out-cardinal"
                accessibilityLabel="Open the large map"
                variant="tertiary"
                size="lg"
                shadow
                onPress={onExpand}
              />
            </View>
          )}
        </>
      )}
      <MapAddressInput {...field} style={[styles.over, isLarge && { marginTop: insets.top + presets[2] }]} />
    </View>
  );
}

function closeTo(region: MapRegion): MapRegion {
  const { latitudeDelta, longitudeDelta } = region;
  return {
    ...region,
    latitudeDelta: Math.min(latitudeDelta, CLOSE_DELTA),
    longitudeDelta: Math.min(longitudeDelta, CLOSE_DELTA),
  };
}

const METERS_PER_MILE = 1609.344;

const getDistanceInMeters = (from: LatLng, to: LatLng) =>
  METERS_PER_MILE * distanceFromLatLonInMiles(from.latitude, from.longitude, to.latitude, to.longitude);

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: colors['map-land'] },
  card: { overflow: 'hidden', marginTop: presets[2], marginBottom: presets[3], borderRadius: radius.xl },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  label: {
    position: 'absolute',
    top: '50%',
    left: 0,
    right: 0,
    alignItems: 'center',
    marginTop: MARKER_SIZE / 2 + presets[2],
  },
  narrow: { paddingHorizontal: 72 },
  zoom: { position: 'absolute', left: presets[3], bottom: presets[3] },
  expand: { position: 'absolute', right: presets[3], bottom: presets[3] },
  over: { ...StyleSheet.absoluteFill, margin: presets[3] },
});
