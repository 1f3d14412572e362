import type { GuestCounts } from './guestRows';

/** Who is coming. While nobody has said so, that is one adult. */
export const partyOf = ({
  adults = 1,
  children = 0,
  infants = 0,
  pets = 0,
}: Partial<GuestCounts>): GuestCounts => ({ adults, children, infants, pets });
