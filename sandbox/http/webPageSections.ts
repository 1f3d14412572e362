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

const PAGES = new Map([
  ['smstermsandconditions', SMS_TERMS],
  ['privacy', PRIVACY],
]);

export const sectionsOf = (page = '') => PAGES.get(page) ?? [NOTHING_IS_REAL, STAYS_WITH_YOU];
