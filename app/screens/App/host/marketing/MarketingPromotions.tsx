import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    MarketingPromotions: undefined;
  }
}

export function MarketingPromotions() {
  return <NotBuiltYet title="Marketing" />;
}
