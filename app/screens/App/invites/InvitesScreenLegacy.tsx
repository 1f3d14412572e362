/*
 * Lays out the first generation of the invitation screen: panels for friends, hosts and past
 * referrals, above which a sheet opens for sharing. The panels and the sheet get their data and
 * actions from the InvitesProvider. A press goes through the account gate first, then sets the
 * invitation state; the effect on that state reports the event and presents the sheet.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, type SheetHandle } from '@/components';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserPressedInviteFriendsEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RoleEnum } from '@/core/enums/account';
import type { RootStackParamList } from '@/core/navigation/routes';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferrals } from '@/domain/referrals/useReferrals';
import { InvitesProvider } from './InvitesContext';
import { InvitesPanel } from './legacy/InvitesPanel';
import { ReferFriendsPanel } from './legacy/ReferFriendsPanel';
import { ReferHostPanel } from './legacy/ReferHostPanel';
import { roleColor } from './legacy/roleColor';
import { useReferralOffer } from './legacy/useReferralOffer';
import { InvitesBottomSheet } from './sheet/InvitesBottomSheet';

export function InvitesScreenLegacy() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'Invite'>>();
  const { top } = useSafeAreaInsets();
  const user = useUserStore((state) => state.user);
  const isHostView = user?.role === RoleEnum.Host;
  // Both amounts depend on the role, so they can change when a sign-in changes the user.
  const { friendCredit, friendReward } = useReferralOffer(isHostView);
  const { referrals, loading, refresh } = useReferrals();
  const sheet = useRef<SheetHandle>(null);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.EarnCredits,
    requiredKeys: ['mobile_number'],
  });

  // A sign-in may lie between the press and the invitation, and with it another role and other amounts.
  const [invitation, invite] = useState<{ mode: InviteMode }>();
  // An effect event reads the values of the latest render, so the role and amounts it reports are
  // those after the sign-in, though the effect depends on the invitation alone.
  const begin = useEffectEvent((mode: InviteMode) => {
    if (mode === 'friends') {
      SegmentService.client?.userPressedInviteFriends({
        isGuestView: !isHostView,
        referralOfferedAmount: {
          givingAmount: friendCredit,
          givingAmountCurrency: 'USD',
          receivingAmount: friendReward,
          receivingAmountCurrency: 'USD',
          rewardType: 'credit',
        },
        enteredFrom: params?.enteredFrom ?? UserPressedInviteFriendsEnteredFrom.ReferFriends,
      });
    } else {
      // The invited host gets nothing, hence 0. The inviter's reward is fixed here and not taken
      // from useReferralOffer: 250 in cash for a host, 500 in credit for a guest.
      SegmentService.client?.userPressedReferAHost({
        isGuestView: !isHostView,
        referralOfferedAmount: {
          givingAmount: 0,
          givingAmountCurrency: 'USD',
          receivingAmount: isHostView ? 250 : 500,
          receivingAmountCurrency: 'USD',
          rewardType: isHostView ? 'cash' : 'credit',
        },
      });
    }
    // By now the render with the new invitation is done, so the sheet opens with the right
    // inviteMode in its context.
    sheet.current?.present();
  });
  // Each press sets a new object, so the effect runs again even when the mode is the same as last
  // time. With a plain string, a second press on "friends" would not open the sheet.
  useEffect(() => {
    if (invitation) begin(invitation.mode);
  }, [invitation]);

  const context = {
    // The callback runs once the gate lets the user through, which may be long after the press, so
    // it does no more than set state.
    inviteFriends: () => onNeedsAuthOrCompletion(() => invite({ mode: 'friends' })),
    inviteHosts: () => onNeedsAuthOrCompletion(() => invite({ mode: 'hosts' })),
    inviteMode: invitation?.mode ?? 'friends',
    isHostView,
    refresh,
    referredPayoutAmount: friendCredit,
  };

  // Without a user the invitation list gets an empty array, whatever useReferrals holds. The
  // coloured strip comes after the scroll view so that it is drawn over the content, and its
  // height follows the top inset.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <InvitesProvider value={context}>
        <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
          <ReferFriendsPanel credit_balance={user?.credit_balance} loading={loading} />
          <ReferHostPanel />
          <InvitesPanel data={user ? referrals : []} loading={loading} />
        </ScrollView>
        <View style={[styles.statusBar, { height: top, backgroundColor: roleColor(isHostView) }]} />
        <InvitesBottomSheet ref={sheet} />
      </InvitesProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background },
  // The icons up there are white, whatever scrolls below them.
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
