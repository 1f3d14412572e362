/*
 * Answers a host's questions about the people who booked with them, and stores the favorite mark
 * and note that the host keeps on each. The guests are worked out anew by `listGuests` on each
 * request; only the entries are held here, in one map per world. A list request joins guests with
 * their entries, then filters, sorts and cuts out a page. Details and changes go through
 * `findGuest` first, so a host can't read or write an entry for someone who isn't their guest. The
 * `ManagedGuest` resolvers turn the raw figures into text at the end.
 */
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { areaState } from '../data/areaState';
import { type Booking, endOfStay, partySize } from '../data/Booking';
import { bookingById, demoUser, listingById, userById } from '../data/lookups';
import { sliceOf } from '../data/paging';
import type { Review } from '../data/Review';
import { DAY, HOUR } from '../data/time';
import type { World } from '../data/World';
import { type HostGuest, listGuests } from '../hosting/listGuests';
import { readNote } from '../messages/readText';
import { moneyText } from '../pricing/money';

const MOST_REVIEWS = 10;

type ListedGuest = HostGuest & { isFavorite: boolean };

/**
 * A guest without visits, such as one who merely holds a pass, is neither a one-time nor a repeat
 * guest. `satisfies` keeps the literal keys, from which `ListArgs` takes the permitted filter
 * names.
 */
const filters = {
  All: () => true,
  Favorites: ({ isFavorite }) => isFavorite,
  OneTimeGuests: ({ visits }) => visits.length === 1,
  PassHolders: ({ pass }) => !!pass,
  RepeatGuests: ({ visits }) => visits.length > 1,
} satisfies Record<string, (guest: ListedGuest) => boolean>;

/**
 * Takes the first visit for the latest, so it depends on `listGuests` putting the newest first.
 * Guests without a visit get 0 and end up last under `MostRecentVisit`.
 */
const latestStart = ({ visits: [latest] }: HostGuest) => latest?.start.getTime() ?? 0;

const orders = {
  LeastSpent: (a, b) => a.spent - b.spent,
  MostBookings: (a, b) => b.visits.length - a.visits.length,
  MostRecentVisit: (a, b) => latestStart(b) - latestStart(a),
  MostSpent: (a, b) => b.spent - a.spent,
} satisfies Record<string, (a: HostGuest, b: HostGuest) => number>;

interface ListArgs {
  input: { count: number; skip?: number | null; sort: keyof typeof orders; filter: keyof typeof filters };
}

/**
 * An id that isn't a number becomes NaN, which equals no user id. It gets the same refusal as an
 * unknown person or somebody else's guest, so the answer doesn't tell which of these it was.
 */
function findGuest(context: Context, id: string): HostGuest {
  const guests = listGuests(context.world, requireUser(context).id, context.now());
  return (
    guests.find(({ user }) => user.id === Number(id)) ?? refuse('This person has never booked with you.')
  );
}

/** Jun 12, 2026 */
function lastVisitText({ visits: [latest] }: HostGuest, { world }: Context): string {
  if (!latest) return 'Not yet';
  // The date is that of the place. A visit at 20:00 in Los Angeles on June 12 is already June 13
  // in UTC.
  const { timeZone } = listingById(world, latest.listingId);
  const format = { timeZone, month: 'short', day: 'numeric', year: 'numeric' } as const;
  return latest.start.toLocaleDateString('en-US', format);
}

/**
 * The country is that of the host who asks, not of the guest who paid.
 */
const spentText = ({ spent }: HostGuest, context: Context) => moneyText(spent, requireUser(context).country);

/** To one decimal, without a zero behind the point. */
const averageOf = (visits: Booking[], measure: (visit: Booking) => number) =>
  Number((visits.reduce((total, visit) => total + measure(visit), 0) / visits.length).toFixed(1));

function describeStats(guest: HostGuest, context: Context) {
  const { visits } = guest;
  // Without visits this is 0 / 0, hence NaN, which is why the averages are added only after the
  // check below. Visits of 2 and 3 hours give 2.5.
  const hours = averageOf(visits, (visit) => (endOfStay(visit).getTime() - visit.start.getTime()) / HOUR);
  const stats = [
    ['Bookings', `${visits.length}`],
    ['Last visit', lastVisitText(guest, context)],
    ['Total spend', spentText(guest, context)],
  ];
  if (visits.length > 0)
    stats.push(
      ['Average visit length', hours === 1 ? '1 hour' : `${hours} hours`],
      ['Average guest count', `${averageOf(visits, ({ party }) => partySize(party))}`],
    );
  return stats.map(([label, value]) => ({ label, value }));
}

/**
 * Longest first, because `timeSince` takes the first span that fits. Years and months are of fixed
 * length, so 364 days read as "12 months ago".
 */
const spans = [
  ['year', 365 * DAY],
  ['month', 30 * DAY],
  ['week', 7 * DAY],
  ['day', DAY],
] as const;

/**
 * Counts whole spans and drops the rest: 45 days are "1 month ago". Anything under 24 hours is
 * "Today", even across midnight, and so is a time still to come.
 */
function timeSince(then: Date, now: Date): string {
  const passed = now.getTime() - then.getTime();
  const [unit, length] = spans.find(([, span]) => passed >= span) ?? [];
  if (!unit) return 'Today';
  const count = Math.floor(passed / length);
  return `${count} ${unit}${count === 1 ? '' : 's'} ago`;
}

function describeReview({ id, authorId, bookingId, comment, rating, createdAt }: Review, context: Context) {
  const { world, origin, now } = context;
  const author = userById(world, authorId);
  const { reason } = bookingById(world, bookingId);
  return {
    id,
    comment,
    rating,
    name: author.firstName,
    profileImage: author.avatarPath && origin + author.avatarPath,
    reason: reason?.label,
    reasonIcon: reason?.icon,
    relativeTime: timeSince(createdAt, now()),
  };
}

/**
 * `findGuest` refuses before anything is written. The entry is stored under the numeric id of the
 * user found, not the text sent in, so "7" and "07" reach the same one.
 */
function change(context: Context, guestId: string, entry: Parameters<typeof changeGuestEntry>[3]) {
  const { user } = findGuest(context, guestId);
  changeGuestEntry(context.world, requireUser(context).id, user.id, entry);
  return { success: true };
}

export const resolvers: Resolvers = {
  Query: {
    manageGuests(_root, { input }: ListArgs, context) {
      const { world, now } = context;
      const host = requireUser(context);
      const offset = input.skip ?? 0;
      if (input.count < 1 || offset < 0) refuse('The count must be at least 1, and skip at least 0.');
      // The entry is merged in before the filter, since `Favorites` needs it. Paging comes last,
      // so the total counts the guests who pass the filter.
      const guests = listGuests(world, host.id, now())
        .map((guest) => ({ ...guest, ...readGuestEntry(world, host.id, guest.user.id) }))
        .filter(filters[input.filter])
        // Equals keep their order from page to page.
        .sort((a, b) => orders[input.sort](a, b) || a.user.id - b.user.id);
      const { data, position, hasMore } = sliceOf(guests, offset, input.count);
      return { data, paginatorInfo: { ...position, offset, hasMoreItems: hasMore } };
    },

    guestDetails(_root, { input }: { input: { userId: string } }, context) {
      const { world } = context;
      const guest = findGuest(context, input.userId);
      // Reviews of the guest count whoever wrote them, unlike the entry, which is this host's own.
      // `filter` makes a new array, so sorting leaves the world's order alone.
      const reviews = world.reviews
        .filter(({ about, recipientId }) => about === 'guest' && recipientId === guest.user.id)
        .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
      return {
        ...readGuestEntry(world, requireUser(context).id, guest.user.id),
        user: guest.user,
        stats: describeStats(guest, context),
        recentReviews: reviews.slice(0, MOST_REVIEWS).map((review) => describeReview(review, context)),
      };
    },
  },

  Mutation: {
    addGuestAsFavorite: (_root, { input }: { input: { guestId: string } }, context) =>
      change(context, input.guestId, { isFavorite: true }),
    removeGuestFromFavorites: (_root, { input }: { input: { guestId: string } }, context) =>
      change(context, input.guestId, { isFavorite: false }),
    saveGuestNote: (_root, { input }: { input: { userId: string; note: string } }, context) =>
      change(context, input.userId, { note: readNote(input.note) }),
  },

  ManagedGuest: {
    bookingCount: ({ visits }: HostGuest) => visits.length,
    lastVisit: (guest: HostGuest, _args, context) => lastVisitText(guest, context),
    totalSpent: (guest: HostGuest, _args, context) => spentText(guest, context),
    passType: ({ pass }: HostGuest) => pass?.type,
    passHolderLabel: ({ pass }: HostGuest) => pass?.name,
  },
};

/** What a host keeps about one guest, for nobody else to read. */
interface GuestEntry {
  isFavorite: boolean;
  /**
   * Null when there is no note.
   */
  note: string | null;
}

/**
 * The space keeps pairs apart: host 1 with guest 23 is "1 23", host 12 with guest 3 is "12 3".
 */
const keyOf = (hostId: number, guestId: number) => `${hostId} ${guestId}`;

/** The demo host has taken to the two who come most often. */
const entriesOf = areaState((world) => {
  const hostId = demoUser(world, 'host').id;
  // Visits are counted as of the world's creation, so the choice doesn't depend on the clock of
  // the request.
  const [first, second] = listGuests(world, hostId, world.createdAt).sort(
    (a, b) => b.visits.length - a.visits.length,
  );
  const entries = new Map<string, GuestEntry>();
  if (first) {
    const note = 'Brings their own paddles. Always leaves the court tidier than they found it.';
    entries.set(keyOf(hostId, first.user.id), { isFavorite: true, note });
  }
  if (second) entries.set(keyOf(hostId, second.user.id), { isFavorite: true, note: null });
  return entries;
});

/**
 * Someone without an entry reads as a blank one, which isn't stored.
 */
const readGuestEntry = (world: World, hostId: number, guestId: number): GuestEntry =>
  entriesOf(world).get(keyOf(hostId, guestId)) ?? { isFavorite: false, note: null };

/**
 * Puts a new object in the map with just the given fields replaced, so marking a favorite keeps
 * the note and saving a note keeps the mark.
 */
function changeGuestEntry(world: World, hostId: number, guestId: number, change: Partial<GuestEntry>): void {
  entriesOf(world).set(keyOf(hostId, guestId), { ...readGuestEntry(world, hostId, guestId), ...change });
}
