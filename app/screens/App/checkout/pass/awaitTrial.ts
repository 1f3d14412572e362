import type { useFittingTrial } from '@/domain/passes/upsell/useFittingTrial';
import { tellFailure } from '@/domain/payments/tellFailure';
import type { CheckoutPrice } from '@/screens/App/checkout/useCheckoutPrice';

/** Nobody can book at a price before it is known whether the trial is a part of it. */
export function awaitTrial(
  { summary, isReady, ...price }: CheckoutPrice,
  check: ReturnType<typeof useFittingTrial>['check'],
): CheckoutPrice {
  return {
    ...price,
    async isStillThePrice() {
      // Its price would be refused, and the guest told to check their connection.
      if (!(await check.isStillOnSale())) {
        tellFailure(
          'Your pass trial is no longer on sale. Please take a look at the price, then confirm again.',
        );
        return false;
      }
      const isSame = await price.isStillThePrice();
      // Another price may also decide otherwise about the trial.
      if (!isSame) check.retry();
      return isSame;
    },
    isReady: isReady && !check.loading && !check.hasFailed,
    summary: {
      ...summary,
      loading: summary.loading || check.loading,
      hasFailed: summary.hasFailed || check.hasFailed,
      retry() {
        summary.retry();
        check.retry();
      },
    },
  };
}
