import type { GuestPassState, PassType } from '@/core/enums/passes';
import type { PremiumAmenitiesFragment } from '@/core/graphql/generated';
import type { PaymentSource } from '@/core/stores/userStore';

export type BookingConfig = {
  /** "yyyy-MM-dd"; empty or absent until chosen. */
  selectedDate?: string;
  /** Decimal hours, 13.5 for 1:30 pm; 0 or absent until chosen. */
  startTime?: number;
  endTime?: number;
  /** The hours wanted, while the start is still open. */
  flexibleDuration?: number;
  adults: number;
  children?: number;
  infants?: number;
  pets?: number;
};

/** `active` says that it is chosen for this booking. */
export type CheckoutAmenity = PremiumAmenitiesFragment & { active?: boolean };

/** Amounts are in the main unit of the listing's currency. */
export type CheckoutPricing = {
  loading: boolean;
  guestTotal: number;
  subtotal: number;
  serviceFee: number;
  hostFee: number;
  /** What is left to pay for the place itself, without fees and extras. Credits are still to come off. */
  rent: number;
  securityDeposit: number;
  /** Undefined where the price names no discount of a pass, not even one of 0: then the pass covers nothing. */
  passDiscountAmount?: number;
  creditsEarnings: number;
  premiumSavings: number;
  premiumNotSaving: number;
};

export type CheckoutPromoCode = {
  id: string;
  name: string;
  discountType: 'amount' | 'percent';
  discountValue: number | null;
  discountPercent: number | null;
};

/** The guest's pass that pays for the booking. */
export type CheckoutPass = {
  id: string;
  passId: string;
  userId: string;
  state: GuestPassState;
  hoursLeft: number | null;
  /** When the current period ends, as ISO text. */
  end: string;
  pass: {
    type: PassType;
    name: string | null;
    price: { amount: number; currencyCode: string };
    maxGuests: number | null;
    maxActiveBookings?: number | null;
    /** The ids of the extras that it brings. */
    passAmenities?: string[] | null;
  };
};

/** A saved card, or a wallet, which has nothing but its id. */
export type CheckoutPaymentMethod = Pick<PaymentSource, 'id'> & Partial<PaymentSource>;

export type BookingReason = { id: string; label: string; icon: string };
