/*
 * Answers a host's questions about money and performance: charts, averages per stay, lists of
 * transactions and scores. Queries about one listing first pass `requireOwnListing`, while the
 * transaction lists take the viewer's earnings on all listings. Earnings are worked out anew from
 * the world and the current time on each call, so nothing here is stored. Amounts stay in
 * hundredths of the currency until the answer is put together.
 */
import { canBePaid } from '../accounts/payoutAccounts';
import { type Context, type Resolvers, refuse, requireUser } from '../context';
import { requireOwnListing } from '../data/access';
import { type Booking, endOfStay, isPaid, partySize, statusName } from '../data/Booking';
import { userById } from '../data/lookups';
import { pageOf } from '../data/paging';
import { readDay } from '../data/readDay';
import { dayIn, dayText, HOUR } from '../data/time';
import { publicName } from '../data/User';
import { chartEarnings } from '../earnings/chartEarnings';
import { type Earning, earningsOf, isEarned, paidOutAt } from '../earnings/earnings';
import { countViews } from '../earnings/listingViews';
import { beginningOf, rateOverall, scorePerformance } from '../earnings/performance';

const PAGE = 10;

type OfListing = { data: { pool_id: number } };
type Pages = { data: { start_date: string; end_date: string }; first?: number | null; page?: number | null };

/**
 * Takes the viewer as the host, so the figures are right only after the caller has checked that
 * the listing is the viewer's own.
 */
const completedOf = (listingId: number, context: Context): Earning[] =>
  earningsOf(context.world, requireUser(context).id, context.now()).completed.filter(
    (earning) => earning.listingId === listingId,
  );

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** In the main unit of the currency. */
const perUnit = (amount: number, units: number) => (units > 0 ? Math.round(amount / units) / 100 : null);

function summarize(stays: { amount: number; booking: Booking }[]) {
  const count = stays.length;
  const earned = sum(stays.map(({ amount }) => amount));
  // Hours come from start and end, so a stay of three and a half hours counts as 3.5.
  const hours = sum(
    stays.map(({ booking }) => (endOfStay(booking).getTime() - booking.start.getTime()) / HOUR),
  );
  const guests = sum(stays.map(({ booking }) => partySize(booking.party)));
  // Without stays, the averages are null rather than NaN from a division by zero. Otherwise 10000
  // hundredths over 3 bookings become 3333.33, rounded to 3333, and so 33.33.
  return {
    completed_bookings: count,
    earnings_per_booking: perUnit(earned, count),
    earnings_per_hour: perUnit(earned, hours),
    average_booking_duration_hours: count > 0 ? Number((hours / count).toFixed(1)) : null,
    earnings_per_guest: perUnit(earned, guests),
    average_guest_count: count > 0 ? Number((guests / count).toFixed(1)) : null,
  };
}

/**
 * Turns an earning into a row for the app. An earning may come from a booking or from a guest
 * pass, and the fields of whichever is missing stay undefined.
 */
function describe(earning: Earning, context: Context) {
  const { world, origin, now } = context;
  const { id, amount, day, booking, pass, payOutAt, guestId } = earning;
  // The payout fields depend on this user's account, so the earnings passed in must be the
  // viewer's.
  const host = requireUser(context);
  const guest = userById(world, guestId);
  const status = booking && statusName(booking);
  // A host who cannot be paid yet gets null for `pay_out_at`, so the row promises no day that
  // depends on an account still to come.
  return {
    id,
    amount: amount / 100,
    date: dayText(day),
    booking_id: booking?.id,
    swimmer_name: publicName(guest),
    swimmer_image: guest.avatarPath && origin + guest.avatarPath,
    status,
    booking_status: status,
    pay_out_at: canBePaid(world, host) ? payOutAt : null,
    paid_out_at: paidOutAt(world, host.id, earning, now()),
    pass_name: pass?.name,
    guest_pass_id: pass?.guestPassId,
  };
}

function pagesOf(
  earnings: Earning[],
  { data: { start_date, end_date }, first, page }: Pages,
  context: Context,
) {
  const [from, to] = [readDay(start_date), readDay(end_date)];
  // Equal days are fine and give the transactions of that one day, since both ends count below.
  if (to < from) refuse('The last day must not be before the first.');
  const within = earnings.filter(({ day }) => from <= day && day <= to);
  // Paging comes after the filter, so the totals count the chosen days only, and just the rows of
  // this page are described.
  const { data, paginatorInfo } = pageOf(within, { first: first ?? PAGE, page });
  return { data: data.map((earning) => describe(earning, context)), paginatorInfo };
}

export const resolvers: Resolvers = {
  Query: {
    earningsInsights(
      _root,
      { data }: { data: { pool_id: number; period: Parameters<typeof chartEarnings>[1] } },
      context,
    ) {
      const { id, timeZone } = requireOwnListing(context, data.pool_id);
      // The current day is that of the listing's time zone. Near midnight the server's own day
      // could put the chart's last bar in the wrong period.
      return chartEarnings(completedOf(id, context), data.period, dayIn(timeZone, context.now()));
    },

    earningsSummary(_root, { data }: OfListing, context) {
      const { id } = requireOwnListing(context, data.pool_id);
      // Guest passes have no booking, so no length or party to average, and an empty array makes
      // `flatMap` drop them.
      return summarize(
        completedOf(id, context).flatMap(({ amount, booking }) =>
          booking && isPaid(booking) ? { amount, booking } : [],
        ),
      );
    },

    completedTransactionsV2: (_root, pages: Pages, context) =>
      pagesOf(earningsOf(context.world, requireUser(context).id, context.now()).completed, pages, context),
    upcomingTransactions: (_root, pages: Pages, context) =>
      pagesOf(earningsOf(context.world, requireUser(context).id, context.now()).upcoming, pages, context),

    performanceOverview(_root, { data }: { data: { pool_id: number; period: string } }, context) {
      const { world, now } = context;
      const listing = requireOwnListing(context, data.pool_id);
      const since = beginningOf(data.period, listing, now());
      // Covers all time, not just the period, because `repeat_guests` below needs the earlier
      // bookings too.
      const all = world.bookings.filter((each) => each.listingId === listing.id && isEarned(world, each));
      // Money comes at the end of a stay, and never without the booking that brought it.
      const bookings = all.filter((each) => {
        const end = endOfStay(each);
        // A booking counts in the period in which it was made and in the one in which its stay
        // ended. One made 60 days ago whose stay ended yesterday is in this week's figures, but is
        // counted once even if both fall into the week.
        return each.createdAt >= since || (since < end && end <= now());
      });
      const guestIds = new Set(bookings.map(({ guestId }) => guestId));
      // Counts over all time: a guest with one booking this week and one last year is a repeat
      // guest.
      const staysOf = (id: number) => all.filter(({ guestId }) => guestId === id).length;
      // Strictly after `since`, like the end of a stay above. With a different limit, a stay
      // ending at that very instant could bring money without its booking.
      const earned = completedOf(listing.id, context).filter(({ at }) => at > since);
      return {
        views: countViews(world, listing.id, since),
        bookings: bookings.length,
        earnings: sum(earned.map(({ amount }) => amount)) / 100,
        unique_guests: guestIds.size,
        repeat_guests: [...guestIds].filter((id) => staysOf(id) > 1).length,
        ...rateOverall(listing, context),
      };
    },

    performanceScores: (_root, { data }: OfListing, context) =>
      scorePerformance(requireOwnListing(context, data.pool_id), context),
  },
};
