import type { SearchFilter } from '@/domain/search/SearchFilter';

export type OnOffFilterProps = {
  filter: SearchFilter;
  value: boolean;
  onValueUpdated(value: boolean): void;
};
