/*
 * Shows the card that leads to the listing's promo codes, with a "New" badge until the host has
 * opened it. Opening clears the badge before leaving, so it is gone when the host comes back.
 */
import { HostPressedCreatePromoCodeEnteredFrom } from '@/core/analytics/plan/enums';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { useUserStore } from '@/core/stores/userStore';
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { useWakeUpCard } from '@/domain/hosting/marketing/useWakeUpCard';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';

export function PromoCodesCta() {
  const { navigate } = useAppNavigation();
  // The store may hold null, which becomes undefined for the route parameter. The card opens
  // without a listing too.
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId) ?? undefined;
  const userId = useUserStore(({ user }) => user?.id);
  const { isNew, dismiss } = useWakeUpCard('PromoCodes');

  function open() {
    dismiss();
    // A second mark, kept in the sheets store, is cleared along with the card's badge. It needs
    // the user's id, so it is left alone when no user is loaded.
    if (userId) useSheetsStore.getState().setShowNewPromoCodeBadge(false, userId);
    navigate('PromoCodesManagement', {
      listingId,
      shouldTrack: true,
      fromScreen: HostPressedCreatePromoCodeEnteredFrom.Manage,
    });
  }

  return (
    <MarketingTabSectionCta
      icon="PromoCodeCta"
      title="Create a new promo!"
      subtitle="Share codes with friends and on social media."
      showNewBadge={isNew}
      onPress={open}
    />
  );
}
