import { timeFilter } from '../../copy/filters/timeFilter';

const { toggle, specific, flexible } = timeFilter;

export const MODE_OPTIONS = [
  { value: 'specific', label: toggle.specific },
  { value: 'flexible', label: toggle.flexible },
] as const;

export const TOLERANCE_OPTIONS = [
  { value: 'exact', label: specific.tolerance.exact },
  { value: '1_hour', label: specific.tolerance.oneHour },
  { value: '2_hours', label: specific.tolerance.twoHours },
  { value: '3_hours', label: specific.tolerance.threeHours },
] as const;

export const WINDOW_OPTIONS = [
  { id: 'morning', iconName: 'cloud-sun', ...flexible.windows.morning },
  { id: 'afternoon', iconName: 'sun3', ...flexible.windows.afternoon },
  { id: 'evening', iconName: 'sun-horizon', ...flexible.windows.evening },
] as const;
