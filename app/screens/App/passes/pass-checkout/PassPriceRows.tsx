/*
 * Renders the price of one month as rows: the price before savings, the savings if there are some,
 * and the total. The savings aren't passed in but worked out from the two amounts, and they decide
 * both the first figure and whether the middle row appears.
 */
import { colors, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';

type Props = {
  hoursPerMonth?: number | null;
  /** Before what is taken off. In currency units, like the total. */
  listPrice: number;
  total: number;
  countryCode?: string | null;
};

/** What a month costs, down to what is charged. */
export function PassPriceRows({ hoursPerMonth, listPrice, total, countryCode }: Props) {
  // Cents are shown even for round amounts, so the figures in the rows line up in form.
  const format = (amount: number) =>
    Localization(countryCode).formatCurrency(amount, { showZeroCents: true });
  // With a list price of 100 and a total of 80, the rows read 100, -20 and 80. If the total is
  // equal or higher, say 120, this is zero or negative: the savings row goes, and the first row
  // shows 120 too, so the rows never contradict each other.
  const saved = listPrice - total;

  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <Text style={styles.label}>{hoursPerMonth ? `${hoursPerMonth} hours for a month` : 'One month'}</Text>
        <Text>{format(saved > 0 ? listPrice : total)}</Text>
      </View>
      {saved > 0 && (
        <View style={styles.row}>
          <Text color="blue" style={styles.label}>
            You save
          </Text>
          <Text color="blue">-{format(saved)}</Text>
        </View>
      )}
      <View style={[styles.row, styles.total]}>
        <Text weight="bold" style={styles.label}>
          Total today
        </Text>
        <Text weight="bold">{format(total)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: presets[3], marginTop: presets[3] },
  row: { flexDirection: 'row', gap: presets[3] },
  label: { flex: 1 },
  total: { paddingTop: presets[3], borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
});
