import { Text } from 'korvane';
import { CentredText } from '@/components/text/CentredText';
import { useAnnouncement } from '@/components/useAnnouncement';
import { type Instant, readSql, toInstant } from '@/components/utils/time/readTime';

type Props = {
  booking?: { start_datetime_utc: string; end_datetime_utc: string; lifeguard: object | null };
  /** When the visit is to be. What is missing stays as booked. */
  start?: Instant;
  end?: Instant;
  /** Above a button as wide as the screen. */
  isCentred?: boolean;
};

const isOther = (wanted: Instant, booked: string) => wanted != null && toInstant(wanted) !== readSql(booked);

/** Stands where a guest agrees to another time. The lifeguard comes for the booked one; who is there stays on. */
export function LifeguardWarning({ booking, start, end, isCentred }: Props) {
  const isLost =
    !!booking?.lifeguard &&
    readSql(booking.start_datetime_utc) > Date.now() &&
    (isOther(start, booking.start_datetime_utc) || isOther(end, booking.end_datetime_utc));
  const warning = isLost ? 'This will cancel your existing Lifeguard.' : undefined;
  useAnnouncement(warning);
  const Words = isCentred ? CentredText : Text;

  return warning ? (
    <Words role="alert" preset="subheadline" color="red">
      {warning}
    </Words>
  ) : null;
}
