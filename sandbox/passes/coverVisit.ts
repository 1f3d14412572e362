import type { Booking } from '../data/Booking';
import type { Listing } from '../data/Listing';
import type { GuestPass } from '../data/Pass';
import { dayIn } from '../data/time';
import type { World } from '../data/World';
import { coverWithPass, type PassCover, type PassVisit } from './coverWithPass';
import { hostPassById, usesOf } from './heldPasses';

interface Asked {
  world: World;
  listing: Listing;
  /** The one that is being changed. */
  booking: Booking | undefined;
  now: Date;
}

const isBetter = (one: PassCover, other: PassCover): boolean =>
  (one.coveredMinutes - other.coveredMinutes ||
    other.excludedGuests - one.excludedGuests ||
    other.excludedAmenityIds.length - one.excludedAmenityIds.length) > 0;

/** A pass may have paid for the shortest visit of then, and its host allow shorter ones since. */
const asPaid = (listing: Listing, passHours: number): Listing => {
  const { availability } = listing;
  return {
    ...listing,
    availability: { ...availability, minHours: Math.max(availability.minHours, passHours) },
  };
};

/** What a guest's pass covers of a visit, by its present terms, or by those that a booking was paid for with. */
export function coverVisit(
  held: GuestPass,
  visit: Omit<PassVisit, 'uses'>,
  { world, listing, booking, now }: Asked,
): PassCover {
  const isOwn = booking?.guestPassId === held.id;
  const passHours = (isOwn && booking.passHours) || 0;
  const formerId = (passHours > 0 && booking?.passId) || held.passId;
  // Nothing but a refund changes a stay that is over, and that takes no hours which the pass has got since.
  if (booking && booking.end <= now)
    return coverWithPass(
      hostPassById(world, formerId),
      { ...held, hoursLeft: passHours },
      visit,
      asPaid(listing, passHours),
    );

  const uses = usesOf(world, held, now, booking?.id);
  const coverBy = (id: number, place: Listing) =>
    coverWithPass(hostPassById(world, id), held, { ...visit, uses }, place);
  const present = coverBy(held.passId, listing);
  const { timeZone } = listing;
  if (!booking || dayIn(timeZone, booking.start) !== dayIn(timeZone, visit.start)) return present;
  // Who has bought another pass since loses nothing on the day that the former one was to pay for.
  const former = coverBy(formerId, asPaid(listing, passHours));
  return isBetter(former, present) ? former : present;
}
