import { Days } from '@/core/enums/availability';
import type { PassType } from '@/core/enums/passes';

/** The types that a host sets up step by step. */
export type TypedPassType = Extract<PassType, 'EARLY_BIRD' | 'WEEKDAY' | 'ALL_ACCESS'>;

export type PassDefaults = {
  daysSelectionCopy: string;
  daysNotAllowed: Days[];
  requiredDays: Days[];
  /** Chosen at first, along with the required ones. */
  defaultDays: Days[];
  minDaysRequired: number;
  /** Decimal hours of the day. */
  minAvailableTime: number;
  maxAvailableTime: number;
  minSelectedAvailableHours: number;
  defaultMaxGuests: number;
  maxPriceValue: number;
  maxNoteLength: number;
};

const { FRIDAY, SATURDAY, SUNDAY, ...monToThu } = Days;
const MON_TO_THU = Object.values(monToThu);
const ALL_DAYS = Object.values(Days);

const LIMITS = { maxPriceValue: 2000, maxNoteLength: 200 };
const FIXED_DAYS = {
  daysSelectionCopy: 'These are the days that the pass can be used',
  minAvailableTime: 5.5,
  maxAvailableTime: 23.5,
  minSelectedAvailableHours: 6,
  ...LIMITS,
};

/** What a host's new pass of a type starts with, and what they may choose. */
export const passesDefaults: Record<TypedPassType, PassDefaults> = {
  EARLY_BIRD: {
    daysSelectionCopy: 'Pick at least 5 available days',
    daysNotAllowed: [],
    requiredDays: [],
    defaultDays: ALL_DAYS,
    minDaysRequired: 5,
    minAvailableTime: 5,
    maxAvailableTime: 12,
    minSelectedAvailableHours: 4,
    defaultMaxGuests: 5,
    ...LIMITS,
  },
  WEEKDAY: {
    ...FIXED_DAYS,
    daysNotAllowed: [SATURDAY, SUNDAY],
    requiredDays: MON_TO_THU,
    defaultDays: [FRIDAY],
    minDaysRequired: 4,
    defaultMaxGuests: 5,
  },
  ALL_ACCESS: {
    ...FIXED_DAYS,
    daysNotAllowed: [],
    requiredDays: ALL_DAYS,
    defaultDays: [],
    minDaysRequired: 7,
    defaultMaxGuests: 10,
  },
};
