import type { Weekday } from '../data/Listing';
import { ANY_DAY, typedPasses, WEEKDAYS_ONLY } from './passKinds';

export type TypedPassType = keyof typeof typedPasses;

interface Limits {
  required: Weekday[];
  barred: Weekday[];
  leastDays: number;
  /** In decimal hours, like `latest`. */
  earliest: number;
  latest: number;
  /** A day. */
  leastHours: number;
}

const wholeDay = { earliest: 5.5, latest: 23.5, leastHours: 6 };

/** What a host may choose. The app offers the same, and the last word is here. */
export const limitsOf: Record<TypedPassType, Limits> = {
  EARLY_BIRD: { required: [], barred: [], leastDays: 5, earliest: 5, latest: 12, leastHours: 4 },
  WEEKDAY: { ...wholeDay, required: WEEKDAYS_ONLY, barred: [6, 7], leastDays: 4 },
  ALL_ACCESS: { ...wholeDay, required: ANY_DAY, barred: [], leastDays: 7 },
};

export const isTyped = (type: string): type is TypedPassType => Object.hasOwn(typedPasses, type);
