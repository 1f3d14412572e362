/*
 * Draws an on/off switch that keeps no state of its own. A press reports the opposite of `value`,
 * and the thumb changes sides when the owner passes the new value back; if the owner ignores the
 * report, it stays where it was.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { Touchable } from '../Touchable';

const WIDTH = 51;
const HEIGHT = 31;
/**
 * Fills the track between its paddings of 2: 31 - 2 * 2 = 27.
 */
const THUMB = 27;

type ThumbToggleProps = {
  value: boolean;
  onValueChange(value: boolean): void;
  /** What is switched: the control has no text of its own. */
  accessibilityLabel: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ThumbToggle({ value, onValueChange, disabled = false, style, ...rest }: ThumbToggleProps) {
  return (
    <Touchable
      {...rest}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      pressedOpacity={0.7}
      drawnHeight={HEIGHT}
      onPress={() => onValueChange(!value)}
      style={[styles.pressArea, style]}
    >
      <View style={[styles.track, value ? styles.on : styles.off, disabled && styles.disabled]}>
        <View style={styles.thumb} />
      </View>
    </Touchable>
  );
}

/**
 * The thumb has no position of its own: `on` and `off` align it to the end or the start of the
 * track, 51 - 2 * 2 - 27 = 20 apart.
 */
const styles = StyleSheet.create({
  // A blue focus ring would be lost against the blue track.
  pressArea: { width: WIDTH, height: HEIGHT, borderRadius: HEIGHT / 2 },
  track: { width: WIDTH, height: HEIGHT, padding: 2, borderRadius: HEIGHT / 2 },
  on: { alignItems: 'flex-end', backgroundColor: colors['background-accent'] },
  off: { alignItems: 'flex-start', backgroundColor: colors['control-off'] },
  disabled: { opacity: 0.5 },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: colors.white,
    boxShadow: shadows.control,
  },
});
