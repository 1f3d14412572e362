/*
 * Shows the two availability pickers and the month sheet as live exhibits. Pickers mounts one of
 * the two over the same demo listing, while Month keeps the chosen day in state and feeds it back
 * to its sheet. Both are hoisted function declarations, so the exhibit list can refer to them
 * before they appear.
 */
import { addDays } from 'date-fns/addDays';
import { useRef, useState } from 'react';
import { Button, type SheetHandle, ToggleButtons } from '@/components';
import { toDayText } from '@/components/utils/time/serverTimes';
import { AvailabilitySelector } from '@/domain/date-time/AvailabilitySelector';
import { DateSelectionSheet } from '@/domain/date-time/days/DateSelectionSheet';
import { ExperimentalAvailabilitySelector } from '@/domain/date-time/ExperimentalAvailabilitySelector';
import { NO_LIMITS } from '@/domain/date-time/PickerListing';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';

export const dayPickers: Exhibit[] = [
  {
    name: 'AvailabilitySelector',
    from: '@/domain/date-time/AvailabilitySelector',
    use: "A listing's free days and hours. ExperimentalAvailabilitySelector asks for the length first.",
    Demo: Pickers,
  },
  {
    name: 'DateSelectionSheet',
    from: '@/domain/date-time/days/DateSelectionSheet',
    use: 'One month to choose a day from, in a sheet or in its place on the screen.',
    Demo: Month,
  },
];

/**
 * The demo's own values come after NO_LIMITS so that they win over its fields.
 */
const DEMO_POOL = {
  ...NO_LIMITS,
  id: '1',
  time_zone: 'America/Los_Angeles',
  availability_window: 90,
  min_booking_length: 1,
};

/** One at a time: open pickers share a store, and only the last one opened is drawn. */
function Pickers() {
  const [index, setIndex] = useState(0);
  // A new index changes the component type, so React unmounts the old picker and mounts the other
  // with fresh state.
  const Picker = index ? ExperimentalAvailabilitySelector : AvailabilitySelector;
  return (
    <>
      <ToggleButtons
        accessibilityLabel="Picker"
        firstText="Regular"
        secondText="Experimental"
        selected={index}
        onPress={(next) => () => setIndex(next)}
      />
      <Picker listing={DEMO_POOL} />
    </>
  );
}

function Month() {
  const sheet = useRef<SheetHandle>(null);
  // Starts three days ahead: 30 June gives 3 July, so the mark can fall in the next month. The
  // initializer runs once. Later days come from onDayPress, and the same text serves as button
  // label, initial date and key in markedDates.
  const [day, setDay] = useState(() => toDayText(addDays(new Date(), 3)));
  return (
    <>
      <Button text={day} onPress={() => sheet.current?.present()} />
      <DateSelectionSheet
        isModal
        forwardRef={sheet}
        initialDate={day}
        markedDates={{ [day]: { selected: true } }}
        onDayPress={setDay}
      />
    </>
  );
}
