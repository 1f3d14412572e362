/*
 * Books the demo stays whose look depends on the clock, and the requests to change a booking.
 * findPool supplies a family-friendly pool, book makes a confirmed booking with its own party and
 * one extra, and reprice brings the price into line. The running and the coming stay are placed
 * around the present hour, the others some days ahead. ask hangs a proposed change on a booking
 * and leaves the booking's own terms as they are.
 */
import { priceBooking } from '../../pricing/priceBooking';
import { type Booking, type BookingChange, BookingStatus, type Party } from '../Booking';
import { isLive, isOffered, type Listing } from '../Listing';
import { bookingsAround, demoUser } from '../lookups';
import { losAngeles, toronto } from '../tables/metros';
import { DAY, dayIn, HOUR, hourIn, shifted } from '../time';
import type { User } from '../User';
import { nextId, type World } from '../World';
import { addBooking } from './addBooking';
import { addTalk } from './addTalk';
import type { Dice } from './Dice';
import type { DemoGarden } from './seedDemoListings';

/**
 * Down to the half hour: 14.8 becomes 14.5.
 */
const half = (hour: number) => Math.floor(hour * 2) / 2;

/** Welcomes a family every day. */
function suits(world: World, listing: Listing): boolean {
  const { rules, availability, maxGuests, hostId, instantUpTo } = listing;
  return (
    isLive(listing) &&
    !listing.stealth &&
    hostId !== demoUser(world, 'host').id &&
    rules.children &&
    maxGuests >= 6 &&
    instantUpTo > 0 &&
    availability.days.length === 7 &&
    listing.createdAt.getTime() < world.createdAt.getTime() - 140 * DAY &&
    !availability.pause &&
    availability.blocks.length === 0
  );
}

/** One that has nobody else around now. */
function findPool(world: World, zone: string, nth = 0): Listing {
  const isPool = ({ type, timeZone }: Listing) => type === 'pool' && timeZone === zone;
  const taken = new Set(bookingsAround(world, world.createdAt, 3).map(({ listingId }) => listingId));
  const found = world.listings.filter(
    (listing) => isPool(listing) && suits(world, listing) && !taken.has(listing.id),
  );
  // Counts from the end of the list, so that another nth gives another pool: of five, 0 takes the
  // index 4 and 1 takes the index 3.
  const pool = found[found.length - 1 - nth];
  if (!pool) throw new Error(`There is no pool for the demo guest in ${zone}.`);
  return pool;
}

function book(
  world: World,
  dice: Dice,
  listing: Listing,
  plan: { day: number; hour: number; hours: number; party: Party; guest?: User },
): Booking {
  const { party, guest = demoUser(world, 'guest'), ...time } = plan;
  // The party is not handed to addBooking but set afterwards together with the extra, which is why
  // the price has to be worked out again.
  const booking = addBooking(world, dice, {
    listing,
    guest,
    status: 'Confirmed',
    reason: 'friends',
    ...time,
  });
  const [extra] = listing.amenities.filter((offer) => isOffered(offer) && offer.price > 0);
  // One extra is taken, so that others are still to be had.
  return reprice(listing, Object.assign(booking, { party, amenityIds: extra ? [extra.id] : [] }));
}

function reprice(listing: Listing, booking: Booking): Booking {
  // Uses the time at which the booking was made, not the present, as the moment of pricing.
  booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt });
  return booking;
}

/** Open around the clock. In one of the two cities the hour suits a stay with an hour to go and one to add. */
function addRunningStay(world: World, dice: Dice): void {
  const pools = [losAngeles, toronto].map(({ timeZone }) => findPool(world, timeZone));
  // Both pools are opened, though only one is booked, because the choice between them comes after.
  for (const { availability } of pools)
    Object.assign(availability, { opens: 0, closes: 24, minHours: 1, bufferMinutes: 0 });
  const hourAt = ({ timeZone }: Listing) => hourIn(timeZone, world.createdAt);
  // The cities are three hours apart, so when it is 23:00 in Los Angeles it is 2:00 in Toronto,
  // and that pool is taken.
  const pool = pools.find((each) => hourAt(each) >= 0.5 && hourAt(each) < 22) ?? pools[0];
  if (!pool) return;
  // Begins at least an hour ago, except just after midnight, where it stops at 0. At 14.8 the stay
  // runs from 13.5 to 16.5. At 21.9 it starts at 20.5 and is cut to 2.5 hours, which ends it at 23
  // and leaves the hour until midnight to be added.
  const hour = Math.max(0, half(hourAt(pool)) - 1);
  const stay = book(world, dice, pool, {
    day: dayIn(pool.timeZone, world.createdAt),
    hour,
    hours: Math.min(3, 23 - hour),
    party: { adults: 2, children: 1, infants: 0, pets: 0 },
  });
  stay.checkedInAt = shifted(stay.start, -2 * HOUR);
  addTalk(world, stay, 'afternoonOff');
}

/** Later today, or else tomorrow morning. */
function addComingStay(world: World, dice: Dice): void {
  const pool = findPool(world, losAngeles.timeZone, 1);
  const { opens, closes } = pool.availability;
  const hours = Math.max(2, pool.availability.minHours);
  const today = dayIn(pool.timeZone, world.createdAt);
  // About four hours from now, but not before opening: at 10.3 this gives 14.
  const soon = Math.max(opens, half(hourIn(pool.timeZone, world.createdAt)) + 4);
  // Keeps one hour free before closing. Two hours from 14 need a place that closes at 17 or later;
  // otherwise the stay moves to tomorrow at opening time.
  const isToday = soon + hours + 1 <= closes;
  const stay = book(world, dice, pool, {
    day: isToday ? today : today + 1,
    hour: isToday ? soon : opens,
    hours,
    party: { adults: 3, children: 1, infants: 0, pets: 0 },
  });
  addTalk(world, stay, 'laterToday');
}

function ask(
  world: World,
  listing: Listing,
  booking: Booking,
  change: Pick<BookingChange, 'by' | 'note'> & { later?: number; adults?: number; hostDiscount?: number },
): void {
  const { by, note, later = 0, adults = 0, hostDiscount = 0 } = change;
  const { start, end, party, amenityIds, createdAt: bookedAt } = booking;
  // Start and end move by the same amount, so the length stays. The amounts for time and adults
  // are added to the booking's own, and 0 leaves them alone.
  const terms = {
    start: shifted(start, later * HOUR),
    end: shifted(end, later * HOUR),
    party: { ...party, adults: party.adults + adults },
    amenityIds,
  };
  // The new price keeps the old booking time, so it differs only through the new terms and the
  // host's discount.
  booking.change = {
    id: nextId(world, 'bookingChange'),
    terms: { ...terms, price: priceBooking(listing, { ...terms, bookedAt, hostDiscount }) },
    by,
    at: shifted(world.createdAt, -HOUR),
    isUnpaid: false,
    needsAnswer: true,
    paidWith: booking.cardId,
    note,
    hostDiscount,
  };
}

/**
 * What a reservation can be in besides its status: running, about to begin, called off by the host, and waiting for
 * a change to be answered. They follow the clock, so that they are there whenever the sandbox is started.
 */
export function seedStays(
  world: World,
  dice: Dice,
  { garden, guests }: { garden: DemoGarden; guests: User[] },
): void {
  const zone = losAngeles.timeZone;
  const today = dayIn(zone, world.createdAt);
  const couple = { adults: 2, children: 0, infants: 0, pets: 0 };
  addRunningStay(world, dice);
  addComingStay(world, dice);

  const moved = findPool(world, zone, 2);
  const later = book(world, dice, moved, { day: today + 6, hour: 11, hours: 3, party: couple });
  // Moves the stay from 11:00 to 14:00 to 12:00 to 15:00.
  ask(world, moved, later, {
    by: 'host',
    note: 'The pool is being serviced until noon. Would an hour later suit you? I am taking 15% off for the trouble.',
    later: 1,
    hostDiscount: 15,
  });

  const cancelled = book(world, dice, findPool(world, zone, 3), {
    day: today + 4,
    hour: 12,
    hours: 2,
    party: couple,
  });
  // Called off after the booking is made, since book only makes confirmed ones.
  cancelled.status = BookingStatus.Cancelled;
  cancelled.cancellation = {
    by: 'host',
    at: shifted(world.createdAt, -3 * HOUR),
    reason: 'Space maintenance issues',
    explanation: 'The pump broke this morning. I am so sorry!',
    compensation: 'NotSelected',
  };
  addTalk(world, cancelled, 'brokenPump');

  const visitor = dice.pick(guests);
  const larger = book(world, dice, garden.pool, {
    day: today + 11,
    hour: 14,
    hours: 3,
    party: couple,
    guest: visitor,
  });
  addTalk(world, larger, 'sisterJoins');
  // Two more adults make a party of four; the booking itself stays at two while the answer is
  // awaited.
  ask(world, garden.pool, larger, {
    by: 'guest',
    note: 'My sister and her husband would love to join.',
    adults: 2,
  });
}
