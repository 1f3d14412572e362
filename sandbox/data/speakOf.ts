import type { ListingType } from './Listing';

const NOUNS: Partial<Record<ListingType, string>> = {
  artStudio: 'studio',
  basketballCourt: 'court',
  dockedBoat: 'boat',
  home: 'home',
  homeGym: 'gym',
  kitchen: 'kitchen',
  largeBackyard: 'yard',
  musicStudio: 'studio',
  pcBackyard: 'yard',
  pickleball: 'court',
  pool: 'pool',
  privateLake: 'lake',
  roofDeck: 'deck',
  tennisCourt: 'court',
};

/** What a host calls such a space. */
export const nounOf = (type: ListingType) => NOUNS[type] ?? 'space';

/** "Your {space}" becomes "Your pool", "Your court" … */
export const speakOf = (type: ListingType, text: string) => text.replaceAll('{space}', nounOf(type));
