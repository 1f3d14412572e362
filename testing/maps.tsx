import { useEffect, useImperativeHandle } from 'react';
import { Pressable, View } from 'react-native';
import type { MapCircleProps, MapMarkerProps, MapRegion, Maps, MapViewProps } from '@/platform/maps/types';

/** The regions that maps were told to move to. */
export const mapMoves = jest.fn<void, [region: MapRegion, durationMs?: number]>();
/** The label of each marker that was drawn, or drawn again. */
export const markerDrawings = jest.fn<void, [label?: string]>();

/**
 * Stands in for the maps, which need a browser or a phone. A test plays the person on the view "map":
 * `fireEvent(map, 'regionChangeComplete', region, { isGesture: true })`, and likewise "panDrag" and "press".
 */
function MapView({ ref, ...props }: MapViewProps) {
  useImperativeHandle(ref, () => ({ animateToRegion: mapMoves }));
  return <View testID="map" {...props} />;
}

function Marker({ label, isSelected, onPress, ...props }: MapMarkerProps) {
  useEffect(() => void markerDrawings(label));
  return (
    <Pressable
      role={onPress ? 'button' : 'img'}
      aria-label={label}
      aria-selected={isSelected}
      onPress={() => onPress?.()}
      {...props}
    />
  );
}

const Circle = (props: MapCircleProps) => <View testID="map-circle" {...(props as object)} />;

export const maps: Maps = { MapView, Marker, Circle };
