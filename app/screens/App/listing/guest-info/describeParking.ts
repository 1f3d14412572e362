import pluralize from 'pluralize';
import type { ParkingDetails } from '@/domain/listings/ListingParkingInfo';

/** The parking row. `hasMore` says whether there is more to read than the row holds. */
export function describeParking({ numberOfParkingSpaces, parkingOptions, parkingContext }: ParkingDetails) {
  const spaces = numberOfParkingSpaces ?? 0;
  const hasOptions = !!parkingOptions?.length;
  const hasMore = hasOptions || !!parkingContext;

  if (spaces > 0) {
    const onSite = `Up to ${pluralize('car', spaces, true)} on site.`;
    return { title: 'Parking', subtitle: hasOptions ? `${onSite} More options available.` : onSite, hasMore };
  }
  return hasOptions
    ? { title: 'Parking', subtitle: 'Nearby parking available.', hasMore }
    : { title: 'No parking', subtitle: 'No parking available on site.', hasMore };
}
