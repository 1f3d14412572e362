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
  /** Any date of the month. */
  month: Date;
  /** "yyyy-MM-dd". Earlier days can't be selected. */
  today: string;
  onTurn(month: Date): void;
  /** Whether the month's days have loaded. Until then, none can be selected. */
  isKnown: boolean;
  isLoading: boolean;
  /** Shows a way to try again in place of the days. */
  hasFailed: boolean;
  onRetry(): void;
  /** Called when the host comes back from the settings that keep a day closed. */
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

/** No loader flashes up for a month that loads quickly. */
const appearLate = FadeIn.delay(300);

const styles = StyleSheet.create({
  // Aligns the arrows with the first and the last weekday.
  heading: { paddingHorizontal: 10 },
  // Narrow margins, so that seven touch targets fit side by side on the smallest phone.
  week: { paddingHorizontal: 6 },
  month: { flexGrow: 1 },
  // The same height for every month. On a tall phone the weeks spread out, up to this maximum.
  days: { flexGrow: 1, minHeight: MOST_WEEKS * DAY_HEIGHT, maxHeight: 480 },
  grid: { flexGrow: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    // Near the top, so that the loader is visible on the smallest phone.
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
