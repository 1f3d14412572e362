/*
 * Typed GraphQL documents that read the services a host offers at a listing and save them again as
 * one list. Each joins its text to the generated result and variable types, so a caller gets both
 * checked.
 */
import type {
  GetHostServicesQuery,
  GetHostServicesQueryVariables,
  SaveHostServicesMutation,
  SaveHostServicesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Asks for the disabled services too, so that one that is switched off still comes with its title,
 * text and price.
 */
export const getHostServices: TypedDocumentNode<GetHostServicesQuery, GetHostServicesQueryVariables> = gql`
  query getHostServices($id: Int!) {
    poolPublic(id: $id) {
      id
      country_code
      listingType { id name }
      enabled_host_services(include_disabled: true) {
        id
        title
        description
        price_type
        price_amount
        advance_notice
        is_service_enabled
        is_service
        amenity {
          id
          icon
          name
        }
      }
    }
  }
`;

/**
 * The list of services must be given, though the schema lets single entries be null.
 */
export const saveHostServices: TypedDocumentNode<
  SaveHostServicesMutation,
  SaveHostServicesMutationVariables
> = gql`
  mutation saveHostServices($poolId: Int!, $data: [HostServiceInput]!) {
    saveListingHostServices(pool_id: $poolId, data: $data) {
      status
      message
      pool_premium_amenity {
        id
        title
        is_service_enabled
        price_type
        price_amount
      }
    }
  }
`;
