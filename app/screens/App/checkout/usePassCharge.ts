import { GuestPassState } from '@/core/enums/passes';
import { useApolloClient } from '@/core/graphql/hooks';
import { Localization } from '@/core/localization/Localization';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { passSentAlong } from '@/domain/booking-submission/passSentAlong';
import type { CheckoutPass } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { fetchChargeInfo } from '@/domain/passes/fetchChargeInfo';
import { useChargeInfo } from '@/domain/passes/useChargeInfo';
import { tellFailure } from '@/domain/payments/tellFailure';
import type { Obstacle } from './Obstacle';

const write = ({ pass }: CheckoutPass, amount: number) =>
  Localization().formatCurrency(amount, { currency: pass.price.currencyCode, showZeroCents: true });

/**
 * What the booking charges besides its own price: the first one with a pass that is still being bought pays for the pass,
 * too.
 */
export function usePassCharge() {
  const client = useApolloClient();
  const pass = useCheckoutStore((state) => state.selectedPass);
  const isSentAlong = useCheckoutStore((state) => !!passSentAlong(state));
  const isPending = pass?.state === GuestPassState.PENDING;
  // Asked together with the price, which tells later whether the pass is of use.
  const { info, isLoading, hasFailed, retry } = useChargeInfo(pass?.id ?? '', { skip: !isPending });
  if (!isPending || !isSentAlong) return { isLoading: false, isStillTheCharge: async () => true };

  const amount = info?.activationChargeAmount ?? 0;
  const obstacle: Obstacle = {
    words: "We couldn't load what you will be charged for your Pass.",
    way: 'Try again',
    onPress: retry,
  };
  return {
    isLoading,
    obstacle: hasFailed ? obstacle : undefined,
    /** As text. Undefined where nothing is due. */
    charge: amount > 0 ? write(pass, amount) : undefined,

    /** Asks again right before the payment, and tells the guest if it has changed. */
    async isStillTheCharge() {
      const latest = await fetchChargeInfo(client, pass.id);
      const due = latest?.activationChargeAmount ?? 0;
      if (info && latest && due === amount) return true;
      retry();
      tellFailure(
        latest
          ? `What you will be charged for your Pass is now ${write(pass, due)}. Please take a look, then confirm again.`
          : couldNotCheck('what you will be charged for your Pass'),
      );
      return false;
    },
  };
}
