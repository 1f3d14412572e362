import { presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { color, horizontalSpacing, useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import HostDrawing from '@/screens/App/invites/drawings/referral-invite-host.svg';
import SwimmerDrawing from '@/screens/App/invites/drawings/referral-invite-swimmer.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { JoinedCard } from './JoinedCard';
import { writeTerms } from './offerTexts';
import { useReferralOffer } from './useReferralOffer';

type Props = { data?: ReferralResult[]; loading: boolean };

export function InvitesPanel({ data, loading }: Props) {
  const { isHostView } = useInvitesProvider();
  const { navigate } = useAppNavigation();
  const sentences = writeTerms(isHostView, useReferralOffer(isHostView));

  const countOf = (kind: 'GUEST' | 'HOST') =>
    data?.filter(({ milestone }) => milestone?.host_or_guest_milestone === kind).length;

  const open = (tab: 'friends' | 'hosts') => navigate('TrackInvitesScreen', { referrals: data ?? [], tab });

  return (
    <View style={styles.panel}>
      <Title>Your invites</Title>
      <View style={styles.cards}>
        <JoinedCard
          Drawing={SwimmerDrawing}
          noun="friend"
          count={countOf('GUEST')}
          loading={loading}
          onPress={() => {
            SegmentService.client?.userPressedYourInvitesFriends({});
            open('friends');
          }}
        />
        <JoinedCard
          isDark
          Drawing={HostDrawing}
          noun="host"
          count={countOf('HOST')}
          loading={loading}
          onPress={() => {
            SegmentService.client?.userPressedYourInvitesHosts({});
            open('hosts');
          }}
        />
      </View>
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
    backgroundColor: color.palette.nightSwim,
  },
  sentence: { flex: 1 },
});
