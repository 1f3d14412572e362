/*
 * Shows the referral banners together with a row for the history. The milestones are refreshed
 * with regard to the screen's focus, and the offer hook gives the amounts for the role, each of
 * which may be missing. Both banners are drawn by Referral, which takes their content, logs a
 * press and opens the invitation.
 */
import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useReferralMilestonesLoaded } from '@/domain/referrals/referralAmounts';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { RowButton } from './RowButton';
import { Section } from './Section';
import type { SectionButtonDataProps } from './SectionButtonData';
import { RowSeparator } from './separators';

const openHistory = () => RootNavigation.navigate('ReferralHistoryScreen');

export function ReferralsSection({ isHost }: { isHost: boolean }) {
  useRefreshReferralMilestone(true, useIsScreenFocused());

  const offer = useReferralOffer(isHost);
  const { friendCredit, friendReward, hostReward, hostThreshold } = offer;
  const isAwaited = !useReferralMilestonesLoaded();
  // The title names both amounts, so one alone is not enough and the general wording is used. The
  // comparison with undefined lets an amount of 0 count as an offer.
  const hasFriendOffer = friendCredit !== undefined && friendReward !== undefined;
  // The host banner also stands while the milestones are awaited, with 0 in place of a missing
  // amount, and goes if they arrive without an offer. A reward of 100 and a threshold of 500
  // promise 100 after 500 in bookings.
  const hasHostOffer = hostReward !== undefined && hostThreshold !== undefined;
  const { formatCurrency } = Localization();

  return (
    <Section
      title="Referrals"
      rows={[{ title: 'Referral history', testID: 'referralHistory', onPress: openHistory }]}
    >
      <Referral
        isAwaited={isAwaited}
        title={
          hasFriendOffer
            ? `Gift ${formatCurrency(friendCredit)}, Earn ${formatCurrency(friendReward)}!`
            : 'Gift credit, earn credit!'
        }
        icon="Piggy"
        caption="Earn up to $1,000 in credits sharing Lagunex!"
      />
      {(isAwaited || hasHostOffer) && (
        <Referral
          isAwaited={isAwaited}
          title={`Refer a host. Earn ${formatCurrency(hostReward ?? 0)}!`}
          icon="PiggyBank"
          caption={`After they complete ${formatCurrency(hostThreshold ?? 0)} in bookings!`}
        />
      )}
    </Section>
  );
}

function Referral(content: SectionButtonDataProps) {
  function invite() {
    // The title is logged as it was shown, amounts included. Without a client the event is dropped
    // and the invitation opens all the same.
    SegmentService.client?.hostProfilePressReferralBanner({ bannerText: content.title });
    RootNavigation.navigate('Invite');
  }

  return (
    <>
      <RowSeparator />
      <RowButton {...content} onPress={invite} />
    </>
  );
}
