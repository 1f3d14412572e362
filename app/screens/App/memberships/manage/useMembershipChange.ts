import { PremiumType } from '@/core/enums/membership';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { fetchLatestPremium } from '@/screens/App/memberships/purchase/fetchLatestPremium';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';
import { switchToNivloPass } from './manageDocuments';
import { isRunning } from './membershipState';

type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** The type of the only answer that means done, where a refusal could look like it. */
  doneType?: string;
  /** Whether the membership is by now as the change would leave it. */
  isMade(membership: Premium): boolean;
  /** What speaks against the change by now, if anything. */
  findObstacle?(membership: Premium): string | undefined;
};

type Outcome = {
  done: boolean;
  message?: string;
  /** The server said no. Anything else may work the next time. */
  isRefused: boolean;
};

/** Trades a running membership for a Nivlo pass. */
export const nivloSwitch = {
  mutation: switchToNivloPass,
  variables: {},
  doneType: 'Premium',
  isMade: (membership: Premium) => membership.type === PremiumType.NIVLO && isRunning(membership),
};

const NOT_REACHED = couldNotCheck('your membership');
const UNKNOWN =
  'We lost the connection and cannot tell yet whether your membership has changed. Try again in a moment: we look first, so nothing happens twice.';

/**
 * Changes the guest's membership, and has the screens follow. An answer can be lost after the server did its part, so
 * the membership itself is asked, after a broken request and before the next. Never rejects.
 */
export function useMembershipChange() {
  const client = useApolloClient();

  return async function change<Data extends object, Variables extends Record<string, unknown>>({
    mutation,
    variables,
    doneType,
    isMade,
    findObstacle,
  }: Change<Data, Variables>): Promise<Outcome> {
    const hasSignedOut = watchSession();
    const before = await fetchLatestPremium(client);
    // The request would go out in the name of whoever signs in next. The caller says nothing then.
    if (hasSignedOut()) return { done: false, isRefused: false };
    if (before === undefined) return { done: false, message: NOT_REACHED, isRefused: false };
    const message = before ? findObstacle?.(before) : undefined;
    const isSettled = !!message || (!!before && isMade(before));
    const outcome = isSettled ? { done: !message, message, isRefused: !!message } : await send();
    if (outcome.done || message) await refetchPremiumQueries(client);
    return outcome;

    async function send(): Promise<Outcome> {
      const { data, error } = await client
        .mutate({ mutation, variables: variables as never, context: paymentContext })
        .catch((failure: Error) => ({ data: undefined, error: failure }));
      const { done, message } = readMutationAnswer({ data: data as object | undefined, error }, { doneType });
      if (!error || isServerRefusal(error)) return { done, message, isRefused: !done };

      const after = await fetchLatestPremium(client);
      if (after && isMade(after)) return { done: true, isRefused: false };
      const isUnknown = after === undefined || mayStillHappen(error);
      return { done: false, message: isUnknown ? UNKNOWN : message, isRefused: false };
    }
  };
}
