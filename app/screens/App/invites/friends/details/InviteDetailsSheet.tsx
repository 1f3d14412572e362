/*
 * Lays out the white panel of the invite screen: a small bar, then the banner for inviting hosts,
 * the numbers of those who joined, and the steps to earning. Referrals and their failure flag come
 * in as props and pass straight to the stats, while the unlock state and offer texts come from
 * hooks. A locked user with neither a gift nor a host reward to read about gets a notice above the
 * rest. That notice chooses between a sign-in prompt, a placeholder and a retry.
 */
import { colors, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, ListNotice, moderateScale, SkeletonLoader, verticalSpacing } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { useReferralPayoutAmountsReady } from '@/domain/referrals/referralAmounts';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { HowToEarnSection } from './HowToEarnSection';
import { InvitesStatsSection } from './InvitesStatsSection';
import { ReferHostBanner } from './ReferHostBanner';

/**
 * Stands in for a bottom inset of 0. It is no true minimum: an inset of 8 stays 8, and one of 34
 * stays 34.
 */
const LEAST_BOTTOM = 16;

type Props = { referrals?: ReferralResult[]; hasFailed: boolean };

export function InviteDetailsSheet({ referrals, hasFailed }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { isHostView, isUnlocked } = useInviteFriendsV2();
  const { gift, hostReward } = useOfferTexts(isHostView);

  return (
    <View style={[styles.panel, { paddingBottom: verticalSpacing.huge + (bottom || LEAST_BOTTOM) }]}>
      <View style={styles.bar} />
      {!isUnlocked && !gift && !hostReward && <MissingOffer />}
      <ReferHostBanner />
      <InvitesStatsSection data={referrals} hasFailed={hasFailed} />
      <HowToEarnSection />
    </View>
  );
}

/** In place of the offers, while there are none to show. */
function MissingOffer() {
  // A user object without an id counts as signed out.
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const isReady = useReferralPayoutAmountsReady();

  // The sign-in check comes first, so a signed-out user gets the prompt even when the amounts are
  // ready.
  if (!isSignedIn) return <SignInToInvite />;
  // Ready amounts that still gave the sheet no text mean that waiting longer won't help, so a
  // retry replaces the placeholder.
  if (isReady) return <FailedOffer />;
  return (
    <SkeletonLoader
      height={moderateScale(200)}
      style={{ marginTop: verticalSpacing.medium, borderRadius: 16 }}
    />
  );
}

function SignInToInvite() {
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });
  return (
    <ListNotice
      picture="PiggyShare"
      title="Log in to invite friends"
      action="Log in or sign up"
      onPress={() => onNeedsAuthOrCompletion()}
    />
  );
}

function FailedOffer() {
  // Zero means no press yet, so nothing extra is asked for at first. Each press raises the number
  // and with it the key below, which makes React mount a fresh Attempt and run its hook anew.
  const [attempt, setAttempt] = useState(0);
  return (
    <>
      <ListNotice
        picture="ErrorNetwork"
        title="Your offer didn’t load"
        action="Try again"
        onPress={() => setAttempt(attempt + 1)}
      />
      {attempt > 0 && <Attempt key={attempt} />}
    </>
  );
}

/** Asks for the milestones once, as it appears. */
function Attempt() {
  useRefreshReferralMilestone(true);
  return null;
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginTop: -verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: colors.white,
  },
  bar: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: verticalSpacing.small,
    borderRadius: radius.full,
    backgroundColor: colors['neutralLight-400'],
  },
});
