import { PassState, PassType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The hours a month in which a host can sell them. */
export const BUNDLE_HOURS = [8, 12, 16] as const;
export type BundleHours = (typeof BUNDLE_HOURS)[number];

export type HourBundle = HostPassV2 & { hoursPerMonth: BundleHours };

/** Among all that a host sells for a listing, the passes that are plain bundles of hours, on sale or not. */
export const getHourBundles = (passes: readonly HostPassV2[] = []): HourBundle[] =>
  passes.filter(
    (pass): pass is HourBundle =>
      pass.type === PassType.FIXED_HOURS && BUNDLE_HOURS.some((hours) => hours === pass.hoursPerMonth),
  );

export const isOnSale = ({ state }: Pick<HostPassV2, 'state'>) => state === PassState.ACTIVE;
