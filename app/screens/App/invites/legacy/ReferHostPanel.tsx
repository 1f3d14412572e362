/*
 * Invites the user to refer a host, with a picture, a question and the reward. The role from the
 * invites context picks the picture, the wording and the colour of the reward. Pressing the button
 * calls `inviteHosts` from the same context, so the panel must be rendered inside
 * `InvitesProvider`.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import { formatReferralPayoutAmount } from '@/domain/referrals/formatReferralPayoutAmount';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import HostsAtNight from '@/screens/App/invites/drawings/host-refer-host.svg';
import SwimmerAtNight from '@/screens/App/invites/drawings/swimmer-refer-host.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { PanelButton } from './PanelButton';

/**
 * Both drawings get this size, so the panel's layout does not depend on the role.
 */
const PICTURE = { width: 284, height: 176 };

export function ReferHostPanel() {
  const { inviteHosts, isHostView } = useInvitesProvider();
  // Without a formatted amount the whole sentence about earning is left out, while the question
  // and the button stay.
  const reward = formatReferralPayoutAmount(useReferralOffer(isHostView).hostReward);
  const Picture = isHostView ? HostsAtNight : SwimmerAtNight;

  // The suffix `4d` on the button's colour is a hex alpha of about 30 percent, so the dark panel
  // shows through. It needs a six-digit hex colour before it.
  return (
    <View style={styles.panel}>
      <View aria-hidden>
        <Picture {...PICTURE} />
      </View>
      <CentredText role="heading" preset="title-3" color="white">
        {isHostView ? 'Know a friend with an awesome space?' : 'Know someone with an awesome space?'}
      </CentredText>
      {reward && (
        <CentredText preset="headline" weight="regular" color="white">
          Invite them to host and{' '}
          <Text
            preset="headline"
            style={{ color: isHostView ? colors['pass-sale-green'] : colors['accent-400'] }}
          >
            earn {reward}!
          </Text>
        </CentredText>
      )}
      <View style={styles.button}>
        <PanelButton
          text="Refer a host"
          backgroundColor={`${colors['accent-400']}4d`}
          onPress={inviteHosts}
        />
      </View>
    </View>
  );
}

/**
 * The panel centres its children, so the button's wrapper has to stretch, or the button's `width:
 * '100%'` would have no full row to fill.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingTop: presets[3],
    paddingBottom: presets[5],
    backgroundColor: colors['accent-950'],
  },
  button: { alignSelf: 'stretch', marginTop: presets[3] },
});
