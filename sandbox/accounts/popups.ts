import { areaState } from '../data/areaState';
import { isPaid } from '../data/Booking';
import { bookingsOfGuest } from '../data/lookups';
import type { World } from '../data/World';

/** A popup's id is its place in this list, from 1. */
export const popupNames = [
  'guest_referral',
  'premium',
  'premium_v2',
  'nivlo',
  'partner_event',
  'onboarding_v2_popup',
  'offseason',
  'list_an_nivlo',
  'opt_in',
  'vexta_score',
  'world_cup_opt_in',
] as const;

export type PopupName = (typeof popupNames)[number];

/** What a user has set, for each popup offered to them. */
type OfferedPopups = Map<PopupName, Map<string, string>>;

const offersOf = areaState(() => new Map<number, OfferedPopups>());

/** None at first, so that nothing covers the first look. Whoever has booked since is asked to invite friends. */
export function popupsOf(world: World, userId: number): OfferedPopups {
  if (!offersOf(world).has(userId) && hasBooked(world, userId))
    offerPopups(world, userId, ['guest_referral']);
  return offersOf(world).get(userId) ?? new Map();
}

const hasBooked = (world: World, userId: number) =>
  bookingsOfGuest(world, userId).some((booking) => isPaid(booking) && booking.createdAt > world.createdAt);

/** Makes exactly these popups due for the user. */
export function offerPopups(world: World, userId: number, names: PopupName[]): void {
  offersOf(world).set(userId, new Map(names.map((name) => [name, new Map()])));
}
