import { type Booking, type BookingTerms, heldTimes, holdsItsTime } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { listingById } from '../data/lookups';
import { type GuestPass, type HostPass, isRunning } from '../data/Pass';
import { dayIn } from '../data/time';
import type { World } from '../data/World';

/** For the `passId` of a guest's pass, which always exists. */
export function hostPassById(world: World, id: number): HostPass {
  const pass = world.passes.find((candidate) => candidate.id === id);
  if (!pass) throw new Error(`The world has no pass ${id}.`);
  return pass;
}

export const listingOfPass = (world: World, { passId }: Pick<GuestPass, 'passId'>): Listing =>
  listingById(world, hostPassById(world, passId).listingId);

/** Those of a guest for one listing whose time is not over, in whatever state. */
export function passesHeldFor(world: World, listingId: number, guestId: number, now: Date): GuestPass[] {
  return world.guestPasses.filter(
    (held) =>
      held.guestId === guestId && held.end > now && hostPassById(world, held.passId).listingId === listingId,
  );
}

/** The pass with which a guest can book this listing now. */
export function guestPassFor(
  world: World,
  listingId: number,
  guestId: number,
  now: Date,
): GuestPass | undefined {
  return passesHeldFor(world, listingId, guestId, now).find((held) => isRunning(held, now));
}

/** The end of the days that a guest has paid for there. Another month adds to them. */
export function paidUntil(world: World, listingId: number, guestId: number, now: Date): Date {
  const running = passesHeldFor(world, listingId, guestId, now).filter((held) => isRunning(held, now));
  return new Date(Math.max(now.getTime(), ...running.map(({ end }) => end.getTime())));
}

const takesHours = ({ passHours = 0 }: Pick<BookingTerms, 'passHours'>) => passHours > 0;

/**
 * Whether its hours pay for any of a booking, or would by a change that waits for an answer. One that was moved to a day
 * without the pass keeps its id, as it may come back.
 */
export const isPaidWith = ({ id }: GuestPass, booking: Booking): boolean =>
  booking.guestPassId === id && (takesHours(booking) || takesHours(booking.change?.terms ?? {}));

/** The bookings that it pays for, past and future. */
export const bookingsWith = ({ bookings }: World, guestPass: GuestPass): Booking[] =>
  bookings.filter((booking) => isPaidWith(guestPass, booking) && holdsItsTime(booking));

export interface PassUses {
  /** As `dayIn` counts, on the listing's clock. */
  days: number[];
  upcoming: number;
  /** What a booking that is being changed gives back. */
  hoursBack?: number;
  /** What the changes that still wait for an answer are to take besides. */
  hoursHeld?: number;
}

const hoursHeldBy = ({ change, passHours = 0 }: Booking) =>
  Math.max(0, (change?.terms.passHours ?? 0) - passHours);

/** What the pass is already used for. A booking that is being changed does not stand in its own way. */
export function usesOf(world: World, guestPass: GuestPass, now: Date, exceptBookingId?: number): PassUses {
  const { timeZone } = listingOfPass(world, guestPass);
  const all = bookingsWith(world, guestPass);
  const bookings = all.filter(({ id }) => id !== exceptBookingId);
  return {
    days: bookings
      .flatMap(heldTimes)
      .filter(takesHours)
      .map(({ start }) => dayIn(timeZone, start)),
    upcoming: bookings.filter(({ end }) => end > now).length,
    hoursBack: all.find(({ id }) => id === exceptBookingId)?.passHours,
    hoursHeld: bookings.reduce((sum, booking) => sum + hoursHeldBy(booking), 0),
  };
}
