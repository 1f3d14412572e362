import { differenceInMilliseconds, hoursToMilliseconds } from 'date-fns';
import type { ListingPromocode } from './promoCodeDocuments';

const LEAST = { discount: 10, milliseconds: hoursToMilliseconds(3 * 24) };

/**
 * Whether a message to fans and the deals take the code. Both want a discount that is worth a look, and time for it.
 */
export const reachesFurther = ({ discountPercent, expirationDate }: ListingPromocode) =>
  (discountPercent ?? 0) >= LEAST.discount &&
  differenceInMilliseconds(expirationDate, new Date()) >= LEAST.milliseconds;
