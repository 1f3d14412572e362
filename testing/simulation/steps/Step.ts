import type { Dice } from '../../../sandbox/data/seed/Dice';
import type { Course } from '../Course';

export interface Step {
  /** How often it comes, beside the others. */
  weight: number;
  /** Gives what happened, or nothing where there was nothing to do. */
  take(course: Course, dice: Dice): Promise<string | undefined>;
}

export type Steps = Record<string, Step>;
