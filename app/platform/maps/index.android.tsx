import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import NativeMap from 'react-native-maps';
import { isInBuild } from '@/platform/isInBuild.android';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { createFeatureList } from './createFeatureList';
import { Circle, FeatureListContext, Features, Marker } from './googleFeatures.android';
import { DEFAULT_MOVE_MS, type MapSettings, type Maps, type MapViewProps } from './types';

// The kit takes its key from the manifest and crashes the app without one, so only the build knows.
const hasKey = () => isInBuild('hasMapsKey');

function MapView({ tiles: _, renderNotice, ...props }: MapViewProps & MapSettings) {
  useEffect(() => {
    if (!hasKey()) logSwitchedOff('The map', 'Google Maps key');
  }, []);

  return hasKey() ? <GoogleMap {...props} /> : renderNotice('switched-off');
}

function GoogleMap({
  ref,
  initialRegion,
  minZoomLevel,
  maxZoomLevel,
  isStill = false,
  insets,
  showsUserLocation = false,
  customStyle,
  onPress,
  onPanDrag,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const region = useRef(initialRegion);
  const [list] = useState(createFeatureList);
  // Fitting a region into a map without a size throws.
  const [hasSize, setHasSize] = useState(false);
  const [opening, setOpening] = useState({ key: 0, region: initialRegion, isReady: false });

  // The fit that follows the start would undo an earlier drag, though it is reported as the person's move.
  const takesTouches = opening.isReady && !isStill;

  useImperativeHandle(ref, () => ({
    animateToRegion(target, durationMs = DEFAULT_MOVE_MS) {
      region.current = target;
      if (opening.isReady) map.current?.animateToRegion(target, durationMs);
    },
  }));

  useEffect(() => {
    if (opening.isReady) map.current?.animateToRegion(region.current, 0);
  }, [opening]);

  function handleReady() {
    if (!opening.isReady) return setOpening({ ...opening, isReady: true });
    // Back from under another screen, the kit restores the markers it had then, also those removed since.
    setOpening({ key: opening.key + 1, region: region.current, isReady: false });
  }

  return (
    <View
      style={[styles.fill, isStill && styles.still]}
      onLayout={({ nativeEvent: { layout } }) => {
        if (layout.width > 0 && layout.height > 0) setHasSize(true);
      }}
    >
      {hasSize && (
        <NativeMap
          key={opening.key}
          ref={map}
          style={styles.fill}
          initialRegion={opening.region}
          minZoomLevel={minZoomLevel}
          maxZoomLevel={maxZoomLevel}
          // Set between its layout and its start, the padding crashes the kit.
          mapPadding={opening.isReady ? insets : undefined}
          customMapStyle={customStyle}
          userInterfaceStyle="light"
          scrollEnabled={takesTouches}
          zoomEnabled={takesTouches}
          rotateEnabled={false}
          pitchEnabled={false}
          showsUserLocation={showsUserLocation}
          showsMyLocationButton={false}
          zoomControlEnabled={false}
          toolbarEnabled={false}
          moveOnMarkerPress={false}
          // A shop's label would swallow the press.
          poiClickEnabled={false}
          onMapReady={handleReady}
          onPress={() => onPress?.()}
          onPanDrag={onPanDrag && (() => onPanDrag())}
          onRegionChangeComplete={(shown, { isGesture = false }) => {
            if (isGesture) region.current = shown;
            onRegionChangeComplete?.(shown, { isGesture });
          }}
        >
          <Features list={list} />
        </NativeMap>
      )}
      <FeatureListContext value={list}>{children}</FeatureListContext>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  still: { pointerEvents: 'none' },
});

export const maps: Maps = { MapView, Marker, Circle };
