import type { BasicListingInfoQuery } from '@/core/graphql/generated';

/** A listing as its page and the booking steps know it. */
export type ListingRecord = NonNullable<BasicListingInfoQuery['poolPublic']> & {
  isInstantBook: boolean;
  /** Of a pool only. */
  pool_type?: string | null;
};

/** What stands for a listing that has not arrived. Test the `id` to tell them apart. */
export type EmptyListing = { id?: undefined; isInstantBook: false };

export function toListingRecord(answer?: BasicListingInfoQuery): ListingRecord | EmptyListing {
  const details = answer?.listingDetails;
  const typed = details?.__typename === 'GetListingDetailsResponse' ? details.listing : undefined;
  if (!answer?.poolPublic) return { isInstantBook: false };
  return {
    ...answer.poolPublic,
    isInstantBook: typed?.isInstantBook ?? false,
    pool_type: typed?.__typename === 'PoolListing' ? typed.pool_type : undefined,
  };
}
