/*
 * Fetches a listing's pricing scheme, discounts, price rows and promotional offers in one request,
 * and derives the row types from the generated result. The offers come from one field that is read
 * twice, once for a date and once for a time window, and each reading has its own skip flag.
 * Scheme, discounts and prices are selected whatever the flags say.
 */
import type { PricingDetailsQuery, PricingDetailsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type PricingDetails = PricingDetailsQuery['pricingDetails'];
export type PricingTier = PricingDetails['pricing'][number];
export type PricingDiscount = PricingDetails['discounts'][number];

/**
 * The two aliases are needed because GraphQL can't merge one field with different arguments under
 * the same name. Both skip flags are non-null without a default, so a caller must send them even
 * when it wants both readings.
 */
export const pricingDetails: TypedDocumentNode<PricingDetailsQuery, PricingDetailsQueryVariables> = gql`
  query pricingDetails(
    $data: PricingDetailsInput!
    $smartPricingDate: Date
    $smartPricingStartDatetime: DateTimeTz
    $smartPricingEndDatetime: DateTimeTz
    $skipSmartPricingByDate: Boolean!
    $skipSmartPricingByDatetime: Boolean!
  ) {
    pricingDetails(data: $data) {
      smart_pricing_by_date: smart_pricing_display(date: $smartPricingDate)
        @skip(if: $skipSmartPricingByDate) {
        off_peak_pricing { title description icon }
        long_booking_pricing { title description icon }
        same_day_pricing { title description icon }
      }
      smart_pricing_by_datetime: smart_pricing_display(
        start_datetime: $smartPricingStartDatetime
        end_datetime: $smartPricingEndDatetime
      ) @skip(if: $skipSmartPricingByDatetime) {
        long_booking_pricing { title description icon }
        same_day_pricing { title description icon }
      }
      pricing_scheme
      discounts {
        title
        subtitle
        discount
        amount
        urgency_text
        discount_type
        can_redeem
      }
      pricing {
        title
        hourly_price
        full_hourly_price
        modified_price
        full_modified_price
        subtitle
        min_guests
        max_guests
        daily_price
        full_daily_price
      }
    }
  }
`;
