/*
 * Picks the award to show from a listing's badges, or undefined while the BADGES_2025 flag is off.
 */
import { getAwardInfoFromBadges } from 'korvane';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';

export function useShownAward(badges?: readonly string[] | null) {
  const showsAwards = useFeatureFlag(FeatureFlags.BADGES_2025);
  return showsAwards ? getAwardInfoFromBadges(badges) : undefined;
}
