import type { Span } from './availability';
import type { Cents } from './countries';
import type { Weekday } from './Listing';

export type PassType =
  | 'ALL_ACCESS'
  | 'BASKETBALL_PRO'
  | 'BASKETBALL_STANDARD'
  | 'BASKETBALL_VIP'
  | 'EARLY_BIRD'
  | 'EARLY_BIRD_V2'
  | 'FAMILY_AND_FRIENDS'
  | 'FIXED_HOURS'
  | 'PICKLEBALL_PRO'
  | 'PICKLEBALL_STANDARD'
  | 'PICKLEBALL_VIP'
  | 'STANDARD_ACCESS'
  | 'TENNIS_PRO'
  | 'TENNIS_STANDARD'
  | 'TENNIS_VIP'
  | 'VIP_ACCESS'
  | 'WEEKDAY';

/** A month of hours that a host sells for one listing. */
export interface HostPass {
  id: number;
  listingId: number;
  type: PassType;
  name: string;
  description: string | null;
  state: 'ACTIVE' | 'DRAFT' | 'INACTIVE';
  hoursPerMonth: number;
  /** Of one hour, before the discount and without the guest's fee. */
  hourly: Cents;
  /** Percent off what the hours would cost one by one. */
  discountPercent: number;
  /** Without the fee, where its host has named a price for the month. The discount then only tells what that saves. */
  ownPrice?: Cents;
  /** Until its host names a price, that of a draft follows its hours. */
  isPriceNamed?: boolean;
  maxGuests: number;
  /** The longest part of one visit that it covers, where shorter ones are allowed: see `visitHoursOf`. */
  maxVisitHours: number;
  /** How many visits may lie ahead at once. */
  maxUpcoming: number | null;
  /** The listing's paid extras that come with it. */
  amenityIds: number[];
  days: Weekday[];
  holidays: boolean;
  /** On the listing's clock, in decimal hours. Without them, whenever the listing is open. */
  hours: Span | null;
  /** No month begins after the listing's season. */
  endsWithSeason?: boolean;
  /** A limited-time offer for a first month. */
  offer: { amount: Cents; until: Date } | null;
  createdAt: Date;
}

export type GuestPassState =
  'ACTIVATION_FAILED' | 'CANCELED' | 'PAID' | 'PAYMENT_FAILED' | 'PENDING' | 'RENEWAL_FAILED' | 'RENEWED';

/** What one month of a guest's pass was, and has cost. */
export interface PaidMonth {
  passId: number;
  start: Date;
  end: Date;
  paid: Cents;
  /** What has paid for it, and gets its refund. */
  paidWith: string | null;
  creditsUsed: Cents;
  /** The visit that it began with. What that has cost went towards the month, and is no part of `paid`. */
  trialBookingId?: number;
  /** Where the month was not refunded, the guest has kept the rest of it. */
  cancellation: { at: Date; reason: string; isRefunded?: boolean } | null;
}

/**
 * A guest's pass with its present or last month. A renewal keeps the record, and with it the visits that it pays for.
 */
export interface GuestPass extends PaidMonth {
  id: number;
  guestId: number;
  state: GuestPassState;
  /** Changes that wait for an answer hold some of them: see `usesOf`. */
  hoursLeft: number;
  /** The saved card, or a wallet's name, that pays from now on. */
  paymentSourceId: string | null;
  autoRenew: boolean;
  /** When it was bought, or bought again. */
  createdAt: Date;
  /** When the next month was due that has been put off since, as its hours were closed. */
  waitsSince?: Date;
  /** Since when no other month would follow. Soon after, it ends for good: see `settlePasses`. */
  isLastSince?: Date;
  /** Of the visit that it began with, by its host, hours aside. It still goes towards the first month. */
  givenBack?: Cents;
  /** When its host's block was first found. The visits ahead still count on it. */
  barredAt?: Date;
  /** One for the same space could still be used then. Its hours and visits went on with this one. */
  hasTakenOver?: boolean;
  /** The latest first. */
  pastMonths: PaidMonth[];
}

/** Paid, or about to be: it goes on by itself, and the guest needs no other for the same space. */
export const isKept = ({ state }: GuestPass) => ['PAID', 'PENDING', 'RENEWED'].includes(state);

/** Its month is over, and the next one waits for its hours. */
export const isWaiting = ({ state, start, waitsSince = start }: GuestPass): boolean =>
  ['PAID', 'RENEWED'].includes(state) && waitsSince > start;

/** One that was cancelled can be used until its month is over. */
const usableStates: GuestPassState[] = ['PAID', 'RENEWED', 'CANCELED'];

/** Its hours can be booked now. */
export function isRunning({ state, start, end }: GuestPass, now: Date): boolean {
  return usableStates.includes(state) && start <= now && now < end;
}
