import { shallowEqual, useSelector } from '@xstate/react';
import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { timing } from '@/components';
import { useToday } from '@/components/utils/time/useToday';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectDayActive } from '@/screens/App/find-a-space/findASpaceSelectors';
import { getDateString } from './dayTexts';
import { selectSearchDays } from './searchDays';

const ABOVE = presets[2];

/** The older generation's calendar is a sheet, the newer's a tab. */
export function useDayPanel(generation: SearchGeneration) {
  const { interpreter, calendarRef, scrollViewRef, dayPanelActiveTab, setDayPanelActiveTab } =
    useFindASpace();
  const dayActive = useSelector(interpreter, selectDayActive);
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  const today = useToday();
  const hasTabs = generation === 'v2';
  const top = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the tabs differ in height
  useEffect(() => {
    if (!hasTabs || !dayActive) return;
    // Until then the panel above is still closing, which moves this one.
    const timer = setTimeout(
      () => scrollViewRef.current?.scrollToPosition(0, top.current - ABOVE),
      timing.quick + 50,
    );
    return () => clearTimeout(timer);
  }, [hasTabs, dayActive, dayPanelActiveTab, scrollViewRef]);

  return {
    dayActive,
    dateString: getDateString(days, today),
    hasTabs,
    activeTab: dayPanelActiveTab,
    setActiveTab: setDayPanelActiveTab,
    onContainerLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    },
    onPress: () => interpreter.send({ type: 'select day' }),
    openCalendar: () => (hasTabs ? setDayPanelActiveTab('dates') : calendarRef.current?.present()),
  };
}
