/*
 * Draws one month as a heading above its grid of days, at a height worked out from the date alone.
 * `getMonthHeight` is exported beside the component so that a list can know the height of a month
 * before drawing it. The component sets its own height by the same function, so the two agree.
 */
import { getWeeksInMonth } from 'date-fns';
import { MIN_TARGET, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { verticalScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { writeDay } from '@/components/utils/time/writeTime';
import { MonthWeeks, type MonthWeeksProps } from './MonthWeeks';

/**
 * Counted in `getMonthHeight` and also set on the heading itself: if the two differed, the weeks
 * would get more or less room than the sum allows them.
 */
const HEADING_HEIGHT = 44;

/** Grows where its weeks would be lower than a fingertip. */
export const getMonthHeight = (month: Date) =>
  Math.max(Math.round(verticalScale(230)), HEADING_HEIGHT + getWeeksInMonth(month) * MIN_TARGET);

export const Month = (props: MonthWeeksProps) => (
  <View style={[styles.month, { height: getMonthHeight(props.month) }]}>
    <View style={styles.heading}>
      <Text role="heading" preset="h5" weight="medium" text={writeDay(props.month, 'July 2024')} />
    </View>
    <MonthWeeks {...props} />
  </View>
);

/** Narrow, so that seven fingertips fit on the smallest phone. */
export const WEEK_MARGIN = 6;

const styles = StyleSheet.create({
  month: { paddingHorizontal: WEEK_MARGIN },
  heading: {
    height: HEADING_HEIGHT,
    justifyContent: 'flex-end',
    paddingBottom: presets[1],
    paddingHorizontal: horizontalSpacing.midLarge - WEEK_MARGIN,
  },
});
