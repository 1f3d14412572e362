/*
 * Renders the profile page for guests, hosts and signed-out visitors, as a tab or as a pushed
 * screen. The screen reduces the user and app stores to three booleans and passes them to its
 * sections, so these agree on who is looking. One loading flag lives at the top: its setter
 * travels down through the account section, and the layout shows the result over the page. The web
 * page rows go through RootNavigation from plain functions, while the account rows use the
 * navigation hook.
 */
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Duck from '@/assets/duck.svg';
import {
  Button,
  horizontalSpacing,
  LargeTabTitle,
  ScreenLayout,
  useAppNavigation,
  useSubmit,
} from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { PRIVACY_POLICY, TERMS_CONDITIONS, TERMS_CONDITIONS_AU, US_REGION_REGEXP } from '@/core/constants';
import { RoleEnum } from '@/core/enums/account';
import { localeStore } from '@/core/localization/localeStore';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAppStore } from '@/core/stores/appStore';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { logOut } from '@/domain/account/logOut';
import { useOpenStripe } from '@/domain/hosting/payouts/useOpenStripe';
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';
import { PusherSheet } from '@/screens/App/debug/diagnostics/PusherSheet';
import { SvgShowdown } from '@/screens/App/debug/diagnostics/SvgShowdown';
import { LagunexPremiumProfileTouchpoint } from '@/screens/App/memberships/promotion/LagunexPremiumProfileTouchpoint';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { GetInTouch } from '@/screens/App/support/GetInTouch';
import { useGetInTouchModal } from '@/screens/App/support/useGetInTouchModal';
import { PersonCard } from './tab/PersonCard';
import { ProfileManageListings } from './tab/ProfileManageListings';
import { ReferralsSection } from './tab/ReferralsSection';
import { Section } from './tab/Section';
import { PAYOUT_ROW_TITLE, type SectionRow } from './tab/SectionRow';
import { WaterCard } from './tab/WaterCard';

/**
 * Merges ProfileScreen into the app-wide route map with the params of the tab, so that both ways
 * in are type-checked alike. A change to the tab's params changes this route, too.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ProfileScreen: GuestTabRoute['ProfileTab'];
  }
}

/**
 * The two route names share one params type. The params may be missing altogether, which is why
 * the screen reads them with `?.`.
 */
type Props = { route: { name: 'ProfileTab' | 'ProfileScreen'; params?: GuestTabRoute['ProfileTab'] } };

/** A tab of its own, or a screen on top of the host's home or of the root stack. */
export function ProfileScreen({ route }: Props) {
  // The selector yields a boolean instead of the user, so an edited name or photo leaves the
  // result as it was.
  const isSignedIn = useUserStore(({ user }) => user !== null);
  // Without a user the role is undefined, so a signed-out visitor counts as no host.
  const isHost = useUserStore(({ user }) => user?.role === RoleEnum.Host);
  // The view is separate from the role. A host who looks at the app as a guest has isHost true and
  // isHostView false, and so gets the payout row as well as the passes.
  const isHostView = useAppStore(({ appView }) => appView === 'host');
  const [loading, setLoading] = useState(false);
  // As a tab the page hides the layout's header and draws its own large title with more padding
  // above it. As a pushed screen it keeps the header.
  const isTab = route.name === 'ProfileTab';

  // Signed out, the support section comes first after the cards, so it drops its separator. Signed
  // in, the account section takes that place and drops its own. The log-out button needs no
  // condition here because it checks the user itself.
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

function SignInInvitation() {
  // The list of required keys is empty, so this entry asks for no particular profile field. The
  // button wraps the call in an arrow function, which keeps the press event from arriving as an
  // argument.
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });

  return (
    <WaterCard>
      <Duck aria-hidden width={88} height={88} />
      <View style={styles.words}>
        <Text role="heading" preset="title-3" style={styles.centred}>
          Come on in!
        </Text>
        <Text color="secondary" style={styles.centred}>
          Book a pool, save your favorites and chat with hosts.
        </Text>
      </View>
      <Button preset="fullWidthBlue" text="Log in or sign up" onPress={() => onNeedsAuthOrCompletion()} />
    </WaterCard>
  );
}

type AccountSectionProps = { isHost: boolean; isHostView: boolean; setLoading(isLoading: boolean): void };

/**
 * Conditions in the row list leave `false` where a row does not apply, so Section has to accept
 * such entries. A host in host view gets private info, payment methods, the payout row and
 * notifications. A guest in guest view gets passes in place of the payout row.
 */
function AccountSection({ isHost, isHostView, setLoading }: AccountSectionProps) {
  const { navigate } = useAppNavigation();
  // The store method is called inside the selector, so its answer is what the component follows.
  // Selecting the method and calling it later would miss a change of the answer.
  const canBePaid = useUserStore((state) => state.userHasStripeConnectedAccount());
  // Hooks must run on each render, so this one is called for guests, too, although its result ends
  // up in a row for hosts.
  const openStripe = useOpenStripe(setLoading);

  // Active members get there by the card above. A paused membership resumes by itself, so its owner has to
  // find it, too.
  const hasIdleMembership = useUserStore(
    (state) => state.userHasLagunexPremium() && !state.userIsLagunexPremiumActive(),
  );

  // Built for everybody, but listed for hosts alone. With a connected account the row opens
  // Stripe. Without one it carries the shared title and a badge, and sets no onPress of its own.
  const payoutRow: SectionRow = canBePaid
    ? { title: 'Manage Stripe', testID: 'manageStripe', onPress: openStripe }
    : { title: PAYOUT_ROW_TITLE, testID: 'connectToStripe', hasReviewBadge: true };

  return (
    <Section
      title="Account"
      hideSeparator
      setLoading={setLoading}
      rows={[
        { title: 'Private info', testID: 'privateInfo', onPress: () => navigate('EditPrivateInfoScreen') },
        { title: 'Payment methods', testID: 'paymentMethods', onPress: () => navigate('SavedCards') },
        isHost && payoutRow,
        !isHostView &&
          hasIdleMembership && {
            title: 'Your membership',
            testID: 'membership',
            onPress: () => navigate('LagunexPremium'),
          },
        !isHostView && { title: 'Your passes', testID: 'passes', onPress: () => navigate('ManagePasses') },
        { title: 'Notifications', testID: 'notifications', onPress: () => navigate('EditNotifications') },
      ]}
    />
  );
}

/**
 * Works outside a component because it needs no hook. The form's address is read from the config
 * at the press, not when the module loads.
 */
const pitchIdea = () => RootNavigation.navigate('WebViewComponent', { url: config.IDEA_FORM_URL });

function SupportSection({ hideSeparator }: { hideSeparator: boolean }) {
  // Three functions are taken out because GetInTouch knows them by other names or not at all. What
  // remains is spread first, so the props written out after it win over equal names.
  const { openModal, closeModal, refetchContactOptions, ...modal } = useGetInTouchModal();

  return (
    <Section
      title="Support"
      hideSeparator={hideSeparator}
      rows={[
        { title: 'Contact support', icon: 'Duckie', testID: 'contactSupport', onPress: openModal },
        { title: 'Pitch the CEO an idea', testID: 'pitchIdea', onPress: pitchIdea },
      ]}
    >
      <GetInTouch
        {...modal}
        title="Get in touch"
        onRetryFetch={refetchContactOptions}
        onDismiss={closeModal}
      />
    </Section>
  );
}

function openTermsOfUse() {
  // Reads the store at the press, so a region changed since the last render counts. The default
  // covers an undefined region, but not null.
  const { region = '' } = localeStore.getState();
  // The Australian terms are the fallback: they open for whatever region the US pattern does not
  // match.
  const url = US_REGION_REGEXP.test(region) ? TERMS_CONDITIONS : TERMS_CONDITIONS_AU;
  // Without a client the event is skipped and the page still opens. The event carries the same URL
  // that is opened next.
  SegmentService.client?.hostProfilePressTermsofUse({ urlDestination: url });
  RootNavigation.navigate('WebViewComponent', { url, testID: 'termsOfUse' });
}

const openPrivacyPolicy = () => RootNavigation.navigate('WebViewComponent', { url: PRIVACY_POLICY });

function LegalSection() {
  return (
    <Section
      title="Legal"
      rows={[
        { title: 'Terms of use', testID: 'terms', onPress: openTermsOfUse },
        { title: 'Privacy policy', testID: 'privacy', onPress: openPrivacyPolicy },
      ]}
    />
  );
}

/**
 * The press asks first, and `leave` runs from the "Log out" choice alone. The button follows the
 * user store by itself, so it disappears once the user is null.
 */
function LogOutButton() {
  const isSignedIn = useUserStore((state) => state.user !== null);
  const [leave, isLeaving] = useSubmit(logOut);
  // This return has to stay below both hooks, or their number would differ between a signed-in and
  // a signed-out render.
  if (!isSignedIn) return null;

  const ask = () =>
    systemAlert.show(
      'Log out of Lagunex?',
      'Your bookings and messages will be here when you come back.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Log out', style: 'destructive', onPress: leave },
      ],
      { cancelable: true },
    );

  return (
    <Button preset="fullWidthInverse" text="Log out" testID="logOut" loading={isLeaving} onPress={ask} />
  );
}

/**
 * Shown to signed-out visitors as well. The duck and the version text each sit inside a
 * diagnostics component, which decides how it reacts to them.
 */
function AppVersion() {
  return (
    <View style={styles.about}>
      <SvgShowdown>
        <Duck aria-hidden width={44} height={44} />
      </SvgShowdown>
      <PusherSheet>
        <Text preset="caption" color="tertiary" style={styles.version}>
          Version {device.appVersion()} ({device.buildNumber()})
        </Text>
      </PusherSheet>
    </View>
  );
}

/**
 * In the tab, `underStatusBar` joins `cards`. A paddingTop beats paddingVertical for the top edge,
 * so the bottom keeps presets[2].
 */
const styles = StyleSheet.create({
  // The membership card's ribbon reaches 8 points into the gap and the margin.
  cards: { gap: 20, paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
  underStatusBar: { paddingTop: presets[4] },
  end: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[3] },
  words: { gap: presets[1] },
  centred: { textAlign: 'center' },
  about: { alignItems: 'center' },
  version: { paddingTop: presets[1], paddingBottom: presets[2] },
});
