/*
 * Asks for the marketplace's price advice on one input. The answer is a union: either the
 * recommended and acceptable ranges with a target price, or a message saying that the listing was
 * not found.
 */
import type {
  ServerOnboardingBasePriceV2Query,
  ServerOnboardingBasePriceV2QueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** What a size of party should pay an hour, in whole units of the currency. */
export const serverOnboardingBasePriceV2: TypedDocumentNode<
  ServerOnboardingBasePriceV2Query,
  ServerOnboardingBasePriceV2QueryVariables
> = gql`
  query serverOnboardingBasePriceV2($basePriceInput: GetBasePriceInput!) {
    basePrice(input: $basePriceInput) {
      ... on GetBasePriceResponse {
        recommendedMin
        recommendedMax
        acceptableMin
        acceptableMax
        minimumPrice
        targetPriceMajor
        lowCeiling
        midCeiling
        incrementMajor
        guestPriceCoefficient
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
`;

/**
 * Only the successful member of the union. Check __typename before treating an answer as one, as
 * usePriceColor does.
 */
export type BasePrice = Extract<
  ServerOnboardingBasePriceV2Query['basePrice'],
  { __typename: 'GetBasePriceResponse' }
>;
