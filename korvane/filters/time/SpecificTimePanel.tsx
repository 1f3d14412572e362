import { StyleSheet, View } from 'react-native';
import { Slider } from '../../controls/slider/Slider';
import { HorizontalScroll } from '../../layout/HorizontalScroll';
import { presets } from '../../presets';
import type { PanelProps } from '../PanelProps';
import { ClockRange } from './ClockRange';
import { formatMinutesToTimeLabel } from './formatMinutesToTimeLabel';
import { TimeToleranceChip } from './TimeToleranceChip';
import type { TimeFilterLayout, TimeFilterValue } from './timeFilterValue';
import { TOLERANCE_OPTIONS } from './timeOptions';

const STEP_MINUTES = 30;

type Props = PanelProps<TimeFilterValue> & {
  layoutVariant: TimeFilterLayout;
  earliest: number;
  latest: number;
};

export function SpecificTimePanel({ value, onChange, layoutVariant, earliest, latest, testID }: Props) {
  return (
    <View style={styles.panel}>
      <ClockRange from={value.checkInMinutes} to={value.checkOutMinutes} layoutVariant={layoutVariant} />
      <Slider
        minimumValue={earliest}
        maximumValue={latest}
        step={STEP_MINUTES}
        minimumDistance={1}
        value={[value.checkInMinutes, value.checkOutMinutes]}
        onValueChange={([checkInMinutes, checkOutMinutes]) => onChange({ checkInMinutes, checkOutMinutes })}
        thumbVariant="shadow"
        accessibilityLabel="Time"
        describeValue={formatMinutesToTimeLabel}
        testID={testID && `${testID}-range-slider`}
      />
      <HorizontalScroll
        role="radiogroup"
        accessibilityLabel="How far the start may move"
        style={styles.scroll}
        contentContainerStyle={styles.chips}
        testID={testID && `${testID}-tolerance-scroll`}
      >
        {TOLERANCE_OPTIONS.map(({ value: tolerance, label }) => (
          <TimeToleranceChip
            key={tolerance}
            label={label}
            selected={tolerance === value.tolerance}
            onPress={() => onChange({ tolerance })}
            testID={testID && `${testID}-tolerance-${tolerance}`}
          />
        ))}
      </HorizontalScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: presets[4], paddingTop: presets[2] },
  // Room for a chip's focus ring, which the scrolling row would cut.
  scroll: { margin: -presets[1] },
  chips: { flexGrow: 1, gap: 8, padding: presets[1] },
});
