/*
 * Lets a host pick the day on which a promo code ends, and keeps the choice to itself until it is
 * saved. The row's value shows `expiry` from the props, while the heading, the marked day and the
 * calendar's opening month follow `pendingDay`. A press on a day changes `pendingDay` alone;
 * `save` then reports it to analytics and hands it to `onSave`.
 */
import { addDays, parseISO } from 'date-fns';
import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormCalendar } from '@/components/form/rows/FormCalendar';
import { useToday } from '@/components/utils/time/deviceClock';
import { toDayText } from '@/components/utils/time/serverTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { SegmentService } from '@/core/analytics/SegmentService';

type Props = {
  listingId: string;
  expiry: Date;
  minDaysAway: number;
  /** As "yyyy-MM-dd". */
  onSave(day: string): void;
};

export function ExpirationField({ listingId, expiry, minDaysAway, onSave }: Props) {
  // Read from `expiry` on the first render only, so a later `expiry` does not move a choice
  // already begun.
  const [pendingDay, setPendingDay] = useState(() => toDayText(expiry));
  // A negative `minDaysAway` counts as 0, so no day before today opens. With today July 2 and 3
  // days away, the first open day is July 5.
  const firstDay = addDays(parseISO(useToday(DEVICE_ZONE)), Math.max(0, minDaysAway));

  const save = () => {
    SegmentService.client?.hostSelectExpirationDate({ expireDate: pendingDay, listingId });
    onSave(pendingDay);
  };

  return (
    <FormCalendar
      label="Expiration"
      value={inWords(expiry)}
      showDivider
      customHeader={
        <View style={styles.heading}>
          <Text role="heading" preset="title-4" weight="bold">
            Set an expiration date
          </Text>
          <Text color="secondary" aria-live="polite">
            {inWords(parseISO(pendingDay))}
          </Text>
        </View>
      }
      initialCalendarDate={pendingDay}
      minDate={firstDay}
      markedDates={{ [pendingDay]: { selected: true } }}
      onDayPress={({ dateString }) => setPendingDay(dateString)}
      onSave={save}
    />
  );
}

const inWords = (date: Date) => `${writeDay(date, 'Thursday')} - ${writeDay(date, 'July 4, 2024')}`;

const styles = StyleSheet.create({ heading: { gap: presets[1] } });
