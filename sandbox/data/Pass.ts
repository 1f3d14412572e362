import type { Cents } from './countries';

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
  maxGuests: number;
  /** The longest part of one visit that it covers. */
  maxVisitHours: number;
  /** How many visits may lie ahead at once. */
  maxUpcoming: number | null;
  /** The listing's paid extras that come with it. */
  amenityIds: number[];
  /** Friday to Sunday. */
  weekends: boolean;
  holidays: boolean;
  /** Until 11 in the morning only. */
  morningsOnly: boolean;
  /** A limited-time offer for a first month. */
  offer: { amount: Cents; until: Date } | null;
  createdAt: Date;
}

export type GuestPassState =
  'ACTIVATION_FAILED' | 'CANCELED' | 'PAID' | 'PAYMENT_FAILED' | 'PENDING' | 'RENEWAL_FAILED' | 'RENEWED';

/** One month of a pass, as a guest bought it. */
export interface GuestPass {
  id: number;
  passId: number;
  guestId: number;
  state: GuestPassState;
  start: Date;
  end: Date;
  hoursLeft: number;
  paid: Cents;
  creditsUsed: Cents;
  /** The saved card, or a wallet's name. */
  paymentSourceId: string | null;
  autoRenew: boolean;
  /** The visit that it began with. Until its `end`, the guest may still turn the pass down. */
  trialBookingId?: number;
  cancellation: { at: Date; reason: string } | null;
  createdAt: Date;
}

/** Paid, or about to be: the guest needs no other for the same space. */
export const isKept = ({ state }: GuestPass) => ['PAID', 'PENDING', 'RENEWED'].includes(state);

/** One that was cancelled can be used until its month is over. */
const usableStates: GuestPassState[] = ['PAID', 'RENEWED', 'CANCELED'];

/** Its hours can be booked now. */
export function isRunning({ state, start, end }: GuestPass, now: Date): boolean {
  return usableStates.includes(state) && start <= now && now < end;
}
