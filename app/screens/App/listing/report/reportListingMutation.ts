/*
 * Declares the mutation that sends a reason and a listing id, both required, and asks back only
 * whether it succeeded.
 */
import type { ReportListingMutation, ReportListingMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const reportListing: TypedDocumentNode<ReportListingMutation, ReportListingMutationVariables> = gql`
  mutation reportListing($reason: String!, $listingId: ID!) {
    reportListing(reason: $reason, listingId: $listingId) { succeeded }
  }
`;
