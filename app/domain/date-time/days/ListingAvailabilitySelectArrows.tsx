/*
 * Draws a left and a right arrow button in the look of a generation. Labels, states and presses
 * come from the caller in two Arrow objects, and nothing is remembered here.
 */
import { IconButton, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DAY_LOOKS, type DayGeneration } from './dayLooks';

type Arrow = {
  label: string;
  /** Takes no press. */
  isDisabled: boolean;
  /** Only looks as if: a list stops at its end by itself. */
  isIdle: boolean;
  onPress(): void;
};

type Props = { generation: DayGeneration; left: Arrow; right: Arrow };

export function ListingAvailabilitySelectArrows({ generation, left, right }: Props) {
  // isIdle never reaches the button's disabled prop, so an idle arrow fades to 0.4 and still calls
  // onPress.
  const draw = ({ label, isDisabled, isIdle, onPress }: Arrow, icon: 'caret-left' | 'caret-right') => (
    <IconButton
      {...DAY_LOOKS[generation].arrows}
      size="xs"
      icon={icon}
      accessibilityLabel={label}
      disabled={isDisabled}
      onPress={onPress}
      style={isIdle && styles.idle}
    />
  );

  return (
    <View style={styles.arrows}>
      {draw(left, 'caret-left')}
      {draw(right, 'caret-right')}
    </View>
  );
}

const styles = StyleSheet.create({
  arrows: { flexDirection: 'row', gap: presets[3] },
  idle: { opacity: 0.4 },
});
