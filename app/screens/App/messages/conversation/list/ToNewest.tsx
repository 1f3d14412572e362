/*
 * Draws the button that leads back to the newest message, pinned to the lower right corner of its
 * container. `hasNew` switches the label, the text, the background and the caret's colour
 * together; scrolling is left to `onPress`.
 */
import { colors, Icon, presets, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';

/** Floats over older messages. */
export const ToNewest = ({ hasNew, onPress }: { hasNew: boolean; onPress(): void }) => (
  <Touchable
    aria-label={hasNew ? 'New messages' : 'Newest messages'}
    onPress={onPress}
    style={[styles.button, hasNew && styles.news]}
  >
    {hasNew && (
      <Text preset="subheadline-small" weight="bold" color="white">
        New messages
      </Text>
    )}
    <Icon name="caret-down" width={18} color={hasNew ? colors.white : colors['text-primary']} />
  </Touchable>
);

/**
 * Without the text, `minWidth` and `height` make a circle of 44 points; with it, the row grows
 * sideways into a pill.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: presets[3],
    bottom: presets[3],
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    minWidth: 44,
    height: 44,
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.floating,
  },
  news: {
    paddingHorizontal: presets[3],
    backgroundColor: colors['background-accent'],
  },
});
