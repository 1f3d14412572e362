/*
 * Describes what a caller hands to either filters route: the search and place to start from, data
 * for the price histogram, and the callback that gets the result.
 */
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { HistogramData } from '@/domain/search/filters/HistogramData';
import type { SearchViewport } from '@/domain/search/listingSearchStore';
import type { SearchPlace } from '@/domain/search/searchPlace';

export type FiltersParams = {
  input: DynamicSearchInput;
  /** Laid beneath `input` when matching listings are counted. */
  extraParams?: DynamicSearchInput;
  location: SearchPlace;
  /**
   * Called when the filters are applied, not when the screen is closed.
   */
  onChange: (
    input: DynamicSearchInput & SearchViewport,
    location: SearchPlace,
    locationChanged?: boolean,
  ) => void;
  histogramData?: HistogramData | null;
};
