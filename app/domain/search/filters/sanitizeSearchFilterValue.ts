import type { SelectedFilterValue } from './SearchFilter';

/** A selected value as the texts that the server and analytics take. A toggle that is off has none. */
export function sanitizeSearchFilterValue(value: SelectedFilterValue): string[] {
  if (value == null || value === false) return [];
  return Array.isArray(value) ? value.map(String) : [String(value)];
}
