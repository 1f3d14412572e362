import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ScreenProps } from '@/core/navigation/routes';
import { EditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import { EditBookingConfirmScreen } from './EditBookingConfirmScreen';
import { EditBookingHostDiscountScreen } from './EditBookingHostDiscountScreen';
import type { EditBookingRoutes } from './EditBookingRoutes';
import { EditBookingScreen } from './EditBookingScreen';
import { EditStatusSheet } from './EditStatusSheet';
import { flowStackDefaults } from './flowStackDefaults';
import { EditBookingReviewChangesScreen } from './review/EditBookingReviewChangesScreen';
import { EditSpecialOffer } from './special-offer/EditSpecialOffer';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditBookingScreen: {
      bookingId: number;
      /** Where the flow begins, in place of its first step. */
      screen?: keyof EditBookingRoutes;
      /** Hears, once the flow is done, whether the booking was changed in it. */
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
