/*
 * Writes the title and description of a listing. The description is built as paragraphs of
 * sentences, where a part with nothing to say yields undefined or an empty string and is dropped
 * at the end. Titles depend on a set shared between calls, which must be the same one throughout a
 * metro area for names to stay distinct.
 */
import { isOffered, type Listing, type ListingAmenity, type SpaceDetails } from '../Listing';
import type { SpaceKind, Theme } from '../tables/kinds/SpaceKind';
import type { Dice } from './Dice';

/** Lower case inside a sentence, but for names such as "Wi-Fi". */
const inSentence = ({ amenity: { name } }: ListingAmenity) =>
  /^.[^A-Z]*$/.test(name) ? name.toLowerCase() : name;

/**
 * Three words become "a, b and c", one stays as it is, and none gives an empty string.
 */
const listed = (words: string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', ')} and ${words.at(-1)}` : words.join('');

function sizeSentence({ poolSize, squareFeet }: SpaceDetails): string | undefined {
  if (poolSize) {
    const { length, width, shallowEnd, deepEnd } = poolSize;
    return `The pool is ${length} by ${width} feet and runs from ${shallowEnd} to ${deepEnd} feet deep.`;
  }
  return squareFeet
    ? `You have about ${String(squareFeet).replace(/\d{3}$/, ',$&')} square feet.`
    : undefined;
}

function amenitySentences(amenities: ListingAmenity[]): string[] {
  const offered = amenities.filter(isOffered);
  const free = offered.filter(({ price }) => price === 0).map(inSentence);
  const paid = offered.filter(({ price }) => price > 0).map(inSentence);
  return [
    free.length ? `Included with every booking: ${listed(free)}.` : '',
    paid.length ? `For a little extra: ${listed(paid)}.` : '',
  ];
}

export function describeListing(
  dice: Dice,
  { kind, theme, whereabouts }: { kind: SpaceKind; theme: Theme; whereabouts: string },
  { details, amenities }: Pick<Listing, 'details' | 'amenities'>,
): string {
  const paragraphs = [
    [dice.pick(theme.pitches), sizeSentence(details)],
    amenitySentences(amenities),
    [`We are ${whereabouts}.`, dice.pick(kind.invitations)],
  ];
  // The inner filter keeps missing sentences from leaving double spaces, and the outer one keeps
  // an empty paragraph from leaving a gap.
  return paragraphs
    .map((sentences) => sentences.filter(Boolean).join(' '))
    .filter(Boolean)
    .join('\n\n');
}

/** A title whose name is new to the metro area, or else new to the place. `taken` remembers both. */
export function titleListing(dice: Dice, theme: Theme, place: string, taken: Set<string>): string {
  // Asking for as many names as there are puts all of them in a drawn order, so the searches below
  // can try each one.
  const names = dice.some(theme.names, theme.names.length);
  const unused = names.find((name) => !taken.has(name));
  const name = unused ?? names.find((each) => !taken.has(`${each} ${place}`));
  if (!name) throw new Error(`"${theme.names[0]}" needs more names: ${place} has used them all.`);
  // Both forms are remembered. Once "Blue Door" is used in Venice, Malibu can still have "Blue
  // Door in Malibu", but Venice cannot have the name again.
  taken.add(name).add(`${name} ${place}`);
  return unused ?? `${name}${dice.pick([' in ', ' in ', ', '])}${place}`;
}
