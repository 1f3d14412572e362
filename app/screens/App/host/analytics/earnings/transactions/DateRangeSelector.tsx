import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SystemGlyphIcon } from '@/components';
import { DatePill } from './DatePill';
import type { TransactionType } from './transactionDocuments';
import { getLimits, type RangeEnd } from './transactionRange';

type Props = {
  type: TransactionType;
  today: Date;
  range: Record<RangeEnd, Date>;
  /** The host opens the picker of that end. */
  onEditing(end: RangeEnd): void;
  onChange(end: RangeEnd, day: Date): void;
};

export function DateRangeSelector({ type, today, range, onEditing, onChange }: Props) {
  const limits = getLimits(type, today);

  return (
    <View role="group" aria-label="Dates" style={styles.row}>
      <SystemGlyphIcon name="calendar-outline" size={24} />
      {ENDS.map(({ end, ...words }) => (
        <DatePill
          key={end}
          {...words}
          {...limits[end]}
          date={range[end]}
          today={today}
          onOpen={() => onEditing(end)}
          onConfirm={(day) => onChange(end, day)}
        />
      ))}
    </View>
  );
}

const ENDS = [
  { end: 'start', prefix: 'from', title: 'Start date' },
  { end: 'end', prefix: 'to', title: 'End date' },
] as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
});
