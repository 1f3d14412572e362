import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectRefundReason: { reservation: unknown };
  }
}

export function RefundReasons() {
  return <NotBuiltYet title="Reason for the refund" />;
}
