import type { GuestKind } from './guestRows';

/** Who is coming. While nobody has said so, that is one adult. */
export const partyOf = ({
  adults = 1,
  children = 0,
  infants = 0,
  pets = 0,
}: Partial<Record<GuestKind, number>>): Record<GuestKind, number> => ({ adults, children, infants, pets });
