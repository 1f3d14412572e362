/** What the server says when the answer to a change has gone through. */
export const EditBookingSuccessStatus = {
  approve: 'APPROVE_BOOKING_SUCCESSFUL',
  cancel: 'CANCEL_BOOKING_UPDATE_SUCCESS',
  decline: 'EDIT_BOOKING_DECLINED_SUCCESSFUL',
  appleGooglePay: 'WAITING_FOR_GOOGLE_APPLE_PAYMENT',
} as const;
