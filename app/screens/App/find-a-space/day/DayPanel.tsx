/*
 * Wraps the choice of a day in a collapsible panel, with the chosen days as its value. The hook
 * decides from the generation whether there are tabs, and holds the active one. With tabs, "dates"
 * shows the calendar in place; in all other cases the cards are shown, and their calendar card
 * calls the hook's openCalendar.
 */
import { presets, SliderToggle } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { useIsForPools } from '@/screens/App/find-a-space/useIsForPools';
import { DateSelector } from './DateSelector';
import { InlineDatesCalendar } from './InlineDatesCalendar';
import { useDayPanel } from './useDayPanel';

const TABS = [
  { label: 'Spontaneous', value: 'spontaneous' },
  { label: 'Dates', value: 'dates' },
] as const;

/**
 * The calendar and the cards replace each other, so leaving the "dates" tab unmounts the calendar.
 * Its month and pill are lost then and are derived from the search again on return.
 */
export function DayPanel({ generation }: { generation: SearchGeneration }) {
  const { dayActive, dateString, hasTabs, activeTab, setActiveTab, onPress, openCalendar } =
    useDayPanel(generation);
  const isForPools = useIsForPools();

  return (
    <SearchPanel
      open={dayActive}
      onPress={onPress}
      question={hasTabs && isForPools ? 'When do you want to swim?' : 'When would you like to book?'}
      label="When?"
      value={dateString}
      placeholder="Any day"
    >
      <View style={styles.body}>
        {hasTabs && (
          <SliderToggle
            options={TABS}
            selectedValue={activeTab}
            onValueChange={setActiveTab}
            accessibilityLabel="Ways to choose a day"
          />
        )}
        {hasTabs && activeTab === 'dates' ? (
          <InlineDatesCalendar />
        ) : (
          <DateSelector collapsed={!dayActive} onCalendarPress={openCalendar} />
        )}
      </View>
    </SearchPanel>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[3] },
});
