/*
 * Asks the host for a reason, records it for analytics and picks the next screen. A reason marked
 * askingToCancel leads through ContactGuest, the others straight to LeaveANote.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { bookingCancelReasons } from '@/domain/bookings/reasons/cancelReasons';
import { ReasonStep } from '@/domain/hosting/cancel-steps/ReasonStep';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

export function CancellationReason({ navigation }: HostCancelProps<'CancellationReason'>) {
  const { tracked } = useHostCancelFlow();

  return (
    <ReasonStep
      title="What's your reason for canceling?"
      reasons={bookingCancelReasons.host}
      randomizeReasons
      onNext={({ label, askingToCancel }) => {
        SegmentService.client?.hostSelectedCancellationReason({ ...tracked, reasonSelected: label });
        // Both screens take the same param, so the label survives the detour.
        navigation.navigate(askingToCancel ? 'ContactGuest' : 'LeaveANote', { selectedReason: label });
      }}
    />
  );
}
