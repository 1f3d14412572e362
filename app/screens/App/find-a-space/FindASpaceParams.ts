import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import type { SearchViewport } from '@/domain/search/listingSearchStore';
import type { SearchPlace } from '@/domain/search/searchPlace';

/** From top to bottom. */
const PANELS = ['space type', 'location', 'day', 'time', 'guests'] as const;

export type PanelEvent = `select ${(typeof PANELS)[number]}`;

/** A field to clear is present without a value, as `space_type_slug` is for all spaces. */
export type FindASpaceSearchParams = DynamicSearchInput &
  SearchViewport & {
    /** The guest has picked a space type here. */
    isFromFilter?: boolean;
    /** The hours that the screen has filled in by itself. They are the guest's as soon as the search has others. */
    suggestedTime?: string;
  };

export type FindASpaceParams = {
  input: DynamicSearchInput;
  /** Laid beneath `input` when matching listings are counted. */
  extraParams?: DynamicSearchInput;
  location: { address: string; currentLatitude: number; currentLongitude: number };
  /** `location` has all its fields if it has changed. */
  onChange: (
    searchParams: FindASpaceSearchParams,
    location: SearchPlace | undefined,
    locationChanged?: boolean,
  ) => void;
  /** The panel that is open at first. */
  selectedOption?: PanelEvent;
};
