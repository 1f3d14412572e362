/*
 * Turns a listing's numeric status into the words and the color that a screen shows for it, by
 * looking it up in a fixed table.
 */
import { colors } from 'korvane';

type StatusLabel = { readonly status: string; readonly color: string };

const LABELS: Record<number, StatusLabel> = {
  0: { status: 'Pending Inspection', color: colors['yellow-800'] },
  1: { status: 'Active', color: colors['accent-500'] },
  2: { status: 'Incomplete', color: colors['text-danger'] },
  3: { status: 'Unlisted', color: colors['text-danger'] },
  4: { status: 'Pending Approval', color: colors['yellow-800'] },
  5: { status: 'Active', color: colors['accent-500'] },
  6: { status: 'Pending Approval', color: colors['yellow-800'] },
  8: { status: 'Paused', color: colors['dark-gray'] },
};

/**
 * Stands in for a missing status and for a number without an entry, such as 7, so callers can read
 * `status` and `color` without a check.
 */
const NO_LABEL: StatusLabel = { status: '', color: '' };

/**
 * Null and undefined become -1, which has no entry either.
 */
export const getUserFriendlyListingStatus = (status: number | null | undefined) =>
  LABELS[status ?? -1] ?? NO_LABEL;
