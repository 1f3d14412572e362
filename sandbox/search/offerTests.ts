import { partySize } from '../data/Booking';
import { type AmenityKey, amenities } from '../data/tables/amenities';
import type { Offer } from './Offer';

export type OfferTest = (offer: Offer) => boolean;

export const anything: OfferTest = () => true;

/** Free or for a charge. */
export const has =
  (key: AmenityKey): OfferTest =>
  ({ listing }) =>
    listing.amenities.some(({ amenity, enabled }) => enabled && amenity.id === amenities[key].amenity.id);

/** The visit is confirmed without asking the host. */
export const booksAtOnce: OfferTest = ({ instantUpTo, party }) =>
  instantUpTo > 0 && instantUpTo >= partySize(party);
export const allowsPets: OfferTest = ({ listing }) => listing.rules.pets !== 'NotAllowed';
export const allowsAllAges: OfferTest = ({ listing: { rules } }) => rules.children && rules.infants;
/** What the app marks as a deal on a card. */
export const hasDeal: OfferTest = ({ dealPercent, openingPercent }) => !!dealPercent || openingPercent > 0;
