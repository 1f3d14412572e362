import { addMonths } from 'date-fns/addMonths';
import { min } from 'date-fns/min';
import { parseISO } from 'date-fns/parseISO';
import type { Zone } from '@/components/utils/time/zones';
import type { ListingTypeName } from '@/core/enums/listing';
import { dayOfInstant } from '@/domain/listing-availability/dayOfInstant';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';

/** Two local days. */
type PauseWindow = { start: Date; end: Date };

export type PausedListing = {
  /** Instants that stand for days in UTC, the same ones on every phone. */
  pause_start?: string | null;
  pause_end?: string | null;
  listingType?: { name: ListingTypeName } | null;
  time_zone?: Zone;
};

const MAX_MONTHS = 12;

export const lastPauseDay = (today: Date) => addMonths(today, MAX_MONTHS);

function readDay(instant?: string | null) {
  const day = dayOfInstant(instant);
  return day ? parseISO(day) : undefined;
}

/** The pause that the listing has. Where it has none, four weeks from now. */
export function firstWindow(today: Date, listing?: PausedListing | null): PauseWindow {
  const { startDate, endDate } = settingsConstants.defaultDates;
  return {
    start: readDay(listing?.pause_start) ?? startDate,
    end: readDay(listing?.pause_end) ?? min([endDate, lastPauseDay(today)]),
  };
}
