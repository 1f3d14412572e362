import { type IconName, isIconName } from 'korvane';
import { toKebabCase } from '@/components/utils/text/toKebabCase';

/** The amenities that are not named like their icon. */
const OTHER_NAMES = new Map<string, IconName>([
  ['firepit', 'fire-pit'],
  ['heating', 'heated-pool'],
  ['towels-provided', 'towels'],
  ['wi-fi', 'wifi'],
  ['bbq-grill', 'grill'],
  ['speakers-sound-system', 'speakers'],
  ['shower', 'outdoor-shower'],
  ['lounge-chairs', 'tanning'],
  ['shaded-area', 'parasol'],
  ['dining-area', 'picnic-table'],
  ['night-lighting', 'lighting'],
  ['movie-screen', 'television-antenna'],
  ['lawn-games', 'beach-ball'],
  ['basketballs', 'hoop'],
  ['paddles', 'pickleball'],
  ['racquets', 'tennis'],
]);

/** The icon for the catalogue's name of an amenity. A host may offer what no icon shows. */
export function getAmenityIcon(name?: string | null): IconName {
  const ownName = toKebabCase(name ?? '');
  return OTHER_NAMES.get(ownName) ?? (isIconName(ownName) ? ownName : 'call-bell');
}
