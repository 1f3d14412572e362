import type { AddressComponent } from '@/domain/places/placeService';

/** The place that a host has chosen as their listing's address. Without a postal code it can't be saved. */
export type SelectedLocation = {
  /** The whole address. */
  description?: string;
  postal_code?: string;
  lat?: number;
  lng?: number;
  street_number?: string;
  route?: string;
  locality?: string;
  administrative_area_level_1?: string;
  countryFullDetail?: AddressComponent;
  stateFullDetail?: AddressComponent;
  cityFullDetail?: AddressComponent;
};

export const isSelected = ({ description, postal_code }: SelectedLocation) => !!(description || postal_code);
