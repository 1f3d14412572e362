/*
 * Leads the guest from a reason to a cancelled booking, as a path of steps of which the last is
 * shown. Next goes to the handler of the current step, which either lengthens the path or submits.
 * The steps leave their answers in refs, which are read at that moment, and the refund's terms
 * decide which confirmation appears. A submission ends in a new path with the result, in a return
 * to the options because the terms or the status have changed, or in an error that leaves the path
 * alone.
 */
import { presets } from 'korvane';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';
import { horizontalSpacing, LoadFailure, type SheetHandle, ToastTypes, useSubmit } from '@/components';
import { Header } from '@/components/frames/plain/Header';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { FullScreenLoader } from '@/components/loader/FullScreenLoader';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showError } from '@/core/toast/showError';
import { hideToast, showToast } from '@/core/toast/showToast';
import { useIsBlockedBy } from '@/domain/account/useIsBlockedBy';
import { BookingStatuses } from '@/domain/bookings/BookingStatuses';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { UNPAID } from '@/domain/bookings/statusGroups';
import { CreditSelectionSheet } from '@/domain/refunds/CreditSelectionSheet';
import { getReservationPaymentDetailsForCreditsAndCash } from '@/domain/refunds/getReservationPaymentDetailsForCreditsAndCash';
import { isWithinPolicy } from '@/domain/refunds/isWithinPolicy';
import type { CancellationOutcome } from '@/domain/refunds/readCancellation';
import { hasPaid } from '@/domain/refunds/readPayments';
import { awaitsRefundChoice } from '@/domain/reservations/cancellation/awaitsRefundChoice';
import type { CancelChoice, CancelStep, RefundMethod } from './CancelStep';
import type { CancelledBooking } from './describeCancelled';
import { GuestCancelConfirmWithoutRefund } from './GuestCancelConfirmWithoutRefund';
import { GuestCancelConfirmWithRefund } from './GuestCancelConfirmWithRefund';
import { GuestCancelFlowCta } from './GuestCancelFlowCta';
import { GuestCancelMembershipChargesInfo } from './GuestCancelMembershipChargesInfo';
import {
  GuestCancelBookingRequest,
  GuestCancelDontCancel,
  GuestCancelFree,
  GuestCancelledByHost,
  GuestCancelSuccess,
} from './GuestCancelNotices';
import { GuestCancelOptionToReschedule } from './GuestCancelOptionToReschedule';
import { GuestCancelPassNotes } from './GuestCancelPassNotes';
import { GuestCancelReasonSelector, HOST_ASKED } from './GuestCancelReasonSelector';
import { describePassHours, describeReturnedHours } from './passTexts';
import { type BookingToCancel, useCallOff } from './useCallOff';
import { useRefundTerms } from './useRefundTerms';

/**
 * Runs the same function as the header's arrow, so the sheet's owner can go back one step without
 * knowing the path.
 */
export type GuestCancelStepsHandle = { goBack(): void };

export type GuestCancelStepsProps = BookingToCancel & {
  ref: Ref<GuestCancelStepsHandle>;
  /** What cancelling costs, because the booking's pass goes with it. No field of the server tells it yet. */
  cancelCharges?: number;
  /** The caller has to close the sheet, which would lie over the next screen. */
  onReschedule(): void;
  onContactHost(): void;
  /**
   * Called as soon as the booking is cancelled, while the sheet still shows the result.
   */
  onCancelled(): void;
  closeSheet(): void;
  /** Keeps the sheet open until the answer has come. */
  setIsCancelling(isCancelling: boolean): void;
};

/** These steps tell what comes back, and so wait for the refund's terms. */
const NEEDS_TERMS: CancelStep[] = [
  'option-to-reschedule',
  'confirm-refund',
  'confirm-free',
  'confirm-not-refund',
];
/**
 * These steps start at the top, the others are centred in the sheet.
 */
const HAS_LIST: CancelStep[] = ['reason', 'option-to-reschedule', 'confirm-refund'];
const ENTRANCE_MS = 200;

export function GuestCancelSteps({
  ref,
  reservation,
  guestPass,
  cancelCharges = 0,
  closeSheet,
  setIsCancelling,
  refresh,
  ...actions
}: GuestCancelStepsProps) {
  // Holds the steps as they were asked for. It is never empty: whatever sets it puts in at least
  // one step, and goBack closes the sheet instead of removing the last.
  const [path, setPath] = useState<readonly CancelStep[]>(['reason']);
  const [cancelled, setCancelled] = useState<CancelledBooking>();
  const { terms, hasFailed, load } = useRefundTerms(reservation);
  const callOff = useCallOff({ reservation, guestPass, refresh }, load);

  // Refs, because the answers matter when Next is pressed and needn't redraw this component. They
  // outlive the steps that fill them.
  const reasonRef = useRef<string>(undefined);
  const noteRef = useRef('');
  const selectedRef = useRef<CancelChoice>('reschedule');
  const selectedRefundMethod = useRef<RefundMethod>('credits');
  const selectedPaymentMethodRef = useRef<CheckoutPaymentMethod>(undefined);
  const creditSheet = useRef<SheetHandle>(null);

  // The guest's own cancellation has one offer: as credits or as money, it is the same amount.
  const refund = getReservationPaymentDetailsForCreditsAndCash(reservation, terms?.offer, terms?.offer);
  // Also false while the terms are loading, so it means "too late" just where terms exist. The
  // steps in NEEDS_TERMS stay hidden until then.
  const isEligibleForRefund = !!terms?.isWithinPolicy;
  // An offer of nothing isn't enough: a paid booking that returns 0 would otherwise be called
  // free.
  const isFree = refund.isFreeReservation && !hasPaid(reservation);
  // Within the policy, a booking that was paid for keeps the refund step even if the offer is 0.
  const hasNoChoice = refund.isFreeReservation && (isFree || !isEligibleForRefund);
  const withoutRefund: CancelStep = isFree ? 'confirm-free' : 'confirm-not-refund';
  const { id: listingId, user: host } = reservation.poolPrivate;
  const isBlocked = useIsBlockedBy(host.id);
  // There is no other day where the listing is gone, or its host has blocked the guest.
  const canMove = !!listingId && !isBlocked;
  const afterReason: CancelStep = canMove ? 'option-to-reschedule' : 'confirm-refund';
  // Where nothing comes back, there is no method to choose. The terms tell that, and may come later than the step.
  const steps = path.map((step) => (step === 'confirm-refund' && hasNoChoice ? withoutRefund : step));
  // The last one is shown. Those before it stay mounted, and so are as they were on the way back.
  const currentStep = steps[steps.length - 1] ?? 'reason';
  const passHoursUsed = reservation.pass_hours_used ?? 0;
  // The step without a refund can still return something, such as $70.00 in cash for a lifeguard
  // and $21.50 in credits for the fee. It offers no method, so it shows the amounts of the cash
  // variant.
  const cashRefund = {
    cash: refund.cash_finalAmountToRefundInCash,
    credits: refund.cash_creditAmountToRefundInCredits,
  };

  function goTo(step: CancelStep) {
    // A notice of what was missing no longer holds.
    hideToast();
    setPath([...path, step]);
  }

  /** What the guest has read no longer holds. */
  function askAgain(text1: string) {
    // Sets the path itself, because goTo would hide this toast at once. The reason stays first in
    // the path, so it remains mounted with its answer and Back leads to it.
    showToast({ type: ToastTypes.INFO, text1, text2: 'Please check what you get back before you cancel.' });
    setPath(['reason', afterReason]);
  }

  function finish(outcome: CancellationOutcome, hasChosenCredits: boolean) {
    // Must be read from the steps that led here, before the path is replaced below.
    const isUnpaid = steps.includes('booking-request');
    setCancelled({
      reservation,
      outcome,
      expected: { isUnpaid, isWithinPolicy: isEligibleForRefund, hasChosenCredits },
    });
    // A path of one step: the header now offers Close, and there is no way back to a confirmation
    // of a booking that is already cancelled. A booking that still awaits a choice of refund gets
    // the step that leads to that choice.
    setPath([outcome.booking && awaitsRefundChoice(outcome.booking) ? 'cancelled-by-host' : 'success']);
    if (outcome.cancelledBy === 'guest')
      showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reservation cancelled' });
    else hideToast();
    void refreshUserCache();
    actions.onCancelled();
  }

  // Hands over the booking as the cancellation returned it, not the reservation that the sheet was
  // opened with.
  function chooseRefund() {
    closeSheet();
    const booking = cancelled?.outcome.booking;
    if (booking)
      RootNavigation.navigate('GuestRefund', {
        reservation: booking,
        guestPass,
        handleRefresh: () => void refresh(),
      });
  }

  async function submitCancellation() {
    const refundMethod = selectedRefundMethod.current;
    const hasChosenMethod = steps.includes('confirm-refund');
    // The method starts as credits even if no step has offered it, so hasChosenMethod tells a real
    // choice from that default. From the notice for unpaid bookings no terms are passed, since the
    // guest has read none there. After askAgain the path no longer holds that notice, and the
    // terms go along.
    const result = await callOff({
      reason: reasonRef.current ?? '',
      note: noteRef.current,
      terms: steps.includes('booking-request') ? undefined : terms,
      refundMethod,
      hasChosenMethod,
      refundAmount:
        refundMethod === 'credits' ? refund.credit_finalAmountToRefund : refund.cash_finalAmountToRefund,
    });
    if (result.is === 'cancelled')
      return finish(result.outcome, hasChosenMethod && refundMethod === 'credits');
    // This is the status from before the attempt. Pending means that the guest had sent a request,
    // so the payment implies that the host has accepted it.
    if (result.is === 'paid')
      return askAgain(
        reservation.status === BookingStatuses.Pending
          ? 'Your host has accepted your request'
          : 'Your booking has been paid for',
      );
    if (result.is === 'changed') return askAgain('Your refund has changed');
    showToast({
      type: ToastTypes.API_ERROR,
      text1: 'There was an error cancelling the reservation',
      text2: result.message ?? 'Please check your connection and try again.',
    });
    // Otherwise the sheet stays open on the same step, and the guest can press again.
    if (result.isFinal) closeSheet();
  }

  // The flag is cleared in finally, so a rejected call doesn't leave the sheet locked open.
  const [submit, isCancelling] = useSubmit(() => {
    setIsCancelling(true);
    return submitCancellation().finally(() => setIsCancelling(false));
  });

  // With charges this takes two presses: the first shows them, the second comes from that step and
  // submits. With 0 the first press submits.
  function cancel() {
    if (cancelCharges > 0 && currentStep !== 'membeship-charges-info') goTo('membeship-charges-info');
    else submit();
  }

  // The order counts. An unpaid booking goes to its own notice even if the host asked for the
  // cancellation, and a note of mere blanks doesn't explain "other".
  function leaveReason() {
    const reason = reasonRef.current;
    if (!reason) showError('Please select a reason');
    else if (reason === OTHER_REASON && !noteRef.current.trim()) showError('Please provide a reason');
    else if (UNPAID.includes(reservation.status)) goTo('booking-request');
    else goTo(reason === HOST_ASKED && canMove ? 'dont-cancel' : afterReason);
  }

  // The policy is checked again against the clock, as the guest may have waited on this step:
  // terms loaded 25 hours ahead can be wrong at 23. New terms are then fetched, and the guest
  // reads the options again.
  function choose() {
    if (selectedRef.current === 'reschedule') actions.onReschedule();
    else if (selectedRef.current === 'free') cancel();
    else if (isWithinPolicy(reservation) !== isEligibleForRefund) {
      void load();
      askAgain('Your refund has changed');
    } else goTo(isEligibleForRefund ? 'confirm-refund' : 'confirm-not-refund');
  }

  function onNext() {
    switch (currentStep) {
      case 'reason':
        return leaveReason();
      case 'option-to-reschedule':
        return choose();
      case 'confirm-refund':
        // Credits need a second consent, so the sheet opens and its own button calls cancel. Money
        // goes there directly.
        return selectedRefundMethod.current === 'credits' ? creditSheet.current?.present() : cancel();
      case 'booking-request':
      case 'confirm-free':
      case 'confirm-not-refund':
      case 'membeship-charges-info':
        return cancel();
      case 'dont-cancel':
        closeSheet();
        return actions.onContactHost();
      case 'cancelled-by-host':
        return chooseRefund();
      default:
        return closeSheet();
    }
  }

  function goBack() {
    // While the request runs, going back would show a step that no longer fits the answer.
    if (isCancelling) return;
    if (path.length > 1) setPath(path.slice(0, -1));
    else closeSheet();
  }
  // Has no dependency list, so the handle is renewed with each render and goBack sees the current
  // path.
  useImperativeHandle(ref, () => ({ goBack }));

  // The step for another day tells this too. The notes are needed just where that step is skipped,
  // and they wait for the terms, from which the text about the hours is made.
  const passNotes = !canMove && terms && (
    <GuestCancelPassNotes
      reservation={reservation}
      isEligibleForRefund={isEligibleForRefund}
      hours={describePassHours(reservation, terms.offer)}
    />
  );

  function drawStep(step: CancelStep) {
    switch (step) {
      case 'reason':
        return (
          <GuestCancelReasonSelector
            reasonRef={reasonRef}
            noteRef={noteRef}
            listingType={reservation.poolPrivate.listingType.name}
          />
        );
      case 'booking-request':
        // Nothing has been charged yet, so this step needs no terms: hours are described as
        // returned and the pass text as for an eligible guest.
        return (
          <>
            <GuestCancelBookingRequest reservation={reservation} />
            <GuestCancelPassNotes
              reservation={reservation}
              isEligibleForRefund
              hours={passHoursUsed > 0 ? describeReturnedHours(passHoursUsed) : ''}
            />
          </>
        );
      case 'dont-cancel':
        return <GuestCancelDontCancel />;
      case 'option-to-reschedule':
        return (
          <GuestCancelOptionToReschedule
            title="Would another day work?"
            selectedRef={selectedRef}
            reservation={reservation}
            isEligibleForRefund={isEligibleForRefund}
            isFreeReservation={isFree}
            serviceFeesInCredits={refund.serviceFeesInCredits}
            klarnaFees={refund.klarnaFeesAmount}
          />
        );
      case 'confirm-free':
        return (
          <>
            <GuestCancelFree />
            {passNotes}
          </>
        );
      case 'confirm-refund':
        // Analytics hears what it offers.
        if (!terms) return null;
        // passHoursUsed is 0 where the listing can't be booked again, because passNotes below then
        // speaks of the hours and they would be told twice.
        return (
          <>
            <GuestCancelConfirmWithRefund
              passHoursUsed={canMove && isEligibleForRefund ? passHoursUsed : 0}
              cashRefundLabel={refund.cashRefundLabel}
              creditsToRefund={{
                cash: refund.cash_creditAmountToRefundInCredits,
                credits: refund.credit_creditAmountToRefundInCredits,
              }}
              totalWithCredits={{
                cash: refund.cash_finalAmountToRefund,
                credits: refund.credit_finalAmountToRefund,
              }}
              klarnaFees={refund.klarnaFees}
              selectedRefundMethod={selectedRefundMethod}
              isPartialRefund={refund.isPartialRefund}
              serviceFeesInCredits={refund.serviceFeesInCredits}
              reservationId={String(reservation.id)}
              countryCode={reservation.poolPrivate.country_code}
            />
            {passNotes}
          </>
        );
      case 'confirm-not-refund':
        return (
          <>
            <GuestCancelConfirmWithoutRefund
              passHoursUsed={canMove ? passHoursUsed : 0}
              finalAmountToRefundInCash={cashRefund.cash}
              finalAmountToRefundInCredits={cashRefund.credits}
              lifeguardPrice={reservation.lifeguard?.price ?? 0}
              countryCode={reservation.poolPrivate.country_code}
            />
            {passNotes}
          </>
        );
      case 'membeship-charges-info':
        return (
          <GuestCancelMembershipChargesInfo
            cancelCharges={cancelCharges}
            selectedPaymentMethodRef={selectedPaymentMethodRef}
          />
        );
      case 'cancelled-by-host':
        return <GuestCancelledByHost />;
      case 'success':
        // finish sets the outcome together with the path, so the check mainly satisfies the types.
        return cancelled && <GuestCancelSuccess {...cancelled} />;
    }
  }

  // The step stays mounted but hidden, with a loader or a retry in its place and no Next button,
  // so nothing can be confirmed before the amounts are known.
  const lacksTerms = !terms && NEEDS_TERMS.includes(currentStep);
  // The step's name is its key, so a step that is in both the old and the new path keeps its
  // state.
  return (
    <View style={styles.sheet}>
      <Header leftIcon={steps.length > 1 ? 'Back' : 'Close'} onBack={goBack} />
      {steps.map((step) => (
        <Animated.View
          key={step}
          entering={FadeInRight.duration(ENTRANCE_MS)}
          style={step === currentStep && !lacksTerms ? styles.step : styles.hidden}
        >
          <ScrollBody
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.body, !HAS_LIST.includes(step) && styles.centred]}
          >
            {drawStep(step)}
          </ScrollBody>
        </Animated.View>
      ))}
      {lacksTerms && !hasFailed && <FullScreenLoader />}
      {lacksTerms && hasFailed && (
        <View style={[styles.step, styles.centred]}>
          <LoadFailure message="We couldn't find out what you would get back." onRetry={() => void load()} />
        </View>
      )}
      {!lacksTerms && (
        <GuestCancelFlowCta
          currentStep={currentStep}
          label={refund.paidLabel}
          isWorking={isCancelling}
          onNext={onNext}
        />
      )}
      <CreditSelectionSheet
        sheetRef={creditSheet}
        onConfirm={() => {
          // Closed before cancel, which may bring up the charges or the result underneath.
          creditSheet.current?.dismiss();
          cancel();
        }}
      />
    </View>
  );
}

/**
 * display 'none' hides a step without unmounting it. flexGrow lets a short step fill the height,
 * which centring needs, while a long one still scrolls.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: presets[1] },
  step: { flex: 1 },
  hidden: { display: 'none' },
  body: {
    flexGrow: 1,
    gap: presets[3],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { justifyContent: 'center' },
});
