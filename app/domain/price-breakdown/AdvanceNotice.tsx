import { palette } from '@/components';
import { BookingNotice } from './BookingNotice';

export function AdvanceNotice({ warning }: { warning: string }) {
  return (
    <BookingNotice icon="Flame" color={palette.exclamationRed}>
      {warning}
    </BookingNotice>
  );
}
