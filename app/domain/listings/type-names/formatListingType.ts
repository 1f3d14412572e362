import type { ListingTypeName } from '@/core/enums/listing';
import { ListingType } from '@/core/enums/listing';
import { DISPLAY_NAMES } from './listingTypeWords';

/** A type without a name of its own is split into its words, which keep their case: "tennis Court". */
export function formatListingType(type: ListingTypeName, customName?: string | null): string {
  if (customName) return type === ListingType.home && customName === 'Other' ? 'Home' : customName;
  if (!type) return '';
  const words = type.replace(/([a-z])([A-Z])/g, '$1 $2').match(/[a-z\d]+/gi) ?? [];
  return DISPLAY_NAMES[type] ?? words.join(' ');
}

/** As it stands within a sentence. What the host calls a space keeps its capitals. */
export function listingTypeInSentence(type: ListingTypeName, customName?: string | null): string {
  const name = formatListingType(type, customName);
  return name === customName ? name : name.toLowerCase();
}
