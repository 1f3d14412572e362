import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { PriceLineRow } from './PriceLineRow';
import type { BreakdownLook, DisplaySection } from './priceLines';

type Props = { sections: readonly DisplaySection[]; look: BreakdownLook };

export function PriceSections({ sections, look }: Props) {
  const startsAnew = (index: number) =>
    look !== 'condensed' && index > 0 && sections[index - 1]?.lines.at(-1)?.is_subtotal;

  return sections.map(({ lines }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a section has no name, and lines may share theirs
    <View key={index}>
      {startsAnew(index) && (
        <View testID="price-section-band" style={look === 'full' ? styles.band : styles.gap} />
      )}
      <View style={look === 'full' && styles.margins}>
        {lines.map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          <PriceLineRow key={place} line={line} look={look} />
        ))}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  band: { height: 10, marginBottom: presets[3], backgroundColor: colors['gray-3'] },
  // Within the margins of the checkout, a band would look like a part that has not loaded.
  gap: { height: presets[2] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
});
