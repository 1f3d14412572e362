/*
 * Gives back a function that opens the right editor for a type of score: prices, photos or the
 * availability calendar. The listing is the one selected in the host analytics store; without one,
 * the function does nothing.
 */
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { openPhotos, openPrices } from '@/domain/hosting/tips/tipDestinations';
import { listingDetailsForTipsAndPerformance } from '@/domain/hosting/tips/tipDocuments';
import type { ScoreInfoType } from './ScoreInfoType';

/** Opens where the host can raise a score of the selected listing. */
export function useScoreEditor(type: ScoreInfoType) {
  const { navigate } = useAppNavigation();
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  // Fetched ahead for PRICE alone, as only openPrices takes the details. Until they arrive it is
  // passed undefined.
  const { data } = useQuery(listingDetailsForTipsAndPerformance, {
    variables: { id: Number(listingId) },
    skip: !listingId || type !== 'PRICE',
    context: ownErrors.context,
  });

  // The remaining types match no branch, so calling it for them has no effect.
  return () => {
    if (!listingId) return;
    if (type === 'PRICE') openPrices(listingId, data?.myPool);
    if (type === 'PHOTOS') openPhotos(listingId);
    if (type === 'AVAILABILITY')
      navigate('ManagePoolAvailabilityScreen', {
        poolId: listingId,
        listingId,
        enteredFrom: 'performanceScores',
      });
  };
}
