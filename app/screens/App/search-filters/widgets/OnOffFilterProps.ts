/*
 * Props for a filter that is either on or off.
 */
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

export type OnOffFilterProps = {
  filter: SearchFilter;
  value: boolean;
  onValueUpdated(value: boolean): void;
};
