/*
 * Draws a controlled time filter that switches between exact times and a flexible length with a
 * part of the day. Both panels get the same value, layout and merging callback, so they can report
 * single fields while the owner receives complete records. Changing the mode touches no other
 * field, and what was picked in one panel is still there on return.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SliderToggle } from '../../controls/choices/SliderToggle';
import { timeFilter } from '../../copy/filters/timeFilter';
import { ModePanels } from '../ModePanels';
import { FlexibleTimePanel } from './FlexibleTimePanel';
import { SpecificTimePanel } from './SpecificTimePanel';
import { MINUTES_A_DAY, type TimeFilterLayout, type TimeFilterValue } from './timeFilterValue';
import { TIME_LAYOUTS } from './timeLayouts';

const MODES = [
  { value: 'specific', label: timeFilter.toggle.specific },
  { value: 'flexible', label: timeFilter.toggle.flexible },
] as const;

export type TimeFilterProps = {
  value: TimeFilterValue;
  /** Always given a whole new record. */
  onChange(value: TimeFilterValue): void;
  /** A phone has room only for "mobile". */
  layoutVariant?: TimeFilterLayout;
  /** In minutes after midnight. */
  specificTimeSliderMin?: number;
  /**
   * Together with the minimum this bounds the slider; left out, the two span the whole day.
   */
  specificTimeSliderMax?: number;
  /** Asks for the length of the booking. By default, of a swim. */
  hoursTitle?: string;
  /**
   * Applied last, so it can override the filter's own width and gap.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * The defaults apply to props that are left out or undefined, but not to null.
 */
export function TimeFilter({
  value,
  onChange,
  layoutVariant = 'desktop',
  specificTimeSliderMin = 0,
  specificTimeSliderMax = MINUTES_A_DAY,
  hoursTitle = timeFilter.flexible.hoursTitle,
  style,
  testID,
}: TimeFilterProps) {
  const { toggleGap, toggleMaxWidth } = TIME_LAYOUTS[layoutVariant];
  // Merges into the record of this render. Two reports made before the next one would both start
  // from the same value, and the second would undo the first, so fields that change together must
  // come in one call.
  const report = (change: Partial<TimeFilterValue>) => onChange({ ...value, ...change });
  const panel = { value, onChange: report, layoutVariant, testID };

  return (
    <View testID={testID} style={[styles.filter, { gap: toggleGap }, style]}>
      <SliderToggle
        options={MODES}
        selectedValue={value.mode}
        onValueChange={(mode) => report({ mode })}
        maxWidth={toggleMaxWidth}
        accessibilityLabel="Time"
        style={styles.toggle}
        testID={testID && `${testID}-toggle`}
      />
      <ModePanels
        // Heights measured in one layout say nothing about the other.
        key={layoutVariant}
        mode={value.mode}
        panels={{
          specific: (
            <SpecificTimePanel {...panel} earliest={specificTimeSliderMin} latest={specificTimeSliderMax} />
          ),
          flexible: <FlexibleTimePanel {...panel} hoursTitle={hoursTitle} />,
        }}
      />
    </View>
  );
}

/**
 * The toggle fills the width up to the layout's maximum, and is centred once that is reached.
 */
const styles = StyleSheet.create({
  filter: { width: '100%' },
  toggle: { width: '100%', alignSelf: 'center' },
});
