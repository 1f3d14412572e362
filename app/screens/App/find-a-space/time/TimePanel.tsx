import { shallowEqual, useSelector } from '@xstate/react';
import { TimeFilter, timeFilter } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CollapsiblePanelHandle } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { ANY_TIME, getLastDay, isOver } from '@/domain/search/searchDates';
import { haptics } from '@/platform/haptics';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';
import {
  selectLastDay,
  selectSearchedTime,
  selectSearchParams,
  selectSuggestedTime,
  selectTime,
  selectTimeActive,
} from '@/screens/App/find-a-space/findASpaceSelectors';
import { useIsForPools } from '@/screens/App/find-a-space/useIsForPools';
import { suggestTime } from './suggestTime';
import { TimeRangeFilter } from './TimeRangeFilter';
import {
  formatTimeFilterHeaderValue,
  freeRangeToMachineInput,
  hasTimeRange,
  isTimeFilterSliderUpdate,
  machineInputToTimeFilterValue,
  type TimeInput,
  type TimeRangeValue,
  timeFilterSliderMax,
  timeFilterSliderMin,
  timeFilterValueToMachineInput,
} from './timeFilterModel';

export function TimePanel({ generation }: { generation: SearchGeneration }) {
  const { panelRef, timeActive, suggestHours, value, onPress, onChange, headerValue } =
    useTimeFilterPanel(generation);
  const isForPools = useIsForPools();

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
        <TimeRangeFilter value={value} onChange={onChange} suggestHours={suggestHours} />
      ) : (
        <TimeFilter
          layoutVariant="mobile"
          value={value}
          onChange={onChange}
          specificTimeSliderMin={timeFilterSliderMin}
          specificTimeSliderMax={timeFilterSliderMax}
          hoursTitle={isForPools ? undefined : timeFilter.flexible.bookingHoursTitle}
          testID="find-a-space-time-filter"
        />
      )}
    </SearchPanel>
  );
}

const SEND_MS = 250;
const ECHO_MS = 300;

const GENERATIONS = {
  v1: { toInput: freeRangeToMachineInput, suggestsWithoutDay: true },
  v2: { toInput: timeFilterValueToMachineInput, suggestsWithoutDay: false },
};

/** The time that is being chosen, and its way into the search. */
function useTimeFilterPanel(generation: SearchGeneration) {
  const { toInput, suggestsWithoutDay } = GENERATIONS[generation];
  const { interpreter } = useFindASpace();
  const timeActive = useSelector(interpreter, selectTimeActive);
  const time = useSelector(interpreter, selectTime, shallowEqual);
  const day = useSelector(interpreter, selectLastDay);
  const suggestedTime = useSelector(interpreter, selectSuggestedTime);
  const panelRef = useRef<CollapsiblePanelHandle>(null);
  const lastSlide = useRef(0);

  const readInput = () => selectSearchParams(interpreter.getSnapshot());
  const suggestHours = () => suggestTime(getLastDay(readInput()), readInput().longitude);

  function readSearch(): TimeRangeValue {
    const search = readInput();
    const suggests = !hasTimeRange(search) && (getLastDay(search) || suggestsWithoutDay);
    if (suggests) return suggestHours();

    const searched = machineInputToTimeFilterValue(search);
    if (generation === 'v1' || searched.mode === 'specific') return searched;
    // The newer control keeps the hours of a specific booking there: a whole part of the day would be a long one.
    const { checkInMinutes, checkOutMinutes } = suggestHours();
    return { ...searched, checkInMinutes, checkOutMinutes };
  }
  const [value, setValue] = useState(readSearch);

  const send = (hours: TimeInput, suggested?: string) =>
    interpreter.send({ type: 'update', meta: 'time', data: { ...hours, suggestedTime: suggested } });
  const sendLater = useDebouncedCall((next: TimeRangeValue) => send(toInput(next)), SEND_MS);

  /** Shows these hours, and searches for them unless nobody could come then any more. */
  function suggest(next: TimeRangeValue) {
    setValue(next);
    const hours = isOver({ ...readInput(), ...toInput(next) }) ? ANY_TIME : toInput(next);
    if (!shallowEqual(hours, time)) send(hours, formatTimeFilterHeaderValue(hours));
  }

  function onChange(next: TimeRangeValue) {
    if (isTimeFilterSliderUpdate(value, next)) lastSlide.current = Date.now();
    haptics.trigger('impactLight', TIC_OPTIONS);
    setValue(next);
    sendLater(next);
  }

  // What this panel has sent itself is ignored: it would move a thumb that is held, and empty the hidden
  // mode.
  const followSearch = useEffectEvent(() => {
    const isOwnEcho = Date.now() - lastSlide.current < ECHO_MS || shallowEqual(toInput(value), time);
    if (!isOwnEcho) setValue(readSearch());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the search's time changes
  useEffect(() => followSearch(), [time]);

  const isSuggested = hasTimeRange(time) && formatTimeFilterHeaderValue(time) === suggestedTime;

  // Only on opening: a search whose time has just been cleared stays without one.
  const sendShownTime = useEffectEvent(() => {
    if (!hasTimeRange(time)) suggest(readSearch());
    // At a new place, or by now.
    else if (isSuggested && isOver(readInput())) suggest(suggestHours());
  });
  useEffect(() => {
    if (timeActive) sendShownTime();
  }, [timeActive]);

  // Another day keeps the hours that the guest has set, unless they are over: nothing would be found.
  const lastDay = useRef(day);
  const followDay = useEffectEvent(() => {
    if (day === lastDay.current) return;
    lastDay.current = day;
    if (isSuggested || (hasTimeRange(time) && isOver(readInput()))) suggest(suggestHours());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the search's day changes
  useEffect(() => followDay(), [day]);

  const startOver = useEffectEvent(() => {
    // The hours that come back belong to the day that comes back.
    lastDay.current = getLastDay(readInput());
    sendLater.cancel();
    lastSlide.current = 0;
    setValue(readSearch());
  });
  useEffect(() => {
    const resets = interpreter.on('reset', () => startOver());
    return () => resets.unsubscribe();
  }, [interpreter]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the modes differ in height
  useEffect(() => panelRef.current?.resize(), [value.mode]);

  return {
    panelRef,
    timeActive,
    suggestHours,
    value,
    onPress: () => interpreter.send({ type: 'select time' }),
    onChange,
    headerValue: useSelector(interpreter, selectSearchedTime),
  };
}
