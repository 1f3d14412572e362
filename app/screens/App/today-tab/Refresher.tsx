import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { useRefreshSearchFilters } from '@/domain/search/filters/useRefreshSearchFilters';

/** Keeps fresh what other tabs read, also for who signs in on Home. It draws nothing, and waits for nobody. */
export function Refresher() {
  useActivePartnerships();
  useRefreshSearchFilters(true);
  useRefreshReferralMilestone(true);
  return null;
}
