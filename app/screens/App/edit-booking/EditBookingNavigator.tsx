import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    EditBookingScreen: {
      bookingId: number;
      screen?:
        | 'EditBookingScreen'
        | 'EditSpecialOfferScreen'
        | 'EditBookingConfirmScreen'
        | 'EditBookingHostDiscountScreen'
        | 'EditBookingReviewChangesScreen';
      backAction?: (changed: boolean) => void;
      isSpecialOfferEdit?: boolean;
      isFromRefund?: boolean;
      isRescheduleFlow?: boolean;
    };
  }
}

export function EditBookingNavigator() {
  return <NotBuiltYet title="Change booking" />;
}
