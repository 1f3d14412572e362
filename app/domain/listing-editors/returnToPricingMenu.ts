import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';

/** After a save in the first generation: the menu may lie beneath the editor, or take its place. */
export const returnToPricingMenu = (listingId: string | undefined) =>
  RootNavigation.dispatch(StackActions.popTo('ManagePoolPricingScreen', { listingId }, { merge: true }));
