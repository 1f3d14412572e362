/*
 * Chooses the tips that a host sees for one listing, in two sets: one for earning more, one for
 * marketing. Each table holds its tips in the order of showing, with an optional test for whether
 * a tip suits the listing now. `describe` runs those tests, words the texts for the type of space
 * and adds a picture. Some tests lean on the steps after onboarding or on the facts behind the
 * score, so a change there also changes which tips appear.
 */
import { canBePaid } from '../accounts/payoutAccounts';
import type { Context } from '../context';
import { isOffered, isPublished, type Listing, stillsOf } from '../data/Listing';
import { userById } from '../data/lookups';
import { speakOf } from '../data/speakOf';
import type { World } from '../data/World';
import { hasJustAnnounced } from '../marketing/announceToFans';
import { codesOf, isValid } from '../marketing/promoCodes';
import { listingPicturePath } from '../pictures/urls';
import { ENOUGH_PHOTOS, postOnboardingSteps } from './postOnboardingSteps';
import { readScoreFacts } from './ScoreFacts';

interface Tip {
  /** {space} is what the host calls it. */
  title: string;
  description: string;
  button?: string;
  /** Without it, the tip is good for every listing. */
  suits?(listing: Listing, world: World, now: Date): boolean;
}

/** By the app's name for what each is about, the most useful first. */
const forPerformance: Record<string, Tip> = {
  stripe: {
    title: 'Get paid for your {space}',
    description: 'Connect a bank account, so that your earnings know where to go.',
    button: 'Connect',
    suits: ({ hostId }, world) => !canBePaid(world, userById(world, hostId)),
  },
  'more-photos': {
    title: 'Add more photos',
    description: `Spaces with ${ENOUGH_PHOTOS} photos or more are booked first.`,
    button: 'Add photos',
    // The exact opposite of the Photos step's test, with the same constant: 7 stills bring the
    // tip, 8 end it.
    suits: (listing) => stillsOf(listing).length < ENOUGH_PHOTOS,
  },
  'tiered-pricing': {
    title: 'Price by the size of the group',
    description: 'Hosts who do earn more, and small groups still find a fair price.',
    button: 'Set prices',
    // Looks for the property alone, so tiers count as set whatever they hold.
    suits: ({ pricing }) => !('tiers' in pricing),
  },
  'instant-availability': {
    title: 'Let guests book at once',
    description: 'Choose how large a group can book without asking you first.',
    button: 'Try it',
    // Looks at the number alone. A host with `instantTerms` and a 0 here still gets the tip,
    // although the instant-book row of the management screen counts as done.
    suits: ({ instantUpTo }) => instantUpTo === 0,
  },
  'premium-amenities': {
    title: 'Offer a paid extra',
    description: 'A grill, towels, heated water: guests like to add what they would have to carry.',
    button: 'Add extras',
    // One paid extra does not end the tip; it takes two that are offered at a price above 0.
    suits: ({ amenities }) => amenities.filter((offer) => isOffered(offer) && offer.price > 0).length < 2,
  },
  'allow-kids-infants': {
    title: 'Welcome families',
    description: 'Every third guest who searches for a {space} brings children.',
    // Both have to be allowed: welcoming children but no infants still brings the tip.
    suits: ({ rules }) => !rules.children || !rules.infants,
  },
  'open-weekend-availability': {
    title: 'Open at the weekend',
    description: 'Saturday and Sunday bring more bookings than the rest of the week.',
    button: 'Edit days',
    // Days 6 and 7 must both be open, so a listing with only one of them still gets the tip.
    suits: ({ availability: { days } }) => !(days.includes(6) && days.includes(7)),
  },
  'restroom-access': {
    title: 'Tell guests about the restroom',
    description: 'It is the question that hosts are asked most.',
    suits: ({ arrival }) => !arrival.restroom,
  },
  'up-guest-count': {
    title: 'Room for a few more?',
    description: 'Groups of 15 and more pay best, and they look for places that take them.',
    button: 'Edit guests',
    suits: ({ maxGuests }) => maxGuests < 15,
  },
  'start-selling-memberships': {
    title: 'Turn regulars into members',
    description: 'With a monthly pass, you know what you earn before the month begins.',
    suits: (listing, world) =>
      postOnboardingSteps.Membership.suits(listing) && !postOnboardingSteps.Membership.isMet(listing, world),
  },
  'competitive-pricing': {
    title: 'Compare your prices',
    description: 'See what spaces like yours take, and stay within reach.',
    button: 'See prices',
    // The level is 1 with fewer than three live neighbours of the same kind to compare, so the tip
    // then stays away. Otherwise a starting price of 60 against a usual 50 gives 1.2 and shows it,
    // while 54 gives 1.08 and does not.
    suits: (listing, world, now) => readScoreFacts(world, listing, now).priceLevel > 1.1,
  },
};

const forMarketing: Record<string, Tip> = {
  facebook: {
    title: 'Share it with friends',
    description: 'The first guests of a {space} are often friends of friends.',
    button: 'Share',
    suits: isPublished,
  },
  nextdoor: {
    title: 'Tell the neighborhood',
    description: 'People nearby come more often, and they come on weekdays.',
    button: 'Post',
    suits: isPublished,
  },
  promocodes: {
    title: 'Give out a promo code',
    description: 'Ten percent off is a good reason to come back.',
    button: 'Create a code',
    // A code made for one guest does not count, nor does one that is not valid now. The tip
    // therefore comes back as soon as no general code is valid any more.
    suits: (listing, world, now) =>
      !codesOf(world, listing).some((code) => !code.guestId && isValid(code, now)),
  },
  'send-fans-message': {
    title: 'Write to your fans',
    description: 'Whoever has been here knows best what to look forward to.',
    button: 'Write',
    suits: (listing, world, now) => isPublished(listing) && !hasJustAnnounced(world, listing, now),
  },
  'google-places': {
    title: 'Be found on the map',
    description: 'With a business profile, your {space} shows up where people look for one.',
  },
  'promotional-postcard': {
    title: 'Print your own postcards',
    description: 'Leave a few at the café around the corner.',
    button: 'See the kit',
  },
  'host-community': {
    title: 'Meet other hosts',
    description: 'Ask anything, from water care to rainy days.',
    button: 'Join',
  },
  affiliate: {
    title: 'Earn by recommending us',
    description: 'You are paid for everybody who comes through your link.',
  },
};

/**
 * `index` counts the tips left after filtering, so a picture follows the position and not the tip:
 * for listing 7, the first one shown asks for number 7 and the second for 8. When a tip drops out,
 * those behind it move up and change pictures. A tip without `suits` passes.
 */
const describe = (tips: Record<string, Tip>, listing: Listing, { world, origin, now }: Context) =>
  Object.entries(tips)
    .filter(([, { suits }]) => suits?.(listing, world, now()) ?? true)
    .map(([slug, { title, description, button }], index) => ({
      slug,
      title: speakOf(listing.type, title),
      description: speakOf(listing.type, description),
      button,
      images: { medium: origin + listingPicturePath(listing.type, listing.id + index, 1) },
    }));

export const performanceTips = (listing: Listing, context: Context) =>
  describe(forPerformance, listing, context);
export const marketingTips = (listing: Listing, context: Context) => describe(forMarketing, listing, context);
