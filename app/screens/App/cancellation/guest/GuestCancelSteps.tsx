import { presets } from 'korvane';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LoadFailure, type SheetHandle, ToastTypes, useSubmit } from '@/components';
import { Header } from '@/components/frames/plain/Header';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { FullScreenLoader } from '@/components/loader/FullScreenLoader';
import { SegmentService } from '@/core/analytics/SegmentService';
import { isDeepEqual } from '@/core/isDeepEqual';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { BookingService } from '@/domain/bookings/BookingService';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { getBookingPassTrackingAttributes } from '@/domain/passes/tracking/passAttributes';
import { CreditSelectionSheet } from '@/domain/refunds/CreditSelectionSheet';
import { getReservationPaymentDetailsForCreditsAndCash } from '@/domain/refunds/getReservationPaymentDetailsForCreditsAndCash';
import { ReservationStatuses } from '@/domain/reservations/ReservationStatuses';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { useCancelReservation } from '@/domain/reservations/useCancelReservation';
import type { CancelChoice, CancelStep, RefundMethod } from './CancelStep';
import { HOST_ASKED, OTHER_REASON } from './cancelReasons';
import type { CancelledBooking } from './describeCancelled';
import { GuestCancelBookingRequest } from './GuestCancelBookingRequest';
import { GuestCancelConfirmWithoutRefund } from './GuestCancelConfirmWithoutRefund';
import { GuestCancelConfirmWithRefund } from './GuestCancelConfirmWithRefund';
import { GuestCancelDontCancel } from './GuestCancelDontCancel';
import type { GuestCancelFlowProps } from './GuestCancelFlow';
import { GuestCancelFlowCta } from './GuestCancelFlowCta';
import { GuestCancelMembershipChargesInfo } from './GuestCancelMembershipChargesInfo';
import { GuestCancelOptionToReschedule } from './GuestCancelOptionToReschedule';
import { GuestCancelReasonSelector } from './GuestCancelReasonSelector';
import { GuestCancelSuccess } from './GuestCancelSuccess';
import { hasPaid, isWithinPolicy, useRefundTerms } from './useRefundTerms';

export type GuestCancelStepsHandle = { goBack(): void };

type Props = Omit<GuestCancelFlowProps, 'sheetRef'> & {
  ref: Ref<GuestCancelStepsHandle>;
  closeSheet(): void;
  /** Keeps the sheet open until the answer has come. */
  setIsCancelling(isCancelling: boolean): void;
};

/** They tell what a cancellation gives back. */
const NEEDS_TERMS: CancelStep[] = ['option-to-reschedule', 'confirm-refund', 'confirm-not-refund'];
const HAS_LIST: CancelStep[] = ['reason', 'option-to-reschedule', 'confirm-refund'];

const isCancelledByGuest = ({ status, cancelled_by_role }: Reservation) =>
  status === ReservationStatuses.CANCELLED && cancelled_by_role === 'Swimmer';

export function GuestCancelSteps({
  ref,
  reservation,
  guestPass,
  cancelCharges = 0,
  closeSheet,
  setIsCancelling,
  refresh,
  ...actions
}: Props) {
  // Those before the last one stay as they are, for the way back.
  const [steps, setSteps] = useState<readonly CancelStep[]>(['reason']);
  const currentStep = steps[steps.length - 1] ?? 'reason';
  const [cancelled, setCancelled] = useState<CancelledBooking>();
  const { terms, hasFailed, load } = useRefundTerms(reservation);
  const send = useCancelReservation();

  const reasonRef = useRef<string>(undefined);
  const noteRef = useRef('');
  const selectedRef = useRef<CancelChoice>('reschedule');
  const selectedRefundMethod = useRef<RefundMethod>('credits');
  const selectedPaymentMethodRef = useRef<CheckoutPaymentMethod>(undefined);
  const creditSheet = useRef<SheetHandle>(null);

  // The guest's own cancellation has one offer: as credits or as money, it is the same amount.
  const refund = getReservationPaymentDetailsForCreditsAndCash(reservation, terms?.offer, terms?.offer);
  const isEligibleForRefund = !!terms?.isWithinPolicy;
  const passHoursUsed = reservation.pass_hours_used ?? 0;
  const cashRefund = {
    cash: refund.cash_finalAmountToRefundInCash,
    credits: refund.cash_creditAmountToRefundInCredits,
  };

  const goTo = (step: CancelStep) => setSteps([...steps, step]);

  function fail(message = 'Please check your connection and try again.') {
    const text1 = 'There was an error cancelling the reservation';
    showToast({ type: ToastTypes.API_ERROR, text1, text2: message });
  }

  /** What the guest has read no longer holds. */
  function askAgain(text1: string) {
    showToast({ type: ToastTypes.INFO, text1, text2: 'Please check what you get back before you cancel.' });
    setSteps(['reason', 'option-to-reschedule']);
  }

  function finish() {
    const selected = steps.includes('confirm-refund') ? selectedRefundMethod.current : 'cash';
    setCancelled({
      reservation,
      isEligibleForRefund,
      cashRefund,
      creditsRefund: refund.credit_finalAmountToRefund,
      selectedRefundMethod: selected,
    });
    setSteps(['success']);
    showToast({ type: ToastTypes.API_SUCCESS, text1: 'Reservation cancelled' });
    void refreshUserCache();
    actions.onCancelled();
  }

  async function callOff() {
    // The free period may have ended since, or the host may have answered.
    const isRequest = steps.includes('booking-request');
    const [latest, latestTerms] = await Promise.all([refresh(), load()]);
    if (!latest || !latestTerms) return fail();
    // An earlier press has done it, and its answer got lost.
    if (isCancelledByGuest(latest)) return finish();
    if (!BookingService.isAvailableToCancel(latest)) {
      fail('It can no longer be cancelled.');
      return closeSheet();
    }
    if (isRequest && latest.status !== ReservationStatuses.PENDING) {
      return askAgain('Your host has accepted your request');
    }
    if (!isRequest && !isDeepEqual(latestTerms, terms)) return askAgain('Your refund has changed');

    const reason = reasonRef.current ?? '';
    const isCredit = selectedRefundMethod.current === 'credits';
    SegmentService.client?.guestPressedToConfirmCancellation({
      bookingId: String(reservation.id),
      cancellationReason: reason,
      isWithinPolicy: isEligibleForRefund,
      isCredit,
      refundAmount: isCredit ? refund.credit_finalAmountToRefund : refund.cash_finalAmountToRefund,
      ...getBookingPassTrackingAttributes(reservation, guestPass),
    });
    const answer = await send({
      booking_id: Number(reservation.id),
      cancel_reason: reason,
      cancel_reason_message: noteRef.current.trim() || reason,
      ...(isCredit && steps.includes('confirm-refund') && { refund_type: 'Credits' }),
    });
    if (answer.done) finish();
    else fail(answer.message);
  }

  const [submit, isCancelling] = useSubmit(() => {
    setIsCancelling(true);
    return callOff().finally(() => setIsCancelling(false));
  });

  function cancel() {
    if (cancelCharges > 0 && currentStep !== 'membeship-charges-info') goTo('membeship-charges-info');
    else submit();
  }

  function leaveReason() {
    const reason = reasonRef.current;
    if (!reason) showError('Please select a reason');
    else if (reason === OTHER_REASON && !noteRef.current.trim()) showError('Please provide a reason');
    else if (reservation.status === ReservationStatuses.PENDING) goTo('booking-request');
    else goTo(reason === HOST_ASKED ? 'dont-cancel' : 'option-to-reschedule');
  }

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
        return selectedRefundMethod.current === 'credits' ? creditSheet.current?.present() : cancel();
      case 'booking-request':
      case 'confirm-not-refund':
      case 'membeship-charges-info':
        return cancel();
      case 'dont-cancel':
        closeSheet();
        return actions.onContactHost();
      default:
        return closeSheet();
    }
  }

  function goBack() {
    if (isCancelling) return;
    if (steps.length > 1) setSteps(steps.slice(0, -1));
    else closeSheet();
  }
  useImperativeHandle(ref, () => ({ goBack }));

  function drawStep(step: CancelStep) {
    switch (step) {
      case 'reason':
        return <GuestCancelReasonSelector reasonRef={reasonRef} noteRef={noteRef} />;
      case 'booking-request':
        return <GuestCancelBookingRequest />;
      case 'dont-cancel':
        return <GuestCancelDontCancel />;
      case 'option-to-reschedule':
        return (
          <GuestCancelOptionToReschedule
            title="Would another day work?"
            selectedRef={selectedRef}
            reservation={reservation}
            isEligibleForRefund={isEligibleForRefund}
            isFreeReservation={refund.isFreeReservation && !hasPaid(reservation)}
            serviceFeesInCredits={refund.serviceFeesInCredits}
            klarnaFees={refund.klarnaFeesAmount}
          />
        );
      case 'confirm-refund':
        return (
          <GuestCancelConfirmWithRefund
            passHoursUsed={passHoursUsed}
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
            reservationId={String(reservation.id)}
          />
        );
      case 'confirm-not-refund':
        return (
          <GuestCancelConfirmWithoutRefund
            passHoursUsed={passHoursUsed}
            finalAmountToRefundInCash={cashRefund.cash}
            finalAmountToRefundInCredits={cashRefund.credits}
          />
        );
      case 'membeship-charges-info':
        return (
          <GuestCancelMembershipChargesInfo
            cancelCharges={cancelCharges}
            selectedPaymentMethodRef={selectedPaymentMethodRef}
          />
        );
      case 'success':
        return cancelled && <GuestCancelSuccess {...cancelled} />;
    }
  }

  const lacksTerms = !terms && NEEDS_TERMS.includes(currentStep);
  return (
    <View style={styles.sheet}>
      <Header leftIcon={steps.length > 1 ? 'Back' : 'Close'} onBack={goBack} />
      {steps.map((step) => (
        <View key={step} style={step === currentStep && !lacksTerms ? styles.step : styles.hidden}>
          <ScrollBody
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.body, !HAS_LIST.includes(step) && styles.centred]}
          >
            {drawStep(step)}
          </ScrollBody>
        </View>
      ))}
      {lacksTerms && !hasFailed && <FullScreenLoader />}
      {lacksTerms && hasFailed && (
        <View style={[styles.step, styles.centred]}>
          <LoadFailure message="We couldn't find out what you would get back." onRetry={load} />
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
          creditSheet.current?.dismiss();
          cancel();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: presets[1] },
  step: { flex: 1 },
  hidden: { display: 'none' },
  body: {
    flexGrow: 1,
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { justifyContent: 'center' },
});
