import { parseAmount } from '@/domain/listing-pricing/parseAmount';

/** Also where only "$" or "." is typed yet. */
const isEmpty = (text: string) => /^[.,]?$/.test(text);

/**
 * The amount at the start of what was typed, whatever words follow it. Undefined where nothing is typed yet, and null
 * where it is no amount.
 */
export function readAmount(text: string): number | null | undefined {
  const plain = text.replace('$', '').trim();
  if (isEmpty(plain)) return undefined;
  const [number = ''] = /^[\d.,]*/.exec(plain) ?? [];
  return parseAmount(number) ?? null;
}

/** A host can keep at least 1, and at most what is held. */
export const clampClaim = (amount: number, held: number) => Math.min(Math.max(amount, 1), held);

export const writeAmount = (amount: number) => `$${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;
