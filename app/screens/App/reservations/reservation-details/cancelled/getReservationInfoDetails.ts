/*
 * Turns one cancelled reservation into the texts of its details. readCancellation first settles
 * the facts, such as who cancelled, whether it was in time and what the host earns, and the
 * writers below mostly decide from that one object, so that the sections do not contradict each
 * other. The reasons come from the reservation itself and are told to any viewer. Outcomes are for
 * the host and are an empty list for others, while the refund and the policy are for the booker
 * and are false where they do not apply.
 */
import pluralize from 'pluralize';
import { readIso } from '@/components/utils/time/readTime';
import { writeInstant } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { GuestCompensation } from '@/core/enums/booking';
import { Localization } from '@/core/localization/Localization';
import { userStore } from '@/core/stores/userStore';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { wordCancelReason } from '@/domain/bookings/reasons/wordCancelReason';
import { endedUnpaid } from '@/domain/bookings/statusGroups';
import { readPayments, writeCredits } from '@/domain/refunds/readPayments';
import { DAYS_TO_REFUND } from '@/domain/refunds/refundTexts';
import { readRefund } from '@/domain/reservations/cancellation/readRefund';
import type { CancelledReservation } from './CancelledReservation';
import { describeWholeRefund } from './describeWholeRefund';

/**
 * Only describePolicy sets showUserCanRequestRefund, and only on its first item.
 */
export type DetailItem = { title: string; description: string; showUserCanRequestRefund?: boolean };
export type RefundDetails = { title: string; details: { icon: string; description: string }[] };

const HOURS_A_DAY = 24;

/** Everything that a cancelled reservation tells the signed-in user, in words. */
export function getReservationInfoDetails(reservation: CancelledReservation, isHost: boolean) {
  const cancellation = readCancellation(reservation, isHost);
  const { cancelledAt } = cancellation;
  return {
    /** By the device's clock, as are all times of a cancellation. */
    cancellationDate: writeInstant(cancelledAt, 'Jul 04, 2024 at 9:05 AM', DEVICE_ZONE),
    reservationDetailsHeader: { cancellationText: writeNotice(cancellation) },
    cancellationDetails: [...listReasons(reservation), ...listOutcomes(cancellation)],
    cancellationRefund: describeRefund(reservation, cancellation),
    cancellationPolicy: describePolicy(reservation, cancellation),
  };
}

/**
 * Derived from the function, so a fact added to its result reaches the writers without a second
 * declaration.
 */
type Cancellation = ReturnType<typeof readCancellation>;

function readCancellation(reservation: CancelledReservation, isHost: boolean) {
  const { cancelled_by_role: role, cancelled_at_utc, host_will_earn, poolPrivate, user } = reservation;
  // Read once from the store, outside of React: a later change of user shows only when this is
  // called again.
  const viewerId = userStore.getState().user?.id;
  const cancelledAt = readIso(cancelled_at_utc);
  const deadline = ReservationService.getReservationCancellationPolicyDate(reservation).getTime();
  // Zero, negative and missing earnings all become undefined, so a plain truthiness check is
  // enough further down.
  const payout = host_will_earn && host_will_earn > 0 ? host_will_earn : undefined;
  const refund = readRefund(reservation);
  // Credits may have paid for what the pass did not. A host isn't told of them, but earns by them.
  const hasPaidMore = refund.hasRefund || (isHost ? !!payout : readPayments(reservation).credits > 0);
  // Support has states of its own, which say so where no role does.
  const supportCancelled = role ? role === 'Admin' : reservation.status !== BookingStatuses.Cancelled;
  // Takes whole units of the currency of the pool's country, while refunds are held in cents.
  // Those have to go through formatCents, which turns 1250 into 12.5 before formatting.
  const formatMoney = (amount: number) =>
    Localization(poolPrivate.country_code).formatCurrency(amount, { showZeroCents: true });

  return {
    cancelledAt,
    hostCancelled: role === 'Host',
    guestCancelled: role !== 'Host' && !supportCancelled,
    isHost,
    isBooker: viewerId === user.id,
    /** Nobody knows without the policy, which goes with its listing. */
    isInTime: poolPrivate.cancellation_policy ? cancelledAt < deadline : undefined,
    isUnpaid: endedUnpaid(reservation),
    isCoveredByPass: ReservationService.isCompletelyCoveredWithPass(reservation) && !hasPaidMore,
    isStillToChoose:
      reservation.booking_host_cancellation?.guest_compensation === GuestCompensation.NotSelected,
    refund,
    payout: payout && formatMoney(payout),
    formatCents: (cents: number) => formatMoney(cents / 100),
  };
}

/**
 * The order matters. Once the host is ruled out, a cancellation that is not the guest's can only
 * be support's. The last line is for a viewer who is neither the host nor the booker and so can't
 * be addressed as "you".
 */
function sayWho({ hostCancelled, guestCancelled, isHost, isBooker }: Cancellation) {
  if (hostCancelled) return isHost ? 'You cancelled' : 'Your host cancelled';
  if (!guestCancelled) return 'Our support team cancelled';
  if (isHost) return 'Your guest cancelled';
  return isBooker ? 'You cancelled' : 'Booking cancelled';
}

function writeNotice(cancellation: Cancellation) {
  const { cancelledAt, isBooker, refund } = cancellation;
  const date = writeInstant(cancelledAt, 'July 4, 2024', DEVICE_ZONE);
  // Only the booker reads of the refund here; the host learns of it from listOutcomes.
  const outcome = refund.hasRefund && isBooker ? ' and a refund was issued' : '';
  // An empty date drops the " on " with it. In full, a booker may read "You cancelled on July 4,
  // 2024 and a refund was issued".
  return `${sayWho(cancellation)}${date && ` on ${date}`}${outcome}`;
}

/**
 * The canceller's own words stand in for a reason that says nothing or is kept back, or follow one that they do not
 * repeat. Whoever wrote none may have had the reason sent in their place.
 */
function listReasons(reservation: CancelledReservation): DetailItem[] {
  const { cancel_reason: reason, cancel_reason_message, cancel_chat_message } = reservation;
  // Ignores case and outer spaces, and takes null for an empty text: "Bad weather " and "bad
  // weather" are the same.
  const same = (one: string | null, other: string | null) =>
    (one ?? '').trim().toLowerCase() === (other ?? '').trim().toLowerCase();
  const saysNothing = /other|uncomfortable/i.test(reason ?? '');
  const message = cancel_reason_message || cancel_chat_message;
  // With the reason "Other" and the words "My flight moved", the words become the reason itself,
  // and a second item would say them twice. With the reason "Bad weather" and the same words, the
  // reason is told first and the words follow as "Message".
  const repeats =
    saysNothing ||
    [cancel_chat_message, cancel_reason_message].some((words) => same(words, reason)) ||
    same(message, 'Other');
  // Words that merely copy the reason count as none, so a vague reason is then told as plain
  // "Other".
  const ownWords = same(cancel_reason_message, reason) ? '' : cancel_reason_message;
  const told = saysNothing
    ? ownWords || 'Other'
    : wordCancelReason(reason, reservation.poolPrivate.listingType.name);

  return [
    { title: 'Reason for cancellation', description: told ?? '' },
    ...(message && !repeats ? [{ title: 'Message', description: message }] : []),
  ];
}

/** What became of the money, for the host. */
function listOutcomes(cancellation: Cancellation): DetailItem[] {
  const { hostCancelled, guestCancelled, isHost, isInTime, isCoveredByPass, refund, payout } = cancellation;
  // Some servers name earnings even if nobody had paid.
  if (!isHost || isCoveredByPass || cancellation.isUnpaid) return [];
  // Has to come before the next check, which holds for any cancellation by the host and would call
  // the guest refunded before the guest has chosen.
  if (hostCancelled && cancellation.isStillToChoose) {
    const description = 'Because you cancelled, your guest can choose between credits and their money back';
    return [{ title: 'Your guest will be refunded', description }];
  }
  // A refund after a guest's cancellation goes before the payout: the host is told of one or the
  // other, not both.
  if (hostCancelled || (guestCancelled && refund.hasRefund)) {
    return [{ title: 'Your guest was refunded', description: explainRefund(cancellation) }];
  }
  // From here on the guest cancelled and got no refund. Without a known policy isInTime is
  // undefined, which lets the payout through but leaves out its explanation, since nobody can say
  // that the guest was late.
  if (!guestCancelled || !payout || isInTime) return [];
  const reason = isInTime === false ? ' because your guest cancelled after the free cancellation window' : '';
  return [{ title: 'Payout', description: `You were paid ${payout}${reason}` }];
}

/** To the host. */
function explainRefund({ hostCancelled, isInTime }: Cancellation) {
  // Checked before the window, which has no bearing on a cancellation by the host.
  if (hostCancelled) return "Because you cancelled, the guest's payment was refunded";
  if (isInTime === undefined) return "This booking was cancelled, and the guest's payment was refunded";
  return isInTime
    ? "This booking was cancelled within the free cancellation window, so the guest's payment was refunded"
    : 'This booking was cancelled after the free cancellation window, and you refunded your guest';
}

function describeRefund(
  reservation: CancelledReservation,
  cancellation: Cancellation,
): RefundDetails | false {
  const { isBooker, refund, formatCents } = cancellation;
  if (!isBooker || !refund.hasRefund) return false;

  // The day of the refund, which is read from the refund itself and not from the cancellation.
  const date = writeInstant(reservation.cancelRefund?.canceledAt, 'July 4, 2024', DEVICE_ZONE);
  const ways = [
    {
      amount: refund.card,
      icon: 'Money',
      words: `refund issued to original payment method on ${date}. It may take ${DAYS_TO_REFUND} to appear into your account.`,
    },
    {
      amount: refund.credits,
      icon: 'PiggyBank',
      words: `refund issued via Lagunex credits on ${date}.`,
      // Overrides the default formatCents below, because credits are worded by writeCredits. It
      // too is handed whole units.
      write: (cents: number) => writeCredits(cents / 100),
    },
    {
      amount: refund.klarna,
      icon: 'Klarna',
      words: `refund issued via Klarma on ${date}. ${formatCents(refund.klarnaFees)} was not refunded in order to cover Klarna's transaction costs.`,
    },
  ];
  // One refund may be split over several ways, and each way with an amount gets a line. With 3000
  // on the card, 2000 in credits and 0 by Klarna there are two lines, for 30 and for 20.
  return {
    title: describeWholeRefund(reservation),
    details: ways
      .filter(({ amount }) => amount > 0)
      .map(({ amount, icon, words, write = formatCents }) => ({
        icon,
        description: `${write(amount)} ${words}`,
      })),
  };
}

/** "2 days (48 hours)" */
function describeWindow(hours: number) {
  // The last argument puts the number in front of the word, as in "1 hour" or "12 hours".
  const inHours = pluralize('hour', hours, true);
  // 12 stays "12 hours", 24 becomes "1 day (24 hours)", and 36 becomes "1.5 days (36 hours)", as
  // days are not rounded.
  return hours < HOURS_A_DAY ? inHours : `${pluralize('day', hours / HOURS_A_DAY, true)} (${inHours})`;
}

/** Why a guest who cancelled too late gets nothing back. */
function describePolicy(reservation: CancelledReservation, cancellation: Cancellation): DetailItem[] | false {
  const { guestCancelled, isBooker, isInTime, isCoveredByPass, refund, isStillToChoose } = cancellation;
  // Compared with false on purpose: undefined means that the policy is unknown, and such a guest
  // must not be called late. It also ensures that there is a policy to quote at the end.
  const isLate = isInTime === false && !cancellation.isUnpaid;
  if (!isBooker || !guestCancelled || !isLate || isCoveredByPass || refund.hasRefund || isStillToChoose) {
    return false;
  }

  const { poolPrivate, lifeguard } = reservation;
  // filter drops whatever did not apply, so the count decides between "was" and "were". A deposit
  // alone gives "the security deposit was refunded", and with a lifeguard it is "the security
  // deposit and the lifeguard were refunded".
  const back = [refund.deposit > 0 && 'the security deposit', lifeguard && 'the lifeguard'].filter(Boolean);
  const goneBack =
    back.length > 0
      ? ` Because the booking did not take place, ${back.join(' and ')} ${back.length > 1 ? 'were' : 'was'} refunded.`
      : '';
  return [
    {
      title: 'The booking is not eligible for a refund',
      description: `You cancelled outside the grace period of your host's cancellation policy.${goneBack}`,
      showUserCanRequestRefund: reservation.is_in_refund_window,
    },
    {
      title: "Host's cancellation policy",
      description: `Full refund up to ${describeWindow(Number(poolPrivate.cancellation_policy?.hours))} before the booking start time`,
    },
  ];
}
