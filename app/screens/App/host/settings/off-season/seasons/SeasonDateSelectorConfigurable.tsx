import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { presets, Text } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MonthGrid } from '@/components/calendar/MonthGrid';
import { MonthHeading } from '@/components/calendar/MonthHeading';
import { Weekdays } from '@/components/calendar/Weekdays';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { LegendCard } from './LegendCard';
import { PickedDayCard } from './PickedDayCard';
import { SeasonDay } from './SeasonDay';
import { getLastDay, getReopeningDay } from './yearAhead';

// All days are "yyyy-MM-dd".
type Props = {
  /** Keep it the same, or a choice draws the whole month again. */
  setCurrentDate(date: string): void;
  /** When the listing closes: the host then chooses the day on which it opens again. */
  startDate?: string;
  selectedDate?: string;
  /** Of the listing, whose days they are. */
  timeZone?: Zone;
};

/** Has a host choose a day of the coming year, each in the colour of its season. */
export function SeasonDateSelectorConfigurable({ setCurrentDate, startDate, selectedDate, timeZone }: Props) {
  const today = useToday(timeZone);
  const reopening = getReopeningDay(today);
  const first = startDate ?? today;
  const last = getLastDay(today);

  // Most spaces open again on the same day, if they aren't to close only after it.
  const proposal = startDate && startDate <= reopening ? reopening : undefined;
  const [month, setMonth] = useState(() => parseISO(selectedDate ?? proposal ?? first));
  const propose = useEffectEvent(() => {
    if (proposal) setCurrentDate(proposal);
  });
  useEffect(() => propose(), []);

  const from = startDate ?? selectedDate;
  const to = selectedDate ?? startDate;
  const isChosen = (date: string) => !!from && !!to && from <= date && date <= to;

  const shown = toDayText(month).slice(0, 7);

  return (
    <View style={styles.selector}>
      <Text role="heading" preset="title-3" weight="bold">
        {startDate ? 'Select your re-open date' : "Select the date you'll go off-season"}
      </Text>
      <View>
        <MonthHeading
          title={writeDay(month, 'Jul 2024')}
          onTurn={(by) => setMonth(addMonths(month, by))}
          isFirst={shown <= first.slice(0, 7)}
          isLast={shown >= last.slice(0, 7)}
        />
        <Weekdays />
        <MonthGrid
          month={month}
          renderDay={({ dateString }) => (
            <SeasonDay
              date={dateString}
              isSelected={isChosen(dateString)}
              disabled={dateString < first || dateString > last}
              onPress={setCurrentDate}
            />
          )}
        />
      </View>
      {selectedDate ? <PickedDayCard startDate={startDate} selectedDate={selectedDate} /> : <LegendCard />}
    </View>
  );
}

const styles = StyleSheet.create({ selector: { gap: presets[3], paddingVertical: presets[2] } });
