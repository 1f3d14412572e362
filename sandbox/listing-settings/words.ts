import type { ListingType } from '../data/Listing';
import type { Category } from './Setting';

const NOUNS: Partial<Record<ListingType, string>> = {
  basketballCourt: 'court',
  dockedBoat: 'boat',
  home: 'home',
  largeBackyard: 'yard',
  pcBackyard: 'yard',
  pickleball: 'court',
  pool: 'pool',
  tennisCourt: 'court',
};

/** Says what a space is where a text leaves it open. */
export const speakOf = (type: ListingType, text: string) =>
  text.replaceAll('{space}', NOUNS[type] ?? 'space');

/** What stands above a category: a title, and a line below it. */
export const headings: Record<Category, [title: string, subtitle: string]> = {
  SpaceDetails: ['Tell us about your {space}!', 'The basics that guests compare first.'],
  V2SpaceDetails: [
    'Tell us about your {space}',
    'The basics that guests compare first. A good guess is fine.',
  ],
  Features: ['What makes your {space} special?', 'Choose everything that your guests can use.'],
  V2Features: [
    'What makes your {space} special?',
    'Choose everything that your guests can use. You can add more later.',
  ],
  Restroom: [
    'What kind of restroom access will your guests have?',
    'It is one of the first things they ask.',
  ],
  V2Restroom: ['Where is the nearest restroom?', 'It is one of the first things guests ask.'],
  Privacy: ['How private would you say your {space} is?', 'Be frank: guests like to know what to expect.'],
  V2Privacy: ['How private is your {space}?', 'Be frank: guests like to know what to expect.'],
  Parking: ['Where can guests park?', 'A visit begins with finding a spot.'],
  V2GuestParking: ['Where can guests park?', 'A visit begins with finding a spot.'],
  V2Allowed: [
    'What is allowed at your {space}?',
    'Clear rules make for relaxed guests, and for relaxed hosts.',
  ],
  V2GuestRules: ['Who is welcome at your {space}?', 'The more guests can come, the more bookings you get.'],
  V2Availability: ['When can guests come?', 'You can close any day in your calendar later.'],
  V2BookingPreferences: ['How do you like to be booked?', 'Give yourself the time that you need.'],
  V2CancellationPolicy: ['What if a guest can’t make it?', 'Flexible hosts are booked more often.'],
  V2ListingPoolType: ['What kind of pool do you have?', 'Pick the one that comes closest.'],
  V2ListingCourtType: ['What kind of court do you have?', 'Pick the one that comes closest.'],
};
