type Booking = {
  isPaidPartnership: boolean;
  /** The partner's own words. */
  submitCaption?: string | null;
  isSpecialOffer: boolean;
  isInstant: boolean;
  /** As the guest reads it. */
  price: string;
};

/** What the button that books will do. */
export function getFooterLabel({
  isPaidPartnership,
  submitCaption,
  isSpecialOffer,
  isInstant,
  price,
}: Booking) {
  if (isPaidPartnership) return `${submitCaption || 'Join waitlist'} • ${price}`;
  if (isSpecialOffer) return 'Accept and pay';
  return `${isInstant ? 'Confirm and pay' : 'Send request'} • ${price}`;
}
