import { areaState } from '../data/areaState';
import type { User } from '../data/User';
import type { World } from '../data/World';

interface RecordedKey {
  hostId: number;
  key: string;
  /** Absent where it counts for the host, whichever listing is open. */
  listingId?: number;
  value?: string | null;
}

/** What hosts have acted on. */
const recordedKeysOf = areaState((): RecordedKey[] => []);

export const HOST_GUIDE_KEY = 'host_guide.read';

/** The latest value of a key takes the place of an earlier one. */
export function recordKey(world: World, recorded: RecordedKey): void {
  const known = recordedKeysOf(world);
  const index = known.findIndex(
    ({ hostId, key, listingId }) =>
      hostId === recorded.hostId && key === recorded.key && listingId === recorded.listingId,
  );
  known.splice(index < 0 ? known.length : index, 1, recorded);
}

/** Without a listing, any of the host's will do. */
export const isRecorded = (world: World, { id }: User, wanted: string, ofListing?: number) =>
  recordedKeysOf(world).some(
    ({ hostId, key, listingId }) =>
      hostId === id &&
      key === wanted &&
      (listingId === undefined || ofListing === undefined || listingId === ofListing),
  );
