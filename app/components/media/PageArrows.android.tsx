import type { PageArrowsProps } from './PageArrowsProps';

/** Nothing on a phone, where people swipe. */
export function PageArrows(_props: PageArrowsProps) {
  return null;
}
