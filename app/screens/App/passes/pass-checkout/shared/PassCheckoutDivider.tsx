import { colors } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Ends a group of sections, across the whole screen. */
export const PassCheckoutDivider = ({ stylesProps }: { stylesProps?: StyleProp<ViewStyle> }) => (
  <View style={[styles.band, stylesProps]} />
);

const styles = StyleSheet.create({
  band: { borderBottomWidth: 10, borderBottomColor: colors['gray-3'] },
});
