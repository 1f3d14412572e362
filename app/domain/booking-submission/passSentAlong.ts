import type { CheckoutChoices } from './Submission';

/**
 * The pass that the booking is sent with. The guest cannot always take off one that no longer covers it, and the server
 * refuses that.
 */
export const passSentAlong = ({
  selectedPass,
  pricing,
}: Pick<CheckoutChoices, 'pricing' | 'selectedPass'>) =>
  pricing?.passDiscountAmount === 0 ? undefined : selectedPass;
