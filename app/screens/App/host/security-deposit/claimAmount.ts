import { toCents } from '@/domain/pricing/toCents';

const GROUPED = /^\d{1,3}(,\d{3})+(?!\d)/;
const NUMBER = /^(\d+\.?\d*|\.\d+)/;

/** Also where only "$" or "." is typed yet. */
const isEmpty = (text: string) => /^\.?$/.test(text);

/**
 * The number at the start of what was typed, whatever follows it. "1,500" is fifteen hundred and "19,99" nearly
 * twenty. Undefined where nothing is typed yet, and null where it is no amount.
 */
export function readAmount(text: string): number | null | undefined {
  const plain = text.replace('$', '').trim();
  if (isEmpty(plain)) return undefined;
  const grouped = GROUPED.exec(plain)?.[0];
  const written = grouped
    ? grouped.replaceAll(',', '') + plain.slice(grouped.length)
    : plain.replace(',', '.');
  const [number] = NUMBER.exec(written) ?? [];
  return number === undefined ? null : toCents(Number(number));
}

/** A host can keep at least 1, and at most what is held. */
export const clampClaim = (amount: number, held: number) => Math.min(Math.max(amount, 1), held);

export const writeAmount = (amount: number) => `$${Number.isInteger(amount) ? amount : amount.toFixed(2)}`;
