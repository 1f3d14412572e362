/*
 * Draws a yes-or-no answer as one pressable switch with two halves side by side. The halves are
 * plain views without handlers, so a press anywhere reports the opposite of `value`, not the half
 * that was hit. The half whose answer equals `value` gets the mark, the tint and the white ground.
 * The caller holds the value, and nothing moves until it passes the new one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { Touchable } from '../Touchable';

/**
 * A variant needs an entry here and a style of the same name below, since `styles[variant]` is
 * looked up with the same key.
 */
const HEIGHTS = { default: 56, compact: 44 };
const INSET = 2;

/**
 * The order is the order of drawing, with the true half first. `mark` doubles as the React key, so
 * the two must differ.
 */
const HALVES = [
  { answer: true, mark: 'check-circle', tint: colors['accent-500'] },
  { answer: false, mark: 'x-circle', tint: colors['red-500'] },
] as const;

type ToggleProps = {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  /**
   * "compact" draws neither label, but `trueLabel` still names the switch there unless
   * `accessibilityLabel` is given.
   */
  trueLabel?: string;
  falseLabel?: string;
  /** "compact" shows the mark alone. */
  variant?: keyof typeof HEIGHTS;
  /** The question that it answers. Without it a screen reader names the switch by `trueLabel`. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** One switch, drawn as two halves: a press on either flips it. */
export function Toggle({
  value,
  onValueChange,
  trueLabel = 'Yes',
  falseLabel = 'No',
  variant = 'default',
  accessibilityLabel = trueLabel,
  style,
  testID,
}: ToggleProps) {
  // Half the height rounds the ends fully: 28 for "default". The halves use 28 - 2 = 26, so their
  // curve runs parallel to the track's across the inset.
  const height = HEIGHTS[variant];
  const compact = variant === 'compact';

  return (
    <Touchable
      role="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      onPress={() => onValueChange?.(!value)}
      style={[styles.track, { height, borderRadius: height / 2 }, styles[variant], style]}
      testID={testID}
    >
      {HALVES.map(({ answer, mark, tint }) => (
        <View
          key={mark}
          style={[
            styles.half,
            compact ? styles.sharedHalf : styles.labelledHalf,
            { borderRadius: height / 2 - INSET },
            answer === value && { borderColor: tint, backgroundColor: colors.white },
          ]}
        >
          {answer === value && <Icon name={mark} width={20} color={tint} />}
          {!compact && (
            <Typography size="sm" weight="semibold">
              {answer ? trueLabel : falseLabel}
            </Typography>
          )}
        </View>
      ))}
    </Touchable>
  );
}

/**
 * "default" is as wide as its labels need because `alignSelf` stops it from stretching. "compact"
 * has no labels to give it a width, so it is fixed: 100 less the padding of 4 and the gap of 2
 * leaves 47 for each half. The transparent border is there from the start, so the tint takes no
 * extra room.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    padding: INSET,
    gap: INSET,
    overflow: 'hidden',
    backgroundColor: colors['neutralLight-300'],
  },
  default: { alignSelf: 'flex-start' },
  compact: { width: 100 },
  half: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    borderWidth: 1,
    borderColor: colors.transparent,
    backgroundColor: colors['neutralLight-300'],
  },
  sharedHalf: { flex: 1 },
  labelledHalf: { paddingHorizontal: presets[4] },
});
