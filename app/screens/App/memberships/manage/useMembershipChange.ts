import { PremiumType } from '@/core/enums/membership';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { paymentContext } from '@/domain/payments/paymentContext';
import { fetchLatestPremium } from '@/screens/App/memberships/purchase/fetchLatestPremium';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';
import { switchToNivloPass } from './manageDocuments';
import { isRunning } from './membershipState';

type Change<Data, Variables> = {
  mutation: TypedDocumentNode<Data, Variables>;
  variables: Variables;
  /** Whether the membership is by now as the change would leave it. */
  isMade(membership: Premium): boolean;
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
  isMade: (membership: Premium) => membership.type === PremiumType.NIVLO && isRunning(membership),
};

/**
 * Changes the guest's membership, and has the screens follow. An answer can be lost after the server did its
 * part, so after a broken request the membership itself is asked. Never rejects.
 */
export function useMembershipChange() {
  const client = useApolloClient();

  return async function change<Data extends object, Variables extends Record<string, unknown>>({
    mutation,
    variables,
    isMade,
  }: Change<Data, Variables>): Promise<Outcome> {
    const { data, error } = await client
      .mutate({ mutation, variables: variables as never, context: paymentContext })
      .catch((failure: Error) => ({ data: undefined, error: failure }));
    const answer = readMutationAnswer({ data: data as object | undefined, error });
    const isLost = !!error && !isServerRefusal(error);
    const done = answer.done || (isLost && (await hasHappened(client, isMade)));

    if (done) void refetchPremiumQueries(client);
    return { done, message: answer.message, isRefused: !done && !isLost };
  };
}

async function hasHappened(client: GraphQLClient, isMade: (membership: Premium) => boolean) {
  const latest = await fetchLatestPremium(client);
  return !!latest && isMade(latest);
}
