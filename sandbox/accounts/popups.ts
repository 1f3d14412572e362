import { areaState } from '../data/areaState';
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

/** Everybody starts with a single popup, so that the demo accounts are not buried in them. */
export function popupsOf(world: World, userId: number): OfferedPopups {
  const offered: OfferedPopups = offersOf(world).get(userId) ?? new Map([['guest_referral', new Map()]]);
  offersOf(world).set(userId, offered);
  return offered;
}

/** Makes exactly these popups due for the user. */
export function offerPopups(world: World, userId: number, names: PopupName[]): void {
  offersOf(world).set(userId, new Map(names.map((name) => [name, new Map()])));
}
