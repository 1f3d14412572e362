import type { SearchFilter } from '@/domain/search/filters/SearchFilter';

export type SingleChoiceProps = {
  filter: SearchFilter;
  /** The key of the chosen one. */
  value?: string;
  /** Gets `undefined` when the choice is cleared. */
  onValueUpdated(value?: string): void;
};
