/** The server's codes, as the guest's cards name them. `BookingStatuses` is their older twin. */
export const ReservationStatuses = {
  PENDING: 0,
  DECLINED: 2,
  CONFIRMED: 3,
  PAYMENT_FAILED: 4,
  CANCELLED: 5,
  COMPLETED: 6,
  /** An inquiry: a conversation without a booking request. */
  EMPTY_BOOKING: 7,
  PRE_APPROVE: 8,
  CANCELLED_ADMIN: 10,
  EXPIRED: 11,
  PAYMENT_PROCESSING: 12,
  EXPIRED_INQUIRY: 13,
  CANCELLED_BY_HOST: 53,
  CANCELLED_BY_SWIMMER: 54,
  REJECTED_ABUSE_DECISION: 55,
} as const;
