/*
 * The query takes no variables, so the key is not asked for per listing.
 */
import type { HostGuideQuery, HostGuideQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const hostGuideQuery: TypedDocumentNode<HostGuideQuery, HostGuideQueryVariables> = gql`
  query hostGuide {
    hostGuide { idempotencyKey }
  }
`;
