import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';

type Props = {
  label: string;
  amount: number;
  countryCode?: string | null;
  /** The amount after the change, which stands out. */
  isNew?: boolean;
  /** A former amount that the new one replaces: it is struck through. */
  isReplaced?: boolean;
};

/** An amount of a change, with what it is. */
export function ChangeLine({ label, amount, countryCode, isNew = false, isReplaced = false }: Props) {
  const look = isNew ? ({ weight: 'bold', color: 'blue' } as const) : ({ color: 'secondary' } as const);
  return (
    <View accessible style={styles.line}>
      <Text {...look} style={styles.label}>
        {label}
      </Text>
      <Text {...look} style={isReplaced && styles.replaced}>
        {Localization(countryCode).formatCurrency(amount, { showZeroCents: true })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  label: { flexShrink: 1 },
  replaced: { textDecorationLine: 'line-through' },
});
