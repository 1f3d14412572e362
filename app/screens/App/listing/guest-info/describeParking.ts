import pluralize from 'pluralize';
import { isParkingKnown, type ParkingDetails } from '@/domain/listings/ListingParkingInfo';

/** The parking row, if the host has told of any. `hasMore` says whether there is more to read than the row holds. */
export function describeParking(details: ParkingDetails) {
  if (!isParkingKnown(details)) return null;
  const { numberOfParkingSpaces: spaces, parkingOptions, parkingContext } = details;
  const hasOptions = !!parkingOptions?.length;
  const hasMore = hasOptions || !!parkingContext;

  if (spaces) {
    const onSite = `Up to ${pluralize('car', spaces, true)} on site.`;
    return { title: 'Parking', subtitle: hasOptions ? `${onSite} More options available.` : onSite, hasMore };
  }
  if (hasOptions) return { title: 'Parking', subtitle: 'Nearby parking available.', hasMore };
  return spaces === 0
    ? { title: 'No parking', subtitle: 'No parking available on site.', hasMore }
    : { title: 'Parking', hasMore };
}
