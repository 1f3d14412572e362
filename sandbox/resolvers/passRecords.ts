/*
 * Answers the fields of passes, both those that hosts offer and those that guests hold, together
 * with the listing and the holder. Most fields are worked out on request from the pass, its
 * listing and the clock, with pricePass as the common source of prices. Those prices are in cents:
 * fields built with money pass them on with a currency, while the plain numbers are divided by 100
 * first. Host and guest can get different values for the same field, so several resolvers look at
 * the viewer.
 */
import type { Context, Resolvers } from '../context';
import type { Span } from '../data/availability';
import { BookingStatus } from '../data/Booking';
import { type Cents, countries } from '../data/countries';
import { coverOf, type Listing } from '../data/Listing';
import { listingById, userById } from '../data/lookups';
import { type GuestPass, type HostPass, isRunning, isWaiting } from '../data/Pass';
import { averageRating, reviewsOfListing } from '../data/ratings';
import { listingTypes } from '../data/tables/listingTypes';
import { clockText, dayIn, HOUR, instantIn } from '../data/time';
import { WEEKDAYS } from '../data/weekdays';
import { chargesOf, findCancelProblem } from '../passes/cancelPass';
import { isCurrent } from '../passes/currentPass';
import { bookingsWith, hostPassById, listingOfPass, usesOf } from '../passes/heldPasses';
import { holidaysFrom } from '../passes/holidays';
import { monthEnd } from '../passes/passSeason';
import { holdsOnWeekends, isForMornings, visitHoursOf, windowOf } from '../passes/passTimes';
import { pricePass } from '../passes/pricePass';
import { isLastMonth, renewalFor } from '../passes/renewPass';

const listingOf = ({ world }: Context, { listingId }: HostPass): Listing => listingById(world, listingId);

/**
 * A request without a viewer compares undefined with the host's id and so counts as not the host.
 */
const isHostOf = ({ hostId }: Listing, { viewer }: Context) => viewer?.id === hostId;

/**
 * The amount stays in cents, and the currency is that of the country the space is in, not of the
 * viewer.
 */
const money = ({ address }: Listing, amount: Cents) => ({
  amount,
  currencyCode: countries[address.country].currency,
});

/** With the offer that runs, if any. */
function offeredPrice(pass: HostPass, context: Context, fee: 'withFee' | 'withoutFee') {
  // The total already has the offer taken off. With a total of 9000 and a fee of 1000, the price
  // is 9000 with the fee and 8000 without it. When no offer runs the answer is null, so the app
  // has no second price to show.
  const price = pricePass(pass, context.now());
  return price.offer > 0
    ? money(listingOf(context, pass), price.total - (fee === 'withFee' ? 0 : price.fee))
    : null;
}

/** "largeBackyard" reads "Large backyard". */
function labelOf({ type }: Listing): string {
  const words = type.replace(/[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** What a month costs without the offer, which is for the first one alone. */
function monthlyPrice(pass: HostPass, { now }: Context) {
  const { month, fee } = pricePass(pass, now());
  return { withFee: month + fee, withoutFee: month };
}

const priceWithFee = (pass: HostPass, _args: unknown, context: Context) =>
  money(listingOf(context, pass), monthlyPrice(pass, context).withFee);

/** The place may take fewer people than its pass. */
const maxGuestsOf = (pass: HostPass, listing: Listing) => Math.min(pass.maxGuests, listing.maxGuests);

/** Guests and hosts read a day, by the clock of their phone: at noon, nearly all of them have the one of the space. */
export const lastDayOf = ({ timeZone }: Listing, end: Date): Date =>
  instantIn(timeZone, dayIn(timeZone, end), 12);

const lastDay = (guestPass: GuestPass, _args: unknown, { world }: Context) =>
  lastDayOf(listingOfPass(world, guestPass), guestPass.end);

/**
 * Either a guest pass or an entry that brings a month's price of its own. The price field of
 * GuestPass takes both.
 */
type HistoryRecord = Pick<GuestPass, 'passId'> & { monthPrice?: Cents };

function statsOf(guestPass: GuestPass, { world, now }: Context) {
  // The visit that began the pass was paid as usual, so the booking does not name the pass.
  const first = world.bookings.filter(({ id }) => id === guestPass.trialBookingId);
  // Puts the first visit together with those booked on the pass, and leaves out whatever hasn't
  // been completed.
  const completed = [...first, ...bookingsWith(world, guestPass)].filter(
    ({ status }) => status === BookingStatus.Completed,
  );
  const upcoming = usesOf(world, guestPass, now()).upcoming;
  // Both sides need findCancelProblem to find nothing. Beyond that, the guest needs charges that
  // can be refunded, and the host needs a pass without upcoming visits.
  const canCancel = !findCancelProblem(guestPass, now());
  // The hours come from the span of each visit, so one of two hours and one of an hour and a half
  // add up to 3.5.
  return {
    completedBookings: completed.length,
    completedHours: completed.reduce(
      (sum, { start, end }) => sum + (end.getTime() - start.getTime()) / HOUR,
      0,
    ),
    upcomingBookings: upcoming,
    // To cancel is to get everything back. A used pass can only be kept from renewing.
    guestCanCancel: canCancel && chargesOf(world, guestPass).isRefundable,
    hostCanCancel: canCancel && upcoming === 0,
  };
}

/**
 * The days of a pass count from 1 and the list from 0, so day 1 is the first entry of WEEKDAYS.
 */
const daysOf = ({ days }: HostPass) => days.map((day) => WEEKDAYS[day - 1]);
/**
 * Cuts the clock text to five characters and wraps the one span in a list, as the field holds
 * several.
 */
const timesOf = ({ from, to }: Span) => [
  { from: clockText(from).slice(0, 5), to: clockText(to).slice(0, 5) },
];

/** A pass as a row of its listing, in currency units. Its month begins once the one is over that is paid for already. */
export function toListingPass(pass: HostPass, listing: Listing, now: Date, monthStart = now) {
  // The month's price has the discount in it, and beforeDiscount works back from that: 8000 cents
  // at 20 percent give 8000 / 0.8 = 10000, so 100 in currency units. It rounds to a whole cent
  // before the division by 100. The discount has to stay below 100, or the divisor is zero.
  const { month, fee, offer, total } = pricePass(pass, now);
  // Less the discount, these are a month's price. The list can't say it: no whole percentage leads to a host's own
  // price.
  const beforeDiscount = (amount: Cents) => Math.round(amount / (1 - pass.discountPercent / 100)) / 100;
  // Either kind of reduction fills the two discounted prices, which are null otherwise. With a
  // month at 8000 cents and an offer of 1000, the one without fees is 70.
  const isReduced = pass.discountPercent > 0 || offer > 0;
  return {
    id: pass.id,
    active: pass.state === 'ACTIVE',
    discount: pass.discountPercent,
    hourlyPrice: pass.hourly / 100,
    hoursPerMonth: pass.hoursPerMonth,
    monthlyPriceNoFees: beforeDiscount(month),
    monthlyPriceWithFees: beforeDiscount(month + fee),
    discountedMonthlyPriceNoFees: isReduced ? (month - offer) / 100 : null,
    discountedMonthlyPriceWithFees: isReduced ? total / 100 : null,
    enabledForHolidays: pass.holidays,
    enabledForWeekends: holdsOnWeekends(pass),
    title: pass.name,
    type: pass.type,
    timeType: isForMornings(pass) ? 'MORNINGS' : 'ALL_DAY',
    maxGuestCount: maxGuestsOf(pass, listing),
    passExpiration: lastDayOf(listing, monthEnd(listing, monthStart)),
  };
}

/** The host sees the holder's pass, but not how it is paid for. */
const paymentSourceForOwner = (
  { guestId, paymentSourceId }: GuestPass,
  _args: unknown,
  { viewer }: Context,
) => (viewer?.id === guestId ? paymentSourceId : null);

// The parents are the world's own records.
export const resolvers: Resolvers = {
  // The same record, in the older API's words.
  BookingGuestPass: {
    booking_upsell_id: ({ trialBookingId }: GuestPass) => trialBookingId,
    user_id: ({ guestId }: GuestPass) => guestId,
    end: lastDay,
    isActive: (guestPass: GuestPass, _args, { now }) => isRunning(guestPass, now()),
    // Whatever isn't pending reads as paid here, a failed renewal included.
    state: ({ state }: GuestPass) => (state === 'PENDING' ? 'PENDING' : 'PAID'),
    auto_renew_state: ({ autoRenew }: GuestPass) => (autoRenew ? 'ENABLED' : 'DISABLED'),
    pass_id: ({ passId }: GuestPass) => passId,
    created_at: ({ createdAt }: GuestPass) => createdAt,
    price(guestPass: GuestPass, _args, { world }) {
      // Priced as of the moment the pass was created and not of today. The month and the fee are
      // added up without taking off an offer.
      const { month, fee } = pricePass(hostPassById(world, guestPass.passId), guestPass.createdAt);
      return (month + fee) / 100;
    },
    hours_left: ({ hoursLeft }: GuestPass) => hoursLeft,
    payment_source_id: paymentSourceForOwner,
    price_no_fees: (guestPass: GuestPass, _args, { world }) =>
      pricePass(hostPassById(world, guestPass.passId), guestPass.createdAt).month / 100,
  },

  Pass: {
    // Leaves out both the fee and the offer. The fee is in fullPrice, and the offer is in the two
    // discounted prices.
    price: (pass: HostPass, _args, context) =>
      money(listingOf(context, pass), pricePass(pass, context.now()).month),
    fullPrice: priceWithFee,
    discountedPrice: (pass: HostPass, _args, context) => offeredPrice(pass, context, 'withoutFee'),
    discountedFullPrice: (pass: HostPass, _args, context) => offeredPrice(pass, context, 'withFee'),
    renewalPrice: priceWithFee,
    eligibleDays: daysOf,
    // The host is told what they have set, and guests what is left of it while the place is open.
    availableTimes(pass: HostPass, _args, context) {
      const listing = listingOf(context, pass);
      // A host who has set no hours falls through to the same window that guests see.
      return timesOf((isHostOf(listing, context) && pass.hours) || windowOf(pass, listing));
    },
    maxDurationMinutes: (pass: HostPass, _args, context) => visitHoursOf(pass, listingOf(context, pass)) * 60,
    maxGuests(pass: HostPass, _args, context) {
      const listing = listingOf(context, pass);
      // With a pass for 20 guests and a place for 12, the host reads 20 and a guest 12.
      return isHostOf(listing, context) ? pass.maxGuests : maxGuestsOf(pass, listing);
    },
    maxDailyBookings: () => 1,
    maxActiveBookings: ({ maxUpcoming }: HostPass) => maxUpcoming,
    blackoutDays(pass: HostPass, _args, context) {
      const { address, timeZone } = listingOf(context, pass);
      // A pass that holds on holidays has no days to leave out. Otherwise the list starts from
      // today by the clock of the space.
      return pass.holidays ? [] : holidaysFrom(address.country, dayIn(timeZone, context.now()));
    },
    passAmenities: ({ amenityIds }: HostPass) => amenityIds,
    // Goes through the listing's amenities, so the names come in its order, and an id that the
    // listing no longer has yields no name.
    passAmenityNames: (pass: HostPass, _args, context) =>
      listingOf(context, pass)
        .amenities.filter(({ id }) => pass.amenityIds.includes(id))
        .map(({ amenity }) => amenity.name),
    totalHours: ({ hoursPerMonth }: HostPass) => hoursPerMonth,
    listing: (pass: HostPass, _args, context) => listingOf(context, pass),
    discount: ({ discountPercent }: HostPass) => discountPercent,
    discountType: () => 'PERCENTAGE',
    upsellDiscount(pass: HostPass, _args, context) {
      // pricePass decides by the clock whether the offer counts. Once it doesn't, the field is
      // null even if the pass still has an offer stored.
      const { offer } = pricePass(pass, context.now());
      return offer > 0
        ? { discountAmount: money(listingOf(context, pass), offer), expiresAt: pass.offer?.until }
        : null;
    },
    enabledForWeekends: holdsOnWeekends,
    enabledForHolidays: ({ holidays }: HostPass) => holidays,
  },

  PassListing: {
    coverImageUrl(listing: Listing, _args, { origin }) {
      const cover = coverOf(listing);
      return cover && origin + cover.path;
    },
    // An average of 0 goes out as null, so a space without a rating doesn't look like one rated
    // zero.
    rating: ({ id }: Listing, _args, { world }) => averageRating(reviewsOfListing(world, id)) || null,
    listingType: (listing: Listing) => ({
      id: listingTypes[listing.type].id,
      name: listing.type,
      label: labelOf(listing),
    }),
    ownerId: ({ hostId }: Listing) => hostId,
  },

  GuestPass: {
    userId: ({ guestId }: GuestPass) => guestId,
    end: lastDay,
    isActive: (guestPass: GuestPass, _args, { now }) => isRunning(guestPass, now()),
    isLegacy: ({ passId }: GuestPass, _args, { world }) => !isCurrent(world, hostPassById(world, passId)),
    // An entry with its own price keeps that. For others it is today's monthly price with the fee,
    // before the offer.
    price: ({ passId, monthPrice }: HistoryRecord, _args, context) =>
      (monthPrice ?? monthlyPrice(hostPassById(context.world, passId), context).withFee) / 100,
    // Before the pass's discount: less that, it is what buying the pass again costs now.
    monthlyPriceWithFees({ passId }: GuestPass, _args, { world, now }) {
      const pass = hostPassById(world, passId);
      // One division does two things: it undoes the discount and turns cents into currency units.
      // A total of 8000 at 20 percent is 8000 / 80 = 100. Unlike in toListingPass, the result
      // isn't rounded.
      return pricePass(pass, now()).total / (100 - pass.discountPercent);
    },
    priceNoFees: ({ passId }: GuestPass, _args, context) =>
      monthlyPrice(hostPassById(context.world, passId), context).withoutFee / 100,
    // The month to come has cost nothing yet.
    pricePaid: (guestPass: GuestPass, _args, { world }) =>
      money(listingOfPass(world, guestPass), isWaiting(guestPass) ? 0 : guestPass.paid),
    creditsUsed: (guestPass: GuestPass) => (isWaiting(guestPass) ? 0 : guestPass.creditsUsed),
    // What was left of a month that nothing followed is gone.
    hoursLeft: ({ state, end, hoursLeft }: GuestPass, _args, { now }) =>
      end > now() || state === 'RENEWAL_FAILED' ? hoursLeft : 0,
    bookingStats: (guestPass: GuestPass, _args, context) => statsOf(guestPass, context),
    pass: ({ passId }: GuestPass, _args, { world }) => hostPassById(world, passId),
    renewPass: (guestPass: GuestPass, _args, { world, now }) => renewalFor(world, guestPass, now()),
    // Asks the same question as renewPass, so the flag and the pass offered agree.
    renewAvailable: (guestPass: GuestPass, _args, { world, now }) =>
      renewalFor(world, guestPass, now()) !== undefined,
    // An empty reason becomes null as well, and so does a pass that wasn't cancelled.
    cancelReason: ({ cancellation }: GuestPass) => cancellation?.reason || null,
    canceledAt: ({ cancellation }: GuestPass) => cancellation?.at,
    // Differs from auto_renew_state above, which reads the setting alone: a pass in its last month
    // shows as disabled here although the setting is on.
    autoRenewState: (guestPass: GuestPass, _args, { world }) =>
      guestPass.autoRenew && !isLastMonth(world, guestPass) ? 'ENABLED' : 'DISABLED',
    paymentSourceId: paymentSourceForOwner,
    maxGuestCount: ({ passId }: GuestPass, _args, context) => {
      const pass = hostPassById(context.world, passId);
      return maxGuestsOf(pass, listingOf(context, pass));
    },
  },

  PassHolder: {
    userId: ({ guestId }: GuestPass) => guestId,
    firstName: ({ guestId }: GuestPass, _args, { world }) => userById(world, guestId).firstName,
    lastName: ({ guestId }: GuestPass, _args, { world }) => userById(world, guestId).lastName,
    imgUrl({ guestId }: GuestPass, _args, { world, origin }) {
      const { avatarPath } = userById(world, guestId);
      return avatarPath && origin + avatarPath;
    },
    memberSince: ({ guestId }: GuestPass, _args, { world }) => userById(world, guestId).createdAt,
    // The holder is the guest pass record seen from another side, so the same record is handed on
    // for the GuestPass resolvers to read.
    guestPass: (guestPass: GuestPass) => guestPass,
  },
};
