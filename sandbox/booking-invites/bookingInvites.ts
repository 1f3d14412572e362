import { randomBytes } from 'node:crypto';
import { areaState } from '../data/areaState';
import { type Booking, BookingStatus, partySize } from '../data/Booking';
import type { User } from '../data/User';
import { nextId, type World } from '../data/World';
import { paths } from '../paths';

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
const codesOf = areaState(() => new Map<number, string>());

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

/** Only a stay that is sure and not over yet. */
export const canBeJoined = ({ status, end }: Booking, now: Date): boolean =>
  status === BookingStatus.Confirmed && end > now;

/** Nobody can guess it, so whoever has it was invited. */
export function joinCodeOf(world: World, { id }: BookingId): string {
  const codes = codesOf(world);
  const code = codes.get(id) ?? randomBytes(12).toString('hex');
  codes.set(id, code);
  return code;
}

export function findByJoinCode(world: World, code: string): Booking | undefined {
  const [id] = [...codesOf(world)].find(([, known]) => known === code) ?? [];
  return world.bookings.find((booking) => booking.id === id);
}

/** For a person's lists: the stays to which they were brought along. */
export const bookingsJoinedBy = (world: World, { id }: User): Booking[] =>
  world.bookings.filter((booking) => hasJoined(world, booking, id));
