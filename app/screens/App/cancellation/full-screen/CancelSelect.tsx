/*
 * Asks a guest for a reason and leads on from it. ReasonSelect puts the choice in local state,
 * which enables the footer's way on; goOn then reports the choice and picks the route. Where
 * isRequest is set and the reason needs no text, the params of the confirming step are built here
 * and CancelRequest is skipped.
 */
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ReasonSelect, ScreenLayout } from '@/components';
import { ReasonFooter } from '@/components/reasons/ReasonFooter';
import { SegmentService } from '@/core/analytics/SegmentService';
import { bookingCancelReasons, type CancelReason } from '@/domain/bookings/reasons/cancelReasons';
import { useCancellation } from './CancellationContext';
import type { StepProps } from './CancelRoutes';

const TITLE = "What's your reason for cancelling?";

export function CancelSelect({ navigation }: StepProps<'CancelSelect'>) {
  const { booking, isRequest, passEvent, leave } = useCancellation();
  const [reason, setReason] = useState<CancelReason>();

  function goOn() {
    // No reason is picked at first. The check also narrows the type for the lines below.
    if (!reason) return;
    const { label: cancellationReason, requiresInput } = reason;
    SegmentService.client?.guestReservationSelectedCancelReason({ cancellationReason, ...passEvent });
    // Nothing was charged, so there is nothing to explain or to warn of.
    if (isRequest && !requiresInput) {
      // Takes the place of what CancelRequest would build: "Bad weather" becomes the cancel_reason
      // and the event's reason, while the message is the fixed "Other".
      navigation.navigate('ConfirmCancelRequest', {
        input: {
          booking_id: Number(booking.id),
          cancel_reason: cancellationReason,
          cancel_reason_message: 'Other',
        },
        event: { cancellationReason, isWithinPolicy: true },
      });
    } else navigation.navigate('CancelRequest', { reason });
  }

  return (
    <ScreenLayout
      title="Cancel request"
      preset="fixed"
      showDivider
      addHorizontalSpacing
      onLeftPress={leave}
      footer={<ReasonFooter canGoOn={!!reason} onNext={goOn} onNevermind={leave} />}
    >
      <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
        {TITLE}
      </Text>
      <ReasonSelect
        reasons={bookingCancelReasons.guest}
        randomizeReasons
        primaryColor
        accessibilityLabel={TITLE}
        onSelect={setReason}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: presets[4], paddingBottom: presets[3] },
});
