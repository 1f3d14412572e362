/**
 * Lists the occasions for a review request and derives from them the type of their values.
 */
export const REVIEW_REASONS = {
  APP_VISITS: 'app_visits',
  FAVORITES: 'favorites',
  BOOKING_CONFIRMATION: 'booking_confirmation',
  INQUIRY_SENT: 'inquiry_sent',
  GUEST_REVIEW_SUBMITTED: 'guest_review_submitted',
} as const;

export type ReviewReason = (typeof REVIEW_REASONS)[keyof typeof REVIEW_REASONS];
