import type { SelectedFilters } from '@/domain/search/filters/SearchFilter';

/** Choices that are counted before they are applied. What it leaves out counts as it is stored. */
export type QuickFilterPreview = {
  selectedFilters?: SelectedFilters | null;
  useCaseSlugs?: string[] | null;
  adults?: number | null;
  children?: number | null;
  infants?: number | null;
  pets?: number | null;
};
