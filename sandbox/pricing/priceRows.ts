import { countOf } from '../booking/countOf';
import type { Cents } from '../data/countries';
import type { Listing } from '../data/Listing';
import type { User } from '../data/User';
import { sizeText } from './listingPrice';
import type { Occasion } from './Occasion';
import { quote, withGuestFee } from './quote';
import { isDaily } from './rates';

interface Row {
  title: string;
  minGuests: number;
  maxGuests: number;
}

/** Prices may have been set for more guests, or fewer, than the listing takes by now. */
function fitTo(most: number, tiers: readonly { minGuests: number; maxGuests: number }[]): Row[] {
  const open = tiers.filter(({ minGuests }) => minGuests <= Math.max(most, 1));
  return open.map(({ minGuests, maxGuests }, index) => {
    const size = { minGuests, maxGuests: index === open.length - 1 && most > 0 ? most : maxGuests };
    return { ...size, title: sizeText(size) };
  });
}

function rowsOf({ pricing, maxGuests }: Listing): Row[] {
  switch (pricing.scheme) {
    case 'TIERED':
    case 'DAILY_TIERED':
      return fitTo(maxGuests, pricing.tiers);
    case 'DAILY':
      return [{ title: `Up to ${countOf(maxGuests, 'guest')}`, minGuests: 1, maxGuests }];
    case 'PER_GUEST': {
      const includedGuests = Math.min(pricing.includedGuests, maxGuests);
      // One row for each size beyond, as the app looks for the row that a party falls into.
      const larger = Array.from({ length: Math.max(0, maxGuests - includedGuests) }, (_, index) => {
        const guests = includedGuests + index + 1;
        return { title: `${guests} guests`, minGuests: guests, maxGuests: guests };
      });
      const smallest = {
        title: `Up to ${countOf(includedGuests, 'guest')}`,
        minGuests: 1,
        maxGuests: includedGuests,
      };
      return [smallest, ...larger];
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
  return rowsOf(listing).map(({ title, minGuests, maxGuests }) => {
    const { full, asked } = quote(listing, minGuests, occasion);
    const withFee = (amount: Cents) =>
      withFees ? withGuestFee(amount, minGuests, listing, viewer) / 100 : null;
    return {
      title,
      min_guests: minGuests,
      max_guests: maxGuests,
      [unit]: full / 100,
      [`full_${unit}`]: withFee(full),
      modified_price: asked / 100,
      full_modified_price: withFee(asked),
    };
  });
}
