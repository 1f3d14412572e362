import { colors } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** A thin line between two parts of a screen. */
export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.line, style]} />;
}

const styles = StyleSheet.create({
  line: { alignSelf: 'stretch', height: 1, backgroundColor: colors['border-secondary'] },
});
