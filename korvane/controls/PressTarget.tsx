/*
 * Lets a small control catch presses over about 44 points without taking more room in the layout.
 * On native platforms hitSlop widens the target; in a browser an absolutely placed child does,
 * because a press on a child also reaches the pressable around it.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export const MIN_TARGET = 44;

export type PressTargetProps = Omit<PressableProps, 'style' | 'children'> & {
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A button that takes the room of its drawing, however small, and still catches a whole fingertip. */
export function PressTarget({ width, height, disabled, style, children, ...rest }: PressTargetProps) {
  // A control of 32 by 52 gets (44 - 32) / 2 = 6 on every side, for the shorter side decides. The
  // caller's props can replace the role and the slop, and its style comes last, over the pressed
  // and disabled looks.
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={Math.max(0, (MIN_TARGET - Math.min(width, height)) / 2)}
      {...rest}
      disabled={disabled}
      style={({ pressed }) => [
        styles.target,
        { width, height },
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      {/* Browsers know no hitSlop. */}
      <View style={styles.reach} />
      {children}
    </Pressable>
  );
}

/**
 * An absolute child without offsets is still centred by the alignment of target, so reach hangs
 * over opposite edges equally.
 */
const styles = StyleSheet.create({
  target: { alignItems: 'center', justifyContent: 'center' },
  reach: { position: 'absolute', width: MIN_TARGET, height: MIN_TARGET },
  pressed: { opacity: 0.7, transform: [{ scale: 0.96 }] },
  disabled: { opacity: 0.4 },
});
