import { isOffered, type Offer } from '@/domain/bookings/chosenAmenities';

export const CHECK_IN_STEPS = ['rules', 'fun', 'safe', 'details', 'amenities'] as const;
export type CheckInStep = (typeof CHECK_IN_STEPS)[number];

type Extras = {
  current_premium_amenities: readonly { id: string }[];
  poolPrivate: { enabled_premium_amenities: readonly (Offer & { id: string; price_amount: number })[] };
};

/** Whether the listing sells an extra that the booking lacks. */
export function canRequestAmenities({ current_premium_amenities: own, poolPrivate }: Extras) {
  return poolPrivate.enabled_premium_amenities.some(
    (amenity) => isOffered(amenity) && amenity.price_amount > 0 && !own.some(({ id }) => id === amenity.id),
  );
}
