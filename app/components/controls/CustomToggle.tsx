import { colors, Touchable } from 'korvane';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { timing } from '@/components/theme/timing';
import { useGlide } from './useGlide';

const EASING = Easing.inOut(Easing.quad);
const TRACK = { width: 54, height: 30, borderRadius: 15 };
const THUMB = { width: 26, height: 26, borderRadius: 13 };

type CustomToggleProps = {
  value: boolean;
  /** Called with the opposite of `value`. The switch moves only when that comes back as `value`. */
  onValueUpdated(value: boolean): void;
  /** What is switched. */
  accessibilityLabel: string;
  /** On the thumb, while on. */
  icon?: IconName;
  iconColor?: string;
  iconFillColor?: string;
  backgroundColorActive?: string;
  backgroundColorInactive?: string;
  thumbColorActive?: string;
  thumbColorInactive?: string;
  testID?: string;
};

/** The switch of cards and sheets that bring their own colours; a plain row has `Switch`. */
export function CustomToggle({
  value,
  onValueUpdated,
  icon,
  iconColor,
  iconFillColor,
  backgroundColorActive = colors['dark-blue'],
  backgroundColorInactive = colors['control-off'],
  thumbColorActive = colors['accent-500'],
  thumbColorInactive = colors.white,
  ...rest
}: CustomToggleProps) {
  const position = useGlide(value ? 1 : 0, timing.quick, EASING);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [2, 26] });
  // The native driver can't animate colours, so the one for on fades in over the one for off.
  const on = [StyleSheet.absoluteFill, { opacity: position }];

  return (
    <Touchable
      {...rest}
      role="switch"
      aria-checked={value}
      pressedOpacity={0.7}
      drawnHeight={TRACK.height}
      onPress={() => onValueUpdated(!value)}
      style={TRACK}
    >
      <View style={[TRACK, styles.clipped, { backgroundColor: backgroundColorInactive }]}>
        <Animated.View style={[on, { backgroundColor: backgroundColorActive }]} />
        <Animated.View
          style={[
            THUMB,
            styles.clipped,
            { backgroundColor: thumbColorInactive, transform: [{ translateX }] },
          ]}
        >
          <Animated.View style={[on, { backgroundColor: thumbColorActive }]} />
          {value && icon && (
            <LagunexSvg icon={icon} width={26} height={26} color={iconColor} fill={iconFillColor} />
          )}
        </Animated.View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  clipped: { justifyContent: 'center', overflow: 'hidden' },
});
