export const MINUTES_A_DAY = 1440;

export type TimeTolerance = 'exact' | '1_hour' | '2_hours' | '3_hours';
export type TimeWindow = 'morning' | 'afternoon' | 'evening';
export type TimeFilterLayout = 'desktop' | 'mobile';

/** The fields of the mode that is not shown stay as they were. */
export type TimeFilterValue = {
  mode: 'specific' | 'flexible';
  /** After midnight. */
  checkInMinutes: number;
  checkOutMinutes: number;
  /** How far a specific start may move, either way. */
  tolerance: TimeTolerance;
  /** The length of a flexible booking. */
  hours: number;
  /** When a flexible booking starts; null is any time. */
  timeWindow: TimeWindow | null;
};

export const DEFAULT_TIME_FILTER_VALUE: TimeFilterValue = {
  mode: 'specific',
  checkInMinutes: 720,
  checkOutMinutes: 960,
  tolerance: 'exact',
  hours: 2,
  timeWindow: null,
};
