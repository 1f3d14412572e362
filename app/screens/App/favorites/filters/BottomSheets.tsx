import { useEffect, useRef } from 'react';
import { CalendarSheet, type SheetHandle } from '@/components';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';

/** The date panel opens the calendar through the store. */
export function BottomSheets() {
  const calendar = useRef<SheetHandle>(null);
  const selectedDate = useFindSpaceStore((state) => state.selectedDate);
  const { setCalendarRef, setSelectedDate, setSelectedDateOffset } = useFindSpaceStore.getState();

  useEffect(() => setCalendarRef(calendar), [setCalendarRef]);

  return (
    <CalendarSheet
      forwardRef={calendar}
      // Without them it goes on marking its last press, also after "Clear".
      selectedDays={selectedDate ? [selectedDate] : []}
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
