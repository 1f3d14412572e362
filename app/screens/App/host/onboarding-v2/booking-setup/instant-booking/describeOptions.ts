/*
 * Builds the texts for choosing a booking mode from the current limits. Instant and hybrid share
 * the same linked segments, so both show the same numbers and report a tap through the same
 * callback. Nothing is stored here: after a limit changes, the function has to be called again.
 */
import type { IconName } from 'korvane';
import pluralize from 'pluralize';
import type { TextSegment } from '@/domain/hosting/SegmentedText';
import type { BookingMode, InstantLimits } from './readInstantBooking';

export type EditedNumber = 'MAX_GUESTS' | 'NOTICE_HOURS';

type Option = {
  id: BookingMode;
  icon: IconName;
  title: string;
  recommended: boolean;
  description: TextSegment[];
};

/** The booking modes. The numbers in their texts are links that change them. */
export function describeOptions(
  { maxGuests, noticeHours }: InstantLimits,
  onEditNumber: (number: EditedNumber) => void,
): Option[] {
  const link = { bold: true, underline: true };
  // With 8 guests and 2 hours this reads "8 guests and at least 2 hours"; with no hours, or 0, it
  // reads "8 guests with enough notice". The joining words must change along with the last segment
  // to keep the sentence whole.
  const limits: TextSegment[] = [
    { ...link, text: pluralize('guest', maxGuests, true), onPress: () => onEditNumber('MAX_GUESTS') },
    { text: noticeHours ? ' and at least ' : ' with ' },
    {
      ...link,
      text: noticeHours ? pluralize('hour', noticeHours, true) : 'enough notice',
      onPress: () => onEditNumber('NOTICE_HOURS'),
    },
  ];

  return [
    {
      id: 'instant',
      icon: 'timer',
      title: 'Instant bookings',
      recommended: true,
      description: [{ text: 'Auto-accept requests up to ' }, ...limits, { text: ' before the booking.' }],
    },
    {
      id: 'request',
      icon: 'chat-circles',
      title: 'Request only',
      recommended: false,
      description: [{ text: 'Accept every booking request manually.' }],
    },
    {
      id: 'hybrid',
      icon: 'chat',
      title: 'Hybrid',
      recommended: false,
      description: [
        { text: 'Auto-accept requests for ' },
        { text: 'verified users', bold: true },
        { text: ' up to ' },
        ...limits,
        { text: ' before the booking time.' },
      ],
    },
  ];
}
