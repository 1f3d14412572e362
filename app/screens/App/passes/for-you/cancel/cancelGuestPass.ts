/*
 * Cancels a pass on the server, but only after checking that it is not canceled already and that
 * canceling still costs what the guest saw. Both checks run side by side, and the mutation goes
 * out once they agree. If its answer is lost, the pass is read again to learn what happened. A
 * success goes through `finish`, so the passes are refetched before the caller hears of it.
 */
import { GuestPassState } from '@/core/enums/passes';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { CancelPassInput } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { cancelPassMutation, guestPassChargeInfoV2Query } from '@/domain/passes/guestPassDocuments';
import { refetchPasses } from '@/domain/passes/refetchPasses';
import { paymentContext } from '@/domain/payments/paymentContext';
import type { ChargeInfo } from '@/screens/App/passes/for-you/useChargeInfo';
import { fetchGuestPass } from '@/screens/App/passes/guest-passes/fetchGuestPass';

type Cancellation = { outcome: 'canceled' | 'outdated' } | { outcome: 'failed'; message: string };

const UNREACHED = "We couldn't check your Pass, so it was not canceled. Please try again.";
/**
 * For a mutation that was sent but whose effect could not be read back. `UNREACHED` is for the
 * time before, when nothing was sent.
 */
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your Pass is canceled. Please try again in a moment.';

/** What the guest has agreed to lose. */
const getTerms = ({ cancelCharges, cancelHoursForfeited }: ChargeInfo) =>
  `${cancelCharges ?? 0}, ${cancelHoursForfeited ?? 0}`;

/**
 * Cancels a pass for what the guest was shown. "outdated": it would cost something else by now, so nothing was
 * done. Never rejects.
 */
export async function cancelGuestPass(
  client: GraphQLClient,
  input: CancelPassInput & { guestPassId: string },
  shown: ChargeInfo,
): Promise<Cancellation> {
  const { guestPassId } = input;
  const isCanceled = async () => {
    const pass = await fetchGuestPass(client, guestPassId);
    // An undefined pass comes through as undefined, not as false, which keeps "could not tell"
    // apart from "not canceled".
    return pass && pass.state === GuestPassState.CANCELED;
  };

  // An earlier press may have done it, although its answer never came.
  const [before, terms] = await Promise.all([isCanceled(), askForTerms()]);
  if (before) return finish();
  // Without both answers nothing is sent, as the guest may have agreed to other terms.
  if (before === undefined || !terms) return { outcome: 'failed', message: UNREACHED };
  // A missing figure counts as 0. Shown "24, 0" against "24, 2" now is outdated, while null
  // against 0 is not.
  if (getTerms(terms) !== getTerms(shown)) return { outcome: 'outdated' };

  const answer = await client
    .mutate({ mutation: cancelPassMutation, variables: { input }, context: paymentContext })
    .catch((error: unknown) => ({ data: undefined, error }));
  const { done, message } = readMutationAnswer(answer, { doneType: 'MutationResult' });
  if (done) return finish();
  // Without an error, or with a refusal, the server has decided. Other errors leave it open
  // whether the mutation took effect.
  if (!answer.error || isServerRefusal(answer.error))
    return { outcome: 'failed', message: message || 'Something went wrong' };

  const after = await isCanceled();
  if (after) return finish();
  return { outcome: 'failed', message: after === undefined ? UNKNOWN : 'Something went wrong' };

  async function askForTerms() {
    // Bypasses the cache, which could hold the very terms that are to be checked.
    const { data } = await client
      .query({
        query: guestPassChargeInfoV2Query,
        variables: { input: { guestPassId } },
        fetchPolicy: 'no-cache',
        context: { skipGenericErrorHandler: true },
      })
      .catch(() => ({ data: undefined }));
    const info = data?.guestPassChargeInfoV2;
    return info?.__typename === 'GuestPassChargeInfo' ? info : undefined;
  }

  async function finish() {
    await refetchPasses(client);
    return { outcome: 'canceled' } as const;
  }
}
