/*
 * Turns amenities and purposes into tag selectors, and their answers back into the listing. An
 * answer is a list of names, where an amenity may carry a number, as in “Lounge chairs(3)”; `read`
 * writes this form and `readTag` takes it apart again for `findFault` and `write`. `tagList`
 * supplies the shared control, and the two exported builders add their bindings.
 */
import { isHostService, type Listing, type ListingAmenity, type ListingType } from '../data/Listing';
import { type AmenityEntry, type AmenityKey, amenities, isOwnKind } from '../data/tables/amenities';
import { bookingReasons } from '../data/tables/bookingReasons';
import { spaceKinds } from '../data/tables/kinds/spaceKinds';
import { nextId } from '../data/World';
import { type Choice, itemsOf } from './controls';
import { greatFor, purposesOf } from './greatFor';
import type { Binding, Control } from './Setting';
import { amenityIcons, reasonIcons } from './tables/tagIcons';

interface Tag extends Choice {
  countable?: boolean;
  count?: number;
  isHostService?: boolean;
}

const MOST_OF_A_KIND = 999;

/** "Lounge chairs(3)" */
function readTag(text: string): { name: string; count?: number } {
  // Text without a number at its end does not match, so all of it becomes the name and the count
  // stays undefined.
  const [, name = text, count] = /^(.+)\((\d+)\)$/.exec(text) ?? [];
  return { name, count: count === undefined ? undefined : Number(count) };
}

/**
 * `tagsOf` is called once without a listing while the control is built, so it has to work without
 * one.
 */
const tagList = (inputPrompt: string, tagsOf: (listing?: Listing) => Tag[]): Control => ({
  displayType: 'TagSelector',
  dataType: 'StringArray',
  rules: { __typename: 'TagSelectorRules', minValue: 0, maxValue: tagsOf().length, inputPrompt },
  options: (listing) => tagsOf(listing).map((tag) => ({ __typename: 'StringOptions', ...tag })),
  findFault(value, listing) {
    const tags = tagsOf(listing);
    // A number is optional for a countable tag and refused for any other. “(0)” and “(1000)” are
    // refused too.
    const fits = itemsOf(value)
      .map(readTag)
      .every(({ name, count }) =>
        tags.some(
          ({ value: tag, countable }) =>
            tag === name && (count === undefined || (countable && count > 0 && count <= MOST_OF_A_KIND)),
        ),
      );
    return fits ? undefined : 'has to be made of the choices';
  },
});

const keys = Object.keys(amenities) as AmenityKey[];

/** What spaces of its kind tend to have. */
export function usualAmenities(type: ListingType): AmenityKey[] {
  const { extras, themes } = spaceKinds[type];
  return [...new Set([...extras, ...themes.flatMap((theme) => theme.has ?? [])])];
}

/** The amenities of some categories. What guests pay for, the host manages elsewhere. */
export function amenityTags(
  type: ListingType,
  holds: (category: string) => boolean,
  also: AmenityKey[] = [],
): Binding & Control {
  const usual = new Set([...usualAmenities(type), ...also]);
  // A host's own inventions are on no list of ours.
  const isHeld = ({ amenity }: Pick<ListingAmenity, 'amenity'>) =>
    holds(amenity.category) && !isOwnKind(amenity);

  // An amenity is offered if it is usual for the type or already on the listing. One that was
  // switched off counts as well, and keeps its number.
  const tagsOf = (listing?: Listing) =>
    keys.flatMap((key): Tag | [] => {
      const { amenity, count }: AmenityEntry = amenities[key];
      // Matched by id here, while `write` has only the names from the answer to go by.
      const offer = listing?.amenities.find((each) => each.amenity.id === amenity.id);
      if (!isHeld({ amenity }) || !(offer || usual.has(key))) return [];
      return {
        value: amenity.name,
        icon: amenityIcons[key],
        countable: count !== undefined,
        count: offer?.count,
        isHostService: offer !== undefined && isHostService(offer),
      };
    });

  return {
    ...tagList('Choose all that your guests can use.', tagsOf),
    read: (listing) =>
      listing.amenities
        .filter((offer) => offer.enabled && isHeld(offer))
        .map(({ amenity: { name }, count }) => (count === undefined ? name : `${name}(${count})`))
        .join(','),
    write(listing, value, world) {
      // A name given twice counts once, with its last number.
      const counts = new Map(
        itemsOf(value)
          .map(readTag)
          .map(({ name, count }) => [name, count]),
      );
      const chosen = [...counts].flatMap(([name, count]): ListingAmenity | [] => {
        const offer = listing.amenities.find(({ amenity }) => amenity.name === name);
        // The host's existing entry is used again, so its description and price survive being
        // switched off and on.
        if (offer) return Object.assign(offer, { enabled: true, count });
        const entry = Object.values(amenities).find(({ amenity }) => amenity.name === name);
        if (!entry) return [];
        const id = nextId(world, 'listingAmenity');
        return {
          id,
          listingId: listing.id,
          amenity: entry.amenity,
          // What is special about it, only its host can say.
          description: '',
          count,
          price: 0,
          priceType: 'Flat',
          enabled: true,
        };
      });
      const others = listing.amenities.filter((offer) => !chosen.includes(offer));
      // Switched off rather than removed. Entries that this question does not cover stay as they
      // are.
      for (const offer of others) if (isHeld(offer)) offer.enabled = false;
      // Guests read them in the host's order.
      listing.amenities = [...chosen, ...others];
    },
  };
}

export function purposeTags(type: ListingType): Binding & Control {
  const usual = purposesOf(type).map((key) => ({ value: bookingReasons[key].label, icon: reasonIcons[key] }));
  return {
    ...tagList('Choose all that guests would enjoy.', () => usual),
    // Reading goes through `greatFor`, which is given the world too; writing replaces the
    // listing's whole list.
    read: (listing, world) => greatFor(world, listing).join(','),
    write: (listing, value) => Object.assign(listing, { greatFor: itemsOf(value) }),
  };
}
