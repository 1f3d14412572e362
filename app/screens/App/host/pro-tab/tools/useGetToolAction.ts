/*
 * Maps a tool's target to the function that opens it: a screen of the app, a web page, the
 * business kit or the cart offer. The settings of the cart offer are requested when the hook first
 * runs, as its screen depends on them. Functions are made while rendering, but nothing opens until
 * one is called.
 */
import { toWebAddress } from '@/components/utils/text/toWebAddress';
import { config } from '@/core/config';
import { ProToolTarget } from '@/core/enums/marketing';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { openBusinessKit } from '@/domain/hosting/sharing/openBusinessKit';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';
import { useOpenCartOffer } from '@/domain/hosting/useOpenCartOffer';
import type { ProToolCard } from '@/screens/App/host/pro-tab/getProTab';

type ToolCard = Pick<ProToolCard, 'target' | 'unlockCondition' | 'customUrl'>;

/** What the tools of a listing lead to. */
export function useGetToolAction(listingId: string) {
  const navigation = useAppNavigation();
  // The whole navigation is kept as well, since openRouteEntry needs it.
  const { navigate } = navigation;
  // Loaded ahead, so that a press knows where to go.
  const cartOffer = useAbandonCartSettings({ listingId, fetchPolicy: 'cache-and-network' });
  // The opener gets the settings being loaded, and the flag tells when a press is waiting for
  // them.
  const [openCartOffer, isOpeningCartOffer] = useOpenCartOffer(listingId, cartOffer);

  // Returns undefined and not an idle function when there is no address, so that the card loses
  // its button.
  const pageOpener = (url: string | undefined) =>
    url ? () => navigate('WebViewComponent', { url }) : undefined;

  function findOpener({ target, customUrl }: ToolCard) {
    // Worked out for all targets, but used only by the templates and by the default case.
    const page = toWebAddress(customUrl);
    switch (target) {
      case ProToolTarget.DownloadPostCard:
        return () => openBusinessKit(listingId);
      case ProToolTarget.CustomUrl:
      case ProToolTarget.DownloadIGTemplates:
        // An address on the card comes first, and the app's own templates page stands in if there
        // is no usable one.
        return pageOpener(page ?? config.DOWNLOAD_IG_TEMPLATES_URL);
      case ProToolTarget.ManageGuests:
        return () => navigate('ManageGuests', { listingId });
      case ProToolTarget.CreateAnnouncement:
        return () => navigate('FansChooseAudience', { listingId });
      case ProToolTarget.LaunchMembership:
        return () => openRouteEntry(navigation, hostPassesEntry(listingId));
      case ProToolTarget.CreatePromoCode:
        return () => navigate('PromoCodesManagement', { listingId });
      case ProToolTarget.PostDeal:
        // Opens a screen inside the promo codes. The id is given twice, once for that inner screen
        // and once for the route around it.
        return () =>
          navigate('PromoCodesManagement', {
            screen: 'FeaturedPromoEducation',
            params: { listingId },
            listingId,
          });
      case ProToolTarget.AbandonCartPromo:
        return openCartOffer;
      // The server may know tools that this app has no screen for.
      default:
        // Also reached by known tools without a case above and by a card without a target. They
        // open the card's page, if it has one.
        return pageOpener(page);
    }
  }

  // A tool with an unlock condition gets a function that does nothing, so its button stays but
  // leads nowhere. An empty condition counts as none.
  return {
    /** For a press on a tool. Undefined where it leads nowhere, so that it isn't drawn as a button. */
    toolAction: (tool: ToolCard) => (tool.unlockCondition ? () => undefined : findOpener(tool)),
    // Only the cart offer can keep a press waiting, so no other card is ever busy.
    isOpening: ({ target }: ToolCard) => target === ProToolTarget.AbandonCartPromo && isOpeningCartOffer,
  };
}
