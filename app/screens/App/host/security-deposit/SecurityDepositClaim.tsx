import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SecurityDepositClaim: { listingId: string | number; reservationId: string | number };
  }
}

export function SecurityDepositClaim() {
  return <NotBuiltYet title="File a claim" />;
}
