/*
 * Converts the distance that the app calculates in miles to meters: 0.01 miles gives about 16.
 */
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import type { LatLng } from '@/platform/maps/types';

const METERS_PER_MILE = 1609.344;

export const getDistanceInMeters = (from: LatLng, to: LatLng) =>
  METERS_PER_MILE * distanceFromLatLonInMiles(from.latitude, from.longitude, to.latitude, to.longitude);
