import { refuse } from '../context';
import { type Listing, type ListingAmenity, titleOf } from '../data/Listing';
import { amenities, isOwnKind, ownKinds } from '../data/tables/amenities';
import { nextId, type World } from '../data/World';

export interface AmenityWish {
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

/** What is added again, perhaps since the first answer was lost, is there once. The host's own go by their names. */
function findRecord({ amenities }: Listing, { id, amenityId, title }: AmenityWish) {
  if (id != null)
    return amenities.find((offer) => offer.id === id) ?? refuse('One of these is no longer there.');
  return amenities.find(
    (offer) =>
      offer.amenity.id === amenityId &&
      (!isOwnKind(offer.amenity) || isSame(titleOf(offer), title ?? offer.amenity.name)),
  );
}

function readWish(
  listing: Listing,
  wish: AmenityWish,
): [record: ListingAmenity | undefined, changes: object] {
  const record = findRecord(listing, wish);
  const amenity =
    record?.amenity ??
    catalogue.find(({ id }) => id === wish.amenityId) ??
    refuse('There is no such amenity.');
  const title = wish.title?.trim();
  const description = wish.description?.trim() ?? '';
  const name = title || titleOf({ ...record, amenity } as ListingAmenity);
  if (name.length > LONGEST_TITLE && name !== (record && titleOf(record)))
    refuse(`A name can have ${LONGEST_TITLE} characters at most.`);
  if (description.length > LONGEST_DESCRIPTION)
    refuse(`What you say of “${name}” can have ${LONGEST_DESCRIPTION} characters at most.`);
  if (!(wish.price >= 0 && wish.price <= MOST))
    refuse(`“${name}” can cost $${MOST.toLocaleString('en-US')} at most.`);
  if ((wish.noticeHours ?? 0) < 0) refuse(`The notice for “${name}” can't be negative.`);
  const changes = {
    amenity,
    title: name === amenity.name ? undefined : name,
    description,
    price: Math.round(wish.price * 100),
    priceType: wish.priceType ?? record?.priceType ?? 'Flat',
    enabled: wish.enabled,
    noticeHours: wish.noticeHours ?? record?.noticeHours,
    isService: wish.isService ?? record?.isService,
  };
  return [record, changes];
}

/** All or nothing. Answers the records. */
export function saveAmenities(world: World, listing: Listing, wishes: AmenityWish[]): ListingAmenity[] {
  const read = wishes.map((wish) => readWish(listing, wish));
  return read.map(([, changes], index) => {
    // Looked for again, since one may be named twice.
    const record = findRecord(listing, wishes[index] as AmenityWish);
    if (record) return Object.assign(record, changes);
    const added = {
      id: nextId(world, 'listingAmenity'),
      listingId: listing.id,
      ...changes,
    } as ListingAmenity;
    listing.amenities.push(added);
    return added;
  });
}
