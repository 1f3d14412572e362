/*
 * Decides which generation of the invitation screen a visit gets and shows a spinner until the
 * flag has loaded. The choice is kept in state, so a flag that changes later has no effect until
 * the screen is mounted again.
 */
import { colors } from 'korvane';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { useGuestReferralV2FeatureFlag } from '@/domain/referrals/useGuestReferralV2FeatureFlag';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { InviteFriendsV2Screen } from './friends/InviteFriendsV2Screen';
import { InvitesScreenLegacy } from './legacy/InvitesScreenLegacy';

/**
 * Merges this route into the app's shared list of routes, so navigating to it is type-checked. Its
 * params may be left out.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Invite: { enteredFrom?: string } | undefined;
  }
}

export function InvitesScreen() {
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const isFocused = useIsScreenFocused();
  useRefreshReferralMilestone(isSignedIn, isFocused && isSignedIn);

  const { enabled, loading } = useGuestReferralV2FeatureFlag();
  // Chosen once a visit: a sign-in asks for the flags again, while an invitation waits to go on.
  const [isSecondGeneration, choose] = useState<boolean>();
  // Setting state while rendering makes React render again at once with the choice. The check for
  // undefined keeps this from repeating.
  if (isSecondGeneration === undefined && !loading) choose(enabled);

  if (isSecondGeneration === undefined) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator accessibilityLabel="Loading" size="large" color={colors['accent-500']} />
      </View>
    );
  }
  return isSecondGeneration ? <InviteFriendsV2Screen /> : <InvitesScreenLegacy />;
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', backgroundColor: colors['background-primary'] },
});
