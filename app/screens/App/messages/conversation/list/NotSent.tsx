/*
 * Draws a red line, aligned to the right like the user's own bubbles, that is one single button:
 * pressing anywhere on it calls onRetry.
 */
import { colors, Icon, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { horizontalSpacing } from '@/components';

/**
 * Given both to the touchable and to the style, so that the height it is told matches the least
 * height drawn.
 */
const HEIGHT = 28;

/** Under a message that did not reach the server. */
export const NotSent = ({ onRetry }: { onRetry(): void }) => (
  <Touchable
    aria-label="Not sent. Send again"
    drawnHeight={HEIGHT}
    pressedOpacity={0.5}
    onPress={onRetry}
    style={styles.button}
  >
    <Icon name="circle-warning" width={16} color={colors.red} />
    <Text preset="caption" color={colors.red}>
      Not sent •
    </Text>
    <Text preset="caption" weight="bold" color={colors.red}>
      Send again
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: presets[1],
    minHeight: HEIGHT,
    // In line with the bubble.
    marginRight: horizontalSpacing.medium,
  },
});
