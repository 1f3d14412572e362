import { type IconName, isIconName } from 'korvane';
import type { SearchFilterIcon } from '@/core/enums/search';
import { searchFilterIconNames } from './searchFilterIconNames';

/** korvane's name for an icon key of the server; a tick for one that it cannot place. */
export function mapSearchFilterIconToIconName(icon?: string | null): IconName {
  const key = icon ?? '';
  const name = Object.hasOwn(searchFilterIconNames, key)
    ? searchFilterIconNames[key as SearchFilterIcon]
    : key.toLowerCase().replaceAll('_', '-');
  return isIconName(name) ? name : 'check';
}
