/*
 * Pairs each group of spaces with its label, taken from the onboarding copy, and its icon. The
 * keys stay literal while `satisfies` checks every icon name, so a misspelt icon fails to compile
 * without widening the types.
 */
import { addAdditionalSpaces } from '../../copy/onboarding/addAdditionalSpaces';
import type { IconName } from '../../icons/iconNames';

const { menuOptions } = addAdditionalSpaces;

export const SPACE_GROUPS = {
  suggested: { label: menuOptions.suggested, icon: 'lightbulb' },
  'pool-and-spa': { label: menuOptions.poolAndSpa, icon: 'pool-empty' },
  backyard: { label: menuOptions.backyard, icon: 'backyard' },
  'sports-courts': { label: menuOptions.sportsCourts, icon: 'tennis' },
  'wellness-spaces': { label: menuOptions.wellnessSpaces, icon: 'barbell' },
  'passion-spaces': { label: menuOptions.passionSpaces, icon: 'guitar' },
  'something-else': { label: menuOptions.somethingElse, icon: 'sparkle' },
} as const satisfies Record<string, { label: string; icon: IconName }>;
