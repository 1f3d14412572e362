/*
 * Puts the panels of the invites screen together and gives them one shared context. The role, the
 * offer and the referrals are read here. `useInvitations` turns the first two into the actions
 * that the buttons call, and its `begin` callback brings up the bottom sheet. The panels and the
 * sheet read these through `InvitesProvider`, so they must stay inside it.
 */
import { colors } from 'korvane';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenStatusBar, type SheetHandle } from '@/components';
import { RoleEnum } from '@/core/enums/account';
import { useUserStore } from '@/core/stores/userStore';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import { useReferrals } from '@/domain/referrals/useReferrals';
import { InvitesProvider } from '@/screens/App/invites/InvitesContext';
import { InvitesBottomSheet } from '@/screens/App/invites/sheet/InvitesBottomSheet';
import { useInvitations } from '@/screens/App/invites/useInvitations';
import { InvitesPanel } from './InvitesPanel';
import { ReferFriendsPanel } from './ReferFriendsPanel';
import { ReferHostPanel } from './ReferHostPanel';
import { roleColor } from './roleColor';

/** What this screen reports as the reward for an invited host, whatever is paid. */
const HOST_REWARD = { host: 250, guest: 500 };

export function InvitesScreenLegacy() {
  const { top } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  // A visitor has no user and so gets the guest's view.
  const isHostView = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  const offer = useReferralOffer(isHostView);
  const { referrals, creditBalance, hasFailed, loading, refresh } = useReferrals();

  // The reward set here goes to `useInvitations` alone. `ReferHostPanel` and the terms read the
  // offer for themselves and show its own `hostReward`.
  const context = {
    ...useInvitations({
      isHostView,
      offer: { ...offer, hostReward: isHostView ? HOST_REWARD.host : HOST_REWARD.guest },
      // The ref is read when an invitation begins, not while rendering, because the sheet is
      // mounted after this object is made.
      begin: () => sheet.current?.present(),
    }),
    isHostView,
    refresh,
    referredPayoutAmount: offer.friendCredit,
  };

  // The coloured strip comes after the scroll view so that it is painted over the scrolled
  // content.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <InvitesProvider value={context}>
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <ReferFriendsPanel credit_balance={creditBalance} loading={loading} />
          <ReferHostPanel />
          <InvitesPanel data={referrals} hasFailed={hasFailed} />
        </ScrollView>
        <View style={[styles.statusBar, { height: top, backgroundColor: roleColor(isHostView) }]} />
        <InvitesBottomSheet ref={sheet} />
      </InvitesProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-primary'] },
  // The icons up there are white, whatever scrolls below them.
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
