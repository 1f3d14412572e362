import { metaFormatters } from '@/components/utils/address/metaFormatters';
import { sumGuests } from '@/components/utils/sumGuests';
import { readIso } from '@/components/utils/time/readTime';
import { ContentType, PaymentPlatformType, Type } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { countryCodeToCountryName } from '@/core/localization/countryCodeToCountryName';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { getCheckoutId } from '@/core/session/storedValues';
import { userStore } from '@/core/stores/userStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';
import { reasonForBookingForTrack } from '@/domain/bookings/reasons/reasonForBookingForTrack';
import { mapListingTypeToTrackingProperty } from '@/domain/listings/mapListingTypeToTrackingProperty';
import {
  getBookingPassTrackingAttributes,
  mapPassTypeToTracking,
} from '@/domain/passes/tracking/passAttributes';
import { APPLE_PAY_ID, GOOGLE_PAY_ID, KLARNA_PAY_ID } from '@/domain/payments/pseudoSources';
import type { Submission } from './Submission';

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

const WALLETS: Partial<Record<string, PaymentPlatformType>> = {
  [APPLE_PAY_ID]: PaymentPlatformType.ApplePay,
  [GOOGLE_PAY_ID]: PaymentPlatformType.GooglePay,
};

function describePayment({ choices }: Submission, isNewPaymentId: boolean) {
  const { isUsingKlarna, paymentMethod } = choices;
  const paymentId = isUsingKlarna ? KLARNA_PAY_ID : paymentMethod?.id;
  return {
    isNewPaymentId: isNewPaymentId && !isUsingKlarna,
    paymentId: paymentId && String(paymentId),
    paymentPlatformType: isUsingKlarna
      ? PaymentPlatformType.Klarna
      : paymentMethod && (WALLETS[paymentMethod.id] ?? paymentMethod.type),
  };
}

function describePromoCode({ choices }: Submission) {
  const { promoCode } = choices;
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

function describeFees({ choices }: Submission) {
  const { hostFee = 0, serviceFee = 0 } = choices.pricing ?? {};
  return { hostFee, guestFee: serviceFee, totalFeesToBeCollected: hostFee + serviceFee };
}

async function describeBooking(submission: Submission, outcome: Outcome, analytics: Analytics) {
  const { listing, choices } = submission;
  const { selectedDate } = choices.bookingConfig;
  const party = partyOf(choices.bookingConfig);
  const total = choices.pricing?.guestTotal ?? 0;
  const currency = Localization(listing.country_code).getCurrency();
  const category = listing.listingType?.name ?? '';
  const promoCode = describePromoCode(submission);
  const { bookingWithPass } = getBookingPassTrackingAttributes({
    guest_pass_id: choices.selectedPass?.id,
    reservation_price_total: total,
  });

  return {
    guestAge: userStore.getState().getUserAge(),
    affiliation: 'Lagunex',
    category,
    checkoutId: await getCheckoutId(),
    currency,
    dateSelected: selectedDate ? `${selectedDate}T00:00:00.000Z` : null,
    ...promoCode,
    isSuccessfullySubmitted: outcome.isSuccessfullySubmitted,
    listingId: listing.id,
    name: listing.title,
    paymentMethodDetails: describePayment(submission, analytics.isNewPayment),
    products: [
      {
        coupon: promoCode.coupon,
        imageUrl: listing.images?.[0]?.url,
        name: listing.title,
        price: total,
        productId: listing.id,
        quantity: 1,
        url: `${Localization().getValuesFromRegion().webUrl}pooldetails/${listing.id}`,
        category,
        currency,
      },
    ],
    searchId: analytics.searchId,
    shipping: 0,
    tax: 0,
    subtotal: total,
    total,
    totalPrice: total,
    value: total,
    timeToResultSeconds: Math.floor((Date.now() - submission.startedAt) / 1000),
    totalAdultGuests: party.adults,
    totalChildrenGuests: party.children,
    totalInfantGuests: party.infants,
    totalPetGuests: party.pets,
    totalGuests: sumGuests(party),
    isMultiDip: false,
    bookingId: outcome.bookingId ? String(outcome.bookingId) : '',
    ...describeFees(submission),
    bookingWithPass,
    purchaseType: Type.StandardBooking,
  };
}

const describeFailure = ({ listing }: Submission, { unSuccessfullySubmittedReasons }: Outcome) => ({
  listingCoverPhotoURL: listing.images?.[0]?.url,
  listingId: listing.id,
  listingCity: listing.city,
  listingState: listing.state,
  listingTitle: listing.title,
  globalListingType: mapListingTypeToTrackingProperty(listing.listingType?.name),
  unSuccessfullySubmittedReasons,
});

function describeDeal({ listing, choices }: Submission) {
  const promo = listing.featured_promo_code;
  if (!promo || promo.promo_code !== choices.promoCode?.name) return { hasDeal: false };
  const redeemBy = readIso(promo.redeem_by);
  return {
    hasDeal: true,
    amountOff: String(promo.percent_off),
    expireDate: Number.isNaN(redeemBy) ? undefined : new Date(redeemBy).toISOString(),
  };
}

function describeSuccess(submission: Submission, { bookingId }: Outcome) {
  const { listing, choices } = submission;
  const { country_code: country, city, state } = listing;
  const { selectedPass, paymentMethod, reasonForBooking } = choices;
  const total = choices.pricing?.guestTotal ?? 0;
  const postalCode = paymentMethod?.postalCode ?? '';
  return {
    revenue: total,
    af_revenue: total,
    order_id: String(bookingId),
    af_currency: Localization(country).getCurrency(),
    city,
    country: countryCodeToCountryName(country),
    region: state,
    content_ids: Number(listing.id),
    content_type: ContentType.Destination,
    bookingSpecialOfferId: submission.bookingId,
    listingCountryCode: metaFormatters.getCountryCode(country),
    listingStateMetaFormat: metaFormatters.getState(state),
    listingCityMetaFormat: metaFormatters.getCity(city),
    billingZipCode: postalCode,
    billingZipCodeMetaFormat: metaFormatters.getPostalCode(postalCode, country),
    ...(selectedPass && {
      passId: Number(selectedPass.passId),
      passType: mapPassTypeToTracking(selectedPass.pass.type),
      userPassId: selectedPass.userId,
    }),
    ...describeDeal(submission),
    bookingReason: reasonForBooking && reasonForBookingForTrack[reasonForBooking.icon],
    bookingMessage: choices.messageForHost,
  };
}

const EVENTS = {
  success: { name: 'UserBookingSubmittedSuccess', describe: describeSuccess },
  failure: { name: 'UserBookingSubmittedFailure', describe: describeFailure },
};

/** Nobody waits for it, and a failure is only reported. */
export async function trackBookingSubmitted(submission: Submission, outcome: Outcome, analytics: Analytics) {
  try {
    const { name, describe } = EVENTS[outcome.type];
    await SegmentService.track(name, {
      ...(await describeBooking(submission, outcome, analytics)),
      ...describe(submission, outcome),
    });
    await SegmentService.client?.flush();
  } catch (error) {
    Logger.ddReport(error);
  }
}
