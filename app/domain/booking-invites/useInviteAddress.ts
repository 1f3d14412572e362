/*
 * Loads a booking's invite address ahead of time and returns a function that gives it when needed.
 * A loaded address is returned without a new request.
 */
import { delayWithValue } from '@/core/delay';
import { useQuery } from '@/core/graphql/hooks';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { bookingInviteURLQuery } from './bookingInviteURLQuery';

const PATIENCE_MS = 4000;

export const tellNoInviteAddress = () =>
  showToast({
    type: ToastTypes.API_ERROR,
    text1: 'Failed to generate invite link, please try again later.',
  });

/** Gives the page on which friends join the booking. Unless it has come by then, it asks once more. */
export function useInviteAddress(bookingId: number) {
  const { data, refetch } = useQuery(bookingInviteURLQuery, {
    variables: { bookingId },
    skip: !Number.isInteger(bookingId),
    context: { skipGenericErrorHandler: true },
    onError: tellNoInviteAddress,
  });
  const known = data?.reservationDetails?.booking_invite_url;

  const ask = () =>
    refetch().then(
      ({ data: latest }) => latest?.reservationDetails?.booking_invite_url,
      () => undefined,
    );

  // Gives undefined if the new request fails or takes longer than 4000 ms, so callers must handle
  // a missing address.
  return async () => known || Promise.race([ask(), delayWithValue(PATIENCE_MS, undefined)]);
}
