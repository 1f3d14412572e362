/*
 * Suggests three titles and three descriptions for a listing by filling its own facts into fixed
 * sentences. beginBranding notes a start time for each listing in state tied to the world, and
 * describeBranding compares it with the caller's clock to answer with one of three states. Nothing
 * runs in between: the texts are worked out anew on request and follow the listing as it is then.
 */
import { areaState } from '../data/areaState';
import { isDraft, isOffered, type Listing, stillsOf } from '../data/Listing';
import { nounOf } from '../data/speakOf';
import { shifted } from '../data/time';
import type { World } from '../data/World';

const WRITING_MS = 4000;

/** When the photos of each draft were handed over. */
const begunAtOf = areaState((): Map<number, Date> => new Map());

/**
 * A second call for the same listing replaces the earlier time, so its wait starts over.
 */
export const beginBranding = (world: World, { id }: Listing, now: Date) => void begunAtOf(world).set(id, now);

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
const article = (noun: string) => (/^[aeiou]/i.test(noun) ? 'an' : 'a');

/** What there is to tell, in words that fit into a sentence. */
function factsOf({ type, details, address, amenities, privacy = 'Partly visible' }: Listing) {
  const noun = nounOf(type);
  // A court that was listed as a pool at first keeps those answers.
  const { poolType, waterSystem } = type === 'pool' || type === 'nivlo' ? details : {};
  // Names go to lower case further down only if no capital follows their first character: "Fire
  // pit" becomes "fire pit", while "BBQ" stays as it is.
  const features = amenities.filter(isOffered).map(({ amenity: { name } }) => name);
  // A pool type other than Full-sized takes the place of the noun, and "saltwater" is then put
  // before whichever of the two was chosen.
  const kind = poolType && poolType !== 'Full-sized' ? poolType.toLowerCase() : noun;
  return {
    noun,
    kind: waterSystem === 'Saltwater' ? `saltwater ${kind}` : kind,
    place: address.neighbourhood || address.city || 'the neighborhood',
    quality: { Secluded: 'secluded', Private: 'private', 'Partly visible': 'sunny' }[privacy],
    features: features.map((name) => (/^.[^A-Z]*$/.test(name) ? name.toLowerCase() : name)),
  };
}

/**
 * Three words give "a, b and c", one word stands alone, and an empty list gives an empty string.
 */
const listed = (words: string[]) =>
  words.length > 1 ? `${words.slice(0, -1).join(', ')} and ${words.at(-1)}` : words.join('');

/** Plain rules: no model stands behind them. */
export function writeTexts(listing: Listing) {
  // Equal facts must give equal texts, because changeKind calls this again to tell an adopted
  // suggestion from the host's own words.
  const { noun, kind, place, quality, features } = factsOf(listing);
  const [feature] = features;
  // Without features this is empty, and paragraphs drops it, so no gap is left between the others.
  const included = features.length ? `Included with every booking: ${listed(features.slice(0, 6))}.` : '';
  const paragraphs = (...texts: string[]) => texts.filter(Boolean).join('\n\n');
  return {
    titles: [
      `${capital(quality)} ${kind} in ${place}`,
      feature ? `${capital(kind)} with ${feature}, all to yourselves` : `${capital(kind)}, all to yourselves`,
      `Your own ${noun} for a few hours in ${place}`,
    ],
    descriptions: [
      paragraphs(
        `Take a few hours off at our ${quality} ${kind} in ${place}. While you are here, it is yours alone.`,
        included,
        'Bring your favorite people and some snacks, and leave the rest to us.',
      ),
      paragraphs(
        `Looking for ${article(quality)} ${quality} spot in ${place}? Our ${kind} is made for long afternoons with friends and family.`,
        included && `${included} Everything is clean and ready when you arrive.`,
      ),
      paragraphs(
        `Our ${kind} is where we like to be ourselves, and we would love to share it with you.`,
        included,
        `It is in ${place}, easy to find and quiet once you are through the gate.`,
      ),
    ],
  };
}

export function describeBranding(world: World, listing: Listing, now: Date) {
  // Photos are asked of drafts only; a listing past that stage gets texts without them.
  if (isDraft(listing) && stillsOf(listing).length === 0)
    return { state: 'NOT_PROCESSING', titles: [], descriptions: [] };
  const begunAt = begunAtOf(world).get(listing.id);
  // A listing with no noted start does not wait at all.
  if (begunAt && now < shifted(begunAt, WRITING_MS))
    return { state: 'PROCESSING', titles: [], descriptions: [] };
  const { titles, descriptions } = writeTexts(listing);
  const toSuggestion = (value: string) => ({ value });
  return {
    state: 'COMPLETED',
    titles: titles.map(toSuggestion),
    descriptions: descriptions.map(toSuggestion),
  };
}
