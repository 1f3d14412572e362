/*
 * Removes people from a booking's party and answers the fields through which its invitations are
 * read. `Booking.booking_invites` pairs each record with a flag that says whether the viewer may
 * see email addresses. That pair is the parent of the invitation's fields and hands the flag on to
 * the user who joined, so the question is settled once, while the booking is still at hand. The
 * join link goes only to the party, and only while the booking can be joined.
 */
import { findOwnBooking } from '../booking/findOwnBooking';
import {
  type BookingInvite,
  canBeJoined,
  hasJoined,
  invitesOf,
  JOIN_PAGE,
  joinCodeOf,
  removeFromParty,
} from '../booking-invites/bookingInvites';
import { type Context, type Resolvers, refuse } from '../context';
import type { Booking } from '../data/Booking';
import { userById } from '../data/lookups';
import type { User } from '../data/User';

interface Removal {
  booking_id: number;
  booking_invite_ids: string[];
}

/** Who made the booking, or came along. */
const isOfTheParty = (booking: Booking, { world, viewer }: Context) =>
  viewer !== undefined && (booking.guestId === viewer.id || hasJoined(world, booking, viewer.id));

export const resolvers: Resolvers = {
  Mutation: {
    // Having come along is not enough here: any side but the guest's is refused before the party
    // is touched. The ids arrive as text and are compared as numbers, so "12" is passed on as 12.
    removeBookingInvites(_root, { data }: { data: Removal }, context) {
      const { booking, side } = findOwnBooking(data.booking_id, context);
      if (side !== 'guest') refuse('Only the guest who made the booking can do this.');
      removeFromParty(context.world, booking, data.booking_invite_ids.map(Number));
      return { booking };
    },
  },

  Booking: {
    booking_invites: (booking: Booking, _args, context) =>
      invitesOf(context.world, booking).map((invite) => ({
        invite,
        showsEmail: booking.guestId === context.viewer?.id,
      })),
    booking_invite_url: (booking: Booking, _args, context) =>
      canBeJoined(booking, context.now()) && isOfTheParty(booking, context)
        ? `${context.origin}${JOIN_PAGE}?booking=${joinCodeOf(context.world, booking)}`
        : null,
  },

  BookingInvite: {
    id: ({ invite }: Shown) => invite.id,
    accepted_at: ({ invite }: Shown) => invite.joined?.at,
    // Until somebody has joined there is no user to look up, and the empty `joined` itself is the
    // answer.
    attendeeUser: ({ invite, showsEmail }: Shown, _args, { world }) =>
      invite.joined && { user: userById(world, invite.joined.userId), showsEmail },
    first_name: ({ invite }: Shown) => invite.firstName || null,
    last_name: ({ invite }: Shown) => invite.lastName || null,
  },

  AttendeeUser: {
    email: ({ user, showsEmail }: Attendee) => (showsEmail ? user.email : null),
    firstname: ({ user }: Attendee) => user.firstName || null,
    img_url: ({ user }: Attendee, _args, { origin }) => user.avatarPath && origin + user.avatarPath,
  },
};

/** Only the guest who booked has to tell two people of the same name apart, before removing one. */
type Shown = { invite: BookingInvite; showsEmail: boolean };
type Attendee = { user: User; showsEmail: boolean };
