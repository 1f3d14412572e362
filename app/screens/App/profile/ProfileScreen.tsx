import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LargeTabTitle, ScreenLayout } from '@/components';
import { RoleEnum } from '@/core/enums/account';
import { useAppStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import { LagunexPremiumProfileTouchpoint } from '@/screens/App/memberships/promotion/LagunexPremiumProfileTouchpoint';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { LogOutButton } from './LogOutButton';
import { AccountSection } from './tab/AccountSection';
import { AppVersion } from './tab/AppVersion';
import { LegalSection } from './tab/LegalSection';
import { PersonCard } from './tab/PersonCard';
import { ProfileManageListings } from './tab/ProfileManageListings';
import { ReferralsSection } from './tab/ReferralsSection';
import { SignInInvitation } from './tab/SignInInvitation';
import { SupportSection } from './tab/SupportSection';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ProfileScreen: GuestTabRoute['ProfileTab'];
  }
}

type Props = { route: { name: 'ProfileTab' | 'ProfileScreen'; params?: GuestTabRoute['ProfileTab'] } };

/** A tab of its own, or a screen on top of the host's home or of the root stack. */
export function ProfileScreen({ route }: Props) {
  const isSignedIn = useUserStore(({ user }) => user !== null);
  const isHost = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  const isHostView = useAppStore(({ appView }) => appView === 'host');
  const [loading, setLoading] = useState(false);
  const isTab = route.name === 'ProfileTab';

  return (
    <ScreenLayout title="Profile" hideHeader={isTab} loading={loading} loadingTransparent>
      <View style={[styles.cards, isTab && styles.underStatusBar]}>
        {isTab && <LargeTabTitle>Profile</LargeTabTitle>}
        {isSignedIn ? <PersonCard /> : <SignInInvitation />}
        {!isHostView && (
          <LagunexPremiumProfileTouchpoint
            autoOpenLagunexPremium={route.params?.autoOpenLagunexPremium}
            lagunexPremiumType={route.params?.lagunexPremiumType}
          />
        )}
        {isSignedIn && (
          <ProfileManageListings
            isHost={isHost}
            isHostView={isHostView}
            listingIdForOnboarding={route.params?.listingIdForOnboarding}
          />
        )}
      </View>
      {isSignedIn && <AccountSection isHost={isHost} isHostView={isHostView} setLoading={setLoading} />}
      {isSignedIn && <ReferralsSection isHost={isHost} />}
      <SupportSection hideSeparator={!isSignedIn} />
      <LegalSection />
      <View style={styles.end}>
        <LogOutButton />
        <AppVersion />
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  // The membership card's ribbon reaches 8 points into the gap and the margin.
  cards: { gap: 20, paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  underStatusBar: { paddingTop: presets[4] },
  end: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[3] },
});
