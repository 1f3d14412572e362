import type {
  BookedServicesQuery,
  BookedServicesQueryVariables,
  BookLifeguardMutation,
  BookLifeguardMutationVariables,
  BookMonitorMutation,
  BookMonitorMutationVariables,
  CheckLifeguardAvailabilityQuery,
  CheckLifeguardAvailabilityQueryVariables,
  CheckMonitorAvailabilityQuery,
  CheckMonitorAvailabilityQueryVariables,
  ReserveLifeguardMutation,
  ReserveLifeguardMutationVariables,
  ReserveMonitorMutation,
  ReserveMonitorMutationVariables,
  ServiceTimeSlotFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

// A guest adds a lifeguard to a booking, and its host a monitor. Both are refused with an error.

/** Whether somebody is free for a booking, and who. It goes from screen to screen as it came. */
export type ServiceAvailability = CheckLifeguardAvailabilityQuery['checkLifeguardAvailability'];

export const serviceTimeSlotFragment: TypedDocumentNode<ServiceTimeSlotFragment> = gql`
  fragment ServiceTimeSlot on ServiceTimeSlot {
    timeSlotId
    timeSlotDateAndTime
    providerId
    providerFirstName
    providerLastName
    price
  }
`;

export const checkLifeguardAvailability: TypedDocumentNode<
  CheckLifeguardAvailabilityQuery,
  CheckLifeguardAvailabilityQueryVariables
> = gql`
  query checkLifeguardAvailability($input: CheckServiceAvailabilityInput!) {
    checkLifeguardAvailability(input: $input) {
      available
      service { ...ServiceTimeSlot }
    }
  }
  ${serviceTimeSlotFragment}
`;

export const checkMonitorAvailability: TypedDocumentNode<
  CheckMonitorAvailabilityQuery,
  CheckMonitorAvailabilityQueryVariables
> = gql`
  query checkMonitorAvailability($input: CheckServiceAvailabilityInput!) {
    checkMonitorAvailability(input: $input) {
      available
      service { ...ServiceTimeSlot }
    }
  }
  ${serviceTimeSlotFragment}
`;

export const reserveLifeguard: TypedDocumentNode<
  ReserveLifeguardMutation,
  ReserveLifeguardMutationVariables
> = gql`
  mutation reserveLifeguard($input: ReserveServiceInput!) {
    reserveLifeguard(input: $input) {
      id
      reservationId
    }
  }
`;

export const reserveMonitor: TypedDocumentNode<ReserveMonitorMutation, ReserveMonitorMutationVariables> = gql`
  mutation reserveMonitor($input: ReserveServiceInput!) {
    reserveMonitor(input: $input) {
      id
      reservationId
    }
  }
`;

/** The guest pays at once, with a saved card. */
export const bookLifeguard: TypedDocumentNode<BookLifeguardMutation, BookLifeguardMutationVariables> = gql`
  mutation bookLifeguard($input: BookServiceInput!) {
    bookLifeguard(input: $input) {
      id
      __typename
    }
  }
`;

/** The fee comes out of the host's earnings. */
export const bookMonitor: TypedDocumentNode<BookMonitorMutation, BookMonitorMutationVariables> = gql`
  mutation bookMonitor($input: BookServiceInput!) {
    bookMonitor(input: $input) {
      id
      __typename
    }
  }
`;

/** Who is coming, for when the answer to a booking got lost. */
export const bookedServices: TypedDocumentNode<BookedServicesQuery, BookedServicesQueryVariables> = gql`
  query bookedServices($bookingId: Int!) {
    reservationDetails(id: $bookingId) {
      id
      lifeguard { id }
      monitor { id }
    }
  }
`;
