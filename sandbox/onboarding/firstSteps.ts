import type { Words } from './words';

/** The steps of the first generation, in their order. Their titles are the headings of their screens. */
export const firstSteps = {
  Location: { title: 'Where is your space?' },
  ListingType: { title: 'What are you listing?' },
  Details: { title: 'Tell us about your {space}' },
  GuestCount: { title: 'How many guests can you host?' },
  Price: { title: 'Set your prices' },
  Title: { title: 'Give your {space} a name' },
  Photos: { title: 'Show off your {space}' },
  Availability: { title: 'How bookings work' },
  Verification: { title: 'Connect your bank for direct deposits' },
  StartDate: { title: 'When do you want to begin?' },
} as const satisfies Record<string, Words>;
