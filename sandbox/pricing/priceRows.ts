import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { User } from '../data/User';
import { sizeText } from './listingPrice';
import { moneyText } from './money';
import type { Occasion } from './Occasion';
import { quote, withGuestFee } from './quote';
import { isDaily } from './rates';

interface Row {
  title: string;
  subtitle?: string;
  minGuests: number;
  maxGuests: number;
}

function rowsOf({ pricing, maxGuests, address }: Listing): Row[] {
  switch (pricing.scheme) {
    case 'TIERED':
    case 'DAILY_TIERED':
      return pricing.tiers.map((tier) => ({ ...tier, title: sizeText(tier) }));
    case 'DAILY':
      return [{ title: `Up to ${maxGuests} guests`, minGuests: 1, maxGuests }];
    case 'PER_GUEST': {
      const { includedGuests, extraGuestHourly } = pricing;
      const extra = moneyText(extraGuestHourly, address.country).replace('.00', '');
      const subtitle = includedGuests < maxGuests ? `+ ${extra}/hr per extra guest` : undefined;
      // One row for every party, as the app looks for the row that a party falls into.
      return [{ title: `Up to ${includedGuests} guests`, subtitle, minGuests: 1, maxGuests }];
    }
  }
}

/** The schema's `PricingTier`s. Each is priced for the smallest party that it is for. */
export function priceRowsOf(
  listing: Listing,
  occasion: Occasion,
  { viewer, withFees }: { viewer: User | undefined; withFees: boolean },
) {
  const unit = isDaily(listing.pricing) ? 'daily_price' : 'hourly_price';
  return rowsOf(listing).map(({ title, subtitle, minGuests, maxGuests }) => {
    const { full, asked } = quote(listing, minGuests, occasion);
    const withFee = (amount: Cents) =>
      withFees ? withGuestFee(amount, minGuests, listing, viewer) / 100 : null;
    return {
      title,
      subtitle,
      min_guests: minGuests,
      max_guests: maxGuests,
      [unit]: full / 100,
      [`full_${unit}`]: withFee(full),
      modified_price: asked / 100,
      full_modified_price: withFee(asked),
    };
  });
}
