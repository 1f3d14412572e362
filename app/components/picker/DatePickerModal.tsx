/*
 * Lets a day be chosen on month, day and year wheels within optional limits. The modal holds the
 * wish, which starts at the given date moved inside the limits, and the card fits it to real,
 * allowed days at each render. Turning a wheel changes only its own part of the wish, and
 * confirming reads the wheels once more before a date goes out.
 */
import { clamp } from 'date-fns';
import { MIN_TARGET } from 'korvane';
import { type Dispatch, type SetStateAction, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpeningState } from '@/components/modal/useOpeningState';
import { writeDay } from '@/components/utils/time/writeTime';
import { type DateLimits, type DateRows, FIRST_YEAR, fitRows, toDate, toRows } from './dateWheels';
import { PickerCard } from './PickerCard';
import { PickerModal } from './PickerModal';
import { Wheel, type WheelHandle } from './Wheel';

export type DatePickerModalProps = DatePickerCardProps & { open: boolean };

/** One day on three wheels. */
export function DatePickerModal({ open, ...card }: DatePickerModalProps) {
  // Without a minimum the date is its own lower bound, so that `clamp` can only move it down to
  // the maximum. The default serves this one call: the card still gets the limits as they were
  // given.
  const { date, minimumDate = date, maximumDate } = card;
  const [wish, setWish] = useOpeningState(open, () =>
    toRows(clamp(date, { start: minimumDate, end: maximumDate })),
  );

  // The `onConfirm` handed down by `PickerModal` comes after the spread, and so replaces the
  // owner's in the card.
  return (
    <PickerModal open={open} {...card}>
      {(onConfirm) => <DatePickerCard {...card} wish={wish} setWish={setWish} onConfirm={onConfirm} />}
    </PickerModal>
  );
}

/**
 * Rows count from 0 on an absolute scale: month row 1 is February, and day row 1 is the 2nd.
 */
const WHEELS = [
  { part: 'month', label: 'Month', flex: 5, name: (row: number) => writeDay(new Date(2000, row), 'July') },
  { part: 'day', label: 'Day', flex: 3, name: (row: number) => String(row + 1) },
  { part: 'year', label: 'Year', flex: 4, name: (row: number) => String(FIRST_YEAR + row) },
] as const;

type DatePickerCardProps = DateLimits & {
  title: string;
  /** Where the wheels stand at each opening. */
  date: Date;
  /** With local midnight of the chosen day. */
  onConfirm(date: Date): void;
  onCancel(): void;
};

type WishProps = {
  /** Kept unfitted, so that the 31st survives a turn through February. */
  wish: DateRows;
  setWish: Dispatch<SetStateAction<DateRows>>;
};

function DatePickerCard({
  title,
  wish,
  setWish,
  onConfirm,
  onCancel,
  ...limits
}: DatePickerCardProps & WishProps) {
  const wheels = useRef<{ [Part in keyof DateRows]?: WheelHandle | null }>({});
  // `rows` is absolute, while a wheel counts from its first offered row. If November (10) is the
  // first month, December (11) stands at index 1, and a chosen index needs `firstRows` added back.
  const { rows, firstRows, lastRows } = fitRows(wish, limits);

  // Takes the rows from the wheels directly, since a wish set now would not be seen before the
  // next render. A wheel that gives no row keeps its fitted one. The mix is fitted again, because
  // a wheel stopped at February may meet a 31 on another.
  const confirm = () => {
    const shown = { ...rows };
    for (const { part } of WHEELS) {
      const row = wheels.current[part]?.stop();
      if (row !== undefined) shown[part] = firstRows[part] + row;
    }
    onConfirm(toDate(fitRows(shown, limits).rows));
  };

  return (
    <PickerCard title={title} onConfirm={confirm} onCancel={onCancel}>
      <View style={styles.wheels}>
        {WHEELS.map(({ part, label, flex, name }) => (
          <Wheel
            key={part}
            ref={(wheel) => {
              // React passes null when the wheel unmounts, which `confirm` skips with `?.`.
              wheels.current[part] = wheel;
            }}
            accessibilityLabel={label}
            texts={Array.from({ length: lastRows[part] - firstRows[part] + 1 }, (_, row) =>
              name(firstRows[part] + row),
            )}
            index={rows[part] - firstRows[part]}
            rowHeight={MIN_TARGET}
            onChoose={(row) => setWish((earlier) => ({ ...earlier, [part]: firstRows[part] + row }))}
            style={[styles.wheel, { flex }]}
            rowStyle={styles.row}
          />
        ))}
      </View>
    </PickerCard>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row' },
  // Five rows on the drum, and no sliver of a sixth.
  wheel: { height: 4.6 * MIN_TARGET },
  row: { paddingHorizontal: 0 },
});
