/*
 * Tells the host what a decline costs them, in three rows: lost earnings, a lower place in search
 * and the penalty for repeated declines. Only the earnings depend on the reservation; the other
 * two are fixed texts. Approving is still offered as the main action, while going on leads to the
 * choice of a reason.
 */
import { LagunexSvg } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { EarningsPenalty } from '@/domain/hosting/cancel-steps/EarningsPenalty';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';

export function DeclineRequestConsequences({ navigation }: DeclineProps<'DeclineRequestConsequences'>) {
  // The flow hook builds tracked from the booking and its pass, turning a reservation id of "42"
  // into the number 42.
  const { reservation, tracked, onApproveInstead } = useDeclineFlow();

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="PiggySad" width={110} height={90} />}
      leftButtonType="left"
      title="What happens when you decline"
      content={
        <>
          <EarningsPenalty title="You will lose out on earnings." reservation={reservation} />
          <InfoText
            graphic={<LagunexSvg icon="PenaltySearch" />}
            title="Your listing gets affected in search."
            description="To ensure guests can feel confident before sending requests, hosts with high decline rates are shown less often."
          />
          <InfoText
            graphic={<LagunexSvg icon="PenaltyRepeat" />}
            title="Repeat offense penalty."
            description="Hosts with a repeated pattern of declines may be subject to suspension or removal from the platform."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Approve instead',
        primaryAction: onApproveInstead,
        secondaryActionLabel: 'Continue with declining',
        // Reports the press before moving on. Without an analytics client the event is skipped,
        // and the navigation still happens.
        secondaryAction() {
          SegmentService.client?.hostPressedContinueDecline(tracked);
          navigation.navigate('DeclineRequestReason');
        },
      }}
    />
  );
}
