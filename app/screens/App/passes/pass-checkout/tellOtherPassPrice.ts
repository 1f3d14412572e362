import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { formatPassMoney } from '@/domain/passes/passFigures';
import type { GuestPass } from '@/domain/passes/passFragments';

/**
 * A purchase goes out without its price, which can change on the way: the host asks for more, or the credits are spent
 * on another phone. So the guest hears what the pass has cost, if that is not what the screen said, in cents.
 */
export function tellOtherPassPrice({ pricePaid }: GuestPass, shown: number | undefined) {
  if (shown === undefined || pricePaid.amount === shown) return;
  const price = formatPassMoney(pricePaid);
  const expected = formatPassMoney({ ...pricePaid, amount: shown });
  showToast({
    type: ToastTypes.ERROR,
    text1: `The price has just changed. Your pass costs ${price}, not ${expected}.`,
    // Long enough to read the figures.
    visibilityTime: 10_000,
  });
}
