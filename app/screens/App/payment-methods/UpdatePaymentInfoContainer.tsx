import type { ScreenProps } from '@/core/navigation/routes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { UpdatePaymentInfo } from './UpdatePaymentInfo';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    UpdatePaymentInfo: {
      paymentMethod: CheckoutPaymentMethod;
      /** Called once the card has changed or gone. */
      onNavigateBack: () => void;
      from?: string;
      bookingId?: string | number | null;
    };
  }
}

export function UpdatePaymentInfoContainer({ navigation, route }: ScreenProps<'UpdatePaymentInfo'>) {
  const { paymentMethod, onNavigateBack } = route.params;

  function leave() {
    onNavigateBack();
    navigation.goBack();
  }

  return <UpdatePaymentInfo card={paymentMethod} onDone={leave} />;
}
