import { isValid, parseISO } from 'date-fns';
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, UserAvatar } from '@/components';
import { useListingFormats } from '@/screens/App/host/analytics/useListingFormats';
import { formatDay } from './formatDay';
import { TransactionSkeleton } from './TransactionSkeleton';
import type { Transaction } from './transactionDocuments';

const UNKNOWN = '--';

type Props = { trx?: Transaction; loading?: boolean };

export function TransactionCard({ trx, loading = false }: Props) {
  const { formatCurrency } = useListingFormats();
  if (loading || !trx) return <TransactionSkeleton />;

  const { amount, swimmer_name, swimmer_image, pass_name, booking_id, paid_out_at, pay_out_at } = trx;
  const payout = parseISO(paid_out_at ?? pay_out_at ?? '');

  return (
    <View style={styles.card}>
      <View style={styles.guest}>
        <UserAvatar size="xs" profileImg={swimmer_image} />
        <Text preset="subheadline-small" weight="semibold" numberOfLines={2} style={styles.name}>
          {swimmer_name || 'Unknown'}
        </Text>
      </View>
      <View style={styles.details}>
        {!!pass_name && (
          <View style={styles.pass}>
            <View style={styles.passIcon}>
              <LagunexSvg icon="PassesColored" width={14} height={14} />
            </View>
            <Text preset="subheadline-small" color="secondary" numberOfLines={1} style={styles.passName}>
              {pass_name}
            </Text>
          </View>
        )}
        <Text preset="headline" weight="semibold">
          {amount ? formatCurrency(amount) : UNKNOWN}
        </Text>
        <Text preset="caption" color="secondary">
          {isValid(payout) ? formatDay(payout) : UNKNOWN}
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

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  guest: {
    alignItems: 'center',
    gap: presets[1],
    width: moderateScale(100),
    padding: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['background-secondary'],
  },
  name: { textAlign: 'center' },
  details: { flex: 1, alignItems: 'flex-end', gap: 2 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
  passIcon: {
    padding: 3,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.sm,
  },
  passName: { flexShrink: 1 },
});
