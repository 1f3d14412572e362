import type { ListingType } from '../data/Listing';

/** What a step says. "{space}" becomes "pool", "court", "boat" … */
export interface Words {
  title: string;
  subtitle?: string;
  /** What opens the assistant's tip, and the tip. */
  tip?: readonly [label: string, text: string];
  button?: string;
}

const SPACES: Partial<Record<ListingType, string>> = {
  basketballCourt: 'court',
  dockedBoat: 'boat',
  home: 'home',
  largeBackyard: 'yard',
  pcBackyard: 'yard',
  pickleball: 'court',
  pool: 'pool',
  tennisCourt: 'court',
};

export const spaceWord = (type: ListingType) => SPACES[type] ?? 'space';

export const fillIn = (text: string, space: string) => text.replaceAll('{space}', space);
