import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

export type MultiChoiceProps = {
  filter: SearchFilter;
  /** The keys of the chosen ones. */
  values: readonly string[];
  onValuesUpdated(values: string[]): void;
};
