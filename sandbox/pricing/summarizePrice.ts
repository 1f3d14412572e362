/*
 * Turns a booking's finished price into the summary that guests and hosts are shown. Amounts
 * arrive in cents and leave in the main unit. The options decide whether sections are listed,
 * whether the fee is folded into the base price and what is said about Klarna and a pass.
 */
import type { BookingPrice, PriceCut } from '../data/Booking';
import type { Cents } from '../data/countries';
import type { HostPass } from '../data/Pass';
import { creditsEarnedBy, guestFee, klarnaCancellationFee } from './fees';
import { savedByUpsell } from './priceBooking';
import { type LinesOptions, priceSectionsOf, serviceCosts } from './priceLines';

interface SummaryOptions extends LinesOptions {
  withSections: boolean;
  /** Fees are not shown apart. */
  allInPricing: boolean;
  /** What Klarna pays of it. */
  viaKlarna: Cents;
  upsell?: Pick<HostPass, 'discountPercent' | 'hoursPerMonth'>;
}

/**
 * A total of exactly 10000 cents, 100 in the main unit, is already eligible.
 */
const KLARNA_FROM: Cents = 10000;

/**
 * Kinds of cut without an entry get an undefined discount_type but are still listed.
 */
const discountTypes: Partial<Record<PriceCut['kind'], string>> = {
  promo: 'FEATURED_PROMO',
  upsell: 'MEMBERSHIP_UPSELL',
  pass: 'Pass',
  weekday: 'WEEKDAY',
};

const main = (amount: Cents) => ({ amount: amount / 100 });
const sum = (parts: { amount: Cents }[]): Cents => parts.reduce((total, { amount }) => total + amount, 0);

/** The schema's `PricingSummary`. */
export function summarizePrice(price: BookingPrice, options: SummaryOptions) {
  const { forHost, withSections, allInPricing, viaKlarna, upsell } = options;
  const { hours, cuts, extras, subtotal, total, serviceFee, waivedFee } = price;

  // It is compared with the subtotal that is shown, so it holds the same things.
  const undiscounted = subtotal + sum(cuts);
  // The fee joins the base price only for a guest who pays it: not in the host's view, nor where
  // it was waived.
  const isFeeShown = allInPricing && !forHost && waivedFee === 0;
  // The lifeguard is added to what the guest pays, the monitor taken off what the host earns.
  const { lifeguard, monitor } = serviceCosts(options.services);
  // The upsell discount needs both such a cut and the pass terms. With 10 hours a month, a booking
  // of 4 uses 4 and leaves 6; one of 12 uses 10 and leaves 0.
  const startsPass = cuts.some(({ kind }) => kind === 'upsell');
  // For daily prices and special offers the rate covers the whole booking, so hourly_rate divides
  // it by the hours: 60000 cents over 8 hours gives 7500, shown as 75.
  return {
    subtotal: subtotal / 100,
    guest_price: (total + lifeguard) / 100,
    host_earnings: (price.hostEarnings - monitor) / 100,
    security_deposit: main(price.deposit),
    amenity_pricing: { ...main(sum(extras)), amenity_count: extras.length },
    additional_guest_pricing: main(price.extraGuests),
    service_fee_pricing: main(serviceFee),
    host_fee_pricing: main(price.hostFee),
    premium_savings: { premium_savings: waivedFee / 100, premium_not_saving: serviceFee / 100 },
    display_sections: withSections ? priceSectionsOf(price, options) : [],
    base_pricing: {
      ...main(undiscounted + (isFeeShown ? guestFee(undiscounted, price.guests) : 0)),
      max_guests_for_price: price.guestsIncluded,
      hourly_rate:
        (price.isDaily || price.isSpecialOffer ? Math.round(price.rate / hours) : price.rate) / 100,
      duration_hours: hours,
    },
    credit_pricing: main(price.credits),
    reservation_discounts: cuts.map(({ kind, title, amount }) => ({
      title,
      ...main(amount),
      discount_type: discountTypes[kind],
    })),
    credit_earnings:
      waivedFee > 0 ? { ...main(creditsEarnedBy(price)), earned_credit_type: 'PREMIUM' } : null,
    display_full_price: allInPricing,
    klarna_eligible: total >= KLARNA_FROM,
    klarna_cancellation_fee: viaKlarna > 0 ? klarnaCancellationFee(viaKlarna) / 100 : null,
    upsell_discount:
      startsPass && upsell
        ? {
            ...main(savedByUpsell(price)),
            discount: upsell.discountPercent,
            hoursLeft: Math.max(0, upsell.hoursPerMonth - hours),
            hoursUsed: Math.min(upsell.hoursPerMonth, hours),
          }
        : undefined,
  };
}
