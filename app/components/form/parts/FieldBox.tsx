import { FOCUS_RING } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { keepInputFocus } from './keepInputFocus';

type Props = {
  hasRing: boolean;
  ringColor?: string;
  /** The text is lower than a fingertip, so the box takes the presses that nothing in it wants. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The row in which an input stands. */
export function FieldBox({ hasRing, ringColor = FOCUS_RING.outlineColor, onPress, style, children }: Props) {
  return (
    <View
      {...keepInputFocus}
      onStartShouldSetResponder={onPress && (() => true)}
      onResponderRelease={onPress}
      style={[styles.box, style, hasRing && [FOCUS_RING, { outlineColor: ringColor }]]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', minHeight: 44, flexDirection: 'row', alignItems: 'center' },
});
