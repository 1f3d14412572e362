type Booking = {
  isPaidPartnership: boolean;
  /** The partner's own words. */
  submitCaption?: string | null;
  isSpecialOffer: boolean;
  /** Undefined where nobody knows: then the label is true either way. */
  isInstant?: boolean;
  /** As text. Without a price, the label names no amount. */
  price?: string;
};

/** What the button that books will do. */
export function getFooterLabel({ price, isInstant, ...booking }: Booking) {
  if (booking.isSpecialOffer && !booking.isPaidPartnership) return 'Accept and pay';
  // A price such as "CAD $12" stays on one line.
  const suffix = price ? ` • ${price.replace(' ', '\u00a0')}` : '';
  if (booking.isPaidPartnership) return `${booking.submitCaption || 'Join waitlist'}${suffix}`;
  if (isInstant === undefined) return `Book${suffix}`;
  return `${isInstant ? 'Confirm and pay' : 'Send request'}${suffix}`;
}
