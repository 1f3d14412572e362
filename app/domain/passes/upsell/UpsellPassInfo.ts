import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The pass that a guest starts with a booking. */
export type UpsellPassInfo = {
  hostPass: HostPassV2;
  /** What the guest may choose from. */
  hostPasses: HostPassV2[];
  /** The prices of `hostPass`. */
  passPricing?: ListingPass;
  allPassesPricing: ListingPass[];
};
