/** Where a guest is on the way to a cancelled booking. */
export type CancelStep =
  | 'reason'
  | 'booking-request'
  | 'dont-cancel'
  | 'option-to-reschedule'
  | 'confirm-refund'
  | 'confirm-free'
  | 'confirm-not-refund'
  | 'membeship-charges-info'
  | 'cancelled-by-host'
  | 'success';

/** What a guest wants instead of the booking. */
export type CancelChoice = 'reschedule' | 'refund' | 'free';

export type RefundMethod = 'credits' | 'cash';
