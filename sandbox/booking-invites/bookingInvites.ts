import { areaState } from '../data/areaState';
import { type Booking, BookingStatus, partySize } from '../data/Booking';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';
import { paths } from '../paths';
import { closeTo, isAmong, type JoinCodes, newJoinCodes } from '../referrals/joinCodes';

export const JOIN_PAGE = `${paths.web}/join`;

/** Somebody who was asked to come along. Until they join, they are a name. */
export interface BookingInvite {
  id: number;
  bookingId: number;
  firstName: string;
  lastName: string;
  joined: { userId: number; at: Date } | null;
}

type BookingId = Pick<Booking, 'id'>;

const allInvitesOf = areaState((): BookingInvite[] => []);
const allCodesOf = areaState(() => new Map<number, JoinCodes>());

/** How many people the guest can bring. */
const placesIn = ({ party }: Pick<Booking, 'party'>): number => Math.max(0, partySize(party) - 1);

/** The users who came along. */
export const joinedIdsOf = (world: World, { id }: BookingId): number[] =>
  allInvitesOf(world).flatMap(({ bookingId, joined }) => (bookingId === id && joined ? joined.userId : []));

/** Whoever has joined stays when the party becomes smaller; who hasn't yet gives way. */
export function invitesOf(world: World, booking: Pick<Booking, 'id' | 'party'>): BookingInvite[] {
  let free = placesIn(booking) - joinedIdsOf(world, booking).length;
  return allInvitesOf(world).filter(
    ({ bookingId, joined }) => bookingId === booking.id && (joined || free-- > 0),
  );
}

export const hasRoom = (world: World, booking: Booking): boolean =>
  invitesOf(world, booking).length < placesIn(booking);

export const hasJoined = (world: World, booking: BookingId, userId = 0): boolean =>
  joinedIdsOf(world, booking).includes(userId);

export function addInvite(world: World, invite: Omit<BookingInvite, 'id'>): BookingInvite {
  const added = { id: nextId(world, 'bookingInvite'), ...invite };
  allInvitesOf(world).push(added);
  return added;
}

export function removeInvites(world: World, isGone: (invite: BookingInvite) => boolean): void {
  const invites = allInvitesOf(world);
  invites.splice(0, invites.length, ...invites.filter((invite) => !isGone(invite)));
}

/** Whoever had joined can't come back by the old link. */
export function removeFromParty(world: World, booking: Booking, inviteIds: number[]): void {
  const removed = allInvitesOf(world).filter(
    ({ id, bookingId }) => bookingId === booking.id && inviteIds.includes(id),
  );
  removeInvites(world, (invite) => removed.includes(invite));
  closeTo(
    joinCodesOf(world, booking),
    removed.flatMap(({ joined }) => joined?.userId ?? []),
  );
}

/** Only a stay that is sure and not over yet. */
export const canBeJoined = ({ status, end }: Booking, now: Date): boolean =>
  status === BookingStatus.Confirmed && end > now;

export function joinCodesOf(world: World, { id }: BookingId): JoinCodes {
  const codes = allCodesOf(world).get(id) ?? newJoinCodes();
  allCodesOf(world).set(id, codes);
  return codes;
}

export const joinCodeOf = (world: World, booking: BookingId): string => joinCodesOf(world, booking)[0].code;

export function findByJoinCode(world: World, code: string): Booking | undefined {
  const [id] = [...allCodesOf(world)].find(([, codes]) => isAmong(codes, code)) ?? [];
  return world.bookings.find((booking) => booking.id === id);
}

/** For a person's lists: the stays to which they were brought along. */
export const bookingsJoinedBy = (world: World, { id }: User): Booking[] =>
  world.bookings.filter((booking) => hasJoined(world, booking, id));
