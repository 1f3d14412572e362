type Place = { address?: string; currentLatitude?: number; currentLongitude?: number };

export type FindASpaceParams = {
  input: unknown;
  /** Laid beneath `input` when matching listings are counted. */
  extraParams?: unknown;
  location: Place;
  onChange: (input: unknown, location: Place, locationChanged: boolean) => void;
  /** The event that opens the first panel, such as "select location". */
  selectedOption?: string;
};
