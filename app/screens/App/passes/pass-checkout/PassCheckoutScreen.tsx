import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassCheckout: {
      listing: unknown;
      pass: unknown;
      fromRenewPass?: boolean;
      fromPassRecommendations?: boolean;
      potentialSavings?: number;
    };
  }
}

export function PassCheckoutScreen() {
  return <NotBuiltYet title="Pass checkout" />;
}
