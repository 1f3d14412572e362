import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import SvgReferralInviteHost from '@/screens/App/invites/drawings/referral-invite-host.svg';
import SvgReferralInviteSwimmer from '@/screens/App/invites/drawings/referral-invite-swimmer.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { MissingReferrals } from '@/screens/App/invites/invited/MissingReferrals';
import { useJoined } from '@/screens/App/invites/invited/useJoined';
import { JoinedCard } from './JoinedCard';
import { writeTerms } from './offerTexts';

type Props = { data?: ReferralResult[]; hasFailed: boolean };

export function InvitesPanel({ data, hasFailed }: Props) {
  const { isHostView, refresh } = useInvitesProvider();
  const sentences = writeTerms(isHostView, useReferralOffer(isHostView));

  return (
    <View style={styles.panel}>
      <Title>Your invites</Title>
      {data ? (
        <Joined data={data} />
      ) : (
        <MissingReferrals height={164} hasFailed={hasFailed} onRetry={refresh} />
      )}
      {sentences.length > 0 && (
        <View role="list" style={styles.terms}>
          <Title>Terms of invites</Title>
          {sentences.map((sentence, index) => (
            <View key={sentence} role="listitem" style={styles.term}>
              <View style={styles.badge}>
                <Text preset="subheadline-small" weight="bold" color="white">
                  {index + 1}
                </Text>
              </View>
              <Text preset="subheadline" color="secondary" style={styles.sentence}>
                {sentence}
              </Text>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

function Joined({ data }: { data: ReferralResult[] }) {
  const { friends, hosts } = useJoined(data);
  return (
    <View style={styles.cards}>
      <JoinedCard Drawing={SvgReferralInviteSwimmer} {...friends} />
      <JoinedCard isDark Drawing={SvgReferralInviteHost} {...hosts} />
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" preset="title-4">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  panel: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[5] },
  cards: { flexDirection: 'row', gap: presets[3] },
  terms: { gap: presets[3], marginTop: presets[3] },
  term: { flexDirection: 'row', gap: presets[3] },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-950'],
  },
  sentence: { flex: 1 },
});
