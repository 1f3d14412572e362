/*
 * Combines two queries about one listing: the booking details, and the minimum notice, which a
 * server may refuse to tell. `stored` stays undefined until the details are there and the notice
 * is either answered or refused. A refusal is a valid outcome and leaves the notice unknown,
 * whereas any other failure holds the result back. Later renewals of the notice go into state of
 * their own, so the known values stay visible while they run.
 */
import { useState } from 'react';
import type {
  GetInstantBookingDetailsQuery,
  GetInstantBookingDetailsQueryVariables,
  GetInstantBookingNoticeQuery,
  GetInstantBookingNoticeQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { renewCache, useRenewal } from '@/core/graphql/renewForms';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { readInstantBooking } from './readInstantBooking';

/** How a listing is booked so far. */
export function useStoredBooking(listingId: string | number | undefined) {
  const client = useApolloClient();
  const { context } = ownErrors;
  // Both queries share these options, so they ask about the same listing and are skipped together.
  const options = { variables: { id: Number(listingId) }, skip: !listingId };
  const details = useFormQuery(getInstantBookingDetails, options);
  // Past the cache, where either answer's terms would take the place of the other's.
  const notice = useQuery(getInstantBookingNotice, {
    ...options,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    context,
  });
  // Passed on to `readInstantBooking`, where it decides what a missing notice means. With an
  // `advance_notice` of 3 and no stored hours, the result is 3; after a refusal it is undefined.
  const isNoticeRefused = isServerRefusal(notice.error);
  // A network failure doesn't count as an answer, or the host would be shown a guessed notice as
  // if it were stored.
  const isNoticeAnswered = !notice.loading && (!notice.error || isNoticeRefused);

  const [latestNotice, setLatestNotice] = useState<GetInstantBookingNoticeQuery>();
  // Resolves to undefined on success and to the error on failure, and so never rejects. A refusal
  // that repeats an earlier one counts as success, since nothing has changed; a first refusal
  // after a real answer is returned as a failure.
  const renewNotice = () =>
    client
      .query({
        query: getInstantBookingNotice,
        variables: options.variables,
        fetchPolicy: 'no-cache',
        context,
      })
      .then(
        ({ data }) => setLatestNotice(data),
        (failure: unknown) => (isNoticeRefused && isServerRefusal(failure) ? undefined : failure),
      );
  const renewAtReturn = useRenewal(renewNotice);
  // Once the notice has been answered, coming back renews it quietly. If it is still open or has
  // failed, the query itself is run again, as there is nothing yet to keep.
  useOnReturn(() => {
    if (!options.skip) (isNoticeAnswered ? renewAtReturn : notice.reload)();
  });

  const listing = details.data?.myPool;
  // A renewed notice takes precedence over the one the query first brought.
  const { myPool } = latestNotice ?? notice.data ?? {};
  const noticeHours = myPool?.instant_booking_params?.min_hours_in_advance;

  return {
    stored:
      listing && isNoticeAnswered ? readInstantBooking(listing, { noticeHours, isNoticeRefused }) : undefined,
    loading: details.loading || notice.loading,
    /** Asks once more, and tells whether all was answered. What is known stays meanwhile. */
    async renew() {
      // Both requests start at once. Each yields something truthy if it failed, so a single
      // failure makes `renew` return false.
      const questions = [renewCache(client, getInstantBookingDetails, options.variables), renewNotice()];
      return !(await Promise.all(questions)).some(Boolean);
    },
    // Starts both queries over, unlike `renew`, and so their loading state and errors are what
    // tells the outcome.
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
