/*
 * Draws the name of a code centred in a dashed, tinted box.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** A code's name, as one would cut it out. */
export const PromoCoupon = ({ name }: { name: string }) => (
  <View style={styles.coupon}>
    <Text preset="title-2" color="text-accent" style={styles.name}>
      {name}
    </Text>
  </View>
);

/**
 * `stretch` makes the box as wide as its parent allows, even where that parent centres its
 * children, so its width doesn't depend on the length of the name.
 */
const styles = StyleSheet.create({
  coupon: {
    alignSelf: 'stretch',
    alignItems: 'center',
    paddingVertical: presets[4],
    paddingHorizontal: presets[3],
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: colors['border-accent'],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  name: { textAlign: 'center' },
});
