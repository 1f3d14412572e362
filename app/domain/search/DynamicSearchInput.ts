/** Values are texts, never none; a unit comes last, so 30 miles is `['30', 'mi']`. */
export type SearchInputFilter = { filter_key: string; values: string[] };

/** What a listing search sends. A search leaves out what it does not need. */
export type DynamicSearchInput = {
  adults?: number;
  children?: number;
  infants?: number;
  pets?: number;
  /** The page size. */
  first?: number;
  /** Counted from 1. */
  page?: number;
  latitude?: number;
  longitude?: number;
  filters?: SearchInputFilter[];
  space_type_slug?: string;
  use_case_slugs?: string[];
  /** "yyyy-MM-dd"; absent when a flexible range of days is given. */
  date?: string;
  /** "h:mm a" */
  start_time?: string;
  end_time?: string;
  /** "yyyy-MM-dd" */
  flexibleStartDate?: string;
  flexibleEndDate?: string;
  /** In hours. */
  flexibleDuration?: number;
  /** How many hours the start may shift, 0 to 3. */
  flexibleStartRangeHours?: number;
  weekend?: 'this_weekend' | 'next_weekend';
  favorite_collection_id?: number;
  optInSearchV2?: boolean;
};
