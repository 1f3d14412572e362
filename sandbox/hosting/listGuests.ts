import { planRest } from '../booking/planRefund';
import { type Booking, endOfStay, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { bookingsOfHost, listingsOfHost, userById } from '../data/lookups';
import { type GuestPass, type HostPass, isRunning } from '../data/Pass';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { hostPassById } from '../passes/heldPasses';
import { monthsPaid } from '../passes/purchaseHistory';

/** Somebody who has paid for one of a host's spaces, or holds a pass for one. */
export interface HostGuest {
  user: User;
  /** The stays that have happened, latest first. */
  visits: Booking[];
  /** On passes, on stays and on what they cancelled too late, credits included, less what was given back. */
  spent: Cents;
  /** One that can be used now. */
  pass: HostPass | undefined;
}

/** In no order. A request or an inquiry makes nobody a guest. */
export function listGuests(world: World, hostId: number, now: Date): HostGuest[] {
  const paid = bookingsOfHost(world, hostId).filter(
    (booking) => isPaid(booking) || booking.cancellation?.isForfeited,
  );
  const listingIds = new Set(listingsOfHost(world, hostId).map(({ id }) => id));
  const passes = world.guestPasses.filter(({ passId }) =>
    listingIds.has(hostPassById(world, passId).listingId),
  );
  const guestIds = new Set([...paid, ...passes].map(({ guestId }) => guestId));

  return [...guestIds].map((id) => {
    const isOwn = ({ guestId }: { guestId: number }) => guestId === id;
    const over = paid.filter(
      (booking) => isOwn(booking) && (booking.cancellation || endOfStay(booking) <= now),
    );
    const visits = over.filter(isPaid).sort((a, b) => b.start.getTime() - a.start.getTime());
    const ownPasses = passes.filter(isOwn);
    const held = ownPasses.find((pass) => isRunning(pass, now));
    return {
      user: userById(world, id),
      visits,
      spent: sum(over.map(costOf)) + sum(ownPasses.flatMap(paymentsFor)),
      pass: held && hostPassById(world, held.passId),
    };
  });
}

const sum = (amounts: Cents[]) => amounts.reduce((total, amount) => total + amount, 0);

/** What could still be given back is what it has cost. */
function costOf(booking: Booking): Cents {
  const { money, credits } = planRest(booking);
  return booking.refund ? 0 : money + credits;
}

const paymentsFor = (guestPass: GuestPass): Cents[] =>
  monthsPaid(guestPass)
    .filter(({ cancellation }) => !cancellation?.isRefunded)
    .map(({ paid, creditsUsed }) => paid + creditsUsed);
