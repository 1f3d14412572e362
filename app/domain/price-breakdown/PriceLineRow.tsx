/*
 * Draws one line of a price: title and amount in a row, with explanations under them in the full
 * look. The flags of the line choose colour, weight and rule, while the look decides how much of
 * that emphasis is used.
 */
import { colors, presets, Text, type TextProps } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { type BreakdownLook, type DisplayLine, subtitlesOf } from './priceLines';

/**
 * Premium is asked first, so a premium line that is also a discount gets the accent colour and not
 * blue.
 */
function colorOf({ is_premium, is_discount }: DisplayLine): TextProps['color'] {
  if (is_premium) return colors['accent-600'];
  return is_discount ? 'blue' : 'primary';
}

export function PriceLineRow({ line, look }: { line: DisplayLine; look: BreakdownLook }) {
  const isFull = look === 'full';
  const isHeadline = (line.is_subtotal || line.is_total) && look !== 'condensed';
  // A total keeps its rule in the condensed look, where it is no headline. A condensed subtotal
  // has neither.
  const isRuled = isHeadline || line.is_total;
  const preset = isHeadline ? 'headline' : isFull ? 'subheadline' : 'subheadline-small';
  const shared = { preset, color: colorOf(line) } as const;
  // For the title alone. The amount is bold only on a headline of the full look, so an ordinary
  // full line has a bold title and a regular amount; premium makes both extrabold.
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

const styles = StyleSheet.create({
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
