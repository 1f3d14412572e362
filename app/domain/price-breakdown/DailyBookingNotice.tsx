/*
 * Tells a guest of a full-day listing to let the host know their times.
 */
import { colors } from 'korvane';
import { BookingNotice } from './BookingNotice';

export function DailyBookingNotice() {
  return (
    <BookingNotice icon="MedalStar" color={colors['accent-500']}>
      This listing uses full-day pricing, but let the host know when you plan to arrive and depart.
    </BookingNotice>
  );
}
