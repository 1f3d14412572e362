import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { countOf } from './countOf';

/** Why this party cannot come, as a sentence. */
export function findPartyProblem(
  { maxGuests, rules }: Pick<Listing, 'maxGuests' | 'rules'>,
  party: Party,
): string | undefined {
  const { adults, children, infants, pets } = party;
  if (Object.values(party).some((count) => count < 0)) return 'A number of guests cannot be negative.';
  if (adults < 1) return 'At least one adult has to come along.';
  if (partySize(party) > maxGuests) return `This space is for up to ${countOf(maxGuests, 'guest')}.`;
  if (children > 0 && !rules.children) return 'Children are not allowed here.';
  if (infants > 0 && !rules.infants) return 'Infants are not allowed here.';
  return pets > 0 && rules.pets === 'NotAllowed' ? 'Pets are not allowed here.' : undefined;
}
