/*
 * Sets a label and its finished price text side by side in one shared look.
 */
import { presets, Typography, type TypographyProps } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = Pick<TypographyProps, 'color' | 'size' | 'weight'> & {
  label: string;
  price: string;
  /** Follows the label. */
  children?: ReactNode;
};

/**
 * Whatever is left after label, price and children is the look, and goes to both texts but not to
 * the children.
 */
export function PriceRow({ label, price, children, ...look }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <Typography {...look}>{label}</Typography>
        {children}
      </View>
      <Typography {...look}>{price}</Typography>
    </View>
  );
}

/**
 * The label fills the free width, which keeps the price at the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[2] },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[2] },
});
