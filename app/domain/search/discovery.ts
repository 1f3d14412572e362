/*
 * Types for discovery content, in which a collection and a carousel each pair the texts to show
 * with the search behind them.
 */
import type { SearchPool } from '@/domain/search-records/SearchPool';
import type { SearchInputFilter } from './DynamicSearchInput';

/** A search that the server has made ready. */
export type DiscoverySearchInput = {
  first?: number | null;
  page?: number | null;
  latitude?: number | null;
  longitude?: number | null;
  adults?: number | null;
  children?: number | null;
  infants?: number | null;
  pets?: number | null;
  space_type_slug?: string | null;
  /**
   * The type allows the single slug, the list, both or neither, so a reader has to handle each
   * case.
   */
  use_case_slug?: string | null;
  use_case_slugs?: string[] | null;
  filters?: SearchInputFilter[] | null;
};

export type DiscoveryCollection = {
  title: string;
  description?: string | null;
  hero_image_url?: string | null;
  search_input: DiscoverySearchInput;
};

export type DiscoveryCarousel = {
  title: string;
  subtitle?: string | null;
  search_input: DiscoverySearchInput;
  /**
   * Required, unlike the fields of the search: a carousel without pools has an empty list.
   */
  pools: SearchPool[];
};
