/*
 * Draws a small white pill with the word "Details", whose touch area reaches beyond its drawn
 * edge.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

/**
 * Added to the touch area on each side, while the layout stays as it is.
 */
const REACH = 10;

/** At the right of a conversation's header. */
export function ConversationRightBarButton({ onPress }: { onPress(): void }) {
  // The wrapper keeps the press event from reaching onPress, which takes no arguments.
  return (
    <Touchable onPress={() => onPress()} hitSlop={REACH} style={styles.pill}>
      <Text preset="caption" weight="semibold">
        Details
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1] + 2,
    borderRadius: radius.full,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
