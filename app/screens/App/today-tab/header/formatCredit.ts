/** "25", "12.1", "1.2k": thousands with one decimal, the rest cut off. */
export function formatCredit(balance: number | null | undefined) {
  const credit = Number((balance ?? 0).toFixed(2));
  if (credit < 1000) return String(credit);
  return `${Math.floor(credit / 100) / 10}k`;
}
