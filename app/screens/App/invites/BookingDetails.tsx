/*
 * Shows one of three states of a referral, checked in this order: no booking yet, a host
 * invitation that is still earning towards its goal, and a payout. The last one also covers a
 * guest booking without a transaction, which then shows the milestone's amount as pending.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { formatReferralPayoutAmount as format } from '@/domain/referrals/formatReferralPayoutAmount';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';

type Props = { referral: ReferralResult };

/** What an invitation has brought, or how far it is. */
export function BookingDetails({ referral }: Props) {
  const { booked_at, transaction, milestone, current_milestone_value } = referral;
  const isHost = milestone?.host_or_guest_milestone === 'HOST';
  const goal = format(milestone?.amount);

  if (!booked_at) {
    // The server names none of a friend's smaller bookings, since they don't count.
    const hasMinimum = !isHost && !!milestone?.amount;
    return <Small>{hasMinimum ? `No booking over ${goal} yet` : 'No bookings yet'}</Small>;
  }

  if (isHost && !transaction) {
    // A missing value counts as 0, so progress shows from the first booking on. Without a goal the
    // earned amount stands alone.
    const earned = format(current_milestone_value ?? 0);
    return (
      <View style={styles.column}>
        <Small>Earned</Small>
        <Text preset="subheadline-small" weight="semibold" style={styles.words}>
          {goal ? `${earned} / ${goal}` : earned}
        </Text>
      </View>
    );
  }

  // The transaction's amount goes before the one the milestone promises. Until paid_at is set, the
  // payout is marked as pending.
  const payout = format(transaction?.payout_amount ?? milestone?.payout_amount);
  return (
    <View style={styles.column}>
      {payout && (
        <Text weight="bold" style={[styles.words, styles.reward]}>
          + {payout}
        </Text>
      )}
      {!transaction?.paid_at && <Small>(pending)</Small>}
    </View>
  );
}

const Small = ({ children }: { children: string }) => (
  <Text preset="subheadline-small" color="tertiary" style={styles.words}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  words: { textAlign: 'right' },
  reward: { color: colors['green-500'] },
});
