/*
 * Warns the host about penalties before asking for a reason. The financial one is worked out from
 * the reservation, while those for search and repeated cancellations are fixed texts. The main
 * button leaves for rescheduling, the second goes on to CancellationReason, and the left one
 * returns to the step before.
 */
import { LagunexSvg } from '@/components';
import { EarningsPenalty } from '@/domain/hosting/cancel-steps/EarningsPenalty';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

export function CancellationNotice({ navigation }: HostCancelProps<'CancellationNotice'>) {
  // Both come from the flow's context, since this route is declared without params. Going on to
  // the reason changes nothing in that context, so the host can still turn back from there.
  const { reservation, reschedule } = useHostCancelFlow();

  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="VisitCancelled" />}
      leftButtonType="left"
      onLeftPress={navigation.goBack}
      title="You may be penalized for this cancellation."
      content={
        <>
          <EarningsPenalty title="Financial penalty" reservation={reservation} />
          <InfoText
            graphic={<LagunexSvg icon="PenaltySearch" />}
            title="Search penalty"
            description="To protect guests, we make listings with high cancellation rates harder to find in search."
          />
          <InfoText
            graphic={<LagunexSvg icon="PenaltyRepeat" />}
            title="Repeat offense penalty"
            description="Hosts with a repeated pattern of cancellations may be subject to suspension or removal from the platform."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Avoid penalties and reschedule',
        primaryAction: reschedule,
        secondaryActionLabel: 'I need to cancel',
        secondaryAction: () => navigation.navigate('CancellationReason'),
      }}
    />
  );
}
