import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SecurityDepositSetup: { listingId: string | number };
  }
}

export function SecurityDepositSetup() {
  return <NotBuiltYet title="Security deposit" />;
}
