/*
 * Draws a short rounded bar centred in a strip whose height is the exported constant, so that
 * other layouts can reckon with the same height.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';

export const HANDLE_HEIGHT = 20;

/** Where the results sheet is dragged. */
export const HandleBar = () => (
  <View style={styles.handle}>
    <View style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  handle: { height: HANDLE_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 50, height: 4, borderRadius: radius.full, backgroundColor: colors['background-quaternary'] },
});
