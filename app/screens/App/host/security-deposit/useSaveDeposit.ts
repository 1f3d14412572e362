/*
 * Saves or removes a listing's deposit and brings the cached listing up to date before the caller
 * is told. The order is send, check the answer, refetch, then `onSaved`, so a sheet that closes in
 * `onSaved` reveals the new values. If the refetch fails, the sent values are written into the
 * cache instead.
 */
import { useSubmit } from '@/components';
import type {
  PoolSecurityDepositInput,
  SavePoolSecurityDepositMutation,
  SavePoolSecurityDepositMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRenewedSave } from '@/core/graphql/renewForms';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { getMyListingSecurityDeposit } from './getMyListingSecurityDeposit';

const FAILURE = 'Error saving security deposit';

/** Saves the deposit of a listing, and then fetches it again. It tells of a failure itself. */
export function useSaveDeposit({ input, onSaved }: { input?: PoolSecurityDepositInput; onSaved(): void }) {
  const client = useApolloClient();
  const [send] = useRepeatableMutation(saveSecurityDeposit);

  const save = useRenewedSave(async () => {
    // The listing may not have loaded yet, in which case nothing is sent.
    if (!input) return false;
    hideToast();
    const answer = await send({ variables: { data: input } });
    // Covers errors as well as an answer in which the server refuses. `onSaved` is not called for
    // either.
    if (!readMutationAnswer(answer).done) {
      Logger.ddReport({
        name: answer.error ? 'Security Deposit' : 'Security Deposits',
        message: FAILURE,
        stacktrace: JSON.stringify(answer.error ?? answer.data, null, 4),
      });
      tellRefusal(answer, { words: FAILURE });
      return false;
    }
    // On its own: a failed fetch does not undo what is saved, which is then shown as it was sent.
    await client.refetchQueries({ include: [getMyListingSecurityDeposit] }).catch(() => {
      // A removal sends only the id, so both values default to null. The screen reads null guests
      // as 0 and shows no deposit.
      const { pool_id: id, min_guests = null, amount_minor = null } = input;
      // The id has to be a number here, as in the screen's own query, or the update would address
      // a different cache entry. If nothing is cached for it, nothing is written.
      client.cache.updateQuery(
        { query: getMyListingSecurityDeposit, variables: { id: Number(id) } },
        (held) =>
          held?.poolPublic && {
            poolPublic: {
              ...held.poolPublic,
              security_deposit_min_guests: min_guests,
              security_deposit_minor: amount_minor,
            },
          },
      );
    });
    // Also reached when the refetch failed, because the save itself succeeded.
    onSaved();
    return true;
  });
  return useSubmit(() => save());
}

/** Sent with the listing's id alone, it removes the deposit. */
export const saveSecurityDeposit: TypedDocumentNode<
  SavePoolSecurityDepositMutation,
  SavePoolSecurityDepositMutationVariables
> = gql`
  mutation savePoolSecurityDeposit($data: PoolSecurityDepositInput!) {
    savePoolSecurityDeposit(data: $data) {
      succeeded
      message
    }
  }
`;
