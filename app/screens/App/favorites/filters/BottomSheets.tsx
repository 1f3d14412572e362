import { useEffect, useRef } from 'react';
import { CalendarSheet, type SheetHandle } from '@/components';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';

const NO_DAYS: string[] = [];

/** The date panel opens the calendar through the store. */
export function BottomSheets() {
  const calendar = useRef<SheetHandle>(null);
  const { setCalendarRef, setSelectedDate, setSelectedDateOffset } = useFindSpaceStore.getState();

  useEffect(() => setCalendarRef(calendar), [setCalendarRef]);

  return (
    <CalendarSheet
      forwardRef={calendar}
      selectedDays={NO_DAYS}
      // A list is narrowed to one day: a range around it would promise more.
      isPill={false}
      backdropBehavior="close"
      dayPress={({ dateString }, option) => {
        setSelectedDate(dateString);
        setSelectedDateOffset(option);
        calendar.current?.dismiss();
      }}
    />
  );
}
