import { findHoursTier } from 'korvane';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';

/** What the hours of a month are good for. Not everywhere does one come to swim. */
export function describeHours(hoursPerMonth: number, listingType: ListingTypeName): string | undefined {
  const tier = findHoursTier(hoursPerMonth);
  if (!tier || listingType === ListingType.pool) return tier?.description;
  return `Great for ${tier.descriptionAmount.replace('swim', 'visit')}`;
}
