import type { PricingScheme } from '@/core/enums/listing';

type Price = { pricing_scheme?: PricingScheme | null };

/** What a host charges by, or would begin with: group sizes, which have suggested prices. */
export const getPricingScheme = (price?: Price | null): PricingScheme => price?.pricing_scheme ?? 'TIERED';
