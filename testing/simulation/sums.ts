/**
 * Writes cents as dollars with two decimals, so 1250 becomes $12.50.
 */
export const inMoney = (cents: number) => `$${(cents / 100).toFixed(2)}`;

export const inRefund = (cash: number, credits: number) =>
  `${inMoney(cash)} in cash and ${inMoney(credits)} in credits`;
