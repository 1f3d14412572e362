import { parseAmount } from '@/domain/listing-pricing/parseAmount';

/** Also where only "$" or "." is typed yet. */
const isEmpty = (text: string) => /^[.,]?$/.test(text);

/** Undefined where nothing is typed yet, and null where it is no amount. */
export function readAmount(text: string): number | null | undefined {
  const plain = text.replace('$', '').trim();
  return isEmpty(plain) ? undefined : (parseAmount(plain) ?? null);
}

/** A host can keep at least 1, and at most what is held. */
export const clampClaim = (amount: number, held: number) => Math.min(Math.max(amount, 1), held);

export const writeAmount = (amount: number) => `$${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;
