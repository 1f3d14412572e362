/*
 * Asks for one listing's basic details past the cache and turns the answer into a listing record,
 * with a failed query treated like a missing answer.
 */
import { clientRef } from '@/core/graphql/clientRef';
import { basicListingInfo } from '@/domain/listing-detail/basicListingInfo';
import { type ListingRecord, toListingRecord } from '@/domain/listing-detail/ListingRecord';
import * as app from './app';

/** Nothing where the server gives no answer. */
export async function loadListing(id: number): Promise<ListingRecord | undefined> {
  let listing: ReturnType<typeof toListingRecord> | undefined;
  await app.settle(async () => {
    const variables = { id, listingId: String(id) };
    const answer = await clientRef.client
      ?.query({ query: basicListingInfo, variables, fetchPolicy: 'no-cache' })
      .catch(() => undefined);
    listing = toListingRecord(answer?.data);
  });
  // toListingRecord also runs on undefined data, so a record without an id counts as no listing.
  return listing?.id ? listing : undefined;
}
