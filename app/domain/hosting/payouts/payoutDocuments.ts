/*
 * Holds the two GraphQL operations behind a host's payout account: a mutation that creates the
 * account and a query for the link to an existing one. Both answer with nothing but a `url`.
 */
import type {
  CreateConnectAccountMutation,
  CreateConnectAccountMutationVariables,
  GetStripeExpressLinkQuery,
  GetStripeExpressLinkQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const createConnectAccount: TypedDocumentNode<
  CreateConnectAccountMutation,
  CreateConnectAccountMutationVariables
> = gql`
  mutation createConnectAccount {
    createConnectAccount {
      url
    }
  }
`;

export const getStripeExpressLink: TypedDocumentNode<
  GetStripeExpressLinkQuery,
  GetStripeExpressLinkQueryVariables
> = gql`
  query getStripeExpressLink {
    getStripeExpressLink {
      url
    }
  }
`;
