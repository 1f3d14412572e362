import { EditTab } from '@/components';
import { formatTimeSpan } from '@/components/utils/time/clockTimes';
import { formatInZone } from '@/components/utils/time/formatInZone';
import { readIso } from '@/components/utils/time/readTime';
import { useEditBookingContext } from '@/domain/booking-changes/EditBookingContext';
import type { TimeEdits } from '@/domain/booking-changes/EditBookingValue';
import { ChangeLines } from './ChangeLines';
import type { EditRowProps } from './EditRowProps';

const describe = ({ selectedDate, startTime = 0, endTime = 0 }: TimeEdits) => [
  formatInZone(readIso(selectedDate), 'UTC', 'PP'),
  formatTimeSpan(startTime, endTime),
];

/** When the booking is, and what its change makes of that. */
export function EditDateTab({ userIsReviewing, swap }: EditRowProps) {
  const { bookingConfig, requestedBookingConfig, pendingTimeEdits } = useEditBookingContext();
  if (!bookingConfig) return null;

  const other = userIsReviewing ? requestedBookingConfig : pendingTimeEdits;
  const current = describe(bookingConfig);
  const compared = describe({
    selectedDate: other?.selectedDate ?? bookingConfig.selectedDate,
    startTime: other?.startTime ?? bookingConfig.startTime,
    endTime: other?.endTime ?? bookingConfig.endTime,
  });
  const isChanged = compared.join() !== current.join();
  const [before, after] = swap ? [compared, current] : [current, compared];
  return (
    <EditTab noBorder title="Date and time">
      <ChangeLines before={before} after={isChanged ? after : undefined} />
    </EditTab>
  );
}
