const PARTIES = [5, 10, 15];

/** How many guests a pass can be for, where the listing takes so many. What is stored is among them. */
export function guestOptions(limit: number, stored: number): number[] {
  const offered = PARTIES.map((party) => Math.min(party, limit));
  return [...new Set([...offered, Math.min(stored, limit)])].sort((a, b) => a - b);
}
