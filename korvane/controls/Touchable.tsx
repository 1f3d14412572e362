import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { getChoiceKeyProps } from './choiceKeys';
import { MIN_TARGET } from './PressTarget';

export type TouchableProps = Omit<PressableProps, 'style' | 'children'> & {
  pressedOpacity?: number;
  /** The height of a control that is drawn lower than a fingertip: its target then reaches beyond it. */
  drawnHeight?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What every control is pressed through: it fades under a finger, and takes the keys of its role. */
export function Touchable({
  role = 'button',
  pressedOpacity = 0.8,
  drawnHeight = MIN_TARGET,
  style,
  children,
  ...rest
}: TouchableProps) {
  const slop = Math.max(0, (MIN_TARGET - drawnHeight) / 2);

  return (
    <Pressable
      role={role}
      hitSlop={slop ? { top: slop, bottom: slop } : undefined}
      {...getChoiceKeyProps(role)}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
    >
      {/* Browsers know no hitSlop. */}
      {slop > 0 && <View style={[StyleSheet.absoluteFill, { top: -slop, bottom: -slop }]} />}
      {children}
    </Pressable>
  );
}
