import { areaState } from '../data/areaState';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import { userById } from '../data/lookups';
import { dayIn } from '../data/time';
import type { User } from '../data/User';
import type { World } from '../data/World';
import type { MembershipKind } from './terms';

/** A guest has one record of a kind at most, which a renewal takes up again. */
export interface Premium {
  __typename: 'Premium';
  id: number;
  userId: number;
  type: MembershipKind;
  status: 'ACTIVE' | 'CANCELED' | 'EXPIRED' | 'PAUSED' | 'PAYMENT_FAILED';
  autoRenewState: 'DISABLED' | 'ENABLED';
  startDatetimeUtc: Date;
  endDatetimeUtc: Date;
  pausedAt: Date | null;
  /** When it can be paused again. */
  nextPauseFrom?: Date;
  paymentSourceId: string | null;
  /** Of each period to come. */
  price: { amount: Cents; currencyCode: string };
  /** For a month of the period that runs. */
  paid: Cents;
  /** What its owner was told to lose when it was cancelled. */
  creditsToLose?: Cents;
}

/** The one that was bought or renewed last comes last. */
export const premiumsOf = areaState((): Premium[] => []);

export const latestOf = (world: World, userId: number, kind?: MembershipKind): Premium | undefined =>
  premiumsOf(world).findLast((premium) => premium.userId === userId && (!kind || premium.type === kind));

/** The one whose benefits its owner has now, paused or cancelled or not. */
export function runningOf(world: World, userId: number): Premium | undefined {
  const { membership } = userById(world, userId);
  return membership?.active ? latestOf(world, userId) : undefined;
}

/** Its benefits last until a day, as members read it: all of that day, wherever they go. */
export const isOnLaterDay = (
  { timeZone }: Pick<Listing, 'timeZone'>,
  start: Date,
  { endDatetimeUtc }: Pick<Premium, 'endDatetimeUtc'>,
): boolean => dayIn(timeZone, start) > dayIn(timeZone, endDatetimeUtc);

/** Whether its owner is a member on the day of a visit, as things stand. */
export function isMemberOn(world: World, { id, membership }: User, listing: Listing, start: Date): boolean {
  const latest = latestOf(world, id);
  if (!latest || (membership?.active && latest.autoRenewState === 'ENABLED')) return !!membership?.active;
  return !isOnLaterDay(listing, start, latest);
}

/** The account follows the record. */
export function setBenefits(world: World, { userId, type }: Premium, active: boolean): void {
  userById(world, userId).membership = { kind: type, active };
}

/** Nothing happens to it any more unless its owner renews it. */
export const isOver = ({ status }: Premium) => status === 'CANCELED' || status === 'EXPIRED';

/** Whether its card is charged again unless somebody stops it. A pause only puts that off. */
export const isRenewing = ({ status, autoRenewState }: Premium) =>
  status === 'PAUSED' || (status === 'ACTIVE' && autoRenewState === 'ENABLED');
