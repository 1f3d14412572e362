import { createUserStore } from '@/core/stores/createUserStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';

/** What the latest booking was paid with, for what is added to it right afterwards. */
export const useLastPaymentStore = createUserStore<{
  bookingId?: number;
  paymentMethod?: CheckoutPaymentMethod;
}>(() => ({}));
