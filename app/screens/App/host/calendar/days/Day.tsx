import { colors, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { type CalendarDay, toLocalDate } from '@/components/calendar/calendarDays';
import { moderateScale } from '@/components/theme/scaling';
import { writeDay } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import {
  AvailabilitySettingsForwardScreen as ForwardScreen,
  ListingAvailabilityStatus,
  UnavailabilitySource,
} from '@/core/enums/availability';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { calendarStore, type DaySummary, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import { describeModifier } from '@/screens/App/host/calendar/prices/priceModifiers';
import { PartiallyDisabled } from './PartiallyDisabled';
import { selectDay } from './selectDay';

type Props = {
  day: CalendarDay;
  /** The day is over, or hasn't loaded yet. */
  disabled?: boolean;
  /** Called when the host comes back from the settings that keep this day closed. */
  onNavigateBack(): void;
};

/**
 * A day of the host's calendar. It reads the store itself, so that a selection redraws only the days that it changes.
 */
export function Day({ day, disabled = false, onNavigateBack }: Props) {
  const { dateString } = day;
  const summary = useCalendarStore(({ summaries }) => summaries[dateString]);
  const isSelected = useCalendarStore(({ selectedDays }) => selectedDays.includes(dateString));

  const isMuted = disabled || !!settingsThatClose(summary);
  const { status, priceModifier } = (!isMuted && summary) || {};
  // A day can have bookings from before it was closed.
  const hasBookings = !disabled && summary?.hasBookings;
  const isBlocked = status === ListingAvailabilityStatus.UNAVAILABLE;
  const look = isSelected ? ON_BLACK : ON_WHITE;

  return (
    <Touchable
      aria-label={describeDay(day, disabled ? undefined : summary)}
      aria-selected={isSelected}
      // Browsers announce a button as pressed, not as selected.
      aria-pressed={isSelected}
      disabled={disabled}
      pressedOpacity={0.5}
      onPress={() => pressDay(dateString, onNavigateBack)}
      style={styles.target}
    >
      <View style={[styles.cell, isBlocked && styles.blocked, isSelected && styles.selected]}>
        {status === ListingAvailabilityStatus.PARTIAL && !isSelected && <PartiallyDisabled />}
        <View style={styles.above}>
          {hasBookings && <View style={[styles.dot, { backgroundColor: look.dot }]} />}
        </View>
        <View style={styles.number}>
          {isBlocked && !isSelected && <View style={styles.strike} />}
          <Text
            preset="subheadline"
            weight={isMuted ? 'regular' : 'semibold'}
            color={isMuted ? look.muted : isBlocked ? look.blocked : look.open}
            maxFontSizeMultiplier={1.2}
          >
            {day.day}
          </Text>
        </View>
        <View style={styles.below}>
          {!!priceModifier && (
            <Text
              preset="subheadline-small"
              weight="semibold"
              color={priceModifier < 0 ? look.discount : look.surge}
              maxFontSizeMultiplier={1}
              style={styles.modifier}
            >
              {`${priceModifier}%`}
            </Text>
          )}
        </View>
      </View>
    </Touchable>
  );
}

const ON_WHITE = {
  open: 'primary',
  blocked: 'secondary',
  muted: 'tertiary',
  dot: colors['accent-600'],
  discount: 'blue',
  surge: 'red',
};

const ON_BLACK = {
  open: 'white',
  blocked: 'white',
  muted: colors['neutralLight-500'],
  dot: colors['accent-400'],
  discount: colors['accent-400'],
  surge: colors['light-orange'],
};

const MARK_HEIGHT = 16;
const CELL_GAP = 2;
/** The minimum height. */
export const DAY_HEIGHT = moderateScale(52) + CELL_GAP;

const STATUS_WORDS: Partial<Record<ListingAvailabilityStatus, string>> = {
  [ListingAvailabilityStatus.PARTIAL]: 'partly blocked',
  [ListingAvailabilityStatus.UNAVAILABLE]: 'blocked',
};

const SOURCE_WORDS: Partial<Record<UnavailabilitySource, string>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: 'not one of your open days',
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: 'too far ahead to be booked',
  [UnavailabilitySource.PAUSED]: 'off season',
};

/** Says in words what the cell shows, for screen readers. */
function describeDay(day: CalendarDay, summary?: DaySummary): string {
  const { unavailabilitySource, status, hasBookings, priceModifier } = summary ?? {};
  const availability =
    (unavailabilitySource && SOURCE_WORDS[unavailabilitySource]) ?? (status && STATUS_WORDS[status]);
  return [
    writeDay(toLocalDate(day), 'Thursday, July 4, 2024'),
    availability,
    hasBookings && 'has reservations',
    !!priceModifier && !settingsThatClose(summary) && describeModifier(priceModifier),
  ]
    .filter(Boolean)
    .join(', ');
}

/**
 * Selects or deselects a day. A day that the listing's settings keep closed opens those settings instead, unless it has
 * bookings.
 */
function pressDay(day: string, onNavigateBack: () => void) {
  const { listing, summaries, selectedDays, dateSelectionType } = calendarStore.getState();

  const forwardScreen = settingsThatClose(summaries[day]);
  if (forwardScreen && !summaries[day]?.hasBookings) {
    RootNavigation.navigate('AvailabilitySettings', {
      listingId: listing?.id,
      forwardScreen,
      onNavigateBack,
    });
    return;
  }

  const next = selectDay(selectedDays, day, dateSelectionType);
  if (!selectedDays.includes(day)) SegmentService.client?.hostCalendarSelectedDate({});
  calendarStore.setState({ selectedDays: next, selectedDates: next.map((each) => new Date(each)) });
}

const SETTINGS: Partial<Record<UnavailabilitySource, ForwardScreen>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: ForwardScreen.AvailabilityOnboarding,
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: ForwardScreen.ReservationOnboarding,
};

/** The settings screen on which the host can open a day that the listing's settings keep closed. */
const settingsThatClose = (summary?: DaySummary) => SETTINGS[summary?.unavailabilitySource ?? 'CALENDAR'];

const styles = StyleSheet.create({
  target: { flexGrow: 1, padding: CELL_GAP / 2, borderRadius: radius.sm, outlineOffset: -2 },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: DAY_HEIGHT - CELL_GAP,
    borderRadius: radius.sm,
  },
  blocked: { backgroundColor: colors['background-tertiary'] },
  selected: { backgroundColor: colors['blackAlpha-full'] },
  // Reserved even when empty, so that every number stands in the middle of its cell.
  above: { height: MARK_HEIGHT, justifyContent: 'flex-end' },
  below: { height: MARK_HEIGHT },
  // Keeps the text clear of the cell's edge.
  modifier: { marginTop: -3 },
  dot: { width: 5, height: 5, borderRadius: radius.full },
  number: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  strike: {
    position: 'absolute',
    width: '75%',
    height: 2,
    backgroundColor: colors['neutralLight-500'],
    transform: [{ rotate: '135deg' }],
  },
});
