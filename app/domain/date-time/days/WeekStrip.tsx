import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type ScrollViewProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
// On Android the sheet's drag would take the swipes of React Native's own.
import { ScrollView } from 'react-native-gesture-handler';
import { horizontalSpacing, mouseDragProps } from '@/components';
import type { DaySummary } from '@/domain/availability/useDaysAvailability';
import { BADGE_RISE, DayCard } from './DayCard';
import { DAY_GAP, DAY_LOOKS, type DayGeneration } from './dayLooks';
import { rowKeyProps } from './rowKeyProps';

/** Scrolls by as many whole cards as fit, to the right or to the left. */
export type WeekStripHandle = { page(direction: 1 | -1): void };

type Props = {
  ref: Ref<WeekStripHandle>;
  days: readonly DaySummary[];
  /** "yyyy-MM-dd". */
  selectedDate?: string;
  generation: DayGeneration;
  onDaySelect(day: string): void;
  /** Which ends of the list are in sight. */
  onEdges(isAtStart: boolean, isAtEnd: boolean): void;
};

/** The chosen day opens as the fourth card, so that the days before it can be seen. */
const CARDS_BEFORE = 3;
/** Within these points of an end, a list is at it. */
const NEAR = 50;

export function WeekStrip({ ref, days, selectedDate, generation, onDaySelect, onEdges }: Props) {
  const list = useRef<FlatList<DaySummary>>(null);
  const { width } = useWindowDimensions();
  const step = DAY_LOOKS[generation].width + DAY_GAP;
  const [first] = useState(() =>
    Math.max(0, days.findIndex(({ day }) => day === selectedDate) - CARDS_BEFORE),
  );
  const offset = useRef(first * step);

  useImperativeHandle(
    ref,
    () => ({
      page(direction) {
        const cards = Math.max(1, Math.floor((width - 2 * horizontalSpacing.midLarge) / step));
        const aim = Math.round(offset.current / step) + direction * cards;
        list.current?.scrollToOffset({ offset: Math.max(0, aim * step), animated: true });
      },
    }),
    [width, step],
  );

  function follow({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    offset.current = contentOffset.x;
    const left = contentSize.width - layoutMeasurement.width - contentOffset.x;
    onEdges(contentOffset.x <= NEAR, left <= 1);
  }

  return (
    <FlatList
      ref={list}
      horizontal
      data={days}
      keyExtractor={({ day }) => day}
      renderItem={({ item: { day, hasTimeSlots } }) => (
        <View style={styles.slot}>
          <DayCard
            day={day}
            isSelected={day === selectedDate}
            isDisabled={!hasTimeSlots}
            generation={generation}
            onDaySelect={onDaySelect}
          />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, length: step, offset: index * step })}
      initialScrollIndex={first}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      scrollEventThrottle={32}
      showsHorizontalScrollIndicator={false}
      renderScrollComponent={(props: ScrollViewProps) => <ScrollView {...props} />}
      contentContainerStyle={styles.content}
      {...mouseDragProps}
      {...rowKeyProps}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: BADGE_RISE, paddingHorizontal: horizontalSpacing.midLarge },
  slot: { marginRight: DAY_GAP },
});
