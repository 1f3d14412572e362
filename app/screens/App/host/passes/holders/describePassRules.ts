import pluralize from 'pluralize';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { formatPassMoney } from '@/domain/passes/prices/passFigures';
import { textForHours, textForLength, textForPassDays } from '@/domain/passes/terms/passTexts';

/** A pass's terms, as its host reads them. What is not set is absent. */
export const describePassRules = (pass: HostPassV2) => ({
  bookings: pass.maxDailyBookings && `${pluralize('booking', pass.maxDailyBookings, true)} per day`,
  days: textForPassDays(pass),
  visit: pass.maxDurationMinutes && `Max ${textForLength(pass.maxDurationMinutes)} per booking`,
  hours: textForHours(pass.availableTimes?.[0]),
  guests: pass.maxGuests && `Max ${pluralize('guest', pass.maxGuests, true)}`,
  amenities: pass.passAmenities?.length
    ? `${pluralize('amenity', pass.passAmenities.length, true)} included`
    : 'No amenities included',
  price: `${formatPassMoney({ ...pass.price, amount: Math.round(pass.price.amount / 100) * 100 })} per month`,
  note: pass.description || "You haven't provided a note",
});
