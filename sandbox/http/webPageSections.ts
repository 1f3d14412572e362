type Section = [heading: string, text: string];

const NOTHING_IS_REAL: Section = [
  'Nothing here is real',
  'The hosts, guests and places of this marketplace are invented. No card is charged and no message is sent.',
];

const STAYS_WITH_YOU: Section = [
  'It all stays with you',
  "What you type and upload is kept in your own computer's memory, and is gone when the sandbox stops.",
];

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

const SHOP: Section[] = [
  ['For your space', 'Towels, pool toys and a welcome sign, packed for your first ten bookings.'],
  NOTHING_IS_REAL,
];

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
  ['shop', SHOP],
  ['lagunex-pool-starter-pack-1', SHOP],
]);

export const sectionsOf = (page = '') => PAGES.get(page) ?? [NOTHING_IS_REAL, STAYS_WITH_YOU];
