import { colors, Icon, presets, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

const HEIGHT = 28;

type Props = { problem: string; remedy: string; onPress(): void; style?: StyleProp<ViewStyle> };

/** What did not reach the server, or did not come from there, and the way to try again. */
export const RetryLine = ({ problem, remedy, onPress, style }: Props) => (
  <Touchable
    aria-label={`${problem}. ${remedy}`}
    drawnHeight={HEIGHT}
    pressedOpacity={0.5}
    onPress={onPress}
    style={[styles.line, style]}
  >
    <Icon name="circle-warning" width={16} color={colors['red-500']} />
    <Text preset="caption" color={colors['red-500']}>
      {problem} •
    </Text>
    <Text preset="caption" weight="bold" color={colors['red-500']}>
      {remedy}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[1], minHeight: HEIGHT },
});
