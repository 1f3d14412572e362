/*
 * Draws a banner that asks the user to invite a host and names the credit for it. The reward text
 * comes from the offer for the viewer's side, host or guest, and the button runs inviteHosts from
 * the invite context. Without a reward text there is no banner, whether or not the promotion is
 * unlocked.
 */
import { Button, colors, evenLines, LinearGradient, Typography } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, verticalSpacing } from '@/components';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';

// Dark enough for white words, and light enough to see the garden.
const TINT = [`${colors['accent-950']}99`, `${colors['accent-950']}D9`] as const;

export function ReferHostBanner() {
  const { inviteHosts, isHostView } = useInviteFriendsV2();
  const { hostReward } = useOfferTexts(isHostView);
  // The heading names the reward, so an unknown one would leave a promise without an amount.
  if (!hostReward) return null;

  // The order makes the layers: the picture lies at the back, and the gradient with its words and
  // button comes over it. Both images are decoration and hidden from screen readers.
  return (
    <View style={styles.banner}>
      <Image
        aria-hidden
        source={require('@/assets/referrals/refer-host-banner.png')}
        resizeMode="cover"
        style={styles.picture}
      />
      <LinearGradient colors={TINT} style={styles.tint}>
        <Image
          aria-hidden
          source={require('@/assets/referrals/refer-host-avatar.png')}
          style={styles.avatar}
        />
        <Typography
          role="heading"
          variant="title"
          size="sm"
          weight="extrabold"
          color="white"
          letterSpacing={-0.2}
          style={[styles.title, evenLines]}
        >
          {`Invite a friend with pool or court.\nEarn a ${hostReward} credit!`}
        </Typography>
        <Button variant="accent" buttonStyle="capsule" size="md" fullWidth onPress={inviteHosts}>
          Invite a host
        </Button>
      </LinearGradient>
    </View>
  );
}

/**
 * The least height, top margin and corners equal those of the skeleton in MissingOffer. The tint
 * grows to fill that height, so no strip of the picture is left untinted when the words are short.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: moderateScale(200),
    marginTop: verticalSpacing.medium,
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  tint: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: verticalSpacing.medium,
    padding: horizontalSpacing.midLarge,
  },
  avatar: {
    width: moderateScale(56),
    height: moderateScale(56),
    borderWidth: 2,
    borderRadius: moderateScale(28),
    borderColor: colors.white,
  },
  title: { textAlign: 'center' },
});
