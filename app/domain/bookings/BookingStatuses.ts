/** The server's codes. A real `enum`, so that a code gives its name back: `BookingStatuses[7]` is "Empty". */
export enum BookingStatuses {
  Pending = 0,
  Approved = 1,
  Declined = 2,
  Confirmed = 3,
  PaymentFailed = 4,
  Cancelled = 5,
  Completed = 6,
  /** An inquiry: a conversation without a booking request. */
  Empty = 7,
  /** An inquiry that the guest may now book instantly. */
  PreApproved = 8,
  CancelledAdmin = 10,
  Expired = 11,
  /** Holds its hours until the guest has paid on the phone. */
  PaymentProcessing = 12,
  InquiryExpired = 13,
  CancelledAdminHost = 53,
  CancelledAdminGuest = 54,
  RejectedForAbuse = 55,
}
