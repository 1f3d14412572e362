/*
 * Opens the decline flow by asking the host to think again. Approving is the prominent button and
 * declining the quiet one, which only leads on to the consequences: nothing is sent from here. The
 * reservation and the actions come from the flow's context, so the screen throws when rendered
 * outside of it.
 */
import { presets, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, UserAvatar } from '@/components';
import { HostCancelLayout } from '@/domain/hosting/cancel-steps/HostCancelLayout';
import { type DeclineProps, useDeclineFlow } from './DeclineFlow';

export function DeclineRequestConfirm({ navigation }: DeclineProps<'DeclineRequestConfirm'>) {
  // As the first step it has none to go back to, so its left button closes the whole sheet through
  // dismissSheet.
  const { reservation, dismissSheet, onApproveInstead } = useDeclineFlow();
  const { user } = reservation;

  return (
    <HostCancelLayout
      graphic={<UserAvatar size="l" profileImg={user.img_url} />}
      leftButtonType="close"
      onLeftPress={dismissSheet}
      title={`Are you sure you want to decline ${user.firstname}'s request?`}
      content={
        <View style={styles.content}>
          <LagunexSvg icon="RequestDecline" />
          <Typography variant="body" weight="regular" size="base" color="text-secondary" style={styles.words}>
            Declining means this guest has to start over — searching, messaging, and waiting again. Most
            guests don't re-request after a decline.
          </Typography>
        </View>
      }
      footerProps={{
        primaryActionLabel: 'Approve instead',
        primaryAction: onApproveInstead,
        secondaryActionLabel: 'Decline anyways',
        secondaryAction: () => navigation.navigate('DeclineRequestConsequences'),
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: presets[4] },
  words: { textAlign: 'center' },
});
