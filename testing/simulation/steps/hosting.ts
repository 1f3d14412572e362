import { type Booking, BookingStatus } from '../../../sandbox/data/Booking';
import { bookingById, demoUser, listingById } from '../../../sandbox/data/lookups';
import type { Dice } from '../../../sandbox/data/seed/Dice';
import { DAY } from '../../../sandbox/data/time';
import { ask } from '../../../sandbox/engine/ask';
import type { Course } from '../Course';
import type { Steps } from './Step';

const { Cancelled, Completed, Confirmed, Declined, Pending } = BookingStatus;

interface Deed {
  /** The bookings that it is for. */
  fits(booking: Booking): boolean;
  press(course: Course): Promise<void>;
  /** Undefined where nobody can tell: the guest may have been quicker, and the list then shows the same. */
  isDone(booking: Booking): boolean | undefined;
  /** What the host's screens show of it. */
  isShown(course: Course, id: number): Promise<boolean>;
}

const isListedAs = (status: number) => async (course: Course, id: number) =>
  (await course.phone.readHostStatus(id)) === status;

const isAhead = ({ start }: Booking) => start.getTime() > Date.now();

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
    isDone: ({ cancellation }) => (cancellation?.by === 'guest' ? undefined : !!cancellation),
    isShown: isListedAs(Cancelled),
  },
  refund: {
    fits: ({ status, end }) => status === Completed && Date.now() - end.getTime() < 2 * DAY,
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
  const fitting = bookingsOfHost(course).filter(fits).slice(-3);
  return fitting.length > 0 ? dice.pick(fitting) : undefined;
}

/** A guest goes back on a booking, or on a request. */
async function guestCancels(course: Course, dice: Dice) {
  const open = bookingsOfHost(course).filter(
    (booking) => isAhead(booking) && [Confirmed, Pending].some((status) => status === booking.status),
  );
  if (open.length === 0) return undefined;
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

export const hostingSteps: Steps = {
  'do something about a booking': {
    weight: 12,
    async take(course, dice) {
      const name = dice.pick(Object.keys(deeds));
      const deed = deeds[name];
      const booking = deed && someBooking(course, dice, deed);
      if (!deed || !booking || !(await course.phone.openDesk(booking.id))) return undefined;
      const { id } = booking;
      const news = dice.chance(0.3) ? await guestCancels(course, dice) : undefined;
      await course.ask(
        {
          name: `${name} ${id}`,
          readTruth: () => ({ isDone: deed.isDone(bookingById(course.world, id)) }),
          look: async () => ((await deed.isShown(course, id)) ? 'it is done' : 'it failed'),
        },
        () => deed.press(course),
      );
      return `host wants to ${name} ${id}${news ? `, while ${news}` : ''}`;
    },
  },
  'a guest cancels': { weight: 2, take: guestCancels },
};
