import { dropStepChoice } from '@/core/onboarding/useStepChoice';

/** Once it is saved how a listing is booked, no step may bring back an older choice. */
export function dropInstantChoices(listingId: string | number) {
  for (const name of ['instantTerms', 'instantBooking', 'instantGuests']) dropStepChoice(listingId, name);
}
