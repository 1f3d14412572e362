/*
 * Merges three tables of steps into one by name; a later table wins.
 */
import { bookingSteps } from './booking';
import { otherSteps } from './others';
import type { Steps } from './Step';
import { troubleSteps } from './trouble';

export const steps: Steps = { ...bookingSteps, ...otherSteps, ...troubleSteps };
