import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import type { ScreenProps } from '@/core/navigation/routes';
import { useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { CardFormOrigin } from '@/domain/payments/cards/useTrackSavedCard';
import { SavedCards } from './SavedCards';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SavedCards:
      | {
          /** A method is chosen for a payment. Otherwise the cards are managed. */
          selectAMethod?: boolean;
          selectedMethod?: CheckoutPaymentMethod | null;
          from?: CardFormOrigin['from'];
          /** Receives the choice, once it is confirmed. */
          onNavigateBack?: (method?: CheckoutPaymentMethod) => void;
          /** The screen was left without a choice. */
          onBack?: () => void;
          /** Wallets are on offer unless this is false or null. */
          showAppleGooglePay?: boolean | null;
          isMultiDip?: boolean;
          listingId?: string | number | null;
          bookingId?: string | number | null;
          checkoutType?: string;
          passId?: string | number;
          passName?: string;
          passType?: string;
        }
      | undefined;
  }
}

export function SavedCardsContainer(props: ScreenProps<'SavedCards'>) {
  const paymentMethods = useUserStore((state) => state.paymentMethods);
  const { searchId } = useSearchAnalytics();

  return <SavedCards {...props} paymentMethods={paymentMethods} searchId={searchId} />;
}
