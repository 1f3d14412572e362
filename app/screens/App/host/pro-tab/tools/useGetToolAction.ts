import { HostPressedAddAbandonCartDiscountEnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { config } from '@/core/config';
import { ProToolTarget } from '@/core/enums/marketing';
import { useApolloClient } from '@/core/graphql/hooks';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { applyHostSelectedListingToStores } from '@/domain/hosting/selected-listing/hostSelectedListing';
import { openBusinessKit } from '@/domain/hosting/sharing/openBusinessKit';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import type { ProToolCard } from '@/screens/App/host/pro-tab/getProTab';

type ToolCard = Pick<ProToolCard, 'target' | 'unlockCondition' | 'customUrl'>;

/** Opens what a tool is for, unless it is still locked. */
export function useGetToolAction(listingId: string) {
  const client = useApolloClient();
  const navigation = useAppNavigation();
  const { navigate } = navigation;
  // Loaded ahead, so that a press knows where to go.
  const { currentSettings } = useAbandonCartSettings({ listingId, skip: !listingId });

  function toolAction({ target, unlockCondition, customUrl }: ToolCard) {
    if (unlockCondition) return;
    switch (target) {
      case ProToolTarget.DownloadPostCard:
        return openBusinessKit(listingId);
      case ProToolTarget.CustomUrl:
      case ProToolTarget.DownloadIGTemplates:
        return navigate('WebViewComponent', { url: customUrl || config.DOWNLOAD_IG_TEMPLATES_URL });
      case ProToolTarget.ManageGuests:
        return navigate('ManageGuests');
      case ProToolTarget.CreateAnnouncement:
        return navigate('FansChooseAudience', { listingId });
      case ProToolTarget.LaunchMembership:
        return openRouteEntry(navigation, hostPassesEntry(listingId));
      case ProToolTarget.CreatePromoCode:
        return navigate('PromoCodesManagement', { listingId });
      case ProToolTarget.PostDeal:
        return navigate('PromoCodesManagement', {
          screen: 'FeaturedPromoEducation',
          params: { listingId },
          listingId,
        });
      case ProToolTarget.AbandonCartPromo:
        SegmentService.client?.hostPressedAddAbandonCartDiscount({
          enteredFrom: HostPressedAddAbandonCartDiscountEnteredFrom.Marketing,
        });
        // The abandoned-cart screens take their listing from the stores, which may hold another one.
        applyHostSelectedListingToStores(client, listingId);
        return navigate(currentSettings?.isActive ? 'AbandonCartForm' : 'AbandonCartIntro');
    }
  }

  return { toolAction };
}
