import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import type { PassCheckoutListing } from './PassCheckoutListing';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassCheckout: {
      listing: PassCheckoutListing;
      pass: HostPassV2;
      /** It goes on with a pass that the guest has had. */
      fromRenewPass?: boolean;
      fromPassRecommendations?: boolean;
      /** What the pass would save on the booking under way, in currency units. */
      potentialSavings?: number;
    };
  }
}

export function PassCheckoutScreen() {
  return <NotBuiltYet title="Pass checkout" />;
}
