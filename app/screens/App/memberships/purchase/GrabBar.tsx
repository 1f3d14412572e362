/*
 * Draws a small centred bar whose width and height go through moderateScale, while its corner
 * radius stays a plain 20.
 */
import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

export const GrabBar = () => <View style={styles.bar} />;

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: moderateScale(40),
    height: moderateScale(6),
    borderRadius: 20,
    backgroundColor: colors['blackAlpha-30'],
  },
});
