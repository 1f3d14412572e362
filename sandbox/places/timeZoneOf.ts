/*
 * Finds a time zone from a country and, if given, a state. The row that names the state wins, then
 * the zone of the country's first metro, and only then the country's first row.
 */
import type { Country } from '../data/countries';
import { metros } from '../data/tables/metros';

/** The zone in which most of each lives. The first of a country is for whatever isn't named. */
const ZONES: Record<Country, [timeZone: string, states: string][]> = {
  US: [
    ['America/New_York', 'CT DC DE FL GA IN KY MA MD ME MI NC NH NJ NY OH PA RI SC VA VT WV'],
    ['America/Chicago', 'AL AR IA IL KS LA MN MO MS ND NE OK SD TN TX WI'],
    ['America/Denver', 'CO ID MT NM UT WY'],
    ['America/Phoenix', 'AZ'],
    ['America/Los_Angeles', 'CA NV OR WA'],
    ['America/Anchorage', 'AK'],
    ['Pacific/Honolulu', 'HI'],
  ],
  CA: [
    ['America/Toronto', 'ON QC'],
    ['America/Halifax', 'NB NS'],
    ['America/St_Johns', 'NL'],
    ['America/Winnipeg', 'MB'],
    ['America/Regina', 'SK'],
    ['America/Edmonton', 'AB'],
    ['America/Vancouver', 'BC'],
  ],
  AU: [
    ['Australia/Sydney', 'ACT NSW'],
    ['Australia/Melbourne', 'VIC'],
    ['Australia/Hobart', 'TAS'],
    ['Australia/Brisbane', 'QLD'],
    ['Australia/Adelaide', 'SA'],
    ['Australia/Darwin', 'NT'],
    ['Australia/Perth', 'WA'],
  ],
  NZ: [['Pacific/Auckland', '']],
};

export function timeZoneOf({ country, state }: { country: Country; state?: string }): string {
  // Splitting compares whole codes. The country is chosen first, because WA is in Los Angeles time
  // in the US but in Perth time in Australia.
  const own = ZONES[country].find(([, states]) => !!state && states.split(' ').includes(state));
  const home = metros.find((metro) => metro.country === country)?.timeZone;
  // Each country has at least one row, so the last fallback is there for the type alone.
  return own?.[0] ?? home ?? ZONES[country][0]?.[0] ?? 'America/Los_Angeles';
}
