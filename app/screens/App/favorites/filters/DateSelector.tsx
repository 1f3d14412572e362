/*
 * Offers today, tomorrow and a calendar as cards. The two day cards write their day to the store
 * and call `onChoose`. The calendar card only presents the sheet whose ref is in the store; a day
 * picked there reaches the form through the store, without `onChoose`.
 */
import { StyleSheet, View } from 'react-native';
import { dayAfter } from '@/components/utils/time/serverTimes';
import { CalendarDayCard } from '@/domain/search/day-cards/CalendarDayCard';
import { CARD_GAP } from '@/domain/search/day-cards/useCardSize';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { DayCard } from './DayCard';

type Props = { today: string; onChoose(): void };

export const DateSelector = ({ today, onChoose }: Props) => (
  <View style={styles.cards}>
    <DayCard label="Today" day={today} offset={0} onChoose={onChoose} />
    <DayCard label="Tomorrow" day={dayAfter(today, 1)} offset={1} onChoose={onChoose} />
    <CalendarDayCard
      label="Calendar"
      active={false}
      onPress={() => useFindSpaceStore.getState().calendarRef?.current?.present()}
    />
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: CARD_GAP },
});
