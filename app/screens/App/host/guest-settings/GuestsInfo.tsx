/*
 * Draws one column of the banner: 10 with the suffix "$" reads "10+ guests" above a "$" in a
 * rounded label.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { name: string; quantity: number; suffix: string };

/** One size of party in the banner, with how well it pays. */
export const GuestsInfo = ({ name, quantity, suffix }: Props) => (
  <View style={styles.column}>
    <Text weight="semibold" color="white">
      {name}
    </Text>
    <Text preset="caption" color="white">
      {quantity}+ guests
    </Text>
    <View style={styles.price}>
      <Text preset="caption" weight="bold" color="green">
        {suffix}
      </Text>
    </View>
  </View>
);

/**
 * `flex: 1` gives the columns of a row equal widths, which keeps them under their parts of the
 * picture. `alignItems: 'center'` also stops the price label from stretching to the width of its
 * column.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  price: {
    marginTop: presets[1],
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-success-subtle'],
  },
});
