/*
 * Creates a guest for each membership plan, with payments, invoices, visits and earned credits
 * that agree with one another. The plans give days relative to now, and seedMembers plays each one
 * in order: payments, then the outcome that changes the status, then benefits, visits and credits.
 * The order matters, since benefits and credits depend on what the outcome left. Listings must
 * exist beforehand, because visit picks from those in the world.
 */
import type { DemoMember } from '../../demoAccounts';
import { addInvoice } from '../../membership/invoices';
import { isOver, type Premium, setBenefits } from '../../membership/Premium';
import { putInPlace } from '../../membership/sellMembership';
import { type MembershipKind, names, pauseEnd, periodEnd, prices } from '../../membership/terms';
import { creditsEarnedBy } from '../../pricing/fees';
import { priceBooking } from '../../pricing/priceBooking';
import { type Booking, BookingStatus } from '../Booking';
import { isLive, type Listing, type ListingType } from '../Listing';
import { bookingsAround, demoUser } from '../lookups';
import { losAngeles } from '../tables/metros';
import { DAY, dayIn, instantIn, shifted } from '../time';
import type { User } from '../User';
import type { World } from '../World';
import { addBooking } from './addBooking';
import type { Dice } from './Dice';
import { addDemoMember } from './seedDemoUsers';

interface Plan {
  kind: MembershipKind;
  /** In days from now. */
  since: number;
  /** How many months were paid. */
  months: number;
  /**
   * Days from now as well: negative ones become completed stays, positive ones confirmed bookings.
   * They must not reach back 140 days or more, the least age that suits asks of a listing.
   */
  visits: number[];
  /** What has become of it since its latest payment. */
  outcome?(now: Date): Partial<Premium>;
}

const plans: Partial<Record<DemoMember, Plan>> = {
  premium: { kind: 'REGULAR', since: -71, months: 3, visits: [-60, -41, -22, -6, 33] },
  canceled: {
    kind: 'REGULAR',
    since: -52,
    months: 2,
    visits: [-45, -20],
    // Only the renewal is switched off. The status stays, so the benefits last until the paid
    // period ends.
    outcome: () => ({ autoRenewState: 'DISABLED' }),
  },
  paused: {
    kind: 'REGULAR',
    since: -78,
    months: 3,
    visits: [-70, -50, -33],
    // Takes now as an argument because the plans are built once, before any world exists.
    outcome(now) {
      const pausedAt = shifted(now, -4 * DAY);
      return { status: 'PAUSED', autoRenewState: 'DISABLED', pausedAt, nextPauseFrom: pauseEnd(pausedAt) };
    },
  },
  unpaid: {
    kind: 'REGULAR',
    since: -63,
    months: 2,
    visits: [-57, -12],
    outcome: () => ({ status: 'PAYMENT_FAILED' }),
  },
  lapsed: {
    kind: 'REGULAR',
    since: -130,
    months: 3,
    visits: [-115, -95],
    outcome: () => ({ status: 'CANCELED', autoRenewState: 'DISABLED' }),
  },
  nivlo: { kind: 'NIVLO', since: -41, months: 2, visits: [-30, -9] },
  summer: { kind: 'SUMMER', since: -20, months: 1, visits: [-5] },
};

/** It is saved, and then never pays. */
const DECLINED_CARD = '0341';
/**
 * All member visits share this slot, which lets suits check the opening hours without knowing the
 * visit.
 */
const VISIT = { hour: 13, hours: 2 };

/** Open at that hour on any day. */
function suits(world: World, listing: Listing, type: ListingType): boolean {
  // The time zone must be that of Los Angeles because visit works out its day and hour there. The
  // demo host's own listings are left out, so these stays do not mix with the host's bookings.
  const { availability, hostId, timeZone, createdAt, stealth, closedForWinter } = listing;
  const { days, opens, closes, blocks, pause } = availability;
  return (
    listing.type === type &&
    isLive(listing) &&
    !stealth &&
    !closedForWinter &&
    hostId !== demoUser(world, 'host').id &&
    timeZone === losAngeles.timeZone &&
    days.length === 7 &&
    opens <= VISIT.hour &&
    closes >= VISIT.hour + VISIT.hours &&
    blocks.length === 0 &&
    !pause &&
    createdAt < shifted(world.createdAt, -140 * DAY)
  );
}

function visit(world: World, dice: Dice, guest: User, { kind }: Plan, daysAhead: number): Booking {
  const { timeZone } = losAngeles;
  const day = dayIn(timeZone, world.createdAt) + daysAhead;
  const type = kind === 'NIVLO' ? 'nivlo' : 'pool';
  // Listings that already have a booking starting on that day are passed over, so a visit cannot
  // clash with one at another hour either.
  const taken = new Set(
    bookingsAround(world, instantIn(timeZone, day, VISIT.hour), 1)
      .filter(({ start }) => dayIn(timeZone, start) === day)
      .map(({ listingId }) => listingId),
  );
  const listing = dice.pick(world.listings.filter((each) => suits(world, each, type) && !taken.has(each.id)));
  const status = daysAhead < 0 ? 'Completed' : 'Confirmed';
  const booking = addBooking(world, dice, { listing, guest, status, reason: 'friends', day, ...VISIT });
  // Replaces the price from addBooking with one free of fees, worked out as of the moment of
  // booking. The credits are later earned on this price.
  booking.price = priceBooking(listing, { ...booking, bookedAt: booking.createdAt, freeOfFees: true });
  return booking;
}

/** Guests with a membership in each state, the visits that it was good for, and the credits that these have earned. */
export function seedMembers(world: World, dice: Dice): void {
  const now = world.createdAt;
  for (const [name, plan] of Object.entries(plans) as [DemoMember, Plan][]) {
    const { kind, since, months, visits, outcome } = plan;
    const user = addDemoMember(world, name);
    // Payments lie 30 days apart: a start of -71 with 3 months gives -71, -41 and -11. The period
    // then ends as counted from the last of them, except for the summer kind, which counts from
    // now.
    const paidAt = Array.from({ length: months }, (_, month) => shifted(now, (since + month * 30) * DAY));
    const premium = putInPlace(world, user, {
      type: kind,
      paymentSourceId: user.cards[0]?.id ?? null,
      paid: prices[kind].current,
      end: periodEnd(kind, kind === 'SUMMER' ? now : (paidAt.at(-1) ?? now)),
      now: shifted(now, since * DAY),
    });
    const bill = { amount: premium.price.amount, label: names[kind] };
    for (const at of paidAt) addInvoice(world, premium, { ...bill, isPaid: true, at });
    Object.assign(premium, outcome?.(now));
    if (premium.status === 'PAYMENT_FAILED') {
      // The failed bill is dated to the end of the paid period, when the next payment fell due.
      addInvoice(world, premium, { ...bill, isPaid: false, at: premium.endDatetimeUtc });
      Object.assign(user.cards[0] ?? {}, { last4: DECLINED_CARD });
    }
    setBenefits(world, premium, premium.endDatetimeUtc > now);

    // The stays are booked before the check below, so a member whose membership is over still has
    // past visits, just no credits from them.
    const stays = visits.map((daysAhead) => visit(world, dice, user, plan, daysAhead));
    // Whoever has cancelled has lost them.
    if (isOver(premium)) continue;
    // A stay that is still ahead, such as the one in 33 days, earns nothing yet.
    for (const { status, price } of stays)
      if (status === BookingStatus.Completed) user.memberCredit += creditsEarnedBy(price);
    user.credit = user.memberCredit;
    // A paused membership has its renewal disabled too, but its credits are not marked as about to
    // be lost.
    if (premium.autoRenewState === 'DISABLED' && !premium.pausedAt) premium.creditsToLose = user.memberCredit;
  }
}
