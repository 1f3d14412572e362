/*
 * Finds the tier for monthly hours, and its description.
 */
import { findHoursTier } from 'korvane';

export const swimsPerWeekObject = findHoursTier;

export const swimsPerWeekLabel = (hoursPerMonth: number | null | undefined) =>
  findHoursTier(hoursPerMonth)?.description ?? '';
