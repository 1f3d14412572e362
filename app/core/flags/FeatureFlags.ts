/*
 * Names the feature flags and decides from a loaded list whether one is on. The hook and the
 * reader outside components both go through `getFeatureFlagFromList`.
 */
import { isProduction } from '@/core/config';

/**
 * The server's list is searched for the value, not the key: `SUMMER_PASS` looks for 'premium_v2'.
 */
export const FeatureFlags = {
  MEMBERSHIPS: 'memberships',
  PARTNERSHIPS: 'partnerships',
  NIVLO_PASS_UPSELL: 'nivlo',
  ONBOARDING_V2: 'onboarding_v2',
  PRO_TAB: 'pro_tab_mobile',
  BADGES_2025: 'badges_2025',
  SUMMER_PASS: 'premium_v2',
  POOL_PASSES: 'pool_passes',
  EARNINGS_V2: 'earnings_v2',
  POOL_PASSES_INCL_ALT_PASSES: 'pool_passes_incl_alt_passes',
  POOL_PASSES_GUEST: 'pool_passes_guest',
  GUEST_REFERRAL_V2: 'guest_referral_v2',
  CHAT_TYPING_INDICATOR: 'chat_typing_indicator',
  MOBILE_ERROR_BOUNDARY_ACTIVE: 'mobile_error_boundary_active',
} as const;

export type FeatureFlagName = (typeof FeatureFlags)[keyof typeof FeatureFlags];

export type FeatureFlagOptions = {
  /** The server decides only in production; elsewhere the flag is `defaultValue`. */
  onlyProd?: boolean;
  /**
   * Counts only together with `onlyProd`, outside production. It does not replace a missing flag,
   * which reads false.
   */
  defaultValue?: boolean;
};

type FlagRecord = { name: string; value?: boolean | null; default_value?: boolean | null };

export function getFeatureFlagFromList(
  flags: readonly FlagRecord[] | null | undefined,
  name: FeatureFlagName,
  { onlyProd = false, defaultValue = true }: FeatureFlagOptions = {},
): boolean {
  if (onlyProd && !isProduction) return defaultValue;
  const flag = flags?.find((each) => each.name === name);
  // With `??` a false from the server wins over a default of true.
  return flag?.value ?? flag?.default_value ?? false;
}
