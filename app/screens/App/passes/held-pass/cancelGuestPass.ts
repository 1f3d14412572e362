import { GuestPassState } from '@/core/enums/passes';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { CancelPassInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { fetchChargeInfo } from '@/domain/passes/fetchChargeInfo';
import { fetchGuestPass } from '@/domain/passes/fetchGuestPass';
import { cancelPassMutation } from '@/domain/passes/guestPassDocuments';
import type { ChargeInfo } from '@/domain/passes/useChargeInfo';
import { paymentContext } from '@/domain/payments/paymentContext';

/** What the guest was shown, and has agreed to. */
type Terms = {
  /** All of the money comes back. */
  isRefunded: boolean;
  /** Where it may cost something. */
  costs?: ChargeInfo;
};

type Cancellation = { outcome: 'canceled' | 'outdated' } | { outcome: 'failed'; message: string };

const UNREACHED = couldNotCheck('your Pass');
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your Pass is canceled. Please try again in a moment.';
const NOT_CANCELED = 'That did not work, and your Pass is not canceled. Please try again.';

const isSame = (one: ChargeInfo, other: ChargeInfo) =>
  (one.cancelCharges ?? 0) === (other.cancelCharges ?? 0) &&
  (one.cancelHoursForfeited ?? 0) === (other.cancelHoursForfeited ?? 0);

/**
 * Cancels a pass for what the guest was shown. "outdated": it would be something else by now, so nothing was done.
 * Never rejects. The caller shows the outcome, and then renews the lists, which may no longer have the pass.
 */
export async function cancelGuestPass(
  client: GraphQLClient,
  input: CancelPassInput & { guestPassId: string },
  { isRefunded, costs }: Terms,
): Promise<Cancellation> {
  const { guestPassId } = input;
  const hasSignedOut = watchSession();
  const find = async () => {
    const pass = await fetchGuestPass(client, guestPassId);
    // One that was used goes on until its month ends.
    const isCanceled = pass?.state === GuestPassState.CANCELED && !(isRefunded && pass.isActive);
    return pass && { isCanceled, isRefundable: pass.bookingStats.guestCanCancel };
  };

  const [before, latest] = await Promise.all([find(), costs && fetchChargeInfo(client, guestPassId)]);
  // The request would go out in the name of whoever signs in next. The caller says nothing then.
  if (hasSignedOut()) return { outcome: 'outdated' };
  // An earlier press may have done it, although its answer never came.
  if (before?.isCanceled) return { outcome: 'canceled' };
  if (!before || (costs && !latest)) return { outcome: 'failed', message: UNREACHED };
  // The guest may have booked on another phone.
  if (isRefunded && !before.isRefundable) return { outcome: 'outdated' };
  if (costs && latest && !isSame(costs, latest)) return { outcome: 'outdated' };

  const answer = await client
    .mutate({ mutation: cancelPassMutation, variables: { input }, context: paymentContext })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done, message } = readMutationAnswer(answer, { doneType: 'MutationResult' });
  if (done) return { outcome: 'canceled' };

  // Also after a refusal: a phone sends again by itself what a broken connection has lost, and the second is refused.
  const after = await find();
  if (after?.isCanceled) return { outcome: 'canceled' };
  if (!answer.error || isServerRefusal(answer.error))
    return { outcome: 'failed', message: message || 'Something went wrong' };
  const isUnknown = !after || mayStillHappen(answer.error);
  return { outcome: 'failed', message: isUnknown ? UNKNOWN : NOT_CANCELED };
}
