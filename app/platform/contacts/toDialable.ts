/** A saved number as it is dialed. Without its "+", one from abroad would reach nobody. */
export const toDialable = (number: string) => number.replace(/[^\d+]/g, '');
