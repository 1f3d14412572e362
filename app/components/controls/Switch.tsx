/*
 * Dresses the shared `SwitchFrame` as the plain on/off switch; the frame does the press, the
 * sliding and the accessibility state.
 */
import { colors } from 'korvane';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type OnOffProps, SWITCH_EDGE, SwitchFrame, type SwitchShape } from './SwitchFrame';

/**
 * `onShift` follows from the sizes: the track is 56 wide with a border of 1 on each side, which
 * leaves 54, and 54 - 30 = 24 puts the thumb against the right end.
 */
const SHAPE: SwitchShape = {
  track: { width: 56, height: 32, borderRadius: 22.5 },
  thumb: { width: 30, height: 30, borderRadius: 15, backgroundColor: colors['background-primary'] },
  onShift: 24,
};

type SwitchProps = OnOffProps & {
  /** Ignores presses, and looks no different. */
  disabled?: boolean;
  trackOnStyle?: StyleProp<ViewStyle>;
  trackOffStyle?: StyleProp<ViewStyle>;
};

export function Switch({ trackOnStyle, trackOffStyle, ...rest }: SwitchProps) {
  // The caller's style comes last and so wins over the default colours.
  const trackStyle = rest.value ? [styles.on, trackOnStyle] : [styles.off, trackOffStyle];
  return <SwitchFrame {...rest} shape={SHAPE} trackStyle={trackStyle} />;
}

const styles = StyleSheet.create({
  on: { borderColor: colors['border-accent'], backgroundColor: colors['background-accent'] },
  off: { borderColor: SWITCH_EDGE, backgroundColor: colors['control-off'] },
});
