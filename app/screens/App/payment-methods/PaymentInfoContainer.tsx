import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PaymentInfo:
      | {
          from?: string;
          onNavigateBack?: (method: unknown) => void;
          duringCheckout?: boolean;
          listingId?: string | number | null;
          bookingId?: string | number | null;
          isMultiDip?: boolean;
        }
      | undefined;
  }
}

export function PaymentInfoContainer() {
  return <NotBuiltYet title="Add a card" />;
}
