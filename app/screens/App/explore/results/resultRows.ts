/*
 * Turns listings and a loading flag into the rows of the results list, with one waitlist row
 * whenever there are listings.
 */
import { DEFAULT_EXIT_POINT, DEFAULT_INSERT_POINT } from '@/domain/search/categoriesConstants';
import type { SearchPool } from '@/domain/search/SearchPool';

/** `position` counts the listings alone, from 0. */
export type ResultRow =
  | { kind: 'listing'; id: string; listing: SearchPool; position: number }
  | { kind: 'waitlist' | 'placeholder'; id: string };

const PLACEHOLDERS: ResultRow[] = ['0', '1', '2'].map((id) => ({
  kind: 'placeholder',
  id: `placeholder-${id}`,
}));
const WAITLIST: ResultRow = { kind: 'waitlist', id: 'waitlist' };

export function resultRows(listings: readonly SearchPool[], loading: boolean): ResultRow[] {
  if (listings.length === 0) return loading ? PLACEHOLDERS : [];
  const rows = listings.map(
    (listing, position): ResultRow => ({ kind: 'listing', id: listing.id, listing, position }),
  );
  // Below the exit point the waitlist goes last; from there on it has a fixed index, so further
  // pages no longer move it.
  rows.splice(rows.length >= DEFAULT_EXIT_POINT ? DEFAULT_INSERT_POINT + 1 : rows.length, 0, WAITLIST);
  return rows;
}
