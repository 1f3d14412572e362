import { Localization } from '@/core/localization/Localization';
import type { Season } from './seasonDetails';

type Beginnings = [day: string, season: Season][];

const SOUTHERN: Beginnings = [
  ['01-01', 'peak'],
  ['03-16', 'off-peak-post'],
  ['05-01', 'off-season'],
  ['10-01', 'off-peak-pre'],
  ['12-01', 'peak'],
];

/** The first day (MM-dd) of each season. */
const BEGINNINGS: Record<'AU' | 'NZ' | 'default', Beginnings> = {
  AU: SOUTHERN,
  NZ: SOUTHERN,
  default: [
    ['01-01', 'off-season'],
    ['04-01', 'off-peak-pre'],
    ['05-23', 'peak'],
    ['09-02', 'off-peak-post'],
    ['10-01', 'off-season'],
  ],
};

/** The season of a day ("yyyy-MM-dd") in the app's region. */
export function getSeason(date: string): Season {
  const beginnings = Localization().parseForRegion(BEGINNINGS);
  return beginnings.findLast(([day]) => day <= date.slice(5))?.[1] ?? 'off-season';
}
