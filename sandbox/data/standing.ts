/*
 * Derives a user's roles and verification record from the user and their bookings, without storing
 * anything.
 */
import { BookingStatus } from './Booking';
import { bookingsOfGuest, bookingsOfHost } from './lookups';
import type { User } from './User';
import type { World } from './World';

const GUEST_ROLE = { id: 1, name: 'Swimmer' };
const HOST_ROLE = { id: 2, name: 'Host' };

export const rolesOf = (user: User) => (user.isHost ? [GUEST_ROLE, HOST_ROLE] : [GUEST_ROLE]);

export function verificationOf(world: World, user: User) {
  const bookings = [...bookingsOfGuest(world, user.id), ...bookingsOfHost(world, user.id)];
  // The identity document appears only once it is verified, but a host's proof of space appears
  // even before approval. One completed booking, as guest or as host, is enough for success.
  return {
    img_id_approved: user.identityVerified,
    img_proof_approved: user.isHost && user.identityVerified,
    passport_drive_url: user.identityVerified ? `https://documents.lagunex.test/${user.id}/identity` : null,
    pool_proof_url: user.isHost ? `https://documents.lagunex.test/${user.id}/space` : null,
    successful_booking: bookings.some(({ status }) => status === BookingStatus.Completed),
  };
}
