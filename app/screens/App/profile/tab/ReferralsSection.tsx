import { SegmentService } from '@/core/analytics/SegmentService';
import { Localization } from '@/core/localization/Localization';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useReferralPayoutAmount, useReferralThresholdAmount } from '@/domain/referrals/referralAmounts';
import { RowButton } from './RowButton';
import { Section } from './Section';
import type { SectionButtonDataProps } from './SectionButtonData';
import { RowSeparator } from './separators';

const openHistory = () => RootNavigation.navigate('ReferralHistoryScreen');

export function ReferralsSection({ isHost }: { isHost: boolean }) {
  const reward = useReferralPayoutAmount(isHost ? 'Host' : 'Guest', 'Host', 'REFERRER');
  const bookings = useReferralThresholdAmount('REFERRER', 'host_earnings', isHost ? 'HOST' : 'GUEST');
  const { formatCurrency } = Localization();

  return (
    <Section
      title="Referrals"
      rows={[{ title: 'Referral history', testID: 'referralHistory', onPress: openHistory }]}
    >
      <Referral
        title="Gift $10, Earn $10!"
        icon="Piggy"
        caption="Earn up to $1,000 in credits sharing Lagunex!"
      />
      {reward !== undefined && bookings !== undefined && (
        <Referral
          title={`Refer a host. Earn ${formatCurrency(reward)}!`}
          icon="PiggyBank"
          caption={`Get paid after they complete ${formatCurrency(bookings)} in bookings!`}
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
