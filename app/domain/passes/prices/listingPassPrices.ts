import { poolPassesSelection } from 'korvane';
import { Localization } from '@/core/localization/Localization';
import { getDiscountedPrice } from './getDiscountedPrice';

type Price = number | null;

/** What a listing's pass costs a month, in currency units. The discounted prices are there while an offer runs. */
type MonthlyPrices = {
  monthlyPriceWithFees?: Price;
  monthlyPriceNoFees?: Price;
  discountedMonthlyPriceWithFees?: Price;
  discountedMonthlyPriceNoFees?: Price;
  /** In percent, of every month. */
  discount?: number | null;
};

export const listingPassMonthlyPriceWithFees = (pass: MonthlyPrices) =>
  pass.discountedMonthlyPriceWithFees ?? pass.monthlyPriceWithFees ?? 0;

export const listingPassMonthlyPriceNoFees = (pass: MonthlyPrices) =>
  pass.discountedMonthlyPriceNoFees ?? pass.monthlyPriceNoFees ?? 0;

export function getListingPassDiscountDetails(pass: MonthlyPrices) {
  const displayedPriceAmount = listingPassMonthlyPriceWithFees(pass) || listingPassMonthlyPriceNoFees(pass);
  const compareToPriceAmount = pass.monthlyPriceWithFees ?? pass.monthlyPriceNoFees ?? 0;
  return {
    displayedPriceAmount,
    compareToPriceAmount,
    discountAmount: Math.max(0, compareToPriceAmount - displayedPriceAmount),
  };
}

const displayedPrice = (pass: MonthlyPrices) => getListingPassDiscountDetails(pass).displayedPriceAmount;

/** The first of the cheapest. */
export function cheapestPassByMonthlyPrice<Pass extends MonthlyPrices>(
  passes: readonly Pass[],
): Pass | undefined {
  const [first, ...others] = passes;
  return (
    first && others.reduce((best, pass) => (displayedPrice(pass) < displayedPrice(best) ? pass : best), first)
  );
}

const toCents = (price: number) => Math.round(100 * price);

/**
 * "$120/mo", or "$90 for the first month" where the later ones cost more. Rounded up to the next whole unit unless the
 * cents are kept.
 */
export function formatPassMonthlyCost(
  pass: MonthlyPrices,
  countryCode: string | null | undefined,
  keepCents = false,
): string {
  const price = displayedPrice(pass);
  // To the cent first, or a sum like 30.000000000000004 would become 31.
  const amount = keepCents ? price : Math.ceil(toCents(price) / 100);
  const laterPrice = getDiscountedPrice(pass.monthlyPriceWithFees ?? 0, pass.discount ?? 0);
  const period =
    toCents(price) < toCents(laterPrice) ? ' for the first month' : poolPassesSelection.priceSuffix;
  return `${Localization(countryCode).formatCurrency(amount)}${period}`;
}

export function maxListingPassBookingDiscountLabel(
  passes: readonly { discount?: number | null }[],
): string | null {
  const percent = Math.max(0, ...passes.map(({ discount }) => discount ?? 0));
  return percent ? `Save up to ${percent}% per booking` : null;
}
