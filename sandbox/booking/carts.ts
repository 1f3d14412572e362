import { areaState } from '../data/areaState';

/** A checkout that a guest has opened. It ends with a booking, or is left behind. */
interface Cart {
  id: number;
  guestId: number;
  listingId: number;
  startedAt: Date;
}

export const cartsOf = areaState((): Cart[] => []);
