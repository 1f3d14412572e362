/*
 * Lays out strings as filled pills that wrap onto new lines, and presents them to a screen reader
 * as a list.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

/** Words in the look of chosen tags. They only show. */
export function StaticTags({ options }: { options: readonly string[] }) {
  // The text itself is the key, so the options must differ from each other.
  return (
    <View role="list" style={styles.tags}>
      {options.map((option) => (
        <View key={option} role="listitem" style={styles.tag}>
          <Text preset="subheadline-small" weight="semibold" color="white">
            {option}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The limit on a tag's width makes a long option wrap inside its pill instead of running past the
 * row.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
