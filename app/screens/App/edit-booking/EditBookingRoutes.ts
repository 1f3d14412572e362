import type { NavigationProp } from '@react-navigation/native';

/** The steps inside the flow. The first bears the name of the flow's own route. */
export type EditBookingRoutes = {
  EditBookingScreen: { isRescheduleFlow?: boolean } | undefined;
  EditSpecialOfferScreen: undefined;
  EditBookingConfirmScreen: undefined;
  EditBookingHostDiscountScreen: undefined;
  EditBookingReviewChangesScreen: undefined;
};

export type EditBookingNavigation = NavigationProp<EditBookingRoutes>;
