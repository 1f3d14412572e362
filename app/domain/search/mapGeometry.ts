import { Dimensions } from 'react-native';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import type { LatLng, MapRegion } from '@/platform/maps/types';

/** For latitude and longitude alike: spans and search distances are converted as if the earth were flat. */
export const MILES_PER_DEGREE = 54.6;
/** A map's centre that moved by less has not moved. */
export const MAP_CENTER_DRIFT_EPSILON_DEGREES = 0.00025;

const DEFAULT_RADIUS_MILES = 25;
const NUDGE_DEGREES = 0.001;
const TILE_SIZE = 256;

type BoundingBox = {
  top_left_latitude: number;
  top_left_longitude: number;
  bottom_right_latitude: number;
  bottom_right_longitude: number;
};

export const degreesFromMiles = (miles: number) => miles / MILES_PER_DEGREE;

export const milesFromDegrees = (degrees: number) => degrees * MILES_PER_DEGREE;

export const areLatLngClose = (a: LatLng, b: LatLng, epsilon = 0.00005) =>
  Math.abs(a.latitude - b.latitude) < epsilon && Math.abs(a.longitude - b.longitude) < epsilon;

/** A map never ends exactly on the region that it was asked for. */
export function regionsNearlyEqual(a: MapRegion, b: MapRegion) {
  const tolerance = 0.08 * Math.max(a.longitudeDelta, b.longitudeDelta, 0.0001);
  return (
    areLatLngClose(a, b, 0.00015) &&
    Math.abs(a.latitudeDelta - b.latitudeDelta) < tolerance &&
    Math.abs(a.longitudeDelta - b.longitudeDelta) < tolerance
  );
}

export function mapRegionFromCenter<Center extends LatLng>(center: Center, miles = DEFAULT_RADIUS_MILES) {
  const span = degreesFromMiles(2 * miles);
  return { ...center, latitudeDelta: span, longitudeDelta: span };
}

export function boundingBoxFromCenter({ latitude, longitude }: LatLng, miles = DEFAULT_RADIUS_MILES) {
  const reach = degreesFromMiles(miles);
  return getBoundingBox({
    northEast: { latitude: latitude + reach, longitude: longitude + reach },
    southWest: { latitude: latitude - reach, longitude: longitude - reach },
  });
}

export function getBoundingBox({
  northEast,
  southWest,
}: {
  northEast: LatLng;
  southWest: LatLng;
}): BoundingBox {
  return {
    top_left_latitude: northEast.latitude,
    top_left_longitude: southWest.longitude,
    bottom_right_latitude: southWest.latitude,
    bottom_right_longitude: northEast.longitude,
  };
}

export const getCenter = (box: BoundingBox): LatLng => ({
  latitude: (box.top_left_latitude + box.bottom_right_latitude) / 2,
  longitude: (box.top_left_longitude + box.bottom_right_longitude) / 2,
});

const widthOf = (box: BoundingBox) => box.bottom_right_longitude - box.top_left_longitude;

/** The zoom level at which the box is as wide as the window; Infinity for a box without a width. */
export function getZoom(box: BoundingBox) {
  const span = widthOf(box) < 0 ? widthOf(box) + 360 : widthOf(box);
  return Math.round(Math.log2((Dimensions.get('window').width * 360) / span / TILE_SIZE));
}

export const radiusFromBoundingBox = (box?: BoundingBox | null) =>
  box ? Math.round(milesFromDegrees(widthOf(box)) / 2) : DEFAULT_RADIUS_MILES;

/** In miles, along the globe. */
export const distanceBetween = (a: LatLng, b: LatLng) =>
  distanceFromLatLonInMiles(a.latitude, a.longitude, b.latitude, b.longitude);

/** Moves each marker whose spot is taken a little, in a random direction. */
export function nudgeMarkers<Marker extends { latitude_rounded: number; longitude_rounded: number }>(
  markers: readonly Marker[],
): Marker[] {
  const taken = new Set<string>();
  const nudge = (degrees: number) => degrees + (Math.random() < 0.5 ? -NUDGE_DEGREES : NUDGE_DEGREES);

  return markers.map((marker) => {
    const { latitude_rounded, longitude_rounded } = marker;
    const spot = `${latitude_rounded}-${longitude_rounded}`;
    if (taken.has(spot)) {
      return {
        ...marker,
        latitude_rounded: nudge(latitude_rounded),
        longitude_rounded: nudge(longitude_rounded),
      };
    }
    taken.add(spot);
    return marker;
  });
}
