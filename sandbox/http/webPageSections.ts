/**
 * Holds the words of the sandbox's web pages, as pairs of a heading and a text. `sectionsOf` picks
 * the list for the last segment of an address from `PAGES`, and `webPage.ts` shows its sections in
 * the order of the array. Both strings go into the page as HTML without escaping, so a `<` or `&`
 * in them must be written as an entity. The title is not kept here: it comes from the address or
 * from `TITLES` in `webPage.ts`.
 */
type Section = [heading: string, text: string];

/**
 * Shared by several pages and by the fallback, so a change here shows on all of them.
 */
const NOTHING_IS_REAL: Section = [
  'Nothing here is real',
  'The hosts, guests and places of this marketplace are invented. No card is charged and no message is sent.',
];

/**
 * Closes the privacy page and, after `NOTHING_IS_REAL`, the fallback.
 */
const STAYS_WITH_YOU: Section = [
  'It all stays with you',
  "What you type and upload is kept in your own computer's memory, and is gone when the sandbox stops.",
];

/**
 * The address of this page has no hyphens to split it into words, so its title, "SMS Terms",
 * depends on the entry with the same key in `TITLES`.
 */
const SMS_TERMS: Section[] = [
  ['What we send', 'Codes that sign you in and, if you wish, news of your bookings and messages.'],
  ['How often, and at what cost', 'Message frequency varies. Message and data rates may apply.'],
  ['Help, and how to stop', 'Reply HELP for help or STOP to cancel, or switch texts off in your profile.'],
  NOTHING_IS_REAL,
];

const PRIVACY: Section[] = [
  ['What we keep', 'Your name, picture, birthday, email address and phone number, and your bookings.'],
  ['Who sees it', 'Hosts and guests see your first name, your picture and what you write about yourself.'],
  ['Your choices', 'In your profile you can change your details, or delete your account.'],
  STAYS_WITH_YOU,
];

const CALL_BACK: Section[] = [
  ['We call you', 'Somebody from our team rings the number on your account, usually within two hours.'],
  ['Every day, 8 AM to 8 PM', 'Is it about a booking? Keep its date and the name of the place at hand.'],
];

const MEETING: Section[] = [
  ['15 minutes, face to face', 'Plan a party, go through a booking or get your listing ready for summer.'],
  ['Weekdays, 9 AM to 5 PM', 'The link to the video call comes by email. There is nothing to install.'],
];

/**
 * The address makes the title "Chat before pausing unlisting", so the sections begin with the talk
 * itself.
 */
const HOST_CARE: Section[] = [
  ['Before you go', 'Tell us what went wrong. Most of it has been mended before, often on the same day.'],
  ['20 minutes, by phone or video', 'Weekdays, 9 AM to 5 PM. Your listing stays as it is until you decide.'],
];

const IDEA: Section[] = [
  [
    'What would make Lagunex better?',
    'A new kind of space, a missing button, a wild plan: we read them all.',
  ],
  ['Keep it short', 'Say what you were trying to do, and what would have helped.'],
];

/**
 * Weekdays and times only, no dates, so the text does not run out.
 */
const WEBINARS: Section[] = [
  [
    'First bookings, first reviews',
    'Every Tuesday at 5 PM: what hosts with full calendars do in their first month.',
  ],
  [
    'Ready for summer',
    'On the first Thursday of each month: prices, photos and house rules, with time for questions.',
  ],
];

const VIDEO_TOUR: Section[] = [
  [
    'Hold your phone sideways',
    'Guests watch on all kinds of screens, and a wide picture shows more of your space.',
  ],
  [
    'Walk the way a guest would',
    'Start at the gate, go slowly, and stop where it is nicest. A minute is plenty.',
  ],
  ['Film in the morning or late afternoon', 'The light is soft, and the water shines. Wipe the lens first.'],
];

/**
 * Plain text with no tie to the code that sells passes: if their terms change, these sentences
 * have to be changed by hand. The first section says what a pass is, and the later ones build on
 * it.
 */
const HOST_PASSES: Section[] = [
  [
    'Regulars, month after month',
    'Guests pay you for a month ahead, and come back for the hours that their pass covers. It renews until they call it off.',
  ],
  [
    'They still have to book',
    'A pass opens no gate by itself. Each visit is a booking, at a time that your calendar has free.',
  ],
  [
    'You set the terms',
    'The days and hours, how long a visit lasts, how many people come along, which amenities are included, and the price.',
  ],
  [
    'Change your mind whenever you like',
    'New terms hold for new guests. Whoever holds a pass keeps it as they bought it until their month ends, and renews only if the new terms suit them.',
  ],
  [
    'Take a break',
    'Deactivate a pass, and nobody else can buy it. If you have to end somebody’s pass early, they get their money back.',
  ],
];

/**
 * Served under two addresses, which differ in title: "Shop" and "Lagunex pool starter pack 1".
 * Only digits at the start of a name are cut off, so the 1 at the end stays.
 */
const SHOP: Section[] = [
  ['For your space', 'Towels, pool toys and a welcome sign, packed for your first ten bookings.'],
  NOTHING_IS_REAL,
];

/**
 * The title made from the address, "Welcome sign", already names the article, so the first heading
 * can be its price. The two articles below are built the same way.
 */
const WELCOME_SIGN: Section[] = [
  ['$39', 'Guests know at once that they are at the right gate. Painted wood, 40 by 30 centimeters.'],
  ['Made for outside', 'It stands rain and sun, and hangs on a single nail.'],
  NOTHING_IS_REAL,
];

const FLAMINGO_FLOAT: Section[] = [
  ['$28', 'The float that ends up in everybody’s photos. It carries two children or one brave adult.'],
  ['Two minutes to inflate', 'With any pump, and flat again in one. A patch for repairs comes with it.'],
  NOTHING_IS_REAL,
];

const STRIPED_TOWEL: Section[] = [
  ['$24', 'Thick cotton, 90 by 180 centimeters: room enough for a nap beside the water.'],
  ['Easy on the host', 'It dries in an hour and keeps its color in a hot wash.'],
  NOTHING_IS_REAL,
];

const BUSINESS_KIT: Section[] = [
  ['Postcards to print', 'Four to a page, each with a code that leads to your listing.'],
  ['A poster for the gate', 'Guests who come for a party ask where they are. Now they can read it.'],
  ['Where they work best', 'The café around the corner, the gym, the school’s notice board.'],
];

const POST_TEMPLATES: Section[] = [
  ['Stories', 'Twelve templates: a free afternoon, a new float, a thank-you to your guests.'],
  ['Posts', 'Eight templates, square and upright. Put in your photos, and write a line of your own.'],
];

/**
 * Its address ends in "Fans-Feature", so the page is titled "Fans Feature" and not by the name of
 * this constant.
 */
const KNOW_YOUR_FANS: Section[] = [
  [
    'Who they are',
    'Guests who have been with you, who come back, and who keep your listing among their favorites.',
  ],
  ['What they like to hear', 'News of the place, a free weekend, and now and then a discount just for them.'],
  ['How often', 'Once a month is plenty. Who hears from you every week stops reading.'],
];

const HOST_BADGES: Section[] = [
  ['Fan Favorite', 'For listings to which many guests return. It shows beside your photos, and in search.'],
  ['How to earn it', 'Answer quickly, greet by name, and invite your guests back before the summer ends.'],
];

const MARKETING_TIPS: Section[] = [
  [
    'Fill a weekday',
    'Lower the price for the quiet hours only, and say for whom they are perfect: swim lessons, parents with toddlers, remote workers.',
  ],
  [
    'Show people, not just water',
    'A photo with a set table or a game brings twice the questions of an empty pool.',
  ],
  ['Share your own link', 'Friends and neighbors are often the first to book.'],
];

const COMMUNITY: Section[] = [
  ['Begin next door', 'Tell the neighbors before your first booking, and offer them an hour as a thank-you.'],
  ['Clubs, schools, studios', 'They look for a place every week, and book for months ahead.'],
];

/**
 * Keys must equal the last segment of the address, with capitals and the id in front.
 * "30195278695315-Host-Badges" finds its sections, while "host-badges" gets the fallback, though
 * both find words for a title. A key that is changed here but not in the links to it loses its
 * text without any error.
 */
const PAGES = new Map([
  ['smstermsandconditions', SMS_TERMS],
  ['privacy', PRIVACY],
  ['request-a-call', CALL_BACK],
  ['book-a-meeting', MEETING],
  ['chat-before-pausing-unlisting', HOST_CARE],
  ['pitch-an-idea', IDEA],
  ['webinars', WEBINARS],
  ['33503349729683-Uploading-a-Video-Tour-for-your-Listing', VIDEO_TOUR],
  ['30134314210451-Passes', HOST_PASSES],
  ['30134779185171-Fans-Feature', KNOW_YOUR_FANS],
  ['30195278695315-Host-Badges', HOST_BADGES],
  ['30136484641555-Marketing-Tips', MARKETING_TIPS],
  ['30191632395667-Connect-With-Community', COMMUNITY],
  ['business-kit', BUSINESS_KIT],
  ['post-templates', POST_TEMPLATES],
  ['welcome-sign', WELCOME_SIGN],
  ['flamingo-float', FLAMINGO_FLOAT],
  ['striped-towel', STRIPED_TOWEL],
  ['shop', SHOP],
  ['lagunex-pool-starter-pack-1', SHOP],
]);

/**
 * The start page has no last segment, so `page` is undefined and becomes the empty string, which
 * is no key. It therefore gets the two general sections, as does each page without an entry, such
 * as "terms".
 */
export const sectionsOf = (page = '') => PAGES.get(page) ?? [NOTHING_IS_REAL, STAYS_WITH_YOU];
