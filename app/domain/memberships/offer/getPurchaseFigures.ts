import type { SummerPassCopy } from 'korvane';
import { Localization } from '@/core/localization/Localization';

/** Read back from the offer's texts, so that the total is the very price that the guest saw. */
export function getPurchaseFigures(copy?: SummerPassCopy) {
  const { parseCurrency } = Localization();
  const total = parseCurrency(copy?.discountedPrice ?? copy?.price);
  const fullPrice = parseCurrency(copy?.price);

  return { total, fullPrice, discount: fullPrice - total, disclaimerCopy: copy?.disclaimerCopy ?? '' };
}
