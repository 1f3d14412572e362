import { useState } from 'react';
import { getBookingStartTimeForQuery } from '@/components/utils/time/bookingConfigTimes';
import type { BasicListingInfoQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { basicListingInfo } from './basicListingInfo';

const NOT_FOUND: BasicListingInfoQuery = {
  poolPublic: null,
  listingDetails: { __typename: 'ListingNotFoundError', message: 'There is no such listing.' },
};

/**
 * The listing, asked for a second time once its zone is known and a start is chosen: what it offers can depend
 * on the hour. Until that answer comes, the first one stands.
 */
export function useListingQuery(listingId: string | undefined, bookingConfig: BookingConfig) {
  const id = listingId ? readListingId(listingId) : undefined;
  const [zone, setZone] = useState<string>();
  const { data, previousData, loading, error, reload } = useQuery(basicListingInfo, {
    variables: {
      id: id ?? 0,
      listingId: listingId ?? '',
      bookingStartTime: getBookingStartTimeForQuery(bookingConfig, zone),
    },
    fetchPolicy: 'network-only',
    skip: !id,
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });

  const isMalformed = listingId !== undefined && !id;
  const answer = isMalformed ? NOT_FOUND : (data ?? previousData);
  const foundZone = answer?.poolPublic?.time_zone;
  if (foundZone && foundZone !== zone) setZone(foundZone);

  return {
    id,
    data: answer,
    loading: loading && !answer,
    error: answer ? undefined : error,
    retry: reload,
  };
}

/** The server's ids are 32-bit numbers; it fails on anything else. */
const MAX_ID = 2 ** 31 - 1;

function readListingId(listingId: string): number | undefined {
  const id = /^\d+$/.test(listingId) ? Number(listingId) : 0;
  return id > 0 && id <= MAX_ID ? id : undefined;
}
