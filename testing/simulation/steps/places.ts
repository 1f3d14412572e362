import type { Dice } from '../../../sandbox/data/seed/Dice';

/** Few, so that people meet: the demo host's pool, and two places of others. */
const LISTINGS = [1, 2, 3];
const DAYS = ['2027-06-25', '2027-06-26'];

export const someListing = (dice: Dice) => dice.pick(LISTINGS);
export const someDay = (dice: Dice) => dice.pick(DAYS);
