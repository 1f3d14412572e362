import { millisecondsInDay } from 'date-fns/constants';
import { type TimeText, toInstant } from '@/components/utils/time/readTime';
import { toDayInZone } from '@/components/utils/time/serverTimes';
import type { Zone } from '@/components/utils/time/zones';

/** Off seasons begin and end at midnight UTC, wherever the listing is. A new listing opens by its own clocks. */
export const isUtcMidnight = (instant: TimeText) => toInstant(instant) % millisecondsInDay === 0;

/** The day that an instant of a listing's pause stands for: "yyyy-MM-dd". */
export const dayOfInstant = (instant: TimeText, timeZone: Zone) =>
  toDayInZone(instant, isUtcMidnight(instant) ? 'UTC' : timeZone) || undefined;
