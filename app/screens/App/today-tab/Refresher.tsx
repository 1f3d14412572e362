import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';

/** Refreshes what other tabs read, also after a sign-in on Home. Draws nothing, and nothing waits for it. */
export function Refresher() {
  useActivePartnerships();
  useRefreshSearchFilters(true);
  useRefreshReferralMilestone(true);
  return null;
}
