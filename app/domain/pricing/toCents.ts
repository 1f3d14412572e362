/** 34.1 less 12.3 is 21.8, and not 21.799999999999997. */
export const toCents = (amount: number) => Math.round(amount * 100) / 100;
