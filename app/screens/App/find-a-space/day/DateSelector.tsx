/*
 * Lays out the cards for near days and weekends, followed by a card that leads to the calendar.
 * The days come from the interpreter and today from the device's clock, so the cards are rebuilt
 * when either changes. Whether the calendar's card is active is worked out once and handed to the
 * day cards as well, as preventActive.
 */
import { shallowEqual, useSelector } from '@xstate/react';
import { StyleSheet, View } from 'react-native';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { CalendarDayCard } from '@/domain/search/day-cards/CalendarDayCard';
import { CARD_GAP } from '@/domain/search/day-cards/useCardSize';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import { DayCard } from './DayCard';
import { getDayCards } from './dayCards';
import { getCalendarCopy, isCalendarDateActive } from './dayTexts';
import { selectSearchDays } from './searchDays';

type Props = {
  /** The panel is closed. */
  collapsed: boolean;
  onCalendarPress(): void;
};

/** The days that need no calendar, and the way to one. */
export function DateSelector({ collapsed, onCalendarPress }: Props) {
  const { interpreter } = useFindASpace();
  // Compared field by field, so an equal set of days in a new object causes no render.
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  const today = useToday(DEVICE_ZONE);
  const calendarActive = isCalendarDateActive(days, today);

  return (
    <View style={styles.cards}>
      {getDayCards(today).map((content) => (
        <DayCard key={content.label} {...content} shouldTrack={!collapsed} preventActive={calendarActive} />
      ))}
      <CalendarDayCard
        label={getCalendarCopy(days, today)}
        active={calendarActive}
        onPress={onCalendarPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: CARD_GAP },
});
