import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Fills half of a day's cell with grey, as some of its hours are blocked. */
export const PartiallyDisabled = () => (
  <View style={styles.outline}>
    <Svg aria-hidden width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none">
      <Path d="M0 1 L1 0 L1 1 Z" fill={colors['background-tertiary']} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  outline: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    borderRadius: radius.sm,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
