import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LagunexPremium: undefined;
  }
}

export function LagunexPremiumPage() {
  return <NotBuiltYet title="Membership" />;
}
