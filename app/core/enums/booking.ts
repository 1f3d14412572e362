/*
 * Names the states and choices around paying for a booking: special offers, discounts, payment
 * methods, refunds, compensation and deposits. Each constant shares its name with a type taken
 * from its keys. The spelling varies between lists, and names are case-sensitive.
 */
import { enumOf } from './enumOf';

export const BookingSpecialOfferStatus = enumOf('Accepted', 'Canceled', 'Declined', 'Expired', 'Pending');
export type BookingSpecialOfferStatus = keyof typeof BookingSpecialOfferStatus;

/**
 * Pass is the one name in this list that is not in capitals, so it cannot be matched as "PASS".
 */
export const DiscountType = enumOf('FEATURED_PROMO', 'FIRST_BOOKING', 'MEMBERSHIP_UPSELL', 'Pass', 'WEEKDAY');
export type DiscountType = keyof typeof DiscountType;

export const GuestCancelRefundType = enumOf('Credits');
export type GuestCancelRefundType = keyof typeof GuestCancelRefundType;

/** What a guest chose after the host cancelled. */
export const GuestCompensation = enumOf('Credits110', 'FullRefund', 'NotSelected');
export type GuestCompensation = keyof typeof GuestCompensation;

export const PaymentMethod = enumOf('card', 'credits', 'klarna');
export type PaymentMethod = keyof typeof PaymentMethod;

/** When a host cancels. */
export const RefundType = enumOf('host_cancel_cash', 'host_cancel_credits');
export type RefundType = keyof typeof RefundType;

/** The state of a claim on a deposit. */
export const SecurityDepositEnum = enumOf('open', 'refunded', 'resolved', 'under_review');
export type SecurityDepositEnum = keyof typeof SecurityDepositEnum;

/**
 * The names of GuestCompensation without NotSelected, for places where a choice has to be made. A
 * new kind of compensation that guests may pick has to be added to both lists.
 */
export const SelectableGuestCompensation = enumOf('Credits110', 'FullRefund');
export type SelectableGuestCompensation = keyof typeof SelectableGuestCompensation;
