/*
 * Lays out a minus button, the caller's content and a plus button, and works out the number that a
 * press leads to. It keeps no count: `onStep` passes the next number on, and the buttons follow
 * the `value` that comes back.
 */
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { IconButton, type IconButtonProps } from '../IconButton';
import { holdFocus } from './holdFocus';

type Props = {
  /** What is counted: it names the buttons. */
  name?: string;
  value: number;
  min: number;
  max: number;
  /**
   * A step is held by the bound it moves towards, not by the other one: from 1005 with `max` 999,
   * minus gives 1004. A caller that needs both bounds must apply them itself.
   */
  onStep(next: number): void;
  buttonSize: IconButtonProps['size'];
  /** Only for the ids of the two buttons. */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The minus and plus buttons of a counter, around whatever shows its number. */
export function Stepper({ name, value, min, max, onStep, buttonSize, testID, style, children }: Props) {
  const group = useRef<View>(null);

  // `bound` is where the pressed button becomes disabled: from 2 with `min` 1, minus gives 1. The
  // group goes to `holdFocus` before `onStep`, while that button is still enabled.
  const step = (next: number, bound: number) => {
    if (next === bound) holdFocus(group.current);
    onStep(next);
  };

  const look = {
    variant: 'tertiary',
    size: buttonSize,
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    shadow: true,
  } as const;

  // With a `tabIndex` of -1 the group can take focus from code without being a stop for the Tab
  // key.
  return (
    <View ref={group} role="group" tabIndex={-1} style={[styles.row, style]}>
      <IconButton
        {...look}
        icon="minus"
        accessibilityLabel={name ? `Decrease ${name}` : 'Decrease'}
        disabled={value <= min}
        onPress={() => step(Math.max(min, value - 1), min)}
        testID={testID && `${testID}-decrement`}
      />
      {children}
      <IconButton
        {...look}
        icon="plus"
        accessibilityLabel={name ? `Increase ${name}` : 'Increase'}
        disabled={value >= max}
        onPress={() => step(Math.min(max, value + 1), max)}
        testID={testID && `${testID}-increment`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.lg,
    outlineOffset: 4,
  },
});
