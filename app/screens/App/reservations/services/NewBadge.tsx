/*
 * Draws a small accent-coloured pill with the word NEW in white, for placing beside a title; it
 * takes no props.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

export const NewBadge = () => (
  <View style={styles.pill}>
    <Text preset="caption" weight="bold" style={styles.words}>
      NEW
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: colors['background-accent'],
  },
  words: { fontSize: 12, color: colors.white },
});
