import type { GuestPass } from '@/domain/passes/passFragments';
import { useChargeInfo } from '@/domain/passes/useChargeInfo';
import { usePassMonth } from '@/domain/passes/usePassMonth';
import { usePassLineItems } from '@/screens/App/passes/pass-checkout/purchase/usePassLineItems';

/** What it costs to bring a pass back, and for how long: to the guest, that is one question. */
export function useRepairPrice(pass: GuestPass, isActivation: boolean) {
  const due = useDue(pass, isActivation);
  // One that was cancelled and still runs goes on after that.
  const { month, ...term } = usePassMonth(
    pass.pass.listingId,
    pass.passId,
    pass.isActive ? pass.end : undefined,
  );
  const problem = due.problem ?? term.problem;

  return {
    price: due.price,
    lastDay: month?.lastDay,
    isTooLate: term.isTooLate,
    findMonthNews: term.findMonthNews,
    isLoading: !problem && (due.isLoading || !month),
    problem,
    retry() {
      due.retry();
      term.retry();
    },
  };
}

/** In currency units: what is still to pay to activate it, or else another month. */
function useDue({ id, passId }: GuestPass, isActivation: boolean) {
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
