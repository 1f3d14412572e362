import type { GuestPass } from '@/domain/passes/passFragments';
import { useChargeInfo } from '@/domain/passes/useChargeInfo';
import { usePassLineItems } from '@/screens/App/passes/pass-checkout/purchase/usePassLineItems';

/** What it costs to bring a pass back, in currency units: what is still due to activate it, or else another month. */
export function useRepairPrice({ id, passId }: GuestPass, isActivation: boolean) {
  const charge = useChargeInfo(id, { skip: !isActivation });
  const month = usePassLineItems(passId, false, { skip: isActivation });

  if (isActivation) {
    return {
      price: charge.info?.activationChargeAmount ?? 0,
      isLoading: charge.isLoading,
      problem: charge.hasFailed ? "We couldn't find out what is due for your Pass." : undefined,
      retry: charge.retry,
    };
  }
  const { lineItems, problem, retry } = month;
  return {
    price: (lineItems?.totalPrice.amount ?? 0) / 100,
    isLoading: !lineItems && !problem,
    problem,
    retry,
  };
}
