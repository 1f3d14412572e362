import { CalendarSheet } from '@/components';
import { applyDateSelection } from '@/screens/App/find-a-space/day/dateSelection';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';

const NO_DAYS: string[] = [];

export function DaySheet() {
  const { interpreter, calendarRef } = useFindASpace();

  return (
    <CalendarSheet
      forwardRef={calendarRef}
      selectedDays={NO_DAYS}
      backdropBehavior="close"
      dayPress={({ dateString }, option) => {
        applyDateSelection(interpreter, dateString, option);
        calendarRef.current?.dismiss();
      }}
    />
  );
}
