/*
 * Stacks the words of a card: a status with a dot, a headline, further lines, and a price with the
 * old one struck through beside it. Parts without text are left out, so they take no gap. Centring
 * needs two styles, one for text and one for rows, and both are chosen once at the top.
 */
import { StyleSheet, View } from 'react-native';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';

/**
 * An empty string counts as absent, except within `secondaryCopy`, where each entry is drawn and
 * takes its gap.
 */
export type CardCopy = {
  primaryCopy?: string;
  /** A line each. */
  secondaryCopy?: readonly string[];
  listingStatus?: string;
  /**
   * The struck price hangs on this one: without it neither is shown.
   */
  primaryPriceCopy?: string;
  /** The price before a discount, struck through. */
  secondaryPriceCopy?: string;
  copyCentered?: boolean;
};

export function CardCopyBlock({
  primaryCopy,
  secondaryCopy = [],
  listingStatus,
  primaryPriceCopy,
  secondaryPriceCopy,
  copyCentered = false,
}: CardCopy) {
  // When not centred this is `false`, which React Native skips in a style.
  const text = copyCentered && styles.centredText;
  // `textAlign` moves words only within their own box, so the rows of dot and status, or of two
  // prices, need `justifyContent`.
  const row = copyCentered && styles.centredRow;

  // The `!!` matters: an empty string left by `&&` would stand directly in a View, where React
  // Native allows no text.
  return (
    <View style={styles.block}>
      {!!listingStatus && (
        <View style={[styles.status, row]}>
          <View style={styles.dot} />
          <Typography
            size="xs"
            weight="semibold"
            color="text-secondary"
            letterSpacing={0.18}
            style={[styles.capitals, text]}
          >
            {listingStatus}
          </Typography>
        </View>
      )}
      {!!primaryCopy && (
        <Typography weight="bold" style={text}>
          {primaryCopy}
        </Typography>
      )}
      {secondaryCopy.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same words may stand twice.
        <Typography key={index} size="sm" weight="medium" color="text-secondary" style={text}>
          {line}
        </Typography>
      ))}
      {!!primaryPriceCopy && (
        <View style={[styles.prices, row]}>
          <Typography size="sm" weight="bold">
            {primaryPriceCopy}
          </Typography>
          {!!secondaryPriceCopy && (
            <Typography size="sm" weight="medium" color="text-secondary" style={styles.struck}>
              {secondaryPriceCopy}
            </Typography>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Prices that do not fit side by side wrap, and `columnGap` adds no space between the lines. The
 * dot's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  block: { gap: presets[1] },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: presets[1] },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors['neutralLight-600'] },
  capitals: { flexShrink: 1, textTransform: 'uppercase' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  struck: { textDecorationLine: 'line-through' },
  centredText: { textAlign: 'center' },
  centredRow: { justifyContent: 'center' },
});
