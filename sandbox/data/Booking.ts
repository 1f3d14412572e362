import type { Cents } from './countries';
import type { CancellationPolicy, DiscountKind, Listing, ListingAmenity } from './Listing';
import { HOUR } from './time';

export const BookingStatus = {
  Pending: 0,
  Approved: 1,
  Declined: 2,
  Confirmed: 3,
  PaymentFailed: 4,
  Cancelled: 5,
  Completed: 6,
  /** An inquiry: a question about a day and time, without a request. */
  Empty: 7,
  PreApproved: 8,
  CancelledAdmin: 10,
  Expired: 11,
  /** It waits for a payment that the guest confirms on the phone. */
  PaymentProcessing: 12,
  InquiryExpired: 13,
  CancelledAdminHost: 53,
  CancelledAdminGuest: 54,
} as const;
export type BookingStatus = (typeof BookingStatus)[keyof typeof BookingStatus];

export const statusName = ({ status }: Pick<Booking, 'status'>) =>
  Object.entries(BookingStatus).find(([, code]) => code === status)?.[0];

/** How long a request or an inquiry waits for its answer. */
export const ANSWER_HOURS = 24;

/** How long a special offer waits at most. */
export const OFFER_HOURS = 72;

export interface Party {
  adults: number;
  children: number;
  infants: number;
  pets: number;
}

export interface BookingReason {
  id: number;
  label: string;
  icon: string;
}

/** Something that comes off a price. */
export interface PriceCut {
  kind: DiscountKind | 'pass';
  title: string;
  /** Absent for the hours of a pass. */
  percent?: number;
  promoId?: number;
  amount: Cents;
}

/** As the host offered it on the day of the booking. */
interface BookedExtra extends Pick<ListingAmenity, 'id' | 'price' | 'priceType'> {
  title: string;
  amount: Cents;
}

/** Fixed when the booking is made: a later change of the listing's prices leaves it alone. */
export interface BookingPrice {
  hours: number;
  guests: number;
  isDaily: boolean;
  /** The host has set it for this booking. */
  isSpecialOffer: boolean;
  /** Of an hour, or of the day where `isDaily`, for the guests included. */
  rate: Cents;
  base: Cents;
  /** How many guests the base is for; null when it is for any party. */
  guestsIncluded: number | null;
  extraGuests: Cents;
  extras: BookedExtra[];
  /** In the order in which they came off. */
  cuts: PriceCut[];
  subtotal: Cents;
  serviceFee: Cents;
  /** What a member is spared. */
  waivedFee: Cents;
  credits: Cents;
  /** What the guest pays in money, the deposit aside. */
  total: Cents;
  hostFee: Cents;
  hostEarnings: Cents;
  deposit: Cents;
}

/** How the guest is asked to invite the others. */
export type InvitesExperiment = 'Control' | 'Test1' | 'Test2' | 'Test3';

export interface Cancellation {
  by: 'guest' | 'host' | 'admin';
  at: Date;
  reason: string;
  /** In the canceller's own words. */
  explanation?: string;
  /** A guest who cancels too late gets nothing but the service fee back, unless the host refunds more. */
  isForfeited?: boolean;
  /** After a host has cancelled: what the guest has chosen in return. Until then nothing is given back. */
  compensation?: 'Credits110' | 'FullRefund' | 'NotSelected';
  /** How many entries the ledger had before: the later ones belong to it. */
  ledgerLength?: number;
}

/** All of a booking's price that was still to be given back. What a change makes cheaper is no part of it. */
interface BookingRefund {
  at: Date;
  /** The way it came. */
  money: Cents;
  /** In credits, those that were spent included. */
  credits: Cents;
  /** How many entries the ledger had before: the later ones belong to it. */
  ledgerLength: number;
}

/** What a change of a booking can touch. */
export interface BookingTerms {
  start: Date;
  end: Date;
  party: Party;
  /** The paid extras, by the ids of the listing's amenities. */
  amenityIds: number[];
  price: BookingPrice;
  /** How many hours of the guest's pass it takes. */
  passHours?: number;
  /** By the terms of which pass it takes them. The guest may hold another by now. */
  passId?: number;
}

/** A change that waits for a payment on the phone, for the other side's answer, or for both in turn. */
export interface BookingChange {
  id: number;
  terms: BookingTerms;
  by: 'guest' | 'host';
  at: Date;
  isUnpaid: boolean;
  needsAnswer: boolean;
  /** What pays a higher price. */
  paidWith: string | null;
  note: string | null;
  /** In percent. */
  hostDiscount: number;
  /** What a host's refund takes off for anything but hours that a pass gets back. */
  givenBack?: Cents;
}

/** A lifeguard or a monitor who comes to a booking. */
export interface BookedService {
  id: number;
  kind: 'lifeguard' | 'monitor';
  providerId: number;
  providerName: string;
  price: Cents;
  /** What the guest paid with. A monitor is paid out of the host's earnings. */
  cardId?: string;
}

export interface Booking extends BookingTerms {
  id: number;
  listingId: number;
  guestId: number;
  status: BookingStatus;
  reason: Readonly<BookingReason> | null;
  /** A saved card, or "google_pay" or "klarna". */
  cardId: string | null;
  /** What holds the deposit, where a change has brought or raised it. */
  depositCardId?: string | null;
  /** The guest's pass that pays for it, or did before a change: `passHours` say whether it does. */
  guestPassId?: number;
  /** How many of its hours went back when the booking came to nothing, or was refunded. */
  passHoursBack?: number;
  /** Confirmed without asking the host. */
  isInstant?: boolean;
  /** The host gets it once the booking is paid. */
  messageForHost?: string;
  /** What a partner wanted to know, by the keys of its survey. */
  surveyAnswers?: Record<string, string>;
  invitesExperiment?: InvitesExperiment;
  /** What the guest had before booking. It is there again if the payment fails. */
  inquiry?: Booking;
  /** What an inquiry has not named. It is made up here, and nobody hears of it. Without a day there are no hours. */
  leftOpen?: 'day' | 'hours';
  createdAt: Date;
  confirmedAt: Date | null;
  checkedInAt: Date | null;
  cancellation: Cancellation | null;
  /** What counts for this guest, where it isn't the listing's present one. */
  formerPolicy?: Readonly<CancellationPolicy>;
  /** The same of the prices. */
  formerRates?: Readonly<Pick<Listing, 'dayDiscounts' | 'dayPrices' | 'pricing' | 'promotions'>>;
  refund?: BookingRefund;
  /** When the guest first asked for one. */
  refundRequestedAt?: Date;
  change?: BookingChange;
  /** When a proposal of the host has come to nothing, and they were left with what the guest had asked for. */
  proposalEndedAt?: Date;
  /** When the guest left, once a refund of a part has made the stay shorter afterwards. */
  leftAt?: Date;
  /** What it was before its latest change. */
  former?: { terms: BookingTerms; until: Date };
  services?: BookedService[];
}

/** How long a request waits for its host, counted from its creation. The app is told whole hours. */
export const answerHoursOf = ({ createdAt, proposalEndedAt = createdAt }: Booking): number =>
  ANSWER_HOURS + Math.ceil((proposalEndedAt.getTime() - createdAt.getTime()) / HOUR);

/** Nothing where the guest has named no day. */
export const namedStart = ({ leftOpen, start }: Pick<Booking, 'leftOpen' | 'start'>): Date | undefined =>
  leftOpen === 'day' ? undefined : start;

/** What a host can still do about a stay counts from here. */
export const endOfStay = ({ leftAt, end }: Pick<Booking, 'end' | 'leftAt'>): Date => leftAt ?? end;

const hasStatus =
  (...statuses: BookingStatus[]) =>
  (booking: Pick<Booking, 'status'>) =>
    statuses.includes(booking.status);

/** A payment on the phone is still to come, or never came. To its host and in the chat, it is no booking. */
export const lacksPayment = hasStatus(BookingStatus.PaymentProcessing, BookingStatus.PaymentFailed);

/** Nobody else can have the listing for these hours. */
export const holdsItsTime = hasStatus(
  BookingStatus.PaymentProcessing,
  BookingStatus.Pending,
  BookingStatus.Approved,
  BookingStatus.Confirmed,
  BookingStatus.Completed,
);

/** A change that waits for its payment or its answer holds the hours that it is to have, too. */
export function heldTimes(booking: Booking): Pick<BookingTerms, 'end' | 'passHours' | 'price' | 'start'>[] {
  if (!holdsItsTime(booking)) return [];
  return booking.change ? [booking, booking.change.terms] : [booking];
}

/** Paid for, and not called off since. */
export const isPaid = hasStatus(BookingStatus.Confirmed, BookingStatus.Completed);

export const isInquiry = hasStatus(
  BookingStatus.Empty,
  BookingStatus.PreApproved,
  BookingStatus.InquiryExpired,
);

const isOpen = hasStatus(
  BookingStatus.PaymentProcessing,
  BookingStatus.Pending,
  BookingStatus.Approved,
  BookingStatus.Confirmed,
  BookingStatus.Empty,
  BookingStatus.PreApproved,
);

/** It may still happen, or is happening now. */
export function isAhead(booking: Booking, now: Date): boolean {
  return isOpen(booking) && booking.end > now;
}

/** Credits are money of the guest's, too. */
export const paidFor = ({ total, credits }: Pick<BookingPrice, 'credits' | 'total'>): Cents =>
  total + credits;

export function partySize({ adults, children, infants, pets }: Party): number {
  return adults + children + infants + pets;
}
