import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    InitiateRefund: { reservation: unknown };
  }
}

export function InitiateRefund() {
  return <NotBuiltYet title="Start a refund" />;
}
