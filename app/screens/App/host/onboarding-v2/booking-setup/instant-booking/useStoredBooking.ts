import type {
  GetInstantBookingDetailsQuery,
  GetInstantBookingDetailsQueryVariables,
  GetInstantBookingNoticeQuery,
  GetInstantBookingNoticeQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { loadAnew } from '@/core/graphql/loadAnew';
import { readInstantBooking } from './readInstantBooking';

/** How a listing is booked so far. */
export function useStoredBooking(listingId: string | number | undefined) {
  const options = { ...loadAnew, variables: { id: Number(listingId) }, skip: !listingId };
  const details = useQuery(getInstantBookingDetails, options);
  // Past the cache, where either answer's terms would take the place of the other's.
  const notice = useQuery(getInstantBookingNotice, { ...options, fetchPolicy: 'no-cache' });
  const listing = details.data?.myPool;
  const noticeHours = notice.data?.myPool?.instant_booking_params?.min_hours_in_advance;
  const isNoticeRefused = isServerRefusal(notice.error);
  const isNoticeAnswered = !notice.loading && (!notice.error || isNoticeRefused);

  return {
    stored:
      listing && isNoticeAnswered ? readInstantBooking(listing, { noticeHours, isNoticeRefused }) : undefined,
    loading: details.loading || notice.loading,
    reload() {
      details.reload();
      notice.reload();
    },
  };
}

const getInstantBookingDetails: TypedDocumentNode<
  GetInstantBookingDetailsQuery,
  GetInstantBookingDetailsQueryVariables
> = gql`
  query getInstantBookingDetails($id: Int!) {
    myPool(id: $id) {
      id
      max_guests
      instant_group_size
      advance_notice
      default_instant_booking
      instant_booking_params {
        require_verified
      }
    }
  }
`;

// A query of its own: a server that doesn't know this field would refuse the others along with it.
const getInstantBookingNotice: TypedDocumentNode<
  GetInstantBookingNoticeQuery,
  GetInstantBookingNoticeQueryVariables
> = gql`
  query getInstantBookingNotice($id: Int!) {
    myPool(id: $id) {
      id
      instant_booking_params {
        min_hours_in_advance
      }
    }
  }
`;
