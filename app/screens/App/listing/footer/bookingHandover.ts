/**
 * The passes' sheet takes its copy of the footer along when it closes, and with it whatever was still to follow a
 * press: a sign-in, or the reason why the guest may not book. So that copy leaves the booking to the page's own.
 */
let wanted: string | undefined;

export const bookingHandover = {
  leave(listingId: string) {
    wanted = listingId;
  },
  /** Whether a booking of the listing was left. Tells so once. */
  take(listingId: string) {
    const isWanted = wanted === listingId;
    if (isWanted) wanted = undefined;
    return isWanted;
  },
};
