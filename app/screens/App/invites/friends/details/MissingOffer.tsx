/*
 * Fills the place of the offers with one of three things, chosen from the sign-in state and
 * whether the payout amounts are ready. Signed-out users get a login prompt, signed-in ones a
 * skeleton until the amounts are ready, and after that a retry notice. The retry works by mounting
 * a component that draws nothing and runs the refresh hook.
 */
import { useState } from 'react';
import { ListNotice, moderateScale, SkeletonLoader, verticalSpacing } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { useReferralPayoutAmountsReady } from '@/domain/referrals/referralAmounts';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';

/** In place of the offers, while there are none to show. */
export function MissingOffer() {
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const isReady = useReferralPayoutAmountsReady();

  // Checked before readiness, so a signed-out user never sees the skeleton or the retry.
  if (!isSignedIn) return <SignInToInvite />;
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
  // Serves as the key of Attempt: going from 1 to 2 unmounts the old one and mounts another, which
  // asks again.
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
