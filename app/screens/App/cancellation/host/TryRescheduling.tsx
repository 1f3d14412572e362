/*
 * Opens the cancellation by offering to reschedule, with three arguments for it. The callbacks and
 * the analytics data come from the shared flow; accepting hands over to the caller, and insisting
 * leads to RescheduleInstead.
 */
import { LagunexSvg } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { InfoText } from '@/domain/hosting/cancel-steps/InfoText';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

export function TryRescheduling({ navigation }: HostCancelProps<'TryRescheduling'>) {
  const { close, reschedule, tracked } = useHostCancelFlow();

  // The left button closes the sheet, because no earlier step exists to go back to.
  return (
    <HostCancelLayout
      graphic={<LagunexSvg icon="Reschedule" />}
      leftButtonType="left"
      onLeftPress={close}
      title={'Did you know you can\nreschedule?'}
      content={
        <>
          <InfoText
            title="No penalties"
            description="Unlike cancellations, you won't be penalized for rescheduling a reservation."
          />
          <InfoText
            title="Happier guests"
            description="Cancellations make guests quit on Lagunex.  Rescheduling is much better, especially if you offer a courtesy discount."
          />
          <InfoText
            title="Easy to make changes"
            description="Simply select a new date or time and submit a request.  Your guest will have 24 hours or up to the booking start time to respond."
          />
        </>
      }
      footerProps={{
        primaryActionLabel: 'Try rescheduling',
        primaryAction: reschedule,
        secondaryActionLabel: 'I need to cancel',
        // The event goes out before the step changes. A missing client skips the event but not the
        // navigation, so analytics can never hold the host up.
        secondaryAction() {
          SegmentService.client?.hostPressedToContinueCancellation(tracked);
          navigation.navigate('RescheduleInstead');
        },
      }}
    />
  );
}
