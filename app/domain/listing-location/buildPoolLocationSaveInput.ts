import type { PoolLocationInput } from '@/core/graphql/generated';
import type { SelectedLocation } from './SelectedLocation';

const getState = ({ stateFullDetail, administrative_area_level_1 }: SelectedLocation) =>
  stateFullDetail?.long_name || stateFullDetail?.short_name || administrative_area_level_1 || '';

const getCity = ({ cityFullDetail, locality }: SelectedLocation) =>
  cityFullDetail?.long_name || cityFullDetail?.short_name || locality || '';

/** An address that lacks its state or its city would be saved without them. */
export const needsPlaceDetailsRefresh = (location: SelectedLocation) =>
  !!location.description && !(getState(location) && getCity(location));

/** The server finds the position by itself. */
export const buildPoolLocationSaveInput = (
  location: SelectedLocation,
  listingId: string | number | undefined,
): PoolLocationInput => ({
  full_address: location.description ?? '',
  street_number: location.street_number ?? '',
  route: location.route ?? '',
  city: getCity(location),
  state: getState(location),
  zip_code: location.postal_code ?? '',
  ...(listingId !== undefined && { pool_id: String(listingId) }),
});
