import { useState } from 'react';
import { type Reason, ReasonSelect } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { hostDeclineReservationReasons } from '@/domain/bookings/reasons/declineReasons';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';
import { HostCancelLayout } from './layout/HostCancelLayout';

const TITLE = "What's your reason for declining?";

export function DeclineRequestReason({ navigation }: DeclineProps<'DeclineRequestReason'>) {
  const { tracked } = useDeclineFlow();
  const [selectedReason, setSelectedReason] = useState<Reason>();

  function goOn() {
    if (!selectedReason) return;
    SegmentService.client?.hostSelectedDeclineReason({ ...tracked, reasonSelected: selectedReason.label });
    navigation.navigate('DeclineRequestMessage', { selectedReason });
  }

  return (
    <HostCancelLayout
      leftButtonType="left"
      title={TITLE}
      overrideStyle={{ alignItems: 'flex-start' }}
      content={
        <ReasonSelect
          reasons={hostDeclineReservationReasons}
          initialReason={selectedReason}
          accessibilityLabel={TITLE}
          onSelect={setSelectedReason}
        />
      }
      footerProps={{
        primaryActionLabel: 'Next',
        primaryActionDisabled: !selectedReason?.label,
        primaryAction: goOn,
      }}
    />
  );
}
