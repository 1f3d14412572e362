import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SearchViewport } from '@/domain/search/listingSearchStore';

/** A field to clear is present without a value: `space_type_slug` is so for all spaces. */
export type FindASpaceSearchParams = DynamicSearchInput & SearchViewport & { isFromFilter?: boolean };

export type FindASpaceParams = {
  input: DynamicSearchInput;
  /** Laid beneath `input` when matching listings are counted. */
  extraParams?: DynamicSearchInput;
  location: { address: string; currentLatitude: number; currentLongitude: number };
  /** The place is whole when it has changed. */
  onChange: (
    searchParams: FindASpaceSearchParams,
    location: { address?: string; latitude?: number; longitude?: number } | undefined,
    locationChanged?: boolean,
  ) => void;
  /** The event that opens the first panel, such as "select location". */
  selectedOption?: string;
};
