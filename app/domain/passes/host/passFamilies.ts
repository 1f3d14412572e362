import { PassType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';

export const TYPED_PASSES = [PassType.EARLY_BIRD, PassType.WEEKDAY, PassType.ALL_ACCESS] as const;

/** A listing's passes come in three forms, each of which has screens of its own. */
export type PassFamily = 'bundles' | 'typed' | 'newer';

export function passFamilyOf({ type }: Pick<HostPassV2, 'type'>): PassFamily {
  if (type === PassType.FIXED_HOURS) return 'bundles';
  return TYPED_PASSES.some((typed) => typed === type) ? 'typed' : 'newer';
}
