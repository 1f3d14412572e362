import { lazyPiece } from '@/components/lazyPiece';
import { usePassIntroduction } from '@/domain/hosting/introducing-memberships/usePassIntroduction';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';

const IntroducingMembershipsCard = lazyPiece<{ section: 'hosting' }>(
  () =>
    require('@/domain/hosting/introducing-memberships/IntroducingMembershipsCard').IntroducingMembershipsCard,
);

/** Heads the contents of a tab, and scrolls away with them. */
export function PassIntroduction() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // The dashboard has waited for the answer already.
  const isIntroducing = usePassIntroduction('hosting', listingId, 0);
  return !!listingId && isIntroducing && <IntroducingMembershipsCard section="hosting" />;
}
