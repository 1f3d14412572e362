/*
 * Requests a price breakdown through two queries, a public one and another with its own input
 * type, which spread the same fragment. Either result therefore has the same shape, and code that
 * reads a PricingSummary needn't know which query ran. The section and line types are derived from
 * that fragment's generated type, so they follow it when it changes.
 */
import type {
  PricingSummaryPublicQuery,
  PricingSummaryPublicQueryVariables,
  PricingSummaryQuery,
  PricingSummaryQueryVariables,
  SummaryFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type PricingSummary = SummaryFragment;
export type PriceSection = PricingSummary['display_sections'][number];
export type PriceLine = PriceSection['lines'][number];

/**
 * It is sent only as part of the two queries below, which spread it by the name summary; renaming
 * it means changing both spreads.
 */
const summaryFragment: TypedDocumentNode<SummaryFragment> = gql`
  fragment summary on PricingSummary {
    subtotal
    guest_price
    host_earnings
    security_deposit { amount }
    amenity_pricing { amount amenity_count }
    additional_guest_pricing { amount }
    service_fee_pricing { amount }
    host_fee_pricing { amount }
    premium_savings { premium_savings premium_not_saving }
    display_sections {
      lines { title amount subtitle is_discount is_total is_subtotal is_premium }
    }
    base_pricing { amount max_guests_for_price hourly_rate duration_hours }
    credit_pricing { amount }
    reservation_discounts { title amount discount_type }
    credit_earnings { amount earned_credit_type }
    display_full_price
    klarna_eligible
    klarna_cancellation_fee
    upsell_discount { amount discount hoursLeft hoursUsed }
  }
`;

/**
 * The fragment has to stay interpolated after the query, since a spread without its definition
 * makes the document invalid.
 */
export const pricingSummaryPublic: TypedDocumentNode<
  PricingSummaryPublicQuery,
  PricingSummaryPublicQueryVariables
> = gql`
  query pricingSummaryPublic($data: PricingSummaryPublicInput!) {
    pricingSummaryPublic(data: $data) { ...summary }
  }
  ${summaryFragment}
`;

export const pricingSummary: TypedDocumentNode<PricingSummaryQuery, PricingSummaryQueryVariables> = gql`
  query pricingSummary($data: PricingSummaryInput!) {
    pricingSummary(data: $data) { ...summary }
  }
  ${summaryFragment}
`;
