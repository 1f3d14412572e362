/*
 * Puts the browser's store under one prefix, apart from whatever else the origin keeps.
 */
import { createLocalStorage } from './createLocalStorage';

export const storage = createLocalStorage('lagunex.storage.');
