import { useEffect } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { ScreenProps } from '@/core/navigation/routes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SavedCards:
      | {
          selectAMethod?: boolean;
          selectedMethod?: CheckoutPaymentMethod;
          from?: string;
          onNavigateBack?: (method?: CheckoutPaymentMethod) => void;
          onBack?: () => void;
          showAppleGooglePay?: boolean | null;
          isMultiDip?: boolean;
          listingId?: string | number;
          bookingId?: string | number;
          checkoutType?: string;
          passId?: string | number;
          passName?: string;
          passType?: string;
        }
      | undefined;
  }
}

export function SavedCardsContainer({ navigation, route }: ScreenProps<'SavedCards'>) {
  // Brings back the sheet that stepped aside for this screen.
  const onBack = route.params?.onBack;
  useEffect(() => navigation.addListener('beforeRemove', () => onBack?.()), [navigation, onBack]);

  return <NotBuiltYet title="Payment methods" />;
}
