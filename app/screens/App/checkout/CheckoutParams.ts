import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

export type CheckoutParams = BookingFlowParams & {
  /** The host has made a price for an inquiry. */
  mode?: 'special_offer_checkout';
  specialOfferId?: string;
  customPrice?: number;
  messageSentId?: number;
  customOnBack?: () => void;
  /** A partner's booking that costs something. */
  isPaidPartnership?: boolean;
  surveyResponse?: Record<string, string>;
  submitCaption?: string;
};
