/**
 * Holds the tips shown along the onboarding steps, keyed by step. Steps that give the same advice
 * share a constant, so one edit changes them together. Not every key is a plain tip: `title` names
 * the adviser, and `bookabilityScore` is a nested table with its own modal, so a lookup by step
 * name can't assume a string. `special` adds a full stop to this constant, and one added here
 * would be doubled there.
 */
const AMENITIES_TIP =
  'The most successful listings include their amenities in the base price. You can charge for some of them later';
/**
 * Shared by `guestCheckIn` and `guestAccess`. The two newlines set a blank line between the
 * paragraphs, which shows only where the text is drawn with its line breaks kept.
 */
const ARRIVAL_TIP =
  'Listings with clear parking options have higher bookability scores. \n\nGuests book with more confidence when they know arriving will be easy.';
/**
 * Shared by `guestCount` and `guestRules`, so the wording has to suit both steps.
 */
const GUESTS_TIP =
  'The more guests your space takes, the more you earn.  Larger groups raise your bookability score, too.';

/** One tip a step, named after the step's own table. */
export const vextaAi = {
  title: 'Vexta AI',
  special: `${AMENITIES_TIP}.`,
  restroom:
    "A restroom is essential for bookings. Offer one if you can, or make it clear that there isn't one.",
  privacy: 'A private backyard puts guests at ease and can bring you more bookings.',
  whatsAllowed: 'Clear pool rules help guests enjoy their visit and avoid surprises.',
  bookabilityScore: {
    title: 'Bookability score',
    description: 'Bookability score is used to project the success of your space relative to your market',
    modal: {
      title: 'Introducing your\nBookability Score',
      poweredBy: 'Powered by Vexta AI',
      description:
        'Your score shows how well your listing may perform in its market. You start at 95, and every step you complete is a chance to keep it high.',
      button: "Let's see it",
    },
  },
  acceptInstantBookings:
    'Spaces with instant booking are shown to more guests and earn more. They also build trust, confirm faster and raise your bookability score.',
  guestCheckIn: ARRIVAL_TIP,
  guestAccess: ARRIVAL_TIP,
  videoTour: 'Our video guide takes you through filming your space, shot by shot.',
  titleAndDescription: 'A great title and description help your listing stand out.',
  guestSettings: AMENITIES_TIP,
  managePricing:
    "New prices don't change the bookings you already have. Those keep the price that was live when they were made.",
  promotions: 'Discounts bring bookings more often and raise your bookability score.',
  automatedMessages: 'Automated messages save you time with every booking.',
  hostServices: AMENITIES_TIP,
  uploadPhotos:
    'Add ten or more photos.  \nGuests choose a listing by how you show your space.  \n\nMore photos also raise your bookability score.',
  uploadPhotosAlternate: 'Our photo guide helps you find more pictures worth taking.',
  guestCount: GUESTS_TIP,
  guestRules: GUESTS_TIP,
  basePricing:
    "Your base price covers groups of up to 5 guests.  You'll set higher prices for larger groups next.",
} as const;
