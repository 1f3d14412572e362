/*
 * Reports the result of a submitted booking, good or bad, through sendPurchase. The submission is
 * turned into two sets of fields, one about the booking and one for a success, by small functions
 * that read its choices and change nothing. Whatever can be missing gets a fallback, such as a
 * total of 0 without pricing.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { readIso } from '@/components/utils/time/readTime';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { PaymentPlatformType, Type } from '@/core/analytics/plan/enums';
import { Logger } from '@/core/logging/Logger';
import { userStore } from '@/core/stores/userStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import {
  getBookingPassTrackingAttributes,
  mapPassTypeToTracking,
} from '@/domain/passes/tracking/passAttributes';
import { KLARNA_PAY_ID } from '@/domain/payments/pseudoSources';
import { getPaymentPlatform, sendPurchase } from '@/domain/payments/sendPurchase';
import { passSentAlong } from './passSentAlong';
import type { Submission } from './Submission';

/**
 * The flag and the type are passed on separately and neither is derived from the other, so a
 * caller has to set both to agree.
 */
type Outcome = {
  isSuccessfullySubmitted: boolean;
  unSuccessfullySubmittedReasons?: string[];
  bookingId?: string | number | null;
  type: 'success' | 'failure';
};

type Analytics = {
  searchId?: string;
  /** The card was added during this checkout. */
  isNewPayment: boolean;
};

/** Not awaited by its callers, so a failure is only reported. */
export async function trackBookingSubmitted(submission: Submission, outcome: Outcome, analytics: Analytics) {
  const { listing, choices } = submission;
  try {
    // The descriptions are built inside the try as well, so an error thrown while building them is
    // logged just like a failed sending.
    await sendPurchase({
      type: outcome.type,
      listing,
      price: choices.pricing?.guestTotal ?? 0,
      method: choices.paymentMethod,
      coupon: choices.promoCode?.name,
      unSuccessfullySubmittedReasons: outcome.unSuccessfullySubmittedReasons,
      details: describeBooking(submission, outcome, analytics),
      successDetails: describeSuccess(submission, outcome),
    });
  } catch (error) {
    Logger.ddReport(error);
  }
}

function describeBooking(submission: Submission, outcome: Outcome, analytics: Analytics) {
  const { choices } = submission;
  const { selectedDate } = choices.bookingConfig;
  const party = partyOf(choices.bookingConfig);
  const total = choices.pricing?.guestTotal ?? 0;
  // The pass is the one that passSentAlong lets through, not simply the selected one. If the
  // pricing is known but has no pass discount amount, the booking counts as made without a pass.
  const { bookingWithPass } = getBookingPassTrackingAttributes({
    guest_pass_id: passSentAlong(choices)?.id,
    reservation_price_total: total,
  });

  // Seconds are rounded down: a result after 2,900 ms is reported as 2. A missing booking id
  // becomes an empty string here.
  return {
    guestAge: userStore.getState().getUserAge(),
    dateSelected: selectedDate ? toUtcMidnight(selectedDate) : null,
    ...describePromoCode(submission),
    isSuccessfullySubmitted: outcome.isSuccessfullySubmitted,
    paymentMethodDetails: describePayment(submission, analytics.isNewPayment),
    searchId: analytics.searchId,
    subtotal: total,
    timeToResultSeconds: Math.floor((Date.now() - submission.startedAt) / 1000),
    totalAdultGuests: party.adults,
    totalChildrenGuests: party.children,
    totalInfantGuests: party.infants,
    totalPetGuests: party.pets,
    totalGuests: sumGuests(party),
    bookingId: outcome.bookingId ? String(outcome.bookingId) : '',
    ...describeFees(submission),
    bookingWithPass,
    purchaseType: Type.StandardBooking,
  };
}

function describeSuccess(submission: Submission, { bookingId }: Outcome) {
  const { reasonForBooking, messageForHost } = submission.choices;
  // Takes the same decision as describeBooking, so both parts of the report agree on the pass.
  // Without one, the spread below adds no pass fields at all.
  const pass = passSentAlong(submission.choices);
  return {
    order_id: String(bookingId),
    bookingSpecialOfferId: submission.bookingId,
    ...(pass && {
      passId: Number(pass.passId),
      passType: mapPassTypeToTracking(pass.pass.type),
      userPassId: pass.userId,
    }),
    ...describeDeal(submission),
    bookingReason: reasonForBooking && reasonForBookingForTrack[reasonForBooking.icon],
    bookingMessage: messageForHost,
  };
}

function describePromoCode({ choices }: Submission) {
  const { promoCode } = choices;
  // The type of the code decides which figure counts. A 20 percent code gives a discount of 20, an
  // amount total of 0 and percent savings of 20; an amount code of 15 gives 15, 15 and 0. With no
  // code, the numbers are 0 and the coupon is empty.
  const isAmount = promoCode?.discountType === 'amount';
  const [value, percent] = [promoCode?.discountValue ?? 0, promoCode?.discountPercent ?? 0];
  return {
    coupon: promoCode?.name ?? '',
    discount: isAmount ? value : percent,
    promoCodeDetails: {
      isPromoCodeApplied: !!promoCode,
      promoCodeAmountTotal: isAmount ? value : 0,
      promoCodeName: promoCode?.name,
      promoCodePercentSavings: promoCode && !isAmount ? percent : 0,
    },
  };
}

function describePayment({ choices }: Submission, isNewPaymentId: boolean) {
  const { isUsingKlarna, paymentMethod } = choices;
  // Klarna takes precedence over a payment method that is still selected, and it does not count as
  // a new payment id even if a card was added during this checkout.
  const paymentId = isUsingKlarna ? KLARNA_PAY_ID : paymentMethod?.id;
  return {
    isNewPaymentId: isNewPaymentId && !isUsingKlarna,
    paymentId: paymentId && String(paymentId),
    paymentPlatformType: isUsingKlarna ? PaymentPlatformType.Klarna : getPaymentPlatform(paymentMethod),
  };
}

function describeFees({ choices }: Submission) {
  // Without pricing, each fee is 0. A host fee of 12 and a service fee of 8 are reported as a
  // total of 20.
  const { hostFee = 0, serviceFee = 0 } = choices.pricing ?? {};
  return { hostFee, guestFee: serviceFee, totalFeesToBeCollected: hostFee + serviceFee };
}

function describeDeal({ listing, choices }: Submission) {
  const promo = listing.featured_promo_code;
  // A deal counts when the guest's code has exactly the name of the code featured by the listing;
  // another code, or none, is reported as no deal.
  if (!promo || promo.promo_code !== choices.promoCode?.name) return { hasDeal: false };
  // A date that cannot be read arrives as NaN. It must be checked before toISOString, which throws
  // on an invalid date and would cost the whole report, not just the expiry.
  const redeemBy = readIso(promo.redeem_by);
  return {
    hasDeal: true,
    amountOff: String(promo.percent_off),
    expireDate: Number.isNaN(redeemBy) ? undefined : new Date(redeemBy).toISOString(),
  };
}
