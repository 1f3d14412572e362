import { palette } from '@/components';
import { BookingNotice } from './BookingNotice';

export function DailyBookingNotice() {
  return (
    <BookingNotice icon="MedalStar" color={palette.ctaBlue}>
      This listing uses full-day pricing, but let the host know when you plan to arrive and depart.
    </BookingNotice>
  );
}
