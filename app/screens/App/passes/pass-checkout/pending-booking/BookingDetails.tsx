/*
 * Sums up the booking in the checkout store as one line of date, times and guests, with a second
 * line for amenities if some are chosen. It takes no props, so it always describes the booking
 * that the store holds.
 */
import { Text } from 'korvane';
import pluralize from 'pluralize';
import { sumGuests } from '@/components/utils/sumGuests';
import { convertNumberToTimeString } from '@/components/utils/time/clockTimes';
import { writeDay } from '@/components/utils/time/writeTime';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';

/** The booking that is being put together, in small print. */
export function BookingDetails() {
  // What is left after the date and times goes to `sumGuests` as the party.
  const { selectedDate, startTime, endTime, ...party } = useCheckoutStore((state) => state.bookingConfig);
  const extras = useCheckoutStore((state) => state.amenities.filter(({ active }) => active).length);

  const times = convertNumberToTimeString([startTime, endTime], { format: 'h:mm a' });
  // Missing pieces are filtered out before each join, so no stray comma, dash or bullet is left.
  // Without a date or times this part ends up as an empty string, and the line is just the guests,
  // such as "2 guests".
  const when = [selectedDate && writeDay(selectedDate, 'Jul 4'), times.filter(Boolean).join(' - ')];
  const parts = [when.filter(Boolean).join(', '), pluralize('guest', sumGuests(party), true)];

  return (
    <>
      <Text preset="caption" color="secondary">
        {parts.filter(Boolean).join(' • ')}
      </Text>
      {extras > 0 && (
        <Text preset="caption" color="secondary">
          {`Amenities (${extras})`}
        </Text>
      )}
    </>
  );
}
