import type { ComponentType, ReactNode, Ref } from 'react';

export type LatLng = { latitude: number; longitude: number };

/** A centre and the spans around it, in degrees. A map shows at least this much, as far as its zoom allows. */
export type MapRegion = LatLng & { latitudeDelta: number; longitudeDelta: number };

export type MapInsets = { top: number; right: number; bottom: number; left: number };

export type MapHandle = {
  /** Without a duration of its own it takes half a second; 0 jumps. A map that is not drawn yet opens there. */
  animateToRegion(region: MapRegion, durationMs?: number): void;
};

export const DEFAULT_MOVE_MS = 500;

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /** Read once, like the zoom levels and `isStill`. */
  initialRegion: MapRegion;
  minZoomLevel?: number;
  maxZoomLevel?: number;
  /** A picture: it takes no touches, and only `animateToRegion` moves it. */
  isStill?: boolean;
  /** What covers the map's edges. Regions and the provider's credit keep within the rest. */
  insets?: MapInsets;
  /** Only where the permission was given already: a map never asks. */
  showsUserLocation?: boolean;
  /** Google's styling rules. The browser's tiles come drawn. */
  customStyle?: { featureType?: string; elementType?: string; stylers: object[] }[];
  /** A press beside the markers. */
  onPress?(): void;
  /** Many times during a drag. */
  onPanDrag?(): void;
  /** The map came to rest. Its first layout and its own moves are no gesture. */
  onRegionChangeComplete?(region: MapRegion, details: { isGesture: boolean }): void;
  /** Markers and circles only. */
  children?: ReactNode;
};

export type MapAbsence = 'switched-off' | 'failed';

export type MapSettings = {
  /** The browser's tiles. The address holds {z}, {x} and {y}. */
  tiles: { url: string; credit: string };
  /** Stands in the map's place. After "failed" the map keeps trying. */
  renderNotice(reason: MapAbsence): ReactNode;
};

export type MapMarkerProps = {
  coordinate: LatLng;
  label?: string;
  isSelected?: boolean;
  zIndex?: number;
  testID?: string;
  /** Neither moves the map nor counts as a press on it. */
  onPress?(): void;
  /**
   * Centred on the coordinate. The phone shows a picture of it, taken anew whenever this element changes: so no
   * animation and no state inside, and padding around a shadow.
   */
  children: ReactNode;
};

export type MapCircleProps = { center: LatLng; radiusMeters: number; fillColor: string };

export type Maps = {
  /** Fills its parent. It neither rotates nor tilts. */
  MapView: ComponentType<MapViewProps & MapSettings>;
  Marker: ComponentType<MapMarkerProps>;
  Circle: ComponentType<MapCircleProps>;
};
