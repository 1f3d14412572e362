import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, verticalSpacing } from '@/components';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { useInviteFriendsV2 } from '@/domain/referrals/InviteFriendsV2Context';
import { useOfferTexts } from '@/domain/referrals/useOfferTexts';
import { HowToEarnSection } from './HowToEarnSection';
import { InvitesStatsSection } from './InvitesStatsSection';
import { MissingOffer } from './MissingOffer';
import { ReferHostBanner } from './ReferHostBanner';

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
