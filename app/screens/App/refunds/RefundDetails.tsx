import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    RefundDetails: {
      reservation: unknown;
      reason?: string | null;
      refundAmount?: number;
      changeInput?: unknown;
    };
  }
}

export function RefundDetails() {
  return <NotBuiltYet title="Refund details" />;
}
