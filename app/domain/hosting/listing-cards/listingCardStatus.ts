/*
 * Turns a listing's status into a label and a colour token by looking it up in two tables. A
 * missing status counts as `Waitlisted` in both, so it reads "In Progress" in yellow.
 */
import type { ColorToken } from 'korvane';
import { ListingStatus } from '@/domain/listings/ListingStatus';

const {
  Live,
  Waitlisted,
  Deactivated,
  AwaitingApproval,
  CommercialLive,
  CommercialWaitlisted,
  Rejected,
  Paused,
} = ListingStatus;

const LABELS: Partial<Record<number, string>> = {
  [Live]: 'Active',
  [Waitlisted]: 'In Progress',
  [Deactivated]: 'Deactivated',
  [AwaitingApproval]: 'Awaiting approval',
  [CommercialLive]: 'Active',
  [CommercialWaitlisted]: 'Waitlisted',
  [Rejected]: 'Rejected',
  [Paused]: 'Paused',
};

const COLORS: Partial<Record<number, ColorToken>> = {
  [Live]: 'text-success',
  [CommercialLive]: 'text-success',
  [Waitlisted]: 'yellow-600',
  [AwaitingApproval]: 'yellow-600',
  [CommercialWaitlisted]: 'yellow-600',
};

type Status = number | null | undefined;

/**
 * Gives undefined for a status that has no label.
 */
export const getStatusLabel = (status: Status) => LABELS[status ?? Waitlisted];

/**
 * The second `??` catches statuses without a colour of their own, such as `Deactivated`.
 */
export const getIndicatorColor = (status: Status) => COLORS[status ?? Waitlisted] ?? 'text-secondary';
