import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { TypedDocumentNode } from '@/core/graphql/gql';
import { useApolloClient } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { userStore } from '@/core/stores/userStore';
import { getPassByUserId, type Premium } from '@/domain/memberships/membershipDocuments';
import { refetchPremiumQueries } from '@/screens/App/memberships/purchase/premiumRefetchQueries';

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

const quietly = { skipGenericErrorHandler: true };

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
      .mutate({ mutation, variables: variables as never, context: quietly })
      .catch((failure: Error) => ({ data: undefined, error: failure }));
    const answer = readMutationAnswer({ data: data as object | undefined, error });
    const isLost = !!error && !isServerRefusal(error);
    const done = answer.done || (isLost && (await hasHappened(client, isMade)));

    if (done) void refetchPremiumQueries(client);
    return { done, message: answer.message, isRefused: !done && !isLost };
  };
}

async function hasHappened(client: GraphQLClient, isMade: (membership: Premium) => boolean) {
  const userId = Number(userStore.getState().user?.id ?? 0);
  const answer = await client
    .query({ query: getPassByUserId, variables: { userId }, fetchPolicy: 'no-cache', context: quietly })
    .catch(() => undefined);
  const latest = answer?.data?.passByUserId;
  return latest?.__typename === 'Premium' && isMade(latest);
}
