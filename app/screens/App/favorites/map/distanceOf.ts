import { useAppStore } from '@/core/stores/appStore';
import { calculateDistanceFromPoint } from '@/domain/listings/calculateDistanceFromPoint';
import type { SearchPool } from '@/domain/search-records/SearchPool';

/** In miles. The server tells a distance only with a search, and the cache keeps that one. */
export const distanceOf = ({ latitude_rounded: lat, longitude_rounded: lng }: SearchPool) =>
  calculateDistanceFromPoint({ lat, lng });

/** For what is drawn: it follows the person. */
export const useDistanceOf = (listing: SearchPool | undefined) =>
  useAppStore(() => (listing ? distanceOf(listing) : 0));
