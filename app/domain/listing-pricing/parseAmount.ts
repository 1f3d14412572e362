const PLAIN = /^(\d+[.,]?\d{0,2}|[.,]\d{1,2})$/;
const GROUPED = /^[1-9]\d{0,2}(,\d{3})+(\.\d{0,2})?$/;

/**
 * The amount that a typed text means, where it means one. A comma is a decimal one unless three digits follow:
 * "12,5" is twelve and a half, "1,200" twelve hundred.
 */
export function parseAmount(text: string): number | undefined {
  const typed = text.trim();
  if (GROUPED.test(typed)) return Number(typed.replaceAll(',', ''));
  return PLAIN.test(typed) ? Number(typed.replace(',', '.')) : undefined;
}

export const NO_AMOUNT = 'Please enter an amount, such as 25 or 25.50';

/** What a field begins with, for `parseAmount` to read. */
export const toTypedAmount = (amount: number) => (Number.isInteger(amount) ? `${amount}` : amount.toFixed(2));
