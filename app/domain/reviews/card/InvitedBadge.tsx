import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** For the host: the author did not book, but came along. */
export function InvitedBadge() {
  return (
    <View style={styles.badge}>
      <Text preset="caption" weight="semibold" color="white">
        INVITED GUEST
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
