/*
 * Shows a panel for choosing a time range: both times written out, a slider with two thumbs, a
 * main button and a link for any time. The chosen times belong to the owner. Sliding is only
 * reported through the callbacks, and the written times follow when new props arrive. A time not
 * yet chosen leaves its column without one, but its thumb still needs a place, so the slider's
 * value is worked out apart from the text.
 */
import { colors, Slider, type SliderProps, type SliderRange } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { moderateScale, verticalScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { convertDecimalToTime, convertNumberToTimeString } from '@/components/utils/time/clockTimes';
import { TIME_BOUNDARIES } from '@/core/constants';
import { ChooserPanel } from './ChooserPanel';

/**
 * Where the thumbs stand while no time is chosen: 2:00 PM and 4:00 PM. Moving one thumb reports
 * both, so a resting hour can become part of a choice: one step up on the end thumb reports 14 and
 * 16.5.
 */
const RESTING_START = 14;
const RESTING_END = 16;

export type SearchChooseTimeProps = {
  showTime: boolean;
  /** As one step of several, the title asks a question and the button leads on. */
  inWhenFlow?: boolean;
  /** Decimal hours: 14.5 is 2:30 PM. */
  startTime?: number | null;
  endTime?: number | null;
  /**
   * Called with new ranges while a thumb moves. valuesChangeStart comes once before that, and
   * valuesChangeFinish once after it with the last range.
   */
  sliderValueChange?(times: SliderRange): void;
  valuesChangeStart?(): void;
  valuesChangeFinish?(times: SliderRange): void;
  chooseTimeButton(): void;
  swimAnyTime(): void;
  closeIconButton(): void;
};

export function SearchChooseTime({
  showTime,
  inWhenFlow = false,
  startTime,
  endTime,
  sliderValueChange,
  valuesChangeStart,
  valuesChangeFinish,
  chooseTimeButton,
  swimAnyTime,
  closeIconButton,
}: SearchChooseTimeProps) {
  // This component calls no hook, so returning early is allowed here; a hook added later has to go
  // above this line.
  if (!showTime) return null;

  // A lone time may lie on the far side of the other thumb's resting place.
  const thumbs = [startTime ?? RESTING_START, endTime ?? RESTING_END];

  // The slider takes the lower thumb first, hence Math.min and Math.max: a start of 18 without an
  // end gives 18 and 16, and so [16, 18]. Only null and undefined fall back to a resting hour, so
  // a time of 0 stays 0.
  return (
    <ChooserPanel title={inWhenFlow ? 'What time of day?' : 'Select a time frame'} onClose={closeIconButton}>
      <View style={styles.times}>
        <TimeColumn label="From" time={startTime} />
        <TimeColumn label="To" time={endTime} />
      </View>
      <TimeRangeSlider
        value={[Math.min(...thumbs), Math.max(...thumbs)]}
        onSlidingStart={valuesChangeStart}
        onValueChange={sliderValueChange}
        onSlidingComplete={valuesChangeFinish}
      />
      <Button
        preset="fullWidthPrimary"
        text={inWhenFlow ? 'Next' : 'Search'}
        onPress={chooseTimeButton}
        style={styles.main}
      />
      <Button
        preset="linkInline4"
        text="Anytime works"
        onPress={swimAnyTime}
        style={styles.anytime}
        textStyle={styles.ink}
      />
    </ChooserPanel>
  );
}

/**
 * Gets the time as the owner holds it and not the thumb's resting hour, which would pass for a
 * choice.
 */
function TimeColumn({ label, time }: { label: string; time?: number | null }) {
  return (
    <View style={styles.column}>
      <Text preset="h6" weight="medium" text={label} />
      <Text preset="h3" weight="regular" text={convertNumberToTimeString(time)} style={styles.ink} />
    </View>
  );
}

/** The slider keeps half a thumb free beyond each end of its rail. */
const THUMB_OVERHANG = 14;

type TimeRangeSliderProps = Pick<
  SliderProps<SliderRange>,
  'value' | 'onSlidingStart' | 'onValueChange' | 'onSlidingComplete'
>;

/**
 * The box is 28 points wider than the rail, to make up for the space the slider keeps free at both
 * ends. The width follows the window when it turns or is resized. The passed props come first, so
 * the fixed settings win over them.
 */
function TimeRangeSlider(props: TimeRangeSliderProps) {
  const railLength = useWindowDimensions().width - 2 * horizontalSpacing.huge + 4;

  return (
    <Slider
      {...props}
      minimumValue={TIME_BOUNDARIES.min}
      maximumValue={TIME_BOUNDARIES.max}
      step={TIME_BOUNDARIES.step}
      minimumDistance={TIME_BOUNDARIES.step}
      accessibilityLabel="Time of day"
      describeValue={convertDecimalToTime}
      partStyles={parts}
      style={{ alignSelf: 'center', width: railLength + 2 * THUMB_OVERHANG }}
      testID="time-range-slider"
    />
  );
}

const parts = StyleSheet.create({
  rail: { height: verticalScale(4), backgroundColor: colors['gray-3'] },
  fill: { height: verticalScale(4), backgroundColor: colors['background-accent'] },
  thumb: {
    width: moderateScale(30),
    height: moderateScale(30),
    borderWidth: 2,
    borderColor: colors['border-accent'],
  },
});

const styles = StyleSheet.create({
  times: { flexDirection: 'row', marginVertical: verticalSpacing.medium },
  column: { flex: 1, gap: verticalSpacing.small },
  ink: { color: colors['text-primary'] },
  main: { marginTop: verticalSpacing.large },
  anytime: { alignSelf: 'center', marginTop: verticalSpacing.large },
});
