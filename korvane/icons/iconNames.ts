/*
 * Takes the type, the list and the runtime guard from one table, so they can't drift apart.
 */
import { ICON_FILES } from './iconFiles';

export type IconName = keyof typeof ICON_FILES;

export const ICON_NAMES = Object.keys(ICON_FILES) as readonly IconName[];

export function isIconName(name?: unknown): name is IconName {
  return typeof name === 'string' && Object.hasOwn(ICON_FILES, name);
}
