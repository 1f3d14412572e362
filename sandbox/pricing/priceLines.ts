/*
 * Turns a finished `BookingPrice` into the sections of lines that a guest or a host reads. The
 * first section holds the rent, the extras and the cuts; the second, present only with fees, goes
 * from there to what the guest pays or the host earns. Nothing is priced again, but the costs of
 * services, which the price doesn't contain, are worked in here. Amounts stay signed cents until
 * the last step writes them out.
 */
import type { BookedService, BookingPrice } from '../data/Booking';
import type { Cents } from '../data/countries';

interface Line {
  title: string;
  amount: Cents;
  subtitle?: string[] | string;
  /**
   * A 'premium' line is flagged as a discount as well; a line without this gets no flag at all.
   */
  is?: 'discount' | 'premium' | 'subtotal' | 'total';
}

export interface LinesOptions {
  /** Writes an amount for the reader. */
  write(amount: Cents): string;
  /**
   * Decides only which fee section follows, so it changes nothing when `withFees` is false.
   */
  forHost: boolean;
  /** A host may ask what a booking costs before any fee. */
  withFees: boolean;
  /** Who comes to the booking, besides its guests. */
  services: BookedService[];
}

/** A lifeguard is added to the guest's total, and a monitor taken off the host's earnings. */
export function serviceCosts(services: BookedService[]): Record<BookedService['kind'], Cents> {
  // Several services of one kind are added up, and none gives 0, which drops the line.
  const costOf = (wanted: BookedService['kind']) =>
    services.reduce((sum, { kind, price }) => (kind === wanted ? sum + price : sum), 0);
  return { lifeguard: costOf('lifeguard'), monitor: costOf('monitor') };
}

const count = (amount: number, noun: string) => `${amount} ${noun}${amount === 1 ? '' : 's'}`;

function baseLine(price: BookingPrice, write: LinesOptions['write']): Line {
  const { hours, rate, base, guestsIncluded, isDaily, isSpecialOffer } = price;
  // The rate of a custom price is the whole price, so writing it times the hours would be wrong.
  if (isSpecialOffer) return { title: 'Custom price', amount: base };
  return {
    title: isDaily ? 'Full day' : `${write(rate)} × ${count(hours, 'hour')}`,
    amount: base,
    subtitle: guestsIncluded === null ? undefined : `For up to ${count(guestsIncluded, 'guest')}`,
  };
}

function rentLines(price: BookingPrice, write: LinesOptions['write']): Line[] {
  const { extraGuests, guests, guestsIncluded, extras, cuts, isSpecialOffer } = price;
  // Four guests with two included make "2 extra guests". Null stands for no limit and counts 0,
  // but the line is used only when there is an amount for it.
  const extraGuestLine = {
    title: count(guests - (guestsIncluded ?? guests), 'extra guest'),
    amount: extraGuests,
  };
  // Extras are left out beside a custom price, which already includes them. Cuts are stored as
  // positive amounts and turned negative here.
  return [
    baseLine(price, write),
    ...(extraGuests > 0 ? [extraGuestLine] : []),
    ...(isSpecialOffer ? [] : extras),
    ...cuts.map(
      ({ title, percent, amount }): Line => ({
        title,
        amount: -amount,
        subtitle: percent === undefined ? undefined : `${percent}% off`,
        is: 'discount',
      }),
    ),
  ];
}

function guestLines({ serviceFee, waivedFee, credits, total }: BookingPrice, lifeguard: Cents): Line[] {
  // A member sees the full fee and then the same amount taken off, so the lines still add up.
  return [
    ...(serviceFee + waivedFee > 0 ? [{ title: 'Service fee', amount: serviceFee + waivedFee }] : []),
    ...(waivedFee > 0
      ? [{ title: 'No service fee for members', amount: -waivedFee, is: 'premium' as const }]
      : []),
    ...(credits > 0 ? [{ title: 'Credits', amount: -credits, is: 'discount' as const }] : []),
    ...(lifeguard > 0 ? [{ title: 'Lifeguard', amount: lifeguard }] : []),
    { title: 'Total', amount: total + lifeguard, is: 'total' },
  ];
}

/**
 * Earnings of 12750 with a monitor at 3000 leave 9750.
 */
const hostLines = ({ hostFee, hostEarnings }: BookingPrice, monitor: Cents): Line[] => [
  { title: 'Host service fee', amount: -hostFee },
  ...(monitor > 0 ? [{ title: 'Monitor', amount: -monitor }] : []),
  { title: 'You earn', amount: hostEarnings - monitor, is: 'total' },
];

/** The schema's `PriceSection`s. All lines but subtotals add up to the total. */
export function priceSectionsOf(price: BookingPrice, { write, forHost, withFees, services }: LinesOptions) {
  // Without fees no section follows, so this line has to be the total itself.
  const subtotal: Line = withFees
    ? { title: 'Subtotal', amount: price.subtotal, is: 'subtotal' }
    : { title: 'Total', amount: price.subtotal, is: 'total' };
  const { lifeguard, monitor } = serviceCosts(services);
  const feeLines = forHost ? hostLines(price, monitor) : guestLines(price, lifeguard);
  const sections = [[...rentLines(price, write), subtotal], ...(withFees ? [feeLines] : [])];
  return sections.map((lines) => ({
    lines: lines.map(({ title, amount, subtitle, is }) => ({
      title,
      amount: write(amount),
      subtitle,
      is_discount: is === 'discount' || is === 'premium',
      is_total: is === 'total',
      is_subtotal: is === 'subtotal',
      is_premium: is === 'premium',
    })),
  }));
}
