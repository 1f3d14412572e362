import { radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import type { Stretch } from '@/domain/availability/joinFreeTime';
import { getSlotHours, type TimeSlot } from '@/domain/availability/spanSlots';
import { chooseHour, type HourRules, type HoursChoice } from './chooseHour';
import { generateTimeSlots } from './generateTimeSlots';
import { type Hint, HOUR_GAP, HOUR_HEIGHT, type HourPlace, TimeItem } from './TimeItem';

type RegularSelectorProps = Omit<HourRules, 'free' | 'keepsStart'> & {
  timeSlots: readonly TimeSlot[];
  choice: HoursChoice;
  /** The hours of a booking that has begun: its start stays, and its time is the guest's already. */
  begun?: Stretch;
  onChoose(choice: HoursChoice): void;
};

const CUT_OFF: Hint = { words: 'Taken in between', ms: 1500 };

/** The half hours of a day: the first press chooses the start, the next one the end. */
export function RegularSelector({ timeSlots, choice, begun, onChoose, ...limits }: RegularSelectorProps) {
  const free = [...(begun ? [begun] : []), ...timeSlots.map(getSlotHours)];
  const isOwn = (hour: number) => !!begun && begun.start <= hour && hour <= begun.end;

  const tooShort: Hint = { words: `${limits.minBookingLength} hour min.`, ms: 500 };

  return (
    <HourRows
      items={generateTimeSlots(timeSlots)}
      draw={(cell, edge) => {
        const place = findPlace(cell.number, choice);
        const next = chooseHour(cell.number, choice, { free, keepsStart: !!begun, ...limits });
        const isFree = !cell.disabled || isOwn(cell.number);
        const choose = isFree && typeof next === 'object' ? () => onChoose(next) : undefined;
        // The hour is free for another booking, so a press says why it can't end this one.
        const isCutOff = isFree && next === 'cut off';
        return (
          <TimeItem
            key={cell.number}
            cell={cell}
            place={place}
            edge={edge}
            isStruck={!place && !choose && !isCutOff}
            hint={next === 'too short' ? tooShort : isCutOff ? CUT_OFF : undefined}
            onPress={choose}
          />
        );
      }}
    />
  );
}

function findPlace(hour: number, { start, end }: HoursChoice): HourPlace | undefined {
  if (hour === start) return end ? 'start' : 'only';
  if (!start || !end) return undefined;
  if (hour === end) return 'end';
  return start < hour && hour < end ? 'inside' : undefined;
}

const CELLS = Array.from({ length: 37 }, (_, cell) => cell);

/** Placeholder for the hours until the day's free times are known. */
export const LoadingHours = () => (
  <View accessible role="progressbar" aria-label="Loading times">
    <HourRows items={CELLS} draw={(cell) => <LoadingItem key={cell} />} />
  </View>
);

const LoadingItem = () => (
  <View style={styles.loadingPlace}>
    <SkeletonLoader height={HOUR_HEIGHT} style={styles.loadingHour} />
  </View>
);

/** Where a row begins or ends. */
type RowEdge = 'left' | 'right';

const COLUMNS = 5;
const EDGES: Partial<Record<number, RowEdge>> = { 0: 'left', [COLUMNS - 1]: 'right' };
const FILLERS = ['first', 'second', 'third', 'fourth', 'fifth'];

type HourRowsProps<Item> = {
  items: readonly Item[];
  draw(item: Item, edge?: RowEdge): ReactNode;
};

/** Five to a row, on every width of window. */
function HourRows<Item>({ items, draw }: HourRowsProps<Item>) {
  const rows = Array.from({ length: Math.ceil(items.length / COLUMNS) }, (_, row) => row * COLUMNS);
  return (
    <View style={styles.rows}>
      {rows.map((first) => {
        const row = items.slice(first, first + COLUMNS);
        return (
          <View key={first} style={styles.row}>
            {row.map((item, column) => draw(item, EDGES[column]))}
            {FILLERS.slice(row.length).map((filler) => (
              <View key={filler} style={styles.filler} />
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  loadingPlace: { flex: 1 },
  loadingHour: { borderRadius: radius.sm },
  rows: { gap: HOUR_GAP + 2 },
  row: { flexDirection: 'row', gap: HOUR_GAP },
  filler: { flex: 1 },
});
