/*
 * Shows a price line, or dots while it is loading. The wording, rounding and choice of price come
 * from priceTexts; only the layout is decided here.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader } from '@/components';
import { type PriceAndFormer, priceTexts } from './priceTexts';

export type PriceDisplayProps = PriceAndFormer & { loading: boolean };

/** What the booking costs or, until it is fully chosen, an hour or a day of it. */
export function PriceDisplay({ loading, ...price }: PriceDisplayProps) {
  // Both branches share the minimum height of styles.line, so the footer doesn't jump when the
  // price replaces the dots.
  if (loading) {
    return (
      <View style={[styles.line, styles.loader]}>
        <DotsLoader size={5} height={6} />
      </View>
    );
  }

  // An hourly 42.1 that was 50 gives "$43", "/hr" and a struck "$50/hr". For a whole booking the
  // unit is empty and left out.
  const { amount, unit, former } = priceTexts(price);
  return (
    <View style={[styles.line, styles.amounts]}>
      <Text preset="title-2" weight="bold">
        {amount}
        {!!unit && <Text preset="headline">{unit}</Text>}
      </Text>
      {former && (
        <Text preset="subheadline" color="secondary" style={styles.former}>
          {former}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 38 },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: presets[2] },
  loader: { justifyContent: 'flex-end', paddingBottom: presets[2] + presets[1] },
  former: { textDecorationLine: 'line-through' },
});
