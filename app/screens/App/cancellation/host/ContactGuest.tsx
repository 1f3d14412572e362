/*
 * Suggests that the host let the guest cancel instead, which avoids the penalty. Contacting and
 * closing are actions of the shared flow, while going on regardless leads to LeaveANote.
 */
import { UserAvatar } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { type HostCancelProps, useHostCancelFlow } from './HostCancelFlow';

export function ContactGuest({ navigation, route }: HostCancelProps<'ContactGuest'>) {
  const { reservation, close, contact } = useHostCancelFlow();
  const { user } = reservation;

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={close}
      title={`Ask ${user.firstname} to cancel this reservation`}
      content={
        <CentredText color="secondary">
          If your guest is unable to commit to this booking, ask them to cancel to avoid being penalized.
        </CentredText>
      }
      footerProps={{
        primaryActionLabel: 'Contact your guest',
        primaryAction: contact,
        secondaryActionLabel: 'Cancel anyways',
        // The params are handed on unchanged, because LeaveANote needs the reason chosen earlier
        // and the context doesn't hold it.
        secondaryAction: () => navigation.navigate('LeaveANote', route.params),
      }}
    />
  );
}
