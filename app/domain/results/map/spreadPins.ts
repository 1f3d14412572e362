import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { LatLng } from '@/platform/maps/types';

/** A pin's height at the closest zoom. */
const CELL_DEGREES = 0.004;
/** Pins are this much wider than high. */
const STRETCH = 1.75;
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

const cellOf = ({ latitude, longitude }: LatLng) =>
  `${Math.round(latitude / CELL_DEGREES)} ${Math.round(longitude / CELL_DEGREES)}`;

function onSpiral({ latitude_rounded, longitude_rounded }: SearchPool, step: number): LatLng {
  const reach = CELL_DEGREES * Math.sqrt(step);
  const angle = (step - 1) * GOLDEN_ANGLE;
  return {
    latitude: latitude_rounded + reach * Math.cos(angle),
    longitude: longitude_rounded + reach * Math.sin(angle) * STRETCH,
  };
}

/**
 * Where each listing's pin stands. Rounding puts neighbours on one spot, where only the top one could be pressed,
 * so a later one takes the nearest free place. A further page moves no pin that stands already.
 */
export function spreadPins(listings: readonly SearchPool[]) {
  const taken = new Set<string>();

  return listings.flatMap((listing, position) => {
    // A position that is no number would never find a free place, and no map takes it.
    if (!Number.isFinite(listing.latitude_rounded) || !Number.isFinite(listing.longitude_rounded)) return [];
    let coordinate = onSpiral(listing, 0);
    for (let step = 1; taken.has(cellOf(coordinate)); step++) coordinate = onSpiral(listing, step);
    taken.add(cellOf(coordinate));
    return { listing, position, coordinate };
  });
}
