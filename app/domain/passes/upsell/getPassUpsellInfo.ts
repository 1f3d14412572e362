/*
 * Turns a pass, the price of a visit and its day into the texts that sell the pass. Amounts, dates
 * and valid days are worked out first and gathered under the names that the templates in
 * upsellTexts use. A filler then puts them into the chosen templates and drops each entry that
 * still has a gap. getMonthlyPrice is exported because the trial's terms and the check for too
 * dear a visit need the same discounted amount.
 */
import { interpolate } from 'korvane';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getDiscountedPrice } from '@/domain/passes/prices/getDiscountedPrice';
import type { PricingSummaryResult } from '@/domain/pricing/usePricingSummary';
import { getTrialEnd } from './getTrialEnd';
import { describeExceptions, getValidity } from './getValidDays';
import { CHECKOUT_BENEFITS, PASS_PERKS, TRIAL_STEPS } from './upsellTexts';

/**
 * Credits are optional, so a summary without them will do.
 */
type Summary = Pick<PricingSummaryResult, 'guestTotal' | 'subtotal' | 'upsellDiscountAmount'> &
  Partial<Pick<PricingSummaryResult, 'creditPricing'>>;

type Options = {
  /** Tells what is paid and when, in place of the perks. */
  forCheckout?: boolean;
  /**
   * Switches both the visit and the month to their prices without fees, so that like is taken from
   * like, and adds " + fees" to the saved amount.
   */
  hideFees?: boolean;
  maxGuests?: number;
  /** The listing's. Its money is not always that of the app's region. */
  countryCode?: string | null;
  space?: ListingTypeName;
};

/**
 * Stands in when there is no summary: nothing counts as prepaid, and the whole discounted month
 * remains.
 */
const NO_PRICE: Summary = { guestTotal: 0, subtotal: 0, upsellDiscountAmount: 0 };

/** What a pass means for the guest who starts it with a booking. What is not known is left out, not guessed. */
export function getPassUpsellInfo(
  pricing: ListingPass | undefined,
  summary: Summary | null | undefined,
  /** yyyy-MM-dd */
  bookingDate: string | undefined,
  { forCheckout = false, hideFees = false, maxGuests = 5, countryCode, space }: Options = {},
) {
  const { formatCurrency } = Localization(countryCode);
  const { guestTotal, subtotal, upsellDiscountAmount, creditPricing } = summary ?? NO_PRICE;
  // The amount named as paid today. Credits are not in it, though they do lower what remains: 40
  // paid and 20 in credits make 60 prepaid.
  const paidToday = hideFees ? subtotal : guestTotal;
  // Credits that pay for the visit go towards the month like money.
  const prepaid = hideFees ? subtotal : guestTotal + (creditPricing?.amount ?? 0);
  const monthlyPrice = getMonthlyPrice(pricing, hideFees);
  // Undefined without a pass, which leaves the entry about valid days unfilled and so removes it.
  const validity = pricing && getValidity(pricing);

  // The keys must match the names in the templates' double braces. An undefined value is a way to
  // say "drop what needs this": without a monthly price, the entry about paying the rest goes. The
  // rest never falls below zero, even if the visit costs more than the month.
  const fill = createFiller(space, {
    paidToday: formatCurrency(paidToday),
    remaining: monthlyPrice === undefined ? undefined : formatCurrency(Math.max(0, monthlyPrice - prepaid)),
    saved: formatCurrency(upsellDiscountAmount),
    feeNote: hideFees ? ' + fees' : '',
    dueDate: getTrialEnd(bookingDate),
    exceptDays: describeExceptions(pricing),
    discount: pricing?.discount,
    hoursPerMonth: pricing?.hoursPerMonth,
    maxGuests,
    validTitle: validity?.title,
    validDescription: validity?.description,
  });
  // These are the pass's raw numbers. The monthly price here includes fees and is before the
  // discount, whatever `hideFees` says, unlike the amounts in the texts.
  return {
    pricing: pricing && {
      discount: pricing.discount,
      hoursPerMonth: pricing.hoursPerMonth,
      monthlyPriceWithFees: pricing.monthlyPriceWithFees,
      hourlyPrice: pricing.hourlyPrice,
    },
    benefits: fill(forCheckout ? CHECKOUT_BENEFITS : PASS_PERKS),
    trialWorks: fill(TRIAL_STEPS),
  };
}

/** Less the pass's own discount. */
export function getMonthlyPrice(pricing: ListingPass | undefined, hideFees = false) {
  const price = hideFees ? pricing?.monthlyPriceNoFees : pricing?.monthlyPriceWithFees;
  // Tests for null and undefined together, so a price of 0 still counts as known. A missing
  // discount counts as 0 percent.
  return price == null ? undefined : getDiscountedPrice(price, pricing?.discount ?? 0);
}

type Words = { title: string; subTitle?: string; description?: string };

function createFiller(space: ListingTypeName, values: Record<string, string | number | null | undefined>) {
  // Null and undefined are taken out so that their placeholders stay in the text, where the filter
  // below finds them. A 0 is kept and printed.
  const known = Object.fromEntries(Object.entries(values).filter(([, value]) => value != null));
  // The template goes through wordForSpace before the values are put in, so that only the
  // template's own words are subject to it.
  const fillText = (text: string) =>
    interpolate(wordForSpace(text, space), known as Record<string, string | number>);

  // Works on copies, since the templates are shared constants, and keeps the other fields, such as
  // icons. One unfilled placeholder in any of the three texts removes the whole entry.
  return <Entry extends Words>(entries: readonly Entry[]): Entry[] =>
    entries
      .map((entry) => ({
        ...entry,
        title: fillText(entry.title),
        ...(entry.subTitle && { subTitle: fillText(entry.subTitle) }),
        ...(entry.description && { description: fillText(entry.description) }),
      }))
      .filter(({ title, subTitle, description }) => !/\{\{/.test([title, subTitle, description].join()));
}
