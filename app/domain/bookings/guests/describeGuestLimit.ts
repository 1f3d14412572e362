/**
 * Words the guest limit as one text, mentioning pets where the listing's flag is true.
 */
type Listing = { max_guests: number; guests_pets_allowed?: boolean | null };

export const describeGuestLimit = ({ max_guests, guests_pets_allowed }: Listing) =>
  `Up to ${max_guests} guests are allowed${guests_pets_allowed ? ', pets allowed' : ''}. Bringing additional guests will result in penalty.`;
