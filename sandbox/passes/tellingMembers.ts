import type { Context } from '../context';
import { isOpenOn } from '../data/availability';
import { type Listing, takesBookings } from '../data/Listing';
import { type GuestPass, isRunning } from '../data/Pass';
import { dayIn } from '../data/time';
import type { World } from '../data/World';
import { tellOfPass } from '../messages/systemMessages';
import { listingOfPass } from './heldPasses';
import { ANY_DAY } from './passKinds';
import { monthEnd } from './passSeason';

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

/** Those that reach into what each member has paid for, or is charged for next without being asked. */
function closuresForMembers(world: World, listing: Listing, now: Date): Map<GuestPass, Closure[]> {
  const closures = closuresOf(listing, now);
  const members = world.guestPasses.filter(
    (held) => isRunning(held, now) && listingOfPass(world, held) === listing,
  );
  return new Map(
    members.map((held) => {
      const end = dayIn(listing.timeZone, held.autoRenew ? monthEnd(listing, held.end) : held.end);
      return [held, closures.filter(({ from }) => from <= end)];
    }),
  );
}

const without = (closures: Closure[], others: Closure[] = []) =>
  closures.filter(({ from, to }) => !others.some((other) => other.from === from && other.to === to));

/** Lets a host save when their space is open, and tells members of the days on which it closes, or no longer does. */
export function tellingMembers(
  listing: Listing,
  { world, now }: Pick<Context, 'now' | 'world'>,
  save: () => void,
): void {
  const at = now();
  const before = closuresForMembers(world, listing, at);
  save();
  // Without its listing, no pass can be used anyway.
  if (!takesBookings(listing)) return;
  for (const [held, closures] of closuresForMembers(world, listing, at)) {
    const former = before.get(held) ?? [];
    const [closed] = without(closures, former);
    if (closed) tellOfPass(world, held, { kind: 'SpaceCloses', by: 'host', at, closed });
    else if (without(former, closures).length > 0)
      tellOfPass(world, held, { kind: 'SpaceStaysOpen', by: 'host', at });
  }
}
