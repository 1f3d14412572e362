/*
 * Builds the event's fields from the signed-in user, the listing and the details; a missing id
 * becomes NaN.
 */
import { userStore } from '@/core/stores/userStore';

type Id = string | number | null;

export type KlarnaListing = { id?: Id; title?: string | null; user?: { id?: Id } | null };

/**
 * An undefined bookingId is left out of the report, not sent as an empty field.
 */
type Details = { totalPrice?: number; bookingId?: string | number };

/** What both events about Klarna report. */
export const klarnaReport = (listing: KlarnaListing | undefined, { totalPrice, bookingId }: Details) => ({
  guestId: Number(userStore.getState().user?.id),
  hostId: Number(listing?.user?.id),
  listingId: Number(listing?.id),
  listingTitle: listing?.title,
  ...(bookingId !== undefined && { bookingId }),
  totalPrice,
});
