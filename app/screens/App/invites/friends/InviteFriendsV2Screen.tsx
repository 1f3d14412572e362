import { colors } from 'korvane';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar, type SheetHandle } from '@/components';
import { RoleEnum } from '@/core/enums/account';
import { useUserStore } from '@/core/stores/userStore';
import { InviteFriendsV2Provider } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferralMilestonesLocked } from '@/domain/referrals/referralAmounts';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import { useReferrals } from '@/domain/referrals/useReferrals';
import { InvitesProvider } from '@/screens/App/invites/InvitesContext';
import { InvitesBottomSheet } from '@/screens/App/invites/sheet/InvitesBottomSheet';
import { shareLink } from '@/screens/App/invites/sheet/sendInvitation';
import { useInvitations } from '@/screens/App/invites/useInvitations';
import { InviteDetailsSheet } from './details/InviteDetailsSheet';
import { InviteHeroSection } from './hero/InviteHeroSection';

/** The offer on a sunny pool, with how it pays and who has joined on a sheet below. */
export function InviteFriendsV2Screen() {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const isHostView = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  const offer = useReferralOffer(isHostView);
  const isUnlocked = !useReferralMilestonesLocked();
  const { referrals, creditBalance, hasFailed, loading, refresh } = useReferrals();

  const invites = {
    ...useInvitations({
      isHostView,
      offer,
      begin: (mode) => (mode === 'friends' ? sheet.current?.present() : shareLink('hosts')),
    }),
    // Only the sheet reads this, and it sends no invitations to hosts here.
    inviteMode: 'friends' as const,
    isHostView,
    isUnlocked,
    refresh,
    referredPayoutAmount: offer.friendCredit ?? 0,
  };

  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <InviteFriendsV2Provider value={invites}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <InviteHeroSection creditBalance={creditBalance} loading={loading} />
          <InviteDetailsSheet referrals={referrals} hasFailed={hasFailed} />
        </ScrollView>
        <View style={[styles.statusBar, { height: top }]} />
        {/* The sheet is for sections that call `inviteFriends`; those of today share by themselves. */}
        <InvitesProvider
          value={{ ...invites, referredPayoutAmount: offer.friendCredit, useStrictReferralAmounts: true }}
        >
          <InvitesBottomSheet ref={sheet} />
        </InvitesProvider>
      </InviteFriendsV2Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-accent'] },
  /** Keeps the phone's light signs readable when the white sheet is scrolled below them. */
  statusBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors['background-accent'],
  },
  content: { flexGrow: 1 },
});
