import { colors } from 'korvane';

/** The modifiers to choose from, in percent of the listing's default prices. */
export const PRICE_MODIFIERS: readonly number[] = [
  ...[-90, -80, -70, -60, -50, -40, -30, -20, -10],
  ...[10, 20, 30, 40, 50, 60, 70, 80, 90, 100],
];

/** Where the picker starts if no modifier is set. */
const FIRST_MODIFIER = -10;

/** The choice that is closest to the stored modifier, which may have been set elsewhere. */
export const toChoice = (modifier: number): number =>
  modifier === 0
    ? FIRST_MODIFIER
    : PRICE_MODIFIERS.reduce((best, each) =>
        Math.abs(each - modifier) < Math.abs(best - modifier) ? each : best,
      );

export const isDiscount = (modifier: number) => modifier < 0;

export const describeModifier = (modifier: number) =>
  `${Math.abs(modifier)}% ${isDiscount(modifier) ? 'discount' : 'surge'}`;

type ModifierLook = { ink: string; surface: string; text: 'blue' | 'red' };

export const modifierLook = (modifier: number): ModifierLook =>
  isDiscount(modifier)
    ? { ink: colors['accent-500'], surface: `${colors['accent-400']}10`, text: 'blue' }
    : { ink: colors['red-500'], surface: `${colors['red-500']}10`, text: 'red' };
