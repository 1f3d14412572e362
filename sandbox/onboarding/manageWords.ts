import { ALL_COUNT } from '../pricing/discounts';
import type { Words } from './words';

/** The words of the screens on which a live listing is managed. */
export const manageWords = {
  AdvancedPricing: {
    title: 'Discounts',
    subtitle: `Fill the time that would stay empty. ${ALL_COUNT}`,
    tip: [
      'Show tips for discounts',
      'A discount for the same day costs you nothing that you would have earned otherwise.',
    ],
  },
  AutomatedMessages: {
    title: 'Automated messages',
    subtitle: 'Write it once, and every guest gets it at the right time.',
    tip: [
      'Show tips for messages',
      'Start with the note before arrival: gate, parking, Wi-Fi. It answers what most guests ask.',
    ],
  },
  GuestAccess: {
    title: 'How do guests get in?',
    subtitle: 'Only guests with a booking see this.',
    tip: [
      'Show tips for access',
      'Go from the street to the gate as if you were new there, and write down every turn. A photo of the gate helps most.',
    ],
  },
  GuestCheckIn: {
    title: 'How do guests check in?',
    subtitle: 'A friendly hello, or a gate that opens by itself: both work.',
    tip: ['Show tips for check-in', 'Guests who arrive without a hitch leave better reviews.'],
  },
  GuestParking: {
    title: 'Where can guests park?',
    subtitle: 'Your own spaces, and what there is nearby.',
    tip: [
      'Show tips for parking',
      'Say how many cars fit, and where the others can go. It keeps your neighbors happy, too.',
    ],
  },
  GuestSettings: {
    title: 'Guests',
    subtitle: 'Who can come, and how many at once.',
    tip: [
      'Show tips for guests',
      'Every group size that you add opens your space to more people. Larger groups also pay more.',
    ],
  },
  HostServices: {
    title: 'Add-ons',
    subtitle: 'Offer a little more, and earn with every booking.',
    tip: [
      'Show tips for add-ons',
      'Think of what guests forget at home: towels, balls, charcoal. Keep the prices round.',
    ],
    button: 'Add something new',
  },
  TitleAndDescription: {
    title: 'Title and description',
    subtitle: 'The first words that guests read about your space.',
    tip: [
      'Show tips for writing',
      'Name what only your place has, and leave out what every place has. Short sentences read best on a phone.',
    ],
  },
  VideoTour: {
    title: 'Video tour',
    subtitle: 'Half a minute says more than ten photos.',
    tip: [
      'Show tips for videos',
      'Hold your phone sideways and walk slowly, from the gate to the best seat. Daylight flatters every place.',
    ],
  },
  WelcomeKit: {
    title: 'Your welcome kit',
    subtitle: 'Signs and stickers that help guests feel at home.',
    tip: [
      'Show tips for the kit',
      'Put the sign where guests look for the way in, and the house rules where they put down their bags.',
    ],
  },
} as const satisfies Record<string, Words>;
