import type { LooseGuestCounts } from './text/getGuestsText';

/** How many are coming, the pets among them. */
export const sumGuests = ({ adults, children, infants, pets }: LooseGuestCounts) =>
  (adults ?? 0) + (children ?? 0) + (infants ?? 0) + (pets ?? 0);
