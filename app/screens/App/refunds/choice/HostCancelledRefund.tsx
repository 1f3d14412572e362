/*
 * Lets a guest whose host has cancelled choose between credits and the original payment. Four
 * reads feed the screen: an offer for each option, the full reservation and the price; they load,
 * fail and retry as one. Confirming sends the choice, then tracks it, refreshes the user, calls
 * `handleRefresh` and goes back. If the cash offer shows that the booking is paid back already,
 * the screen leaves without a choice, and a refused request reloads that offer to find out.
 */
import { useNavigation } from '@react-navigation/native';
import { Text } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useEffectEvent, useState } from 'react';
import Duck from '@/assets/duck.svg';
import { moderateScale, useSubmit } from '@/components';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RefundType, SelectableGuestCompensation } from '@/core/enums/booking';
import { useQuery } from '@/core/graphql/hooks';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import { Logger } from '@/core/logging/Logger';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellUndone } from '@/core/toast/tellRefusal';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import type { GuestPass } from '@/domain/passes/passFragments';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { usePricingSummary } from '@/domain/pricing/usePricingSummary';
import { areCreditsRecommended } from '@/domain/refunds/areCreditsRecommended';
import { getReservationPaymentDetailsForCreditsAndCash } from '@/domain/refunds/getReservationPaymentDetailsForCreditsAndCash';
import { readDeposit } from '@/domain/refunds/readPayments';
import { cancelledByGuest, cancelledByHost } from '@/domain/refunds/refundTexts';
import type { RefundOffer } from '@/domain/refunds/reservationRefundDetailsQuery';
import { useRefundOffer } from '@/domain/refunds/useRefundOffer';
import { useSelectRefundOption } from '@/domain/refunds/useSelectRefundOption';
import { type Reservation, reservationDetails } from '@/domain/reservations/reservationDetails';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { describePaid } from './describePaid';
import { RefundChoice } from './RefundChoice';

export type HostCancelledRefundProps = {
  /** A card knows only a part of its booking. The rest is loaded. */
  reservation: ReservationForCard | Reservation;
  guestPass?: GuestPass | null;
  /** By default, the booking's own hours. */
  passInfo?: { finalAmountHours?: number | null };
  /** Called once the choice is made. */
  handleRefresh?: (changed: boolean) => void;
};

const DUCK = moderateScale(64);

/** What a guest gets whose host has cancelled. */
export function HostCancelledRefund({
  reservation,
  guestPass,
  passInfo,
  handleRefresh,
}: HostCancelledRefundProps) {
  const navigation = useNavigation();
  // True is credits, false is cash, and undefined leaves the decision to `hasBonus`.
  const [chosen, setChosen] = useState<boolean>();
  const select = useSelectRefundOption();
  const bookingId = Number(reservation.id);

  // The server works out each option separately, so both offers are loaded up front and switching
  // between them needs no request.
  const inCash = useRefundOffer(bookingId, RefundType.host_cancel_cash);
  const inCredits = useRefundOffer(bookingId, RefundType.host_cancel_credits);
  const whole = useWholeReservation(reservation);
  const price = usePricingSummary({
    bookingId,
    isHost: false,
    displayFees: false,
    forDisplayOnly: true,
    listingTimezone: reservation.poolPrivate.time_zone,
  });
  // Every entry offers `loading`, `hasFailed` and `retry`, which lets the props below treat them
  // alike.
  const reads = [inCash, inCredits, whole, price];
  const offers = getReservationPaymentDetailsForCreditsAndCash(reservation, inCredits.offer, inCash.offer);
  const paidCredits = price.creditPricing?.amount ?? 0;
  // Without the lifeguard, whose money is on its way already.
  const comingBack = {
    money: offers.cash_finalAmountToRefundInCash,
    credits: offers.cash_creditAmountToRefundInCredits,
  };
  // In another currency, 10% more credits can be worth less than the money, but not less than the credits that had paid.
  const isAllCredits = comingBack.money === 0 && comingBack.credits > 0;
  // Credits are recommended by country, or whenever they are all that would come back. Money 0 and
  // credits 80 give the bonus anywhere, while money 30 and credits 50 leave it to the country.
  const hasBonus = isAllCredits || areCreditsRecommended(reservation.poolPrivate.country_code);
  const isCredits = chosen ?? hasBonus;
  // A 0 from the caller counts as an answer and isn't replaced by the booking's hours. A total of
  // 0 hides the sentence on the Pass.
  const passHours = passInfo?.finalAmountHours ?? whole.reservation?.pass_hours_used ?? 0;

  // On another phone, from a screen that has stayed open since, or by itself after a while.
  const isChosenElsewhere = useIsScreenFocused() && !!inCash.offer && isPaidBack(inCash.offer);
  // As an effect event this sees the latest `handleRefresh` and `navigation` without being a
  // dependency. Otherwise a parent that passes a new function at each render could make the effect
  // run, and leave, twice.
  const leave = useEffectEvent(() => {
    showToast({ type: ToastTypes.INFO, text1: 'This booking has already been refunded.' });
    void refreshUserCache();
    handleRefresh?.(true);
    navigation.goBack();
  });
  // Focus is part of the condition, so a screen covered by another doesn't go back from underneath
  // it. It leaves once it is in front again.
  useEffect(() => {
    if (isChosenElsewhere) leave();
  }, [isChosenElsewhere]);

  // Cash gets no amount in its message, as it may be split between a card and credits. Credits are
  // named with their cents, such as $110.00.
  function describeDone() {
    const { formatCurrency } = Localization();
    const credits = formatCurrency(offers.credit_finalAmountToRefund, { showZeroCents: true });
    return isCredits ? `${credits} added to your Lagunex Credits` : 'Your refund is on its way';
  }

  const [submit, isSending] = useSubmit(async () => {
    // Has to start before the request, to notice a sign-out that happens while the answer is on
    // its way.
    const hasSignedOut = watchSession();
    const answer = await select({
      bookingId,
      bookingHostCancellationId: Number(reservation.booking_host_cancellation?.id),
      compensation: SelectableGuestCompensation[isCredits ? 'Credits110' : 'FullRefund'],
    });
    // The answer belongs to a session that is over, so there is no message, event or navigation
    // for whoever uses the app now.
    if (hasSignedOut()) return;
    if (tellUndone(answer)) {
      const message = `There was an error selecting a refund option \n ${answer.message ?? 'No answer'}`;
      Logger.ddReport({ name: 'Error selecting a refund option', message });
      // The refusal may mean that the choice was made elsewhere. Only the cash offer is reloaded,
      // because `isChosenElsewhere` is read from it; if it now counts as paid back, the effect
      // above leaves the screen.
      inCash.retry();
      return;
    }
    // Both amounts describe the cash option, whichever was chosen, and `isCredit` tells the
    // choice. For 60 in money and 40 in credits the event holds 60 and 40, even if the guest took
    // credits.
    SegmentService.client?.guestSelectedRefundType({
      bookingId: reservation.id,
      cashRefundAmount: comingBack.money,
      creditRefundAmount: comingBack.credits,
      isCredit: isCredits,
      ...getBookingPassTrackingAttributes(whole.reservation, guestPass),
    });
    // Not awaited, so that a slow refresh doesn't hold the guest on this screen.
    void refreshUserCache();
    showToast({ type: ToastTypes.API_SUCCESS, text1: describeDone() });
    handleRefresh?.(true);
    navigation.goBack();
  });

  return (
    <RefundChoice
      reservation={reservation}
      title={cancelledByHost.title}
      picture={<Duck aria-hidden width={DUCK} height={DUCK} />}
      creditsDescription={(hasBonus ? cancelledByHost : cancelledByGuest).credits_description}
      offers={offers}
      isRecommended={hasBonus}
      isCredits={isCredits}
      onChoose={setChosen}
      paidLabel={describePaid({
        money: price.guestTotal,
        credits: paidCredits,
        deposit: readDeposit(whole.reservation ?? {}),
        returned: inCash.offer?.alreadyRefunded.chargesRefundAmount,
        countryCode: reservation.poolPrivate.country_code,
      })}
      buttonLabel={isCredits ? cancelledByHost.accept_credits : nameCashRefund(comingBack)}
      onConfirm={submit}
      isLoading={reads.some(({ loading }) => loading)}
      isSending={isSending}
      hasFailed={reads.some(({ hasFailed }) => hasFailed)}
      onRetry={() => {
        // Reads that have succeeded keep their data, and just the failed ones are asked again.
        for (const { hasFailed, retry } of reads) if (hasFailed) retry();
      }}
    >
      {hasBonus ? (
        <>
          <Text color="secondary">
            {`${cancelledByHost.subtitle_line1} `}
            <Text weight="bold" color="blue">{`${cancelledByHost.subtitle_line1_emphasis}.`}</Text>
          </Text>
          <Text color="secondary">
            {wordForSpace(cancelledByHost.subtitle_line2, readListingType(reservation.poolPrivate))}
          </Text>
        </>
      ) : (
        <Text color="secondary">{cancelledByGuest.subtitle_line1}</Text>
      )}
      {passHours > 0 && (
        <Text weight="bold" color="blue">
          {`${pluralize('hour', passHours, true)} used on this booking will be refunded to your Pass`}
        </Text>
      )}
    </RefundChoice>
  );
}

/**
 * Nothing left to refund isn't enough, since that also holds for a booking that never paid:
 * something must have gone back too. A lifeguard's 70 returned while 100 is still available
 * doesn't count as paid back.
 */
const isPaidBack = ({ alreadyRefunded, availableRefund }: RefundOffer) =>
  availableRefund.refundAmount === 0 &&
  alreadyRefunded.chargesRefundAmount + alreadyRefunded.creditsRefundAmount > 0;

/**
 * Money 60 and credits 40 give "Accept Mixed Refund". If either is 0, the usual name of the cash
 * refund is used. The pattern matches the first character and each one after a space, so every
 * word is capitalised.
 */
function nameCashRefund({ money, credits }: Record<'money' | 'credits', number>) {
  const kind = money > 0 && credits > 0 ? 'mixed' : cancelledByHost.cash_refund;
  return `accept ${kind} refund`.replace(/(^| )./g, (start) => start.toUpperCase());
}

/**
 * Completes a reservation that came from a card, and returns a full one as it is, without a
 * request. Until the rest has loaded the reservation is undefined, so callers need their own
 * fallbacks.
 */
function useWholeReservation(known: ReservationForCard | Reservation) {
  // The key's presence decides, not its value: a full reservation with a null deposit still counts
  // as whole.
  const isWhole = 'security_deposit' in known;
  const bookingId = Number(known.id);
  const { data, loading, error, reload } = useQuery(reservationDetails, {
    variables: { bookingId, bookingID: String(bookingId) },
    skip: isWhole,
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  return {
    reservation: isWhole ? known : (data?.reservationDetails ?? undefined),
    loading,
    hasFailed: !!error,
    retry: reload,
  };
}
