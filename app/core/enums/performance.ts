/*
 * Supplies the categories and grades of the bookability score and the periods of the performance
 * overview.
 */
import { enumOf } from './enumOf';

export const BookabilityCategory = enumOf(
  'AVAILABILITY',
  'BOOKING_SUCCESS',
  'BRANDING',
  'LISTING_QUALITY',
  'PRICING',
);
export type BookabilityCategory = keyof typeof BookabilityCategory;

export const BookabilityScoreStatus = enumOf('AT_RISK', 'EXCELLENT', 'GOOD', 'GREAT', 'NEEDS_WORK');
export type BookabilityScoreStatus = keyof typeof BookabilityScoreStatus;

/**
 * 'YEAR' and 'DAYS_365' are separate periods, so code that picks one must tell them apart.
 */
export const PerformanceOverviewPeriod = enumOf('WEEK', 'MONTH', 'YEAR', 'DAYS_365', 'ALL_TIME');
export type PerformanceOverviewPeriod = keyof typeof PerformanceOverviewPeriod;
