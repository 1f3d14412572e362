import { colors, MIN_TARGET, Touchable } from 'korvane';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { moderateScale } from '@/components/theme/scaling';

const CIRCLE = { width: moderateScale(28), height: moderateScale(28), borderRadius: 28 };
const SQUARE = { width: moderateScale(22), height: moderateScale(22), borderRadius: 4 };

export type CheckboxProps = {
  selected: boolean;
  /** Without it the box is only a mark: the row around it takes the press, the role and the state. */
  onPress?(event: GestureResponderEvent): void;
  isSquare?: boolean;
  /** The fill when selected. It also turns the empty box's border grey. */
  selectedColor?: string;
  /** Around the box. */
  style?: StyleProp<ViewStyle>;
  /** Wins over the box's own look, in every state. */
  overrideStyle?: StyleProp<ViewStyle>;
  overrideSelectedStyle?: StyleProp<ViewStyle>;
  /** What is ticked: the box has no text of its own. */
  accessibilityLabel?: string;
  testID?: string;
};

export function Checkbox({
  selected,
  onPress,
  isSquare = false,
  selectedColor,
  style,
  overrideStyle,
  overrideSelectedStyle,
  accessibilityLabel,
  testID,
}: CheckboxProps) {
  const shape = isSquare ? SQUARE : CIRCLE;
  const fill = selected
    ? { backgroundColor: selectedColor || colors['accent-500'] }
    : [styles.empty, { borderColor: selectedColor ? colors['control-off'] : colors['border-accent'] }];
  const meaning = { role: 'checkbox', 'aria-checked': selected, accessibilityLabel } as const;

  const box = (
    <View style={[styles.box, shape, fill, overrideStyle, selected && overrideSelectedStyle]}>
      {/* Browsers know no hitSlop. */}
      {onPress && <View style={styles.reach} />}
      {selected && <Icon icon="checkWhite" />}
    </View>
  );

  if (!onPress) {
    const reading = accessibilityLabel ? { ...meaning, accessible: true } : { 'aria-hidden': true };
    return (
      <View {...reading} testID={testID} style={style}>
        {box}
      </View>
    );
  }

  return (
    <Touchable
      {...meaning}
      testID={testID}
      pressedOpacity={0.2}
      hitSlop={(MIN_TARGET - shape.width) / 2}
      onPress={onPress}
      style={[{ borderRadius: shape.borderRadius }, style]}
    >
      {box}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  empty: { borderWidth: 1, backgroundColor: colors.white },
  reach: { position: 'absolute', width: MIN_TARGET, height: MIN_TARGET },
});
