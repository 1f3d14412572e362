import { useEffect, useState } from 'react';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { useActivePartnerships } from '@/domain/partnerships/useActivePartnerships';
import { useRefreshReferralMilestone } from '@/domain/referrals/useRefreshReferralMilestone';
import { useRefreshSearchFilters } from '@/domain/search/useRefreshSearchFilters';

/** Keeps fresh what other tabs read. It draws nothing, waits for nobody, and nobody waits for it. */
export function Refresher() {
  const [isHomeSeen, setIsHomeSeen] = useState(false);
  useEffect(() => void splashHidden.then(() => setIsHomeSeen(true)), []);
  return isHomeSeen && <Loads />;
}

function Loads() {
  useActivePartnerships();
  useRefreshSearchFilters(true);
  useRefreshReferralMilestone(true);
  return null;
}
