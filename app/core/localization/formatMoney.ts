/*
 * Writes an amount in a currency, in full or shortened with a letter, using the cached number
 * formatters.
 */
import { numberFormatter } from './formatters';

type MoneyFormat = { language: string; currency: string; includeSymbol: boolean; abbreviate: boolean };

const THOUSANDS = ['', 'K', 'M', 'B', 'T'];

export function formatMoney(amount: number, { language, currency, includeSymbol, abbreviate }: MoneyFormat) {
  const withSymbol = { style: 'currency', currency } as const;

  if (abbreviate) {
    // Hermes ignores compact notation for a currency, so the figure is shortened here.
    let figure = amount;
    let step = 0;
    // `Math.abs` lets negative amounts shrink too: -1200 becomes -1.2 after one step. 999.94 stays
    // undivided, as it still rounds to 999.9.
    for (; Math.abs(figure) >= 999.95 && step < THOUSANDS.length - 1; step++) figure /= 1000;
    const options = { ...(includeSymbol && withSymbol), minimumFractionDigits: 0, maximumFractionDigits: 1 };
    // The letter is added after formatting, so it follows the digits: "-$1.2" and "K".
    return numberFormatter(language, options).format(figure) + THOUSANDS[step];
  }

  const money = numberFormatter(language, withSymbol);
  if (includeSymbol) return money.format(amount);
  // Hiding the symbol must not change the decimals, so they are copied from the currency's
  // formatter.
  const { minimumFractionDigits, maximumFractionDigits } = money.resolvedOptions();
  return numberFormatter(language, { minimumFractionDigits, maximumFractionDigits }).format(amount);
}
