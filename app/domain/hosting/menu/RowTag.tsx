import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** At the end of a menu's row that asks to be looked at. */
export const RowTag = ({ label }: { label: 'NEW' | 'REVIEW' }) => (
  <View style={styles.tag}>
    <Text preset="caption" weight="bold" color="white">
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
