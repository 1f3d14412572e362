import { GuestPassState } from '@/core/enums/passes';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { type MutationAnswer, readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { cancelPassMutation } from '@/domain/passes/guestPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import { fetchGuestPass } from '@/screens/App/passes/guest-passes/fetchGuestPass';

export type CancelOutcome = MutationAnswer & {
  /** The pass has been booked with since, so that nothing would be refunded. */
  isUsed?: boolean;
};

/** One that was used goes on until its month ends. */
const isRefunded = ({ state, isActive }: GuestPass) => state === GuestPassState.CANCELED && !isActive;

/** Never rejects, and shows nothing. The message is the server's own: without an answer there is none. */
export function useCancelPass(guestPassId: string) {
  const client = useApolloClient();
  const [send] = useMutation(cancelPassMutation, ownErrors);

  return async (cancelReason?: string): Promise<CancelOutcome> => {
    // The guest was promised all of their money, and may have booked on another phone meanwhile.
    const before = await fetchGuestPass(client, guestPassId);
    if (!before) return { done: false };
    if (isRefunded(before)) return { done: true };
    if (!before.bookingStats.guestCanCancel) return { done: false, isUsed: true };

    const answer = await send({ variables: { input: { guestPassId, cancelReason } } });
    if (answer.error && !isServerRefusal(answer.error)) {
      // The answer may have been lost on its way back.
      const after = await fetchGuestPass(client, guestPassId);
      return { done: !!after && isRefunded(after) };
    }
    const { done, message } = readMutationAnswer(answer, { doneType: 'MutationResult' });
    return { done, message: message || 'Something went wrong' };
  };
}
