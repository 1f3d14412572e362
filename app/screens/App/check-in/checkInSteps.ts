import type { EditBookingContextValue } from '@/domain/booking-changes/EditBookingValue';

export const CHECK_IN_STEPS = ['rules', 'fun', 'safe', 'details', 'amenities'] as const;
export type CheckInStep = (typeof CHECK_IN_STEPS)[number];

type Extras = Pick<EditBookingContextValue, 'areAmenitiesKnown' | 'availableAmenities' | 'booking'>;

/** Whether the host can still prepare a paid extra that the booking lacks. */
export const canRequestAmenities = ({ areAmenitiesKnown, availableAmenities, booking }: Extras) =>
  !!areAmenitiesKnown &&
  availableAmenities.some(
    ({ id, price_amount }) =>
      price_amount > 0 && !booking?.current_premium_amenities.some((booked) => booked.id === id),
  );
