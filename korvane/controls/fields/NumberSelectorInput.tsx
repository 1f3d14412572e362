/*
 * Shows a large number between a minus and a plus button. `Stepper` works out the next number and
 * hands it to `change`, which stores it when no `value` is given and reports it in both modes.
 * With a `value`, the display waits for the owner to pass the new number back.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../text/Typography';
import { Stepper } from './Stepper';

/**
 * `button` is the size passed on to the stepper's buttons. `minWidth` keeps them from moving as
 * long as the number is narrower than that.
 */
const SIZES = {
  sm: { gap: 12, fontSize: 48, letterSpacing: -0.72, minWidth: 100, button: 'xs' },
  lg: { gap: 22, fontSize: 80, letterSpacing: -1.2, minWidth: 140, button: 'sm' },
} as const;

export type NumberSelectorInputProps = {
  /** Without it the control keeps its own number, starting at `min`. */
  value?: number;
  min?: number;
  max?: number;
  onChange?(value: number): void;
  /** A short text under the number. */
  numberLabel?: string;
  /** What is counted, for a screen reader; `numberLabel` when absent. */
  accessibilityLabel?: string;
  size?: keyof typeof SIZES;
  style?: StyleProp<ViewStyle>;
};

export const NumberSelectorInput = memo(function NumberSelectorInput({
  value,
  min = 0,
  max = 999,
  onChange,
  numberLabel,
  accessibilityLabel,
  size = 'sm',
  style,
}: NumberSelectorInputProps) {
  // `min` is read on the first render alone; a later change of `min` does not move a number
  // already kept.
  const [ownValue, setOwnValue] = useState(min);
  // `??` lets a given 0 count as a value. The result is not cut to the bounds, so 1005 is shown as
  // it is even with a `max` of 999.
  const current = value ?? ownValue;
  const { gap, fontSize, letterSpacing, minWidth, button } = SIZES[size];

  // While `value` is given, the own number stands still, so it would reappear unchanged if the
  // owner stopped passing one.
  const change = (next: number) => {
    if (value === undefined) setOwnValue(next);
    onChange?.(next);
  };

  return (
    <Stepper
      name={accessibilityLabel ?? numberLabel}
      value={current}
      min={min}
      max={max}
      onStep={change}
      buttonSize={button}
      style={[{ gap }, style]}
    >
      {/* Android drops a view that is there for its live region alone. */}
      <View collapsable={false} aria-live="polite" style={[styles.column, { minWidth }]}>
        <Typography
          variant="title"
          size="xl"
          weight="bold"
          fontSize={fontSize}
          lineHeight={fontSize}
          letterSpacing={letterSpacing}
          style={styles.centred}
        >
          {current}
        </Typography>
        {!!numberLabel && (
          <Typography
            color="text-secondary"
            lineHeight="font/leading/6"
            letterSpacing={0.08}
            style={size === 'lg' && styles.centred}
          >
            {numberLabel}
          </Typography>
        )}
      </View>
    </Stepper>
  );
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', flexShrink: 1 },
  centred: { textAlign: 'center' },
});
