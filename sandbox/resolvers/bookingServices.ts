/*
 * Tells whether a lifeguard or a monitor can be had for a booking, and reserves or books one.
 * `check`, `reserve` and `book` take the kind first and return a resolver, so both kinds run
 * through the same code. The offer that `check` finds becomes the parent of the `ServiceTimeSlot`
 * fields.
 */
import { bookService, offerService, requireOffer, type ServiceOffer } from '../booking/services';
import type { Context, Resolvers } from '../context';
import type { BookedService } from '../data/Booking';

type Args = { input: { bookingId: number; paymentSourceId?: string | null } };

const check =
  (kind: BookedService['kind']) =>
  (_root: unknown, { input }: Args, context: Context) => {
    const service = offerService(input.bookingId, kind, context);
    return { available: !!service, service };
  };

/**
 * The id is worked out from the offer, so it equals the `timeSlotId` of a check for the same
 * provider and booking: provider 4 and booking 17 give `4-17`.
 */
const reserve =
  (kind: BookedService['kind']) =>
  (_root: unknown, { input }: Args, context: Context) => ({
    id: slotId(requireOffer(input.bookingId, kind, context)),
    reservationId: null,
  });

const book =
  (kind: BookedService['kind']) =>
  (_root: unknown, { input }: Args, context: Context) =>
    bookService(input, kind, context);

const slotId = ({ provider, booking }: ServiceOffer) => `${provider.id}-${booking.id}`;

export const resolvers: Resolvers = {
  Query: {
    checkLifeguardAvailability: check('lifeguard'),
    checkMonitorAvailability: check('monitor'),
  },

  Mutation: {
    reserveLifeguard: reserve('lifeguard'),
    reserveMonitor: reserve('monitor'),
    bookLifeguard: book('lifeguard'),
    bookMonitor: book('monitor'),
  },

  ServiceTimeSlot: {
    price: ({ price }: ServiceOffer) => price / 100,
    providerFirstName: ({ provider }: ServiceOffer) => provider.firstName,
    providerId: ({ provider }: ServiceOffer) => provider.id,
    providerLastName: ({ provider }: ServiceOffer) => provider.lastName,
    timeSlotDateAndTime: ({ booking }: ServiceOffer) => booking.start,
    timeSlotId: slotId,
  },
};
