/*
 * Sets up a slider with two thumbs for a range of hours in a day. The value and the sliding
 * callbacks pass straight through, so the caller owns the range, while the limits and the step
 * come from shared constants.
 */
import { colors, Slider, type SliderProps, type SliderRange } from 'korvane';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { moderateScale, verticalScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { TIME_BOUNDARIES } from '@/core/constants';

/** The slider keeps half a thumb free beyond each end of its rail. */
const THUMB_OVERHANG = 14;

type Props = Pick<
  SliderProps<SliderRange>,
  'value' | 'onSlidingStart' | 'onValueChange' | 'onSlidingComplete'
>;

/**
 * The box is the rail plus 2 × 14 = 28 points, and both follow the window's width. A minimum
 * distance of one step keeps the thumbs from meeting on the same time.
 */
export function TimeRangeSlider(props: Props) {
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

/**
 * Rail and fill share one height, so the chosen stretch fully covers the rail beneath it.
 */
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
