import type { EditBookingContextValue, TimeEdits } from '@/domain/booking-changes/EditBookingValue';
import { readOtherWishes } from './readOtherWishes';

const hoursOf = ({ startTime = 0, endTime = 0 }: TimeEdits) => endTime - startTime;

/**
 * What the price of a special offer begins with, when its host answers a request with another time: the request's, by the
 * hour. None where only the start moves: then the booking's own price holds.
 */
export function readCounterPrice(edit: EditBookingContextValue, times: TimeEdits): number | undefined {
  const booked: TimeEdits = edit.bookingConfig ?? {};
  const price = edit.booking?.edited_fields?.reservation_price;
  const { guests, amenities } = readOtherWishes(edit);
  const hours = hoursOf(times);
  const isAsBooked = hours === hoursOf(booked) && !guests && !amenities;
  if (!price || isAsBooked) return undefined;
  const { startTime = booked.startTime, endTime = booked.endTime }: TimeEdits =
    edit.requestedBookingConfig ?? {};
  return Math.round((price * 100 * hours) / hoursOf({ startTime, endTime })) / 100;
}
