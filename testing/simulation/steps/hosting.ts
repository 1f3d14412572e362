/*
 * A host works through bookings of their own places while guests may cancel at the same time. The
 * deeds table pairs each button with the bookings it fits and with two checks, one on the world
 * and one on the host's screens. One step picks a deed, opens the desk and presses; another
 * refunds part of a finished stay and compares the ledger before and after. Guests cancel through
 * the marketplace directly, without a phone.
 */
import { ledgerOf } from '../../../sandbox/booking/ledger';
import { type BookedService, type Booking, BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById, demoUser, listingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { serviceProviders } from '../../../sandbox/data/tables/serviceProviders';
import { DAY, HOUR } from '../../../sandbox/data/time';
import { ask } from '../../../sandbox/engine/ask';
import type { Course } from '../Course';
import { inMoney } from '../sums';
import { holdTruth } from '../Wish';
import { lookAtTerms } from './ownChanges';
import { namePlan } from './Plan';
import type { Steps } from './Step';

const { Cancelled, Completed, Confirmed, Declined, Pending } = BookingStatus;

/**
 * One button of the host's desk. The step calls fits to find a booking, opens its desk, presses,
 * and leaves isDone and isShown to judge the result.
 */
interface Deed {
  /** The bookings that it is for. */
  fits(booking: Booking): boolean;
  /**
   * Takes no booking id, so the desk has to be open on the right booking beforehand.
   */
  press(course: Course): Promise<void>;
  /** Undefined where nobody can tell: the guest may have been quicker, and the list then shows the same. */
  isDone(booking: Booking): boolean | undefined;
  /** What the host's screens show of it. */
  isShown(course: Course, id: number): Promise<boolean>;
}

const isListedAs = (status: number) => async (course: Course, id: number) =>
  (await course.phone.readHostStatus(id)) === status;

const isAhead = ({ start }: Booking) => start.getTime() > Date.now();

/**
 * The window closes at exactly two days after the end: one millisecond less still fits.
 */
const isRefundable = ({ status, end }: Booking) =>
  status === Completed && Date.now() - end.getTime() < 2 * DAY;

const deeds: Record<string, Deed> = {
  accept: {
    fits: ({ status }) => status === Pending,
    press: ({ phone }) => phone.acceptRequest(),
    isDone: ({ status }) => status === Confirmed,
    isShown: isListedAs(Confirmed),
  },
  decline: {
    fits: ({ status }) => status === Pending,
    press: ({ phone }) => phone.declineRequest(),
    isDone: ({ status }) => status === Declined,
    isShown: isListedAs(Declined),
  },
  cancel: {
    fits: (booking) => booking.status === Confirmed && isAhead(booking),
    press: ({ phone }) => phone.cancelAsHost(),
    // Gives undefined if the guest cancelled, true if the cancellation came from elsewhere, and
    // false if there is none.
    isDone: ({ cancellation }) => (cancellation?.by === 'guest' ? undefined : !!cancellation),
    isShown: isListedAs(Cancelled),
  },
  refund: {
    fits: isRefundable,
    press: ({ phone }) => phone.refundAll(),
    isDone: ({ refund }) => refund !== undefined,
    isShown: ({ phone }, id) => phone.readRefunded(id),
  },
};

const bookingsOfHost = ({ world }: Course) => {
  const host = demoUser(world, 'host');
  return world.bookings.filter(({ listingId }) => listingById(world, listingId).hostId === host.id);
};

/** Two places with some that wait, so that both sides often mean the same booking. */
function someBooking(course: Course, dice: Dice, { fits }: Deed) {
  // Filtering comes before slicing, so these are the last three that fit, not those that fit among
  // the last three. Out of five that fit, the first two are never picked.
  const fitting = bookingsOfHost(course).filter(fits).slice(-3);
  return fitting.length > 0 ? dice.pick(fitting) : undefined;
}

/** A guest goes back on a booking, or on a request. */
async function guestCancels(course: Course, dice: Dice) {
  const open = bookingsOfHost(course).filter(
    (booking) => isAhead(booking) && [Confirmed, Pending].some((status) => status === booking.status),
  );
  if (open.length === 0) return undefined;
  // Drawn from the last four open bookings, which overlap with the last three that a deed chooses
  // from, so guest and host can collide on one booking.
  const { id, guestId } = dice.pick(open.slice(-4));
  await ask(
    course.marketplace,
    'mutation ($data: CancelReservationInput!) { cancelReservation(data: $data) { status message } }',
    {
      token: course.marketplace.sessions.open(guestId, 'us'),
      variables: { data: { booking_id: id, cancel_reason: 'Other' } },
    },
  );
  return `the guest of ${id} cancels`;
}

/** Whoever came to a stay is paid besides its price. */
function someHelpers(dice: Dice): BookedService[] {
  // Each provider joins independently, so the list may be empty. The price covers two hours: 40
  // per hour gives 80.
  const helpers = serviceProviders.filter(() => dice.chance(0.3));
  return helpers.map(({ id, kind, perHour }) => ({
    id,
    kind,
    providerId: id,
    providerName: '',
    price: 2 * perHour,
  }));
}

/**
 * Credits count only when positive, so credit that was spent on the booking does not lower the
 * sum. Refunds count as they stand.
 */
const givenBack = ({ world }: Course, id: number) =>
  ledgerOf(world)
    .filter(
      ({ bookingId, kind, amount }) =>
        bookingId === id && (kind === 'refund' || (kind === 'credit' && amount > 0)),
    )
    .reduce((sum, { amount }) => sum + amount, 0);

export const hostingSteps: Steps = {
  'do something about a booking': {
    weight: 12,
    async take(course, dice) {
      const name = dice.pick(Object.keys(deeds));
      const deed = deeds[name];
      const booking = deed && someBooking(course, dice, deed);
      // The desk opens before the guest may cancel, so the host can press on a page that is
      // already out of date.
      if (!deed || !booking || !(await course.phone.openDesk(booking.id))) return undefined;
      const { id } = booking;
      const news = dice.chance(0.3) ? await guestCancels(course, dice) : undefined;
      await course.ask(
        {
          name: `${name} ${id}`,
          // Looks the booking up when asked instead of using the one picked above, so the answer
          // reflects what the world holds by then.
          readTruth: () => ({ isDone: deed.isDone(bookingById(course.world, id)) }),
          look: async () => ((await deed.isShown(course, id)) ? 'it is done' : 'it failed'),
        },
        () => deed.press(course),
      );
      return `host wants to ${name} ${id}${news ? `, while ${news}` : ''}`;
    },
  },
  'refund a part of a stay': {
    weight: 4,
    async take(course, dice) {
      const { phone, world } = course;
      const stays = bookingsOfHost(course).filter((booking) => isRefundable(booking) && !booking.refund);
      if (stays.length === 0) return undefined;
      const stay = dice.pick(stays);
      const { id, party } = stay;
      // Writes the helpers into the world's own booking, and only if it has no services yet. This
      // must precede the editing below, which works out the refund from the stay.
      stay.services ??= someHelpers(dice);
      // Both draws can leave the stay as it was. A stay is never made longer or larger here, since
      // the aim is to give money back.
      const longer = dice.pick([-1, 0]);
      const adults = party.adults - dice.pick([0, 1]);
      await phone.editBooking(id, { later: 0, longer, adults }, true);
      const read = phone.readPartialRefund();
      if (!read) return `host sees nothing to refund of stay ${id}`;
      // Must be read before the press, as the ledger keeps earlier refunds. With 50 given back
      // before and 80 after, this press gave 30.
      const before = givenBack(course, id);
      const { price } = stay;
      const isDone = () => bookingById(world, id).price !== price;
      const plan = { start: stay.start.getTime(), end: stay.end.getTime() + longer * HOUR, adults };
      const wish = {
        name: `refund a part of ${id}, to leave ${namePlan(plan)}`,
        sums: inMoney(read.cents),
        // Tells nothing during the press, because the amount given back is known only afterwards.
        // The real check replaces it below.
        readTruth: () => ({}),
        look: () => lookAtTerms(course, id, plan),
      };
      const begun = await course.ask(wish, () => phone.refundPart());
      const sums = inMoney(givenBack(course, id) - before);
      begun.readTruth = holdTruth(() => ({ isDone: isDone(), sums }));
      return `host refunds ${wish.sums} of stay ${id}`;
    },
  },
  'a guest cancels': { weight: 2, take: guestCancels },
};
