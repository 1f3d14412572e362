import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout, StaticTextAreaInput, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ReservationService } from '@/domain/bookings/ReservationService';
import { isWithinPolicy as isInTime } from '@/domain/refunds/isWithinPolicy';
import { hasPaid } from '@/domain/refunds/readPayments';
import { useCancelOwnBooking } from '@/domain/refunds/useCancelOwnBooking';
import { CancelFooter } from './CancelFooter';
import { useCancellation } from './CancellationContext';
import type { StepProps } from './CancelRoutes';
import { PolicyNotice } from './PolicyNotice';

const EXPLAIN = "Please tell us why you're canceling";
const EXPLANATION_LENGTH = 300;

/** What cancelling would mean now. Where no money comes back, this is the last step. */
export function CancelRequest({ navigation, route }: StepProps<'CancelRequest'>) {
  const { reason } = route.params;
  const { booking, isRequest, paidWithKlarna, passEvent, track, finish } = useCancellation();
  const [explanation, setExplanation] = useState('');
  // A notice that was read holds until the person goes on.
  const [isWithinPolicy] = useState(() => isInTime(booking));
  const cancel = useCancelOwnBooking(booking);

  const told = explanation.trim() || reason.label;
  const cancellation = {
    input: {
      booking_id: Number(booking.id),
      cancel_reason: reason.label,
      cancel_reason_message: told,
    },
    event: { cancellationReason: told, isWithinPolicy },
  };

  const [cancelNow, isCancelling] = useSubmit(async () => {
    track(cancellation.event);
    if (await cancel(cancellation.input, isWithinPolicy)) finish();
  });

  function goOn() {
    SegmentService.client?.guestReservationPressedToContinueCancel({
      bookingId: booking.id,
      cancellationReason: reason.label,
      ...passEvent,
    });
    if (isRequest) navigation.navigate('ConfirmCancelRequest', cancellation);
    else if (ReservationService.isCompletelyCoveredWithPass(booking) && !hasPaid(booking))
      navigation.navigate('ConfirmCancelCoveredPassBooking', cancellation);
    else if (!isWithinPolicy) cancelNow();
    else if (paidWithKlarna) navigation.navigate('ShowRefund', cancellation);
    else
      navigation.navigate('SelectRefundOption', {
        isBeingCancelledByGuest: true,
        reservation: booking,
        cancelReservationVariables: cancellation.input,
        onCompleted: () => finish(),
        trackCancellation: (isCredit, refundAmount) => track(cancellation.event, isCredit, refundAmount),
      });
  }

  return (
    <ScreenLayout
      title="Cancel request"
      showDivider
      addHorizontalSpacing
      footer={
        <CancelFooter
          warning={`* Cancelling is permanent and you will not be able to recover this ${isRequest ? 'request' : 'reservation'}.`}
          text="Cancel reservation"
          loading={isCancelling}
          disabled={reason.requiresInput && !explanation.trim()}
          onPress={goOn}
        />
      }
    >
      <View style={styles.body}>
        <Text role="heading" preset="title-3" weight="bold">
          {reason.requiresInput ? EXPLAIN : reason.label}
        </Text>
        {reason.requiresInput && (
          <View style={styles.explanation}>
            <Text color="secondary">This information won't be shared with your host.</Text>
            <StaticTextAreaInput
              rules={{ placeholder: 'Let us know why', characterLimit: EXPLANATION_LENGTH }}
              value={explanation}
              handleOnChange={setExplanation}
              overrideStyle={styles.box}
              extraProps={{ accessibilityLabel: EXPLAIN, editable: !isCancelling }}
            />
          </View>
        )}
        <PolicyNotice isWithinPolicy={isWithinPolicy} />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[4] },
  explanation: { gap: presets[3] },
  box: { minHeight: 150 },
});
