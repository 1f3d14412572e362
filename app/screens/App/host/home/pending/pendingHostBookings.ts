/*
 * Defines the query for one page of a host's bookings with the id and status of each.
 */
import type { PendingHostBookingsQuery, PendingHostBookingsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The alias makes the server's `hasMoreItems` arrive as `hasMorePages`, the name to read in the
 * result.
 */
export const pendingHostBookings: TypedDocumentNode<
  PendingHostBookingsQuery,
  PendingHostBookingsQueryVariables
> = gql`
  query pendingHostBookings($input: HostBookingsInput!) {
    hostBookings(input: $input) {
      data { id status }
      paginatorInfo { hasMorePages: hasMoreItems }
    }
  }
`;
