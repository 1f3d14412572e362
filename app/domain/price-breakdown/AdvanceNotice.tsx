/*
 * Shows the given warning as a booking notice with a red flame.
 */
import { colors } from 'korvane';
import { BookingNotice } from './BookingNotice';

export function AdvanceNotice({ warning }: { warning: string }) {
  return (
    <BookingNotice icon="Flame" color={colors['red-500']}>
      {warning}
    </BookingNotice>
  );
}
