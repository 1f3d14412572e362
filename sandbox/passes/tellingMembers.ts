import type { Context } from '../context';
import { isOpenOn } from '../data/availability';
import { type Listing, takesBookings } from '../data/Listing';
import { type GuestPass, isRunning } from '../data/Pass';
import { dayIn } from '../data/time';
import { tellOfPass } from '../messages/systemMessages';
import { listingOfPass } from './heldPasses';
import { ANY_DAY } from './passKinds';
import { monthEnd } from './passSeason';
import { isLastMonth } from './renewPass';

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

/** Lets a host save when their space is open, and tells members of the days on which it closes, or no longer does. */
export function tellingMembers(
  listing: Listing,
  { world, now }: Pick<Context, 'now' | 'world'>,
  save: () => void,
): void {
  const at = now();
  const members = world.guestPasses.filter(
    (held) => isRunning(held, at) && listingOfPass(world, held) === listing,
  );
  /** The last day that they have paid for, or are charged for next without being asked. */
  const lastDayOf = (held: GuestPass) => {
    const goesOn = held.autoRenew && !isLastMonth(world, held);
    return dayIn(listing.timeZone, goesOn ? monthEnd(listing, held.end) : held.end);
  };
  const before = closuresOf(listing, at);
  const formerLastDays = new Map(members.map((held) => [held, lastDayOf(held)]));
  save();
  // Without its listing, no pass can be used anyway.
  if (!takesBookings(listing)) return;
  const after = closuresOf(listing, at);
  for (const held of members) {
    const lastDay = lastDayOf(held);
    const knownUntil = Math.min(lastDay, formerLastDays.get(held) ?? lastDay);
    const closed = without(after, before).find(({ from }) => from <= lastDay);
    if (closed) tellOfPass(world, held, { kind: 'SpaceCloses', by: 'host', at, closed });
    else if (without(before, after).some(({ from }) => from <= knownUntil))
      tellOfPass(world, held, { kind: 'SpaceStaysOpen', by: 'host', at });
  }
}
