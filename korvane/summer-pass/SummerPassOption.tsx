/*
 * Draws one card of a radio group: an optional sale line, an emoji, a title and a row of prices.
 * The card keeps no state of its own. `isSelected` comes from the parent and sets both
 * `aria-checked` and the brighter look, while a press only calls `onSelect` and waits for new
 * props.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { TYPE_SCALE } from '../tokens/typeScale';
import type { SummerPassCopy } from './SummerPassCopy';

type Props = { copy: SummerPassCopy; isSelected: boolean; onSelect: () => void };

export function SummerPassOption({ copy, isSelected, onSelect }: Props) {
  // A discount takes the main place and pushes the full price into the struck one: "$19.99" with a
  // discount of "$4.99" reads "$4.99", then "$19.99" struck through. Without a discount the full
  // price stands alone.
  const { saleText, emoji, title, price, discountedPrice } = copy;

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      pressedOpacity={0.8}
      onPress={() => onSelect()}
      style={[styles.card, isSelected && styles.selected]}
    >
      {saleText != null && (
        <Typography size="xs" weight="bold" color="pass-sale-green" style={[styles.centred, styles.sale]}>
          {saleText}
        </Typography>
      )}
      <Typography aria-hidden color="yellow-500" variant="title" size="md">
        {emoji}
      </Typography>
      <Typography weight="bold" color="text-on-inverse-primary" style={styles.centred}>
        {title}
      </Typography>
      <View style={styles.prices}>
        <Typography weight="semibold" color="text-on-inverse-primary">
          {discountedPrice ?? price}
        </Typography>
        {discountedPrice != null && (
          <Typography size="sm" weight="semibold" color="text-on-inverse-secondary" style={styles.struck}>
            {price}
          </Typography>
        )}
      </View>
    </Touchable>
  );
}

/**
 * `selected` follows `card` in the style array, so its two colours win. The border is 1 wide in
 * both states, so choosing a card moves nothing. `flex: 1` gives cards in one row equal widths.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: presets[2],
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors['blackAlpha-4'],
    backgroundColor: colors['blackAlpha-16'],
  },
  selected: { borderColor: colors['whiteAlpha-full'], backgroundColor: colors['whiteAlpha-16'] },
  centred: { textAlign: 'center' },
  // An empty sale text keeps its line, so that the two cards' rows stay level.
  sale: { minHeight: TYPE_SCALE.body.xs.lineHeight },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'center',
    columnGap: 6,
  },
  struck: { opacity: 0.75, textDecorationLine: 'line-through' },
});
