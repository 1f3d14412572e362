import type { SearchPool } from '@/domain/search/SearchPool';
import type { LatLng } from '@/platform/maps/types';

/** About a pin's size at the closest zoom, in degrees. */
const STEP = { latitude: 0.004, longitude: 0.007 };
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

type Placed = Pick<SearchPool, 'latitude_rounded' | 'longitude_rounded'>;

/**
 * Where each listing's pin stands. Rounding puts neighbours on one spot, where only the top one could be pressed:
 * the later ones go around the first in a spiral. A further page moves no pin that stands already.
 */
export function spreadPins<Listing extends Placed>(listings: readonly Listing[]) {
  const taken = new Map<string, number>();

  return listings.map((listing): { listing: Listing; coordinate: LatLng } => {
    const { latitude_rounded: latitude, longitude_rounded: longitude } = listing;
    const spot = `${latitude} ${longitude}`;
    const earlier = taken.get(spot) ?? 0;
    taken.set(spot, earlier + 1);

    const reach = Math.sqrt(earlier);
    const angle = (earlier - 1) * GOLDEN_ANGLE;
    const coordinate = {
      latitude: latitude + STEP.latitude * reach * Math.cos(angle),
      longitude: longitude + STEP.longitude * reach * Math.sin(angle),
    };
    return { listing, coordinate };
  });
}
