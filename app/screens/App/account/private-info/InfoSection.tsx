/*
 * Frames a group of fields as a bordered card with a tinted heading strip.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * `onLayout` sits on the outermost view, so it reports the position of the whole card within its
 * parent, heading included. Scrolling to that position brings the title into view too.
 */
type Props = Pick<ViewProps, 'children' | 'onLayout'> & { title: string };

export function InfoSection({ title, children, onLayout }: Props) {
  return (
    <View onLayout={onLayout} style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" aria-level={2} weight="bold" color={colors['dark-blue']}>
          {title}
        </Text>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the square corners of the heading's background to the card's rounded
 * border.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.sm,
    overflow: 'hidden',
  },
  head: {
    paddingHorizontal: presets[3],
    paddingVertical: 12,
    backgroundColor: colors['accent-50'],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  content: { gap: presets[2], padding: presets[3] },
});
