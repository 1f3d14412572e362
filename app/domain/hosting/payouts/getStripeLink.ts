import { clientRef } from '@/core/graphql/clientRef';
import type {
  CreateConnectAccountMutation,
  CreateConnectAccountMutationVariables,
  GetStripeExpressLinkQuery,
  GetStripeExpressLinkQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { userStore } from '@/core/stores/userStore';

const quietly = { fetchPolicy: 'network-only', context: { skipGenericErrorHandler: true } } as const;

/**
 * The way into the user's payout account, which is opened if need be. Empty when signed out; without a link, empty or
 * undefined.
 */
export async function getStripeLink(): Promise<string | undefined> {
  const { user } = userStore.getState();
  if (!user) return '';
  if (!user.stripe_id) return getSetUpLink();

  const hasSignedOut = watchSession();
  const dashboard = await getDashboardStripeLink();
  if (dashboard || hasSignedOut() || userStore.getState().userHasStripeConnectedAccount()) return dashboard;
  // Whoever left the set-up half-way has an account, but no dashboard yet.
  return getSetUpLink();
}

/** Opens an account for whoever has none. None on a failure. */
async function getSetUpLink(): Promise<string | undefined> {
  const answer = await clientRef.client
    ?.mutate({ mutation: createConnectAccount, ...quietly })
    .catch(() => undefined);
  return answer?.data?.createConnectAccount?.url;
}

/** Empty when the server has no link; none on a failure. */
export async function getDashboardStripeLink(): Promise<string | undefined> {
  const answer = await clientRef.client
    ?.query({ query: getStripeExpressLink, ...quietly })
    .catch(() => undefined);
  return answer && (answer.data?.getStripeExpressLink?.url ?? '');
}

const createConnectAccount: TypedDocumentNode<
  CreateConnectAccountMutation,
  CreateConnectAccountMutationVariables
> = gql`
  mutation createConnectAccount {
    createConnectAccount {
      url
    }
  }
`;

const getStripeExpressLink: TypedDocumentNode<GetStripeExpressLinkQuery, GetStripeExpressLinkQueryVariables> =
  gql`
  query getStripeExpressLink {
    getStripeExpressLink {
      url
    }
  }
`;
