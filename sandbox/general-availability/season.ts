import type { Availability, Listing } from '../data/Listing';

interface Season {
  /** MM-dd, both days included. */
  dates: NonNullable<Availability['season']>;
  demand?: string;
}

/** By state. A place without a row of its own has the summer of a temperate one. */
const SUMMERS: Partial<Record<string, Season>> = {
  CA: {
    dates: { from: '03-15', to: '11-15' },
    demand:
      'Near you, guests book most from May to September. March and November are quieter, but the sun is often out.',
  },
  ON: {
    dates: { from: '05-20', to: '09-15' },
    demand:
      'Summers are short near you, and July and August fill up first. Open a few weeks earlier to catch the first warm days.',
  },
  NSW: {
    dates: { from: '10-01', to: '04-15' },
    demand:
      'Near you, guests book most from December to February. October is quieter, but the sun is often out.',
  },
};
const TEMPERATE: Season = { dates: { from: '04-15', to: '09-15' } };
const TEMPERATE_IN_THE_SOUTH: Season = { dates: { from: '10-15', to: '03-31' } };
const COLD: Season = { dates: { from: '10-01', to: '04-30' } };
const COLD_IN_THE_SOUTH: Season = { dates: { from: '04-01', to: '10-31' } };

/** When spaces like this one are mostly open. */
export function usualSeason({ type, address }: Listing): Season {
  const isInTheSouth = address.country === 'AU' || address.country === 'NZ';
  if (type === 'nivlo') return isInTheSouth ? COLD_IN_THE_SOUTH : COLD;
  return SUMMERS[address.state] ?? (isInTheSouth ? TEMPERATE_IN_THE_SOUTH : TEMPERATE);
}

/** "April 15" */
const inWords = (date: string) =>
  new Date(`2000-${date}T00:00:00Z`).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    timeZone: 'UTC',
  });

/** The host's own season, where they have chosen one: the app sends back what it is given here. */
export function describeSeason(listing: Listing) {
  const { dates, demand } = usualSeason(listing);
  const { from, to } = listing.availability.season ?? dates;
  return { open_from: inWords(from), open_to: inWords(to), peak_demand_message: demand };
}
