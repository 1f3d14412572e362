import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManagePasses: { afterPurchase?: boolean; purchasedPassName?: string } | undefined;
  }
}

export function ManagePassesScreen() {
  return <NotBuiltYet title="Your passes" />;
}
