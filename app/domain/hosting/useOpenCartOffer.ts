import { useSubmit } from '@/components/form/useSubmit';
import { HostPressedAddAbandonCartDiscountEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellUndone } from '@/core/toast/tellRefusal';
import { applyHostSelectedListingToStores } from '@/domain/hosting/selected-listing/hostSelectedListing';
import type { useAbandonCartSettings } from './useAbandonCartSettings';

type Offer = Pick<ReturnType<typeof useAbandonCartSettings>, 'currentSettings' | 'fetchSettings'>;

/**
 * Leads to what a listing offers to guests who leave the checkout if that runs, and else to its introduction. A press
 * waits until this is known: the second value says so.
 */
export function useOpenCartOffer(listingId: string | undefined, { currentSettings, fetchSettings }: Offer) {
  const client = useApolloClient();
  const { navigate } = useAppNavigation();

  return useSubmit(async (isInFront) => {
    SegmentService.client?.hostPressedAddAbandonCartDiscount({ enteredFrom: EnteredFrom.Marketing });
    let settings = currentSettings;
    if (listingId && settings === undefined) {
      settings = await fetchSettings();
      if (settings === undefined) return void tellUndone({ done: false });
      if (!isInFront()) return;
    }
    // These screens take their listing from the stores, which may hold another one.
    if (listingId) applyHostSelectedListingToStores(client, listingId);
    navigate(settings?.isActive ? 'AbandonCartForm' : 'AbandonCartIntro');
  });
}
