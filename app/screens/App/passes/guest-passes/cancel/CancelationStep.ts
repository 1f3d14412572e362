/**
 * Steps of a cancellation, numbered from 0 in the order the guest walks through them.
 */
export enum CancelationStep {
  Information = 0,
  Reason = 1,
  Refund = 2,
  Success = 3,
}
