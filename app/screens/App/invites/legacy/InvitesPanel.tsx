/*
 * Shows how many friends and hosts have joined, and below that a numbered list of the terms. The
 * referrals arrive as a prop, while the role and the retry come from the invites context.
 * `useJoined` turns the referrals into a label and a press handler for each card, and `writeTerms`
 * turns the current offer into sentences. Each half stands alone: missing referrals do not hide
 * the terms, and missing terms do not hide the cards.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { horizontalSpacing, OutlineGlyphIcon } from '@/components';
import { CentredText } from '@/components/text/CentredText';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import { useReferralOffer } from '@/domain/referrals/useReferralOffer';
import SvgReferralInviteHost from '@/screens/App/invites/drawings/referral-invite-host.svg';
import SvgReferralInviteSwimmer from '@/screens/App/invites/drawings/referral-invite-swimmer.svg';
import { useInvitesProvider } from '@/screens/App/invites/InvitesContext';
import { MissingReferrals } from '@/screens/App/invites/invited/MissingReferrals';
import { useJoined } from '@/screens/App/invites/invited/useJoined';
import { writeTerms } from './offerTexts';

/**
 * Without `data` the panel shows the placeholder, and `hasFailed` is passed on to it. Once there
 * is data, `hasFailed` no longer matters, and an empty array counts as data: both cards then count
 * zero.
 */
type Props = { data?: ReferralResult[]; hasFailed: boolean };

export function InvitesPanel({ data, hasFailed }: Props) {
  const { isHostView, refresh } = useInvitesProvider();
  // Sentences whose amounts are unknown are already dropped here, so the array may be empty, and
  // then the heading goes as well.
  const sentences = writeTerms(isHostView, useReferralOffer(isHostView));

  // The badges number what is left after dropping: if the first of two sentences is missing, the
  // other is still number 1. The sentence itself is the key, so no two may be the same.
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

/**
 * A component of its own because `useJoined` needs a real array and a hook may not be called
 * conditionally. `InvitesPanel` mounts it once the referrals are there.
 */
function Joined({ data }: { data: ReferralResult[] }) {
  const { friends, hosts } = useJoined(data);
  // Each spread hands over the `label` and `onPress` that `useJoined` has made, so renaming either
  // there must be followed in the card's props.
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

/**
 * `onPress` reports the press and then opens the list or the sign-in, so the card itself needs to
 * know nothing of the user.
 */
type JoinedCardProps = { Drawing: ComponentType<SvgProps>; label: string; isDark?: boolean; onPress(): void };

/** How many have joined, and the way to see who. */
const JoinedCard = ({ Drawing, label, isDark = false, onPress }: JoinedCardProps) => (
  <Touchable pressedOpacity={0.7} onPress={onPress} style={[styles.card, isDark && styles.dark]}>
    <View aria-hidden>
      <Drawing width={96} height={72} />
    </View>
    <CentredText weight="bold" color={isDark ? 'white' : 'primary'}>
      {label}
    </CentredText>
    <View style={styles.way}>
      <Text preset="subheadline-small" weight="semibold" color={isDark ? 'white' : 'text-accent'}>
        View invites
      </Text>
      <OutlineGlyphIcon name="right" size={14} color={isDark ? colors['accent-400'] : colors['accent-500']} />
    </View>
  </Touchable>
);

/**
 * `flex: 1` on both cards shares the row equally, however long their labels are. On a sentence it
 * makes long text wrap beside its badge.
 */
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
  card: {
    flex: 1,
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  dark: { backgroundColor: colors['accent-900'] },
  way: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
