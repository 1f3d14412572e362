/*
 * Picks the one thing to tell a guest about the time after the current month. A pass that is not
 * running gets a renew button or nothing, a cancelled one its last day, one without a `renewPass`
 * a notice that it is discontinued, and the rest get the renewal section. The order of these
 * checks matters, since a pass can meet several at once.
 */
import { Button } from '@/components';
import { GuestPassAutoRenewState, GuestPassState } from '@/core/enums/passes';
import type { GuestPassWithRenewPassFragment } from '@/core/graphql/generated';
import { MembershipWarningCard } from '@/domain/passes/MembershipWarningCard';
import { getRenewCta } from '@/domain/passes/membershipStatusMap';
import { formatPassDay } from '@/domain/passes/passEnding';
import { getPassPhase } from '@/domain/passes/passStates';
import { usePassUpdates } from '@/screens/App/passes/guest-passes/review/usePassUpdates';
import { AutoRenewSection } from './AutoRenewSection';
import type { useAutoRenew } from './useAutoRenew';

type Props = {
  guestPass: GuestPassWithRenewPassFragment;
  renewal: ReturnType<typeof useAutoRenew>;
  onReview(): void;
  onRenew?(): void;
};

/** What becomes of a pass once its month is over. */
export function PassFuture({ guestPass, renewal, onReview, onRenew }: Props) {
  const { state, end, autoRenewState, pass, renewPass } = guestPass;
  const hasNewTerms = Object.values(usePassUpdates(pass, renewPass ?? pass)).some(Boolean);
  // Any state but ENABLED counts as not accepted, so changed terms are then put up for review.
  const isAccepted = autoRenewState === GuestPassAutoRenewState.ENABLED;

  if (getPassPhase(guestPass) !== 'running') {
    return (
      renewPass && onRenew && <Button preset="fullWidthBlue" text={getRenewCta(state)} onPress={onRenew} />
    );
  }

  const date = formatPassDay(end);
  // A cancelled pass can still be running. Checked after `renewPass`, one that has none would be
  // called discontinued instead.
  if (state === GuestPassState.CANCELED) {
    const text = `It won’t renew, and you can book with it until ${date}.`;
    return <MembershipWarningCard mode="warning" title="This Pass is cancelled" strings={[text]} />;
  }
  if (!renewPass) {
    const text = `Your host no longer sells this Pass. You can book with it until ${date}.`;
    return <MembershipWarningCard mode="warning" title="Pass discontinued" strings={[text]} />;
  }
  return (
    <AutoRenewSection
      {...renewal}
      guestPass={guestPass}
      onReview={hasNewTerms && !isAccepted ? onReview : undefined}
    />
  );
}
