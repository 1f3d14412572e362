import type { SearchFilterType } from '@/core/graphql/generated';

/** What it takes to read, count and send a filter's value. */
export type SearchFilterDefinition = {
  filter_key: string;
  /** The widget that it is set with; it also decides the form of the selected value. */
  type: SearchFilterType;
  /** Lists and ranges are joined with ","; a toggle is "true" or "false". */
  default_value?: string | null;
  /** A range that reaches it has no upper bound. */
  max_value?: number | null;
  unit?: string | null;
  choices: SearchFilterChoice[];
};

export type SearchFilterChoice = {
  id: number;
  key: string;
  label: string;
  description?: string | null;
  icon?: string | null;
};

/** A filter as the server sends it: its definition, and what its widget draws. */
export type SearchFilter = SearchFilterDefinition & {
  id: string | number;
  label: string;
  description?: string | null;
  icon?: string | null;
  min_value?: number | null;
  display_template?: string | null;
  display_template_placeholder?: string | null;
  display_scroll_banner?: boolean | null;
  display_select_all?: boolean | null;
};

export type SpaceTypeSearchFilters = {
  /** The group without a slug serves while no space type is chosen. */
  space_type_slug?: string | null;
  search_filters: SearchFilter[];
};

export type SelectedFilterValue = string | number | boolean | string[] | number[] | null | undefined;

/**
 * The guest's choices by `filter_key`. A filter without a value has its default. What was chosen for another space
 * type may be among them: `withOfferedChoices` leaves it out.
 */
export type SelectedFilters = { space_type?: string; [filterKey: string]: SelectedFilterValue };
