import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ScreenProps } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { EditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingConfirmScreen } from './EditBookingConfirmScreen';
import { EditBookingHostDiscountScreen } from './EditBookingHostDiscountScreen';
import type { EditBookingRoutes } from './EditBookingRoutes';
import { EditBookingScreen } from './EditBookingScreen';
import { EditSpecialOffer } from './EditSpecialOffer';
import { EditStatusSheet } from './EditStatusSheet';
import { EditBookingReviewChangesScreen } from './review/EditBookingReviewChangesScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditBookingScreen: {
      bookingId: number;
      /** Where the flow begins, in place of its first step. */
      screen?: keyof EditBookingRoutes;
      /** Called when the flow is done, with whether the booking was changed. */
      backAction?: (changed: boolean) => void;
      isSpecialOfferEdit?: boolean;
      isFromRefund?: boolean;
      isRescheduleFlow?: boolean;
    };
  }
}

const Stack = createNativeStackNavigator<EditBookingRoutes>();

/** The change of one booking, from its first edit to the answer. */
export function EditBookingNavigator({ route }: ScreenProps<'EditBookingScreen'>) {
  const { bookingId, backAction, isSpecialOfferEdit, isFromRefund, isRescheduleFlow } = route.params;

  return (
    <EditBookingContext bookingId={String(bookingId)} backAction={backAction} isFromRefund={isFromRefund}>
      <Stack.Navigator
        {...flowStackDefaults}
        initialRouteName={isSpecialOfferEdit ? 'EditSpecialOfferScreen' : 'EditBookingScreen'}
      >
        <Stack.Screen
          name="EditBookingScreen"
          component={EditBookingScreen}
          initialParams={{ isRescheduleFlow }}
        />
        <Stack.Screen name="EditSpecialOfferScreen" component={EditSpecialOffer} />
        <Stack.Screen name="EditBookingConfirmScreen" component={EditBookingConfirmScreen} />
        <Stack.Screen name="EditBookingHostDiscountScreen" component={EditBookingHostDiscountScreen} />
        <Stack.Screen name="EditBookingReviewChangesScreen" component={EditBookingReviewChangesScreen} />
      </Stack.Navigator>
      <EditStatusSheet />
    </EditBookingContext>
  );
}

/**
 * The flow's route and its first step are both called "EditBookingScreen". A call with a `bookingId` means the flow, so
 * it is left to the app's stack. Otherwise a second press on the button that has opened the flow at its review would
 * lead from there to the first step.
 */
function leaveFlowToApp<State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> {
  const rules = stackDefaults.UNSTABLE_router(router);
  return {
    ...rules,
    getStateForAction(state, action, options) {
      const { params } = (action.payload ?? {}) as { params?: object };
      if (action.type === 'NAVIGATE' && params && 'bookingId' in params) return null;
      return (rules.getStateForAction ?? router.getStateForAction)(state, action, options);
    },
  };
}

const flowStackDefaults = { ...stackDefaults, UNSTABLE_router: leaveFlowToApp };
