import type { Listing } from '../data/Listing';

interface Season {
  open_from: string;
  open_to: string;
  peak_demand_message?: string;
}

/** By state. A place without a row of its own has the summer of the temperate north. */
const SUMMERS: Partial<Record<string, Season>> = {
  CA: {
    open_from: 'March 15',
    open_to: 'November 15',
    peak_demand_message:
      'Near you, guests book pools most from May to September. March and November are quieter, but the sun is often out.',
  },
  ON: {
    open_from: 'May 20',
    open_to: 'September 15',
    peak_demand_message:
      'Summers are short near you, and July and August fill up first. Open a few weeks earlier to catch the first warm days.',
  },
  NSW: { open_from: 'October 1', open_to: 'April 15' },
};
const TEMPERATE: Season = { open_from: 'April 15', open_to: 'September 15' };
const COLD: Season = { open_from: 'October 1', open_to: 'April 30' };

/** When spaces like this one are mostly open. */
export const usualSeason = ({ type, address }: Listing): Season =>
  type === 'nivlo' && address.country !== 'AU' ? COLD : (SUMMERS[address.state] ?? TEMPERATE);
