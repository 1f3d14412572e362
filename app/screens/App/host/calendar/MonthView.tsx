import { addMonths, startOfMonth } from 'date-fns';
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { DotsLoader, LoadFailure } from '@/components';
import { MOST_WEEKS, MonthGrid } from '@/components/calendar/MonthGrid';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { Weekdays } from '@/components/calendar/Weekdays';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { DAY_HEIGHT, Day } from './days/Day';

type Props = {
  /** Any date in it. */
  month: Date;
  /** "yyyy-MM-dd". What lies before is over. */
  today: string;
  onTurn(month: Date): void;
  /** Whether what is set on its days is known. Until then, none can be chosen. */
  isKnown: boolean;
  isLoading: boolean;
  /** Takes the place of the days. */
  hasFailed: boolean;
  onRetry(): void;
  /** The host is back from the settings that close a day. */
  onNavigateBack(): void;
};

export function MonthView({
  month,
  today,
  onTurn,
  isKnown,
  isLoading,
  hasFailed,
  onRetry,
  onNavigateBack,
}: Props) {
  return (
    <View style={styles.month}>
      <View style={styles.heading}>
        <MonthHeading
          title={writeDay(month, 'July 2024')}
          isFirst={toDayText(startOfMonth(month)) <= today}
          onTurn={(by) => onTurn(addMonths(month, by))}
        />
      </View>
      <Weekdays style={styles.week} />
      <View style={styles.days}>
        {hasFailed ? (
          <LoadFailure message="This month did not load." onRetry={onRetry} />
        ) : (
          <View style={[styles.week, styles.grid]}>
            <MonthGrid
              month={month}
              renderDay={(day) => (
                <Day
                  day={day}
                  disabled={!isKnown || day.dateString < today}
                  onNavigateBack={onNavigateBack}
                />
              )}
            />
          </View>
        )}
        {isLoading && (
          <Animated.View entering={appearLate} style={styles.cover}>
            <View style={styles.loader}>
              <DotsLoader />
            </View>
          </Animated.View>
        )}
      </View>
    </View>
  );
}

/** A month that comes at once needs no announcement. */
const appearLate = FadeIn.delay(300);

const styles = StyleSheet.create({
  // Sets the arrows over the first and the last weekday.
  heading: { paddingHorizontal: 10 },
  // Narrow margins, so that seven fingertips fit on the smallest phone.
  week: { paddingHorizontal: 6 },
  month: { flexGrow: 1 },
  // As high for every month. The weeks share what a tall phone has to spare, up to where they fall apart.
  days: { flexGrow: 1, minHeight: MOST_WEEKS * DAY_HEIGHT, maxHeight: 480 },
  grid: { flexGrow: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    // High enough to be seen on the smallest phone.
    paddingTop: 48,
    pointerEvents: 'none',
  },
  loader: {
    paddingVertical: presets[3],
    paddingHorizontal: presets[4],
    borderRadius: radius.full,
    backgroundColor: colors['background-elevated'],
    boxShadow: shadows.card,
  },
});
