import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/**
 * Returns to the pricing menu after a save in the first generation. The menu may lie beneath the editor, or else
 * replaces it.
 */
export const returnToPricingMenu = (listingId: string | undefined) =>
  RootNavigation.dispatch(StackActions.popTo('ManagePoolPricingScreen', { listingId }, { merge: true }));
