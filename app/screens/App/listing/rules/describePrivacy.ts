import { unescapeContent } from '@/components/utils/text/unescapeContent';
import type { ListingTypeName } from '@/core/enums/listing';
import { listingTypeInSentence } from '@/domain/listings/type-names/formatListingType';

/** The server describes the privacy of a pool, whatever the space is. */
export function describePrivacy(
  description: string | null | undefined,
  type: ListingTypeName,
  customName?: string | null,
) {
  const text = unescapeContent(description) || undefined;
  const name = listingTypeInSentence(type, customName);
  return name ? text?.replace('pool', () => name) : text;
}
