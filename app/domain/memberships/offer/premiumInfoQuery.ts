/*
 * Asks in one request for all that the membership offers are worded from: the two offers, the
 * texts of the entry cards and the mobile banner. The hooks in useSummerPass send it and hand the
 * answer to `getEntryCopy` and `getOfferCopies`. Both `copy` fields are renamed to `text`, the
 * name under which those functions read them.
 */
import type { PremiumInfoQuery, PremiumInfoQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type PremiumInfo = PremiumInfoQuery['premiumInfo'];

/**
 * Only the summer offer selects `earlyBirdSpecial`, so the early-bird block can be built from that
 * offer alone.
 */
export const premiumInfoQuery: TypedDocumentNode<PremiumInfoQuery, PremiumInfoQueryVariables> = gql`
  query premiumInfo($input: PremiumInfoInput) {
    premiumInfo(input: $input) {
      mobileBanner {
        label
        sublabel
        cta
      }
      summerPass {
        currentPrice
        fullPrice
        buyCopy
        disclaimerCopy
        title
        benefitsTitle
        perks
        selection {
          headerCopy
          salesCopy
        }
        saleEndDate
        earlyBirdSpecial {
          saleEndDate
          headerCopy
          text: copy
        }
      }
      monthlyPass {
        currentPrice
        fullPrice
        buyCopy
        disclaimerCopy
        title
        benefitsTitle
        perks
        selection {
          headerCopy
          salesCopy
        }
      }
      bookingUpsell {
        upsellHeaderCopy
        upsellCopy
        earnableCredits
        serviceFeesSaved
      }
      profileEntryPoint {
        headerCopy
        text: copy
      }
    }
  }
`;
