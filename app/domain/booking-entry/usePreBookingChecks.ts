import type { Zone } from '@/components/utils/time/zones';
import type { PreBookingChecksQuery, PreBookingChecksQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { getBookingDateTime } from '@/domain/bookings/getBookingDateTime';
import { isPaying } from '@/domain/payments/paymentLock';

export const preBookingChecks: TypedDocumentNode<PreBookingChecksQuery, PreBookingChecksQueryVariables> = gql`
  query preBookingChecks($data: PreBookingChecksInput!) {
    preBookingChecks(data: $data) { is_instant }
  }
`;

type Options = Partial<Omit<BookingConfig, 'flexibleDuration'>> & {
  poolId?: string | number | null;
  /** The listing's. */
  timeZone?: Zone;
  /** To this day the host has said yes already, so there is nothing to ask. */
  instantOverride?: string;
  skip?: boolean;
};

/**
 * Whether this very booking would be confirmed at once, or its host is asked first. Both are undefined until the server
 * has said so, which is no "no".
 */
export function usePreBookingChecks({ poolId, timeZone, instantOverride, skip, ...booking }: Options) {
  const { selectedDate, startTime, endTime, adults, children, infants, pets } = booking;
  const start = getBookingDateTime(selectedDate, startTime, timeZone);
  const end = getBookingDateTime(selectedDate, endTime, timeZone);

  const isApproved = !!selectedDate && selectedDate === instantOverride;
  const isSkipped = skip || isApproved || !poolId || !start || !end;
  const { data, loading, reload } = useQuery(preBookingChecks, {
    variables: {
      data: {
        pool_id: Number.parseInt(String(poolId), 10) || 0,
        start_datetime: start,
        end_datetime: end,
        adult_guests: adults ?? 0,
        child_guests: children ?? 0,
        infant_guests: infants ?? 0,
        pet_guests: pets ?? 0,
      },
    },
    fetchPolicy: 'network-only',
    context: ownErrors.context,
    notifyOnNetworkStatusChange: true,
    skip: isSkipped,
  });
  // The host may have changed their terms meanwhile, and the notice that they want may have run out.
  useOnReturn(() => !isSkipped && !isPaying() && reload());
  const isInstant = isApproved || (data?.preBookingChecks?.is_instant ?? undefined);
  return {
    /** The host has said yes to this day. */
    isApproved,
    isInstant,
    isReservation: isInstant === undefined ? undefined : !isInstant,
    // What is known of this visit holds until it is told otherwise.
    loading: loading && isInstant === undefined,
    /** Asks again, if there is no answer yet. */
    retry() {
      if (!isSkipped && isInstant === undefined) reload();
    },
  };
}
