/*
 * Lets the host pick a reason for declining, reports its label to analytics and hands the whole
 * reason to the message step as a route parameter.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { ReasonStep } from '@/domain/hosting/cancel-steps/ReasonStep';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';

export function DeclineRequestReason({ navigation }: DeclineProps<'DeclineRequestReason'>) {
  const { tracked } = useDeclineFlow();

  return (
    <ReasonStep
      title="What's your reason for declining?"
      reasons={hostDeclineReservationReasons}
      onNext={(selectedReason) => {
        const reasonSelected = selectedReason.label;
        // Without an analytics client the event is skipped, and the host still moves on.
        SegmentService.client?.hostSelectedDeclineReason({ ...tracked, reasonSelected });
        navigation.navigate('DeclineRequestMessage', { selectedReason });
      }}
    />
  );
}
