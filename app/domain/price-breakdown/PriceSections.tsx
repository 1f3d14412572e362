/*
 * Draws the sections of a price one below the other, each line through `PriceLineRow`. A break is
 * put before a section when the one above it closed with a subtotal. The look runs through
 * everything: it decides on the break, the side margins, the size of the text and whether
 * explanations appear.
 */
import { colors, presets, Text, type TextProps } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg } from '@/components';
import { type BreakdownLook, type DisplayLine, type DisplaySection, subtitlesOf } from './priceLines';

type Props = { sections: readonly DisplaySection[]; look: BreakdownLook };

export function PriceSections({ sections, look }: Props) {
  // Looks back at the last line of the section before. With Pool and Subtotal in section 0 and
  // Service fee and Total in section 1, the break comes before section 1. The first section has
  // none, nor does one that follows an empty section or a closing total.
  const startsAnew = (index: number) =>
    look !== 'condensed' && index > 0 && sections[index - 1]?.lines.at(-1)?.is_subtotal;

  // The side margins sit on the lines and not on the whole section, so in the full look the band
  // reaches from edge to edge.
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

/**
 * The order matters: a premium line is accented even when it is a discount too.
 */
function colorOf({ is_premium, is_discount }: DisplayLine): TextProps['color'] {
  if (is_premium) return colors['accent-600'];
  return is_discount ? 'blue' : 'primary';
}

function PriceLineRow({ line, look }: { line: DisplayLine; look: BreakdownLook }) {
  const isFull = look === 'full';
  // Condensed lines never become headlines, so there a subtotal looks like any other line.
  const isHeadline = (line.is_subtotal || line.is_total) && look !== 'condensed';
  // Adds the condensed total, which is set off by its rule alone.
  const isRuled = isHeadline || line.is_total;
  const preset = isHeadline ? 'headline' : isFull ? 'subheadline' : 'subheadline-small';
  const shared = { preset, color: colorOf(line) } as const;
  // Premium overrides this with extrabold. The amount has a rule of its own and is bold only for a
  // headline in the full look.
  const titleWeight = isFull ? 'bold' : 'regular';

  return (
    <View style={[isFull ? styles.roomy : styles.close, isRuled && styles.ruled]}>
      <View style={styles.row}>
        <View style={styles.title}>
          <Text {...shared} weight={line.is_premium ? 'extrabold' : titleWeight} style={styles.words}>
            {line.title}
          </Text>
          {line.is_premium && <LagunexSvg icon="DuckCardStraight" height={16} />}
        </View>
        <Text {...shared} weight={line.is_premium ? 'extrabold' : isFull && isHeadline ? 'bold' : 'regular'}>
          {line.amount}
        </Text>
      </View>
      {isFull &&
        subtitlesOf(line).map((subtitle) => (
          <Text key={subtitle} preset="subheadline-small" color="secondary">
            {subtitle}
          </Text>
        ))}
    </View>
  );
}

/**
 * `gap` and `band` mark the same break: the checkout gets plain space, the full look a grey bar.
 */
const styles = StyleSheet.create({
  band: { height: 10, marginBottom: presets[3], backgroundColor: colors['gray-3'] },
  // Within the margins of the checkout, a band would look like a part that has not loaded.
  gap: { height: presets[2] },
  margins: { paddingHorizontal: horizontalSpacing.midLarge },
  roomy: { marginBottom: presets[3] },
  close: { marginBottom: presets[2] },
  ruled: {
    paddingTop: presets[2] + presets[1],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors['gray-1'],
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: presets[3] },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  words: { flexShrink: 1 },
});
