import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { color, ScreenStatusBar, type SheetHandle } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { InviteFriendsV2Provider } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferralMilestonesLocked, useReferralPayoutAmount } from '@/domain/referrals/referralAmounts';
import { useReferrals } from '@/domain/referrals/useReferrals';
import { InvitesProvider } from '@/screens/App/invites/InvitesContext';
import { InvitesBottomSheet } from '@/screens/App/invites/sheet/InvitesBottomSheet';
import { InviteDetailsSheet } from './details/InviteDetailsSheet';
import { InviteHeroSection } from './hero/InviteHeroSection';
import { useInviteActions } from './useInviteActions';

/** The offer on a sunny pool, with how it pays and who has joined on a sheet below. */
export function InviteFriendsV2Screen() {
  const sheet = useRef<SheetHandle>(null);
  const isHostView = useUserStore(({ user }) => user?.role === 'Host');
  const knownBalance = useUserStore(({ user }) => user?.credit_balance);
  const isUnlocked = !useReferralMilestonesLocked();
  const giftAmount = useReferralPayoutAmount(isHostView ? 'Host' : 'Guest', 'Guest', 'REFERRED');
  const { referrals, creditBalance = knownBalance, loading, refresh } = useReferrals();

  const invites = {
    ...useInviteActions({ isHostView, giftAmount, sheet }),
    inviteMode: 'friends' as const,
    isHostView,
    isUnlocked,
    refresh,
    referredPayoutAmount: giftAmount ?? 0,
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <Image
        aria-hidden
        source={require('@/assets/referrals/hero-background.png')}
        resizeMode="cover"
        style={styles.background}
      />
      <InviteFriendsV2Provider value={invites}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <InviteHeroSection creditBalance={creditBalance} loading={loading} />
          <InviteDetailsSheet referrals={referrals} />
        </ScrollView>
        <InvitesProvider value={{ ...invites, useStrictReferralAmounts: true }}>
          <InvitesBottomSheet ref={sheet} />
        </InvitesProvider>
      </InviteFriendsV2Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.palette.ctaBlue },
  background: { position: 'absolute', width: '100%', height: '100%' },
  content: { flexGrow: 1 },
});
