import { BookingStatuses } from '@/domain/bookings/BookingStatuses';

/** The older names of `BookingStatuses`, which new code does not need. */
export const ReservationStatuses = {
  PENDING: BookingStatuses.Pending,
  DECLINED: BookingStatuses.Declined,
  CONFIRMED: BookingStatuses.Confirmed,
  PAYMENT_FAILED: BookingStatuses.PaymentFailed,
  CANCELLED: BookingStatuses.Cancelled,
  COMPLETED: BookingStatuses.Completed,
  EMPTY_BOOKING: BookingStatuses.Empty,
  PRE_APPROVE: BookingStatuses.PreApproved,
  CANCELLED_ADMIN: BookingStatuses.CancelledAdmin,
  EXPIRED: BookingStatuses.Expired,
  PAYMENT_PROCESSING: BookingStatuses.PaymentProcessing,
  EXPIRED_INQUIRY: BookingStatuses.InquiryExpired,
  CANCELLED_BY_HOST: BookingStatuses.CancelledAdminHost,
  CANCELLED_BY_SWIMMER: BookingStatuses.CancelledAdminGuest,
  REJECTED_ABUSE_DECISION: BookingStatuses.RejectedForAbuse,
} as const;
