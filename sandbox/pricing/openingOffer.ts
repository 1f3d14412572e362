/** Off the first bookings of a new listing, if its host wants that. */
export const OPENING_PERCENT = 20;
export const OPENING_BOOKINGS = 3;
