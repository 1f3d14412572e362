/**
 * Words the fans side of the Pro tab: the count of fans, the guide prompt and its dismissal, the
 * tools, the tips and the shop. The table is built as a private constant and exported inside a
 * wrapper, so readers go through `proTabFans.fans`. Three of the tools share this sentence, and
 * changing it changes all three. The constant of the same name in `proTabMarketing.ts` is a
 * separate one and has to be edited on its own.
 */
const ENGAGE_YOUR_FANS = 'Engage your fans with discounts and updates about your pool';

/**
 * The title has a slot for the fans, and the `fanTypes` for guests are singular, so a count above
 * one needs its plural made by the reader. `new` is the text of a badge, present only on the
 * entries that carry one: among the tools, `messageFans` has none.
 */
const fans = {
  fansSection: {
    title: 'You have {{fans}}',
    fanTypes: { favorited: 'favorited', guests: 'guest', repeatGuests: 'repeat guest' },
    manageGuests: {
      title: 'Manage guests',
      new: 'NEW',
      description: "You can now leave notes, ban guests, and more for guests who've booked.",
    },
    messageFans: {
      title: 'Message my fans',
      description: 'Update your fans about your pool, send them promotions to book more.',
      new: 'NEW',
      mobileDescription: 'Send an announcement and promotions to your fans!',
    },
  },
  hostGuidePrompt: {
    title: 'Learn how to be a Pro Host',
    description: 'Get the guide with all the tips and hacks to earn more and have a successful pool season.',
    mobileTitle: 'Lagunex Host guide',
    viewGuide: 'View guide',
    mobileViewGuide: 'Read the guide',
    dismiss: 'Dismiss',
    emoji: '👀',
  },
  hostGuideDismissPopup: {
    title: 'Your guide is always here!',
    description: 'All the tips and hacks to earn more and have a successful pool season.',
    cta: 'Okay',
  },
  tools: {
    title: 'Tools to engage with fans',
    items: {
      messageFans: {
        title: 'Make an announcement',
        description: 'Send blast updates and promotions to your fans.',
      },
      poolPass: { title: 'Launch a vedu zivu', description: ENGAGE_YOUR_FANS, new: 'NEW' },
      swimLessons: { title: 'Host swim lessons', description: ENGAGE_YOUR_FANS, new: 'NEW' },
      experience: { title: 'Host an experience', description: ENGAGE_YOUR_FANS, new: 'NEW' },
    },
  },
  tips: {
    title: 'Hosting tips and updates',
    items: [
      { title: 'Article 1', description: 'Small touches that guests remember.' },
      { title: 'Article 2', description: 'How to fill a quiet weekday.' },
      { title: 'Article 3', description: 'What a good welcome message says.' },
    ],
  },
  shopPrompt: {
    title: 'Check out the Lagunex shop!',
    description: 'Checck out our selection of Lagunex welcome signs, toys, and merch!',
    dismiss: 'Dismiss',
    shop: 'Shop',
  },
  shop: {
    title: 'Brand your space with Lagunex Shop exclusives!',
    cta: 'Visit the Lagunex Shop',
  },
} as const;

/**
 * The wrapper keeps the literal types that `as const` gave the inner table.
 */
export const proTabFans = { fans };
