import type { PricingSummaryInput } from '@/core/graphql/generated';

export type LagunexPremiumUpsellCardProps = {
  loading: boolean;
  handlePricingRefresh(): void;
  pricingSummaryInputVariables?: PricingSummaryInput;
};

/** Offers the membership with what it would do for this very booking. */
export function LagunexPremiumUpsellCard(_props: LagunexPremiumUpsellCardProps) {
  return null;
}
