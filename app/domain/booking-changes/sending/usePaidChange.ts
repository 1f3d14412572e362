import { useState } from 'react';
import type { EditBookingInput } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { isDeepEqual } from '@/core/isDeepEqual';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { showError } from '@/core/toast/showError';
import type { EditBookingAnswer } from '@/domain/booking-changes/EditBookingValue';
import type { BookingInfo } from '@/domain/booking-changes/editBookingDocuments';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { payOnce, usePaymentLock } from '@/domain/payments/paymentLock';
import { isWallet } from '@/domain/payments/pseudoSources';
import { usePayments } from '@/domain/payments/wallets/usePayments';
import { refetchBookings } from '@/domain/reservations/refetchBookings';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { fetchLatest, findLostAnswer, findWish } from './findLostAnswer';
import { isRequested } from './readChangeAnswer';
import { readShownTerms, type ShownTerms } from './readShownTerms';
import { sendChange, withdrawChange } from './sendChange';
import { type ShownPrice, tellOtherPrice } from './shownPrice';

/** All that is to hold afterwards, and never "one more": a wish that is sent twice is then still one change. */
export type Wish = Omit<EditBookingInput, 'booking_id' | 'payment_source_id' | 'is_apple_google_pay'>;

type Listing = ReservationForCard['poolPrivate'];
/** What a payment says of the listing. */
export type PaidListing = Pick<Listing, 'title' | 'country_code'> & {
  user: Pick<Listing['user'], 'firstname'>;
};

const OUTDATED = 'Your reservation has changed meanwhile. Please look at it again before you change it.';

export type AcceptedChange = {
  /** The host is asked for it, which `message` then says. */
  isRequested: boolean;
  message: string;
};

type Options = {
  /** The booking as it is on the screen, which is what the price was worked out from. */
  reservation: ShownTerms & { id: string | number; poolPrivate?: PaidListing | null };
  paymentMethod?: CheckoutPaymentMethod;
  /** What the guest pays more, in the main unit of the listing's currency. */
  difference: number;
  /** The difference is the server's, and for this very wish. Until then nothing is sent. */
  isPriced: boolean;
  findPriceNews: ShownPrice['findNews'];
  input: Wish;
  /** Just before a change goes out. */
  trackPress?(): void;
  /**
   * The server has taken the change, and it is paid. Another press with the same wish calls this again and sends
   * nothing, so that what comes next can be tried again. The payment lock holds until it is done.
   */
  onChanged(change: AcceptedChange): unknown;
};

/** Changes a booking and has the difference paid, by card or by wallet. It tells of a failure itself. */
export function usePaidChange(options: Options) {
  const { reservation, paymentMethod, difference, isPriced, findPriceNews, input, trackPress, onChanged } =
    options;
  const client = useApolloClient();
  const isSending = usePaymentLock((state) => state.isPaying);
  const { renderPaymentButtons } = usePayments<EditBookingAnswer>();
  const [accepted, setAccepted] = useState<{ input: Wish; change: AcceptedChange }>();
  const isChanged = !!accepted && isDeepEqual(accepted.input, input);
  const paysByWallet = isWallet(paymentMethod) && !isChanged && (!isPriced || difference > 0);

  const toInput = (isInWallet: boolean): EditBookingInput => ({
    ...input,
    booking_id: Number(reservation.id),
    payment_source_id: isWallet(paymentMethod) ? undefined : paymentMethod?.id,
    is_apple_google_pay: isInWallet,
  });

  async function accept(answer?: EditBookingAnswer) {
    const wasRequested = !!answer && isRequested(answer);
    const host = reservation.poolPrivate?.user.firstname || 'your host';
    const message = wasRequested
      ? `We have asked ${host} about your change.`
      : 'Your reservation has been updated.';
    const change = { isRequested: wasRequested, message: answer?.message || message };
    setAccepted({ input, change });
    await onChanged(change);
  }

  /** The answer came before the wallet had paid. By now the booking knows whether its host is asked. */
  async function acceptPaid() {
    const hasSignedOut = watchSession();
    const found = await findLostAnswer(client, toInput(true));
    if (!hasSignedOut()) await accept(typeof found === 'object' ? found : undefined);
  }

  /**
   * Whether the booking has changed since it was shown: this change would then cost something else, or undo a request
   * of the host's that nobody has read. Not so if it has changed by this very wish, whose answer got lost.
   */
  function isOutdated(latest: BookingInfo, wish: EditBookingInput) {
    return !isDeepEqual(readShownTerms(latest), readShownTerms(reservation)) && !findWish(latest, wish);
  }

  /** A wallet pays what the server has just worked out, so that is the time to look. Nothing has been taken yet. */
  async function payAtShownPrice(record: EditBookingAnswer, wish: EditBookingInput) {
    const news = await findPriceNews();
    if (!news) return record;
    await withdrawChange(client, wish);
    showError(news);
    return undefined;
  }

  /** Gives the record that a wallet has to pay for. */
  async function send(isInWallet: boolean) {
    if (isChanged) {
      await onChanged(accepted.change);
      return undefined;
    }
    const hasSignedOut = watchSession();
    const wish = toInput(isInWallet);
    const latest = await fetchLatest(client, wish.booking_id);
    if (latest && isOutdated(latest, wish)) {
      showError(OUTDATED);
      void refetchBookings(client);
      return undefined;
    }
    const isMade = !!latest && !!findWish(latest, wish);
    const news = isMade || isInWallet ? undefined : await findPriceNews();
    if (hasSignedOut()) return undefined;
    if (news) {
      showError(news);
      return undefined;
    }
    trackPress?.();
    const sent = await sendChange(client, wish);
    if (hasSignedOut()) return undefined;
    if (sent.outcome === 'unpaid') return payAtShownPrice(sent.record, wish);
    if (sent.outcome === 'changed') {
      await accept(sent.record);
      const { booking } = sent.record;
      if (latest && booking && !isMade) tellOtherPrice(latest, difference, booking);
    } else showError(sent.message);
    return undefined;
  }

  return {
    /** From the press until the outcome is known, by card or by wallet. */
    isSending,
    /** This wish has been accepted already: only what follows it is left to do. */
    isChanged,
    /** The wallet's own button takes the place of the one that calls `submit`. */
    paysByWallet,

    submit: () => payOnce(async () => (isPriced || isChanged) && send(false)),

    renderWalletButton: () =>
      paysByWallet
        ? renderPaymentButtons(paymentMethod, {
            amount: difference,
            disabled: !isPriced,
            itemDetails: {
              country_code: reservation.poolPrivate?.country_code,
              label: `Reservation at ${reservation.poolPrivate?.title ?? ''}`,
              merchantName: reservation.poolPrivate?.user.firstname,
            },
            fetchPaymentIntentClientSecret: () => send(true),
            onSuccess: acceptPaid,
            onGooglePayCancelled: async () => {
              const hasSignedOut = watchSession();
              const ending = await withdrawChange(client, toInput(true));
              if (hasSignedOut()) return undefined;
              if (ending === 'paid') await acceptPaid();
              return ending;
            },
          })
        : null,
  };
}
