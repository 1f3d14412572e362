/** How long money takes to the card that paid. It stays on one line: a hyphen alone would let it break. */
export const DAYS_TO_REFUND = '5-\u20607\u00a0business days';

export const cancelledByHost = {
  title: "We're sorry your booking was cancelled",
  subtitle_line1: "To make it up to you, we're issuing a full refund in Lagunex Credits",
  subtitle_line1_emphasis: 'with an additional 10%',
  subtitle_line2:
    'This makes it easier to book an even better pool on Lagunex! Or, you can receive a full refund to your original payment method.',
  credits_description: '10% credit bonus, available immediately',
  accept_credits: 'Accept Credits Refund',
  accept_cash: 'Accept cash refund',
  lagunex_credits: 'Lagunex Credits',
  cash_refund: 'original payment',
} as const;

export const cancelledByGuest = {
  title: 'Choose your refund option',
  subtitle_line1:
    'You can choose between a refund to your original payment method OR a refund in Lagunex Credits.',
  subtitle_line2: 'Lagunex Credits are available instantly, allowing you to book another space immediately!',
  credits_description: 'Available immediately',
  accept_credits: 'Accept Credits Refund',
  confirm_cancellation: 'Confirm cancellation',
  /** The caller puts in the amount. */
  refund_klarna: "You'll be refunded {amount}",
  lagunex_credits: 'Lagunex Credits',
  cash_refund: 'original payment',
} as const;

/** For a guest who wanted to cancel, and whose host was quicker. */
export const CANCELLED_BY_HOST = 'Your host has already canceled this booking.';
export const CHOOSE_REFUND = 'You get everything back. Choose how you would like to be refunded.';
