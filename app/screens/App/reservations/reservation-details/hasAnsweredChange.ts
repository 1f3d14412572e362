import type { GraphQLClient } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { tellUndone } from '@/core/toast/tellRefusal';
import { findOutcome } from '@/domain/booking-changes/sending/findOutcome';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import { hasArrived } from './hasArrived';

/** What the person reads where the opposite has come about. */
const MISSED = {
  accepted: 'The changes were not accepted. They are no longer open.',
  dropped: 'The changes were not declined. They have been accepted already.',
};

/**
 * Like `hasArrived`, for a yes or a no to the open change of a reservation. It names no terms, so the reservation is
 * given as it was on the screen.
 */
export async function hasAnsweredChange(
  client: GraphQLClient,
  answer: Parameters<typeof hasArrived>[0],
  shown: Reservation,
  wanted: keyof typeof MISSED,
) {
  const isLost = !!answer.error && !isServerRefusal(answer.error);
  const outcome = isLost ? await findOutcome(client, shown) : undefined;
  if (outcome !== wanted && (outcome === 'accepted' || outcome === 'dropped'))
    return !tellUndone({ done: false, message: MISSED[wanted] });
  return hasArrived(answer, outcome === wanted);
}
