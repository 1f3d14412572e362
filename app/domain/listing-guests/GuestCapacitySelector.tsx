/*
 * Offers one number through a stepper and a slider that share `onChange`. Neither keeps it here,
 * so the caller has to pass the new `value` back.
 */
import { NumberSelectorInput, presets, Slider, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = {
  value: number;
  /**
   * Without a maximum, or with 0, there is no slider, as its track would have no end; the stepper
   * stays.
   */
  max?: number;
  label: string;
  onChange(value: number): void;
};

/** A number of guests, to be counted up to or slid to. */
export const GuestCapacitySelector = ({ value, max, label, onChange }: Props) => (
  <View style={styles.column}>
    <NumberSelectorInput
      size="lg"
      value={value}
      min={1}
      max={max}
      onChange={onChange}
      accessibilityLabel={label}
    />
    <Typography color="text-secondary">{label}</Typography>
    {!!max && (
      <Slider
        minimumValue={1}
        maximumValue={max}
        step={1}
        value={value}
        onValueChange={onChange}
        accessibilityLabel={label}
        style={styles.slider}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: presets[1] },
  slider: { alignSelf: 'center', width: '90%' },
});
