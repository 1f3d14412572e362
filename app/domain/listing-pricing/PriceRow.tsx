import { colors, IconButton, presets, Typography } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Localization } from '@/core/localization/Localization';

type Props = {
  label: string;
  /** Under the label. */
  children?: ReactNode;
  price: number;
  per: 'hr' | 'day';
  /** Of the listing, whose currency the price is in. */
  countryCode?: string;
  dot?: ReactNode;
  /** Why the price can't stay as it is. */
  problem?: string;
  /** A line parts it from the row above. */
  isDivided?: boolean;
  onEdit(): void;
};

/** One price of a live listing, which its host can change. */
export const PriceRow = ({
  label,
  children,
  price,
  per,
  countryCode,
  dot,
  problem,
  isDivided,
  onEdit,
}: Props) => (
  <View style={[styles.price, isDivided && styles.divided]}>
    <View style={styles.row}>
      <Typography size="lg" weight="semibold" style={styles.label}>
        {label}
      </Typography>
      {dot}
      <Typography size="lg" weight="bold" style={styles.amount}>
        {Localization(countryCode).formatCurrency(price)}
        <Typography size="sm" weight="medium" color="secondary">{`/${per}`}</Typography>
      </Typography>
      <IconButton icon="pencil" accessibilityLabel={`Change the price for ${label}`} onPress={onEdit} />
    </View>
    {children}
    {problem && (
      <Typography size="sm" weight="medium" color="text-danger" aria-live="polite">
        {problem}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  price: { gap: presets[1], paddingVertical: 12 },
  divided: { borderTopWidth: 1, borderTopColor: colors['border-secondary'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  label: { flex: 1 },
  amount: { flexShrink: 0 },
});
