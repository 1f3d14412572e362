import { countPlaces } from './maskPlaces';

/** How many digits fill a mask: 4 for "[00]/[00]". */
export const getMaxDigits = (mask: string) => countPlaces(mask);
