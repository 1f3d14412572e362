/*
 * Gathers what the day panel shows and does. Whether it is open and which days are chosen come
 * from the machine, the active tab from the screen's provider. Today follows the device's zone, so
 * the same date can turn from "Tomorrow" into "Today".
 */
import { shallowEqual, useSelector } from '@xstate/react';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectDayActive } from '@/screens/App/find-a-space/findASpaceSelectors';
import { getDateString } from './dayTexts';
import { selectSearchDays } from './searchDays';

/** The older generation's calendar is a sheet, the newer's a tab. */
export function useDayPanel(generation: SearchGeneration) {
  const { interpreter, calendarRef, dayPanelActiveTab, setDayPanelActiveTab } = useFindASpace();
  const dayActive = useSelector(interpreter, selectDayActive);
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  const today = useToday(DEVICE_ZONE);
  const hasTabs = generation === 'v2';

  return {
    dayActive,
    dateString: getDateString(days, today),
    hasTabs,
    activeTab: dayPanelActiveTab,
    setActiveTab: setDayPanelActiveTab,
    // Works as a toggle: the machine closes the day panel if it is already open.
    onPress: () => interpreter.send({ type: 'select day' }),
    // While the ref is empty, there is no sheet to present and nothing happens.
    openCalendar: () => (hasTabs ? setDayPanelActiveTab('dates') : calendarRef.current?.present()),
  };
}
