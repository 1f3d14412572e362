/*
 * Draws a titled row with a box for a whole number, optionally between minus and plus buttons.
 * What is typed stays in local text and is not reported until the box loses focus or a button is
 * pressed. Both ways end in `report`, which brings the number within the bounds, shows it and
 * calls `onChange`. A changed `value` from the owner overwrites the text, even in the middle of
 * typing.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { getSimplifiedFamilyStyle } from '../../fonts/faces';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { MIN_TARGET } from '../PressTarget';
import { Stepper } from './Stepper';
import { FOCUS_RING } from './textInputLooks';

/**
 * The style and the `hitSlop` both use this height: the slop adds half the difference to
 * `MIN_TARGET` on each side.
 */
const BOX_HEIGHT = 38;

type NumberInputRowProps = {
  title: string;
  subtitle?: string;
  showPlusMinus?: boolean;
  value: number;
  min?: number;
  max?: number;
  /** What a box stands for that is left empty: `min` unless given. */
  emptyValue?: number;
  /** The box shows the number at once, without waiting for `value`: state every limit as `min` or `max`. */
  onChange(value: number): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export const NumberInputRow = memo(function NumberInputRow({
  title,
  subtitle,
  showPlusMinus = false,
  value,
  min = 0,
  max = 999,
  emptyValue = min,
  onChange,
  testID,
  style,
}: NumberInputRowProps) {
  // Kept as a string, so that the box can be empty or hold "007" while someone types.
  const [text, setText] = useState(String(value));
  const [copiedValue, setCopiedValue] = useState(value);
  const [focused, setFocused] = useState(false);

  // Setting state during render makes React render again before it shows the old text. `Object.is`
  // treats NaN as equal to itself; with `!==`, a NaN `value` would repeat this forever. An owner
  // that answers a report with the `value` it had before changes nothing here, and the reported
  // number stays in the box.
  if (!Object.is(value, copiedValue)) {
    setCopiedValue(value);
    setText(String(value));
  }

  // A press on a button need not take the focus from the box, so all count from what stands there.
  const typed = Number.parseInt(text, 10);
  // An empty box parses to NaN and counts as `emptyValue`. A typed 0 is a real number and stays 0
  // until `report` applies the bounds.
  const count = Number.isNaN(typed) ? emptyValue : typed;

  // With `min` 1 and `max` 999, 0 becomes 1 and 5000 becomes 999. The text is set here as well,
  // since `value` may come back unchanged.
  const report = (wanted: number) => {
    const next = Math.min(Math.max(wanted, min), max);
    setText(String(next));
    onChange(next);
  };

  // Leaving the box reports even when nothing was typed, so `onChange` must cope with a number it
  // already has. This also tidies "007" to "7".
  const leave = () => {
    setFocused(false);
    report(count);
  };

  // The same element stands alone or between the buttons. Removing non-digits also removes a minus
  // sign, so a negative number cannot be typed.
  const box = (
    <TextInput
      accessibilityLabel={title}
      value={text}
      onChangeText={(next) => setText(next.replace(/\D/g, ''))}
      onFocus={() => setFocused(true)}
      onBlur={leave}
      inputMode="numeric"
      enterKeyHint="done"
      selectTextOnFocus
      hitSlop={(MIN_TARGET - BOX_HEIGHT) / 2}
      testID={testID && `${testID}-input`}
      style={[styles.box, { width: showPlusMinus ? 52 : 68 }, focused && FOCUS_RING]}
    />
  );

  // The stepper gets `count`, so its buttons go by the typed number, while the hidden live text
  // holds `value` and so does not speak at each keystroke.
  return (
    <View testID={testID} style={[styles.row, style]}>
      <View style={styles.labels}>
        <Typography weight="medium" lineHeight={24} letterSpacing={0.08}>
          {title}
        </Typography>
        {!!subtitle && (
          <Typography
            size="sm"
            weight="medium"
            color="text-secondary"
            lineHeight={14}
            letterSpacing={-0.28}
            style={styles.subtitle}
          >
            {subtitle}
          </Typography>
        )}
      </View>
      {showPlusMinus ? (
        <Stepper
          name={title}
          value={count}
          min={min}
          max={max}
          onStep={report}
          buttonSize="xs"
          testID={testID}
          style={styles.controls}
        >
          {box}
          {/* A screen reader says nothing when a text box changes behind its back. */}
          <View aria-live="polite" style={styles.announcement}>
            <Typography color="transparent">{value}</Typography>
          </View>
        </Stepper>
      ) : (
        box
      )}
    </View>
  );
});

/**
 * `announcement` is positioned absolutely, so it takes no room or gap between the buttons.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 4,
  },
  labels: { flex: 1, gap: 5 },
  subtitle: { opacity: 0.7 },
  controls: { gap: 10 },
  box: {
    ...getSimplifiedFamilyStyle('500'),
    flexShrink: 0,
    height: BOX_HEIGHT,
    paddingHorizontal: 4,
    paddingVertical: 0,
    overflow: 'hidden',
    borderWidth: 1.05,
    borderRadius: 12,
    borderColor: colors['border-primary'],
    backgroundColor: colors.white,
    color: colors['text-primary'],
    fontSize: 16,
    textAlign: 'center',
  },
  announcement: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' },
});
