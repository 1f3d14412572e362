/*
 * Lays the discounts out as pills in a strip that scrolls sideways. A single press target spans
 * all of them, so a press on any pill calls the same onPress.
 */
import { HorizontalScroll, presets, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import type { PricingDiscount } from '@/domain/pricing/pricingDetailsQuery';
import { DiscountRow } from './DiscountRow';

/** One line, however many there are: the footer keeps its height on a small phone. */
export function FooterDiscounts({ discounts, onPress }: { discounts: PricingDiscount[]; onPress(): void }) {
  return (
    <HorizontalScroll {...mouseDragProps} style={styles.reach} contentContainerStyle={styles.margins}>
      <Touchable onPress={onPress} style={styles.row}>
        {discounts.map((discount) => (
          <DiscountRow key={discount.title} discount={discount} />
        ))}
      </Touchable>
    </HorizontalScroll>
  );
}

/**
 * The negative margin and the padding are the same size: the strip reaches past the bar's padding
 * while its first pill stays aligned with it.
 */
const styles = StyleSheet.create({
  reach: { marginHorizontal: -horizontalSpacing.midLarge },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
});
