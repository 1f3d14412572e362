import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    FansChoosePromoCode: undefined;
  }
}

export function FansChoosePromoCode() {
  return <NotBuiltYet title="Choose a promo code" />;
}
