type SearchPlace = {
  address?: string;
  latitude?: number;
  longitude?: number;
  currentLatitude?: number;
  currentLongitude?: number;
};

export type FiltersParams = {
  input: unknown;
  /** Laid beneath `input` when matching listings are counted. */
  extraParams?: unknown;
  location: SearchPlace;
  onChange: (input: unknown, location: SearchPlace, locationChanged: boolean) => void;
  histogramData?: unknown;
};
