import { useRef, useState } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { useApolloClient } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { userStore } from '@/core/stores/userStore';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { payOnce } from '@/domain/payments/paymentLock';
import { tellFailure } from '@/domain/payments/tellFailure';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import { awaitedPayment, forgetPayment } from './awaitedPayment';
import { asAnswered, isSameRequest, withTermsOf } from './foundBooking';
import { type FoundBooking, findAwaited, stayOfBooking } from './lostAnswer';
import { openConfirmation } from './openConfirmation';
import { isSameStay, stayOf } from './Stay';
import type { BookingContext, Submission } from './Submission';
import { type BookPoolRecord, sendBooking } from './sendBooking';
import { type BookingCost, tellEarlierTerms, tellOtherPrice, tellOtherStay } from './tellTerms';
import { trackBookingSubmitted } from './trackBookingSubmitted';
import { useGetPbiExperiment } from './useGetPbiExperiment';
import { usePaymentMethodChange } from './usePaymentMethodChange';

type Options = Partial<BookingContext> & {
  /** For what no wallet can pay: a deposit alone, or a pass that renews. */
  takesCardsOnly?: boolean;
  /** Asked before a booking is sent. It says itself why the booking cannot go out as it stands. */
  isReadyToBook?(): Promise<boolean>;
};

type PartnershipBooking = {
  selectedDate?: string;
  startTime?: number | null;
  endTime?: number | null;
  surveyResponse?: Record<string, string>;
};

type TakenBooking = BookingCost & {
  id: string | number;
  is_instant_book?: boolean;
  expiration_limit?: number;
};

const REFUSED: BookPoolRecord['status'][] = ['BOOKING_FAILED', 'PAYMENT_FAILED'];
const NOT_BOOKED = 'Your booking did not go through. Please try again.';

/** Turns the booking of the checkout store into one request, and leads on when the server has taken it. */
export function useBookListing({ isReadyToBook, takesCardsOnly = false, ...context }: Options) {
  const client = useApolloClient();
  const { searchId } = useSearchAnalytics();
  const checkout = useOwnCheckout();
  const { getPbiExperiment } = useGetPbiExperiment();
  const changePaymentMethod = usePaymentMethodChange(context.listing?.id, {
    showAppleGooglePay: !takesCardsOnly,
  });
  const [cardsBefore] = useState(() => userStore.getState().paymentMethods);
  const [loading, setLoading] = useState(false);
  /** What a wallet is about to pay for. */
  const inWallet = useRef<{ submission: Submission; booking: TakenBooking; hasSignedOut(): boolean }>(
    undefined,
  );

  const report = (submission: Submission, outcome: Parameters<typeof trackBookingSubmitted>[1]) =>
    void trackBookingSubmitted(submission, outcome, {
      searchId: searchId.current,
      isNewPayment: isNewCard(submission),
    });

  function isNewCard({ choices }: Submission) {
    const isChosen = ({ id }: { id: string }) => id === choices.paymentMethod?.id;
    return userStore.getState().paymentMethods.some(isChosen) && !cardsBefore.some(isChosen);
  }

  function reportSuccess(submission: Submission, bookingId: TakenBooking['id']) {
    report(submission, { isSuccessfullySubmitted: true, bookingId, type: 'success' });
    // Credits may have been spent.
    void refreshUserCache();
  }

  function succeed(submission: Submission, booking: TakenBooking, isFound = false) {
    const { listing, choices, isPartnershipListing } = submission;
    const { selectedDate = '', startTime = 0, endTime = 0, adults } = choices.bookingConfig;
    forgetPayment();
    reportSuccess(submission, booking.id);
    openConfirmation(
      checkout,
      {
        id: Number(booking.id),
        listing,
        selectedDate,
        startTime,
        endTime,
        adultGuests: adults,
        isInstant: booking.is_instant_book ?? false,
        expirationLimit: booking.expiration_limit,
        guestPass: choices.selectedPass,
        savedAmount: choices.pricing?.passDiscountAmount,
      },
      isPartnershipListing,
    );
    tellOtherPrice(submission, booking, isFound);
    // The listing's page, which lies beneath, tells of the hours that are left.
    if (choices.selectedPass) void refetchPasses(client);
  }

  /** Only a booking of the hours on the screen is the one that the guest asks for now. */
  function meetEarlier(submission: Submission, booking: FoundBooking, earlier?: Submission) {
    if (isSameStay(stayOf(submission), stayOfBooking(booking))) {
      succeed(earlier ?? withTermsOf(booking, submission), asAnswered(booking), true);
      if (!earlier || !isSameRequest(earlier, submission)) tellEarlierTerms(booking);
      return;
    }
    if (earlier) reportSuccess(earlier, booking.id);
    void refetchBookings(client);
    tellOtherStay(booking);
  }

  function take(submission: Submission, record: BookPoolRecord, bookingId: number) {
    const booking = { ...record.booking, id: bookingId };
    if (submission.isWallet && record.clientSecret) {
      inWallet.current = { submission, booking, hasSignedOut: watchSession() };
      awaitedPayment.setState({ bookingId });
    } else {
      succeed(submission, booking);
    }
    return record;
  }

  function refuse(submission: Submission, record: BookPoolRecord) {
    forgetPayment();
    const message = record.message || NOT_BOOKED;
    report(submission, {
      isSuccessfullySubmitted: false,
      unSuccessfullySubmittedReasons: [message],
      type: 'failure',
    });
    // A wallet's own button tells a refusal. Any other record may bring a secret, and would be paid.
    if (submission.isWallet && REFUSED.includes(record.status)) return { ...record, message };
    tellFailure(message);
    return undefined;
  }

  async function submit(submission: Submission): Promise<BookPoolRecord | undefined> {
    setLoading(true);
    try {
      const sent = await sendBooking(client, submission, {
        async mayGoOut() {
          const isReady = (await isReadyToBook?.()) ?? true;
          // The price may have changed because the credits were spent on another phone.
          if (!isReady) void refreshUserCache();
          return isReady;
        },
        invitation: getPbiExperiment({ adultGuests: submission.choices.bookingConfig.adults }),
      });
      // The pass has begun, or may no longer be sold. The listing's page, which lies beneath, would go on offering it. While
      // nobody can tell, the checkout would take the pass for an earlier one.
      if (submission.upsellPassId && sent.outcome !== 'unknown') void refetchPasses(client);
      if (sent.outcome === 'found') succeed(submission, asAnswered(sent.booking), true);
      if (sent.outcome === 'found earlier') meetEarlier(submission, sent.booking, sent.earlier);
      if ('message' in sent) tellFailure(sent.message);
      if (sent.outcome === 'taken') return take(submission, sent.record, sent.bookingId);
      return sent.outcome === 'refused' ? refuse(submission, sent.record) : undefined;
    } finally {
      setLoading(false);
    }
  }

  /** Gives the submission once only, and not after a sign-out, when no confirmation may open. */
  function takeFromWallet() {
    const paid = inWallet.current;
    inWallet.current = undefined;
    return paid?.hasSignedOut() ? undefined : paid;
  }

  function begin(changes: Partial<Submission>): Submission | undefined {
    const { listing } = context;
    const choices = checkout.getState();
    return listing && { ...context, listing, choices, isWallet: false, startedAt: Date.now(), ...changes };
  }

  return {
    loading,
    changePaymentMethod,

    /**
     * With `isWallet`, for the buttons of Google Pay and Klarna: gives them the server's answer, whose secret they
     * pay with, and expects `onWalletPaid` or `onWalletFailed` afterwards.
     */
    async submitBooking(isWallet = false): Promise<BookPoolRecord | undefined> {
      const submission = begin({ isWallet });
      if (!submission) return undefined;
      if (isWallet) return submit(submission);
      await payOnce(() => submit(submission));
      return undefined;
    },

    onWalletPaid() {
      const paid = takeFromWallet();
      if (paid) succeed(paid.submission, paid.booking);
    },

    /**
     * Gives the hours back, unless the payment went through without the phone's knowledge: then the guest is booked.
     */
    async onWalletFailed() {
      const unpaid = takeFromWallet();
      if (!unpaid) return undefined;
      const finding = await findAwaited(client);
      if (unpaid.hasSignedOut()) return undefined;
      // The next press looks again before it books.
      if (finding.outcome === 'unknown') return 'unknown';
      forgetPayment();
      if (finding.outcome !== 'booked') return undefined;
      succeed(unpaid.submission, asAnswered(finding.booking), true);
      return 'paid';
    },

    /** Books a partner's listing without a checkout: there is nothing to pay. */
    async bookPartnershipCallback({ selectedDate, startTime, endTime, surveyResponse }: PartnershipBooking) {
      const { listing } = context;
      if (!listing) return;
      const { bookingConfig } = checkout.getState();
      const submission = begin({
        surveyResponse,
        choices: {
          // What was chosen for another listing stays out of it.
          ...checkout.getInitialState(),
          bookingConfig: {
            ...bookingConfig,
            selectedDate: selectedDate ?? bookingConfig.selectedDate,
            startTime: startTime ?? bookingConfig.startTime,
            endTime: endTime ?? bookingConfig.endTime,
          },
        },
      });
      if (submission) await payOnce(() => submit(submission));
    },
  };
}
