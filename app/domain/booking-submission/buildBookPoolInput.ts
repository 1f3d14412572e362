/*
 * Maps a submission to the input of the bookPool mutation and decides which card, pass and promo
 * code go along. The result depends on its arguments alone. isSameRequest relies on that: it
 * compares two results as JSON, so a timestamp or random value in here would make equal requests
 * differ.
 */
import { toClockText } from '@/components/utils/time/clockTimes';
import type { BookPoolInput } from '@/core/graphql/generated';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import { isWallet } from '@/domain/payments/pseudoSources';
import { passSentAlong } from './passSentAlong';
import type { Submission } from './Submission';

/**
 * A missing, empty or zero id becomes undefined, so the field is left out; "77" becomes 77.
 */
const toNumber = (id?: string | number | null) => (id ? Number(id) : undefined);

export function buildBookPoolInput(submission: Submission, searchAddress: string): BookPoolInput {
  const { listing, choices, bookingId, upsellPassId, surveyResponse, lfl } = submission;
  const { bookingConfig, promoCode, paymentMethod } = choices;
  // Before there is a price, both are undefined, and a chosen code is sent.
  const { passDiscountAmount, rent } = choices.pricing ?? {};
  // A promo code is good for one booking and reduces the rent alone. Where a pass pays all of that, it would be wasted.
  const isPaidByPass = rent === 0 && !!passDiscountAmount;
  const isCodeOfUse = !!promoCode?.id && !isPaidByPass;
  // Either sign of a wallet is enough. Klarna shows in the submission's flag, while Google Pay can
  // be the chosen method with that flag false.
  const paysByCard = !submission.isWallet && !isWallet(paymentMethod);

  return {
    pool_id: Number.parseInt(listing.id, 10),
    date: bookingConfig.selectedDate ?? '',
    from: toClockText(bookingConfig.startTime ?? 0),
    to: toClockText(bookingConfig.endTime ?? 0),
    adult_guests: bookingConfig.adults,
    children_guests: bookingConfig.children,
    infant_guests: bookingConfig.infants,
    pet_guests: bookingConfig.pets,
    useAward: choices.applyCredits,
    search_address: searchAddress,
    use_premium_amenities: chosenIdsOf(choices.amenities),
    apple_google_pay: submission.isWallet,
    payment_source_id: paysByCard ? paymentMethod?.id : undefined,
    guest_pass_id: toNumber(passSentAlong(choices)?.id),
    upsell_pass_id: upsellPassId ?? null,
    promo_code: (isCodeOfUse && promoCode.name) || undefined,
    booking_reason_id: toNumber(choices.reasonForBooking?.id),
    host_message: choices.messageForHost || undefined,
    survey_response: surveyResponse,
    low_fee_link_hash: lfl || undefined,
    booking_id: toNumber(bookingId),
  };
}
