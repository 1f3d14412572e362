import { refuse } from '../context';
import { isInTime, isOffered, type Listing, titleOf } from '../data/Listing';

interface Terms {
  /** Those that the guest has already, or was offered. */
  promised?: readonly number[];
  /** When the visit starts, for guests. Hosts know themselves what they can still prepare. */
  start?: Date;
  now: Date;
}

/** The paid ones of the extras that somebody has chosen. Refuses what can't be had. */
export function readExtras(
  ids: readonly (number | string)[],
  { amenities }: Listing,
  { promised = [], start, now }: Terms,
): number[] {
  return [...new Set(ids.map(Number))].filter((id) => {
    if (promised.includes(id)) return true;
    const extra = amenities.find((offer) => offer.id === id && isOffered(offer));
    if (!extra) return refuse('One of the extras is no longer offered. Please check them again.');
    if (start && !isInTime(extra, start, now))
      refuse(`It is too late to add “${titleOf(extra)}”: the host needs more notice.`);
    return extra.price > 0;
  });
}
