/*
 * Draws the top of the invite screen: a background picture, a back button, the credits pill and
 * the offer. The unlock state picks which offer to show, and the readiness of the payout amounts
 * decides when. Until then a promo card without an amount holds the place. The credits pass
 * through to the pill untouched.
 */
import { colors } from 'korvane';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  horizontalSpacing,
  moderateScale,
  StrokeGlyphIcon,
  useAppNavigation,
  verticalSpacing,
} from '@/components';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { PromoCard } from '@/domain/referrals/promo-card/PromoCard';
import { useReferralPayoutAmountsReady } from '@/domain/referrals/referralAmounts';
import { CreditsPill, type CreditsPillProps } from './CreditsPill';
import { LockedHeroContent } from './LockedHeroContent';
import { UnlockedHeroContent } from './UnlockedHeroContent';

export function InviteHeroSection(credits: CreditsPillProps) {
  const { isUnlocked } = useInviteFriendsV2();
  const isReady = useReferralPayoutAmountsReady();
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  // Picks the component only. It is mounted further down once the amounts are ready, so its own
  // hooks don't run before that.
  const Offer = isUnlocked ? UnlockedHeroContent : LockedHeroContent;

  // A top inset of 0 falls back to a fixed space. A locked user sees the pill only with a balance
  // other than zero, while an unlocked one sees it even at zero.
  return (
    <View style={[styles.section, { paddingTop: top || verticalSpacing.midLarge }]}>
      <Image
        aria-hidden
        source={require('@/assets/referrals/hero-background.png')}
        resizeMode="cover"
        fadeDuration={0}
        style={styles.pool}
      />
      <View style={styles.header}>
        <StrokeGlyphIcon
          name="chevron-left"
          size={moderateScale(22)}
          color={colors.white}
          onPress={() => navigation.goBack()}
          style={styles.back}
        />
        {(isUnlocked || !!credits.creditBalance) && <CreditsPill {...credits} />}
      </View>
      {isReady ? <Offer /> : <PromoCard />}
    </View>
  );
}

const DISC = moderateScale(36);

/**
 * At a width of 390 the picture is 844.5 high. A taller hero stretches it through the least
 * height, and a shorter one cuts it off at the section's edge. The header keeps the height of the
 * back button's disc when there is no pill.
 */
const styles = StyleSheet.create({
  section: {
    overflow: 'hidden',
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingBottom: verticalSpacing.massive,
  },
  // The picture begins at the top, whatever the hero's height: the sun lies behind the card, and the ring
  // beside it.
  pool: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: 'auto',
    minHeight: '100%',
    aspectRatio: 260 / 563,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: DISC },
  back: { width: DISC, height: DISC, borderRadius: DISC / 2, backgroundColor: colors['whiteAlpha-20'] },
});
