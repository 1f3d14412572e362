import { Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useGlide } from './useGlide';

export const SWITCH_EDGE = 'rgba(0, 0, 0, 0.1)';

const SLIDE_MS = 250;
const EASING = Easing.out(Easing.circle);
const OFF_SHIFT = -0.5;

export type OnOffProps = {
  value: boolean;
  /** Called with the opposite of `value`. The switch moves only when that comes back as `value`. */
  onToggle?(value: boolean): void;
  style?: StyleProp<ViewStyle>;
  thumbOnStyle?: StyleProp<ViewStyle>;
  thumbOffStyle?: StyleProp<ViewStyle>;
  /** What is switched. */
  accessibilityLabel?: string;
  testID?: string;
};

export type SwitchShape = {
  track: { width: number; height: number; borderRadius: number };
  thumb: { width: number; height: number; borderRadius: number; backgroundColor: string };
  /** How far right the thumb stands when on. */
  onShift: number;
};

type Props = OnOffProps & {
  shape: SwitchShape;
  trackStyle: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** Laid over the track and the thumb. */
  children?: ReactNode;
};

/** The track, the sliding thumb and the press that both on/off switches share. */
export function SwitchFrame({
  value,
  onToggle,
  style,
  thumbOnStyle,
  thumbOffStyle,
  shape: { track, thumb, onShift },
  trackStyle,
  children,
  ...rest
}: Props) {
  const position = useGlide(value ? 1 : 0, SLIDE_MS, EASING);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [OFF_SHIFT, onShift] });

  return (
    <Touchable
      {...rest}
      role="switch"
      aria-checked={value}
      pressedOpacity={1}
      drawnHeight={track.height}
      onPress={() => onToggle?.(!value)}
      style={[{ width: track.width, borderRadius: track.borderRadius }, style]}
    >
      <View style={[styles.track, track, trackStyle]}>
        <Animated.View
          style={[styles.thumb, thumb, value ? thumbOnStyle : thumbOffStyle, { transform: [{ translateX }] }]}
        />
        {children}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { justifyContent: 'center', borderWidth: 1 },
  thumb: { borderWidth: 1, borderColor: SWITCH_EDGE, boxShadow: `1px 2px 2px ${SWITCH_EDGE}` },
});
