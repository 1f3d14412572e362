import { usePaymentLock } from '@/domain/payments/paymentLock';

/** From a press that pays to the last word about it. */
export const untilPaid = () =>
  new Promise<void>((resolve) => {
    const check = ({ isPaying }: { isPaying: boolean }) => {
      if (!isPaying) resolve();
    };
    usePaymentLock.subscribe(check);
    check(usePaymentLock.getState());
  });
