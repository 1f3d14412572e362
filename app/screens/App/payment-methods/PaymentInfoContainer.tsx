/*
 * Registers the route for adding a card and connects its params to the form. The new card goes
 * back through a callback in the params.
 */
import type { ScreenProps } from '@/core/navigation/routes';
import type { PaymentSource } from '@/core/stores/userStore';
import type { CardFormOrigin } from '@/domain/payments/cards/useTrackSavedCard';
import { PaymentInfo } from './PaymentInfo';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PaymentInfo:
      | (CardFormOrigin & {
          /** Receives the card that was added. */
          onNavigateBack?: (card: PaymentSource) => void;
          bookingId?: string | number | null;
          isMultiDip?: boolean;
        })
      | undefined;
  }
}

export function PaymentInfoContainer({ navigation, route }: ScreenProps<'PaymentInfo'>) {
  // The route can be opened without params, and then the form gets undefined for each of these.
  const { onNavigateBack, from, duringCheckout, listingId } = route.params ?? {};

  // The opener receives the card before this screen closes.
  function handBack(card: PaymentSource) {
    onNavigateBack?.(card);
    navigation.goBack();
  }

  return <PaymentInfo {...{ from, duringCheckout, listingId }} onAddedMethod={handBack} />;
}
