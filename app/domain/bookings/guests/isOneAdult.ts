import type { GuestCounts } from './guestRows';

/** Every booking starts with one adult, so such a party has not been chosen yet. */
export const isOneAdult = ({ adults, children, infants, pets }: Partial<GuestCounts>) =>
  adults === 1 && !children && !infants && !pets;
