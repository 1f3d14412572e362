import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOpenReferralHistory } from '@/domain/referrals/history/useOpenReferralHistory';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { RowButton } from './RowButton';
import { Section } from './Section';
import type { SectionButtonDataProps } from './SectionButtonData';
import { RowSeparator } from './separators';

/** Until the server has said what a friend's invitation pays. */
const USUAL_AMOUNT = 10;

type Props = { isHost: boolean; setLoading(isLoading: boolean): void };

export function ReferralsSection({ isHost, setLoading }: Props) {
  useRefreshReferralMilestone(true, useIsScreenFocused());
  const openHistory = useOpenReferralHistory(setLoading);

  const offer = useReferralOffer(isHost);
  const { friendCredit = USUAL_AMOUNT, friendReward = USUAL_AMOUNT, hostReward, hostThreshold } = offer;
  const { formatCurrency } = Localization();

  return (
    <Section
      title="Referrals"
      rows={[{ title: 'Referral history', testID: 'referralHistory', onPress: openHistory }]}
    >
      <Referral
        title={`Gift ${formatCurrency(friendCredit)}, Earn ${formatCurrency(friendReward)}!`}
        icon="Piggy"
        caption="Earn up to $1,000 in credits sharing Lagunex!"
      />
      {hostReward !== undefined && hostThreshold !== undefined && (
        <Referral
          title={`Refer a host. Earn ${formatCurrency(hostReward)}!`}
          icon="PiggyBank"
          caption={`Get paid after they complete ${formatCurrency(hostThreshold)} in bookings!`}
        />
      )}
    </Section>
  );
}

function Referral(content: SectionButtonDataProps) {
  function invite() {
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
