/*
 * Answers the GraphQL fields and mutations that concern a single booking. A mutation hands its
 * input to the booking modules, apart from check-in, which is decided and written to the booking
 * here. The fields of a booking are worked out when they are read: refunds and payments come from
 * the ledger helpers, places are blurred, and many fields are wrapped by hiddenFromJoined. A
 * service travels together with its booking, since its own fields draw on both. Payments and
 * service prices are divided by 100 on their way out, while the refund sums are handed on as they
 * are.
 */
import { acceptRequest, declineRequest, type ReservationInput } from '../booking/answerRequest';
import { announceBooking } from '../booking/bookingNews';
import { type CancelInput, callOff } from '../booking/callOff';
import { findOwnBooking } from '../booking/findOwnBooking';
import { heldFor } from '../booking/holdAnew';
import type { LedgerEntry } from '../booking/ledger';
import { givenBackFor, paymentsOf } from '../booking/refund';
import { findRefundProblem } from '../booking/refundStay';
import { CREDIT_PER_INVITE } from '../booking-invites/invitesExperiment';
import { findReadableBooking, hiddenFromJoined } from '../booking-invites/readingRights';
import type { Context, Resolvers } from '../context';
import { orRefusal, refuse } from '../context';
import { mayKnowTheWayIn } from '../data/access';
import type { BookedService, Booking } from '../data/Booking';
import { BookingStatus } from '../data/Booking';
import type { Cents } from '../data/countries';
import { listingById, userById } from '../data/lookups';
import { DAY, HOUR, shifted, utcText } from '../data/time';
import type { World } from '../data/World';
import { noteFor } from '../messages/addNote';
import { hostPassById } from '../passes/heldPasses';
import { trialOf } from '../passes/trialPass';
import { fees } from '../pricing/fees';
import { moneyText } from '../pricing/money';
import { describeListingDetails } from './listingDetails';

/** The pass that pays for a booking, or began with it. */
const passOf = (booking: Booking, world: World) =>
  world.guestPasses.find(({ id }) => id === booking.guestPassId) ?? trialOf(world, booking);

/** What went back of a booking that came to nothing, or of a stay that its host has refunded. */
function refundOf(booking: Booking, _args: unknown, { world, viewer }: Context) {
  const { cancellation, price, confirmedAt, guestId, refund } = booking;
  // A refund's own time wins over that of the cancellation. With neither there is nothing to tell,
  // and while the compensation reads 'NotSelected' a cancelled booking shows no refund either.
  const at = refund?.at ?? cancellation?.at;
  if (!at || cancellation?.compensation === 'NotSelected') return null;
  // Nobody had paid. That its guest had spent credits on it is between them and the marketplace.
  if (!confirmedAt && !(refund?.credits && viewer?.id === guestId)) return null;
  // Serves both the Klarna share and the lifeguard. It starts at 0, so a booking without a
  // matching entry gives 0 instead of failing on an empty list.
  const sumOf = (test: (entry: LedgerEntry) => boolean) =>
    givenBackFor(world, booking)
      .filter(test)
      .reduce((sum, { amount }) => sum + amount, 0);
  const klarna = sumOf(({ purpose, paidWith }) => purpose === 'booking' && paidWith === 'klarna');
  const money = refund?.money ?? 0;
  // The deposit counts as given back where a confirmed booking was cancelled. A stay that was
  // refunded without a cancellation leaves it at 0 here.
  const deposit = cancellation && confirmedAt ? price.deposit : 0;
  // Undefined without a cancellation, so a plain refund counts neither the lifeguard nor any
  // Klarna fees.
  const isInTime = cancellation && !cancellation.isForfeited;
  // No part of the refund for the host, nor after a late cancellation, when nothing else comes back.
  const lifeguard = isInTime && viewer?.id === guestId ? sumOf(({ purpose }) => purpose === 'service') : 0;
  // Klarna's share is taken out of the card's, so that no cent is told twice. With 10000 refunded,
  // 4000 of it by Klarna, a deposit of 5000 and a lifeguard of 2000, the card gets 10000 - 4000 +
  // 5000 + 2000 = 13000. If the total was 12000 and the cancellation in time, the Klarna fees are
  // 12000 - 10000 = 2000.
  return {
    canceledAt: utcText(at),
    cardRefundAmount: money - klarna + deposit + lifeguard,
    creditsRefundAmount: refund?.credits ?? 0,
    depositRefundAmount: deposit,
    klarnaFees: klarna > 0 && isInTime ? price.total - money : 0,
    klarnaRefundAmount: klarna,
  };
}

/** Only roughly, for whoever may not know the way in. */
const placeOf = (part: 'latitude' | 'longitude') => (booking: Booking, _args: unknown, context: Context) => {
  const listing = listingById(context.world, booking.listingId);
  const exact = listing.address[part];
  // Two decimals turn 34.0522 into 34.05, which can be off by half a kilometre or so. toFixed
  // gives a string, hence the Number around it.
  return mayKnowTheWayIn(context, listing) ? exact : Number(exact.toFixed(2));
};

const explanationOf = (booking: Booking, context: Context) =>
  booking.cancellation &&
  noteFor(booking.cancellation.explanation, booking.cancellation.by, booking, context);

/**
 * Gives undefined where the booking has no service of this kind, otherwise the pair that the
 * BookingService fields below unpack.
 */
const describeService = (kind: BookedService['kind']) => (booking: Booking) => {
  const service = booking.services?.find((each) => each.kind === kind);
  return service && { service, booking };
};
type Service = { service: BookedService; booking: Booking };

export const resolvers: Resolvers = {
  Query: {
    listingDetailsByBooking(_root, { bookingId }: { bookingId: string }, context) {
      // The id arrives as a string, while bookings are looked up by number. The booking must be
      // found for this viewer before its listing is described.
      const booking = findReadableBooking(Number(bookingId), context);
      return describeListingDetails(context.world, listingById(context.world, booking.listingId));
    },
    serviceCharge: () => [
      { id: 1, name: 'service_fee', percentage: fees.guestPercent },
      { id: 2, name: 'large_party_service_fee', percentage: fees.largePartyPercent },
      { id: 3, name: 'referral_credit', percentage: CREDIT_PER_INVITE / 100 },
    ],
  },

  Mutation: {
    checkInBooking: (_root, { data }: { data: { booking_id: number } }, context) =>
      checkIn(data.booking_id, context),
    approveReservation: (_root, { data }: { data: ReservationInput }, context) =>
      acceptRequest(data, context),
    declineReservation: (_root, { data }: { data: ReservationInput }, context) =>
      declineRequest(data, context),
    cancelReservation: (_root, { data }: { data: CancelInput }, context) => callOff(data, context),
  },

  Booking: {
    latitude: placeOf('latitude'),
    longitude: placeOf('longitude'),
    // Whoever is not the guest who booked gets an empty list, not an error. A visitor without an
    // account has no id that could match.
    paymentBreakdown: (booking: Booking, _args, context) =>
      booking.guestId === context.viewer?.id ? describePayments(booking, context) : [],
    premium_id: () => null,
    // The first of these that is set wins. A booking that was confirmed and then cancelled
    // therefore shows the time of its cancellation.
    updated_at: ({ former, cancellation, confirmedAt, createdAt }: Booking) =>
      utcText(cancellation?.at ?? former?.until ?? confirmedAt ?? createdAt),
    ...hiddenFromJoined(
      {
        is_in_refund_window: (booking: Booking, _args, { now }) =>
          !findRefundProblem(booking, 'guest', now()),
      },
      false,
    ),
    ...hiddenFromJoined({
      booking_host_cancellation: (booking: Booking, _args, context) => {
        const { id, cancellation } = booking;
        // 'NotSelected' is a text as well and passes this test, so the row appears while refundOf
        // still answers null.
        return cancellation?.by === 'host' && cancellation.compensation
          ? {
              id,
              created_at: cancellation.at,
              guest_compensation: cancellation.compensation,
              note: explanationOf(booking, context),
            }
          : null;
      },
      cancelRefund: refundOf,
      cancel_chat_message: (booking: Booking, _args, context) => explanationOf(booking, context),
      cancel_reason_message: (booking: Booking, _args, context) => explanationOf(booking, context),
      guestPass: (booking: Booking, _args, { world }) => passOf(booking, world),
      guestPassName(booking: Booking, _args, { world }) {
        // Without a pass the name stays undefined and hostPassById isn't asked.
        const pass = passOf(booking, world);
        return pass && hostPassById(world, pass.passId).name;
      },
      guest_pass_id: ({ guestPassId }: Booking) => guestPassId,
      lifeguard: describeService('lifeguard'),
      monitor: describeService('monitor'),
      // What was called off or refunded tells how many went back. A request that came to nothing has used none.
      pass_hours_used: ({ passHours, passHoursBack, confirmedAt }: Booking) =>
        (confirmedAt && passHoursBack) || passHours,
      promocode({ price }: Booking) {
        // Cuts without a promoId are passed over, and the first one that has it counts. From a
        // title such as 'Promo code SPLASH' just 'SPLASH' is left.
        const cut = price.cuts.find(({ promoId }) => promoId);
        return (
          cut && {
            promo_code: cut.title.replace('Promo code ', ''),
            off_type: 'percent',
            percent_off: cut.percent,
            deduct_host_payout: true,
          }
        );
      },
      upsold_pass_id: (booking: Booking, _args, { world }) => trialOf(world, booking)?.passId,
    }),
  },

  BookingService: {
    id: ({ service }: Service) => service.id,
    booking_id: ({ booking }: Service) => booking.id,
    end_datetime_utc: ({ booking }: Service) => utcText(booking.end),
    // They come a quarter of an hour early.
    start_datetime_utc: ({ booking }: Service) => utcText(shifted(booking.start, -HOUR / 4)),
    price: ({ service }: Service) => service.price / 100,
    provider_id: ({ service }: Service) => service.providerId,
    provider_name: ({ service }: Service) => service.providerName,
    reservation_id: ({ service }: Service) => service.id,
    status: () => 'CONFIRMED',
    type: ({ service }: Service) => service.kind.toUpperCase(),
  },
};

/** From a day before the stay until it ends. Asking again is no mistake: the first answer may have got lost. */
function checkIn(bookingId: number, context: Context) {
  // Each refuse below ends the check-in at once, so nothing after it runs, and orRefusal answers
  // with the status given here.
  return orRefusal('CHECKED_IN_FAILED', () => {
    const { world } = context;
    // Read once, so that the checks and the stored time speak of the same moment.
    const now = context.now();
    const { booking, side } = findOwnBooking(bookingId, context);
    if (side === 'host') refuse('Only your guest can check in.');
    // A guest who is checked in already skips these checks and gets the same success, even after
    // the end of the stay. The first time is kept and no second news goes out.
    if (!booking.checkedInAt) {
      if (booking.status !== BookingStatus.Confirmed) refuse("This reservation can't be checked in to.");
      if (booking.end <= now) refuse('This stay is over.');
      // With now at Monday noon, a start on Tuesday at noon is let through and one a minute later
      // is not. A stay that has begun can still be checked in to until its end.
      if (booking.start > shifted(now, DAY)) refuse('Check-in opens 24 hours before the start.');
      // Stored before the news goes out, so that whoever reads the booking on hearing it finds the
      // check-in.
      booking.checkedInAt = now;
      announceBooking(world, booking, 'updated');
    }
    return { status: 'CHECKED_IN_SUCCESS', message: 'You are checked in.' };
  });
}

const WALLETS: Record<string, string> = { google_pay: 'Google Pay', klarna: 'Klarna' };

/** What each way of paying has paid, in the guest's words. For a request that is open, money is only held. */
function describePayments(booking: Booking, { world, viewer }: Context) {
  const { price, guestId, listingId, status, confirmedAt, services = [] } = booking;
  const isHeld = status === BookingStatus.Pending || status === BookingStatus.Approved;
  // The way is looked up among the guest's cards first, then among the wallets. What is in
  // neither, or is missing, is called plain 'Card'.
  const nameOf = (way?: string | null) => {
    const card = userById(world, guestId).cards.find(({ id }) => id === way);
    return card ? `${card.brand} ending in ${card.last4}` : (WALLETS[way ?? ''] ?? 'Card');
  };
  const lifeguard = services.find(({ kind }) => kind === 'lifeguard');
  // Google Pay goes out as 'card', since Klarna alone keeps a method of its own here; the wallet
  // still shows in the words.
  const listWays = (ways: Map<string, Cents>, words: string) =>
    [...ways].map(([way, amount]) => ({
      amount,
      paymentMethod: way === 'klarna' ? way : 'card',
      words: `${words} ${nameOf(way)}`,
    }));
  // The lifeguard and the credits are listed whether they were used or not. If not, their amounts
  // are 0 and the filter at the end drops them.
  const payments = [
    ...(isHeld ? listWays(heldFor(world, booking), 'held with') : []),
    ...(confirmedAt ? listWays(paymentsOf(world, booking), 'paid with') : []),
    {
      amount: lifeguard?.price ?? 0,
      paymentMethod: 'card',
      words: `paid with ${nameOf(lifeguard?.cardId)} for the lifeguard`,
    },
    { amount: price.credits, paymentMethod: 'credits', words: 'paid with Lagunex credits' },
  ];
  const { country } = listingById(world, listingId).address;
  return payments
    .filter(({ amount }) => amount > 0)
    .map(({ amount, paymentMethod, words }) => ({
      icon: paymentMethod,
      paymentMethod,
      amount: amount / 100,
      displayLine: `${moneyText(amount, country, viewer?.country)} ${words}`,
    }));
}
