import { shallowEqual, useSelector } from '@xstate/react';
import { presets, SliderToggle } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { timing } from '@/components';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import { selectDayActive } from '@/screens/App/find-a-space/findASpaceSelectors';
import { DateSelector } from './DateSelector';
import { getDateString } from './dayTexts';
import { InlineDatesCalendar } from './InlineDatesCalendar';
import { selectSearchDays } from './searchDays';
import { useToday } from './useToday';

const TABS = [
  { label: 'Spontaneous', value: 'spontaneous' },
  { label: 'Dates', value: 'dates' },
] as const;

const ABOVE = presets[2];

/** The older generation's calendar is a sheet, the newer's a tab. */
export function DayPanel({ generation }: { generation: SearchGeneration }) {
  const { interpreter, calendarRef, scrollViewRef, dayPanelActiveTab, setDayPanelActiveTab } =
    useFindASpace();
  const isOpen = useSelector(interpreter, selectDayActive);
  const days = useSelector(interpreter, selectSearchDays, shallowEqual);
  const today = useToday();
  const hasTabs = generation === 'v2';
  const top = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the tabs differ in height
  useEffect(() => {
    if (!hasTabs || !isOpen) return;
    // Until then the panel above is still closing, which moves this one.
    const timer = setTimeout(
      () => scrollViewRef.current?.scrollToPosition(0, top.current - ABOVE),
      timing.quick + 50,
    );
    return () => clearTimeout(timer);
  }, [hasTabs, isOpen, dayPanelActiveTab, scrollViewRef]);

  return (
    <View
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <SearchPanel
        open={isOpen}
        onPress={() => interpreter.send({ type: 'select day' })}
        question={hasTabs ? 'When do you want to swim?' : 'When would you like to book?'}
        label="When?"
        value={getDateString(days, today)}
        placeholder="Any day"
      >
        <View style={styles.body}>
          {hasTabs && (
            <SliderToggle
              options={TABS}
              selectedValue={dayPanelActiveTab}
              onValueChange={setDayPanelActiveTab}
              accessibilityLabel="Ways to choose a day"
            />
          )}
          {hasTabs && dayPanelActiveTab === 'dates' ? (
            <InlineDatesCalendar />
          ) : (
            <DateSelector
              collapsed={!isOpen}
              onCalendarPress={() =>
                hasTabs ? setDayPanelActiveTab('dates') : calendarRef.current?.present()
              }
            />
          )}
        </View>
      </SearchPanel>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3] },
});
