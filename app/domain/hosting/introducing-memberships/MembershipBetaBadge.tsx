/*
 * Draws a "BETA" pill for use beside or above a title, with smaller lettering on request.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

export const MembershipBetaBadge = ({ small = false }: { small?: boolean }) => (
  <View style={styles.pill}>
    <Text preset={small ? 'caption' : 'subheadline'} weight="bold" color="white">
      BETA
    </Text>
  </View>
);

/**
 * The full radius rounds the ends at either text size.
 */
const styles = StyleSheet.create({
  pill: {
    paddingVertical: 2,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
