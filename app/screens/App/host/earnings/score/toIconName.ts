import { type IconName, isIconName } from 'korvane';
import { toKebabCase } from '@/components/utils/text/toKebabCase';

/** The server writes the names of icons in its own way, and may know more of them. */
export function toIconName(icon: string | null | undefined, fallback: IconName): IconName {
  const name = toKebabCase(icon ?? '');
  return isIconName(name) ? name : fallback;
}
