/*
 * Keeps a host's favorites and notes on guests in a map that belongs to the world, filled at first
 * for the demo host. Reading an unknown pair gives a blank entry without storing it; a change is
 * laid over what reading gives, so fields left out keep their value.
 */
import { areaState } from '../data/areaState';
import { demoUser } from '../data/lookups';
import type { World } from '../data/World';
import { listGuests } from './listGuests';

/** What a host keeps about one guest, for nobody else to read. */
interface GuestEntry {
  isFavorite: boolean;
  note: string | null;
}

/**
 * The space keeps pairs apart: 1 and 23 give "1 23", while 12 and 3 give "12 3".
 */
const keyOf = (hostId: number, guestId: number) => `${hostId} ${guestId}`;

/** The demo host has taken to the two who come most often. */
const entriesOf = areaState((world) => {
  const hostId = demoUser(world, 'host').id;
  // Visits count up to the world's creation, so the choice does not depend on when this runs.
  const [first, second] = listGuests(world, hostId, world.createdAt).sort(
    (a, b) => b.visits.length - a.visits.length,
  );
  const entries = new Map<string, GuestEntry>();
  if (first) {
    const note = 'Brings their own paddles. Always leaves the court tidier than they found it.';
    entries.set(keyOf(hostId, first.user.id), { isFavorite: true, note });
  }
  if (second) entries.set(keyOf(hostId, second.user.id), { isFavorite: true, note: null });
  return entries;
});

export const readGuestEntry = (world: World, hostId: number, guestId: number): GuestEntry =>
  entriesOf(world).get(keyOf(hostId, guestId)) ?? { isFavorite: false, note: null };

export function changeGuestEntry(
  world: World,
  hostId: number,
  guestId: number,
  change: Partial<GuestEntry>,
): void {
  entriesOf(world).set(keyOf(hostId, guestId), { ...readGuestEntry(world, hostId, guestId), ...change });
}
