import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    UpdatePaymentInfo: {
      paymentMethod: unknown;
      onNavigateBack: () => void;
      from?: string;
      bookingId?: string | number | null;
    };
  }
}

export function UpdatePaymentInfoContainer() {
  return <NotBuiltYet title="Edit card" />;
}
