/** "Austin, TX" of "Austin, TX, USA". What names a street or a neighbourhood, too, stays whole. */
export function shortenAddress(address = '') {
  const parts = address.split(', ');
  return parts.length > 3 ? address : parts.slice(0, 2).join(', ');
}
