/*
 * Offers as a command the type generation that `dev` and `start` also run.
 */
import { generateTypes } from '../lib/generateTypes';

export const codegen = generateTypes;
