import { ALL_COUNT } from '../pricing/discounts';
import type { Words } from './words';

/** The steps of the second generation, in their order. */
export const secondSteps = {
  V2_ListingSubType: {
    title: 'Tell us about your {space}',
    subtitle: 'Pick what fits best. You can change it later.',
    tip: [
      'Show tips for your {space}',
      'Guests search by the kind of space they have in mind. The closer your answer, the more of them find you.',
    ],
  },
  V2_BasicsIntro: {
    title: 'Let’s start with the basics',
    subtitle: 'A few quick questions about your {space}.',
  },
  V2_LocationInput: {
    title: 'Where is your {space}?',
    subtitle: 'Only guests who have booked can see it.',
    tip: [
      'Show tips for your address',
      'Start typing and choose your address from the list, so that guests arrive at the right door.',
    ],
  },
  V2_GuestArrival: {
    title: 'Is the pin in the right spot?',
    subtitle: 'Move the map to where guests arrive.',
    tip: [
      'Show tips for the pin',
      'If guests come in by a side gate or an alley, put the pin there. It saves you a phone call.',
    ],
  },
  V2_Basics: {
    title: 'The basics of your {space}',
    subtitle: 'A rough idea is fine for now.',
    tip: [
      'Show tips for the basics',
      'Guests compare size and setting first. No tape measure at hand? A good guess will do.',
    ],
  },
  V2_SpecialFeatures: {
    title: 'What makes your {space} special?',
    subtitle: 'Choose everything that guests can use.',
    tip: [
      'Show tips for features',
      'Shade, seating and music are what guests look for most. Include what you can in your price: you can charge for the bigger extras later.',
    ],
    button: 'Take me to host add-ons',
  },
  V2_RestroomAccess: {
    title: 'Which restroom can guests use?',
    subtitle: 'Guests like to know this before they book.',
    tip: [
      'Show tips for restrooms',
      'Spaces with a restroom are booked far more often. If you have none, say so here, and nobody is surprised.',
    ],
  },
  V2_PrivacyLevel: {
    title: 'How private is your {space}?',
    subtitle: 'Think of neighbors and people passing by.',
    tip: [
      'Show tips for privacy',
      'You don’t need a hedge all around. Guests only want to know what to expect.',
    ],
  },
  V2_AllowedActivities: {
    title: 'What is allowed at your {space}?',
    subtitle: 'Guests see your rules before they book.',
    tip: [
      'Show tips for rules',
      'Short, clear rules bring guests who keep them. Allow birthdays and small gatherings, and you’ll hear from many more.',
    ],
  },
  V2_SpaceShowcaseIntro: {
    title: 'Make it stand out',
    subtitle: 'Photos, a title and a few good words. We’ll help you with each.',
  },
  V2_AddPhotos: {
    title: 'Show off your {space}',
    subtitle: 'Guests book what they can picture. Ten photos or more are best.',
    tip: [
      'Show tips for photos',
      'Tidy up, wait for good light and hold your phone sideways. One wide photo, one from each corner, then the details that you love.',
    ],
    button: 'See photo guide',
  },
  V2_VextaBranding: {
    title: 'We’re looking at your photos',
    subtitle: 'In a moment, you’ll have a title and a description to choose from.',
  },
  V2_ListingTitle: {
    title: 'Give your {space} a name',
    subtitle: 'Keep ours, change it, or write your own.',
    tip: [
      'Show tips for titles',
      'Name the one thing that only your place has: the view, the olive trees, the lights at night.',
    ],
  },
  V2_ListingDescription: {
    title: 'Describe your {space}',
    subtitle: 'Write as if you were telling a friend about it.',
    tip: [
      'Show tips for description',
      'Begin with what guests will remember, then say who it suits and what is there to use. Three short paragraphs are plenty.',
    ],
  },
  V2_BookingSetupIntro: {
    title: 'Start earning',
    subtitle: 'Decide who can book, when, and for how much.',
  },
  V2_GuestCapacity: {
    title: 'How many guests can you host?',
    subtitle: 'Count everybody, children too.',
    tip: [
      'Show tips for guests',
      'Larger groups pay more and book weeks ahead. Go as high as you feel at ease with: you can lower it at any time.',
    ],
  },
  V2_GuestDemographics: {
    title: 'Who is welcome at your {space}?',
    subtitle: 'The more you allow, the more people can book.',
    tip: [
      'Show tips for guest rules',
      'Many groups bring children, and some would love to bring the dog. Say yes to what suits your place.',
    ],
  },
  V2_VextaPricing: {
    title: 'We’re working out your price',
    subtitle: 'We compare your {space} with others nearby.',
  },
  V2_BasePrice: {
    title: 'Set your base price',
    subtitle: 'It is for an hour and up to 5 guests.',
    tip: [
      'Show tips for pricing',
      'Start a little lower, and your first reviews come sooner. Raise the price once your calendar fills up.',
    ],
  },
  V2_FullPriceList: {
    title: 'Prices for larger groups',
    subtitle: 'Our suggestions. Change what you like.',
    tip: [
      'Show tips for pricing',
      'Larger groups expect to pay more. A steady step from one size to the next feels fair to everybody.',
    ],
  },
  V2_OffPeakPricing: {
    title: 'Fill your quiet days',
    subtitle: `A small discount goes a long way. ${ALL_COUNT}`,
    tip: [
      'Show tips for discounts',
      'Monday to Thursday, 10 to 20 % off is often all it takes. You can stop a discount whenever you like.',
    ],
  },
  V2_AvailabilitySettings: {
    title: 'When can guests come?',
    subtitle: 'You can block single days later.',
    tip: [
      'Show tips for availability',
      'Weekends are booked first. If you open on just one more day, make it Friday.',
    ],
  },
  V2_BookingPreferences: {
    title: 'How would you like to host?',
    subtitle: 'Leave yourself time before each visit.',
    tip: [
      'Show tips for booking',
      'Many guests decide on the same day. The less notice you need, the more of them you can welcome.',
    ],
  },
  V2_InstantBookingOptIn: {
    title: 'Let guests book right away?',
    subtitle: 'You can switch at any time.',
    tip: [
      'Show tips for instant booking',
      'Guests like a yes that comes at once. You can still ask to see large groups first.',
    ],
  },
  V2_CancellationPolicy: {
    title: 'What if a guest cancels?',
    subtitle: 'Choose until when they get their money back.',
    tip: [
      'Show tips for cancellation',
      'Plans change, and so does the weather. A flexible policy makes it easier to say yes to your {space}.',
    ],
  },
  V2_ReadyToGoLive: {
    title: 'Your {space} is ready',
    subtitle: 'Publish it now, and guests can find it within minutes.',
  },
  V2_YouAreLive: {
    title: 'You’re live!',
    subtitle: 'Guests can book your {space} from now on.',
  },
} as const satisfies Record<string, Words>;
