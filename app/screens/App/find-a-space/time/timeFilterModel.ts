/*
 * Turns the control's value into the search's time fields and back, and words those fields for a
 * header. On the way out the mode decides whether a duration or a tolerance is sent; on the way
 * back a duration alone marks the flexible mode. The chosen window is not sent by name but
 * recognised again by its exact start and end.
 */
import {
  DEFAULT_TIME_FILTER_VALUE,
  type TimeFilterValue,
  type TimeTolerance,
  type TimeWindow,
} from 'korvane';
import { convertNumberToTimeString, convertTimeStringToNumber } from '@/components/utils/time/clockTimes';
import { TIME_BOUNDARIES } from '@/core/constants';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';

// Between the time control, which counts minutes after midnight, and the search, which holds "h:mm a" texts.

export type TimeInput = Pick<
  DynamicSearchInput,
  'start_time' | 'end_time' | 'flexibleDuration' | 'flexibleStartRangeHours'
>;

/** Where both modes share one slider, what the hidden one had waits in `other`. */
export type TimeRangeValue = TimeFilterValue & { other?: TimeFilterValue };

type Span = readonly [start: number, end: number];

export const timeFilterSliderMin = TIME_BOUNDARIES.min * 60;
export const timeFilterSliderMax = TIME_BOUNDARIES.max * 60;

/**
 * Changing an edge here means that a search holding the old times comes back without a window.
 */
const TIME_FILTER_WINDOWS: Record<TimeWindow, Span> = {
  morning: [480, 720],
  afternoon: [720, 1020],
  evening: [1020, timeFilterSliderMax],
};
const WINDOW_IDS = Object.keys(TIME_FILTER_WINDOWS) as TimeWindow[];

/** Each stands at its number of hours. */
const TOLERANCES: readonly TimeTolerance[] = ['exact', '1_hour', '2_hours', '3_hours'];

/**
 * A missing or empty text reads as noon, so a flexible search without times gets 720 for both
 * ends.
 */
export const timeStringToMinutes = (text?: string) =>
  text ? Math.round(convertTimeStringToNumber(text, { unit: 'minutes' })) : 720;

export const minutesToTimeString = (minutes: number) => convertNumberToTimeString(minutes / 60);

/**
 * Both ends must match: 480 to 720 is the morning, while 480 to 750 gives null.
 */
const inferTimeWindow = (checkIn: number, checkOut: number) =>
  WINDOW_IDS.find((id) => {
    const [start, end] = TIME_FILTER_WINDOWS[id];
    return start === checkIn && end === checkOut;
  }) ?? null;

/**
 * No window means the full length of the slider.
 */
const timeWindowToMinutes = (id: TimeWindow | null): Span =>
  id ? TIME_FILTER_WINDOWS[id] : [timeFilterSliderMin, timeFilterSliderMax];

const writeSpan = ([start, end]: Span) => ({
  start_time: minutesToTimeString(start),
  end_time: minutesToTimeString(end),
});

export const hasTimeRange = ({ start_time, end_time }: TimeInput) => !!(start_time && end_time);

export function machineInputToTimeFilterValue(input: TimeInput): TimeFilterValue {
  const { flexibleDuration, flexibleStartRangeHours = 0 } = input;
  const checkInMinutes = timeStringToMinutes(input.start_time);
  const checkOutMinutes = timeStringToMinutes(input.end_time);

  // Checked before the range, so a duration counts even where the times are missing; 0 counts as
  // no duration.
  if (flexibleDuration) {
    return {
      mode: 'flexible',
      checkInMinutes,
      checkOutMinutes,
      tolerance: 'exact',
      hours: flexibleDuration,
      timeWindow: inferTimeWindow(checkInMinutes, checkOutMinutes),
    };
  }
  // Half a range is dropped as a whole, since the missing end would otherwise pass for noon. The
  // copy keeps callers from sharing the default object.
  if (!hasTimeRange(input)) return { ...DEFAULT_TIME_FILTER_VALUE };
  return {
    ...DEFAULT_TIME_FILTER_VALUE,
    checkInMinutes,
    checkOutMinutes,
    tolerance: TOLERANCES[flexibleStartRangeHours] ?? 'exact',
  };
}

/** Always with all four fields, so that what the other mode had set is cleared. */
export function timeFilterValueToMachineInput(value: TimeFilterValue): TimeInput {
  // The minutes in the value are ignored here; only the window sets the range.
  if (value.mode === 'flexible') {
    return {
      ...writeSpan(timeWindowToMinutes(value.timeWindow)),
      flexibleDuration: value.hours,
      flexibleStartRangeHours: undefined,
    };
  }
  // The position in the list is the number of hours, so '2_hours' is sent as 2 and 'exact' as 0,
  // not as undefined.
  return {
    ...writeSpan([value.checkInMinutes, value.checkOutMinutes]),
    flexibleDuration: undefined,
    flexibleStartRangeHours: TOLERANCES.indexOf(value.tolerance),
  };
}

/** For a control whose flexible hours may lie within any range, not only in one of the windows. */
export const freeRangeToMachineInput = (value: TimeFilterValue): TimeInput => ({
  ...timeFilterValueToMachineInput(value),
  ...writeSpan([value.checkInMinutes, value.checkOutMinutes]),
});

/**
 * A duration without both times gives no header either.
 */
export function formatTimeFilterHeaderValue(input: TimeInput) {
  if (!hasTimeRange(input)) return undefined;
  const range = `${input.start_time} – ${input.end_time}`;
  return input.flexibleDuration ? `${input.flexibleDuration}hr within ${range}` : range;
}

/**
 * True only if an end of the range moved and nothing else changed, both times in the specific
 * mode; two equal values give false.
 */
export const isTimeFilterSliderUpdate = (previous: TimeFilterValue, next: TimeFilterValue) =>
  previous.mode === 'specific' &&
  next.mode === 'specific' &&
  previous.tolerance === next.tolerance &&
  previous.hours === next.hours &&
  previous.timeWindow === next.timeWindow &&
  (previous.checkInMinutes !== next.checkInMinutes || previous.checkOutMinutes !== next.checkOutMinutes);
