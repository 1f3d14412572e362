import { isValid, parse } from 'date-fns';
import { Days } from '@/core/enums/availability';
import type { SetGeneralListingAvailabilityInput } from '@/core/graphql/generated';
import { findField, type hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { formatHourToTimeString } from '@/domain/listing-availability/serverHours';
import { parseRangeDefault } from '@/domain/listing-settings/controls/drop-downs/pairs';
import { readList } from '@/domain/listing-settings/controls/readList';

type State = ReturnType<typeof hostSettingsStore.getState>;
type Settings = Pick<State, 'lookupSettingByField' | 'seasonEnd' | 'seasonStart'>;

/**
 * Turns the answers of the availability form into the server's input. Throws if the season contains a day that doesn't
 * exist this year.
 */
export function describeAvailability(
  settings: Settings,
): Omit<SetGeneralListingAvailabilityInput, 'listingId'> {
  const hours = parseRangeDefault(settings.lookupSettingByField('v2_booking_duration')?.toString());
  return {
    availableDays: readDays(settings),
    ...(hours && {
      availableFrom: formatHourToTimeString(hours[0]),
      availableTo: formatHourToTimeString(hours[1]),
    }),
    ...readSeason(settings),
  };
}

function readDays({ lookupSettingByField }: Settings) {
  const week = Object.values(Days);
  if (lookupSettingByField('v2_booking_days') !== 'Some days') return week;
  const blocked = readList(lookupSettingByField('v2_pool_blocked_days')).map((day) => day.toUpperCase());
  return week.filter((day) => !blocked.includes(day));
}

/** Whether the host has just chosen a season without dates. Saved so, the space would stay open all year. */
export const lacksSeason = ({
  lookup,
  lookupSettingByField,
  seasonStart,
  seasonEnd,
}: Pick<State, 'lookup'> & Settings) =>
  lookupSettingByField('v2_pool_open') === 'Seasonally' &&
  findField(lookup, 'v2_pool_open')?.value !== 'Seasonally' &&
  !(seasonStart && seasonEnd);

/** Returns nothing if the answer or the dates aren't known, so that the stored season stays. */
function readSeason({ lookupSettingByField, seasonStart, seasonEnd }: Settings) {
  const opening = lookupSettingByField('v2_pool_open');
  if (opening && opening !== 'Seasonally') return { seasonStart: null, seasonEnd: null };
  if (!opening || !seasonStart || !seasonEnd) return {};
  return {
    seasonStart: convertSeasonStringToISO(seasonStart),
    seasonEnd: convertSeasonStringToISO(seasonEnd),
  };
}

/** Reads "April 15" as midnight of that day in this year, in the phone's time zone. */
function convertSeasonStringToISO(text: string) {
  const today = new Date();
  const day = parse(`${text} ${today.getFullYear()}`, 'MMMM d yyyy', today);
  if (!isValid(day)) throw new Error(`There is no ${text} this year.`);
  return day.toISOString();
}
