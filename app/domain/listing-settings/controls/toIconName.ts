import { type IconName, isIconName } from 'korvane';

/** The server names an icon as "CheckCircle", "check circle" or "check-circle". */
export function toIconName(name: string | null | undefined, otherwise: IconName): IconName {
  const words = name?.match(/[A-Z]{2,}(?![a-z])|[A-Z]?[a-z]+|[A-Z]|\d+/g);
  const ownName = words?.join('-').toLowerCase();
  return isIconName(ownName) ? ownName : otherwise;
}
