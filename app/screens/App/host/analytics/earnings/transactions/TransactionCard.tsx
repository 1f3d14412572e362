/*
 * Draws one transaction as a row: the guest on the left, the amount and the state of its payout on
 * the right. Fields that may be absent are either left out or replaced by a fallback text, so a
 * sparse transaction still gives a full row. Without a transaction, or while loading, a skeleton
 * of similar layout stands in.
 */
import { isValid, parseISO } from 'date-fns';
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, SkeletonLoader, UserAvatar } from '@/components';
import { writeDay } from '@/components/utils/time/writeTime';
import { useUserStore } from '@/core/stores/userStore';
import { useHostFormats } from '@/domain/hosting/useHostFormats';
import type { Transaction } from './transactionDocuments';

const UNKNOWN = '--';

type Props = { trx?: Transaction; loading?: boolean };

export function TransactionCard({ trx, loading = false }: Props) {
  const { formatCurrency } = useHostFormats();
  // Only an explicit false counts. With no user, or with the field null or undefined, the account
  // is not said to be missing.
  const lacksAccount = useUserStore(({ user }) => user?.stripe_account_onboard === false);
  // Stays below the hooks, since React needs the same hooks to run on every render, whether the
  // row is loading or not.
  if (loading || !trx) return <TransactionSkeleton />;

  const { amount, date, swimmer_name, swimmer_image, pass_name, booking_id, paid_out_at, pay_out_at } = trx;
  // An empty text parses to an invalid date instead of throwing, and isValid then leaves the line
  // out.
  const day = parseISO(date ?? '');
  // Used only if there is no valid payout day: a missing bank account explains its absence,
  // otherwise the dashes stand for it.
  const withoutDay = lacksAccount ? 'No bank account yet' : UNKNOWN;
  // The day it was paid goes before the day it is due. With paid_out_at null and pay_out_at
  // "2031-07-09" the row reads "Payout Jul 9, 2031"; with paid_out_at filled it would read "Paid"
  // and that day.
  const payout = parseISO(paid_out_at ?? pay_out_at ?? '');

  return (
    <View style={styles.card}>
      <UserAvatar size="sm" profileImg={swimmer_image} />
      <View style={styles.guest}>
        <Text weight="semibold" numberOfLines={1}>
          {swimmer_name || 'Unknown'}
        </Text>
        {isValid(day) && (
          <Text preset="subheadline-small" color="secondary">
            {writeDay(day, 'Jul 4, 2024')}
          </Text>
        )}
        {!!pass_name && (
          <View style={styles.pass}>
            <LagunexSvg icon="PassesColored" width={16} height={16} />
            <Text preset="subheadline-small" color="secondary" numberOfLines={1} style={styles.passName}>
              {pass_name}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.payout}>
        <Text weight="bold">{amount ? formatCurrency(amount) : UNKNOWN}</Text>
        <Text preset="subheadline-small" color="secondary">
          {isValid(payout)
            ? `${paid_out_at ? 'Paid' : 'Payout'} ${writeDay(payout, 'Jul 4, 2024')}`
            : withoutDay}
        </Text>
        {!!booking_id && (
          <Text preset="caption" color="secondary">
            {`#${booking_id}`}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Hidden from screen readers, as grey bars tell them nothing. The list names the loading state on
 * the wrapper around these rows.
 */
const TransactionSkeleton = () => (
  <View aria-hidden style={styles.skeleton}>
    <SkeletonLoader width={40} height={40} style={styles.round} />
    <View style={styles.guestSkeleton}>
      <SkeletonLoader width="60%" height={16} style={styles.round} />
      <SkeletonLoader width="35%" height={12} style={styles.round} />
    </View>
    <View style={styles.payoutSkeleton}>
      <SkeletonLoader width={64} height={16} style={styles.round} />
      <SkeletonLoader width={72} height={12} style={styles.round} />
    </View>
  </View>
);

/**
 * The skeleton repeats the card's gap and vertical padding. Change them together, or rows will
 * jump when the data arrives.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  guest: { flex: 1, gap: 2 },
  payout: { alignItems: 'flex-end', gap: 2 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  passName: { flexShrink: 1 },
  skeleton: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  guestSkeleton: { flex: 1, gap: presets[2] },
  payoutSkeleton: { alignItems: 'flex-end', gap: presets[2] },
  round: { borderRadius: radius.full },
});
