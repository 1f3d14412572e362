import type { PageArrowsProps } from './PageArrowsProps';

/** A phone is swiped. */
export function PageArrows(_props: PageArrowsProps) {
  return null;
}
