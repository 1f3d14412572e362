/*
 * Gathers the button label, price and disclaimer of the shown copy, with empty strings for
 * whatever is absent, so that the footer can draw them without checks.
 */
import { getShownCopy, type SummerPassCopy, type SummerPassSelection } from './SummerPassCopy';

type SummerPassFooterCopy = {
  hasDiscount: boolean;
  ctaLabel: string;
  displayPrice: string;
  disclaimerCopy: string;
  copy: SummerPassCopy | undefined;
};

export function useGetSummerPassFooterCopy(selection: SummerPassSelection): SummerPassFooterCopy {
  const copy = getShownCopy(selection);
  // Both parts must be there, or the button could pair a discounted price with the full-price
  // label. With a discounted price alone, `price` and `buttonCopy` are used.
  const hasDiscount = copy?.discountedPrice != null && copy.discountedButtonCopy != null;

  return {
    hasDiscount,
    ctaLabel: (hasDiscount ? copy.discountedButtonCopy : copy?.buttonCopy) ?? '',
    displayPrice: (hasDiscount ? copy.discountedPrice : copy?.price) ?? '',
    disclaimerCopy: copy?.disclaimerCopy ?? '',
    copy,
  };
}
