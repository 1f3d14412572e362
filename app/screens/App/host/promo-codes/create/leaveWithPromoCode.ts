/*
 * Picks one of four ways out of the form by the flags of its route, and hands the code on by store
 * or by route params. The order of the checks matters, since several flags can be set at once:
 * fans come first, then the featured flow, then the plain way back. With no flag the code is
 * announced on the list.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { fansStoreStore } from '@/domain/hosting/fans/fansStore';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import type { PromoCodesRoutes } from '@/screens/App/host/promo-codes/PromoCodesRoutes';

/** Goes on to where the new code is wanted. The form leaves the stack: going back must not offer to save it again. */
export function leaveWithPromoCode(
  { navigation, route: { params } }: NativeStackScreenProps<PromoCodesRoutes, 'CreatePromoCode'>,
  promo: ListingPromocode,
) {
  const { selectedListingId } = params;

  if (params.isFansPromoFlow) {
    fansStoreStore.getState().setPromoCode(promo);
    // If the form is the only route of its stack, this closes the whole stack, and the message
    // then opens right above the screen before.
    navigation.goBack();
    RootNavigation.navigate('FansPromoMessage');
  } else if (params.isFeaturedPromoFlow) {
    const listingId = selectedListingId;
    navigation.replace('FeaturedPromoCodeMessage', { selectedListingId, listingId, promo, isNewPromo: true });
  } else if (params.goBackToPreviousScreen) {
    // Goes back in the parent, which takes away the whole promo code stack and not just the form.
    navigation.getParent()?.goBack();
  } else {
    hostAnalyticsStore.getState().setLatestLivePromoCode(promo);
    navigation.popTo('PromoCodesList', { selectedListingId });
  }
}
