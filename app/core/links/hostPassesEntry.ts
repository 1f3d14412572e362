import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { readFeatureFlag } from '@/core/flags/readFeatureFlag';
import { isFirstGeneration } from '@/core/stores/appStore';

/** Where the newer kinds of a listing's passes are launched. */
export function newerPassesEntry(listingId: number | string) {
  // The flags may have failed to load, while the tabs are those of the last start.
  const poolPassesEnabled = readFeatureFlag(FeatureFlags.POOL_PASSES_INCL_ALT_PASSES) ?? true;
  return poolPassesEnabled
    ? ({ navigationKey: 'PoolPassesEntry', navigationParams: { listingId } } as const)
    : bundlesEntry(listingId);
}

/** The first screen of a listing's passes, which leads on to those of other forms. */
export const hostPassesEntry = (listingId: number | string) =>
  isFirstGeneration() ? bundlesEntry(listingId) : newerPassesEntry(listingId);

const bundlesEntry = (listingId: number | string) =>
  ({ navigationKey: 'MembershipSetup', navigationParams: { listingID: Number(listingId) } }) as const;
