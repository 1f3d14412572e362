import type { Context } from '../context';
import { isOpenOn } from '../data/availability';
import { type Listing, takesBookings } from '../data/Listing';
import { type GuestPass, isRunning } from '../data/Pass';
import { dayIn } from '../data/time';
import type { World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { listingOfPass } from './heldPasses';
import { ANY_DAY } from './passKinds';

/** As `dayIn` counts. It opens again on the last one. */
interface Closure {
  from: number;
  to: number;
}

/** A pause can last a year, and meet the end of a season. */
const DAYS_AHEAD = 2 * 366;

/** When a space is off season from today on, whichever of its settings says so. */
function closuresOf({ availability, timeZone }: Listing, now: Date): Closure[] {
  const today = dayIn(timeZone, now);
  const closures: Closure[] = [];
  for (let day = today; day < today + DAYS_AHEAD; day++) {
    if (isOpenOn({ ...availability, days: ANY_DAY }, day)) continue;
    const last = closures.at(-1);
    if (last?.to === day) last.to = day + 1;
    else closures.push({ from: day, to: day + 1 });
  }
  return closures;
}

const without = (closures: Closure[], others: Closure[]) =>
  closures.filter(({ from, to }) => !others.some((other) => other.from === from && other.to === to));

/** Lets a host save when their space is open, and tells those who have paid for days on which it closes, or no longer does. */
export function tellingMembers(
  listing: Listing,
  { world, now }: Pick<Context, 'now' | 'world'>,
  save: () => void,
): void {
  const at = now();
  const before = closuresOf(listing, at);
  save();
  // Without its listing, no pass can be used anyway.
  if (!takesBookings(listing)) return;
  const after = closuresOf(listing, at);
  for (const held of world.guestPasses) {
    if (!isRunning(held, at) || listingOfPass(world, held) !== listing) continue;
    const isPaidFor = ({ from }: Closure) => from <= dayIn(listing.timeZone, held.end);
    const closed = without(after, before).find(isPaidFor);
    if (closed) tellOfPass(world, held, { kind: 'SpaceCloses', by: 'host', at, closed });
    else if (without(before, after).some(isPaidFor))
      tellOfPass(world, held, { kind: 'SpaceStaysOpen', by: 'host', at });
  }
}

/** For a month that has just been paid. What reaches into the one before it was told then. */
export function tellOfClosure(world: World, held: GuestPass, at: Date): void {
  const listing = listingOfPass(world, held);
  const [today, end] = [at, held.end].map((instant) => dayIn(listing.timeZone, instant)) as [number, number];
  const closed = closuresOf(listing, at).find(({ from }) => from > today && from <= end);
  if (closed) tellOfPass(world, held, { kind: 'SpaceCloses', by: 'host', at, closed });
}
