/*
 * Saves what a host wants to offer at a listing in two passes over the wishes. The first finds
 * each wish's record and checks and converts its values, the second changes or adds the records.
 * Since a refusal can only come up in the first pass, the listing is untouched by then. Both
 * passes share `taken`, the ids that are already spoken for.
 */
import { refuse } from '../context';
import { type Listing, type ListingAmenity, titleOf } from '../data/Listing';
import { amenities, isOwnKind, ownKinds } from '../data/tables/amenities';
import { nextId, type World } from '../data/World';

interface AmenityWish {
  /** Absent for one that the listing did not have before. */
  id?: number | null;
  amenityId?: number | null;
  title?: string | null;
  description?: string | null;
  price: number;
  priceType?: ListingAmenity['priceType'] | null;
  enabled: boolean;
  noticeHours?: number;
  isService?: boolean;
}

const MOST = 10_000;
const LONGEST_TITLE = 50;
const LONGEST_DESCRIPTION = 300;
const catalogue = [...Object.values(amenities).map(({ amenity }) => amenity), ...ownKinds];

const isSame = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

type Ids = Set<number | null | undefined>;

/**
 * What is added again, perhaps since the first answer was lost, is there once. The host's own go by their names, but
 * two that are sent together stay two: `taken` are the records of the others.
 */
function findRecord({ amenities }: Listing, { id, amenityId, title }: AmenityWish, taken: Ids) {
  if (id != null)
    return amenities.find((offer) => offer.id === id) ?? refuse('One of these is no longer there.');
  return amenities.find(
    (offer) =>
      offer.amenity.id === amenityId &&
      (!isOwnKind(offer.amenity) ||
        (!taken.has(offer.id) && isSame(titleOf(offer), title ?? offer.amenity.name))),
  );
}

function readWish(listing: Listing, wish: AmenityWish, taken: Ids) {
  const record = findRecord(listing, wish, taken);
  // An existing record keeps its kind, whatever `amenityId` says. The catalogue is asked only for
  // a new one.
  const amenity =
    record?.amenity ??
    catalogue.find(({ id }) => id === wish.amenityId) ??
    refuse('There is no such amenity.');
  const title = wish.title?.trim();
  const description = wish.description?.trim() ?? '';
  // A blank title keeps the name of the record, or that of the kind if there is none.
  const name = title || titleOf({ ...record, amenity } as ListingAmenity);
  // A long name that the record already has may stay, so that its price can still be changed.
  if (name.length > LONGEST_TITLE && name !== (record && titleOf(record)))
    refuse(`A name can have ${LONGEST_TITLE} characters at most.`);
  if (description.length > LONGEST_DESCRIPTION)
    refuse(`What you say of “${name}” can have ${LONGEST_DESCRIPTION} characters at most.`);
  // Written as a negation so that NaN is refused, too.
  if (!(wish.price >= 0 && wish.price <= MOST))
    refuse(`“${name}” can cost $${MOST.toLocaleString('en-US')} at most.`);
  if ((wish.noticeHours ?? 0) < 0) refuse(`The notice for “${name}” can't be negative.`);
  // Prices come in dollars and are kept in cents: 12.5 becomes 1250. A missing description empties
  // the old one, while a missing price type, notice or service flag leaves what was there.
  return {
    amenity,
    title: name === amenity.name ? undefined : name,
    description,
    price: Math.round(wish.price * 100),
    priceType: wish.priceType ?? record?.priceType ?? 'Flat',
    enabled: wish.enabled,
    noticeHours: wish.noticeHours ?? record?.noticeHours,
    isService: wish.isService ?? record?.isService,
  };
}

/** All or nothing. Answers the records. */
export function saveAmenities(world: World, listing: Listing, wishes: AmenityWish[]): ListingAmenity[] {
  const taken: Ids = new Set(wishes.map(({ id }) => id));
  const read = wishes.map((wish) => ({ wish, changes: readWish(listing, wish, taken) }));
  return read.map(({ wish, changes }) => {
    // Looked for again, since one may be named twice.
    let record = findRecord(listing, wish, taken);
    if (record) Object.assign(record, changes);
    else {
      record = { id: nextId(world, 'listingAmenity'), listingId: listing.id, ...changes };
      listing.amenities.push(record);
    }
    // Two new “Towels” of the host's own stay two: the second wish passes over the record that the
    // first has just made.
    taken.add(record.id);
    return record;
  });
}
