import { TimeFilter } from 'korvane';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { TimeRangeFilter } from './TimeRangeFilter';
import { timeFilterSliderMax, timeFilterSliderMin } from './timeFilterModel';
import { useTimeFilterPanel } from './useTimeFilterPanel';

export function TimePanel({ generation }: { generation: SearchGeneration }) {
  const { panelRef, timeActive, day, value, onPress, onChange, headerValue } = useTimeFilterPanel(generation);

  return (
    <SearchPanel
      open={timeActive}
      onPress={onPress}
      question="What time works best?"
      label="What time?"
      value={headerValue}
      placeholder="Anytime"
      panelRef={panelRef}
    >
      {generation === 'v1' ? (
        <TimeRangeFilter value={value} onChange={onChange} day={day} />
      ) : (
        <TimeFilter
          layoutVariant="mobile"
          value={value}
          onChange={onChange}
          specificTimeSliderMin={timeFilterSliderMin}
          specificTimeSliderMax={timeFilterSliderMax}
          testID="find-a-space-time-filter"
        />
      )}
    </SearchPanel>
  );
}
