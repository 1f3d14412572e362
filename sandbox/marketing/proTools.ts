/*
 * Holds two lists of tools offered to a host, one about fans and guests and one for marketing a
 * listing, and turns them into plain data for display. Parts of an entry are fixed text, others
 * are functions of the facts: a listing, its fans and the world. Those functions run only when
 * describeTools is called, so locks and buttons follow the state of that moment. Nothing here
 * changes the world.
 */
import { isPublished, type Listing } from '../data/Listing';
import { listingsOfHost } from '../data/lookups';
import type { World } from '../data/World';
import { cartOffersOf } from './abandonedCarts';
import { countFans, type Fans } from './fans';

interface Facts {
  listing: Listing;
  fans: Fans;
  world: World;
}

interface Tool {
  target: string;
  title: string;
  /** {space} is what the host calls it. */
  description: string;
  cta?: string;
  /** In its place, once the tool is in use. */
  ctaInUse?: string;
  /**
   * A tool with this check needs ctaInUse as well: while the check holds, cta does not step in for
   * a missing one.
   */
  isInUse?(facts: Facts): boolean;
  isNew?: boolean;
  isElevated?: boolean;
  isMobileButton?: boolean;
  /** What is still missing, if anything. */
  lock?(facts: Facts): string | undefined;
}

/**
 * Publication is checked first, so a host who has fans but an unpublished listing is told to list
 * the space. Undefined means that nothing is missing.
 */
function needsFans({ listing, fans }: Facts) {
  if (!isPublished(listing)) return 'Unlocks once your space is listed';
  return countFans(fans) > 0 ? undefined : 'Unlocks with your first fan';
}

const isLetByTheDay = ({ listing: { pricing } }: Facts) =>
  pricing.scheme === 'DAILY' || pricing.scheme === 'DAILY_TIERED';

export const toolsForFans: Tool[] = [
  {
    target: 'CreateAnnouncement',
    title: 'Message my fans',
    description: 'Send an announcement and promotions to your fans!',
    isElevated: true,
    isMobileButton: true,
    lock: needsFans,
  },
  {
    target: 'ManageGuests',
    title: 'Manage guests',
    description: "You can now leave notes, ban guests, and more for guests who've booked.",
    isElevated: true,
    isNew: true,
    // One booking at any listing of the same host unlocks this, whatever the status of that
    // booking.
    lock: ({ listing, world }) => {
      const ids = listingsOfHost(world, listing.hostId).map(({ id }) => id);
      return world.bookings.some(({ listingId }) => ids.includes(listingId))
        ? undefined
        : 'Unlocks with your first booking';
    },
  },
  {
    target: 'CreatePromoCode',
    title: 'Create a promo code',
    description: 'Thank the guests of your {space} with a discount, and they come back.',
    cta: 'Create a code',
  },
  {
    target: 'LaunchMembership',
    title: 'Launch a pass',
    description: 'Regulars pay by the month, and you know what you earn before it begins.',
    cta: 'Set up a pass',
    isNew: true,
    lock: (facts) => (isLetByTheDay(facts) ? 'For spaces by the hour' : undefined),
  },
  {
    target: 'HostSwimLessons',
    title: 'Host lessons',
    description: 'Invite a coach to your {space}, and fill the quiet mornings.',
    cta: 'Find a coach',
    lock: () => 'Coming next season',
  },
];

export const toolsForMarketing: Tool[] = [
  {
    target: 'PostDeal',
    title: 'Post a deal',
    description: 'Show a promo code on your listing, and appear among the deals in search.',
    cta: 'Post a deal',
    isNew: true,
  },
  {
    target: 'AbandonCartPromo',
    title: 'Win back guests',
    description: 'Who leaves the checkout gets a discount by mail, four hours later.',
    cta: 'Set it up',
    ctaInUse: 'Change your offer',
    // No offer and an offer that is not active both count as not in use.
    isInUse: ({ listing, world }) => !!cartOffersOf(world).get(listing.id)?.isActive,
  },
  {
    target: 'CreatePromoCode',
    title: 'Create a promo code',
    description: 'A few letters to share with friends and followers.',
    cta: 'Create a code',
  },
  {
    target: 'DownloadPostCard',
    title: 'Print postcards',
    description: 'Leave a few at the café around the corner.',
    cta: 'Get the kit',
  },
  {
    target: 'DownloadIGTemplates',
    title: 'Post like a pro',
    description: 'Templates for your stories and posts. Add your photos, and off they go.',
    cta: 'Get the templates',
  },
];

/**
 * The functions are taken out by name, so that the spread passes on plain values only. A function
 * added to Tool has to be taken out here too.
 */
export const describeTools = (tools: Tool[], facts: Facts, speak: (text: string) => string) =>
  tools.map(({ lock, description, cta, ctaInUse, isInUse, ...tool }) => {
    // One text gives both fields: a condition makes isLocked true, while undefined, from lock or
    // because the tool has none, makes it false.
    const unlockCondition = lock?.(facts);
    return {
      ...tool,
      description: speak(description),
      cta: isInUse?.(facts) ? ctaInUse : cta,
      unlockCondition,
      isLocked: !!unlockCondition,
    };
  });
