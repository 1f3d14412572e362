import { type Party, partySize } from '../data/Booking';
import type { Listing } from '../data/Listing';
import { countOf } from './countOf';

const NOBODY: Party = { adults: 0, children: 0, infants: 0, pets: 0 };

/**
 * Why this party cannot come, as a sentence. Those whom the host already expects can, though the rules may be stricter
 * by now.
 */
export function findPartyProblem({ maxGuests, rules }: Listing, party: Party, expected = NOBODY) {
  const { adults, children, infants, pets } = party;
  const most = Math.max(maxGuests, partySize(expected));
  if (Object.values(party).some((count) => count < 0)) return 'A number of guests cannot be negative.';
  if (adults < 1) return 'At least one adult has to come along.';
  if (partySize(party) > most) return `This space is for up to ${countOf(most, 'guest')}.`;
  if (children > expected.children && !rules.children) return 'Children are not allowed here.';
  if (infants > expected.infants && !rules.infants) return 'Infants are not allowed here.';
  return pets > expected.pets && rules.pets === 'NotAllowed' ? 'Pets are not allowed here.' : undefined;
}
