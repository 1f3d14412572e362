import { type Booking, endOfStay, isPaid } from '../data/Booking';
import type { Cents } from '../data/countries';
import { bookingsOfHost, listingsOfHost, userById } from '../data/lookups';
import { type GuestPass, type HostPass, isRunning } from '../data/Pass';
import type { User } from '../data/User';
import type { World } from '../data/World';
import { hostPassById } from '../passes/guestPassFor';
import { monthsPaid } from '../passes/purchaseHistory';

/** Somebody who has booked one of a host's spaces, or holds a pass for one. */
export interface HostGuest {
  user: User;
  /** The stays that have happened, latest first. */
  visits: Booking[];
  /** On stays and passes, credits included, less what was given back. */
  spent: Cents;
  /** One that can be used now. */
  pass: HostPass | undefined;
}

/** In no order. A request or an inquiry makes nobody a guest. */
export function listGuests(world: World, hostId: number, now: Date): HostGuest[] {
  const stays = bookingsOfHost(world, hostId).filter(isPaid);
  const listingIds = new Set(listingsOfHost(world, hostId).map(({ id }) => id));
  const passes = world.guestPasses.filter(({ passId }) =>
    listingIds.has(hostPassById(world, passId).listingId),
  );
  const guestIds = new Set([...stays, ...passes].map(({ guestId }) => guestId));

  return [...guestIds].map((id) => {
    const isOwn = ({ guestId }: { guestId: number }) => guestId === id;
    const visits = stays
      .filter((stay) => isOwn(stay) && endOfStay(stay) <= now)
      .sort((a, b) => b.start.getTime() - a.start.getTime());
    const ownPasses = passes.filter(isOwn);
    const held = ownPasses.find((pass) => isRunning(pass, now));
    return {
      user: userById(world, id),
      visits,
      spent: sum(visits.map(costOf)) + sum(ownPasses.flatMap(paymentsFor)),
      pass: held && hostPassById(world, held.passId),
    };
  });
}

const sum = (amounts: Cents[]) => amounts.reduce((total, amount) => total + amount, 0);

const costOf = ({ price, refund }: Booking): Cents =>
  price.total + price.credits - (refund ? refund.money + refund.credits : 0);

const paymentsFor = (guestPass: GuestPass): Cents[] =>
  monthsPaid(guestPass)
    .filter(({ cancellation }) => !cancellation?.isRefunded)
    .map(({ paid, creditsUsed }) => paid + creditsUsed);
