import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    OffPeakDiscounts: { listingId?: string; goBackOnSave?: boolean; onBackAction?: () => void } | undefined;
  }
}

export function OffPeakDiscountsScreen() {
  return <NotBuiltYet title="Off-peak discounts" />;
}
